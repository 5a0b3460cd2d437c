namespace Wumbles.Shell;

/// <summary>Where a scene comes from.</summary>
public enum SceneHome
{
    /// <summary>Always there.</summary>
    Build,

    /// <summary>Content that may have to be fetched first.</summary>
    Lumiva,

    /// <summary>The same, for the role-play section.</summary>
    Professions,
}

/// <summary>A scene that can be opened.</summary>
/// <param name="Build">Adds everything to the scene's root.</param>
/// <param name="Scene">Its value, if the app itself goes there.</param>
public sealed record SceneEntry(string Name, Action<Node> Build, Scenes Scene = Scenes.None, SceneHome Home = SceneHome.Build)
{
    public SceneEntry(Scenes scene, Action<Node> build, SceneHome home = SceneHome.Build)
        : this(scene.ToString(), build, scene, home)
    {
    }
}
