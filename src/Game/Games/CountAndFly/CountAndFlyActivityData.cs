namespace Activities.CountAndFly;

public sealed class CountAndFlyActivityData : BaseActivityData
{
    public required CountAndFlyMapData Map { get; init; }

    public static IEnumerable<CountAndFlyActivityData> CreateAll() =>
    [
        Create(ActivityName.CountAndFly_BalloonLand, CountAndFlyMapData.BalloonLand, "Balloon Sums", Palette.Sky),
        Create(ActivityName.CountAndFly_Space, CountAndFlyMapData.Space, "Rocket Sums", Color.Hex("#3A53B4")),
        Create(ActivityName.CountAndFly_Airport, CountAndFlyMapData.Airport, "Airport Sums", Palette.Tangerine),
    ];

    private static CountAndFlyActivityData Create(ActivityName name, CountAndFlyMapData map, string title, Color color) => new()
    {
        ActivityName = name,
        Map = map,
        DisplayName = title,
        Scene = Scenes.CountAndFly,
        AccentColor = color,
        SkillsCategory = SkillCategoryName.Math,
        Practises = "First sums, with Wumbles to count",
        DifficultyDataset = new(
            new CountAndFlyDifficultyData(new([1], [5])) { DifficultyRating = DifficultyRating.Beginner },
            new CountAndFlyDifficultyData(new([1, 2], [6, 7])) { DifficultyRating = DifficultyRating.Easy, CompletedLevelsThreshold = 3 },
            new CountAndFlyDifficultyData(new([2], [9, 10])) { DifficultyRating = DifficultyRating.Normal, CompletedLevelsThreshold = 5 },
            new CountAndFlyDifficultyData(new([2, 3], [9, 10])) { DifficultyRating = DifficultyRating.Hard, CompletedLevelsThreshold = 7 }, // count on from the larger number
            new CountAndFlyDifficultyData(new([1, 2, 3, 4], [8, 9, 10])) { DifficultyRating = DifficultyRating.VeryHard, CompletedLevelsThreshold = 10 }),
        AudioData = new()
        {
            MixerSnapshot = MixerSnapshot.Default,
            BackgroundMusic = SoundClip.Find("music/Flying"),
            TransitionInSound = SoundClip.Find("sounds/shared/sting-numbers"),
            NarratorData = new CountAndFlyNarratorData(name),
        },
    };
}
