/*
 * Takes foam off a strand and raises its wet pose by the same amount in each step of work, and
 * shows a hose only while the tool is held. Done rates a strand by whichever of the two lags
 * behind, and Complete finishes all front locks at once.
 */
namespace Zudadezadar.Gameplay.Hairdresser;

/// <summary>The foam slides down, and the hair hangs, dark and heavy.</summary>
public sealed class Shower : HairTool
{
    private const float WetsPerSecond = 2.2f;

    private Node hose = null!;

    protected override float Reach => 1.7f;

    /// <summary>
    /// The lesser counts: wet 0.7 with foam 0.6 left gives 0.4.
    /// </summary>
    public override float Done(HairLock strand) => MathF.Min(strand.Poses[HairPose.Wet], 1 - strand.Foam);

    protected override float AngleInHand => 24 * Side;

    protected override void Work(HairLock strand, float share, Vector2 way)
    {
        var work = WetsPerSecond * Time.Delta;
        strand.Foam = MathF.Max(0, strand.Foam - work);
        strand.Poses.Approach(HairPose.Wet, work);
        strand.Physics.Push(new(Session.Random.Range(-6f, 6), -14));
    }

    protected override void OnCreated()
    {
        // Made before the base call, since that leads to Show, which uses the hose.
        hose = Node.Add("Hose", new(0.62f, -2.9f, 0));
        hose.Add(new Hose { Tap = Salon.Things.Add("Tap", Props.At(60, 1400)), Order = Salon.Tool - 1 });
        base.OnCreated();
    }

    protected override void Show(bool isHeld)
    {
        base.Show(isHeld);
        hose.Active = isHeld;
        if (isHeld)
            Salon.Splash();
        else
            Salon.OpenEyes();
    }

    /// <summary>
    /// Late, after the step has turned the tool and its tip with it.
    /// </summary>
    protected override void OnLateStep() => Tip.WorldAngle = 0; // water falls, however the shower is held

    protected override void Complete()
    {
        foreach (var strand in Salon.FrontLocks)
        {
            strand.Foam = 0;
            strand.Poses.Approach(HairPose.Wet, 1);
        }
    }
}
