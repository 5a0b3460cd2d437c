namespace Zudadezadar.Gameplay.Shared;

/// <summary>Out of the section, behind the app's loading screen.</summary>
internal static class WayHome
{
    public static void Take()
    {
        // Without a loading screen nobody calls back, and a child would be stuck here.
        if (global::Shared.Services.LoadingScreen?.TryShowLoadingScreen(LoadMainMenu) != true)
            LoadMainMenu();
    }

    private static void LoadMainMenu() => global::Shared.Services.SceneLoader?.LoadMainMenuScene();
}
