namespace Activities.RozivedArad;

public sealed class RozivedAradActivityData : BaseActivityData
{
    /// <summary>Once, before the usual music.</summary>
    public SoundClip? IntroAudioClip { get; init; } = SoundClip.Find("music/TakeOff");

    /// <summary>Plays along unheard until the rainbow comes.</summary>
    public SoundClip? RainbowModeLoopingAudioClip { get; init; } = SoundClip.Find("music/Hatch");

    public static RozivedAradActivityData Create() => new()
    {
        ActivityName = ActivityName.RozivedArad,
        DisplayName = "Letter Eggs",
        Scene = Scenes.RozivedArad,
        AccentColor = Palette.Sky,
        SkillsCategory = SkillCategoryName.Letters,
        Practises = "Finding a letter among others, and hearing its sound",
        DifficultyDataset = new(new BaseDifficultyData()),
        AudioData = new()
        {
            MixerSnapshot = MixerSnapshot.Default,
            BackgroundMusic = SoundClip.Find("music/Flying"),
            TransitionInSound = SoundClip.Find("sounds/shared/sting-letters"),
            NarratorData = new RozivedAradNarratorData(),
        },
    };
}

public sealed class RozivedAradNarratorData() : BaseNarratorData(ActivityName.RozivedArad)
{
    /// <summary>Between a letter's sound and its word: "t", "as in", "tiger".</summary>
    public SoundClip? WordLike => Line(ActivityName.RozivedArad, "WordLike");

    /// <summary>For a child who lets all eggs pass.</summary>
    public SoundClip? Reminder => Line(ActivityName.RozivedArad, "Reminder");

    /// <summary>For a child who leaves the big egg alone.</summary>
    public SoundClip? EggReminder => Line(ActivityName.RozivedArad, "EggReminder");
}
