namespace Utility;

/// <summary>
/// What a child aims with: one with the end of the thing, another with its middle, the next with the finger. Whichever is nearest
/// to the goal counts. What rubs, cuts or paints works at its tip alone, as one watches it there.
/// </summary>
/// <param name="Tip">With which the thing works, in the world.</param>
public readonly record struct Aim(Vector2 Tip, Vector2 Middle, Vector2 Finger)
{
    /// <summary>So near beside a goal is meant for it.</summary>
    public const float FingersWidth = 0.5f;

    public float DistanceTo(Vector2 goal) =>
        MathF.Min(Vector2.Distance(Tip, goal), MathF.Min(Vector2.Distance(Middle, goal), Vector2.Distance(Finger, goal)));

    /// <returns>Below zero inside, and the lower, the nearer to its middle.</returns>
    public float DistanceTo(Collider goal) => MathF.Min(Distance(Tip, goal), MathF.Min(Distance(Middle, goal), Distance(Finger, goal)));

    public bool Reaches(Collider goal) => DistanceTo(goal) <= FingersWidth;

    private static float Distance(Vector2 place, Collider goal) =>
        goal.IsUnder(place) ? -1 / (1 + Vector2.Distance(goal.WorldBounds.Center, place)) : goal.DistanceTo(place);
}
