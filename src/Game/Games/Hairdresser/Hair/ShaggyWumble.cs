namespace Zudadezadar.Gameplay.Hairdresser;

/// <summary>A Wumble with a head full of hair, tangled at first.</summary>
public sealed class ShaggyWumble
{
    private static readonly DataTransferGetter<int> latestLook = new("Hairdresser guest") { RemoveDataAfterGetting = false };
    private static readonly DataTransferGetter<bool> call = new("Hairdresser call");

    /// <summary>Each with hair that stands out from its fur.</summary>
    private static readonly (WumbleSkins Skin, string Fur, string Hair)[] looks =
    [
        (WumbleSkins.BubbleFluff, "sky", "tangerine"), (WumbleSkins.FlowerFluff, "lagoon", "tomato"), (WumbleSkins.BowFluff, "rose", "sunny"), (WumbleSkins.StarlightFluff, "plum", "leaf"),
        (WumbleSkins.CloverFluff, "leaf", "plum"), (WumbleSkins.OrangeFluff, "tangerine", "lagoon"), (WumbleSkins.SunnyBear, "sunny", "rose"), (WumbleSkins.PolarBear, "sky", "cocoa"),
    ];

    private readonly int look;

    /// <param name="corner">Of the Wumble's sheet, the upper left one.</param>
    /// <param name="behind">How far behind the guest in the chair all of it is drawn.</param>
    private ShaggyWumble(Node parent, int look, Vector3 corner, float size, int behind)
    {
        this.look = look;
        (var skin, FurColor, HairColor) = looks[look];
        Node = parent.Add("Wumble");
        var behindFigure = Node.Add("Back hair"); // also where things are drawn in the order of the tree
        Figure = Node.AddWumbleNpc("Guest", skin, corner + new Vector3(Salon.MiddleOfSheet, -6.25f, 0) * size, 6.4f * size, Salon.Figure - behind);
        var skeleton = Figure.Get<SkeletonRenderer>()!;
        skeleton.TakeOff("tuft").TakeOff("top");
        var ownScale = Figure.Node.Scale;
        Head = AddHead(Node.Add("Body"), "body");
        Face = AddHead(Node.Add("Face"), "face");
        var back = AddHead(behindFigure, "body");
        var cap = Head.Add("Cap", new(Salon.MiddleOfSheet, -1.3f, 0));
        cap.Add(new SpriteRenderer { Sprite = HairCap.Drawing(HairColor), Order = Salon.OverRoots - behind });
        Locks = [.. LockDrawing.All.Select(drawing => HairLock.Add(drawing.Layer == HairLayer.Back ? back : Head, drawing, HairColor, drawing.Layer switch { HairLayer.Back => Salon.BackHair, HairLayer.Front => Salon.FrontHair, _ => Salon.TopHair } - behind))];
        FrontLocks = [.. Locks.Where(static strand => strand.Drawing.Layer != HairLayer.Back)];
        foreach (var strand in Locks.Where(static strand => strand.Drawing.Layer == HairLayer.Back))
            strand.Node.Add(new HairStripFollower { ObjectToFollow = FrontLocks.First(front => front.Drawing.Name == strand.Drawing.Name.Replace("back", "side", StringComparison.Ordinal)) });
        Cap = cap.Add(new HairCap { Locks = FrontLocks });

        Node AddHead(Node follower, string bone)
        {
            follower.Add(new BoneFollower { Figure = skeleton, Bone = bone, Turns = true, Stretches = true });
            var crouch = follower.Add("Crouch"); // before a leap and after it, hair goes down with the head
            skeleton.Posed += () => crouch.Scale = Figure.Node.Scale / ownScale;
            var head = crouch.Add("Head", Salon.OnSheet(skeleton.Skeleton.FindBone(bone)!.At) * -size);
            head.Scale = new(size);
            return head;
        }
    }

    /// <summary>All of it, with hair and everything in it.</summary>
    public Node Node { get; }

    public WumbleNPCAnimator Figure { get; }

    /// <summary>Its units are those of the Wumble's own sheet, from the upper left corner.</summary>
    public Node Head { get; }

    /// <summary>The same for what goes along when it looks aside.</summary>
    public Node Face { get; }

    /// <summary>It was waved in from the mirror, and hops into the chair by itself.</summary>
    public bool IsCalled { get; private init; }

    /// <summary>As it grows. All colours have their names in the drawings.</summary>
    public string HairColor { get; }

    public string FurColor { get; }

    public IReadOnlyList<HairLock> Locks { get; }

    /// <summary>Those that a tool reaches. The others do as they do.</summary>
    public IReadOnlyList<HairLock> FrontLocks { get; }

    public HairCap Cap { get; }

    /// <summary>Whoever has waited, or anybody.</summary>
    public static ShaggyWumble Seat(Node parent, Vector3 corner, float size)
    {
        var anybody = parent.Session.Random.Next(looks.Length);
        return new(parent, latestLook.TryGetData(out var called) ? called : anybody, corner, size, 0) { IsCalled = call.TryGetData(out _) };
    }

    /// <summary>Waits with other hair than this one.</summary>
    public ShaggyWumble Follow(Node parent, Vector3 corner, float size, int behind) => new(parent, (look + 1) % looks.Length, corner, size, behind);

    /// <summary>It is the next one in the chair, whenever that is.</summary>
    public void QueueUp() => DataTransferService.Current.Set(latestLook.Key, look);

    /// <summary>Your turn!</summary>
    public void Call() => DataTransferService.Current.Set(call.Key, true);
}
