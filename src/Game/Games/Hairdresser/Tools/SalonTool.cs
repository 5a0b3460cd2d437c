using Wumbles.Engine.Testing;

namespace Zudadezadar.Gameplay.Hairdresser;

/// <summary>Stands in its place, grows in the hand, and works with its tip: again and again, in any order.</summary>
public abstract class SalonTool : Component, ISalonWork
{
    private const float NearMiddle = 0.3f; // there a tool stays as it is turned
    private const float TickledFor = 0.8f;
    private const float FlightSeconds = 0.4f;
    private const float FlightHeight = 1.2f;
    private const float SlipsIn = 0.8f; // of its way home: from there on it may be covered again
    private const float WiggleSeconds = 0.6f;
    private const float Quickness = 14; // of growing and turning

    private float restAngle;
    private float latestX;
    private float lean;
    private float turned;
    private float grown;
    private float flown = 1; // share of its way home
    private Vector3 letGoAt;
    private float facing;
    private float untilLooksUp;
    private float wiggling;
    private Node shadow = null!;
    private SpriteRenderer picture = null!;
    private Node? inHand;
    private Vector3 latestTip;
    private AudioForTimePlayer? heard;

    public required Salon Salon { get; init; }

    /// <summary>Where it works, in its drawing.</summary>
    public required Vector2 TipInDrawing { get; init; }

    /// <summary>Comes out of its tip while it is held. The joint is a point of the drawing.</summary>
    public (DrawingName Drawing, Vector2 Joint)? Jet { get; init; }

    /// <inheritdoc/>
    public required string Line { get; init; }

    /// <inheritdoc/>
    public string DoneLine { get; init; } = "";

    public required AudioPlayerFunctionality Sound { get; init; }

    /// <summary>It is heard as long as it is held, and not only while it works.</summary>
    public bool Hums { get; init; }

    /// <summary>Its size in its place.</summary>
    public float AtRest { get; init; } = 0.42f;

    public float InHand { get; init; } = 0.92f;

    /// <summary>-1 when it is mirrored in its place.</summary>
    public float FacingAtRest { get; init; } = 1;

    /// <summary>What it is drawn over in its place.</summary>
    public int OrderAtRest { get; init; } = Salon.InCaddy;

    public bool IsFinished { get; set; }

    public bool IsAtHand => Node.ActiveInTree;

    public (Node Thing, Node Goal) Chance => (Node, Goal);

    public event Action<ISalonWork>? Taken;

    public event Action<ISalonWork>? Progressed;

    public event Action<ISalonWork>? Finished;

    protected DraggableObject Tool { get; private set; } = null!;

    protected Node Tip { get; private set; } = null!;

    /// <summary>Its place while nobody needs it.</summary>
    protected Node Home { get; private set; } = null!;

    /// <summary>Where something is left to do.</summary>
    protected abstract Node Goal { get; }

    /// <summary>All such places, in the world.</summary>
    protected abstract IEnumerable<Vector3> Goals { get; }

    protected abstract bool IsEnough { get; }

    /// <summary>What is heard while it is at work.</summary>
    protected virtual AudioForTimePlayer WorkSound => field ??= new() { AudioToPlay = Sound };

    /// <summary>Off: it sounds once for each thing that it does, and plays that itself.</summary>
    protected virtual bool SoundLasts => true;

    /// <summary>Where it works between its tip, 0, and its middle, 1.</summary>
    protected virtual float Aim => 0;

    /// <summary>-1 while it is held over the left half of the head.</summary>
    public int Side { get; private set; } = 1;

    /// <summary>How it is turned in the hand.</summary>
    protected virtual float AngleInHand => 0;

    /// <summary>-1 if it is held the other way round.</summary>
    protected virtual float Facing => 1;

    /// <summary>One sees with what one works: its tip comes to the finger.</summary>
    protected virtual HeldByTip HoldBy() => new();

    /// <summary>It tickles, and the guest laughs.</summary>
    protected virtual bool Tickles => false;

    /// <summary>One step of work at its tip.</summary>
    /// <param name="way">How it has moved since the step before.</param>
    /// <returns>Whether something was done.</returns>
    protected abstract bool WorkAt(Vector3 place, Vector2 way);

    /// <summary>Enough is done: the rest follows by itself.</summary>
    protected virtual void Complete()
    {
    }

    public void OfferTouches(List<RobotTouch> touches)
    {
        touches.Add(RobotTouch.Trace([OnScreen(Node.WorldPosition), .. Goals.Select(OnScreen)], Node.Path));
    }

    public void Beckon() => wiggling = WiggleSeconds;

    /// <summary>It is needed once more.</summary>
    public void AskForAgain() => IsFinished = false;

    /// <summary>Whether it can be taken.</summary>
    public void SetAllowed(bool isAllowed) => Tool.SetIsDraggingAllowed(isAllowed);

    protected override void OnCreated()
    {
        picture = Get<SpriteRenderer>()!;
        var sprite = picture.Sprite!;
        Tip = Node.Add("Tip", new((TipInDrawing.X - sprite.Size.X / 2) / 100, (sprite.Size.Y / 2 - TipInDrawing.Y) / 100, 0));
        Home = Node.Parent!.Add("Home", Node.Position);
        Node.Add(new BoxCollider { Size = sprite.WorldSize + new Vector2(2 * Utility.Aim.FingersWidth / AtRest) });
        Tool = Node.Add(new DraggableObject { Tip = Tip, ReturnToStartPosition = false });
        Node.Add(HoldBy());
        shadow = Node.Add("Shadow");
        shadow.Add(new SpriteRenderer { Sprite = sprite, Order = Salon.Tool - 1, Color = Color.Hex("#5A2A66").WithAlpha(0.2f) });
        if (Jet is { } jet)
        {
            Sprite drawing = jet.Drawing;
            inHand = Tip.Add("Jet");
            inHand.Add(new SpriteRenderer { Sprite = drawing with { Pivot = new(jet.Joint.X / drawing.Size.X, 1 - jet.Joint.Y / drawing.Size.Y) }, Order = Salon.Tool - 1 });
        }
        turned = restAngle = Node.Angle;
        facing = FacingAtRest;
        Node.Scale = new(AtRest * facing, AtRest, 1);
        Show(false);
        Tool.OnDragStarted += () =>
        {
            latestTip = default;
            Show(true);
            Taken?.Invoke(this);
        };
        Tool.OnDragEnded += () =>
        {
            (flown, letGoAt) = (0, Node.WorldPosition);
            Show(false);
            Hush();
        };
    }

    protected override void OnDisabled() => Hush();

    protected override void OnStep()
    {
        Hold();
        if (Tool.IsDragging)
            WorkAtTip();
        else
            FlyHome();
        if (untilLooksUp > 0 && (untilLooksUp -= Time.Delta) <= 0)
            Salon.OpenEyes();
        heard?.TryDisableAudio();
    }

    /// <param name="isHeld">Then it casts a shadow on all that lies below.</param>
    protected virtual void Show(bool isHeld)
    {
        shadow.Active = isHeld;
        if (inHand != null)
            inHand.Active = isHeld;
    }

    private Vector2 OnScreen(Vector3 place) => Session.MainCamera!.WorldToScreen(place);

    // In a high curve; its place may slide meanwhile.
    private void FlyHome()
    {
        flown = MathF.Min(1, flown + Time.Delta / FlightSeconds);
        var hop = wiggling > 0 ? 0.2f * MathF.Abs(MathF.Sin(wiggling / WiggleSeconds * MathF.Tau)) : 0;
        Node.WorldPosition = Vector3.Lerp(letGoAt, Home.WorldPosition, Eases.At(Ease.OutSine, flown)) + new Vector3(0, FlightHeight * MathF.Sin(flown * MathF.PI) + hop, 0);
    }

    private void Hold()
    {
        var quickness = MathF.Min(1, Quickness * Time.Delta);
        grown += ((Tool.IsDragging ? 1 : 0) - grown) * quickness;
        var place = Node.WorldPosition;
        if (Tool.IsDragging && MathF.Abs(Tool.Aim.Finger.X) > NearMiddle)
            Side = MathF.Sign(Tool.Aim.Finger.X);
        facing += (Maths.Lerp(FacingAtRest, Facing, grown) - facing) * quickness;
        var size = Maths.Lerp(AtRest, InHand, grown);
        Node.Scale = new(size * facing, size, 1);
        picture.Order = Tool.IsDragging || flown < SlipsIn ? Salon.Tool : OrderAtRest;
        lean += (Math.Clamp((latestX - place.X) * 90, -12, 12) - lean) * 0.2f;
        latestX = place.X;
        wiggling = MathF.Max(0, wiggling - Time.Delta);
        if (inHand is { Active: true })
            inHand.Get<SpriteRenderer>()!.Alpha = ShownBeforeFace(inHand.Get<SpriteRenderer>()!.WorldBounds.Center);
        shadow.WorldPosition = place + new Vector3(0.26f, -0.4f, 0) * grown;
        turned += MathF.IEEERemainder((Tool.IsDragging ? AngleInHand : restAngle) - turned, 360) * quickness;
        var wiggle = 8 * MathF.Sin(wiggling / WiggleSeconds * MathF.Tau * 2) * (1 - grown);
        Node.Angle = turned + lean * grown + wiggle;
    }

    // Drops and wind would look like a drawing on the face: there they are pale.
    private float ShownBeforeFace(Vector2 jet)
    {
        const float Palest = 0.3f, Near = 1.6f, Far = 3;
        var face = Salon.Wumble.Face.ToWorld(Salon.OnSheet(new(256, 290))).XY();
        return Maths.Lerp(Palest, 1, Math.Clamp((Vector2.Distance(jet, face) - Near) / (Far - Near), 0, 1));
    }

    private void WorkAtTip()
    {
        if (Hums)
            Hear();
        var place = Vector3.Lerp(Tip.WorldPosition, Node.WorldPosition, Aim);
        var way = latestTip == default ? default : (place - latestTip).XY();
        latestTip = place;
        if (!WorkAt(place, way))
            return;
        Progressed?.Invoke(this);
        if (IsFinished || !IsEnough)
            return;
        IsFinished = true;
        Complete();
        Finished?.Invoke(this);
    }

    /// <summary>It has touched something.</summary>
    protected void NoteTouch()
    {
        if (SoundLasts)
            Hear();
        if (!Tickles)
            return;
        if (untilLooksUp <= 0)
            Salon.Giggle();
        untilLooksUp = TickledFor;
    }

    private void Hear()
    {
        if (heard != WorkSound)
            Hush();
        heard = WorkSound;
        heard.PlayAudio();
    }

    private void Hush()
    {
        heard?.ForceDisableAudio();
        heard = null;
    }
}
