/*
 * Foams a strand from 0 to 1 in a third of a second of steady work, nudging it along with the
 * hand.
 */
namespace Zudadezadar.Gameplay.Hairdresser;

/// <summary>Foam grows wherever it goes.</summary>
public sealed class Shampoo : HairTool
{
    private const float GrowsPerSecond = 3;

    public override float Done(HairLock strand) => strand.Foam;

    protected override void Work(HairLock strand, float share, Vector2 way)
    {
        strand.Foam = MathF.Min(1, strand.Foam + GrowsPerSecond * Time.Delta);
        strand.Physics.Push(way * 40);
    }

    /// <summary>
    /// Front locks that were never touched get full foam too.
    /// </summary>
    protected override void Complete()
    {
        foreach (var strand in Salon.FrontLocks)
            strand.Foam = 1;
    }
}
