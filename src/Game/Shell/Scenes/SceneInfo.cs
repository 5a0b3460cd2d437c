namespace Wumbles.Shell;

/// <summary>Which scene the app is in, which it was in, and which it is on the way to.</summary>
public sealed class SceneInfo
{
    public Scenes CurrentActiveScene { get; private set; }

    public Scenes PreviousScene { get; private set; }

    public Scenes CurrentLoadingScene { get; set; } = Scenes.None;

    /// <summary>Corrects what came before, unless it is that already where the app is.</summary>
    public void SetPreviousScene(Scenes scene)
    {
        if (CurrentActiveScene != PreviousScene)
            PreviousScene = scene;
    }

    public void SetCurrentActiveScene(Scenes scene)
    {
        PreviousScene = CurrentActiveScene;
        CurrentActiveScene = scene;
        CurrentLoadingScene = Scenes.None;
    }
}
