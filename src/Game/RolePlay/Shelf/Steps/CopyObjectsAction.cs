namespace Zudadezadar.Gameplay.Shared;

/// <summary>Makes a copy of each template for each parent.</summary>
public sealed class CopyObjectsAction : ActionBase
{
    /// <summary>Each builds one on the object that it is given.</summary>
    public required IReadOnlyList<Action<Node>> ObjectsToCopy { get; init; }

    public required IReadOnlyList<Node> ObjectsParent { get; init; }

    public override void StartAction()
    {
        base.StartAction();
        foreach (var template in ObjectsToCopy)
        {
            foreach (var parent in ObjectsParent)
                template(parent);
        }
        ActionCompleted();
    }
}
