using static Wumbles.Art.Games.TeethCleaning;

namespace Activities.TeethCleaning;

/// <summary>The Wumble holds its brush out. Paste comes for as long as the tube is held there, and stays as far as it got.</summary>
public sealed class ToolBrush : Component, IDrawScope
{
    private const float Scale = 1.2f;
    private const float Seconds = 0.9f;
    private const float PasteStart = -1.15f; // from the brush's tip, in its units
    private const float PasteEnd = 1.1f;
    private const float SpoutHeight = 1.2f;

    private static readonly Vector3 home = new(-4.9f, -1.8f, 0); // so low that the arm comes from outside a 4:3 window, too
    private static readonly Vector3 handle = new(4.96f, -0.96f, 0);
    private static readonly Vector3 bristles = new(0, -0.1f, 0);

    private Node strand = null!;
    private Node tube = null!;
    private PoursWhileHeld pouring = null!;
    private AudioObject? squeezing;

    /// <summary>Where the tube is to be held.</summary>
    public required Node Bristles { get; init; }

    public required ToolBase Brush { get; init; }

    public bool IsFull => pouring.IsEmpty;

    /// <summary>For the scene, as it comes only later.</summary>
    public static IEnumerable<Sprite> Pictures(Drawings drawings, string fur) =>
        [Held(fur), ToothbrushPaste, PasteStrand, .. drawings.Groups(Paw(fur)).Select(group => drawings.Part(Paw(fur), group))];

    /// <param name="fur">The colour of the paw.</param>
    public static ToolBrush Add(Node mouth, string fur, ToolBase paste)
    {
        var brush = ToolBase.Add(mouth, Held(fur), new(860, 340), new(144, 100), Scale, 0, home);
        brush.IsHeldOut = true;
        var paw = brush.Node.Add("Paw", handle);
        paw.Scale = new(0.92f / Scale);
        AddPiece("palm", ToolBase.Order - 1, 15);
        AddPiece("fingers", ToolBase.Order + 3, 7);

        var goal = brush.Node.Add("Bristles", bristles);
        goal.Add(new BoxCollider { Size = new(3.2f, 2.2f), CatchesTouches = false }); // and some room around
        var layer = brush.Picture.Add("Paste");
        layer.Add(new TreeRenderer { Order = ToolBase.Order + 1 });
        layer.Add("Picture").Add(new SpriteRenderer { Sprite = ToothbrushPaste });
        var result = layer.Add(new ToolBrush { Bristles = goal, Brush = brush, tube = paste.Picture, strand = brush.Node.Add("Strand") });
        result.strand.Add("Picture", new(0, -0.45f, 0)).Add(new SpriteRenderer { Sprite = PasteStrand, Order = ToolBase.Order + 2 });
        result.strand.Active = false;
        paste.Picture.Get<SpriteRenderer>()!.Order = ToolBase.Order + 5;
        result.pouring = paste.Node.Add(new PoursWhileHeld
        {
            Thing = paste,
            Goal = goal.Get<Collider>()!,
            Picture = paste.Picture,
            Spout = -paste.Picture.Position.XY(),
            TippedAngle = 35,
            Seconds = Seconds,
        });
        result.pouring.Changed += result.Squeeze;
        result.pouring.Poured += _ => result.MoveSpout();
        result.MoveSpout();
        return result;

        void AddPiece(string group, int order, float angle)
        {
            var piece = paw.AddParts(Paw(fur), order, group).Part(group);
            (piece.Position, piece.Angle) = (default, angle); // both turn about the handle
        }
    }

    /// <summary>Only as much of the paste is seen as has come out.</summary>
    void IDrawScope.BeginDraw(DrawList list)
    {
        var end = PasteNow - Brush.Picture.Position.X;
        list.PushClip(new Rect(end - 9, -3, 9, 6).Transform(Node.WorldMatrix * list.View));
    }

    void IDrawScope.EndDraw(DrawList list) => list.PopClip();

    protected override void OnDisabled() => squeezing?.StopSound();

    // A violet one would melt into a violet paw.
    public static DrawingName Held(string fur) => fur == "plum" ? ToothbrushLagoon : Toothbrush;

    private static DrawingName Paw(string fur) => new($"games/TeethCleaning/paw-hold-{fur}");

    private float PasteNow => Maths.Lerp(PasteStart, PasteEnd, pouring.Share);

    private void MoveSpout()
    {
        pouring.Above = (new Vector2(PasteNow, SpoutHeight) - bristles.XY()) * Scale;
        strand.Position = new(PasteNow, SpoutHeight, 0);
    }

    private void Squeeze(bool isFlowing)
    {
        strand.Active = isFlowing;
        tube.ScaleTo(new Vector3(isFlowing ? 0.94f : 1, 1, 1), 0.15f, Ease.OutSine).Play();
        squeezing?.StopSound(0.1f);
        squeezing = isFlowing ? TeethSounds.Play("PasteSqueeze", loop: true) : null;
    }
}
