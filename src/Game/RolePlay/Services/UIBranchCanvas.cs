namespace Zudadezadar.Gameplay.Shared;

/// <summary>The canvas of a place's buttons: what else lies over the place, such as a bar, belongs there too.</summary>
/// <param name="saveAreaContentParent">As large as the window.</param>
public sealed class UIBranchCanvas(Node saveAreaContentParent) : ReferencesHolderSingleton<UIBranchCanvas>
{
    /// <summary>None in a scene that isn't framed as a place.</summary>
    public static Node? CanvasRectTransform => current?.Node;

    public static Node? SaveAreaContentParent => current?.saveAreaContentParent;

    private readonly Node saveAreaContentParent = saveAreaContentParent;

    // While the scene is built, nobody is awake yet.
    private static UIBranchCanvas? current => Instance ?? Session.Current.Scene.GetBelow<UIBranchCanvas>();
}
