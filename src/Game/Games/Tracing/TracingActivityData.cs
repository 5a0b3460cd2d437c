namespace Activities.Tracing;

/// <summary>Three cards share one scene: letters, numbers, big numbers.</summary>
public sealed class TracingActivityData : BaseActivityData
{
    /// <summary>In the order of the menu.</summary>
    public required IReadOnlyList<TracingCollectionGenericData> Collections { get; init; }

    /// <summary>Who is led over the letters.</summary>
    public required WumbleSkins WumbleSkin { get; init; }

    public static TracingActivityData Letters() =>
        Create(ActivityName.Tracing_Letters, "Write Letters", SkillCategoryName.Letters, Palette.SkyShade, TracingCollections.Letters, WumbleSkins.LightningFluff);

    public static TracingActivityData Numbers() =>
        Create(ActivityName.Tracing_NumbersSingles, "Write Numbers", SkillCategoryName.Math, Palette.Tomato, TracingCollections.SingleNumbers, WumbleSkins.MidnightFluff);

    public static TracingActivityData BigNumbers() =>
        Create(ActivityName.Tracing_NumbersPairs, "Write Big Numbers", SkillCategoryName.Math, Palette.LeafShade, TracingCollections.BigNumbers, WumbleSkins.SpaceFluff);

    private static TracingActivityData Create(
        ActivityName name, string title, SkillCategoryName skill, Color color, IReadOnlyList<TracingCollectionGenericData> collections, WumbleSkins wumble)
    {
        var hasNumbers = skill == SkillCategoryName.Math;
        return new()
        {
            ActivityName = name,
            DisplayName = title,
            Scene = Scenes.Tracing,
            AccentColor = color,
            SkillsCategory = skill,
            Practises = hasNumbers ? "Writing numbers, stroke by stroke" : "Writing letters, stroke by stroke",
            DifficultyDataset = new(new BaseDifficultyData()),
            Collections = collections,
            WumbleSkin = wumble,
            AudioData = new()
            {
                MixerSnapshot = MixerSnapshot.Default,
                BackgroundMusic = SoundClip.Find("music/Crayon"),
                TransitionInSound = SoundClip.Find(hasNumbers ? "sounds/shared/sting-numbers" : "sounds/shared/sting-letters"),
                NarratorData = new TracingNarratorData(name),
            },
        };
    }
}

public sealed class TracingNarratorData(ActivityName activity) : BaseNarratorData(activity)
{
    /// <summary>Said after the greeting.</summary>
    public IReadOnlyList<SoundClip> HowToPlayHint { get; init; } = Recorded(activity, "HowToPlayHint");

    /// <summary>Said to a child who waits.</summary>
    public IReadOnlyList<SoundClip> Reminder { get; init; } = Recorded(activity, "Reminder");

    /// <summary>Between a letter and its word: "B", "is for", "bee".</summary>
    public SoundClip? WordLike { get; init; } = Line(activity, "WordLike");
}
