namespace Zudadezadar.Gameplay.Hairdresser;

/// <summary>A Wumble with a head full of hair, tangled at first.</summary>
public sealed class ShaggyWumble
{
    /// <summary>Each with hair that stands out from its fur.</summary>
    private static readonly (WumbleSkins Skin, string Fur, string Hair)[] looks =
    [
        (WumbleSkins.BubbleFluff, "sky", "tangerine"), (WumbleSkins.FlowerFluff, "lagoon", "tomato"), (WumbleSkins.BowFluff, "rose", "sunny"), (WumbleSkins.StarlightFluff, "plum", "leaf"),
        (WumbleSkins.CloverFluff, "leaf", "plum"), (WumbleSkins.OrangeFluff, "tangerine", "lagoon"), (WumbleSkins.SunnyBear, "sunny", "rose"), (WumbleSkins.PolarBear, "sky", "cocoa"),
    ];

    /// <param name="corner">Of the Wumble's sheet, the upper left one.</param>
    public ShaggyWumble(Node parent, Vector3 corner, float size)
    {
        (var skin, FurColor, HairColor) = parent.Session.Random.Pick(looks);
        Node = parent.Add("Wumble");
        var behindFigure = Node.Add("Back hair"); // also where things are drawn in the order of the tree
        Figure = Node.AddWumbleNpc("Guest", skin, corner + new Vector3(Salon.MiddleOfSheet, -6.25f, 0) * size, 6.4f * size, Salon.Figure);
        var skeleton = Figure.Get<SkeletonRenderer>()!;
        skeleton.TakeOff("tuft").TakeOff("top");
        var ownScale = Figure.Node.Scale;
        Head = AddHead(Node.Add("Body"), "body");
        Face = AddHead(Node.Add("Face"), "face");
        var back = AddHead(behindFigure, "body");
        var cap = Head.Add("Cap", new(Salon.MiddleOfSheet, -1.3f, 0));
        cap.Add(new SpriteRenderer { Sprite = HairCap.Drawing(HairColor), Order = Salon.OverRoots });
        Locks = [.. LockDrawing.All.Select(drawing => HairLock.Add(drawing.Layer == HairLayer.Back ? back : Head, drawing, HairColor, drawing.Layer switch { HairLayer.Back => Salon.BackHair, HairLayer.Front => Salon.FrontHair, _ => Salon.TopHair }))];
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

    /// <summary>As it grows. All colours have their names in the drawings.</summary>
    public string HairColor { get; }

    public string FurColor { get; }

    public IReadOnlyList<HairLock> Locks { get; }

    /// <summary>Those that a tool reaches. The others do as they do.</summary>
    public IReadOnlyList<HairLock> FrontLocks { get; }

    public HairCap Cap { get; }
}
