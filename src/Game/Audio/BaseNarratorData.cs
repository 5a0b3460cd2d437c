using System.Diagnostics.CodeAnalysis;

namespace Audio;

/// <summary>
/// The narrator's sentences for one activity. Each list holds several ways to say the same; one is picked each time.
/// </summary>
public class BaseNarratorData
{
    private const int MostParts = 20;

    public BaseNarratorData()
    {
    }

    /// <summary>
    /// Takes the lines that were recorded for an activity: "Introduction" and, for its parts, "Part0", "Part1" and so on.
    /// Its own "Positive" and "Negative" take the place of the praise and comfort that all share.
    /// </summary>
    public BaseNarratorData(ActivityName activity)
    {
        Activity = activity;
        ActivityIntroductionClips = Recorded(activity, "Introduction");
        if (Recorded(activity, "Positive") is { Count: > 0 } praise)
            PositiveFeedbackClips = praise;
        if (Recorded(activity, "Negative") is { Count: > 0 } comfort)
            NegativeFeedbackClips = comfort;
        for (var part = 0; part < MostParts; part++)
        {
            var clips = Recorded(activity, $"Part{part}");
            if (clips.Count == 0)
                continue;
            while (PartsIntroductions.Count < part)
                PartsIntroductions.Add(new([])); // some parts explain themselves
            PartsIntroductions.Add(new(clips));
        }
    }

    public IReadOnlyList<SoundClip> PositiveFeedbackClips { get; set; } = SoundClip.Recordings("voice/Feedback/Positive");

    public IReadOnlyList<SoundClip> NegativeFeedbackClips { get; set; } = SoundClip.Recordings("voice/Feedback/Negative");

    public IReadOnlyList<SoundClip> ActivityIntroductionClips { get; set; } = [];

    public List<PartIntroduction> PartsIntroductions { get; init; } = [];

    private ActivityName Activity { get; } = ActivityName.None;

    /// <summary>For a child that hesitates in a part, if anything was recorded for it.</summary>
    public IReadOnlyList<SoundClip> RemindersOf(int part) => Recorded(Activity, $"Part{part}Reminder") is { Count: > 0 } own ? own : Recorded(Activity, "Reminder");

    public bool TryGetPartIntroductionClips(int partIndex, [NotNullWhen(true)] out IReadOnlyList<SoundClip>? clips)
    {
        clips = partIndex >= 0 && partIndex < PartsIntroductions.Count ? PartsIntroductions[partIndex].PartIntroductionClips : null;
        return clips != null;
    }

    /// <summary>A line that only this activity has, such as "WordLike": any of its recordings. Null where there is none.</summary>
    public static SoundClip? Line(ActivityName activity, string line) => Recorded(activity, line).GetRandomItemFromList();

    /// <summary>The first recording of a line, where the others fit only later. Null where there is none.</summary>
    public static SoundClip? FirstLine(ActivityName activity, string line) => Recorded(activity, line) is [var first, ..] ? first : null;

    /// <summary>All recordings of one line of an activity. Variants of a game can share theirs.</summary>
    public static IReadOnlyList<SoundClip> Recorded(ActivityName activity, string line)
    {
        var name = activity.ToString();
        var own = SoundClip.Recordings($"voice/Activities/{name}/{line}");
        var end = name.IndexOf('_', StringComparison.Ordinal);
        return own.Count > 0 || end < 0 ? own : SoundClip.Recordings($"voice/Activities/{name[..end]}/{line}");
    }
}

public readonly record struct PartIntroduction(params IReadOnlyList<SoundClip> PartIntroductionClips);
