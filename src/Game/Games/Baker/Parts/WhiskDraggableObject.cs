namespace Zudadezadar.Gameplay.Baker;

/// <summary>A whisk that comes to the finger, wherever in the bowl that is.</summary>
public sealed class WhiskDraggableObject : DraggableObject
{
    private const float ComesWithin = 0.2f; // seconds

    private Vector3 goal;
    private int? adopted; // the finger that came down too early

    /// <summary>Lies over all that is in the bowl, and the whisk.</summary>
    public required InteractionDetector Bowl { get; init; }

    /// <summary>Where its end can go around the middle of the bowl: half the width and height of that.</summary>
    public required Vector2 Room { get; init; }

    public required Node Center { get; init; }

    public override void SetIsDraggingAllowed(bool allowed)
    {
        base.SetIsDraggingAllowed(allowed);
        Bowl.SetDetectionAllowed(allowed);
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        ReturnToStartPosition = false; // it stays in the batter
        Bowl.OnTouchDown += InteractionDetectorFunctionality.TouchDownDetected;
        Bowl.OnTouchMove += InteractionDetectorFunctionality.TouchDragDetected;
        Bowl.OnTouchUp += InteractionDetectorFunctionality.TouchUpDetected;
    }

    protected override void TouchDownDetected(int touchId, Vector2 position)
    {
        base.TouchDownDetected(touchId, position);
        goal = InBowl(position);
    }

    protected override void TouchDragDetected(int touchId, Vector2 position)
    {
        if (touchId != CurrentTouchId)
            return;
        var place = Node.WorldPosition;
        base.TouchDragDetected(touchId, position);
        Node.WorldPosition = place; // it has a way of its own
        goal = InBowl(position);
    }

    protected override void OnStep()
    {
        FollowFingerThatWasThere();
        if (IsDragging)
            Node.WorldPosition = Vector3.Lerp(Node.WorldPosition, goal, MathF.Min(1, Time.Delta / ComesWithin * 4));
    }

    /// <summary>Whoever presses while the cover still opens has pressed nothing, and stirs all the same.</summary>
    private void FollowFingerThatWasThere()
    {
        foreach (var touch in Session.Input.Touches)
        {
            if (adopted != touch.Id && (IsDragging || !IsDraggableEnabled() || touch.Phase != TouchPhase.Moved))
                continue;
            var place = Session.MainCamera!.ScreenToWorld(touch.Position).XY();
            if (!touch.IsDown)
            {
                adopted = null;
                TouchUpDetected(touch.Id, place);
            }
            else if (adopted == touch.Id)
            {
                TouchDragDetected(touch.Id, place);
            }
            else if (Bowl.Get<Collider>() is { } bowl && bowl.IsUnder(place))
            {
                adopted = touch.Id;
                TouchDownDetected(touch.Id, place);
            }
        }
    }

    private Vector3 InBowl(Vector2 place)
    {
        var (middle, room) = (Center.WorldPosition, new Vector3(Room, 1));
        var off = (place.WithZ(0) - middle) / room;
        return off.Length() <= 1 ? place.WithZ(0) : middle + Vector3.Normalize(off) * room;
    }
}
