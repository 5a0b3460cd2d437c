/*
 * Waits until each object in ObjectsToDrag reports IsDraggedToTarget, then switches off
 * ObjectsToDisable and completes. The check runs once on start and again on each arrival, so
 * objects that already lie there count.
 */
namespace Zudadezadar.Gameplay.Shared;

/// <summary>Hides objects once all of these things lie where they belong. The script can go on meanwhile.</summary>
public sealed class DisableIfDraggedToTargetCompletedAction : ActionBase
{
    public required IReadOnlyList<DraggableToTargetObject> ObjectsToDrag { get; init; }

    public required IReadOnlyList<Node> ObjectsToDisable { get; init; }

    public override bool IsActionCompleteOnStartAllowed => true;

    public override void StartAction()
    {
        base.StartAction();
        foreach (var thing in ObjectsToDrag)
        {
            // Taken off first, so that a second start doesn't leave the handler on twice.
            thing.OnDraggedToTarget -= Arrive;
            thing.OnDraggedToTarget += Arrive;
        }
        DisableIfAllLieThere();
    }

    public override void StopAction()
    {
        base.StopAction();
        LetGo();
    }

    private void Arrive(DraggableToTargetObject thing) => DisableIfAllLieThere();

    private void DisableIfAllLieThere()
    {
        // An empty list passes this test, so the objects are then disabled right on start.
        if (ObjectsToDrag.Any(static thing => !thing.IsDraggedToTarget))
            return;
        LetGo();
        foreach (var thing in ObjectsToDisable)
            thing.Active = false;
        // With CompleteActionOnStart set, this step doesn't report its completion from here.
        if (!CompleteActionOnStart)
            ActionCompleted();
    }

    private void LetGo()
    {
        foreach (var thing in ObjectsToDrag)
            thing.OnDraggedToTarget -= Arrive;
    }
}
