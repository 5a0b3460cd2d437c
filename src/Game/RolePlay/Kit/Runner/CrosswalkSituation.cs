namespace Zudadezadar.Gameplay.Shared;

/// <summary>Somebody wants to cross: the car stops at the line, waits, and may go on when the sign has turned.</summary>
public sealed class CrosswalkSituation : Component
{
    private const float SignFlipDuration = 0.3f;
    private const float WalkSeconds = 3;

    /// <summary>Where the car begins to brake, before the line.</summary>
    public float DistanceToStop { get; init; } = 5;

    /// <summary>Where its front stands then.</summary>
    public required Node StopPosition { get; init; }

    /// <summary>Each with the place where it ends.</summary>
    public required IReadOnlyList<(Node Walker, Node Goal)> Pedestrians { get; init; }

    public required Node StopSign { get; init; }

    public required Node GoSign { get; init; }

    public bool HasStarted { get; private set; }

    /// <summary>For clips: they begin to walk, and have arrived.</summary>
    public event Action? OnWalkStarted;

    public event Action? OnSituationEnded;

    /// <returns>True once, when the car has come near.</returns>
    public bool TryStart(float carX)
    {
        if (HasStarted || carX < StopPosition.WorldPosition.X - DistanceToStop)
            return false;
        return HasStarted = true;
    }

    public void AllowWalking()
    {
        OnWalkStarted?.Invoke();
        Motion.Together([.. Pedestrians.Select(static pair => pair.Walker.MoveWorldTo(pair.Goal.WorldPosition, WalkSeconds, Ease.Linear))]).Play(End);
    }

    protected override void OnCreated() => GoSign.Active = false;

    private void End()
    {
        var size = StopSign.Scale;
        Motion.Sequence(
            StopSign.ScaleTo(size with { X = 0 }, SignFlipDuration / 2, Ease.InSine),
            Motion.Call(() =>
            {
                (StopSign.Active, GoSign.Active) = (false, true);
                GoSign.Scale = size with { X = 0 };
            }),
            GoSign.ScaleTo(size, SignFlipDuration / 2, Ease.OutSine)).Play();
        OnSituationEnded?.Invoke();
    }
}
