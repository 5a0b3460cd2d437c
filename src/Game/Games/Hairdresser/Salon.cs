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

    private readonly float chairY;
    private readonly Node tongue;
    private Tween sinking;

    public Salon(Node scene, RolePlayScript script)
    {
        Scene = scene;
        Script = script;
        scene.AddBackdrop(BgSalon);
        Room = scene.Add("Salon", Props.At(960, 1000));
        var things = Room.Add("Things", -Room.Position);
        Chair = things.Put(ChairBack, 960, 828, 1, ChairOrder);
        chairY = Chair.Y;
        Chair.Scale = new(1.49f, 1.1f, 1);
        NearArm = things.Put(ChairArm, 502, 840, order: Counter - 1).Get<SpriteRenderer>()!;
        things.Put(ChairArm, 1418, 840, order: Counter - 1).Get<SpriteRenderer>()!.FlipX = true;
        things.Add("Counter", Props.At(960, 910)).Add(new Backdrop { Sprite = Wumbles.Art.Games.Hairdresser.Counter, Order = Counter });
        Things = things;

        Photo.PutOnShelf(scene); // as the shelf itself: the mirror shows the room smaller
        Wumble = new(things, frameCorner, GuestSize);
        Guest.Node.Add(new BoxCollider { Offset = new(0, 6.2f), Size = new(9, 8) });
        Guest.Node.Add(new InteractionDetector());
        Guest.Node.Add(new Ruffling { Salon = this });
        Guest.Node.Add(new KeepsCompany { Wumble = Guest });
        tongue = Wumble.Face.Put(Tongue, 960, 540, 0.6f, Figure, new(30, 6), 6);
        tongue.Position = OnSheet(new(268, 386));
        tongue.Active = false;
        var clippings = things.Add("Clippings"); // over the cape
        foreach (var strand in FrontLocks)
        {
            FoamOnHair.Add(strand);
            strand.Node.Add(new HairStripBoneCutHandler { Clippings = clippings });
        }
        Fuzz = Tuft.Grow(Head, NaturalColor);
        Wumble.Cap.Fuzz = Fuzz;
        scene.Add(new LaterPictures { Sprites = [new DrawingName($"games/Hairdresser/hair-cut-{NaturalColor}")], Effects = [Drips.Drop] });
        things.Add(new Drips { Locks = FrontLocks });
    }

    public Node Scene { get; }

    public RolePlayScript Script { get; }

    /// <summary>It shrinks towards the counter.</summary>
    public Node Room { get; }

    /// <summary>All that stands in the room, placed as on the screen.</summary>
    public Node Things { get; }

    public Node Chair { get; }

    /// <summary>Of the chair, where one gets in.</summary>
    public SpriteRenderer NearArm { get; }

    /// <summary>In the chair.</summary>
    public ShaggyWumble Wumble { get; }

    public WumbleNPCAnimator Guest => Wumble.Figure;

    public Node Head => Wumble.Head;

    public string NaturalColor => Wumble.HairColor;

    public IReadOnlyList<HairLock> FrontLocks => Wumble.FrontLocks;

    /// <summary>On the neck.</summary>
    public IReadOnlyList<Tuft> Fuzz { get; }

    /// <param name="pixel">Of the guest's sheet.</param>
    /// <returns>Its place on the head.</returns>
    public static Vector3 OnSheet(Vector2 pixel) => new(pixel.X / Sprite.PixelsPerUnit, -pixel.Y / Sprite.PixelsPerUnit, 0);

    /// <summary>So can a guest look into the mirror.</summary>
    public void Tidy()
    {
        foreach (var strand in FrontLocks)
        {
            var (foam, wet) = (strand.Foam, strand.Poses[HairPose.Wet]);
            if (foam + wet > 0)
                Motion.Of(0.5f, Ease.Linear, share => (strand.Foam, strand.Poses[HairPose.Wet]) = (foam * (1 - share), wet * (1 - share)), strand).Play();
        }
        for (var i = 0; i < Fuzz.Count; i++)
            Fuzz[i].FallOff(0.06f * i);
    }

    /// <summary>What is short looks like most of the locks.</summary>
    public void SpreadDye()
    {
        var color = FrontLocks.GroupBy(static strand => strand.HairColor).MaxBy(static locks => locks.Count())!.Key;
        Wumble.Cap.Dye(color);
        foreach (var tuft in Fuzz)
            tuft.Dye(color);
    }

    public void ShutEyes() => Look("EyesShut");

    /// <summary>Water! One eye shut, and the tongue out to taste it.</summary>
    public void Splash()
    {
        Look("Splashed");
        tongue.Active = true;
    }

    /// <summary>Until the tool is gone.</summary>
    public void Giggle() => Look("Tickled");

    /// <summary>At what has just been put on, in the mirror.</summary>
    public void LookUp()
    {
        Look("LooksUp");
        WaitAndDo.Wait(1.2f, OpenEyes);
    }

    public void OpenEyes()
    {
        Guest.SpineController.SetEmptyAnimation((int)SpineAnimationTrack.Emotion, 0.2f);
        tongue.Active = false;
    }

    /// <summary>A low chair leaves room for a high hat.</summary>
    public void LowerChair(bool isLow)
    {
        const float Seconds = 0.5f;
        var y = isLow ? -0.6f : 0;
        Motion.Together(Wumble.Node.MoveYTo(y, Seconds, Ease.InOutSine), Chair.MoveYTo(chairY + y, Seconds, Ease.InOutSine)).Play(ref sinking);
    }

    public void Praise() => Guest.PlayReaction(NPCResponseType.GoodChoice);

    private void Look(string clip) => Guest.SpineController.TryPlayAnimation((int)SpineAnimationTrack.Emotion, clip, loop: true);
}
