namespace Wumbles.Shell;

/// <summary>What the menu offers: its tabs from left to right, and their rows from top to bottom.</summary>
internal static class MenuContents
{
    public static readonly MenuTab Games = new(BranchName.Lumiva, "Games", Art.Icons.TabGames)
    {
        Plate = Art.Ui.PlateTangerine,
        RestPlate = Art.Ui.PlateTangerineLight,
        Lettering = Color.Hex("#C25A10"),
        Sky = Color.Hex("#9FDAF8"),
        Rows =
        [
            new("Numbers", Art.Icons.SkillMath, Art.Ui.RoundTomato, Train(SkillCategoryName.Math)),
            new("Letters", Art.Icons.SkillLetters, Art.Ui.RoundPlum, Train(SkillCategoryName.Letters)),
            new("Daily life", Art.Icons.SkillEveryday, Art.Ui.RoundLagoon, Train(SkillCategoryName.Attention, SkillCategoryName.Hygiene)) { IsShuffledDaily = true },
            new("Puzzles", Art.Icons.SkillLogic, Art.Ui.RoundTangerine, Train(SkillCategoryName.Logic)),
            new("Sorting", Art.Icons.SkillSorting, Art.Ui.RoundSky, Train(SkillCategoryName.Sorting)),
        ],
    };

    public static readonly MenuTab RolePlay = new(BranchName.Zudadezadar, "Role-play", Art.Icons.TabRolePlay)
    {
        Plate = Art.Ui.PlateRose,
        RestPlate = Art.Ui.PlateRoseLight,
        Lettering = Color.Hex("#C9416F"),
        Sky = Color.Hex("#FFC3CE"),
        Bar = Color.Hex("#FFEFF1"),
        CardScale = 1.16f, // three of them fill a row
        Rows =
        [
            new("Helpers", Art.Icons.RowHelpers, Art.Ui.RoundTomato, Are(ActivityName.Professions_Firefighter, ActivityName.Professions_Veterinarian, ActivityName.Professions_Baker)),
            new("Dreams", Art.Icons.RowDreams, Art.Ui.RoundPlum, Are(ActivityName.Professions_Police, ActivityName.Professions_Astronaut, ActivityName.Professions_Hairdresser)),
            new("Play", Art.Icons.RowPlay, Art.Ui.RoundLeaf, Are(ActivityName.Professions_Mechanic, ActivityName.Sandbox)),
        ],
    };

    public static readonly MenuTab Videos = new(BranchName.Videos, "Videos", Art.Icons.TabVideos)
    {
        Plate = Art.Ui.PlateSky,
        RestPlate = Art.Ui.PlateSkyPale,
        Lettering = Color.Hex("#4C86AD"),
        Sky = Color.Hex("#BDB8F4"),
        Announcement = SoonPictures.AddVideos,
    };

    public static readonly MenuTab Mindfulness = new(BranchName.Mindfulness, "Mindfulness", Art.Icons.TabMindfulness)
    {
        Plate = Art.Ui.PlateLeaf,
        RestPlate = Art.Ui.PlateLeafPale,
        Lettering = Color.Hex("#5A8A58"),
        Sky = Color.Hex("#FFDFA0"),
        Bar = Color.Hex("#FBFFF0"),
        Announcement = SoonPictures.AddMindfulness,
    };

    public static IReadOnlyList<MenuTab> Tabs { get; } = [Games, RolePlay, Videos, Mindfulness];

    private static Func<BaseActivityData, bool> Train(params SkillCategoryName[] skills) => activity => skills.Contains(activity.SkillsCategory);

    private static Func<BaseActivityData, bool> Are(params ActivityName[] names) => activity => names.Contains(activity.ActivityName);
}

/// <summary>A page of the menu and the button that opens it.</summary>
internal sealed record MenuTab(BranchName Branch, string Title, DrawingName Icon)
{
    /// <summary>Of the button while the tab is open.</summary>
    public required DrawingName Plate { get; init; }

    /// <summary>Of the button while it isn't.</summary>
    public required DrawingName RestPlate { get; init; }

    /// <summary>Icon and name on the <see cref="RestPlate"/>.</summary>
    public required Color Lettering { get; init; }

    public required Color Sky { get; init; }

    public Color Bar { get; init; } = Color.White;

    public IReadOnlyList<MenuRow> Rows { get; init; } = [];

    public float CardScale { get; init; } = 1;

    /// <summary>Fills the page while there is nothing to open.</summary>
    public Action<Node>? Announcement { get; init; }
}

/// <summary>A row of cards.</summary>
/// <param name="Disc">Below the icon.</param>
/// <param name="Holds">Which activities have their cards here, in the order of the <see cref="ActivityCatalogue"/>.</param>
internal sealed record MenuRow(string Title, DrawingName Icon, DrawingName Disc, Func<BaseActivityData, bool> Holds)
{
    /// <summary>Only one row of the menu may be: all would remember their order under the same key.</summary>
    public bool IsShuffledDaily { get; init; }
}
