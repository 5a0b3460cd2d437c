namespace Zudadezadar.Gameplay.Astronaut;

/// <summary>The robot hand grabs what the child picks up, and opens when that is let go, or lies where it belongs.</summary>
public sealed class AstronautRoboHandDragToTargetAction : DragToTargetAction
{
    public required RoboHand RoboHand { get; init; }

    public override void StartAction()
    {
        base.StartAction();
        foreach (var thing in DraggableToTargetObjects)
        {
            thing.OnDragStarted += Grab;
            thing.OnDragEnded += LetGo;
            thing.OnDraggedToTarget += PutDown;
        }
    }

    public override void StopAction()
    {
        StopListening();
        base.StopAction();
    }

    public override void ActionCompleted()
    {
        StopListening();
        base.ActionCompleted();
    }

    private void Grab() => RoboHand.Grab(DraggableToTargetObjects.Last(static thing => thing.IsDragging).Node);

    private void LetGo()
    {
        if (!DraggableToTargetObjects.Any(thing => thing.Node == RoboHand.Held && thing.IsDraggedToTarget))
            RoboHand.Open();
    }

    private void PutDown(DraggableToTargetObject thing)
    {
        if (thing.Node == RoboHand.Held)
            RoboHand.Open();
    }

    private void StopListening()
    {
        foreach (var thing in DraggableToTargetObjects)
        {
            thing.OnDragStarted -= Grab;
            thing.OnDragEnded -= LetGo;
            thing.OnDraggedToTarget -= PutDown;
        }
    }
}
