/*
 * Gives a tutorial hand its own start and end for a drag, and blocks it while draggables are
 * active. OnEnabled writes both positions into the controller's helpers and subscribes to the
 * session's ActiveDraggablesHolder. An added draggable stops the hand and forbids its activation,
 * and a removed one has the permission worked out again.
 */
namespace Zudadezadar.Gameplay.Shared;

/// <summary>Lets the hand of a drag begin or end elsewhere than usual, and keeps it away while anything is carried.</summary>
public sealed class TutorialHandDragToTargetHelper : Component
{
    public required TutorialHandController TutorialHandController { get; init; }

    public Node? CustomStartPosition { get; init; }

    public Node? CustomEndPosition { get; init; }

    private ActiveDraggablesHolder ActiveDraggablesHolder => Session.Get<ActiveDraggablesHolder>();

    protected override void OnEnabled()
    {
        // Null is written too, so a position left out replaces whatever the helper held.
        TutorialHandController.ClickHelper.CustomHintTarget = CustomStartPosition;
        TutorialHandController.DragHelper.CustomEndPosition = CustomEndPosition;
        ActiveDraggablesHolder.OnActiveDraggableAdded += DragStarted;
        ActiveDraggablesHolder.OnActiveDraggableRemoved += DragEnded;
    }

    protected override void OnDisabled()
    {
        ActiveDraggablesHolder.OnActiveDraggableAdded -= DragStarted;
        ActiveDraggablesHolder.OnActiveDraggableRemoved -= DragEnded;
    }

    private void DragStarted(Node thing)
    {
        TutorialHandController.TryStopTutorialHand();
        TutorialHandController.TutorialHandActivator.SetActivationAllowed(false);
    }

    /// <summary>
    /// Another thing may still be carried: with two active, letting go of one keeps the hand
    /// forbidden.
    /// </summary>
    private void DragEnded(Node thing) => TutorialHandController.TutorialHandActivator.SetActivationAllowed(!ActiveDraggablesHolder.IsAnyDraggableActive());
}
