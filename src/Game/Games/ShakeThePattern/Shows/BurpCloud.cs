/*
 * Draws a burped cloud and switches its face between awake and asleep. Add hangs the picture under
 * a given node, with a gentle swing and this component on it; from then on each step refills or
 * runs down a timer, and the timer picks the face.
 */
namespace Activities.ShakeThePattern;

/// <summary>What a drink leaves in the air. It dozes off, and wakes whenever a finger comes near.</summary>
public sealed class BurpCloud : Component
{
    private const float AwakeSeconds = 1;
    private const float NearDistance = 2.6f;

    /// <summary>
    /// Starts full, so a new cloud stays awake for a second before dozing off.
    /// </summary>
    private float awakeSeconds = AwakeSeconds;

    public required Node AwakeFace { get; init; }

    public required Node AsleepFace { get; init; }

    public static void Add(Node parent, SlushieSpriteParticlePair slushie, int order, float phase)
    {
        var picture = parent.Add("Picture").AddParts(slushie.Burp, order, SlushieSpriteParticlePair.CloudParts);
        // The caller gives each cloud another phase, which keeps them from swinging in step.
        picture.Add(new Swing { Angle = 3, Beat = 0.04f, Seconds = 3, Phase = phase });
        picture.Add(new BurpCloud { AwakeFace = picture.Part("face-awake"), AsleepFace = picture.Part("face-asleep") });
    }

    protected override void OnStep()
    {
        // Refilled before the time is taken off, so a finger that stays near keeps the cloud
        // awake. While asleep the timer runs on below zero, which doesn't delay waking, as it is
        // set and not added to.
        if (IsFingerNear())
            awakeSeconds = AwakeSeconds;
        awakeSeconds -= Time.Delta;
        // The two tests are exact opposites, so one face shows at a time.
        AwakeFace.Active = awakeSeconds > 0;
        AsleepFace.Active = awakeSeconds <= 0;
    }

    private bool IsFingerNear()
    {
        foreach (var touch in Session.Input.Touches)
        {
            // Touches come in screen positions and are brought into the world first, so
            // NearDistance is in world units.
            if (Vector3.Distance(Session.MainCamera!.ScreenToWorld(touch.Position), Node.WorldPosition) < NearDistance)
                return true;
        }
        return false;
    }
}
