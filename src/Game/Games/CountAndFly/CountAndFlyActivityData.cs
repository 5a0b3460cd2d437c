namespace Activities.CountAndFly;

public sealed class CountAndFlyActivityData : BaseActivityData
{
    private static readonly int[] steps = [1, 2, 3];

    public required CountAndFlyMapData Map { get; init; }

    public static IEnumerable<CountAndFlyActivityData> CreateAll() =>
    [
        Create(ActivityName.CountAndFly_BalloonLand, CountAndFlyMapData.BalloonLand, "Balloon Sums", "#58B5F0"),
        Create(ActivityName.CountAndFly_Space, CountAndFlyMapData.Space, "Rocket Sums", "#3A53B4"),
        Create(ActivityName.CountAndFly_Airport, CountAndFlyMapData.Airport, "Airport Sums", "#FF9A3C"),
    ];

    private static CountAndFlyActivityData Create(ActivityName name, CountAndFlyMapData map, string title, string color) => new()
    {
        ActivityName = name,
        Map = map,
        DisplayName = title,
        Scene = Scenes.CountAndFly,
        ActivityIcon = new DrawingName($"icons/{name}"),
        AccentColor = Color.Hex(color),
        SkillsCategory = SkillCategoryName.Math,
        Practises = "First sums, with Wumbles to count",
        DifficultyDataset = new(
            new CountAndFlyDifficultyData(new(steps, [5, 6])) { DifficultyRating = DifficultyRating.Beginner, CompletedLevelsThreshold = 1 },
            new CountAndFlyDifficultyData(new(steps, [7, 8])) { DifficultyRating = DifficultyRating.Easy, CompletedLevelsThreshold = 3 },
            new CountAndFlyDifficultyData(new(steps, [9, 10])) { DifficultyRating = DifficultyRating.Normal, CompletedLevelsThreshold = 6 }),
        AudioData = new()
        {
            MixerSnapshot = MixerSnapshot.Default,
            BackgroundMusic = SoundClip.Find("music/Flying"),
            TransitionInSound = SoundClip.Find("sounds/shared/sting-numbers"),
            NarratorData = new CountAndFlyNarratorData(name),
        },
    };
}
