/*
 * Destroys the listed nodes in their order and then completes in the same call.
 */
namespace Zudadezadar.Gameplay.Shared;

public sealed class DestroyObjectAction : ActionBase
{
    public required IReadOnlyList<Node> ObjectsToDestroy { get; init; }

    public override void StartAction()
    {
        base.StartAction();
        foreach (var node in ObjectsToDestroy)
            node.Destroy();
        ActionCompleted();
    }
}
