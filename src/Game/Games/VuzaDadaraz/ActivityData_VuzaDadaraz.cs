namespace Activities.VuzaDadaraz;

public sealed class ActivityData_VuzaDadaraz : BaseActivityData
{
    /// <summary>White ones, which only come to the baskets.</summary>
    public IReadOnlyList<SockDesign> OnlyNormalSockSprites { get; } = [new("white-frill"), new("white-lines"), new("white-plain"), new("white-ribs")];

    public IReadOnlyList<NormalAndFoldedSock_VuzaDadaraz> NormalAndFoldedSockSpritePairs { get; } =
        [new("bee"), new("clouds"), new("daisies"), new("dots"), new("hearts"), new("night"), new("rainbow"), new("stars"), new("stripes"), new("zigzag")];

    public static ActivityData_VuzaDadaraz Create() => new()
    {
        ActivityName = ActivityName.VuzaDadaraz,
        DisplayName = "Sock Wash",
        Scene = Scenes.VuzaDadaraz,
        AccentColor = Palette.Sky,
        SkillsCategory = SkillCategoryName.Hygiene,
        Practises = "Sorting laundry, finding pairs, and finishing a job",
        DifficultyDataset = new(
            new DifficultyData_VuzaDadaraz(6, SockLikeness.Clear, 2) { DifficultyRating = DifficultyRating.Beginner, CompletedLevelsThreshold = 1 },
            new DifficultyData_VuzaDadaraz(6, SockLikeness.Near, 3) { DifficultyRating = DifficultyRating.Easy, CompletedLevelsThreshold = 3 },
            new DifficultyData_VuzaDadaraz(6, SockLikeness.Near, 3, 3) { DifficultyRating = DifficultyRating.Normal, CompletedLevelsThreshold = 5 },
            new DifficultyData_VuzaDadaraz(6, SockLikeness.Square, 4, 4) { DifficultyRating = DifficultyRating.Hard, CompletedLevelsThreshold = 8 }),
        AudioData = new()
        {
            MixerSnapshot = MixerSnapshot.Default,
            BackgroundMusic = SoundClip.Find("music/Laundry"),
            TransitionInSound = SoundClip.Find("sounds/shared/sting-everyday"),
            NarratorData = new(ActivityName.VuzaDadaraz),
        },
    };
}
