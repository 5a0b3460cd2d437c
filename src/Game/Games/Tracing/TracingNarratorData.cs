namespace Activities.Tracing;

public sealed class TracingNarratorData(ActivityName activity) : BaseNarratorData(activity)
{
    /// <summary>Said after the greeting.</summary>
    public IReadOnlyList<SoundClip> HowToPlayHint { get; init; } = Recorded(activity, "HowToPlayHint");

    /// <summary>Said to a child who waits.</summary>
    public IReadOnlyList<SoundClip> Reminder { get; init; } = Recorded(activity, "Reminder");

    /// <summary>Between a letter and its word: "B", "is for", "bee".</summary>
    public SoundClip? WordLike { get; init; } = Line(activity, "WordLike");
}
