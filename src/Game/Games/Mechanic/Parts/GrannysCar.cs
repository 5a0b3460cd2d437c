using Activities;
using Utility;
using Wumbles.Characters;
using Zudadezadar.Gameplay.Mechanic.Dressup;
using Zudadezadar.Gameplay.Shared;
using static Wumbles.Art.Games.Mechanic;

namespace Zudadezadar.Gameplay.Mechanic;

/// <summary>Stands with its wheels on its object's place. The body rocks on them, with all that is on it.</summary>
public sealed class GrannysCar : Component
{
    private const float BonnetOpens = 66;
    private const int Shadow = 0, Flag = 1, Back = 2, Driver = 3, Roof = 4, Shell = 5, Lid = 6, Paint = 7, Mud = 8, Wheel = 9, Shine = 10;

    // In the drawings, which share one sheet.
    private static readonly Vector2 sheet = new(1100, 720);
    private static readonly Vector2 ground = new(552, 700);
    private static readonly Vector2 axis = new(552, 590);

    private readonly int order;
    private readonly Node lid;
    private readonly Node lidInside;
    private readonly AudioPlayerFunctionality cough = "Mechanic/Cough";
    private readonly AudioPlayerFunctionality purr = "Mechanic/Start";
    private Tween bonnetTween;
    private Tween rollTween;

    private GrannysCar(Node node, int order)
    {
        this.order = order;
        node.Put(CarShadow, 960, 547, order: order + Shadow);
        Body = node.Add("Body", new((axis - ground) / 100 * new Vector2(1, -1), 0));
        Shake = Body.Add(new DressupCarShake());
        Put(Body, CarBack, Back, sheet / 2);
        Granny = AddDriver("Granny", WumbleSkins.BowFluff);
        TestDriver = AddDriver("Test driver", WumbleSkins.OrangeFluff);
        Garage.Dress(TestDriver.Get<SkeletonRenderer>()!);
        TestDriver.Node.Active = false;
        Put(Body, CarBody, Shell, sheet / 2);
        Bonnet = Body.Add("Bonnet", OnBody(752, 332));
        lid = Put(Body, CarLid, Lid, sheet / 2);
        lidInside = Put(Body, CarLidInside, Lid, sheet / 2);
        lidInside.Active = false;
        lid.SetParent(Bonnet);
        lidInside.SetParent(Bonnet);
        Dirt = Put(Body, CarDirt, Mud, sheet / 2);
        Node[] wheels = [node.Add("Wheel", OnGround(276, 590)), node.Add("Wheel", OnGround(828, 590))];
        Wheels = node.Add(new DressupCarWheelRotator { Wheels = wheels });
        PlainWheels = AddWheels(WheelPlain);
        foreach (var wheel in wheels)
            node.Put(WheelLight, 960, 540, 0.887f, order + Shine).Position = wheel.Position;
    }

    /// <summary>Rocks; what belongs on the car belongs to it.</summary>
    public Node Body { get; }

    public DressupCarShake Shake { get; }

    public DressupCarWheelRotator Wheels { get; }

    public IReadOnlyList<Node> PlainWheels { get; }

    public WumbleNPCAnimator Granny { get; }

    /// <summary>The mechanic at the wheel.</summary>
    public WumbleNPCAnimator TestDriver { get; }

    public Node Dirt { get; }

    /// <summary>Its front, on its hinge.</summary>
    public Node Bonnet { get; }

    public static GrannysCar Add(Node scene, int order)
    {
        var node = scene.Add("Car");
        return node.Add(new GrannysCar(node, order));
    }

    /// <summary>A place on the body, in pixels of the drawings.</summary>
    public static Vector3 OnBody(float x, float y) => new((x - axis.X) / 100, (axis.Y - y) / 100, 0);

    /// <summary>The layer of what lies on its paint, behind the wheels.</summary>
    public int OnPaint => order + Mud;

    public void Park(Vector3 place, float size)
    {
        rollTween.Stop();
        Node.WorldPosition = place;
        Node.Scale = new(size);
    }

    /// <summary>From the left, coughing.</summary>
    public void RollIn(Vector3 place, float way)
    {
        Node.WorldPosition = place - new Vector3(way, 0, 0);
        Node.MoveWorldTo(place, 2.6f, Ease.OutSine).Play(ref rollTween, Cough);
    }

    public void Cough()
    {
        cough.Play();
        Shake.PutWeight(WeightDistribution.Rear);
        ParticlesPlayer.PlayParticlesSimple(Effects.Dust, Node.ToWorld(new(-4.9f, 0.6f, 0)));
    }

    /// <summary>It coughs twice, and runs.</summary>
    public void WakeUp() => Motion.Sequence(
        Motion.Call(Cough), Motion.Pause(0.5f), Motion.Call(Cough), Motion.Pause(0.5f), Motion.Call(Purr)).Play();

    /// <summary>Granny gets out, and the mechanic in.</summary>
    public void ChangeDriver()
    {
        Granny.Node.Active = false;
        TestDriver.Node.Active = true;
    }

    public Node AddBattery()
    {
        var battery = Body.Put(Battery, 960, 540, 0.66f, order + Shine + 1, new(170, 262));
        battery.Position = OnBody(874, 442);
        return battery;
    }

    public void OpenBonnet(bool isOpen)
    {
        lid.Active = !isOpen;
        lidInside.Active = isOpen;
        Bonnet.TurnTo(isOpen ? BonnetOpens : 0, 0.4f, isOpen ? Ease.OutBack : Ease.OutBounce).Play(ref bonnetTween);
    }

    /// <summary>One for each axle.</summary>
    public IReadOnlyList<Node> AddWheels(DrawingName drawing) => [.. Wheels.Wheels.Select(wheel => wheel.Put(drawing, 960, 540, 0.887f, order + Wheel))];
    public Node AddLid(DrawingName drawing)
    {
        var picture = Put(Body, drawing, Paint, new(890, 381));
        picture.SetParent(Bonnet);
        return picture;
    }

    public Node AddRoof(DrawingName drawing)
    {
        var thing = Body.Put(drawing, 960, 540, 0.68f, order + Roof, new(220, drawing == RoofIceCream ? 322 : 306)); // its cherry makes the drawing higher
        thing.Position = OnBody(474, drawing == RoofIceCream ? 84 : 70);
        if (drawing == RoofPropeller)
            thing.Add("Blades", new(0, 1.96f, 0)).Add(new PropellerBlades { Sprite = RoofPropellerBlades, Order = order + Roof });
        return thing;
    }

    public Node AddFlag(DrawingName drawing)
    {
        var flag = Body.Add("Flag", OnBody(128, 352));
        flag.Scale = new(0.84f);
        flag.Angle = 8;
        flag.Add("Parts", new(1.11f, 1.91f, 0)).AddParts(drawing, order + Flag);
        flag.Add(new WavingFlag { Cloth = flag.Child("Parts")!.Part("cloth") });
        return flag;
    }

    private void Purr()
    {
        purr.Play();
        Body.PunchPosition(new(0.04f, 0.04f, 0), 1.2f, 14).Play();
        Granny.PlayReaction(NPCResponseType.Success);
    }

    private static Vector3 OnGround(float x, float y) => new((x - ground.X) / 100, (ground.Y - y) / 100, 0);

    private WumbleNPCAnimator AddDriver(string name, WumbleSkins skin) => Body.AddWumbleNpc(name, skin, OnBody(478, 426), 6.4f * 0.57f, order + Driver);

    private Node Put(Node parent, DrawingName drawing, int layer, Vector2 middle)
    {
        var picture = parent.Put(drawing, 960, 540, order: order + layer);
        picture.Position = OnBody(middle.X, middle.Y);
        return picture;
    }
}
