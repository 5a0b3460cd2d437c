using static Wumbles.Art.Games.Mechanic;

namespace Zudadezadar.Gameplay.Mechanic;

/// <summary>The water that comes out of the gun, which turns by itself: whatever a child points at gets wet.</summary>
public sealed class WaterJet : Component
{
    private const float Longest = 4.8f;
    private const float Shortest = 0.5f;
    private const float TurnsRoundFor = 1.5f; // so much nearer must foam behind it be
    private const float DrawnLength = 6.9f;
    private const float NoWay = 0.05f; // right above the foam there is no direction
    private const float TurnSpeed = 12;
    private const float SplashEvery = 0.08f;

    /// <summary>Where a child aims with it, from the gun's middle.</summary>
    public static readonly Vector3 Aim = new(-3, 0, 0);

    private readonly AudioPlayerFunctionality sound = "Mechanic/Water";
    private Node jet = null!;
    private Node splash = null!;
    private double latestSplash;
    private bool isTurnedRound;

    public required DraggableObject Gun { get; init; }

    /// <summary>Where the water lands.</summary>
    public Collider Landing { get; private set; } = null!;

    /// <summary>What there is to hit.</summary>
    public IReadOnlyList<ToolTargetBase> Foam { get; set; } = [];

    /// <param name="gun">Its picture is on this object, which turns.</param>
    /// <param name="mouth">There.</param>
    public static WaterJet Add(Node gun, DraggableObject tool, Vector3 mouth)
    {
        var jet = gun.Put(Wumbles.Art.Games.Mechanic.WaterJet, 960, 540, 1, Garage.Tool - 1, new(700, 120));
        jet.Position = mouth;
        var splash = gun.Add("Landing");
        splash.Put(WaterHit, 960, 540, 1, Garage.Tool - 1);
        var landing = splash.Add(new CircleCollider { Radius = 0.45f, CatchesTouches = false });
        jet.Active = splash.Active = false;
        return gun.Add(new WaterJet { Gun = tool, jet = jet, splash = splash, Landing = landing });
    }

    protected override void OnCreated()
    {
        Gun.OnDragStarted += () => Spray(true);
        Gun.OnDragEnded += () => Spray(false);
    }

    protected override void OnStep()
    {
        if (!Gun.IsDragging)
            return;
        var way = FindWay();
        isTurnedRound = way.X > (isTurnedRound ? 0 : 0.6f); // or it would dither above the foam
        var (side, distance) = (isTurnedRound ? 1 : -1, way.Length());
        var direction = distance > NoWay ? way / distance : new(side, 0);
        Node.Scale = new(-side, 1, 1);
        var aim = MathF.Atan2(side * direction.Y, side * direction.X) / Maths.DegreesToRadians;
        aim -= MathF.IEEERemainder(Gun.Node.WorldAngle, 360); // the paw that held it may have tilted it
        var turn = MathF.Min(1, TurnSpeed * Time.Delta);
        Node.Angle += MathF.IEEERemainder(aim - Node.Angle, 360) * turn;
        var length = Math.Clamp(distance + jet.X, Shortest, Longest);
        // From foam that is too near it shrinks back.
        var place = Gun.Node.ToLocal(Gun.Node.WorldPosition + (direction * MathF.Min(0, distance + jet.X - Shortest)).WithZ(0));
        Node.Position += (place - Node.Position) * turn;
        jet.Scale = new(length / DrawnLength, 1.1f * (1 + 0.04f * MathF.Sin(Time.Sway * 50)), 1);
        splash.Position = jet.Position - new Vector3(length, 0, 0);
        if (Time.Now < latestSplash + SplashEvery)
            return;
        latestSplash = Time.Now;
        splash.Angle = Session.Random.Range(0f, 360);
    }

    protected override void OnDisabled() => sound.Stop();

    /// <summary>From the gun to the foam at which it points best.</summary>
    private Vector2 FindWay()
    {
        var (best, least) = (new Vector2(-Longest, 0), float.MaxValue);
        for (var i = 0; i < Foam.Count; i++)
        {
            var way = (Foam[i].Node.WorldPosition - Gun.Node.WorldPosition).XY();
            var miss = MathF.Min(way.Length(), MathF.Min(Vector2.Distance(way, Aim.XY()), Vector2.Distance(way, -Aim.XY()) + TurnsRoundFor));
            if (!Foam[i].IsCompleted && miss < least)
                (best, least) = (way, miss);
        }
        return best;
    }

    private void Spray(bool isOn)
    {
        jet.Active = splash.Active = isOn;
        if (isOn)
        {
            sound.PlayLooped();
            return;
        }
        sound.Stop();
        (Node.Angle, Node.Scale, Node.Position, isTurnedRound) = (0, Vector3.One, default, false);
    }
}
