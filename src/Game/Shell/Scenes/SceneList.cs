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
using Activities.SortingWorld;
using Activities.ShakeThePattern;
using Activities.RozivedArad;
using Activities.Tracing;
using Activities.ZoreVazAzo;
using MainMap;
using Wumbles.Shell.Logo;
using Wumbles.Shell.Onboarding;
using Zudadezadar.Gameplay.Veterinarian;

namespace Wumbles.Shell;

/// <summary>Every scene of the game. What is listed here is played by the robot and checked for gaps.</summary>
public static class SceneList
{
    public static IReadOnlyList<SceneEntry> All { get; } =
    [
        new(LogoScene.Name, LogoScene.Build, Scenes.NobiworksIntro),
        new(Scenes.Bootloader, BootloaderScene.Build),
        new(Scenes.LandingScreen, LandingScene.Build),
        new(Scenes.MainMenu, MainMenuScene.Build),
        new(Scenes.NumbersParty, NumbersPartyScene.Build, SceneHome.Lumiva),
        new(Scenes.CountingBites, CountingBitesScene.Build, SceneHome.Lumiva),
        new(Scenes.Tracing, TracingScene.Build, SceneHome.Lumiva),
        new(Scenes.ShoppingList, ShoppingListScene.Build, SceneHome.Lumiva),
        new(Scenes.ZoreVazAzo, ZoreVazAzoScene.Build, SceneHome.Lumiva),
        new(Scenes.VadoZurez, VadoZurezScene.Build, SceneHome.Lumiva),
        new(Scenes.VuzaDadaraz, VuzaDadarazScene.Build, SceneHome.Lumiva),
        new(Scenes.TeethCleaning, TeethCleaningScene.Build, SceneHome.Lumiva),
        new(Scenes.HappyScales, HappyScalesScene.Build, SceneHome.Lumiva),
        new(Scenes.CountingGalaxy, CountingGalaxyScene.Build, SceneHome.Lumiva),
        new(Scenes.CountAndFly, CountAndFlyScene.Build, SceneHome.Lumiva),
        new(Scenes.ColorCups, ColorCupsScene.Build, SceneHome.Lumiva),
        new(Scenes.SortingWorld, SortingWorldScene.Build, SceneHome.Lumiva),
        new(Scenes.ShakeThePattern, ShakeThePatternScene.Build, SceneHome.Lumiva),
        new(Scenes.DozoViZeza, DozoViZezaScene.Build, SceneHome.Lumiva),
        new(Scenes.Professions_Baker, BakerScene.Build, SceneHome.Professions),
        new(Scenes.Professions_Firefighter, FirefighterScene.Build, SceneHome.Professions),
        new(Scenes.Professions_Astronaut, AstronautScene.Build, SceneHome.Professions),
        new(Scenes.Professions_Police, PoliceScene.Build, SceneHome.Professions),
        new(Scenes.Professions_Hairdresser, HairdresserScene.Build, SceneHome.Professions),
        new(Scenes.Professions_Mechanic, MechanicScene.Build, SceneHome.Professions),
        new(Scenes.Sandbox, SandboxScene.Build, SceneHome.Professions),
        new(Scenes.Professions_Veterinarian, VeterinarianScene.Build, SceneHome.Professions),
        new(Scenes.JumpAndSpell, JumpAndSpellScene.Build, SceneHome.Lumiva),
        new(Scenes.RozivedArad, RozivedAradScene.Build, SceneHome.Lumiva),
        new(Scenes.LogicLink, LogicLinkScene.Build, SceneHome.Lumiva),
        new(MainMapScene.Name, MainMapScene.Build),
    ];

    public static SceneEntry? Find(string name) => All.FirstOrDefault(entry => entry.Name.Equals(name, StringComparison.OrdinalIgnoreCase));
}
