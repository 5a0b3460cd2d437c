using static Wumbles.Art.Games.Shared;
using static Wumbles.Art.Games.TeethCleaning;

namespace Activities.TeethCleaning;

/// <summary>The Wumble holds it out until there is paste on it. Then it turns to the teeth, and is the child's.</summary>
public sealed class ToolBrush : ToolBase
{
    private const float FoamDetectMaxDistance = 1.25f; // from the middle of a tooth up to its rim
    private const float SpoutHeight = 1.2f;
    private const float PasteStart = -1.15f; // from the brush's tip, in its units
    private const float PasteEnd = 1.1f;
    private const float TurnSeconds = 0.4f;

    private static readonly Vector2 tipHeldOut = new(144, 100); // in the drawings, as is the next
    private static readonly Vector2 tipAtTeeth = new(110, 184);
    private static readonly Vector3 bristles = new(0, -0.1f, 0);
    private static readonly Vector3 handle = new(4.96f, -0.96f, 0);
    private static readonly (Vector3 At, float Scale)[] foamInBristles = [(new(-1.17f, 0.34f, 0), 0.41f), (new(0.12f, -0.95f, 0), 0.37f), (new(0.82f, 0.77f, 0), 0.3f)];

    private AudioObject? brushing;
    private Tween turnTween;

    public override ToolType ToolType => ToolType.Toothbrush;

    /// <summary>The colour of the paw that holds it.</summary>
    public required string Fur { get; init; }

    /// <summary>Where the tube is to be held, with some room around.</summary>
    public required Collider Bristles { get; init; }

    /// <summary>Paste between the tube and the bristles. It begins where the tube's opening belongs.</summary>
    public required Node Strand { get; init; }

    public required PasteOnBristles PasteOnBristles { get; init; }

    public required Node Paw { get; init; }

    /// <summary>Where the tube's opening belongs, from the middle of the bristles.</summary>
    public Vector2 SpoutOverBristles => (new Vector2(PasteNow, SpoutHeight) - bristles.XY()) * ScaleWhenActive;

    /// <summary>It is in the hand, with all that it needs, and on the teeth.</summary>
    public bool CanTriggerTeethHit => IsActiveInPart && IsReady && IsDragging && IsOnTeeth;

    public event Action? OnPasteApplied;

    /// <summary>In each step of a stroke.</summary>
    public event Action? OnTeethHit;

    private bool IsOnTeeth
    {
        get
        {
            foreach (var (tooth, _, _) in MouthPlaces.Foam)
            {
                if (Reaches(tooth))
                    return true;
            }
            return false;
        }
    }

    private float PasteNow => Maths.Lerp(PasteStart, PasteEnd, PasteOnBristles.Share);

    // A violet one would melt into a violet paw, and lie on a violet cheek.
    private bool IsLagoon => Fur == "plum";

    public static ToolBrush Add(Node room, string fur)
    {
        var picture = AddPicture(room, HeldOut(fur), tipHeldOut);
        var brush = picture.Parent!;
        brush.Add(new LaterPictures { Sprites = [ToothbrushBrushing, ToothbrushBrushingLagoon, ToothbrushBrushingPaste, Foam1] });
        var goal = brush.Add("Bristles", bristles);
        var strand = brush.Add("Strand", new(PasteStart, SpoutHeight, 0));
        strand.Add("Picture", new(0, -0.45f, 0)).Add(new SpriteRenderer { Sprite = PasteStrand, Order = Order + 2 });
        var layer = picture.Add("Paste");
        layer.Add(new TreeRenderer { Order = Order + 1 });
        layer.Add("Picture").Add(new SpriteRenderer { Sprite = ToothbrushPaste });
        var paw = brush.Add("Paw", handle);
        AddPiece("palm", Order - 1, 15);
        AddPiece("fingers", Order + 3, 7);
        strand.Active = paw.Active = layer.Active = false;
        return brush.Add(new ToolBrush
        {
            Picture = picture,
            Tip = brush,
            Fur = fur,
            Bristles = goal.Add(new BoxCollider { Size = new(3.2f, 2.2f), CatchesTouches = false }),
            Strand = strand,
            PasteOnBristles = layer.Add(new PasteOnBristles { Start = PasteStart - picture.Position.X, End = PasteEnd - picture.Position.X }),
            Paw = paw,
            PositionWhenActive = new(-4.9f, -1.8f, 0), // so low that the arm comes from outside a 4:3 window, too
            ScaleWhenActive = 1.2f,
            RotationInRow = -78,
            DragRotationTarget = 6,
        });

        void AddPiece(string group, int order, float angle)
        {
            DrawingName drawing = new($"games/TeethCleaning/paw-hold-{fur}");
            var piece = paw.AddParts(drawing, order, group).Part(group);
            (piece.Position, piece.Angle) = (default, angle); // both turn about the handle
        }
    }

    public static DrawingName HeldOut(string fur) => fur == "plum" ? ToothbrushLagoon : Toothbrush;

    /// <summary>The paw brings it from below.</summary>
    public void HoldOut()
    {
        Paw.Active = true;
        Paw.Scale = new(0.92f / ScaleWhenActive);
        AppearInActivityPart(isActive: false);
    }

    public override void ReceiveInteractionFromTool(float share)
    {
        PasteOnBristles.Share = share;
        Strand.X = PasteNow;
        if (share < 1 || IsReady)
            return;
        IsReady = true;
        ParticlesPlayer.PlayParticlesSimple(Effects.Sparkle, Bristles.Node.WorldPosition);
        OnPasteApplied?.Invoke();
    }

    /// <summary>The paw opens and draws back, and the brush shows its other side.</summary>
    public void TurnToTeeth()
    {
        (PositionWhenActive, RotationWhenActive, ScaleWhenActive) = (new(5.4f, -3.2f, 0), -24, 1.12f); // beside the teeth, or it would hide what is still to do
        Paw.SetParent(Node.Parent!);
        Motion.Together(Paw.Part("fingers").TurnTo(-30, 0.12f, Ease.OutSine), Paw.MoveYTo(Paw.Y - 8, 0.5f, Ease.InSine)).Play(() => Paw.Active = false);
        TeethSounds.Play("Whoosh");
        Motion.Together(
            Node.MoveWorldTo(PositionWhenActive, TurnSeconds, Ease.InOutSine),
            Node.TurnTo(RotationWhenActive, TurnSeconds, Ease.InOutSine),
            Node.ScaleTo(ScaleWhenActive, TurnSeconds, Ease.InOutSine),
            Motion.Sequence(Picture.ScaleTo(new Vector3(1, 0.1f, 1), TurnSeconds / 2, Ease.InSine), Motion.Call(ShowOtherSide), Picture.ScaleTo(1, TurnSeconds / 2, Ease.OutSine))).Play(ref turnTween, () =>
        {
            InitScale = new(ScaleWhenActive);
            CacheInitPosition();
            IsActiveInPart = true;
        });
    }

    /// <summary>What was paste is foam, and stays in the bristles.</summary>
    public void HideToothPasteLayer()
    {
        PasteOnBristles.Node.Active = false;
        foreach (var (at, scale) in foamInBristles)
        {
            var blob = Node.Add("Foam", at);
            blob.Scale = Vector3.Zero;
            blob.Add(new SpriteRenderer { Sprite = Foam1, Order = Order + 2 });
            blob.ScaleTo(scale, 0.35f, Ease.OutBack).Play();
        }
    }

    public bool Reaches(Vector2 tooth) => IsOver(tooth, FoamDetectMaxDistance) || IsFingerOn(tooth);

    protected override Motion Enter()
    {
        Node.WorldPosition = PositionWhenActive + new Vector3(0, -8, 0);
        return Node.MoveWorldTo(PositionWhenActive, 0.4f, Ease.OutQuad); // it mustn't swing so high that one sees where the arm ends
    }

    protected override void EndDragging()
    {
        base.EndDragging();
        StopBrushing();
    }

    protected override void UpdateDraggingState()
    {
        base.UpdateDraggingState();
        if (!CanTriggerTeethHit)
        {
            StopBrushing();
            return;
        }
        brushing ??= TeethSounds.Play("BrushClip", loop: true);
        OnTeethHit?.Invoke();
    }

    private void StopBrushing()
    {
        brushing?.StopSound(0.1f);
        brushing = null;
    }

    private void ShowOtherSide()
    {
        ChangePicture(IsLagoon ? ToothbrushBrushingLagoon : ToothbrushBrushing, tipAtTeeth);
        PasteOnBristles.TurnAway();
    }
}
