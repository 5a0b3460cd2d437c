using Wumbles.Engine.Testing;

namespace Zudadezadar.Gameplay.Hairdresser;

/// <summary>
/// Lies on a towel, grows in the hand, and works with its tip on every lock that it reaches: again and again, in any order.
/// </summary>
public abstract class HairTool : Component, ISalonWork
{
    private const float InHand = 0.92f;
    private const float HeardFor = 0.25f;
    private const float FliesHome = 9; // share of the way, a second; a towel may slide meanwhile
    private const float WiggleSeconds = 0.6f;

    private float restAngle;
    private float latestX;
    private float lean;
    private float grown;
    private float facing = 1;
    private float untilSilence;
    private float wiggling;
    private Node shadow = null!;
    private Node? inHand;
    private Vector3 latestTip;
    private bool isHeard;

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

    /// <summary>Its size while it lies there.</summary>
    public float OnTowel { get; init; } = 0.46f;

    public bool IsFinished { get; set; }

    public (Node Thing, Node Goal) Chance => (Node, Salon.FrontLocks.Where(Needs).MinBy(Done)!.Middle);

    public event Action<ISalonWork>? Taken;

    public event Action<ISalonWork>? Progressed;

    public event Action<ISalonWork>? Finished;

    protected DraggableObject Tool { get; private set; } = null!;

    protected Node Tip { get; private set; } = null!;

    /// <summary>Its place on the towel.</summary>
    protected Node Home { get; private set; } = null!;

    /// <summary>Off: it sounds once for each thing that it does, and plays that itself.</summary>
    protected virtual bool SoundLasts => true;

    /// <summary>How far it reaches, in world units.</summary>
    protected virtual float Reach => 1.1f;

    /// <summary>Where it works between its tip, 0, and the finger that holds it, 1.</summary>
    protected virtual float Aim => 0.4f;

    /// <summary>How much of the hair is enough.</summary>
    protected virtual float Enough => 0.9f;

    /// <summary>How it is turned in the hand at a place left or right of the head.</summary>
    protected virtual float AngleInHand(float x) => 0;

    /// <summary>-1 where it is held the other way round.</summary>
    protected virtual float Facing(float x) => 1;

    /// <summary>Its work isn't complete without this one.</summary>
    protected virtual bool Needs(HairLock strand) => true;

    /// <summary>How much of its work is done there, from 0 to 1.</summary>
    public abstract float Done(HairLock strand);

    /// <summary>One step of work.</summary>
    /// <param name="share">Where it touches the lock, from root to tip.</param>
    /// <param name="way">How it has moved since the step before.</param>
    protected abstract void Work(HairLock strand, float share, Vector2 way);

    /// <summary>Enough is done: the rest follows by itself.</summary>
    protected virtual void Complete()
    {
    }

    public void OfferTouches(List<RobotTouch> touches)
    {
        List<Vector2> path = [OnScreen(Node.WorldPosition)];
        foreach (var strand in Salon.FrontLocks.Where(strand => Needs(strand) && Done(strand) < 1))
        {
            for (var share = 0.3f; share < 1.1f; share += 0.2f)
                path.Add(OnScreen(GripOver(strand.PlaceAt(share))));
        }
        touches.Add(RobotTouch.Trace(path, Node.Path));
    }

    public void Beckon() => wiggling = WiggleSeconds;

    /// <summary>It is needed once more.</summary>
    public void AskForAgain() => IsFinished = false;

    protected override void OnCreated()
    {
        var sprite = Get<SpriteRenderer>()!.Sprite!;
        Tip = Node.Add("Tip", new((TipInDrawing.X - sprite.Size.X / 2) / 100, (sprite.Size.Y / 2 - TipInDrawing.Y) / 100, 0));
        Home = Node.Parent!.Add("Home", Node.Position);
        Node.Add(new BoxCollider { Size = sprite.WorldSize });
        Tool = Node.Add(new DraggableObject { Tip = Tip, ReturnToStartPosition = false });
        shadow = Node.Add("Shadow");
        shadow.Add(new SpriteRenderer { Sprite = sprite, Order = Salon.Tool - 1, Color = Color.Hex("#5A2A66").WithAlpha(0.2f) });
        if (Jet is { } jet)
        {
            Sprite drawing = jet.Drawing;
            inHand = Tip.Add("Jet");
            inHand.Add(new SpriteRenderer { Sprite = drawing with { Pivot = new(jet.Joint.X / drawing.Size.X, 1 - jet.Joint.Y / drawing.Size.Y) }, Order = Salon.Tool - 1 });
        }
        restAngle = Node.Angle;
        Node.Scale = new(OnTowel);
        Show(false);
        Tool.OnDragStarted += () =>
        {
            latestTip = default;
            Show(true);
            Taken?.Invoke(this);
        };
        Tool.OnDragEnded += () => Show(false);
    }

    protected override void OnDisabled() => Hear(false);

    protected override void OnStep()
    {
        Hold();
        if (Tool.IsDragging)
            WorkAtTip();
        else
            Node.WorldPosition += (Home.WorldPosition - Node.WorldPosition) * MathF.Min(1, FliesHome * Time.Delta);
        untilSilence -= Time.Delta;
        Hear(Tool.IsDragging && SoundLasts && (Hums || untilSilence > 0));
    }

    /// <param name="isHeld">Then it casts a shadow on all that lies below.</param>
    protected virtual void Show(bool isHeld)
    {
        shadow.Active = isHeld;
        if (inHand != null)
            inHand.Active = isHeld;
    }

    // Where its middle is when its tip is there.
    private Vector3 GripOver(Vector3 place)
    {
        var tip = Tip.Position.XY() * InHand * new Vector2(Facing(place.X), 1);
        return place - Vector2.Transform(tip, Matrix3x2.CreateRotation(AngleInHand(place.X) * Maths.DegreesToRadians)).WithZ(0);
    }

    private Vector2 OnScreen(Vector3 place) => Session.MainCamera!.WorldToScreen(place);

    private void Hold()
    {
        grown += ((Tool.IsDragging ? 1 : 0) - grown) * MathF.Min(1, 14 * Time.Delta);
        var place = Node.WorldPosition;
        facing += (Maths.Lerp(1, Facing(place.X), grown) - facing) * MathF.Min(1, 14 * Time.Delta);
        var size = Maths.Lerp(OnTowel, InHand, grown);
        Node.Scale = new(size * facing, size, 1);
        lean += (Math.Clamp((latestX - place.X) * 90, -12, 12) - lean) * 0.2f;
        latestX = place.X;
        wiggling = MathF.Max(0, wiggling - Time.Delta);
        shadow.WorldPosition = place + new Vector3(0.26f, -0.4f, 0) * grown;
        var wiggle = 8 * MathF.Sin(wiggling / WiggleSeconds * MathF.Tau * 2) * (1 - grown);
        Node.Angle = Maths.Lerp(restAngle, AngleInHand(place.X) + lean, grown) + wiggle;
    }

    private void WorkAtTip()
    {
        var place = Vector3.Lerp(Tip.WorldPosition, Node.WorldPosition, Aim);
        var way = latestTip == default ? default : (place - latestTip).XY();
        latestTip = place;
        var hasProgressed = false;
        foreach (var strand in Salon.FrontLocks)
        {
            var (share, distance) = strand.Nearest(place);
            if (distance > Reach)
                continue;
            if (way != default)
                untilSilence = HeardFor;
            var before = Done(strand);
            Work(strand, share, way);
            hasProgressed |= Done(strand) > before;
        }
        if (!hasProgressed)
            return;
        Progressed?.Invoke(this);
        if (IsFinished || Salon.FrontLocks.Where(Needs).Average(Done) < Enough)
            return;
        IsFinished = true;
        Complete();
        Finished?.Invoke(this);
    }

    private void Hear(bool isWorking)
    {
        if (isWorking == isHeard)
            return;
        isHeard = isWorking;
        if (isWorking)
            Sound.PlayLooped();
        else
            Sound.Stop();
    }
}
