namespace Activities.SortingWorld;

/// <param name="BoxesCount">By size there are always two.</param>
/// <param name="OthersCount">How many shapes there are while colour counts, and the other way round. It shares no divisor with the boxes, or every red toy would have the same shape.</param>
/// <param name="IsSubtle">Neighbours have to be told apart: red and orange, or two sizes that nearly match.</param>
public sealed record SortingWorldDifficultyData(int BoxesCount, int ItemsCount, int OthersCount, bool IsSubtle = false) : BaseDifficultyData;

public static class SortingWorldActivityData
{
    public static IEnumerable<BaseActivityData> CreateAll() =>
    [
        Create(ActivityName.SortingWorld_Room, "Tidy the Room", Palette.Plum, "Seesaw"),
        Create(ActivityName.SortingWorld_Park, "Tidy the Park", Palette.Leaf, "Beach"),
        Create(ActivityName.SortingWorld_Space, "Tidy Space", Palette.Night, "Stars"),
    ];

    private static BaseActivityData Create(ActivityName name, string title, Color color, string music) => new()
    {
        ActivityName = name,
        DisplayName = title,
        Scene = Scenes.SortingWorld,
        AccentColor = color,
        SkillsCategory = SkillCategoryName.Sorting,
        Practises = "Sorting by colour, shape and size",
        DifficultyDataset = new(
            new SortingWorldDifficultyData(2, 4, 1) { DifficultyRating = DifficultyRating.Beginner, CompletedLevelsThreshold = 1 },
            new SortingWorldDifficultyData(3, 6, 2) { DifficultyRating = DifficultyRating.Easy, CompletedLevelsThreshold = 3 },
            new SortingWorldDifficultyData(4, 7, 5) { DifficultyRating = DifficultyRating.Normal, CompletedLevelsThreshold = 5 },
            new SortingWorldDifficultyData(5, 8, 6, IsSubtle: true) { DifficultyRating = DifficultyRating.Hard, CompletedLevelsThreshold = 8 }),
        AudioData = new()
        {
            MixerSnapshot = MixerSnapshot.Default,
            BackgroundMusic = SoundClip.Find($"music/{music}"),
            TransitionInSound = SoundClip.Find("sounds/shared/sting-patterns"),
            NarratorData = new(name)
            {
                PartsIntroductions = [.. SortingThemeData.Of(name).Order.Select(type => new PartIntroduction(BaseNarratorData.Recorded(name, $"{type}")))],
            },
        },
    };
}
