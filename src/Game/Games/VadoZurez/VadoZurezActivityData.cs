namespace Activities.VadoZurez;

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
            new VadoZurezDifficultyData(5, 13, 3, 2) { DifficultyRating = DifficultyRating.Normal, CompletedLevelsThreshold = 5 },
            new VadoZurezDifficultyData(5, 14, 3, 3) { DifficultyRating = DifficultyRating.Hard, CompletedLevelsThreshold = 8 }),
        AudioData = new()
        {
            MixerSnapshot = MixerSnapshot.Default,
            BackgroundMusic = SoundClip.Find($"music/{music}"),
            TransitionInSound = SoundClip.Find("sounds/shared/sting-patterns"),
            NarratorData = new VadoZurezNarratorData(name) { PositiveFeedbackClips = SoundClip.Recordings("voice/Feedback/Positive") },
        },
    };
}
