namespace Activities.VadoZurez;

public sealed record VadoZurezDifficultyData(int NumberOfBranches, int MazeWidth) : BaseDifficultyData;

public sealed class VadoZurezNarratorData(ActivityName activity) : BaseNarratorData(activity)
{
    /// <summary>Ends "Let's find all the dinosaur's ...".</summary>
    public SoundClip? PartsClip { get; init; } = Line(activity, "PartsClip");

    /// <summary>Ends "Now let's make the dinosaur ...".</summary>
    public SoundClip? ComeToLifeClip { get; init; } = Line(activity, "ComeToLifeClip");

    /// <summary>At the finish with all parts.</summary>
    public IReadOnlyList<SoundClip> AllCollected { get; init; } = Recorded(activity, "Positive");

    public IReadOnlyList<SoundClip> ObjectsNotCollected { get; init; } = Recorded(activity, "ObjectsNotCollected");
}

public static class VadoZurezData
{
    public static IEnumerable<BaseActivityData> CreateAll() =>
    [
        Create(ActivityName.VadoZurez_Dinosaurs, "Dino Maze", "#489C4F", "Adventure"),
        Create(ActivityName.VadoZurez_Robots, "Robot Maze", "#6C50B8", "Puzzle"),
        Create(ActivityName.VadoZurez_Vehicles, "Car Maze", "#6FC05B", "Town"),
        Create(ActivityName.VadoZurez_Toys, "Toy Maze", "#FF9A3C", "Seesaw"),
        Create(ActivityName.VadoZurez_Food, "Food Maze", "#E5688F", "Sweets"),
    ];

    private static BaseActivityData Create(ActivityName name, string title, string color, string music) => new()
    {
        ActivityName = name,
        DisplayName = title,
        Scene = Scenes.VadoZurez,
        ActivityIcon = new DrawingName($"icons/{name}"),
        AccentColor = Color.Hex(color),
        SkillsCategory = SkillCategoryName.Logic,
        Practises = "Finding a way, and making a whole from its parts",
        DifficultyDataset = new(
            new VadoZurezDifficultyData(2, 14) { DifficultyRating = DifficultyRating.Beginner, CompletedLevelsThreshold = 1 },
            new VadoZurezDifficultyData(4, 16) { DifficultyRating = DifficultyRating.Easy, CompletedLevelsThreshold = 3 },
            new VadoZurezDifficultyData(6, 18) { DifficultyRating = DifficultyRating.Normal, CompletedLevelsThreshold = 5 },
            new VadoZurezDifficultyData(8, 20) { DifficultyRating = DifficultyRating.Hard, CompletedLevelsThreshold = 8 }),
        AudioData = new()
        {
            MixerSnapshot = MixerSnapshot.Default,
            BackgroundMusic = SoundClip.Find($"music/{music}"),
            TransitionInSound = SoundClip.Find("sounds/shared/sting-patterns"),
            NarratorData = new VadoZurezNarratorData(name) { PositiveFeedbackClips = SoundClip.Recordings("voice/Feedback/Positive") },
        },
    };
}
