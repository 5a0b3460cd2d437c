/*
 * Spawns bumps on the hose at intervals, during a countdown for the first water and while the jet
 * has an aim. PlayAnimation starts the countdown, and OnStep raises OnAnimationCompleted when it
 * runs out. StopAnimation ends it without that event and holds the bumps back until the jet starts
 * anew or PlayAnimation is called.
 */
namespace Zudadezadar.Gameplay.Firefighter;

/// <summary>Bumps run along the hose to the nozzle when the water comes, and as long as it flows.</summary>
public sealed class HoseWaterBumpAnimation : Component, IPlayerAnimation
{
    private const float FirstWater = 1.8f; // seconds
    private const float SpawnInterval = 0.3f;

    private readonly List<WaterBump> activeBumps = [];
    private float untilSpawn;
    private float left;
    private bool wasFlowing;
    private bool isStopped;

    /// <summary>From the hydrant to the nozzle.</summary>
    public required Cable Hose { get; init; }

    public required WaterJet Jet { get; init; }

    public required int Order { get; init; }

    public bool IsPlaying => left > 0;

    /// <summary>The first water has arrived.</summary>
    public event Action<IPlayerAnimation>? OnAnimationCompleted;

    public void PlayAnimation() => (left, isStopped) = (FirstWater, false);

    /// <summary>Until the water is turned on anew.</summary>
    public void StopAnimation() => (left, isStopped) = (0, true);

    protected override void OnStep()
    {
        if (IsPlaying && (left -= Time.Delta) <= 0)
            OnAnimationCompleted?.Invoke(this);
        // Falls on while no water flows, so after a long pause the first bump comes at once.
        untilSpawn -= Time.Delta;
        var flows = Jet.Aim != null;
        // Only the change from dry to flowing lifts the stop; water that was already flowing does
        // not.
        if (flows && !wasFlowing)
            isStopped = false;
        wasFlowing = flows;
        if (!IsPlaying && (!flows || isStopped))
            StopAll();
        else if (untilSpawn <= 0)
            Spawn();
    }

    private void Spawn()
    {
        untilSpawn = SpawnInterval;
        var bump = MainFactory.Instance.GetPrefabProduct(WaterBump.Add);
        bump.Node.SetParent(Node);
        bump.Get<SpriteRenderer>()!.Order = Order;
        bump.OnMovementCompleted += PutAway;
        bump.StartMovement(Hose);
        activeBumps.Add(bump);
    }

    private void StopAll()
    {
        foreach (var bump in activeBumps)
            bump.StopMovement();
    }

    private void PutAway(WaterBump bump)
    {
        // The bump goes back to the factory for reuse; still subscribed, it would call this twice
        // the next time.
        bump.OnMovementCompleted -= PutAway;
        activeBumps.Remove(bump);
        MainFactory.Instance.MakePrefabProductFree(bump);
    }
}
