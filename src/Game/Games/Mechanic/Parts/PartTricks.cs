using static Wumbles.Art.Games.Mechanic;

namespace Zudadezadar.Gameplay.Mechanic;

/// <summary>What the child has put onto the car can do something on the drive: each part shows it once, and then at each touch.</summary>
public sealed class PartTricks : Component
{
    private const float FullSpeed = 7; // for the trails

    private readonly ParticleTemplate hearts = Hearts;
    private readonly ParticleTemplate fire = Rising([Art.Particles.Smoke, Art.Particles.Star], Palette.Tangerine, Palette.Sunny, Color.Hex("#F2604C"));
    private readonly ParticleTemplate notes = Rising([Art.Particles.Note], Palette.Plum, Color.Hex("#F2604C"));
    private SpriteRenderer[] trails = [];
    private Node sock = null!;
    private Node wind = null!;
    private SpriteRenderer rainbow = null!;
    private float latestX;
    private float speed;
    private Tween onRoof;
    private Tween onLid;

    public required GrannysCar Car { get; init; }

    public static ParticleTemplate Hearts => Rising([Art.Particles.Heart], Palette.Rose, Color.Hex("#F2604C"));

    /// <summary>The car is dressed up, and sets off.</summary>
    public void Begin()
    {
        latestX = Node.WorldPosition.X;
        if (Car.Find(CarParts.Wheels)?.Part.Drawing is { } wheels)
            trails = [.. Car.AddTrails(wheels == WheelDonut ? TrailDonut : wheels == WheelFlower ? TrailFlower : wheels == WheelStar ? TrailStar : TrailMonster)];
        Action? lidTrick = null, roofTrick = null;
        if (Car.Find(CarParts.Lids) is var (lid, lidNode))
            AnswerTouches(lidNode, new(2.6f, 1.5f), lidTrick = () => ShowOnLid(lid.Drawing, lidNode));
        if (Car.Find(CarParts.Roofs) is var (roof, roofNode))
            AnswerTouches(roofNode, new(3.4f, 3.2f), roofTrick = () => ShowOnRoof(roof, roofNode));
        WaitAndDo.Wait(1.4f, lidTrick, this);
        WaitAndDo.Wait(2.6f, roofTrick, this);
    }

    protected override void OnCreated()
    {
        wind = Node.Put(BladesWind, 960, 540, 1, Garage.Figure - 1, new(210, 58));
        sock = Node.Put(Art.ItemSock, 960, 540, 0.5f, Garage.Figure - 1);
        var arch = Node.Put(MistRainbow, 960, 540, 1.5f, Garage.Behind + 2, new(450, 460));
        arch.Position = new(0, 0.8f, 0);
        rainbow = arch.Get<SpriteRenderer>()!;
        rainbow.Alpha = 0;
        wind.Active = sock.Active = false;
        Node.Add(new LaterPictures { Sprites = [TrailDonut, TrailFlower, TrailStar, TrailMonster], Effects = [hearts, fire, notes] });
    }

    protected override void OnStep()
    {
        var way = MathF.Abs(Node.WorldPosition.X - latestX);
        latestX = Node.WorldPosition.X;
        speed += (MathF.Min(way / Time.Delta / FullSpeed, 1) - speed) * 0.1f;
        for (var i = 0; i < trails.Length; i++)
        {
            trails[i].Alpha = speed;
            trails[i].Node.Scale = new(0.3f + 0.7f * speed, 1, 1);
        }
    }

    private static void AnswerTouches(Node part, Vector2 size, Action trick)
    {
        part.Add(new BoxCollider { Offset = part.Get<SpriteRenderer>()!.Bounds.Center, Size = size });
        part.Add(new InteractionDetector()).OnTouchDown += (_, _) => trick();
    }

    private void ShowOnRoof(CarPart part, Node thing)
    {
        if (onRoof.IsRunning)
            return;
        Play(part.Sound);
        var (rest, size) = (thing.Position, thing.Scale);
        if (part.Drawing == RoofPropeller)
        {
            Car.Fly();
            wind.SetParent(thing, keepWorld: false);
            wind.Position = new(0, 1.96f, 0);
            wind.Active = true;
            Motion.Sequence(wind.ShakeScale(new(0.12f, 0.1f, 0), 1.5f, 16, fades: false), Motion.Call(() => wind.Active = false)).Play(ref onRoof);
        }
        else if (part.Drawing == RoofLuggage)
        {
            sock.SetParent(thing, keepWorld: false);
            sock.Active = true;
            Motion.Together(
                thing.PunchScale(new(0.08f, -0.14f, 0), 0.5f, 5),
                Motion.Of(1.2f, Ease.Linear, t =>
                {
                    sock.Position = new(0.9f * MathF.Sin(t * MathF.PI), 1 + 10 * t * (1 - t), 0);
                    sock.Angle = -360 * t;
                }, sock)).Play(ref onRoof, () => sock.Active = false);
        }
        else
        {
            if (part.Drawing == RoofCrown)
                ParticlesPlayer.PlayParticlesSimple(Effects.Stars, thing.ToWorld(new(0, 1.5f, 0)));
            Motion.Sequence(
                Motion.Of(0.7f, Ease.Linear, t =>
                {
                    thing.Position = rest + new Vector3(0, 6.4f * t * (1 - t), 0);
                    thing.Angle = part.Drawing == RoofIceCream ? -360 * t : 14 * MathF.Sin(t * MathF.Tau);
                }, thing),
                thing.ScaleTo(size * new Vector3(1.15f, 0.78f, 1), 0.08f, Ease.OutSine),
                thing.ScaleTo(size, 0.3f, Ease.OutBack)).Play(ref onRoof, () => (thing.Position, thing.Angle) = (rest, 0));
        }
    }

    private void ShowOnLid(DrawingName drawing, Node lid)
    {
        if (onLid.IsRunning)
            return;
        var place = lid.ToWorld(new(0.2f, 0.5f, 0));
        if (drawing == LidRainbow)
        {
            Play("Sparkles02");
            Motion.Sequence(rainbow.FadeTo(0.75f, 0.4f, Ease.OutSine), Motion.Pause(1.2f), rainbow.FadeTo(0, 0.6f, Ease.InSine)).Play(ref onLid);
            return;
        }
        Play(drawing == LidFlames ? "role-play/Burner" : drawing == LidHearts ? "Sparkles01" : "characters/Hum");
        ParticlesPlayer.PlayParticlesSimple(drawing == LidFlames ? fire : drawing == LidHearts ? hearts : notes, place);
        // The ladybird flutters, all others only lift their front.
        var (flaps, height) = drawing == LidLadybird ? (5, 16) : (1, 10);
        Motion.Of(0.9f, Ease.Linear, t => Car.Bonnet.Angle = height * MathF.Abs(MathF.Sin(t * MathF.PI * flaps)), Car.Bonnet).Play(ref onLid);
    }

    private static void Play(AudioPlayerFunctionality sound) => sound.Play();

    private static ParticleTemplate Rising(IReadOnlyList<Sprite> sprites, params Color[] colours) => new(new()
    {
        Sprites = sprites,
        Colors = colours,
        Duration = 0.5f,
        Burst = 4,
        Rate = 10,
        Life = (0.9f, 1.6f),
        Speed = (1.6f, 3),
        Direction = (60, 120),
        Size = (0.35f, 0.7f),
    });
}
