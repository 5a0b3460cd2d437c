namespace Zudadezadar.Gameplay.Shared;

/// <summary>Gives objects to another one. They stay where they are seen.</summary>
public sealed class ObjectChangeParentAction : ActionBase
{
    public required IReadOnlyList<Node> ObjectsTransform { get; init; }

    public required Node NewParentTransform { get; init; }

    public override void StartAction()
    {
        base.StartAction();
        foreach (var node in ObjectsTransform)
            node.SetParent(NewParentTransform);
        ActionCompleted();
    }
}
