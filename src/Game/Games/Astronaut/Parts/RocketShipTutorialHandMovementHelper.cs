namespace Zudadezadar.Gameplay.Astronaut;

/// <summary>Goes ahead of the rocket on its way: that is where the hand leads it.</summary>
public sealed class RocketShipTutorialHandMovementHelper : Component
{
    private const float HintAhead = 0.22f; // of the way

    public required RocketShip RocketShip { get; init; }

    protected override void OnStep() => Node.WorldPosition = RocketShip.SplineToFollow.At(MathF.Min(RocketShip.LastNormalizedT + HintAhead, 1)).WithZ(0);
}
