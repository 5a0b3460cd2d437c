namespace Wumbles.Engine;

/// <summary>Scene changes: the old scene is torn down completely before the new one is built.</summary>
public sealed partial class Session
{
    private Action<Node>? nextScene;
    private string nextSceneName = "";

    /// <summary>The name of the running scene, also while nothing was opened yet.</summary>
    public string SceneName { get; private set; } = "";

    /// <summary>The old scene is gone.</summary>
    public event Action<string>? SceneUnloaded;

    /// <summary>The new scene is built and created, its first frames come next.</summary>
    public event Action<string>? SceneOpened;

    /// <summary>
    /// Asked in every step after a scene was built: may it wake? A window says no until all pictures are ready, so that
    /// nothing pops in late. What stays across scenes goes on meanwhile.
    /// </summary>
    public Func<Node, bool>? IsReadyToWake { get; set; }

    /// <summary>Off in a test or for a robot: then pictures need not be made, and nobody sees the game stop for a moment.</summary>
    public bool IsSeen => IsReadyToWake != null;

    /// <summary>Opens a scene at the end of this step.</summary>
    /// <param name="build">Adds everything to the new scene's root.</param>
    public void Open(string name, Action<Node> build)
    {
        nextScene = build;
        nextSceneName = name;
    }

    private void ChangeSceneIfAsked()
    {
        if (nextScene is not { } build)
        {
            WakeSceneIfReady();
            return;
        }
        nextScene = null;
        var left = SceneName;
        Scene.DestroyNow();
        DestroyDoomed();
        Raise(SceneUnloaded, left);

        Clock.BeginScene();
        SceneName = nextSceneName;
        Scene = new Node(this, SceneName);
        try
        {
            build(Scene);
        }
        catch (Exception exception)
        {
            Log.Exception(exception, $"building the scene {SceneName}");
        }
        WakeSceneIfReady();
    }

    private void WakeSceneIfReady()
    {
        if (Scene.IsAwake || IsReadyToWake?.Invoke(Scene) == false)
            return;
        Scene.Wake();
        Raise(SceneOpened, SceneName);
    }
}
