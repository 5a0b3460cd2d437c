namespace Wumbles.Shell;

/// <summary>Which scene the app is in, which it was in, and which it is on the way to.</summary>
public sealed class SceneInfo
{
    public Scenes CurrentActiveScene { get; private set; }

    public Scenes PreviousScene { get; private set; }

    public Scenes CurrentLoadingScene { get; set; } = Scenes.None;

    public void SetCurrentActiveScene(Scenes scene)
    {
        PreviousScene = CurrentActiveScene;
        CurrentActiveScene = scene;
        CurrentLoadingScene = Scenes.None;
    }
}
