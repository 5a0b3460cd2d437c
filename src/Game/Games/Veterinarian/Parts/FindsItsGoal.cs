namespace Zudadezadar.Gameplay.Veterinarian;

/// <summary>For hands that can't aim yet: near a goal the tip of the carried tool goes there, and farther away it is at the finger again.</summary>
public sealed class FindsItsGoal : HeldByTip
{
    /// <summary>The nearest to a place, or nothing to do.</summary>
    public required Func<Vector2, Node?> Nearest { get; init; }

    /// <summary>What one aims at, seen from the goal: a nail is cut at its root, but one sees its white end.</summary>
    public Vector3 Middle { get; init; }

    /// <summary>From the finger to the middle.</summary>
    public required float Reach { get; init; }

    protected override float Speed => 0.5f; // some children let go as soon as they are there

    protected override Vector2 PlaceFor(Vector2 finger) =>
        Nearest(finger) is { } goal && Vector2.Distance(goal.ToWorld(Middle).XY(), finger) < Reach ? goal.WorldPosition.XY() : finger;
}
