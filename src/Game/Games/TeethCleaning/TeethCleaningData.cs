namespace Activities.TeethCleaning;

/// <param name="Bits">Food between the teeth.</param>
/// <param name="OnBothRows">Or else dirt sits on the upper teeth only.</param>
/// <param name="HasPaleBits">They hardly show.</param>
/// <param name="AtTheBack">Some of it is small, and sits on the last teeth.</param>
public sealed record TeethCleaningDifficultyData(int Bits, int Germs, bool OnBothRows = false, bool HasPaleBits = false, bool AtTheBack = false) : BaseDifficultyData;

public static class TeethCleaningData
{
    public static BaseActivityData Create() => new()
    {
        ActivityName = ActivityName.TeethCleaning,
        DisplayName = "Clean Teeth",
        Scene = Scenes.TeethCleaning,
        AccentColor = Palette.LagoonShade,
        SkillsCategory = SkillCategoryName.Hygiene,
        Practises = "The steps of cleaning teeth, one after the other",
        DifficultyDataset = new(
            new TeethCleaningDifficultyData(3, 3) { DifficultyRating = DifficultyRating.Beginner, CompletedLevelsThreshold = 1 },
            new TeethCleaningDifficultyData(4, 4, OnBothRows: true) { DifficultyRating = DifficultyRating.Easy, CompletedLevelsThreshold = 3 },
            new TeethCleaningDifficultyData(5, 5, OnBothRows: true, HasPaleBits: true) { DifficultyRating = DifficultyRating.Normal, CompletedLevelsThreshold = 5 },
            new TeethCleaningDifficultyData(5, 6, OnBothRows: true, HasPaleBits: true, AtTheBack: true) { DifficultyRating = DifficultyRating.Hard, CompletedLevelsThreshold = 8 }),
        AudioData = new()
        {
            MixerSnapshot = MixerSnapshot.Default,
            BackgroundMusic = SoundClip.Find("music/Care"),
            TransitionInSound = SoundClip.Find("sounds/shared/sting-everyday"),
            NarratorData = new(ActivityName.TeethCleaning),
        },
    };
}
