using static Wumbles.Art.Games.Astronaut;

namespace Zudadezadar.Gameplay.Astronaut;

/// <summary>Hangs over the moon and grabs whatever the child pulls. Its arm comes from somewhere beyond the screen.</summary>
public sealed class RoboHand : Component
{
    private const float OverThing = 2.9f;
    private const float Open = 18;
    private const float Closed = 4;
    private const float Hurry = 0.35f; // of the way, in each step

    private static readonly Vector3 elbowFromPalm = new(2.1f, 2, 0);
    private static readonly Vector3 shoulder = new(16, 6.5f, 0);

    private readonly AudioPlayerFunctionality grabSound = "Astronaut/Helmet";
    private Vector3 rest;
    private Node? held;
    private bool hasIt;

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
        return hand.Add(new RoboHand { rest = rest, Palm = palm, Claws = claws, LowerArm = lower, UpperArm = upper });
    }

    /// <summary>From now on it carries this thing whenever the child does.</summary>
    public void Serve(DraggableObject thing)
    {
        thing.OnDragStarted += () => (held, hasIt) = (thing.Node, false);
        thing.OnDragEnded += () => held = null;
    }

    /// <summary>Its work is done.</summary>
    public void Leave() => rest += new Vector3(0, 12, 0);

    protected override void OnLateStep()
    {
        var sway = new Vector3(0.12f * MathF.Sin((float)Time.Now * 1.1f), 0.1f * MathF.Sin((float)Time.Now * 1.7f), 0);
        var goal = held.Exists() ? held.WorldPosition + new Vector3(0, OverThing, 0) : rest + sway;
        Palm.WorldPosition = hasIt && held.Exists() ? goal : Vector3.Lerp(Palm.WorldPosition, goal, held.Exists() ? Hurry : 0.08f);
        if (held.Exists() && !hasIt && Vector3.Distance(Palm.WorldPosition, goal) < 0.15f)
        {
            hasIt = true;
            grabSound.Play();
        }
        var angle = hasIt && held.Exists() ? Closed : Open;
        Claws.Left.Angle += (-angle - Claws.Left.Angle) * Hurry;
        Claws.Right.Angle += (angle - Claws.Right.Angle) * Hurry;
        var elbow = Palm.WorldPosition + elbowFromPalm;
        LowerArm.WorldPosition = UpperArm.WorldPosition = elbow;
        LowerArm.Angle = AngleOf(elbowFromPalm);
        UpperArm.Angle = AngleOf(shoulder - elbow);
    }

    private static float AngleOf(Vector3 way) => MathF.Atan2(way.Y, way.X) / Maths.DegreesToRadians;
}
