namespace Activities.ZoreVazAzo;

public static class ZoreVazAzoData
{
    public static BaseActivityData Create() => new()
    {
        ActivityName = ActivityName.ZoreVazAzo,
        DisplayName = "At the Checkout",
        Scene = Scenes.ZoreVazAzo,
        AccentColor = Palette.Leaf,
        SkillsCategory = SkillCategoryName.Attention,
        Practises = "Counting things, and remembering a short code",
        DifficultyDataset = new(
            new ZoreVazAzoDifficultyData(4, 2, UseShapes: false, DisplayFullCode: false) { DifficultyRating = DifficultyRating.Beginner, CompletedLevelsThreshold = 1 },
            new ZoreVazAzoDifficultyData(4, 2, UseShapes: true, DisplayFullCode: true) { DifficultyRating = DifficultyRating.Easy, CompletedLevelsThreshold = 3 },
            new ZoreVazAzoDifficultyData(4, 3, UseShapes: true, DisplayFullCode: true) { DifficultyRating = DifficultyRating.Normal, CompletedLevelsThreshold = 5 },
            new ZoreVazAzoDifficultyData(3, 4, UseShapes: false, DisplayFullCode: true) { DifficultyRating = DifficultyRating.Hard, CompletedLevelsThreshold = 8 },
            new ZoreVazAzoDifficultyData(3, 5, UseShapes: true, DisplayFullCode: true) { DifficultyRating = DifficultyRating.VeryHard, CompletedLevelsThreshold = 11 }),
        AudioData = new()
        {
            MixerSnapshot = MixerSnapshot.Default,
            BackgroundMusic = SoundClip.Find("music/Laundry"),
            TransitionInSound = SoundClip.Find("sounds/shared/sting-patterns"),
            NarratorData = new(ActivityName.ZoreVazAzo)
            {
                PartsIntroductions = [new(BaseNarratorData.Recorded(ActivityName.ZoreVazAzo, "Part0")), new(BaseNarratorData.Recorded(ActivityName.ZoreVazAzo, "Part1"))],
            },
        },
    };
}
