using static Wumbles.Art.Games.Astronaut;

namespace Zudadezadar.Gameplay.Astronaut;

/// <summary>Hangs over the moon and grabs whatever the child pulls. Its arm comes from somewhere beyond the screen.</summary>
public sealed class RoboHand : Component
{
    private const float OverThing = 2.9f;
    private const float OpenAngle = 18;
    private const float ClosedAngle = 4;
    private const float Hurry = 0.35f; // of the way, in each step

    private static readonly Vector3 elbowFromPalm = new(2.1f, 2, 0);
    private static readonly Vector3 beyondScreen = new(0, 12, 0);
    private static readonly Vector3 shoulder = new(16, 1.5f, 0); // the arm passes below the skip button

    private readonly AudioPlayerFunctionality grabSound = "Astronaut/Helmet";
    private bool hasLeft;
    private bool hasIt;

    /// <summary>Floats where it waits.</summary>
    public required Node Rest { get; init; }

    public required Node Palm { get; init; }

    public required (Node Left, Node Right) Claws { get; init; }

    public required Node LowerArm { get; init; }

    public required Node UpperArm { get; init; }

    public static RoboHand Add(Node moon, Vector3 rest, int order)
    {
        var hand = moon.Add("Robot hand");
        var upper = hand.Put(RoboArmUpper, 960, 540, 1, order, new(55, 55));
        upper.Add("Pole", new(13, 0, 0)).Add(new SpriteRenderer { Sprite = RoboPole, Size = new(20, 0.74f), Order = order });
        var lower = hand.Put(RoboArmLower, 960, 540, 1, order, new(310, 50));
        upper.Index = int.MaxValue; // over the lower one at the elbow
        var palm = hand.Add("Palm", rest);
        var claws = (palm.Put(RoboClawLeft, 910, 560, 1, order + 1, new(60, 16)), palm.Put(RoboClawRight, 1010, 560, 1, order + 1, new(56, 16)));
        palm.Put(RoboPalm, 960, 540, 1, order + 1);
        var resting = hand.Add("Rest", rest);
        resting.Add(new InSpaceIdleAnimation { DriftAmplitude = 0.13f, DriftSpeed = 1.3f });
        return hand.Add(new RoboHand { Rest = resting, Palm = palm, Claws = claws, LowerArm = lower, UpperArm = upper });
    }

    public Node? Held { get; private set; }

    public void Grab(Node thing) => (Held, hasIt) = (thing, false);

    public void Open() => Held = null;

    /// <summary>Its work is done.</summary>
    public void Leave() => hasLeft = true;

    protected override void OnLateStep()
    {
        var goal = Held.Exists() ? Held.WorldPosition + new Vector3(0, OverThing, 0) : Rest.WorldPosition + (hasLeft ? beyondScreen : default);
        Palm.WorldPosition = hasIt && Held.Exists() ? goal : Vector3.Lerp(Palm.WorldPosition, goal, Held.Exists() ? Hurry : 0.08f);
        if (Held.Exists() && !hasIt && Vector3.Distance(Palm.WorldPosition, goal) < 0.15f)
        {
            hasIt = true;
            grabSound.Play();
        }
        var angle = hasIt && Held.Exists() ? ClosedAngle : OpenAngle;
        Claws.Left.Angle += (-angle - Claws.Left.Angle) * Hurry;
        Claws.Right.Angle += (angle - Claws.Right.Angle) * Hurry;
        var elbow = Palm.WorldPosition + elbowFromPalm;
        LowerArm.WorldPosition = UpperArm.WorldPosition = elbow;
        LowerArm.Angle = AngleOf(elbowFromPalm);
        UpperArm.Angle = AngleOf(shoulder - elbow);
    }

    private static float AngleOf(Vector3 way) => MathF.Atan2(way.Y, way.X) / Maths.DegreesToRadians;
}
