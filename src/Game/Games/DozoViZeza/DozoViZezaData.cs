/*
 * Describes the game to the shared activity code: its name, scene, look, sounds and levels.
 * DozoViZezaScene.Build hands the result of Create to the controller and casts the chosen level to
 * DozoViZezaDifficultyData, so each level has to be of that type.
 */
namespace Activities.DozoViZeza;

public static class DozoViZezaData
{
    /// <summary>However many guests there are. How to serve is told to the first two.</summary>
    public const int FeastTopic = 2;

    /// <summary>
    /// The numbers of a level are bowls, fewest kinds, fewest and most pieces of a kind, and
    /// guests. Bowls must not exceed seven, as Food.Choose finds only that many bowl colours.
    /// </summary>
    public static BaseActivityData Create() => new()
    {
        ActivityName = ActivityName.DozoViZeza,
        DisplayName = "Little Cooks",
        Scene = Scenes.DozoViZeza,
        AccentColor = Palette.Tomato,
        SkillsCategory = SkillCategoryName.Attention,
        Practises = "Looking closely at an order and counting it out",
        DifficultyDataset = new(
            new DozoViZezaDifficultyData(3, 1, 1, 1, 3) { DifficultyRating = DifficultyRating.Beginner, CompletedLevelsThreshold = 1 },
            new DozoViZezaDifficultyData(4, 1, 2, 2, 3) { DifficultyRating = DifficultyRating.Easy, CompletedLevelsThreshold = 3 },
            new DozoViZezaDifficultyData(5, 2, 1, 2, 4) { DifficultyRating = DifficultyRating.Normal, CompletedLevelsThreshold = 5 },
            new DozoViZezaDifficultyData(6, 2, 4, 5, 3) { DifficultyRating = DifficultyRating.Hard, CompletedLevelsThreshold = 7 }),
        AudioData = new()
        {
            MixerSnapshot = MixerSnapshot.Default,
            BackgroundMusic = SoundClip.Find("music/Kitchen"),
            TransitionInSound = SoundClip.Find("sounds/shared/sting-everyday"),
            NarratorData = new(ActivityName.DozoViZeza)
            {
                PartsIntroductions = { new(BaseNarratorData.Recorded(ActivityName.DozoViZeza, "Feast")) }, // after those of the guests
            },
        },
    };
}
