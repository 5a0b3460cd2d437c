using MainMap;
using Wumbles.Shell.Logo;
using Wumbles.Shell.Onboarding;

namespace Wumbles.Shell;

/// <summary>Every scene of the game. What is listed here is played by the robot and checked for gaps.</summary>
public static class SceneList
{
    private static readonly SceneEntry[] own =
    [
        new(LogoScene.Name, LogoScene.Build, Scenes.NobiworksIntro),
        new(Scenes.Bootloader, BootloaderScene.Build),
        new(Scenes.LandingScreen, LandingScene.Build),
        new(Scenes.MainMenu, MainMenuScene.Build),
        new(MainMapScene.Name, MainMapScene.Build),
    ];

    private static SceneEntry[]? all;

    /// <summary>With those of the <see cref="ActivityCatalogue"/>. Who only starts the app finds its scenes without looking at all games.</summary>
    public static IReadOnlyList<SceneEntry> All => all ??= [.. own, .. ActivityCatalogue.Make().Select(static activity => activity.Scene).Distinct()];

    public static SceneEntry? Find(string name)
    {
        return Array.Find(own, IsIt) ?? All.FirstOrDefault(IsIt);

        bool IsIt(SceneEntry entry) => entry.Name.Equals(name, StringComparison.OrdinalIgnoreCase);
    }
}
