/*
 * Pairs the data of each activity with the method that builds its scene, and wraps both in a
 * MenuActivity. Find looks an activity up by name in a freshly made list and throws where none
 * matches. BranchOf sorts by the numeric order of ActivityName: Professions_Firefighter and all
 * values above it go to Zudadezadar, all below to Lumiva. MenuActivity.Scene asks BranchOf in turn
 * to choose the home of the scene, so the order of that enum decides both the tab and the home.
 */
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
    /// <summary>
    /// Nothing is kept between calls: each one creates all the data and a new list, and Find pays
    /// for that too, so hold on to the result where it is needed often. The Build methods are only
    /// handed over here, not run. The CreateAll lines spread their items in place, so those cards
    /// stand together in the order CreateAll gives. Two entries may share a Build method, as
    /// Universe and Sweets do, but they need different names, since Find returns the first match
    /// and would never reach the second.
    /// </summary>
    public static IReadOnlyList<MenuActivity> Make() =>
    [
        new(NumbersPartyData.Create(), NumbersPartyScene.Build),
        new(CountingBitesData.Create(), CountingBitesScene.Build),

        new(HappyScalesData.Create(), HappyScalesScene.Build),

        new(ActivityDataCountingGalaxy.Universe(), CountingGalaxyScene.Build),
        new(ActivityDataCountingGalaxy.Sweets(), CountingGalaxyScene.Build),

        .. CountAndFlyActivityData.CreateAll().Select(static data => new MenuActivity(data, CountAndFlyScene.Build)),

        new(TracingActivityData.Numbers(), TracingScene.Build),
        new(TracingActivityData.BigNumbers(), TracingScene.Build),

        new(TracingActivityData.Letters(), TracingScene.Build),

        new(RozivedAradActivityData.Create(), RozivedAradScene.Build),

        .. JumpAndSpellActivityData.CreateAll().Select(static data => new MenuActivity(data, JumpAndSpellScene.Build)),

        new(ShoppingListData.Create(), ShoppingListScene.Build),

        new(ZoreVazAzoData.Create(), ZoreVazAzoScene.Build),

        new(DozoViZezaData.Create(), DozoViZezaScene.Build),

        new(TeethCleaningData.Create(), TeethCleaningScene.Build),

        new(ActivityData_VuzaDadaraz.Create(), VuzaDadarazScene.Build),

        .. VadoZurezActivityData.CreateAll().Select(static data => new MenuActivity(data, VadoZurezScene.Build)),

        new(LogicLinkActivityData.Easy(), LogicLinkScene.Build),
        new(LogicLinkActivityData.Pro(), LogicLinkScene.Build),

        .. SortingWorldActivityData.CreateAll().Select(static data => new MenuActivity(data, SortingWorldScene.Build)),

        new(ColorCupsData.Create(), ColorCupsScene.Build),

        new(ShakeThePatternActivityData.Create(), ShakeThePatternScene.Build),

        new(FirefighterScene.CreateData(), FirefighterScene.Build),

        new(VeterinarianScene.CreateData(), VeterinarianScene.Build),

        new(BakerScene.CreateData(), BakerScene.Build),

        new(PoliceScene.CreateData(), PoliceScene.Build),

        new(AstronautScene.CreateData(), AstronautScene.Build),

        new(HairdresserScene.CreateData(), HairdresserScene.Build),

        new(MechanicScene.CreateData(), MechanicScene.Build),

        new(SandboxScene.CreateData(), SandboxScene.Build),
    ];

    /// <summary>The menu's tab in which an activity has its card.</summary>
    public static BranchName BranchOf(ActivityName name) => name >= ActivityName.Professions_Firefighter ? BranchName.Zudadezadar : BranchName.Lumiva;

    /// <exception cref="KeyNotFoundException">It has no card.</exception>
    public static MenuActivity Find(ActivityName name) => Make().FirstOrDefault(activity => activity.Name == name)
        ?? throw new KeyNotFoundException($"{name} is not in the catalogue.");
}
