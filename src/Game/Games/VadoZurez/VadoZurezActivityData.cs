namespace Activities.VadoZurez;

/// <param name="BranchLegs">How often a side way turns, and one more.</param>
/// <param name="HasPlainShapes">The places of the character show only how its parts are cut.</param>
/// <param name="HasRings">Side ways may meet others. Without it each one ends: then one has to find back.</param>
public sealed record VadoZurezDifficultyData(int NumberOfBranches, int MazeWidth, int BranchLegs, int LegLength, bool HasPlainShapes = false, bool HasRings = false) : BaseDifficultyData;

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

public sealed class VadoZurezActivityData : BaseActivityData
{
    public required MazeThemeName ThemeName { get; init; }

    public static IEnumerable<VadoZurezActivityData> CreateAll() =>
    [
        Create(ActivityName.VadoZurez_Dinosaurs, MazeThemeName.Dinosaurs, "Dino Maze", Palette.LeafShade, "Adventure"),
        Create(ActivityName.VadoZurez_Robots, MazeThemeName.Robots, "Robot Maze", Palette.PlumShade, "Puzzle"),
        Create(ActivityName.VadoZurez_Vehicles, MazeThemeName.Vehicles, "Car Maze", Palette.Leaf, "Town"),
        Create(ActivityName.VadoZurez_Toys, MazeThemeName.Toys, "Toy Maze", Palette.Tangerine, "Seesaw"),
        Create(ActivityName.VadoZurez_Food, MazeThemeName.Food, "Food Maze", Palette.RoseShade, "Sweets"),
    ];

    private static VadoZurezActivityData Create(ActivityName name, MazeThemeName theme, string title, Color color, string music) => new()
    {
        ActivityName = name,
        ThemeName = theme,
        DisplayName = title,
        Scene = Scenes.VadoZurez,
        AccentColor = color,
        SkillsCategory = SkillCategoryName.Logic,
        Practises = "Finding the way, and putting pieces together",
        DifficultyDataset = new(
            new VadoZurezDifficultyData(2, 11, 1, 2) { DifficultyRating = DifficultyRating.Beginner, CompletedLevelsThreshold = 1 },
            new VadoZurezDifficultyData(3, 12, 2, 2) { DifficultyRating = DifficultyRating.Easy, CompletedLevelsThreshold = 3 },
            new VadoZurezDifficultyData(5, 13, 3, 2, HasPlainShapes: true) { DifficultyRating = DifficultyRating.Normal, CompletedLevelsThreshold = 5 },
            new VadoZurezDifficultyData(5, 14, 3, 3, HasPlainShapes: true, HasRings: true) { DifficultyRating = DifficultyRating.Hard, CompletedLevelsThreshold = 8 }),
        AudioData = new()
        {
            MixerSnapshot = MixerSnapshot.Default,
            BackgroundMusic = SoundClip.Find($"music/{music}"),
            TransitionInSound = SoundClip.Find("sounds/shared/sting-patterns"),
            NarratorData = new VadoZurezNarratorData(name) { PositiveFeedbackClips = SoundClip.Recordings("voice/Feedback/Positive") },
        },
    };
}
