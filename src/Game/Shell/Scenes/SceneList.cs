using MainMap;
using Wumbles.Shell.Logo;
using Wumbles.Shell.Onboarding;

namespace Wumbles.Shell;

/// <summary>Every scene of the game. What is listed here is played by the robot and checked for gaps.</summary>
public static class SceneList
{
    private static SceneEntry[]? all;

    /// <summary>Those around the games. The start needs only these, and no data of games.</summary>
    public static IReadOnlyList<SceneEntry> Own { get; } =
    [
        new(LogoScene.Name, LogoScene.Build, Scenes.NobiworksIntro),
        new(Scenes.Bootloader, BootloaderScene.Build),
        new(Scenes.LandingScreen, LandingScene.Build),
        new(Scenes.MainMenu, MainMenuScene.Build),
        new(MainMapScene.Name, MainMapScene.Build),
    ];

    /// <summary>With those of the <see cref="ActivityCatalogue"/>.</summary>
    public static IReadOnlyList<SceneEntry> All => all ??= [.. Own, .. ActivityCatalogue.Make().Select(static activity => activity.Scene).Distinct()];

    public static SceneEntry? Find(string name)
    {
        return Own.FirstOrDefault(IsIt) ?? All.FirstOrDefault(IsIt);

        bool IsIt(SceneEntry entry) => entry.Name.Equals(name, StringComparison.OrdinalIgnoreCase);
    }
}
