/*
 * Dries each lock in reach and brings it toward the styled pose a little per frame, while random
 * gusts push it about.
 */
namespace Zudadezadar.Gameplay.Hairdresser;

/// <summary>A storm that makes hair flutter, dry and fluffy.</summary>
public sealed class Dryer : HairTool
{
    private const float DriesPerSecond = 1.6f;
    private const float Wind = 45;

    protected override float Reach => 2.4f;

    /// <summary>
    /// The part that lags behind counts: Styled at 0.8 and Wet at 0.5 give 0.5.
    /// </summary>
    public override float Done(HairLock strand) => MathF.Min(strand.Poses[HairPose.Styled], 1 - strand.Poses[HairPose.Wet]);

    protected override float Facing => Side;

    protected override void Work(HairLock strand, float share, Vector2 way)
    {
        // At 1.6 per second, a fully wet lock takes about 0.63 s.
        var work = DriesPerSecond * Time.Delta;
        strand.Poses[HairPose.Wet] = MathF.Max(0, strand.Poses[HairPose.Wet] - work);
        strand.Poses.Approach(HairPose.Styled, work);
        strand.Physics.Push(new(-Side * Session.Random.Range(0.2f, 1) * Wind, Session.Random.Range(-0.4f, 0.7f) * Wind));
    }

    protected override void Complete()
    {
        // An average of 0.9 is already enough, so some locks may still be damp here.
        foreach (var strand in Salon.FrontLocks)
        {
            strand.Poses[HairPose.Wet] = 0;
            strand.Poses.Approach(HairPose.Styled, 1);
        }
    }
}
