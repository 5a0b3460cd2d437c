/*
 * Holds the settings of the sock wash: the designs that can appear, the steps of difficulty and
 * the sounds. Create returns them with the difficulties listed from Beginner to Hard.
 */
namespace Activities.VuzaDadaraz;

public sealed class ActivityData_VuzaDadaraz : BaseActivityData
{
    /// <summary>White ones, which only come to the baskets.</summary>
    public IReadOnlyList<SockDesign> OnlyNormalSockSprites { get; } = [new("white-frill"), new("white-lines"), new("white-plain"), new("white-ribs")];

    /// <summary>
    /// Sixteen designs, twice the eight pairs that the hardest step asks for. A new one needs both
    /// a normal and a folded picture under its name.
    /// </summary>
    public IReadOnlyList<NormalAndFoldedSock_VuzaDadaraz> NormalAndFoldedSockSpritePairs { get; } =
    [
        new("bee"), new("hearts"), new("night"), new("rainbow"),
        new("clouds"), new("clouds-leaf"), new("daisies"), new("daisies-sky"), new("dots"), new("dots-plum"),
        new("stars"), new("stars-tomato"), new("stripes"), new("stripes-tangerine"), new("zigzag"), new("zigzag-lagoon"),
    ];

    /// <summary>
    /// The first number of a difficulty is the socks for the basket; each one after it is a round
    /// at the drawer. So (6, 4, 4) means six socks, then two rounds of four pairs, which makes
    /// eight.
    /// </summary>
    public static ActivityData_VuzaDadaraz Create() => new()
    {
        ActivityName = ActivityName.VuzaDadaraz,
        DisplayName = "Sock Wash",
        Scene = Scenes.VuzaDadaraz,
        AccentColor = Palette.Sky,
        SkillsCategory = SkillCategoryName.Hygiene,
        Practises = "Sorting laundry, finding pairs, and finishing a job",
        DifficultyDataset = new(
            new DifficultyData_VuzaDadaraz(6, 2) { DifficultyRating = DifficultyRating.Beginner, CompletedLevelsThreshold = 1 },
            new DifficultyData_VuzaDadaraz(6, 3) { DifficultyRating = DifficultyRating.Easy, CompletedLevelsThreshold = 3 },
            new DifficultyData_VuzaDadaraz(6, 3, 3) { DifficultyRating = DifficultyRating.Normal, CompletedLevelsThreshold = 5 },
            new DifficultyData_VuzaDadaraz(6, 4, 4) { DifficultyRating = DifficultyRating.Hard, CompletedLevelsThreshold = 8 }),
        AudioData = new()
        {
            MixerSnapshot = MixerSnapshot.Default,
            BackgroundMusic = SoundClip.Find("music/Laundry"),
            TransitionInSound = SoundClip.Find("sounds/shared/sting-everyday"),
            NarratorData = new(ActivityName.VuzaDadaraz),
        },
    };
}
