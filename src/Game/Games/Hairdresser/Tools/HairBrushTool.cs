/*
 * Pushes each lock that the brush passes and brings it toward the target pose held by its
 * HairStripToTargetBrusher. A finished lock still bends and swings, but is brushed no further, so
 * it sparkles only in the step that finishes it.
 */
namespace Zudadezadar.Gameplay.Hairdresser;

/// <summary>Takes the hair along, and leaves it smooth.</summary>
public sealed class HairBrushTool : HairTool
{
    private const float Strength = 60;

    protected override bool Tickles => true;

    public override float Done(HairLock strand)
    {
        var brusher = BrusherOf(strand);
        // Capped at 0.99 until the brusher itself agrees, so that a full pose weight alone doesn't
        // count as done.
        return brusher.IsBrushedToTarget() ? 1 : MathF.Min(strand.Poses[brusher.TargetPose], 0.99f);
    }

    protected override void Work(HairLock strand, float share, Vector2 way)
    {
        // This rotator is optional, whereas BrusherOf throws if a lock has no target brusher.
        if (strand.Controller.TryGetHairStripRotatorOfType(out HairStripBrusher? bender))
            bender.Brush(share, way);
        strand.Physics.Push(way * Strength);
        var brusher = BrusherOf(strand);
        if (brusher.IsBrushedToTarget())
            return;
        brusher.Brush(way);
        if (brusher.IsBrushedToTarget())
            ParticlesPlayer.PlayParticlesSimple(Effects.Sparkle, strand.PlaceAt(0.7f));
    }

    protected override void Complete()
    {
        foreach (var strand in Wanted)
            strand.Poses.Approach(BrusherOf(strand).TargetPose, 1);
    }

    private static HairStripToTargetBrusher BrusherOf(HairLock strand) =>
        strand.Controller.TryGetHairStripRotatorOfType(out HairStripToTargetBrusher? brusher) ? brusher : throw new InvalidOperationException($"Nothing brings {strand.Node.Path} into a pose.");
}
