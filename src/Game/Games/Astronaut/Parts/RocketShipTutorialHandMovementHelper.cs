namespace Zudadezadar.Gameplay.Astronaut;

/// <summary>Knows the rocket's way from where it is, and goes a bit ahead of it.</summary>
public sealed class RocketShipTutorialHandMovementHelper : Component
{
    private const float Ahead = 0.22f; // of the way
    private const int Points = 24; // so many make the bends round

    public required RocketShip RocketShip { get; init; }

    /// <summary>From the rocket to the end.</summary>
    public IReadOnlyList<Vector3> WayLeft => [.. Enumerable.Range(0, Points + 1).Select(i => At(Maths.Lerp(RocketShip.LastNormalizedT, 1, i / (float)Points)))];

    protected override void OnStep() => Node.WorldPosition = At(MathF.Min(RocketShip.LastNormalizedT + Ahead, 1));

    private Vector3 At(float t) => RocketShip.SplineToFollow.At(t).WithZ(0);
}
