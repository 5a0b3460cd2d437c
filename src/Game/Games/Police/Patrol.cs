using static Wumbles.Art.Games.Police;

namespace Zudadezadar.Gameplay.Police;

/// <summary>The places, the officer, and what was lost today.</summary>
public sealed class Patrol
{
    /// <summary>From behind to before: what they are made of has a place among these.</summary>
    public const int Behind = 1, Figure = 4, Thing = 8, Tool = 12;

    public Patrol(Node scene, RolePlayScript script)
    {
        Scene = scene;
        Script = script;
        LostToy = scene.Session.Random.Pick(Toys);
        Hero = scene.AddWumbleNpc("Officer", WumbleSkins.OrangeFluff, height: 6.4f, order: Figure);
        Places = new(scene, Hero);
        KeepsCompany.Let(Hero);
        Hero.Node.PutShadow(default, 5, Figure - 1);
        scene.Add(new LaterPictures { Sprites = [UniformCap, UniformJacketBody, UniformSleeveLeft, UniformSleeveRight, UniformBadge] });
    }

    /// <summary>Of a long arm that holds something.</summary>
    public static Sleeve Sleeve { get; } = new(new("#3D63B8", "#2D4C97"), new("#FFCB3D", "#F0A422"));

    public static string[] Toys { get; } = ["Bunny", "Duck", "Train", "Ball", "Drum"];

    public Node Scene { get; }

    public RolePlayScript Script { get; }

    public WumbleNPCAnimator Hero { get; }

    public Places Places { get; }

    /// <summary>The call, the thought and the search speak of the same one.</summary>
    public string LostToy { get; }

    public SkeletonRenderer HeroFigure => Hero.Get<SkeletonRenderer>()!;

    public static DrawingName PictureOf(string toy) => new($"games/shared/toy-{toy.ToLowerInvariant()}");

    public static void PutOnCap(SkeletonRenderer figure) => figure.TakeOff("tuft").TakeOff("top").PutOn("cap", UniformCap, new(76, 34, 360, 224));

    public static void PutOnJacket(SkeletonRenderer figure) => figure
        .PutOn("belly", UniformJacketBody, new(0, 364, 512, 250))
        .PutOn("arm-left", UniformSleeveLeft, new(0, 364, 512, 250))
        .PutOn("arm-right", UniformSleeveRight, new(0, 364, 512, 250));

    /// <summary>The one that didn't get into the barrow.</summary>
    public static void PutLeafOnCap(SkeletonRenderer figure) => figure.PutOn("hat", LeafMapleTomato, new(92, 6, 136, 136));

    public static void PutOnBadge(SkeletonRenderer figure) => figure.PutOn("belly", UniformBadge, new(311, 450, 82, 82));

    public static void Dress(SkeletonRenderer figure)
    {
        PutOnJacket(figure);
        PutOnBadge(figure);
        PutOnCap(figure);
    }

    public static VoiceoverFunctionality Voice(string line) => new(BaseNarratorData.Recorded(ActivityName.Professions_Police, line));

    /// <param name="forcePlay">Cuts off who speaks. Otherwise it is left out then.</param>
    public static void Say(string line, bool forcePlay = false) => Voice(line).Play(forcePlay);

    /// <summary>The lost toy in a bubble, with its dots towards the officer on its left. It pops in when it is switched on.</summary>
    public Node AddThought(Node place, Vector3 middle, int order)
    {
        var thought = place.Add("Thought", middle);
        thought.Add("Dots", new(-1.75f, -1.75f, 0)).Add(new SpriteRenderer { Sprite = Art.Ui.ThoughtDots, Order = order });
        thought.Add("Bubble").Add(new SpriteRenderer { Sprite = Art.Ui.Thought1, Order = order });
        thought.Put(PictureOf(LostToy), 960, 540, 0.8f, order + 1).Name = LostToy;
        thought.Add(new ObjectAppearAnimation { AutoPlay = true });
        thought.Add(new ObjectDisappearAnimation { DisappearTime = 0.3f });
        thought.Active = false;
        return thought;
    }

    public void Praise() => Hero.PlayReaction(NPCResponseType.GoodChoice);
}
