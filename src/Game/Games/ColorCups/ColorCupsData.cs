namespace Activities.ColorCups;

public static class ColorCupsData
{
    public static BaseActivityData Create() => new()
    {
        ActivityName = ActivityName.ColorCups,
        DisplayName = "Colour Cups",
        Scene = Scenes.ColorCups,
        ActivityIcon = Art.Icons.ColorCups,
        AccentColor = Color.Hex("#FF9A3C"),
        SkillsCategory = SkillCategoryName.Sorting,
        Practises = "Thinking ahead: which colour goes where first?",
        DifficultyDataset = new(
            new ColorCupsDifficultyData(3, 1, 2..3) { DifficultyRating = DifficultyRating.Beginner, CompletedLevelsThreshold = 1 },
            new ColorCupsDifficultyData(4, 1, 5..7) { DifficultyRating = DifficultyRating.Easy, CompletedLevelsThreshold = 3 },
            new ColorCupsDifficultyData(5, 2, 9..12) { DifficultyRating = DifficultyRating.Normal, CompletedLevelsThreshold = 6 },
            new ColorCupsDifficultyData(6, 1, 14..20) { DifficultyRating = DifficultyRating.Hard, CompletedLevelsThreshold = 10 }),
        AudioData = new()
        {
            MixerSnapshot = MixerSnapshot.Default,
            BackgroundMusic = SoundClip.Find("music/Crayon"),
            TransitionInSound = SoundClip.Find("sounds/shared/sting-patterns"),
            NarratorData = new(ActivityName.ColorCups),
        },
    };
}
