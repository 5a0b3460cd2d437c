namespace Zudadezadar.Gameplay.Shared;

/// <summary>Turns the arrow of a lane button towards the lane to which it leads.</summary>
public sealed class ChangeLineButtonGraphicsUpdater : Component
{
    public required RunnerLinesMovementController Movement { get; init; }

    /// <summary>Drawn pointing up.</summary>
    public required Node Arrow { get; init; }

    protected override void OnCreated()
    {
        Movement.OnLineChanged += Turn;
        Turn();
    }

    private void Turn() => Arrow.Scale = Arrow.Scale with { Y = MathF.Abs(Arrow.Scale.Y) * (Movement.IsNextLineUp ? 1 : -1) };
}
