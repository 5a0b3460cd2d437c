namespace Zudadezadar.Gameplay.Shared;

/// <summary>A child points with a tool at what it means. So wherever the tool was taken, its tip soon comes to the finger.</summary>
public class HeldByTip : DraggableMovementBlockerBase
{
    private Vector2 apart; // from the finger to the tip

    /// <summary>Of the way to the finger, each step.</summary>
    protected virtual float Speed => 0.25f;

    /// <summary>Where the tip has to be for a finger there.</summary>
    protected virtual Vector2 PlaceFor(Vector2 finger) => finger;

    protected override void OnCreated()
    {
        base.OnCreated();
        DraggableObject.OnDragStarted += () => apart = DraggableObject.Aim.Tip - DraggableObject.Aim.Finger;
    }

    protected override void OnStep()
    {
        if (!DraggableObject.IsDragging)
            return;
        var finger = DraggableObject.Aim.Finger;
        apart += (PlaceFor(finger) - finger - apart) * Speed; // also while the finger rests
        Hold();
    }

    protected override void DraggableMoved(float movementDelta) => Hold();

    // The tool may have turned in the hand.
    private void Hold() => Node.WorldPosition += (DraggableObject.Aim.Finger + apart - DraggableObject.Aim.Tip).WithZ(0);
}
