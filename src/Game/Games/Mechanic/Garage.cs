using static Wumbles.Art.Games.Mechanic;

namespace Zudadezadar.Gameplay.Mechanic;

/// <summary>The places, the mechanic, and the car, which keeps what the child makes of it from one place to the next.</summary>
public sealed class Garage
{
    /// <summary>From behind to before: what they are made of has a place among these.</summary>
    public const int Behind = 1, Car = 10, Figure = 30, Thing = 34, Tool = 40;

    private const float StepSeconds = 0.6f;

    private static readonly (Vector3 Car, float CarSize, Vector3 Hero, float HeroSize)
        rightBehindBench = (Props.At(722, 794), 1.02f, Props.At(1622, 800), 1),
        farBehindBench = (Props.At(759, 791), 0.85f, Props.At(1500, 790), 0.92f);

    private Tween stepping;

    public Garage(Node scene, RolePlayScript script)
    {
        Scene = scene;
        Script = script;
        Hero = scene.AddWumbleNpc("Mechanic", WumbleSkins.OrangeFluff, height: 6.4f, order: Figure);
        Dress(Hero.Get<SkeletonRenderer>()!);
        KeepsCompany.Let(Hero);
        Hero.Node.PutShadow(default, 5, Figure - 1);
        Places = new(scene, Hero);
        Workshop = Places.Add("Workshop", BgGarage);
        Vehicle = GrannysCar.Add(scene, Car);
        Mud = Mud.Add(Vehicle);
    }

    public Node Scene { get; }

    public RolePlayScript Script { get; }

    public GrannysCar Vehicle { get; }

    /// <summary>On the car, until it is washed.</summary>
    public Mud Mud { get; }

    public WumbleNPCAnimator Hero { get; }

    public Places Places { get; }

    /// <summary>Where dents are mended and the car is dressed up.</summary>
    public Node Workshop { get; }

    public static void Dress(SkeletonRenderer figure) => figure
        .TakeOff("tuft").TakeOff("top")
        .PutOn("belly", UniformOverall, new(0, 350, 512, 260))
        .PutOn("cap", UniformCap, new(88, 44, 336, 210));

    public static void DressGranny(SkeletonRenderer figure) => figure
        .TakeOff("tuft").TakeOff("top")
        .PutOn("helmet", GrannyHair, new(128, 6, 256, 200))
        .PutOn("nose", GrannyGlasses, new(128, 208, 256, 160));

    public static void Say(string line) => new VoiceoverFunctionality(ActivityName.Professions_Mechanic, line).Play();

    /// <summary>Changes the place, with car and mechanic where they are needed there.</summary>
    /// <param name="car">Where it touches the ground.</param>
    /// <param name="hero">Left out, the mechanic sits in the car.</param>
    public void Enter(Node place, Vector3 car, float carSize, Vector3? hero = null, float heroSize = 1)
    {
        stepping.Stop();
        Places.Enter(place, hero ?? default, hero == null ? 0 : heroSize);
        Vehicle.Park(car, carSize);
    }

    /// <summary>The car fills the workshop.</summary>
    public void StepNear() => Enter(Workshop, Props.At(700, 930), 1.14f, Props.At(1650, 1000), 0.94f);

    /// <summary>There is room for the bench before it, and for a flag and a roof above.</summary>
    public void StepBack() => Enter(Workshop, farBehindBench.Car, farBehindBench.CarSize, farBehindBench.Hero, farBehindBench.HeroSize);

    /// <summary>One sees well what wheels and paint it has.</summary>
    public void StepToBench() => Step(rightBehindBench);

    /// <inheritdoc cref="StepBack"/>
    public void StepBackSlowly() => Step(farBehindBench);

    /// <summary>The mechanic has it in his left paw whenever it isn't carried, as long as its place is shown.</summary>
    /// <param name="home">Of the paw, in the Wumble's drawing.</param>
    public HoldingArm LetHold(Node place, Node thing, Vector2 home, float angle, Vector2 grip = default) => place.Add("Paw").Add(new HoldingArm
    {
        Wumble = Hero.SpineController,
        Thing = thing,
        Grip = grip,
        Order = Tool - 1,
        IsLeft = true,
        Home = home,
        HomeAngle = angle,
        MostSwing = 25,
        Longest = 200,
    });

    public void Praise() => Hero.PlayReaction(NPCResponseType.GoodChoice);

    private void Step((Vector3 Car, float CarSize, Vector3 Hero, float HeroSize) to) => Motion.Together(
        Vehicle.Node.MoveWorldTo(to.Car, StepSeconds, Ease.InOutSine), Vehicle.Node.ScaleTo(to.CarSize, StepSeconds, Ease.InOutSine),
        Hero.Node.MoveWorldTo(to.Hero, StepSeconds, Ease.InOutSine), Hero.Node.ScaleTo(to.HeroSize, StepSeconds, Ease.InOutSine)).Play(ref stepping);
}
