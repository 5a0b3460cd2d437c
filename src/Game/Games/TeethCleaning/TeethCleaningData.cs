namespace Activities.TeethCleaning;

/// <param name="Bits">Food between the teeth.</param>
public sealed record TeethCleaningDifficultyData(int Bits, int Germs) : BaseDifficultyData;

public static class TeethCleaningData
{
    public static BaseActivityData Create() => new()
    {
        ActivityName = ActivityName.TeethCleaning,
        DisplayName = "Clean Teeth",
        Scene = Scenes.TeethCleaning,
        ActivityIcon = Wumbles.Art.Icons.TeethCleaning,
        AccentColor = Color.Hex("#23968F"),
        SkillsCategory = SkillCategoryName.Hygiene,
        Practises = "The steps of cleaning teeth, one after the other",
        DifficultyDataset = new(
            new TeethCleaningDifficultyData(3, 3) { DifficultyRating = DifficultyRating.Beginner, CompletedLevelsThreshold = 1 },
            new TeethCleaningDifficultyData(5, 4) { DifficultyRating = DifficultyRating.Easy, CompletedLevelsThreshold = 3 },
            new TeethCleaningDifficultyData(7, 6) { DifficultyRating = DifficultyRating.Normal, CompletedLevelsThreshold = 5 },
            new TeethCleaningDifficultyData(10, 8) { DifficultyRating = DifficultyRating.Hard, CompletedLevelsThreshold = 8 }),
        AudioData = new()
        {
            MixerSnapshot = MixerSnapshot.Default,
            BackgroundMusic = SoundClip.Find("music/Care"),
            TransitionInSound = SoundClip.Find("sounds/shared/sting-everyday"),
            NarratorData = new(ActivityName.TeethCleaning),
        },
    };
}
