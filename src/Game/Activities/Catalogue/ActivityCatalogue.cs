using Zudadezadar.Gameplay.Hairdresser;
using Zudadezadar.Gameplay.Mechanic;
using Zudadezadar.Gameplay.Police;
using Zudadezadar.Gameplay.Sandbox;
using Zudadezadar.Gameplay.Astronaut;
using Zudadezadar.Gameplay.Firefighter;
using Zudadezadar.Gameplay.Baker;
using Activities.TeethCleaning;
using Activities.VuzaDadaraz;
using Activities.VadoZurez;
using Activities.ShoppingList;
using Activities.ColorCups;
using Activities.CountAndFly;
using Activities.CountingBites;
using Activities.CountingGalaxy;
using Activities.DozoViZeza;
using Activities.HappyScales;
using Activities.JumpAndSpell;
using Activities.LogicLink;
using Activities.NumbersParty;
using Activities.ZoreVazAzo;
using Zudadezadar.Gameplay.Veterinarian;
using Activities.SortingWorld;
using Activities.RozivedArad;
using Activities.ShakeThePattern;
using Activities.Tracing;

namespace Activities;

/// <summary>
/// Every activity of the app, built or not. A new game takes the place of its announcement here: from then on, its card
/// opens it. A blank line parts the games, so that neighbours can be built side by side.
/// </summary>
public static class ActivityCatalogue
{
    public static IReadOnlyList<MenuActivity> Make() =>
    [
        new(NumbersPartyData.Create(), IsBuilt: true),
        new(CountingBitesData.Create(), IsBuilt: true),

        new(HappyScalesData.Create(), IsBuilt: true),

        new(ActivityDataCountingGalaxy.Universe(), IsBuilt: true),
        new(ActivityDataCountingGalaxy.Sweets(), IsBuilt: true),

        .. CountAndFlyActivityData.CreateAll().Select(data => new MenuActivity(data, IsBuilt: true)),

        new(TracingActivityData.Numbers(), IsBuilt: true),
        new(TracingActivityData.BigNumbers(), IsBuilt: true),

        new(TracingActivityData.Letters(), IsBuilt: true),

        new(RozivedAradActivityData.Create(), IsBuilt: true),

        .. JumpAndSpellActivityData.CreateAll().Select(data => new MenuActivity(data, IsBuilt: true)),

        new(ShoppingListData.Create(), IsBuilt: true),

        new(ZoreVazAzoData.Create(), IsBuilt: true),

        new(DozoViZezaData.Create(), IsBuilt: true),

        new(TeethCleaningData.Create(), IsBuilt: true),

        new(VuzaDadarazData.Create(), IsBuilt: true),

        .. VadoZurezData.CreateAll().Select(data => new MenuActivity(data, IsBuilt: true)),

        new(LogicLinkActivityData.Easy(), IsBuilt: true),
        new(LogicLinkActivityData.Pro(), IsBuilt: true),

        .. SortingWorldData.CreateAll().Select(data => new MenuActivity(data, IsBuilt: true)),

        new(ColorCupsData.Create(), IsBuilt: true),

        new(ShakeThePatternData.Create(), IsBuilt: true),

        new(FirefighterData.Create(), IsBuilt: true),

        new(VeterinarianData.Create(), IsBuilt: true),

        new(BakerData.Create(), IsBuilt: true),

        new(PoliceData.Create(), IsBuilt: true),

        new(AstronautData.Create(), IsBuilt: true),

        new(HairdresserData.Create(), IsBuilt: true),

        new(MechanicData.Create(), IsBuilt: true),

        new(SandboxData.Create(), IsBuilt: true),
    ];

    /// <summary>The menu's tab in which an activity has its card.</summary>
    public static BranchName BranchOf(ActivityName name) => name >= ActivityName.Professions_Firefighter ? BranchName.Zudadezadar : BranchName.Lumiva;

    /// <exception cref="KeyNotFoundException">It has no card.</exception>
    public static MenuActivity Find(ActivityName name) => Make().FirstOrDefault(activity => activity.Name == name)
        ?? throw new KeyNotFoundException($"{name} is not in the catalogue.");

    private static MenuActivity Announce(ActivityName name, string title, Scenes scene, SkillCategoryName skill, string color) => new(
        new BaseActivityData
        {
            ActivityName = name,
            DisplayName = title,
            Scene = scene,
            SkillsCategory = skill,
            AccentColor = Color.Hex(color),
            ActivityIcon = new DrawingName($"icons/{name}"),
        },
        IsBuilt: false);
}
