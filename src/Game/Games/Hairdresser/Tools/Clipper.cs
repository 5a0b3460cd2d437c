namespace Zudadezadar.Gameplay.Hairdresser;

/// <summary>Buzzes and shakes in the hand, takes one tuft off the neck after the other, and whatever hair is in its way.</summary>
public sealed class Clipper : SalonTool
{
    private const float Reach = 0.8f;
    private const float SecondsPerTuft = 0.5f;
    private const float ReachInHair = 0.5f;
    private const float SecondsPerLock = 0.3f;
    private const float BuzzSeconds = 0.16f;

    private Node buzz = null!;
    private Node inHand = null!;
    private AudioForTimePlayer? fuzzSound;
    private Tuft? latest;
    private float inHair; // seconds until it is through

    /// <summary>Deeper, with hair between the teeth.</summary>
    public required AudioPlayerFunctionality SoundOnFuzz { get; init; }

    protected override Node Goal => (Salon.Fuzz.FirstOrDefault(static tuft => tuft.Left > 0) ?? Salon.Fuzz[0]).Node;

    // A tuft takes a moment, in a hand that is never quite still.
    protected override IEnumerable<Vector3> Goals =>
        from tuft in Salon.Fuzz
        where tuft.Left > 0
        from i in Enumerable.Range(0, 12)
        select tuft.Node.WorldPosition + new Vector3(0.05f * (i % 2), 0, 0);

    protected override bool IsEnough => Salon.Fuzz.All(static tuft => tuft.Left == 0);

    protected override bool Tickles => true;

    protected override AudioForTimePlayer WorkSound => latest != null || inHair > 0 ? fuzzSound ??= new() { AudioToPlay = SoundOnFuzz } : base.WorkSound;

    // Its handle points down and away from the face.
    protected override float AngleInHand => 38 * Side;

    protected override void OnCreated()
    {
        inHand = Node.Add("In hand"); // the tool itself turns as it is led
        inHand.Add(new SpriteRenderer { Sprite = Get<SpriteRenderer>()!.Sprite, Order = Salon.Tool });
        base.OnCreated();
        Node.Add(new HairClipperDraggingAnimation { DraggableObject = Tool, ShakeAnimation = inHand.Add(new ObjectRotationShakeAnimation()) });
        buzz = Tip.Add("Buzz");
        buzz.Add(new SpriteRenderer { Sprite = Art.Games.Hairdresser.Buzz, Order = Salon.Tool + 1 });
    }

    protected override void Show(bool isHeld)
    {
        base.Show(isHeld);
        inHand.Active = isHeld;
        Get<SpriteRenderer>()!.Alpha = isHeld ? 0 : 1;
    }

    protected override void OnStep()
    {
        inHair -= Time.Delta;
        if (!Tool.IsDragging)
            latest = null;
        base.OnStep();
        buzz.Active = Tool.IsDragging && (int)(Time.Now / BuzzSeconds) % 2 == 0;
    }

    protected override bool WorkAt(Vector3 place, Vector2 way)
    {
        latest = null;
        var best = Reach;
        foreach (var tuft in Salon.Fuzz)
        {
            if (tuft.Left > 0 && Vector3.Distance(tuft.Node.WorldPosition, place) is var distance && distance < best)
                (latest, best) = (tuft, distance);
        }
        if (latest == null)
            return inHair <= 0 && CutLock(place);
        NoteTouch();
        latest.Shorten(Time.Delta / SecondsPerTuft);
        return true;
    }

    private bool CutLock(Vector3 place)
    {
        foreach (var strand in Salon.FrontLocks)
        {
            var (share, distance) = strand.Nearest(place);
            if (distance > ReachInHair || !strand.BoneAt(share).CutBone(share * strand.Length))
                continue;
            inHair = SecondsPerLock;
            NoteTouch();
            return true;
        }
        return false;
    }
}
