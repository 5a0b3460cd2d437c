/*
 * Builds the three sorting activities with a ladder of difficulties. CreateAll gives what differs
 * between them, and Create adds what they share; the round introductions follow the Order that
 * SortingThemeData has for the activity.
 */
namespace Activities.SortingWorld;

/// <param name="BoxesCount">By size there are always two.</param>
public sealed record SortingWorldDifficultyData(int BoxesCount, int ItemsCount) : BaseDifficultyData;

public static class SortingWorldData
{
    /// <summary>
    /// The colour is a hex text, which Create parses, and the music is the bare clip name, to which
    /// Create adds the "music/" folder.
    /// </summary>
    public static IEnumerable<BaseActivityData> CreateAll() =>
    [
        Create(ActivityName.SortingWorld_Room, "Tidy the Room", "#8F70D9", "Seesaw"),
        Create(ActivityName.SortingWorld_Park, "Tidy the Park", "#6FC05B", "Beach"),
        Create(ActivityName.SortingWorld_Space, "Tidy Space", "#54409E", "Stars"),
    ];

    /// <summary>
    /// The three difficulties keep two items to a box (4 in 2, 6 in 3, 10 in 5), while
    /// CompletedLevelsThreshold rises from 1 to 3 to 6.
    /// </summary>
    private static BaseActivityData Create(ActivityName name, string title, string color, string music) => new()
    {
        ActivityName = name,
        DisplayName = title,
        Scene = Scenes.SortingWorld,
        ActivityIcon = new DrawingName($"icons/{name}"),
        AccentColor = Color.Hex(color),
        SkillsCategory = SkillCategoryName.Sorting,
        Practises = "Sorting by colour, shape and size",
        DifficultyDataset = new(
            new SortingWorldDifficultyData(2, 4) { DifficultyRating = DifficultyRating.Beginner, CompletedLevelsThreshold = 1 },
            new SortingWorldDifficultyData(3, 6) { DifficultyRating = DifficultyRating.Easy, CompletedLevelsThreshold = 3 },
            new SortingWorldDifficultyData(5, 10) { DifficultyRating = DifficultyRating.Normal, CompletedLevelsThreshold = 6 }),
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
