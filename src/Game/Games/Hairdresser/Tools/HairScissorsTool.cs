/*
 * Cuts front locks close to the blades, with a pause after each snip. The inherited WorkAt calls
 * Work for each lock in reach; Work picks the spot, has the bone there cut, and then starts the
 * pause and raises OnCutted. SetBonesToCut narrows this to the locks of the named bones by filling
 * Chosen. Apart from that, OnStep keeps a guide line on each side of the head level with the hair
 * that is still long.
 */
using static Wumbles.Art.Games.Hairdresser;

namespace Zudadezadar.Gameplay.Hairdresser;

/// <summary>Cut wherever they touch a lock. What is cut falls.</summary>
public sealed class HairScissorsTool : HairTool, ICutter
{
    private const float SnipPause = 0.22f;
    private const float LineAt = 0.58f;
    private const float NearLine = 0.2f;
    private const float OpenAngle = 34;
    private const float Sideways = 82; // degrees

    private static readonly Vector2 screw = new(200, 306);

    private (HairLock[] Locks, Node Line)[] lines = [];
    private Node front = null!;
    private Node back = null!;
    private float untilSnip;

    /// <summary>Set by a story: all other hair is left alone.</summary>
    public IReadOnlyList<HairStripBone> BonesToCut { get; private set; } = [];

    public event Action? OnCutted;

    /// <summary>A dotted line on either side, across all hair that is long.</summary>
    public bool ShowsLines { get; set; }

    protected override float Reach => 0.8f;

    // Whatever lies between the blades, and not only at their tips.
    protected override float Aim => 0.35f;

    protected override bool SoundLasts => false;

    public void SetBonesToCut(IReadOnlyList<HairStripBone> bones)
    {
        BonesToCut = bones;
        // Several bones may belong to one lock, which should count only once. An empty list leaves
        // Chosen empty rather than null, and then Work cuts nothing.
        Chosen = [.. bones.Select(static bone => bone.Strip).Distinct()];
    }

    public override float Done(HairLock strand)
    {
        for (var i = 0; i < BonesToCut.Count; i++)
        {
            // A named bone that is still uncut keeps its lock undone, however short it is. Without
            // one, any length below 1 counts as done.
            if (BonesToCut[i].Strip == strand && !BonesToCut[i].IsCutted)
                return 0;
        }
        return strand.Length < 1 ? 1 : 0;
    }

    protected override bool Needs(HairLock strand) => strand.Drawing.Layer == HairLayer.Front;

    // They come from outside: no blade points at an eye.
    protected override float AngleInHand => Sideways * Side;

    protected override HeldByTip HoldBy() => new KeepsOffTheFace { Tool = this };

    protected override void OnCreated()
    {
        (back, front) = (AddHalf(ScissorsShortBack), AddHalf(ScissorsShortFront));
        // Groups the locks by whether their root lies left of the middle, which is multiplied by
        // PixelsPerUnit to match the unit of Root. Each group gets one line, hung on its first
        // lock.
        lines = [.. Salon.FrontLocks.Where(Needs).GroupBy(static strand => strand.Drawing.Root.X < Salon.MiddleOfSheet * Sprite.PixelsPerUnit).Select(static side => (side.ToArray(), AddLine(side.First())))];
        base.OnCreated();
        Node.Add(new ScissorsAnimator
        {
            DraggableObject = Tool,
            Cutter = this,
            CuttingAnimation = Node.Add(new ScissorsCuttingAnimation { FirstPart = back, SecondPart = front, OpenAngle = OpenAngle, AnimationDuration = 0.08f }),
        });
    }

    protected override void Show(bool isHeld)
    {
        base.Show(isHeld);
        front.Active = back.Active = isHeld;
        // The two halves stand in for the closed drawing while held. It is hidden by alpha only,
        // since the halves are children of this node and have to stay active.
        Get<SpriteRenderer>()!.Alpha = isHeld ? 0 : 1;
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
                // LineAt is measured on the uncut lock, but PlaceAt takes a share of what is left:
                // at length 0.8 the line sits at 0.58 / 0.8 = 0.725. Shorter locks drop out of the
                // average, and once none is left the line hides and isn't moved, which also avoids
                // a division by zero.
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
        // The lines hang on the locks and not on this tool, so they have to be hidden one by one.
        foreach (var (_, line) in lines)
            line.Active = false;
    }

    // The clipper may have left them nothing to cut.
    protected override bool WorkAt(Vector3 place, Vector2 way) => base.WorkAt(place, way) || (!IsFinished && IsEnough);

    protected override void Work(HairLock strand, float share, Vector2 way)
    {
        var cut = share * strand.Length;
        // A touch near the line cuts exactly on it: share 0.7 of a lock of length 1 is 0.12 away,
        // so the cut moves to 0.58. Locks that already end at or above the line are cut where they
        // are touched.
        if (strand.Length > LineAt && MathF.Abs(cut - LineAt) < NearLine)
            cut = LineAt;
        // CutBone has to come last, as it does the cutting and the other checks must be able to
        // prevent it. The pause starts only after a cut that worked, so of several locks in reach
        // just one falls per snip.
        if (untilSnip > 0 || Chosen?.Contains(strand) == false || !strand.BoneAt(share).CutBone(cut))
            return;
        untilSnip = SnipPause;
        Sound.Play();
        OnCutted?.Invoke();
    }

    private static Node AddLine(HairLock strand)
    {
        var line = strand.Node.Add("Line");
        line.Scale = new(0.3f); // clear of the eyes
        line.Add(new SpriteRenderer { Sprite = CutLine, Order = Salon.OnHair });
        line.Add(new IdleScaleAnimation { ScaleAmount = new(1.07f), ScaleDuration = 0.6f });
        return line;
    }

    private Node AddHalf(DrawingName drawing)
    {
        Sprite sprite = drawing;
        // Pivot and offset both put the screw at the same spot, so the halves turn around it. For
        // a drawing 400 high, the pivot is 0.235 up from the bottom and the half moves down by
        // 1.06.
        var half = Node.Add("Half", new(0, (sprite.Size.Y / 2 - screw.Y) / 100, 0));
        half.Add(new SpriteRenderer { Sprite = sprite with { Pivot = new(0.5f, 1 - screw.Y / sprite.Size.Y) }, Order = Salon.Tool });
        return half;
    }
}
