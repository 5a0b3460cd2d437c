/*
 * Holds the smoke for a wrong answer, 18 puffs in all directions, and recolours it to suit the
 * vehicle.
 */
namespace Activities.CountAndFly;

/// <summary>Smoke for a vehicle that got the wrong number.</summary>
public sealed class CountAndFlyExplosionParticleHandler
{
    /// <summary>
    /// The with expressions make changed copies, so Effects.Dust itself keeps its look.
    /// </summary>
    public ParticleTemplate MainParticleSystem { get; private set; } = Effects.Dust with
    {
        Effect = Effects.Dust.Effect with { Burst = 18, Direction = (0, 360), Speed = (1.5f, 5), Size = (0.5f, 1.1f), Life = (0.5f, 1) },
    };

    public void SetColors(Color primary, Color secondary) =>
        MainParticleSystem = MainParticleSystem with { Effect = MainParticleSystem.Effect with { Colors = [primary, secondary] } };
}
