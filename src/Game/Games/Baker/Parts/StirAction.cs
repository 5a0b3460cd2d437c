using Wumbles.Engine.Testing;

namespace Zudadezadar.Gameplay.Baker;

/// <summary>The whisk comes to the finger, wherever in the bowl that is. Done when it has moved there for long enough, fast or slow.</summary>
public sealed class StirAction : ChildsTurnAction
{
    private const float ComesWithin = 0.2f; // seconds
    private const float StillAfter = 0.12f;
    private const int RobotsCorners = 90;

    private Node? aim;
    private Vector3? finger;
    private Vector3 latest;
    private float stirred;
    private float still;
    private int touch;

    /// <summary>With a collider over all that is in the bowl, and the whisk.</summary>
    public required InteractionDetector Place { get; init; }

    /// <summary>Its lower end is at its place.</summary>
    public required Node Whisk { get; init; }

    /// <summary>Half the width and height of where its end can go, around this step's place.</summary>
    public required Vector2 Room { get; init; }

    public required Node Center { get; init; }

    public float Seconds { get; init; } = 12;

    /// <summary>Whether it moves in the batter; told when that changes.</summary>
    public event Action<bool>? Moving;

    /// <summary>From 0 to 1.</summary>
    public event Action<float>? Stirred;

    public override IEnumerable<Chance> Chances => [new(Whisk, FindAim())];

    private bool IsMoving { get; set; }

    public override void StartAction()
    {
        base.StartAction();
        stirred = 0;
        Place.SetDetectionAllowed(true);
    }

    public override void StopAction()
    {
        base.StopAction();
        PutAway();
    }

    public override void OfferTouches(List<RobotTouch> touches)
    {
        if (IsWorking)
            touches.Add(RobotTouch.Trace([.. Enumerable.Range(0, RobotsCorners).Select(i => OnScreen(Center.WorldPosition + new Vector3(MathF.Cos(i * 0.6f) * Room.X, MathF.Sin(i * 0.6f) * Room.Y, 0) * 0.7f))], "round and round"));
    }

    /// <summary>Across the bowl: who follows the hand stirs.</summary>
    private Node FindAim()
    {
        aim ??= Node.Add("Aim");
        aim.WorldPosition = Center.WorldPosition + new Vector3(Whisk.WorldPosition.X < Center.WorldPosition.X ? 0.8f * Room.X : -0.8f * Room.X, 0, 0);
        return aim;
    }

    protected override void OnCreated()
    {
        Place.SetDetectionAllowed(false);
        Place.OnTouchDown += (id, place) => Take(id, place);
        Place.OnTouchMove += (id, place) =>
        {
            if (finger != null && id == touch)
                finger = InBowl(place);
        };
        Place.OnTouchUp += (id, _) =>
        {
            if (id == touch)
                LetGo();
        };
    }

    protected override void OnStep()
    {
        if (finger is not { } goal)
            return;
        Whisk.WorldPosition = Vector3.Lerp(Whisk.WorldPosition, goal, MathF.Min(1, Time.Delta / ComesWithin * 4));
        still = Vector3.Distance(goal, latest) > 0.01f ? 0 : still + Time.Delta;
        latest = goal;
        SetMoving(still < StillAfter);
        if (!IsMoving)
            return;
        stirred += Time.Delta;
        Stirred?.Invoke(MathF.Min(1, stirred / Seconds));
        NoteProgress();
        if (stirred < Seconds)
            return;
        PutAway();
        ActionCompleted();
    }

    private void Take(int id, Vector2 place)
    {
        if (!IsWorking || finger != null)
            return;
        (touch, still, finger) = (id, StillAfter, InBowl(place));
        latest = finger.Value;
        Session.Get<ActiveDraggablesHolder>().OnDragStarted(Whisk);
    }

    private void LetGo()
    {
        if (finger == null)
            return;
        finger = null;
        SetMoving(false);
        Session.Get<ActiveDraggablesHolder>().OnDragEnded(Whisk);
    }

    private void PutAway()
    {
        LetGo();
        Place.SetDetectionAllowed(false);
    }

    private void SetMoving(bool moves)
    {
        if (IsMoving == moves)
            return;
        IsMoving = moves;
        Moving?.Invoke(moves);
    }

    private Vector3 InBowl(Vector2 place)
    {
        var (middle, room) = (Center.WorldPosition, new Vector3(Room, 1));
        var off = (place.WithZ(0) - middle) / room;
        return off.Length() <= 1 ? place.WithZ(0) : middle + Vector3.Normalize(off) * room;
    }
}
