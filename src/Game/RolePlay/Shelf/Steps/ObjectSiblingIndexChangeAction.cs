/*
 * Applies the changes in the order given, so a later one meets the sibling order that earlier ones
 * have left, and then completes at once.
 */
namespace Zudadezadar.Gameplay.Shared;

/// <summary>Lays objects before or behind their siblings.</summary>
public sealed class ObjectSiblingIndexChangeAction(params IReadOnlyList<SiblingIndexChangeFunctionality> siblingIndexChangeFunctionalities) : ActionBase
{
    public override void StartAction()
    {
        base.StartAction();
        foreach (var change in siblingIndexChangeFunctionalities)
            change.Apply();
        ActionCompleted();
    }
}
