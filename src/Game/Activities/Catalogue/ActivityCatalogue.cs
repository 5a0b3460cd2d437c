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
/// Every activity of the app, in the order of the menu's cards. A blank line parts the games, so that neighbours can be
/// built side by side.
/// </summary>
public static class ActivityCatalogue
{
    public static IReadOnlyList<MenuActivity> Make() =>
    [
        new(NumbersPartyData.Create()),
        new(CountingBitesData.Create()),

        new(HappyScalesData.Create()),

        new(ActivityDataCountingGalaxy.Universe()),
        new(ActivityDataCountingGalaxy.Sweets()),

        .. CountAndFlyActivityData.CreateAll().Select(data => new MenuActivity(data)),

        new(TracingActivityData.Numbers()),
        new(TracingActivityData.BigNumbers()),

        new(TracingActivityData.Letters()),

        new(RozivedAradActivityData.Create()),

        .. JumpAndSpellActivityData.CreateAll().Select(data => new MenuActivity(data)),

        new(ShoppingListData.Create()),

        new(ZoreVazAzoData.Create()),

        new(DozoViZezaData.Create()),

        new(TeethCleaningData.Create()),

        new(VuzaDadarazData.Create()),

        .. VadoZurezData.CreateAll().Select(data => new MenuActivity(data)),

        new(LogicLinkActivityData.Easy()),
        new(LogicLinkActivityData.Pro()),

        .. SortingWorldData.CreateAll().Select(data => new MenuActivity(data)),

        new(ColorCupsData.Create()),

        new(ShakeThePatternData.Create()),

        new(FirefighterData.Create()),

        new(VeterinarianData.Create()),

        new(BakerData.Create()),

        new(PoliceData.Create()),

        new(AstronautData.Create()),

        new(HairdresserData.Create()),

        new(MechanicData.Create()),

        new(SandboxData.Create()),
    ];

    /// <summary>The menu's tab in which an activity has its card.</summary>
    public static BranchName BranchOf(ActivityName name) => name >= ActivityName.Professions_Firefighter ? BranchName.Zudadezadar : BranchName.Lumiva;

    /// <exception cref="KeyNotFoundException">It has no card.</exception>
    public static MenuActivity Find(ActivityName name) => Make().FirstOrDefault(activity => activity.Name == name)
        ?? throw new KeyNotFoundException($"{name} is not in the catalogue.");
}
