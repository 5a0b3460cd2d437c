using static Wumbles.Art.Games.Hairdresser;

namespace Zudadezadar.Gameplay.Hairdresser;

/// <summary>Cut wherever they touch a lock. What is cut falls.</summary>
public sealed class Scissors : HairTool
{
    private const float SnipPause = 0.22f;
    private const float LineAt = 0.58f;
    private const float NearLine = 0.2f;
    private const float OpenAngle = 34;
    private const float Sideways = 82; // degrees

    /// <summary>The tips stay outside of this, half as wide as the face between the side locks, on the guest's sheet.</summary>
    private const float FaceWidth = 1.19f;

    /// <summary>But over the forehead they may come in, as far down as this.</summary>
    private const float Forehead = -1.8f;

    private static readonly Vector2 screw = new(200, 306);

    private ScissorsCuttingAnimation blades = null!;
    private (HairLock[] Locks, Node Line)[] lines = [];
    private Node front = null!;
    private Node back = null!;
    private float untilSnip;
    private bool isOverForehead;

    /// <summary>A dotted line on either side, across all hair that is long.</summary>
    public bool ShowsLines { get; set; }

    protected override float Reach => 0.8f;

    // Whatever lies between the blades, and not only at their tips.
    protected override float Aim => 0.35f;

    protected override bool SoundLasts => false;

    public override float Done(HairLock strand) => strand.Length < 1 ? 1 : 0;

    protected override bool Needs(HairLock strand) => strand.Drawing.Layer == HairLayer.Front;

    // They come from outside: no blade points at an eye.
    protected override float AngleInHand(float x) => x < 0 ? -Sideways : Sideways;

    protected override void OnCreated()
    {
        (back, front) = (AddHalf(ScissorsShortBack), AddHalf(ScissorsShortFront));
        blades = Node.Add(new ScissorsCuttingAnimation { FirstPart = back, SecondPart = front, OpenAngle = OpenAngle, AnimationDuration = 0.08f });
        lines = [.. Salon.FrontLocks.Where(Needs).GroupBy(static strand => strand.Drawing.Root.X < Salon.MiddleOfSheet * Sprite.PixelsPerUnit).Select(static side => (side.ToArray(), AddLine(side.First())))];
        base.OnCreated();
        Tool.OnDragMoved += _ => KeepOffTheFace();
    }

    protected override void Show(bool isHeld)
    {
        base.Show(isHeld);
        front.Active = back.Active = isHeld;
        Get<SpriteRenderer>()!.Alpha = isHeld ? 0 : 1;
        if (isHeld)
            blades.PlayOpenScissorsAnimation();
        else
            blades.PlayCloseScissorsAnimation();
    }

    protected override void OnStep()
    {
        untilSnip -= Time.Delta;
        base.OnStep();
        foreach (var (locks, line) in lines)
        {
            var (places, count) = (Vector3.Zero, 0);
            foreach (var strand in locks)
            {
                if (strand.Length > LineAt)
                    (places, count) = (places + strand.PlaceAt(LineAt / strand.Length), count + 1);
            }
            line.Active = ShowsLines && count > 0;
            if (count > 0)
                line.WorldPosition = places / count;
        }
    }

    protected override void OnDisabled()
    {
        base.OnDisabled();
        foreach (var (_, line) in lines)
            line.Active = false;
    }

    // The clipper may have left them nothing to cut.
    protected override bool WorkAt(Vector3 place, Vector2 way) => base.WorkAt(place, way) || (!IsFinished && IsEnough);

    protected override void Work(HairLock strand, float share, Vector2 way)
    {
        var cut = share * strand.Length;
        if (strand.Length > LineAt && MathF.Abs(cut - LineAt) < NearLine)
            cut = LineAt;
        if (untilSnip > 0 || Chosen?.Contains(strand) == false || !Salon.Clippings.Cut(strand, cut))
            return;
        untilSnip = SnipPause;
        Sound.Play();
        blades.PlaySingleCutAnimation();
    }

    // The finger may go on: they wait at its edge.
    private void KeepOffTheFace()
    {
        var arm = Arm(Node.WorldPosition.X);
        var tip = Salon.Head.ToLocal(Node.WorldPosition + arm);
        var side = Node.WorldPosition.X < 0 ? -1 : 1;
        var inwards = FaceWidth - side * (tip.X - Salon.MiddleOfSheet);
        isOverForehead = inwards > 0 && (isOverForehead || tip.Y >= Forehead);
        if (isOverForehead)
            tip = new(tip.X + side * MathF.Max(0, inwards - FaceWidth), MathF.Max(tip.Y, Forehead), tip.Z); // no further than its middle, or the grips would hide the eyes
        else
            tip.X += side * MathF.Max(0, inwards);
        Node.WorldPosition = Salon.Head.ToWorld(tip) - arm;
    }

    private static Node AddLine(HairLock strand)
    {
        var line = strand.Node.Add("Line");
        line.Scale = new(0.3f); // clear of the eyes
        line.Add(new SpriteRenderer { Sprite = CutLine, Order = Salon.OnHair });
        line.ScaleTo(0.32f, 0.6f, Ease.InOutSine).Loop(Cycle.Yoyo);
        return line;
    }

    private Node AddHalf(DrawingName drawing)
    {
        Sprite sprite = drawing;
        var half = Node.Add("Half", new(0, (sprite.Size.Y / 2 - screw.Y) / 100, 0));
        half.Add(new SpriteRenderer { Sprite = sprite with { Pivot = new(0.5f, 1 - screw.Y / sprite.Size.Y) }, Order = Salon.Tool });
        return half;
    }
}
