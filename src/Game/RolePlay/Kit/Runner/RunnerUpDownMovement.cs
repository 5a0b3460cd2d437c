/*
 * Adds steering by height to the forward movement of the base class. Touches on the area only set
 * wantedY; OnStep then moves the node towards it, unless an obstacle lies close in that direction.
 * With no wanted height the runner keeps the one it has.
 */
using Wumbles.Engine.Testing;

namespace Zudadezadar.Gameplay.Shared;

/// <summary>Follows a finger up and down, within bounds.</summary>
public sealed class RunnerUpDownMovement : RunnerMovementControllerBase
{
    private const float Feeler = 0.1f;

    private float? wantedY;

    public float YMovementSpeed { get; init; } = 10;

    public required float TopY { get; init; }

    public required float BottomY { get; init; }

    /// <summary>It isn't steered up or down into what stands in its way.</summary>
    public bool StopToIntoObstacleMovementY { get; init; } = true;

    public override void StartMovement()
    {
        // If it is already moving, the base class calls StopMovement first, which takes the
        // handlers off before they are added again below.
        base.StartMovement();
        TouchArea!.OnTouchDown += Steer;
        TouchArea!.OnTouchMove += Steer;
        TouchArea!.OnTouchUp += LetGo;
    }

    public override void StopMovement()
    {
        base.StopMovement();
        TouchArea!.OnTouchDown -= Steer;
        TouchArea!.OnTouchMove -= Steer;
        TouchArea!.OnTouchUp -= LetGo;
        wantedY = null; // or a finger that is still down would pull it off the screen
    }

    public override void OfferTouches(List<RobotTouch> touches)
    {
        if (IsMoving)
            touches.Add(RobotTouch.Trace([.. Enumerable.Repeat(new Vector2(900, Session.Random.Range(200f, 900)), 20)], "up or down"));
    }

    protected override void OnStep()
    {
        // The way forward comes first and doesn't depend on a finger or on obstacles above and
        // below.
        base.OnStep();
        if (!IsMoving || wantedY is not { } y)
            return;
        if (StopToIntoObstacleMovementY && IsObstacleAhead(y >= Node.WorldPosition.Y ? 1 : -1))
            return;
        // Full speed from one unit away, slower within it: at a YMovementSpeed of 10, a gap of 2
        // gives 10 and a gap of 0.5 gives 5.
        var speed = Math.Clamp((y - Node.WorldPosition.Y) * YMovementSpeed, -YMovementSpeed, YMovementSpeed);
        Node.WorldPosition += new Vector3(0, speed * Time.Delta, 0);
    }

    private bool IsObstacleAhead(int direction)
    {
        // Without a collider there is no edge to feel from, so nothing holds the steering back.
        if (Get<Collider>() is not { } own)
            return false;
        var bounds = own.WorldBounds;
        var edge = new Vector2(bounds.Center.X, direction > 0 ? bounds.Top : bounds.Y);
        // Three short rays leave the middle of the leading edge: slanted back, straight, and
        // slanted forward. One that meets an obstacle is enough.
        for (var x = -0.5f; x <= 0.5f; x += 0.5f)
        {
            // Normalized first, so that the slanted rays are as long as the straight one.
            var way = Vector2.Normalize(new(x, direction)) * Feeler;
            if (Physics.Ray(edge, edge + way, out _, static collider => collider.Get<ObstacleObject>() != null) != null)
                return true;
        }
        return false;
    }

    /// <summary>
    /// Bounded here, so OnStep never aims outside. BottomY must not be above TopY, or Math.Clamp
    /// throws.
    /// </summary>
    private void Steer(int touchId, Vector2 place) => wantedY = Math.Clamp(place.Y, BottomY, TopY);

    private void LetGo(int touchId, Vector2 place) => wantedY = null;
}
