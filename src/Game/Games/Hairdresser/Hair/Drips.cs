/*
 * Counts down and, each time 0.22 seconds have passed, picks one lock at random and lets a drop
 * fall from its tip if it is more than half wet.
 */
namespace Zudadezadar.Gameplay.Hairdresser;

/// <summary>Drip, drop: water runs off the tips of wet hair.</summary>
public sealed class Drips : Component
{
    private const float Pause = 0.22f;
    private const float WetEnough = 0.5f;

    private float untilNext;

    public required IReadOnlyList<HairLock> Locks { get; init; }

    public static ParticleTemplate Drop => new(Effects.Pop.Effect with
    {
        Sprites = [Art.Particles.Drop],
        Burst = 1,
        Life = (0.6f, 0.8f),
        Speed = (0, 0.2f),
        Force = new(0, -12),
        Drag = 0,
        Size = (0.18f, 0.3f),
        EmitterSize = new(0.1f, 0.1f),
    });

    protected override void OnStep()
    {
        if ((untilNext -= Time.Delta) > 0)
            return;
        untilNext = Pause;
        // Dry locks are picked as well and then give nothing, so the dripping thins out as hair
        // dries: with half of the locks wet, about every second pick drops.
        var strand = Session.Random.Pick(Locks);
        if (strand.Poses[HairPose.Wet] > WetEnough)
            ParticlesPlayer.PlayParticlesSimple(Drop, strand.PlaceAt(1));
    }
}
