/*
 * Builds one activity entry per sorting theme. CreateAll names the theme, title and colour, and
 * Create fills in the rest, taking the music and the spoken introductions from the theme in
 * SortingThemesDataset.
 */
namespace Activities.SortingWorld;

public sealed class SortingWorldActivityData : BaseActivityData
{
    public required SortingThemeName ThemeName { get; init; }

    /// <summary>
    /// The order counts: SortingWorldScene.Build takes the first entry, which is the Room.
    /// </summary>
    public static IEnumerable<SortingWorldActivityData> CreateAll() =>
    [
        Create(ActivityName.SortingWorld_Room, SortingThemeName.Room, "Tidy the Room", Palette.Plum),
        Create(ActivityName.SortingWorld_Park, SortingThemeName.Park, "Tidy the Park", Palette.Leaf),
        Create(ActivityName.SortingWorld_Space, SortingThemeName.Space, "Tidy Space", Palette.Night),
    ];

    private static SortingWorldActivityData Create(ActivityName name, SortingThemeName themeName, string title, Color color)
    {
        // The introductions are made from this theme's rounds, in their order, so the two cannot
        // drift apart: changing a round's SortType in the dataset also changes which recording is
        // looked up.
        var theme = SortingThemesDataset.All[themeName];
        return new()
        {
            ActivityName = name,
            ThemeName = themeName,
            DisplayName = title,
            Scene = Scenes.SortingWorld,
            AccentColor = color,
            SkillsCategory = SkillCategoryName.Sorting,
            Practises = "Sorting by colour, shape and size",
            DifficultyDataset = new(new BaseDifficultyData()),
            AudioData = new()
            {
                MixerSnapshot = MixerSnapshot.Default,
                BackgroundMusic = SoundClip.Find($"music/{theme.Music}"),
                TransitionInSound = SoundClip.Find("sounds/shared/sting-patterns"),
                NarratorData = new(name)
                {
                    PartsIntroductions = [.. theme.PartDifficultySettings.Select(part => new PartIntroduction(BaseNarratorData.Recorded(name, $"{part.SortType}")))],
                },
            },
        };
    }
}
