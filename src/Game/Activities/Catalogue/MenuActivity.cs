using Wumbles.Shell;

namespace Activities;

/// <summary>An activity as the menus know it.</summary>
/// <param name="Build">Its scene; several cards may share one.</param>
public sealed record MenuActivity(BaseActivityData Data, Action<Node> Build)
{
    public ActivityName Name => Data.ActivityName;

    /// <summary>The picture on its card.</summary>
    public Sprite Card => new DrawingName($"cards/{Name}");

    public SceneEntry Scene => new(Data.Scene, Build, ActivityCatalogue.BranchOf(Name) == BranchName.Lumiva ? SceneHome.Lumiva : SceneHome.Professions);
}
