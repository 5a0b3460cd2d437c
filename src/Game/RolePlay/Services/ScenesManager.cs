using Wumbles.Shell;

namespace Zudadezadar.Gameplay.Shared;

/// <summary>All ways out of a place, behind the app's loading screen. Without one the scene changes all the same, or a child would be stuck.</summary>
public sealed class ScenesManager : Singleton<ScenesManager>
{
    private bool isSceneLoading;

    public override bool DontDestroyOnLoad => true;

    public event Action? OnPrepareForSceneChange;

    /// <summary>Whoever has opened the scene.</summary>
    public event Action? OnSceneLoaded;

    public void LoadScene(Scenes scene, bool useTransitionScreen = true)
    {
        if (isSceneLoading)
            ConsoleLogger.LogError("Scene loading already in progress");
        else
            Leave(() => SceneLoader.LoadScene(scene), useTransitionScreen ? ShowLoadingScreen : null);
    }

    /// <summary>Home. Who is on the way out already stays on it: children tap everywhere.</summary>
    public void LoadMainMenuScene()
    {
        if (!isSceneLoading)
            Leave(LoadMenu, ShowLoadingScreen);

        void LoadMenu()
        {
            if (global::Shared.Services.SceneLoader is { } loader)
                loader.LoadMainMenuScene();
            else
                isSceneLoading = false;
        }
    }

    /// <summary>Somebody else opens the next scene, as a link does: a visit that ends meanwhile must not take its place.</summary>
    public void LeaveForElsewhere() => isSceneLoading = true;

    public void PrepareForSceneChange() => OnPrepareForSceneChange?.Invoke();

    protected override void ValidAwake()
    {
        base.ValidAwake();
        Session.SceneOpened += SceneOpened;
    }

    protected override void OnDestroyed()
    {
        Session.SceneOpened -= SceneOpened;
        base.OnDestroyed();
    }

    private static bool ShowLoadingScreen(Action onClosed) => global::Shared.Services.LoadingScreen?.TryShowLoadingScreen(onClosed) == true;

    private void Leave(Action load, Func<Action, bool>? showLoadingScreen)
    {
        isSceneLoading = true;
        if (showLoadingScreen?.Invoke(Load) != true)
            Load();

        void Load()
        {
            PrepareForSceneChange();
            load();
        }
    }

    private void SceneOpened(string name)
    {
        isSceneLoading = false;
        OnSceneLoaded?.Invoke();
    }
}
