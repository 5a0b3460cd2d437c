using Activities;
using Utility;
using Wumbles.Characters;
using Zudadezadar.Gameplay.Shared;
using static Wumbles.Art.Games.Hairdresser;

namespace Zudadezadar.Gameplay.Hairdresser;

/// <summary>The guest in its chair, its hair, and the tools on the towels.</summary>
public sealed class Salon
{
    /// <summary>From behind to before: what they are made of has a place among these.</summary>
    public const int Chair = 1, BackHair = 2, Figure = 3, Cape = 4, HairCap = 5, FrontHair = 6, TopHair = 7, OnHair = 8, Counter = 10, Tool = 14, Frame = 30;

    private const float GuestSize = 1.65f;

    private readonly List<Node> tools = [];

    private static readonly Vector3 frameCorner = Props.At(538, 4);

    public static readonly string[] Colors = ["tomato", "tangerine", "sunny", "leaf", "lagoon", "sky", "plum", "rose"];

    public Salon(Node scene, RolePlayScript script)
    {
        Scene = scene;
        Script = script;
        scene.AddBackdrop(BgSalon);
        Room = scene.Add("Salon");
        var chair = Room.Put(ChairBack, 960, 828, 1, Chair);
        chair.Scale = new(1.49f, 1.1f, 1);
        Room.Put(ChairArm, 502, 840, order: Counter - 1);
        Room.Put(ChairArm, 1418, 840, order: Counter - 1).Get<SpriteRenderer>()!.FlipX = true;
        Room.Put(Wumbles.Art.Games.Hairdresser.Counter, 960, 910, order: Counter);
        Room.Put(ToolTowel, 284, 921, order: Counter + 1);
        Room.Put(ToolTowel, 1636, 921, order: Counter + 1).Get<SpriteRenderer>()!.FlipX = true;

        var random = scene.Session.Random;
        var (skin, color) = random.Pick<(WumbleSkins, string)>([(WumbleSkins.BubbleFluff, "tangerine"), (WumbleSkins.FlowerFluff, "tomato"), (WumbleSkins.BowFluff, "sunny"), (WumbleSkins.StarlightFluff, "leaf")]);
        Guest = Room.AddWumbleNpc("Guest", skin, frameCorner + new Vector3(2.56f, -6.25f, 0) * GuestSize, 6.4f * GuestSize, Figure);
        Guest.Get<SkeletonRenderer>()!.TakeOff("tuft").TakeOff("top");
        var body = Room.Add("Body");
        body.Add(new BoneFollower { Figure = Guest.Get<SkeletonRenderer>()!, Bone = "body", Turns = true });
        Head = body.Add("Head", new Vector3(-2.56f, 5.6f, 0) * GuestSize);
        Head.Scale = new(GuestSize);
        Head.Add("Cap", new(2.56f, -1.3f, 0)).Add(new SpriteRenderer { Sprite = new DrawingName($"games/Hairdresser/hair-cap-{color}"), Order = HairCap });
        Locks = [.. LockDrawing.All.Select(drawing => HairLock.Add(Head, drawing, color, drawing.Layer switch { HairLayer.Back => BackHair, HairLayer.Front => FrontHair, _ => TopHair }))];
        CutPiece = new DrawingName($"games/Hairdresser/hair-cut-{color}");
        scene.Add(new LaterPictures { Sprites = [CutPiece, .. Colors.SelectMany(static dye => (Sprite[])[new DrawingName($"games/Hairdresser/hair-long-{dye}"), new DrawingName($"games/Hairdresser/hair-short-{dye}"), new DrawingName($"games/Hairdresser/hair-back-{dye}"), new DrawingName($"games/Hairdresser/hair-cap-{dye}")])] });
    }

    public Node Scene { get; }

    public RolePlayScript Script { get; }

    public Node Room { get; }

    public WumbleNPCAnimator Guest { get; }

    /// <summary>Its units are those of the guest's own sheet, from the upper left corner.</summary>
    public Node Head { get; }

    public IReadOnlyList<HairLock> Locks { get; }

    public Sprite CutPiece { get; }

    /// <summary>Those that a tool reaches.</summary>
    public IEnumerable<HairLock> FrontLocks => Locks.Where(static strand => strand.Drawing.Layer != HairLayer.Back);

    public SpriteRenderer Cap => Head.Child("Cap")!.Get<SpriteRenderer>()!;

    public void Pose(HairPose pose, bool isWet = false)
    {
        foreach (var strand in Locks)
            (strand.Pose, strand.IsWet) = (pose, isWet);
    }

    /// <summary>Lies on a towel until its stage; it works with its tip.</summary>
    /// <param name="tip">In the drawing, from its upper left corner.</param>
    public (DraggableObject Tool, BoxCollider Tip) AddTool(DrawingName drawing, float x, float y, float angle, Vector2 tip, string sound, Node? seen = null)
    {
        var size = ((Sprite)drawing).Size;
        var tool = Room.Put(drawing, x, y, 0.56f, Tool, angle: angle);
        tool.Add(new BoxCollider { Size = size / 100 });
        tools.Add(tool);
        var point = tool.Add("Tip", new((tip.X - size.X / 2) / 100, (size.Y / 2 - tip.Y) / 100, 0));
        var reach = point.Add(new BoxCollider { Size = new(2.4f, 2.4f), CatchesTouches = false });
        seen?.SetParent(point, keepWorld: false);
        tool.Add(new ToolFeedback { Lean = 0.3f, AudioDuringDragging = sound, SeenDuringDragging = seen });
        return (tool.Add(new DraggableObject { Tip = point }), reach);
    }

    /// <summary>Makes room on the towels.</summary>
    public void PutToolsAway(Node? except = null)
    {
        foreach (var tool in tools)
            tool.Active = tool == except;
    }

    /// <summary>Each of these locks wants to be touched by a tool once.</summary>
    public ToolTargetBase[] AddTargets(IEnumerable<HairLock> strands, Collider tip, Action<HairLock> touched, float seconds = 0.1f) => [.. strands.Select(strand =>
    {
        var place = Head.Add("Here", strand.Handle);
        place.Add(new CircleCollider { Size = 0.35f, CatchesTouches = false });
        return place.Add(new DetectParticleToolTarget
        {
            ParticleCollisionDetector = place.Add(new ParticleCollisionDetector { Stream = tip, Seconds = seconds }),
            Hit = () =>
            {
                strand.Push(Scene.Session.Random.Range(-60f, 60));
                touched(strand);
            },
        });
    })];

    public void Praise() => Guest.PlayReaction(NPCResponseType.GoodChoice);
}
