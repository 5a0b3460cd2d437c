namespace Zudadezadar.Gameplay.Baker;

/// <summary>What a hand shows to a child that hesitates before a container: where it pours, or that one has to hold on.</summary>
public sealed class TutorialPourFromSpineContainerHelper(SpineDraggableObject container)
{
    public ChildsTurnAction.Chance Chance => new(container.Node, container.Goal);
}
