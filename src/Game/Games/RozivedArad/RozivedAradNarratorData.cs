namespace Activities.RozivedArad;

public sealed class RozivedAradNarratorData() : BaseNarratorData(ActivityName.RozivedArad)
{
    /// <summary>Between a letter's sound and its word: "t", "as in", "tiger".</summary>
    public SoundClip? WordLike => Line(ActivityName.RozivedArad, "WordLike");

    /// <summary>For a child who lets all eggs pass.</summary>
    public SoundClip? Reminder => Line(ActivityName.RozivedArad, "Reminder");

    /// <summary>For a child who leaves the big egg alone.</summary>
    public SoundClip? EggReminder => Line(ActivityName.RozivedArad, "EggReminder");
}
