using static Wumbles.Art.Games.Hairdresser;

namespace Zudadezadar.Gameplay.Hairdresser;

/// <summary>The room, and the guest in the chair with all its hair.</summary>
public sealed class Salon
{
    /// <summary>From behind to before: what they are made of has a place among these.</summary>
    public const int ChairOrder = 1, BackHair = 2, Figure = 3, Cape = 4, OverRoots = 5, FrontHair = 6, TopHair = 7, OnHair = 8, Counter = 10, InCaddy = 12, Tool = 14, Frame = 30;

    /// <summary>In units from its left edge.</summary>
    public const float MiddleOfSheet = 2.56f;

    private const float GuestSize = 1.65f;

    private static readonly Vector3 frameCorner = Props.At(538, 4);

    /// <summary>Guests, each with hair that stands out from its fur.</summary>
    private static readonly (WumbleSkins Skin, string Fur, string Hair)[] guests =
    [
        (WumbleSkins.BubbleFluff, "sky", "tangerine"), (WumbleSkins.FlowerFluff, "lagoon", "tomato"), (WumbleSkins.BowFluff, "rose", "sunny"), (WumbleSkins.StarlightFluff, "plum", "leaf"),
        (WumbleSkins.CloverFluff, "leaf", "plum"), (WumbleSkins.OrangeFluff, "tangerine", "lagoon"), (WumbleSkins.SunnyBear, "sunny", "rose"), (WumbleSkins.PolarBear, "sky", "cocoa"),
    ];

    public Salon(Node scene, RolePlayScript script)
    {
        Scene = scene;
        Script = script;
        scene.AddBackdrop(BgSalon);
        Room = scene.Add("Salon", Props.At(960, 1000));
        var things = Room.Add("Things", -Room.Position);
        Chair = things.Put(ChairBack, 960, 828, 1, ChairOrder);
        Chair.Scale = new(1.49f, 1.1f, 1);
        things.Put(ChairArm, 502, 840, order: Counter - 1);
        things.Put(ChairArm, 1418, 840, order: Counter - 1).Get<SpriteRenderer>()!.FlipX = true;
        things.Add("Counter", Props.At(960, 910)).Add(new Backdrop { Sprite = Wumbles.Art.Games.Hairdresser.Counter, Order = Counter });
        Things = things;

        (var skin, FurColor, var color) = scene.Session.Random.Pick(guests);
        NaturalColor = color;
        Guest = things.AddWumbleNpc("Guest", skin, frameCorner + new Vector3(2.56f, -6.25f, 0) * GuestSize, 6.4f * GuestSize, Figure);
        Guest.Get<SkeletonRenderer>()!.TakeOff("tuft").TakeOff("top");
        Guest.Node.Add(new BoxCollider { Offset = new(0, 6.2f), Size = new(9, 8) });
        Guest.Node.Add(new InteractionDetector());
        Guest.Node.Add(new Ruffling { Salon = this });
        Guest.Node.Add(new KeepsCompany { Wumble = Guest });
        var body = things.Add("Body");
        body.Add(new BoneFollower { Figure = Guest.Get<SkeletonRenderer>()!, Bone = "body", Turns = true });
        Head = body.Add("Head", new Vector3(-2.56f, 5.6f, 0) * GuestSize);
        Head.Scale = new(GuestSize);
        Locks = [.. LockDrawing.All.Select(drawing => HairLock.Add(Head, drawing, color, drawing.Layer switch { HairLayer.Back => BackHair, HairLayer.Front => FrontHair, _ => TopHair }))];
        FrontLocks = [.. Locks.Where(static strand => strand.Drawing.Layer != HairLayer.Back)];
        foreach (var strand in Locks.Where(static strand => strand.Drawing.Layer == HairLayer.Back))
            strand.Before = FrontLocks.First(front => front.Drawing.Name == strand.Drawing.Name.Replace("back", "side", StringComparison.Ordinal));
        var cap = Head.Add("Cap", new(MiddleOfSheet, -1.3f, 0));
        cap.Add(new SpriteRenderer { Sprite = HairCap.Drawing(color), Order = OverRoots });
        Cap = cap.Add(new HairCap { Locks = FrontLocks });
        foreach (var strand in FrontLocks)
            FoamOnHair.Add(strand);
        Fuzz = Tuft.Grow(Head, color);
        scene.Add(new LaterPictures { Sprites = [new DrawingName($"games/Hairdresser/hair-cut-{color}")], Effects = [Drips.Drop] });
        things.Add(new Drips { Locks = FrontLocks });
        Clippings = things.Add("Clippings").Add(new Clippings());
    }

    public Node Scene { get; }

    public RolePlayScript Script { get; }

    /// <summary>It shrinks towards the counter.</summary>
    public Node Room { get; }

    /// <summary>All that stands in the room, placed as on the screen.</summary>
    public Node Things { get; }

    public Node Chair { get; }

    public WumbleNPCAnimator Guest { get; }

    /// <summary>Its units are those of the guest's own sheet, from the upper left corner.</summary>
    public Node Head { get; }

    /// <summary>Of the hair. All colours have their names in the drawings.</summary>
    public string NaturalColor { get; }

    /// <summary>Hair of this colour wouldn't be seen.</summary>
    public string FurColor { get; }

    public IReadOnlyList<HairLock> Locks { get; }

    /// <summary>Those that a tool reaches. The others do as they do.</summary>
    public IReadOnlyList<HairLock> FrontLocks { get; }

    public HairCap Cap { get; }

    /// <summary>On the neck.</summary>
    public IReadOnlyList<Tuft> Fuzz { get; }

    public Clippings Clippings { get; }

    /// <param name="pixel">Of the guest's sheet.</param>
    /// <returns>Its place on the head.</returns>
    public static Vector3 OnSheet(Vector2 pixel) => new(pixel.X / Sprite.PixelsPerUnit, -pixel.Y / Sprite.PixelsPerUnit, 0);

    /// <summary>So can a guest look into the mirror.</summary>
    public void Tidy()
    {
        foreach (var strand in FrontLocks)
            (strand.Foam, strand.Wet) = (0, 0);
        foreach (var tuft in Fuzz)
            tuft.Node.Active = false;
        Clippings.SweepUp();
    }

    /// <summary>Until the tool is put down.</summary>
    public void ShutEyes() => Guest.SpineController.TryPlayAnimation((int)SpineAnimationTrack.Emotion, "EyesShut", loop: true);

    public void Praise() => Guest.PlayReaction(NPCResponseType.GoodChoice);
}
