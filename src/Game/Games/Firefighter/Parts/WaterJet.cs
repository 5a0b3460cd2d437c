namespace Zudadezadar.Gameplay.Firefighter;

/// <summary>A jet of water that leaps in a bow from where it sits to whatever it is aimed at, while it is on.</summary>
public sealed class WaterJet : Ribbon
{
    private const float Bow = 0.28f; // of the way
    private const float StartSeconds = 0.2f;
    private const float TurnSeconds = 0.18f; // to another goal
    private const float Waves = 16;
    private const float WaveSpeed = 34;

    private readonly AudioPlayerFunctionality sound = "Firefighter/Hose";
    private ParticleSystem drops = null!;
    private Node splash = null!;
    private Tween start;
    private Tween turn;
    private Vector2 before;
    private float reach;
    private float turned = 1;

    /// <summary>Where the water goes; it may move.</summary>
    public Node? Aim { get; private set; }

    public bool HasArrived => Aim != null && reach >= 1 && turned >= 1;

    /// <summary>Times its usual thickness.</summary>
    public float Strength { get; set; } = 1;

    /// <summary>Where the water leaves, in degrees.</summary>
    public float StartAngle
    {
        get
        {
            var way = Control(End) - Node.WorldPosition.XY();
            return MathF.Atan2(way.Y, way.X) / Maths.DegreesToRadians;
        }
    }

    private Vector2 End => Aim == null ? default : Vector2.Lerp(before, Aim.WorldPosition.XY(), turned);

    public static WaterJet Add(Node parent, Vector3 muzzle, int order)
    {
        var jet = parent.Add("Water jet", muzzle).Add(new WaterJet { Sprite = Wumbles.Art.Games.Firefighter.WaterStream, Width = 0.55f, Order = order });
        jet.drops = jet.Node.Add("Drops").Add(new ParticleSystem { Effect = Drops, PlaysOnStart = false, Order = order + 2 });
        jet.drops.Node.Add(new ParticlesToMovementDirectionRotator());
        jet.splash = jet.Node.Put(Wumbles.Art.Games.Firefighter.WaterSplash, 960, 540, 1, order + 1, new(150, 170));
        jet.splash.Active = false;
        return jet;
    }

    public void SprayAt(Node aim)
    {
        if (Aim == aim)
            return;
        if (Aim != null)
        {
            before = End;
            Aim = aim;
            Motion.Value(0, 1, TurnSeconds, Ease.InOutSine, share => turned = share, Node).Play(ref turn);
            return;
        }
        sound.PlayLooped();
        Aim = aim;
        Motion.Value(0, 1, StartSeconds, Ease.OutSine, share => reach = share, Node).Play(ref start, drops.Play);
    }

    public void Stop()
    {
        if (Aim == null)
            return;
        Aim = null;
        (reach, turned) = (0, 1);
        start.Stop();
        turn.Stop();
        sound.Stop();
        drops.Stop();
        splash.Active = false;
    }

    protected override void OnDisabled() => Stop();

    protected override void OnLateStep()
    {
        if (Aim == null)
            return;
        drops.Node.WorldPosition = splash.WorldPosition = End.WithZ(Aim.WorldPosition.Z);
        splash.Active = HasArrived;
        splash.WorldAngle = 0;
        splash.Scale = new(0.5f + 0.05f * MathF.Sin(Time.Sway * WaveSpeed));
    }

    protected override void Draw(DrawList list)
    {
        if (Aim != null)
            base.Draw(list);
    }

    protected override Vector2 PlaceAt(float share)
    {
        share *= reach;
        var (from, to) = (Node.WorldPosition.XY(), End);
        var by = Control(to);
        return Node.ToLocal(Vector2.Lerp(Vector2.Lerp(from, by, share), Vector2.Lerp(by, to, share), share).WithZ(0)).XY();
    }

    protected override float ThicknessAt(float share) => Strength * (0.55f + 0.6f * share) * (1 + 0.1f * MathF.Sin(share * Waves - Time.Sway * WaveSpeed));

    private Vector2 Control(Vector2 to)
    {
        var from = Node.WorldPosition.XY();
        return (from + to) / 2 + new Vector2(0, Vector2.Distance(from, to) * Bow);
    }

    private static ParticleEffect Drops => new()
    {
        Sprites = [Art.Particles.Drop, Art.Particles.Dot],
        Colors = [Color.Hex("#8BD0F8"), Color.Hex("#6FC1F3"), Color.White],
        Loops = true,
        Rate = 60,
        Life = (0.25f, 0.5f),
        Speed = (2, 5),
        Direction = (20, 200),
        Force = new(0, -14),
        Size = (0.14f, 0.36f),
    };
}
