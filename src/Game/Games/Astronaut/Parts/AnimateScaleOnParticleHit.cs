using Wumbles.Engine.Testing;

namespace Zudadezadar.Gameplay.Astronaut;

/// <summary>Done when the tank is full: each star that drops into it fills it a little. The funnel trembles meanwhile.</summary>
public sealed class AnimateScaleOnParticleHit : ChildsTurnAction
{
    private const int Parts = 4; // each is a small success
    private const int RobotsSteps = 40;

    private Vector3 funnelScale;
    private int hits;

    /// <summary>Stars fall from it as long as it is held.</summary>
    public required DraggableObject DraggableObject { get; init; }

    public required StarTank StarTank { get; init; }

    /// <summary>What one star adds, as a share of the tank.</summary>
    public float Multiplier { get; init; } = 0.05f;

    public AudioPlayerFunctionality? DragStartedAudio { get; init; } = "role-play/PickUp";

    public AudioPlayerFunctionality? PartAudio { get; init; }

    public IReadOnlyList<ParticleTemplate> PartParticles { get; init; } = [];

    public override IEnumerable<Chance> Chances => [new(DraggableObject.Node, StarTank.Goal)];

    public override void StartAction()
    {
        base.StartAction();
        StarTank.OnHit += Fill;
        DraggableObject.OnDragStarted += PlayStartSound;
        DraggableObject.SetIsDraggingAllowed(true);
        if (hits * Multiplier >= 1)
            ActionCompleted(); // it is full already
    }

    public override void StopAction()
    {
        base.StopAction();
        PutAway();
    }

    public override void ActionCompleted()
    {
        PutAway();
        base.ActionCompleted();
    }

    public override void OfferTouches(List<RobotTouch> touches)
    {
        if (!IsWorking)
            return;
        // It is held there for a while, in a hand that is never quite still.
        var (from, to) = (OnScreen(Middle(DraggableObject.Node)), OnScreen(GripOver(DraggableObject.Node, Middle(StarTank.Goal))));
        touches.Add(RobotTouch.Trace([from, Vector2.Lerp(from, to, 0.5f), .. Enumerable.Range(0, RobotsSteps).Select(i => to + new Vector2(i % 2 * 4, 0))], DraggableObject.Node.Path));
    }

    protected override void OnCreated()
    {
        DraggableObject.SetIsDraggingAllowed(false); // until its turn
        funnelScale = StarTank.Funnel[0].Scale;
    }

    protected override void OnStep()
    {
        var (strength, time) = (StarTank.IsFunnelInUse ? 1 : 0, Time.Sway);
        for (var i = 0; i < StarTank.Funnel.Count; i++)
        {
            var half = StarTank.Funnel[i];
            half.Angle = strength * 1.5f * MathF.Sin(25 * time);
            half.Scale = funnelScale * (1 + strength * 0.015f * MathF.Sin(20 * time));
        }
    }

    private void Fill()
    {
        var (before, progress) = (StarTank.Share, MathF.Min(1, ++hits * Multiplier));
        StarTank.Share = progress;
        if ((int)(progress * Parts) == (int)(before * Parts))
            return;
        PartAudio?.Play();
        Burst(PartParticles, StarTank.Goal.WorldPosition);
        NoteProgress();
        if (progress >= 1)
            ActionCompleted();
    }

    private void PutAway()
    {
        StarTank.OnHit -= Fill;
        DraggableObject.OnDragStarted -= PlayStartSound;
        DraggableObject.SetIsDraggingAllowed(false); // and it flies home
    }

    private void PlayStartSound() => DragStartedAudio?.Play();
}
