namespace Activities.ColorCups;

public static class ColorCupsData
{
    public static BaseDifficultyDataset Steps { get; } = new(
        new ColorCupsDifficultyData(3, 1) { DifficultyRating = DifficultyRating.Beginner, CompletedLevelsThreshold = 1 },
        new ColorCupsDifficultyData(4, 1) { DifficultyRating = DifficultyRating.Easy, CompletedLevelsThreshold = 3 },
        new ColorCupsDifficultyData(4, 0) { DifficultyRating = DifficultyRating.Normal, CompletedLevelsThreshold = 6 },
        new ColorCupsDifficultyData(5, 0) { DifficultyRating = DifficultyRating.Normal, CompletedLevelsThreshold = 8 },
        new ColorCupsDifficultyData(6, 1) { DifficultyRating = DifficultyRating.Hard, CompletedLevelsThreshold = 11 });

    public static BaseActivityData Create() => new()
    {
        ActivityName = ActivityName.ColorCups,
        DisplayName = "Colour Cups",
        Scene = Scenes.ColorCups,
        AccentColor = Palette.Tangerine,
        SkillsCategory = SkillCategoryName.Sorting,
        Practises = "Thinking ahead: which colour goes where first?",
        DifficultyDataset = Steps,
        AudioData = new()
        {
            MixerSnapshot = MixerSnapshot.Default,
            BackgroundMusic = SoundClip.Find("music/Crayon"),
            TransitionInSound = SoundClip.Find("sounds/shared/sting-patterns"),
            NarratorData = new(ActivityName.ColorCups),
        },
    };
}
