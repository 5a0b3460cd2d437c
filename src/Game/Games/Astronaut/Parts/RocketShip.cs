namespace Zudadezadar.Gameplay.Astronaut;

/// <summary>A rocket that is led along a drawn way. It follows the finger, but never jumps across the way.</summary>
public sealed class RocketShip : DraggableToTargetObject
{
    /// <summary>A movement of its animator: it is on its way.</summary>
    public const string AnimFlyParam = "Fly";

    private const int SampleAccuracy = 100;
    private const int Refinements = 7;
    private const float RefinementExtent = 0.025f;
    private const float MostPerReport = 0.01f;
    private const float LastPartSeconds = 0.4f;

    /// <summary>In the world.</summary>
    public required Spline SplineToFollow { get; init; }

    /// <summary>How far along the way it has to be led, from 0 to 1. The rest it flies by itself.</summary>
    public required float Arrival { get; init; }

    /// <summary>The rocket in it points to the right.</summary>
    public required Node Hull { get; init; }

    /// <summary>Sits upright whichever way it goes.</summary>
    public required Node Passenger { get; init; }

    public required Animator RocketAnimator { get; init; }

    /// <summary>How far along the way it is, from 0 to 1.</summary>
    public float LastNormalizedT { get; private set; }

    protected override void TouchDownDetected(int touchId, Vector2 position)
    {
        base.TouchDownDetected(touchId, position);
        if (IsDragging)
            GoTo(NearestTo(position));
    }

    protected override void TouchDragDetected(int touchId, Vector2 position)
    {
        if (touchId != CurrentTouchId)
            return;
        var wanted = NearestTo(position);
        GoTo(LastNormalizedT + Math.Clamp(wanted - LastNormalizedT, -MostPerReport, MostPerReport));
        base.TouchDragDetected(touchId, position);
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        ReturnToStartPosition = false; // it waits where it is let go
        OnDragMoved += _ => Place(); // the finger has pulled it off its way
        GoTo(0);
    }

    protected override bool TryDetectDraggedToTarget() => LastNormalizedT >= Arrival;

    protected override void OnDisabled()
    {
        base.OnDisabled();
        RocketAnimator.SetBool(AnimFlyParam, false);
    }

    // The last star lights up on its own way to the planet.
    protected override void OnStep()
    {
        if (IsDraggedToTarget && LastNormalizedT < 1)
            GoTo(LastNormalizedT + (1 - Arrival) * Time.Delta / LastPartSeconds);
    }

    protected override void DraggingStarted()
    {
        base.DraggingStarted();
        RocketAnimator.SetBool(AnimFlyParam, true);
    }

    protected override void DraggingEnded()
    {
        base.DraggingEnded();
        RocketAnimator.SetBool(AnimFlyParam, false);
    }

    private void GoTo(float t)
    {
        LastNormalizedT = Math.Clamp(t, 0, 1);
        Place();
    }

    private void Place()
    {
        Node.WorldPosition = SplineToFollow.At(LastNormalizedT).WithZ(Node.WorldPosition.Z);
        var way = SplineToFollow.DirectionAt(Math.Clamp(LastNormalizedT, 0.002f, 0.998f));
        Hull.Angle = MathF.Atan2(way.Y, way.X) / Maths.DegreesToRadians;
        Passenger.WorldAngle = 0;
    }

    private float NearestTo(Vector2 place)
    {
        var best = 0f;
        for (var i = 1; i <= SampleAccuracy; i++)
        {
            var t = i / (float)SampleAccuracy;
            if (DistanceTo(t) < DistanceTo(best))
                best = t;
        }
        // Between two samples, or it would go by jerks under a slow finger.
        var extent = RefinementExtent;
        for (var i = 0; i < Refinements; i++, extent /= 2)
        {
            var (before, after) = (MathF.Max(best - extent, 0), MathF.Min(best + extent, 1));
            if (DistanceTo(before) < DistanceTo(best))
                best = before;
            else if (DistanceTo(after) < DistanceTo(best))
                best = after;
        }
        return best;

        float DistanceTo(float t) => Vector2.DistanceSquared(SplineToFollow.At(t), place);
    }
}
