/*
 * Describes the laundry game to the rest of the program: its name, look, sounds and four levels.
 * Create makes a new description at each call, and each level joins its sock numbers with a rating
 * and a threshold of completed levels.
 */
namespace Activities.VuzaDadaraz;

/// <param name="BasketSockAmount">With the two that are sorted to show how.</param>
/// <param name="DrawerSockPairs">How many pairs each round has.</param>
public sealed record VuzaDadarazDifficultyData(int BasketSockAmount, params IReadOnlyList<int> DrawerSockPairs) : BaseDifficultyData;

public static class VuzaDadarazData
{
    /// <summary>
    /// In each level the first number is the amount of basket socks, and those after it go into the
    /// params list, one for each drawer round. So (12, 2, 4) has 12 basket socks, then a round of 2
    /// pairs and one of 4, while (6, 2) has a single round.
    /// </summary>
    public static BaseActivityData Create() => new()
    {
        ActivityName = ActivityName.VuzaDadaraz,
        DisplayName = "Sock Wash",
        Scene = Scenes.VuzaDadaraz,
        ActivityIcon = Wumbles.Art.Icons.VuzaDadaraz,
        AccentColor = Color.Hex("#58B5F0"),
        SkillsCategory = SkillCategoryName.Hygiene,
        Practises = "Sorting laundry, finding pairs, and finishing a job",
        DifficultyDataset = new(
            new VuzaDadarazDifficultyData(6, 2) { DifficultyRating = DifficultyRating.Beginner, CompletedLevelsThreshold = 1 },
            new VuzaDadarazDifficultyData(8, 2, 2) { DifficultyRating = DifficultyRating.Easy, CompletedLevelsThreshold = 3 },
            new VuzaDadarazDifficultyData(10, 3, 3) { DifficultyRating = DifficultyRating.Normal, CompletedLevelsThreshold = 5 },
            new VuzaDadarazDifficultyData(12, 2, 4) { DifficultyRating = DifficultyRating.Hard, CompletedLevelsThreshold = 8 }),
        AudioData = new()
        {
            MixerSnapshot = MixerSnapshot.Default,
            BackgroundMusic = SoundClip.Find("music/Laundry"),
            TransitionInSound = SoundClip.Find("sounds/shared/sting-everyday"),
            NarratorData = new(ActivityName.VuzaDadaraz),
        },
    };
}
