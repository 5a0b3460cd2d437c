namespace Zudadezadar.Gameplay.Shared;

/// <summary>Somebody wants to cross: the car stops at the line, waits, and may go on when all are over.</summary>
public sealed class CrosswalkSituation : Component
{
    private const float SignFlipDuration = 0.3f;
    private const float WalkSeconds = 3;

    /// <summary>Where the car begins to brake, before the line.</summary>
    public float DistanceToStop => 5;

    /// <summary>Where its front stands then.</summary>
    public required Node StopPosition { get; init; }

    /// <summary>Each with the place where it ends.</summary>
    public required IReadOnlyList<(Node Walker, Node Goal)> Pedestrians { get; init; }

    /// <summary>Turns to the other one when all are over.</summary>
    public Node? StopSign { get; init; }

    public Node? GoSign { get; init; }

    public bool HasStarted { get; private set; }

    /// <summary>The car brakes.</summary>
    public event Action<CrosswalkSituation>? OnSituationStarted;

    /// <summary>For clips: they begin to walk, and have arrived.</summary>
    public event Action? OnWalkStarted;

    public event Action? OnSituationEnded;

    public bool IsNear(float carX) => carX >= StopPosition.WorldPosition.X - DistanceToStop;

    /// <summary>The car brakes.</summary>
    public void Begin()
    {
        HasStarted = true;
        OnSituationStarted?.Invoke(this);
    }

    public void AllowWalking()
    {
        OnWalkStarted?.Invoke();
        Motion.Together([.. Pedestrians.Select(static pair => pair.Walker.MoveWorldTo(pair.Goal.WorldPosition, WalkSeconds, Ease.Linear))]).Play(End);
    }

    /// <summary>The sign turns round.</summary>
    public void EnablePolicemanGoSign()
    {
        if (StopSign is not { } stop || GoSign is not { } go)
            return;
        var size = stop.Scale;
        Motion.Sequence(
            stop.ScaleTo(size with { X = 0 }, SignFlipDuration / 2, Ease.InSine),
            Motion.Call(() =>
            {
                (stop.Active, go.Active) = (false, true);
                go.Scale = size with { X = 0 };
            }),
            go.ScaleTo(size, SignFlipDuration / 2, Ease.OutSine)).Play();
    }

    protected override void OnCreated() => GoSign?.Active = false;

    private void End()
    {
        EnablePolicemanGoSign();
        OnSituationEnded?.Invoke();
    }
}
