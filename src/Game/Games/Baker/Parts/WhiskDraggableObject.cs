namespace Zudadezadar.Gameplay.Baker;

/// <summary>A whisk that comes to the finger, wherever in the bowl that is.</summary>
public sealed class WhiskDraggableObject : DraggableObject
{
    private const float ComesWithin = 0.2f; // seconds

    private Vector3? goal;

    /// <summary>Where its end can go around the middle of the bowl: half the width and height of that.</summary>
    public required Vector2 Room { get; init; }

    public required Node Center { get; init; }

    public AudioPlayerFunctionality PickupAudioPlayer { get; init; } = "role-play/PickUp";

    public void PlayDragStartedSound() => PickupAudioPlayer.PlayIfNotPlaying(); // some drum on the batter

    protected override void OnCreated()
    {
        base.OnCreated();
        ReturnToStartPosition = false; // it stays in the batter
    }

    protected override void DraggingStarted()
    {
        base.DraggingStarted();
        PlayDragStartedSound();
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
        if (goal is { } place) // also after a mere tap
            Node.WorldPosition = Vector3.Lerp(Node.WorldPosition, place, MathF.Min(1, Time.Delta / ComesWithin * 4));
    }

    private Vector3 InBowl(Vector2 place)
    {
        var (middle, room) = (Center.WorldPosition, new Vector3(Room, 1));
        var off = (place.WithZ(0) - middle) / room;
        return off.Length() <= 1 ? place.WithZ(0) : middle + Vector3.Normalize(off) * room;
    }
}
