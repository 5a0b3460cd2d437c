namespace Zudadezadar.Gameplay.Shared;

/// <summary>Somebody wants to cross: the car stops at the line, waits, and may go on when all are over.</summary>
public sealed class CrosswalkSituation : Component
{
    private const float SignFlipDuration = 0.3f;
    private const float WalkSeconds = 3;

    private bool wasSeen;
    private Tween jumping;

    /// <summary>Where the car begins to brake, before the line.</summary>
    public float DistanceToStop { get; init; } = 5;

    /// <summary>From here on, before the line, the driver sees it and can brake.</summary>
    public float DistanceInSight { get; init; } = 9;

    /// <summary>Where its front stands then.</summary>
    public required Node StopPosition { get; init; }

    /// <summary>Each with the place where it ends.</summary>
    public required IReadOnlyList<(Node Walker, Node Goal)> Pedestrians { get; init; }

    /// <summary>Turns to the other one when all are over.</summary>
    public Node? StopSign { get; init; }

    public Node? GoSign { get; init; }

    public bool HasStarted { get; private set; }

    /// <summary>Now the brake is for something.</summary>
    public event Action? OnInSight;

    /// <summary>The car brakes.</summary>
    public event Action<CrosswalkSituation>? OnSituationStarted;

    /// <summary>For clips: they begin to walk, and have arrived.</summary>
    public event Action? OnWalkStarted;

    public event Action? OnSituationEnded;

    /// <summary>The driver comes along.</summary>
    /// <returns>Whether it waits in sight.</returns>
    public bool IsSeenFrom(float carX)
    {
        if (HasStarted || carX < StopPosition.WorldPosition.X - DistanceInSight)
            return false;
        if (!wasSeen)
            OnInSight?.Invoke();
        return wasSeen = true;
    }

    /// <summary>A car that hasn't braked by now does so by itself.</summary>
    public bool IsNear(float carX) => carX >= StopPosition.WorldPosition.X - DistanceToStop;

    /// <summary>The car brakes.</summary>
    public void Begin()
    {
        HasStarted = true;
        OnSituationStarted?.Invoke(this);
    }

    /// <summary>The child itself has braked for them.</summary>
    public void JumpForJoy()
    {
        foreach (var (walker, _) in Pedestrians)
            ParticlesPlayer.PlayParticlesSimple(Effects.Stars, walker.WorldPosition + new Vector3(0, 2, 0));
        Motion.Together([.. Pedestrians.Select(static pair => pair.Walker.HopTo(pair.Walker.WorldPosition, 0.5f, 0.4f, Ease.Linear))]).Play(ref jumping);
    }

    public void AllowWalking()
    {
        jumping.Complete();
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
