namespace Zudadezadar.Gameplay.Firefighter;

/// <summary>
/// Who wants to put out the fire at once learns what the water needs: as long as a finger stays on the nozzle or on a flame, there are
/// dry puffs, and the coupling hops.
/// </summary>
public sealed class DryHose : Component
{
    private const float PuffEvery = 0.8f;

    private readonly AudioPlayerFunctionality puff = "role-play/Drop";
    private readonly List<InteractionDetector> touches = [];
    private Tween flare;
    private Tween hop;
    private IHintHandController? hand;
    private float untilPuff;

    public required WaterJet Jet { get; init; }

    /// <summary>What must come to <see cref="Outlet"/> first.</summary>
    public required DraggableObject Coupling { get; init; }

    public required Node Outlet { get; init; }

    /// <summary>Touched before all that lies there.</summary>
    public void Answer(Node thing, Vector2 offset, Vector2 size)
    {
        var touch = thing.Add("Touch", new(0, 0, -0.1f));
        touch.Add(new BoxCollider { Offset = offset, Size = size });
        touches.Add(touch.Add(new InteractionDetector()));
    }

    /// <summary>There is water now.</summary>
    public void End()
    {
        foreach (var touch in touches)
            touch.Node.Active = false;
        Node.Active = false;
    }

    protected override void OnStep()
    {
        if (hand is { IsAlive: false })
            HideHand(); // it has shown everything
        untilPuff -= Time.Delta;
        for (var i = 0; i < touches.Count && untilPuff <= 0; i++)
        {
            if (touches[i].IsPressed)
                Puff(touches[i].Node.Parent!);
        }
    }

    // Also when the stage is skipped: nobody else would take the hand away in the next one.
    protected override void OnDisabled() => HideHand();

    private void Puff(Node thing)
    {
        untilPuff = PuffEvery;
        puff.Play();
        ParticlesPlayer.PlayParticlesSimple(Air, Jet.Node.WorldPosition);
        flare.Complete();
        flare = thing.PunchScale(new(0.08f, 0.14f, 0), 0.5f, 4).Play();
        if (!Coupling.IsDraggingAllowed || Coupling.IsDragging)
            return;
        hop.Complete();
        hop = Coupling.Node.PunchScale(new(0.3f, 0.3f, 0), 0.6f, 4).Play();
        if (HintHandManager.IsHinting)
            return;
        HintHandManager.HideAllHints(); // the last one may still be on its way out
        hand = HintHandManager.HintAlong([ChildsTurnAction.Middle(Coupling.Node), ChildsTurnAction.Middle(Outlet)], Coupling.Node);
    }

    private void HideHand()
    {
        hand?.StopAndHide();
        hand = null;
    }

    public static ParticleTemplate Air => new(Effects.Dust.Effect with
    {
        Burst = 5,
        Life = (0.4f, 0.7f),
        Speed = (1.5f, 3),
        Direction = (10, 60),
        Size = (0.25f, 0.5f),
        SizeOverLife = new(new(0, 0.5f), new(1, 1.6f)),
    });
}
