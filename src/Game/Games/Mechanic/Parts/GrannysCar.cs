using Zudadezadar.Gameplay.Mechanic.Dressup;
using static Wumbles.Art.Games.Mechanic;

namespace Zudadezadar.Gameplay.Mechanic;

/// <summary>Stands with its wheels on its object's place. The body rocks on them, with all that is on it.</summary>
public sealed class GrannysCar : Component
{
    private const float BonnetOpens = 66;
    private const int Shadow = 0, Flag = 1, Back = 2, Driver = 3, Roof = 4, Shell = 5, Lid = 6, Paint = 7, OnTop = 8, Wheel = 9, Shine = 10;

    // In the drawings, which share one sheet.
    private static readonly Vector2 sheet = new(1100, 720);
    private static readonly Vector2 ground = new(552, 700);
    private static readonly Vector2 axis = new(552, 590);

    private readonly int order;
    private readonly List<(DrawingName Drawing, Node Node)> parts = [];
    private readonly Node lift; // all but the shadow
    private readonly Node lid;
    private readonly Node lidInside;
    private readonly Node bay;
    private readonly Node rack; // for the roof, where things wobble
    private readonly SpriteRenderer headlight;
    private readonly Node tiredLamp;
    private readonly AudioPlayerFunctionality cough = "Mechanic/Cough";
    private readonly AudioPlayerFunctionality horn = "Mechanic/Horn";
    private readonly AudioPlayerFunctionality start = "Mechanic/Start";
    private Tween bonnetTween;
    private Tween rollTween;
    private Tween flight;

    private GrannysCar(Node node, int order)
    {
        this.order = order;
        node.Put(CarShadow, 960, 547, order: order + Shadow);
        lift = node.Add("Lift");
        var springs = lift.Add("Springs", OnGround(axis.X, axis.Y));
        Body = springs.Add("Body");
        Shake = Body.Add(new DressupCarShake());
        Put(Body, CarBack, Back, sheet / 2);
        AddSteering(CarSteeringWheel, "wheel");
        Granny = AddDriver("Granny", WumbleSkins.BowFluff);
        TestDriver = AddDriver("Test driver", WumbleSkins.OrangeFluff);
        Garage.DressGranny(Granny.Get<SkeletonRenderer>()!);
        Garage.Dress(TestDriver.Get<SkeletonRenderer>()!);
        TestDriver.Node.Active = false;
        LetSteer(Granny, CarSteeringWheelGranny);
        LetSteer(TestDriver, CarSteeringWheel);
        var shell = Put(Body, CarBody, Shell, sheet / 2);
        shell.Add(new BoxCollider { Offset = new(0, -1), Size = new(9, 2.6f) });
        shell.Add(new InteractionDetector()).OnTouchDown += (_, _) => Touch();
        Bonnet = Body.Add("Bonnet", OnBody(752, 332));
        lid = Put(Body, CarLid, Lid, sheet / 2);
        lidInside = Put(Body, CarLidInside, Lid, sheet / 2);
        lidInside.Active = false;
        lid.SetParent(Bonnet);
        lidInside.SetParent(Bonnet);
        bay = Put(Body, CarBay, Wheel, sheet / 2); // the mud before it went up with the bonnet
        bay.Active = false;
        Battery = Body.Put(Wumbles.Art.Games.Mechanic.Battery, 960, 540, 0.66f, order + Shine + 1, new(170, 218)); // its foot is inside the car
        Battery.Position = OnBody(872, 434);
        Battery.Active = false;
        Node[] wheels = [lift.Add("Wheel", OnGround(276, 590)), lift.Add("Wheel", OnGround(828, 590))];
        Wheels = node.Add(new DressupCarWheelRotator { Wheels = wheels, TotalRotationDuration = 0.9f }); // one chooses them by how they look
        PlainWheels = AddWheels(WheelPlain);
        foreach (var wheel in wheels)
            lift.Put(WheelLight, 960, 540, 0.887f, order + Shine).Position = wheel.Position;
        rack = Body.Add("Rack", OnBody(474, 76));
        headlight = Body.Add("Headlight", OnBody(1010, 484)).Add(new SpriteRenderer { Sprite = Wumbles.Art.Particles.Glow, Size = new(4.6f, 3.6f), Color = Color.Hex("#FFF0A6"), Order = order + Shine, Alpha = 0 });
        tiredLamp = Body.Put(LampTired, 960, 540, order: order + Wheel); // over the mud
        tiredLamp.Position = OnBody(1004, 484);
        tiredLamp.Active = false;
        node.Add(new RoadFeel { Springs = springs, Loose = rack, Exhaust = Body.Add("Exhaust", OnBody(60, 580)), Order = order });
    }

    /// <summary>Rocks; what belongs on the car belongs to it.</summary>
    public Node Body { get; }

    public DressupCarShake Shake { get; }

    public DressupCarWheelRotator Wheels { get; }

    public IReadOnlyList<Node> PlainWheels { get; }

    public WumbleNPCAnimator Granny { get; }

    /// <summary>The mechanic at the wheel.</summary>
    public WumbleNPCAnimator TestDriver { get; }

    /// <summary>Seen while the bonnet is open.</summary>
    public Node Battery { get; }

    /// <summary>Its front, on its hinge.</summary>
    public Node Bonnet { get; }

    public event Action? Touched;

    public static GrannysCar Add(Node scene, int order)
    {
        var node = scene.Add("Car");
        return node.Add(new GrannysCar(node, order));
    }

    /// <summary>A place on the body, in pixels of the drawings.</summary>
    public static Vector3 OnBody(float x, float y) => new((x - axis.X) / 100, (axis.Y - y) / 100, 0);

    /// <summary>The layer of what lies on its paint, behind the wheels.</summary>
    public int OnPaint => order + OnTop;

    public void Park(Vector3 place, float size)
    {
        rollTween.Stop();
        Node.WorldPosition = place;
        Node.Scale = new(size);
    }

    /// <summary>Rolls there, until it is parked somewhere else.</summary>
    public void RollTo(Vector3 place, float seconds, Action arrived) => Node.MoveWorldTo(place, seconds, Ease.OutSine).Play(ref rollTween, arrived);

    /// <summary>Its lamp looks as sad as it feels.</summary>
    public void LookTired(bool isTired) => tiredLamp.Active = isTired;

    public void Cough()
    {
        cough.Play();
        Body.PunchAngles(new(0, 0, 2.5f), 0.4f, 6).Play();
        ParticlesPlayer.PlayParticlesSimple(Effects.Dust, Node.ToWorld(new(-4.9f, 0.6f, 0)));
        ParticlesPlayer.PlayParticlesSimple(Effects.Dust, Bonnet.ToWorld(new(1, 0, 0)));
    }

    /// <summary>Just for fun: it honks at each touch.</summary>
    public void Honk()
    {
        horn.Play();
        Body.PunchScale(new(0.02f, -0.05f, 0), 0.35f, 5).Play();
    }

    /// <summary>Up into the air, and down again with a squash. Its shadow stays on the road.</summary>
    public void Fly()
    {
        const float Height = 0.9f;
        if (flight.IsRunning)
            return;
        Motion.Sequence(
            lift.MoveYTo(Height, 0.5f, Ease.OutSine),
            lift.MoveYTo(Height * 0.92f, 0.35f, Ease.InOutSine),
            lift.MoveYTo(Height, 0.35f, Ease.InOutSine),
            lift.MoveYTo(0, 0.3f, Ease.InQuad),
            lift.ScaleTo(new Vector3(1.04f, 0.9f, 1), 0.08f, Ease.OutSine),
            lift.ScaleTo(1, 0.3f, Ease.OutBack)).Play(ref flight);
    }

    /// <summary>The engine runs.</summary>
    public void Start()
    {
        start.Play();
        LookTired(false);
        Body.PunchPosition(new(0.04f, 0.04f, 0), 1.2f, 14).Play();
        Motion.Sequence(headlight.FadeTo(1, 0.1f, Ease.OutSine), headlight.FadeTo(0.2f, 0.2f, Ease.InSine), headlight.FadeTo(1, 0.1f, Ease.OutSine), Motion.Pause(0.6f), headlight.FadeTo(0, 0.6f, Ease.OutSine)).Play();
        Granny.PlayReaction(NPCResponseType.Success);
    }

    /// <summary>Granny gets out, and the mechanic in.</summary>
    public void ChangeDriver() => (Granny.Node.Active, TestDriver.Node.Active) = (false, true);

    /// <returns>The one of these that is on the car now.</returns>
    public (CarPart Part, Node Node)? Find(IReadOnlyList<CarPart> among)
    {
        foreach (var (drawing, node) in parts)
        {
            if (node.Active && among.FirstOrDefault(part => part.Drawing == drawing) is { } part)
                return (part, node);
        }
        return null;
    }

    /// <summary>On the road, where a wheel touches it.</summary>
    public IEnumerable<SpriteRenderer> AddTrails(DrawingName drawing)
    {
        foreach (var wheel in Wheels.Wheels)
        {
            var trail = Node.Put(drawing, 960, 540, 1, order + Shadow, new(400, 50));
            trail.Position = new(wheel.X, 0.06f, 0);
            yield return trail.Get<SpriteRenderer>()!;
        }
    }

    public void OpenBonnet(bool isOpen)
    {
        lid.Active = !isOpen;
        lidInside.Active = bay.Active = Battery.Active = isOpen;
        Bonnet.TurnTo(isOpen ? BonnetOpens : 0, 0.4f, isOpen ? Ease.OutBack : Ease.OutBounce).Play(ref bonnetTween);
    }

    /// <summary>One for each axle.</summary>
    public IReadOnlyList<Node> AddWheels(DrawingName drawing) => [.. Wheels.Wheels.Select(wheel => Remember(drawing, wheel.Put(drawing, 960, 540, 0.887f, order + Wheel)))];

    public Node AddLid(DrawingName drawing)
    {
        var picture = Put(Body, drawing, Paint, new(890, 381));
        picture.SetParent(Bonnet);
        return Remember(drawing, picture);
    }

    public Node AddRoof(DrawingName drawing)
    {
        // The cherry makes the drawing of the ice cream higher, and its cone sinks in a bit.
        var thing = drawing == RoofIceCream ? rack.Put(drawing, 960, 548, 0.68f, order + Roof, new(220, 322)) : rack.Put(drawing, 960, 534, 0.68f, order + Roof, new(220, 306));
        if (drawing == RoofPropeller)
            thing.Add("Blades", new(0, 1.96f, 0)).Add(new PropellerBlades { Sprite = RoofPropellerBlades, Order = order + Roof });
        return Remember(drawing, thing);
    }

    public Node AddFlag(DrawingName drawing)
    {
        var flag = Body.Add("Flag", OnBody(128, 352));
        flag.Scale = new(0.84f);
        flag.Angle = 8;
        flag.Add("Parts", new(1.11f, 1.91f, 0)).AddParts(drawing, order + Flag);
        flag.Add(new WavingFlag { Cloth = flag.Child("Parts")!.Part("cloth") });
        return Remember(drawing, flag);
    }

    private Node Remember(DrawingName drawing, Node part)
    {
        parts.Add((drawing, part));
        return part;
    }

    private void Touch()
    {
        Honk();
        Touched?.Invoke();
    }

    private static Vector3 OnGround(float x, float y) => new((x - ground.X) / 100, (ground.Y - y) / 100, 0);

    private WumbleNPCAnimator AddDriver(string name, WumbleSkins skin) => Body.AddWumbleNpc(name, skin, OnBody(478, 430), 6.4f * 0.53f, order + Driver);

    /// <summary>The right arm is drawn with its paw on the wheel.</summary>
    private void LetSteer(WumbleNPCAnimator driver, DrawingName drawing)
    {
        driver.Get<SkeletonRenderer>()!.Skeleton.Cover(true, "arm-right");
        AddSteering(drawing, "arm").SetParent(driver.Node);
    }

    private Node AddSteering(DrawingName drawing, string part) => Body.Add(part, OnBody(sheet.X / 2, sheet.Y / 2)).AddParts(drawing, order + Driver, part);

    private Node Put(Node parent, DrawingName drawing, int layer, Vector2 middle)
    {
        var picture = parent.Put(drawing, 960, 540, order: order + layer);
        picture.Position = OnBody(middle.X, middle.Y);
        return picture;
    }
}
