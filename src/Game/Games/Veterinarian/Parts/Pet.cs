using static Wumbles.Art.Games.Veterinarian;

namespace Zudadezadar.Gameplay.Veterinarian;

/// <summary>
/// A guest of the clinic, with its feet on its object's place. It wags, blinks, tilts its head, and one sees how it feels.
/// </summary>
public sealed class Pet : Component
{
    private const int Order = Clinic.Animal;

    /// <summary>Of a burr in the fur.</summary>
    public const float BurrSize = 0.42f;

    /// <summary>Where burrs hide, in every pet's drawing: two on the head, two on the body.</summary>
    public static readonly Vector2[] BurrPlaces = [new(356, 146), new(130, 186), new(160, 510), new(330, 470)];

    /// <summary>For fingers, with its ears: side by side they leave no gap.</summary>
    public static readonly Vector2 Size = new(4, 6.2f);

    /// <summary>Of all pets, so that mud and burrs suit each of them.</summary>
    private static readonly Vector2 drawingSize = new(512, 640);
    private static readonly Vector2 foot = new(256, 625);
    private static readonly Vector2 onPaw = new(215, 572);
    private static readonly DrawingName[] smudges = [Smudge1, Smudge2, Smudge3];

    private static readonly string[] features = ["brows", "eye-left", "eye-right", "lids", "mouth-smile", "nose"];

    /// <summary>With what each hides of the usual face.</summary>
    private static readonly (Mood Mood, DrawingName Look, string[] Hidden)[] moods =
    [
        (Mood.Glad, MoodGlad, ["eye-left", "eye-right", "lids", "mouth-smile"]),
        (Mood.Cosy, MoodCosy, ["eye-left", "eye-right", "lids", "mouth-smile"]),
        (Mood.Tickled, MoodTickled, ["eye-left", "eye-right", "lids", "mouth-smile"]),
        (Mood.Chew, MoodChew, ["eye-left", "eye-right", "lids", "mouth-smile"]),
        (Mood.Brave, MoodBrave, ["eye-left", "lids", "mouth-smile", "brows"]),
        (Mood.Sore, MoodSore, ["lids", "mouth-smile", "brows"]),
        (Mood.Aah, MoodAah, ["lids", "mouth-smile", "brows"]),
    ];

    private readonly float rhythm = Session.Current.Random.Range(0f, 3);
    private Node parts = null!;
    private Node muddyFeet = null!;
    private Node[] burrs = [];
    private Node[] longNails = [];
    private Node scratch = null!;
    private Node medal = null!;
    private SpriteRenderer plaster = null!;
    private Node chewingMouth = null!;
    private Node tear = null!;
    private Vector3 chewingMouthPlace;
    private Vector3 tearPlace;
    private Node hopping = null!;
    private FaceMoods feelings = null!;
    private Tween hop;
    private float untilBlink = Session.Current.Random.Range(0.5f, 4); // they don't blink as one
    private float lean;
    private float earLift;
    private double isTickledUntil;
    private double feelsUntil;

    public Complaint Complaint { get; private set; }

    /// <summary>It was here today, and has its medal.</summary>
    public bool IsCured => medal.Active;

    /// <summary>All that moves along when it hops.</summary>
    public Node Figure { get; private init; } = null!;

    public Node Head { get; private init; } = null!;

    /// <summary>Eyes, nose and mouth.</summary>
    public Node Face { get; private init; } = null!;

    public required AudioPlayerFunctionality Voice { get; init; }

    /// <summary>The large paw that it gives the doctor.</summary>
    public required DrawingName Paw { get; init; }

    /// <summary>One of those that hold on to the tub.</summary>
    public required DrawingName PawOnRim { get; init; }

    /// <summary>What it likes, whole and after each bite.</summary>
    public required IReadOnlyList<Sprite> Treat { get; init; }

    /// <summary>That the scale shows: the larger, the heavier.</summary>
    public required int Weight { get; init; }

    /// <summary>How far the treat's drawing is turned, with the clock, when its end points to the left.</summary>
    public float TreatAngle { get; init; }

    /// <summary>The mud on its head.</summary>
    public IReadOnlyList<Smudge> Smudges { get; private init; } = [];

    /// <summary>How far it tilts its head, such as towards a sponge: degrees against the clock.</summary>
    public float Lean { get; set; }

    /// <summary>To which its face always returns, as long as something hurts.</summary>
    public Mood? Usual { get; set; }

    /// <summary>They lie on its head and aren't just behind it.</summary>
    private bool HasFloppyEars => Head.Part("ear-left").Index > Head.Part("head").Index;

    /// <param name="muddy">Where the mud is, in its drawing.</param>
    public static Pet Add(Node parent, string name, DrawingName drawing, int weight, DrawingName paw, DrawingName pawOnRim, string voice, IReadOnlyList<Sprite> treat, float treatAngle, params Vector2[] muddy)
    {
        var node = parent.Add(name);
        node.PutShadow(new(0.2f, 0.12f, 0), 4.2f, order: Order - 1);
        var figure = node.Add("Figure");
        var parts = figure.Add("Parts", PlaceOf(drawingSize / 2)).AddParts(drawing, Order);
        var head = parts.Add("Whole head", parts.Part("head").Position);
        foreach (var part in parts.Children.SkipWhile(static part => part.Name != "collar").Skip(1).Where(part => part != head).ToArray())
            part.SetParent(head);
        var face = head.Add("Face");
        face.Index = head.Part("head").Index + 1; // below ears that hang down
        foreach (var part in head.Children.Where(static part => features.Contains(part.Name)).ToArray())
            part.SetParent(face);
        face.Part("lids").Active = true;
        node.Add(new BoxCollider { Offset = new(0, 3), Size = Size });
        node.Add(new InteractionDetector());
        var feet = parts.Add("Mud").AddParts(MudFeet, Order);
        Node left = parts.Part("arm-left"), right = parts.Part("arm-right");
        var plaster = AddTo(left, "Plaster", onPaw, 0.26f, PlasterStar);
        plaster.Angle = 12;
        var scratch = AddTo(left, "Scratch", onPaw, 0.3f);
        scratch.AddParts(Wound, Clinic.OnFur);
        var medal = AddTo(figure, "Medal", new(256, 385), 0.6f, Medal);
        medal.Get<SpriteRenderer>()!.Sprite = ((Sprite)Medal) with { Pivot = new(0.5f, 0.97f) };
        plaster.Active = medal.Active = false;
        return node.Add(new Pet
        {
            Figure = figure,
            Head = head,
            Face = face,
            Voice = voice,
            Weight = weight,
            Paw = paw,
            PawOnRim = pawOnRim,
            Treat = treat,
            TreatAngle = treatAngle,
            Smudges = [.. muddy.Select((place, i) => Smudge.Add(head.Add("Smudge", head.ToLocal(figure.ToWorld(PlaceOf(place)))), smudges[i % 3], 0.5f, 70 * i))],
            parts = parts,
            muddyFeet = feet,
            burrs = [.. BurrPlaces.Select((place, i) => AddTo(i < 2 ? head : parts, "Burr", place, BurrSize, Burr))],
            longNails = [.. new[] { -20, 0, 20 }.SelectMany(x => new[] { AddNail(left, 215, x), AddNail(right, 297, x) })],
            scratch = scratch,
            medal = medal,
            plaster = plaster.Get<SpriteRenderer>()!,
            hopping = figure,
        });

        Node AddTo(Node part, string name, Vector2 place, float size, DrawingName? picture = null)
        {
            var thing = part.Add(name, part.ToLocal(figure.ToWorld(PlaceOf(place))));
            thing.Scale = new(size);
            if (picture is { } drawn)
                thing.Add(new SpriteRenderer { Sprite = drawn, Order = Clinic.OnFur });
            return thing;
        }

        Node AddNail(Node paw, float middle, float x)
        {
            var nail = AddTo(paw, "Long nail", new(middle + x, 622), 0.3f, NailTip);
            nail.Angle = 0.6f * x;
            return nail;
        }
    }

    /// <param name="pixel">In the drawing, from its upper left corner.</param>
    public static Vector3 PlaceOf(Vector2 pixel) => new((pixel.X - foot.X) / Sprite.PixelsPerUnit, (foot.Y - pixel.Y) / Sprite.PixelsPerUnit, 0);

    /// <summary>One sees why it has come, or that all is well again.</summary>
    /// <param name="latestPlaster">Of the paw that was sore.</param>
    public void SitDown(Complaint complaint, bool isCured, Sprite? latestPlaster)
    {
        Complaint = complaint;
        medal.Active = isCured;
        if (isCured && complaint == Complaint.SorePaw && latestPlaster != null)
            Wear(latestPlaster);
        Show(Complaint.Mud, !isCured && complaint == Complaint.Mud);
        Show(Complaint.Prickles, !isCured && complaint == Complaint.Prickles);
        Show(Complaint.SorePaw, !isCured && complaint == Complaint.SorePaw);
    }

    public void LoseBurrs() => Switch(burrs, false);

    public void LoseLongNails() => Switch(longNails, false);

    public void Wear(Sprite newPlaster)
    {
        Show(Complaint.SorePaw, false);
        plaster.Sprite = newPlaster;
        plaster.Node.Active = true;
    }

    /// <summary>For being so brave.</summary>
    public void AwardMedal()
    {
        medal.Active = true;
        var size = medal.Scale;
        medal.Scale = Vector3.Zero;
        Motion.Sequence(medal.ScaleTo(size, 0.5f, Ease.OutBack), medal.PunchAngles(new(0, 0, 14), 1.6f, 2)).Play();
    }

    /// <summary>On its way past the others, whose mud and burrs would lie on it otherwise.</summary>
    public void PassInFront(bool isPassing)
    {
        foreach (var renderer in Node.AllBelow<Renderer>(inactiveToo: true))
            renderer.Layer = isPassing ? 1 : 0;
    }

    /// <summary>From now on it is a part of something that hops as a whole.</summary>
    public void HopWith(Node body)
    {
        hop.Complete();
        Figure.SetParent(body);
        hopping = body;
    }

    /// <summary>And now by itself again.</summary>
    public void HopAlone()
    {
        hop.Complete();
        Figure.SetParent(Node);
        hopping = Figure;
    }

    public void Feel(Mood mood, float seconds = 2.5f)
    {
        feelings.Show(mood.ToString(), seconds);
        feelsUntil = Time.Now + seconds;
        if (mood == Mood.Tickled)
            isTickledUntil = Time.Now + seconds;
    }

    public void Rejoice()
    {
        Feel(Mood.Glad);
        Voice.Play();
        if (IsCured)
            medal.PunchAngles(new(0, 0, 14), 1, 2).Play(); // look!
        ParticlesPlayer.PlayParticlesSimple(Hearts, Node.ToWorld(PlaceOf(new(256, 120))));
        if (parts.Part("arm-left").Active)
            Hop();
        else
            Shake(2); // a paw that lies somewhere stays there
    }

    /// <summary>Also to be noticed.</summary>
    public void Hop()
    {
        hop.Complete();
        hop = Motion.Sequence(
            hopping.ScaleTo(new Vector3(1.06f, 0.9f, 1), 0.12f, Ease.OutSine),
            Motion.Together(hopping.ScaleTo(new Vector3(0.96f, 1.06f, 1), 0.16f, Ease.OutSine), hopping.MoveYTo(0.5f, 0.2f, Ease.OutSine)),
            hopping.MoveYTo(0, 0.18f, Ease.InSine),
            hopping.ScaleTo(new Vector3(1.05f, 0.93f, 1), 0.08f, Ease.OutSine),
            hopping.ScaleTo(1, 0.2f, Ease.OutBack)).Play();
    }

    /// <summary>High over its friends, while something else moves it sideways.</summary>
    public void Leap(float crouching, float flying)
    {
        hop.Complete();
        hop = Motion.Sequence(
            hopping.ScaleTo(new Vector3(1.08f, 0.84f, 1), crouching, Ease.OutSine),
            Motion.Together(
                hopping.ScaleTo(new Vector3(0.95f, 1.07f, 1), flying / 3, Ease.OutSine),
                Motion.Sequence(hopping.MoveYTo(2.4f, flying / 2, Ease.OutSine), hopping.MoveYTo(0, flying / 2, Ease.InSine))),
            hopping.ScaleTo(new Vector3(1.07f, 0.9f, 1), 0.08f, Ease.OutSine),
            hopping.ScaleTo(1, 0.2f, Ease.OutBack)).Play();
    }

    /// <summary>As when something tickles or the water runs.</summary>
    public void Shake(float degrees = 3, float seconds = 0.5f)
    {
        hop.Complete();
        hop = hopping.PunchAngles(new(0, 0, degrees), seconds, 8).Play();
    }

    /// <summary>Tilts its head to that side for a while.</summary>
    public void LookTo(float x)
    {
        Lean = x > Node.WorldPosition.X ? -8 : 8;
        WaitAndDo.Wait(2, () => Lean = 0);
    }

    /// <summary>The head gives a little, as at a bite.</summary>
    public void Nod() => Motion.Sequence(
        Head.ScaleTo(new Vector3(1.03f, 0.95f, 1), 0.1f, Ease.InOutSine), Head.ScaleTo(1, 0.1f, Ease.InOutSine)).Play();

    /// <summary>The paw that it gives the doctor is drawn large, so it has none of its own there.</summary>
    /// <param name="isOther">The one on the right side of the picture.</param>
    public void GivePaw(bool isGiven, bool isOther = false)
    {
        parts.Part("arm-left").Active = !isGiven || isOther;
        parts.Part("arm-right").Active = !isGiven || !isOther;
    }

    /// <summary>Under a towel only ears that hang down can be seen.</summary>
    public void HideEars(bool isHidden) => Head.Part("ear-left").Active = Head.Part("ear-right").Active = !isHidden || HasFloppyEars;

    /// <summary>In the tub its paws lie on the rim.</summary>
    public void StepIntoWater()
    {
        muddyFeet.Active = false;
        ShowBelowWater(false);
    }

    public void StepOutOfWater()
    {
        muddyFeet.Active = false;
        ShowBelowWater(true);
        foreach (var smudge in Smudges)
            smudge.Vanish();
    }

    private void Show(Complaint complaint, bool isSeen)
    {
        switch (complaint)
        {
            case Complaint.Mud:
                muddyFeet.Active = isSeen;
                Switch(Smudges.Select(static smudge => smudge.Node), isSeen);
                break;
            case Complaint.Prickles:
                Switch(burrs, isSeen);
                Switch(longNails, isSeen);
                break;
            default:
                scratch.Active = isSeen;
                Usual = isSeen ? Mood.Sore : null;
                break;
        }
    }

    private static void Switch(IEnumerable<Node> things, bool isSeen)
    {
        foreach (var thing in things)
            thing.Active = isSeen;
    }

    private void ShowBelowWater(bool isSeen) =>
        parts.Part("tail").Active = parts.Part("arm-left").Active = parts.Part("arm-right").Active = isSeen;

    protected override void OnCreated()
    {
        feelings = Face.Add(new FaceMoods());
        foreach (var (mood, look, hidden) in moods)
            feelings.Add(mood.ToString(), Face.Add(mood.ToString(), -Head.Position).AddParts(look, Order), [.. hidden.Select(Face.Child).OfType<Node>()]);
        chewingMouth = Face.Part(nameof(Mood.Chew)).Part("mouth");
        tear = Face.Part(nameof(Mood.Sore)).Part("tear");
        (chewingMouthPlace, tearPlace) = (chewingMouth.Position, tear.Position);
        Get<InteractionDetector>()!.OnTouchDown += (_, _) => Rejoice();
    }

    protected override void OnStep()
    {
        var time = Time.Sway + rhythm;
        parts.Part("tail").Angle = 14 * MathF.Sin(time * MathF.Tau / 0.6f) * (0.5f + 0.5f * MathF.Sin(time * 0.9f));
        lean += (Lean - lean) * 0.12f;
        Head.Angle = lean + 4 * MathF.Sin(time * 0.8f) * (Lean == 0 ? 1 : 0.3f);
        earLift += ((Time.Now < isTickledUntil ? 12 : 0) - earLift) * 0.2f;
        Head.Part("ear-left").Angle = -earLift;
        Head.Part("ear-right").Angle = earLift;
        chewingMouth.Position = chewingMouthPlace + new Vector3(0.06f * MathF.Sin(time * MathF.Tau * 3), 0, 0);
        tear.Position = tearPlace - new Vector3(0, 0.3f * MathF.Min(1, time % 2.5f), 0);
        if (Usual is { } usual && Time.Now >= feelsUntil)
            Feel(usual);
        untilBlink -= Time.Delta;
        Face.Part("lids").Scale = new(1, untilBlink < 0.12f ? 1 : 0, 1);
        if (untilBlink < 0)
            untilBlink = Session.Random.Range(2f, 5);
    }

    public static ParticleTemplate Hearts => new(Effects.Sparkle.Effect with
    {
        Sprites = [Art.Particles.Heart],
        Colors = [Palette.Tomato, Palette.Rose],
        Burst = 5,
        Life = (0.9f, 1.4f),
        Speed = (1, 2.4f),
        Direction = (40, 140),
        Size = (0.35f, 0.6f),
        Spin = (-30, 30),
    });
}
