using static Wumbles.Art.Games.Firefighter;

namespace Zudadezadar.Gameplay.Firefighter;

/// <summary>The places, the firefighter, and the clothes that it wears from the station on.</summary>
public sealed class Brigade
{
    /// <summary>From behind to before: what they are made of has a place among these.</summary>
    public const int Behind = 1, Figure = 4, Thing = 8, Tool = 12;

    private readonly HeldArm arm;
    private Tween stretching;

    public Brigade(Node scene, RolePlayScript script)
    {
        Scene = scene;
        Script = script;
        Hero = scene.AddWumbleNpc("Firefighter", WumbleSkins.BubbleFluff, height: 6.4f, order: Figure);
        Places = new(scene, Hero);
        KeepsCompany.Let(Hero);
        Hero.Node.PutShadow(default, 5, Figure - 1);
        arm = Hero.Node.Add(new HeldArm { IsEnabled = false });
    }

    /// <summary>Of a long arm that holds something.</summary>
    public static Sleeve Sleeve { get; } = new(new("#F5B93A", "#DB8F22"), new("#FFF6E6", "#E3D2B4"));

    public Node Scene { get; }

    public RolePlayScript Script { get; }

    public WumbleNPCAnimator Hero { get; }

    public Places Places { get; }

    public static ParticleTemplate Hearts => new(Effects.Sparkle.Effect with
    {
        Sprites = [Art.Particles.Heart],
        Colors = [Palette.Rose, Color.Hex("#FF7396")],
        Burst = 6,
        Life = (0.9f, 1.5f),
        Speed = (1, 2.6f),
        Direction = (40, 140),
        Size = (0.35f, 0.65f),
        Spin = (-30, 30),
    });

    /// <summary>Where the firefighter's right hand is, as the viewer sees it.</summary>
    public Vector3 RightHand
    {
        get
        {
            var figure = Hero.Get<SkeletonRenderer>()!;
            return figure.PlaceOf(figure.Skeleton.FindBone("hand-right")!);
        }
    }

    public static void DressHead(SkeletonRenderer figure) => figure.TakeOff("tuft").TakeOff("top").PutOn("cap", GearHelmet, new(56, 36, 400, 204));

    public static void DressBody(SkeletonRenderer figure) => figure
        .PutOn("belly", GearJacketBody, new(0, 364, 512, 250))
        .PutOn("arm-left", GearSleeveLeft, new(0, 364, 512, 250))
        .PutOn("arm-right", GearSleeveRight, new(0, 364, 512, 250));

    public static void DressFeet(SkeletonRenderer figure) => figure
        .TakeOff("foot-left").PutOn("foot-left", GearBootLeft, new(84, 528, 186, 112))
        .TakeOff("foot-right").PutOn("foot-right", GearBootRight, new(242, 528, 186, 112));

    public static void Dress(SkeletonRenderer figure)
    {
        DressFeet(figure);
        DressBody(figure);
        DressHead(figure);
    }

    /// <summary>Stretches out the firefighter's right arm.</summary>
    /// <param name="angle">Clockwise from hanging down.</param>
    public void HoldOut(float angle)
    {
        arm.IsEnabled = true;
        Motion.Value(arm.Angle, angle, 0.15f, Ease.OutSine, value => arm.Angle = value, arm.Node).Play(ref stretching);
    }

    public void Praise() => Hero.PlayReaction(NPCResponseType.GoodChoice);
}
