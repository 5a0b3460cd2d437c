namespace MVC_PortraitNavigation.Base;

/// <summary>
/// Cards for grown-ups are built upright. This gives their pieces second places for a screen that lies. They move while the
/// card is open, so that what was typed stays when the window is pulled wider.
/// </summary>
public sealed class LyingLayout : FollowsWindow
{
    /// <summary>What the drawings of papers, rows and fields keep free around them.</summary>
    private const float Room = 8;

    private readonly List<Piece> pieces = [];
    private readonly List<(Node Node, bool WhenLying)> halves = [];
    private readonly List<Action<bool>> changes = [];

    /// <summary>The lying screen's upper edge, or its lower one, when the window is higher than that.</summary>
    private enum Edge
    {
        None = 0,
        Upper = 1,
        Lower = -1,
        Both = 2,
    }

    private readonly record struct Place(Vector2? Offset, Vector2 Size, Vector3 Scale, float TextSize, TextAlign Align);

    private readonly record struct Piece(Node Node, Label? Label, Place Upright, Place Lying, Edge Edge);

    /// <summary>On: pieces go up, down or grow where the window is higher than the screen, as lists like it. Off: all stays in the middle.</summary>
    public bool GrowsWithWindow { get; set; }

    /// <param name="card">It, or one around it, gets the layout.</param>
    public static LyingLayout Of(Node card) => card.GetAbove<LyingLayout>() ?? card.Add(new LyingLayout());

    /// <summary>For a piece that lies in the middle of the screen's own frame.</summary>
    /// <param name="left">Of what is seen, on the drawing board: from the upper left corner of 1920 x 1080.</param>
    /// <param name="lip">How thick it is below, for what has <see cref="Room"/> around it. Null for all else.</param>
    public LyingLayout Put(Node node, float left, float top, float width, float height, float? text = null, float? lip = null, TextAlign? align = null)
    {
        if (lip is { } thickness)
            (left, top, width, height) = (left - Room, top - Room, width + 2 * Room, height + 2 * Room + thickness);
        var pivot = node.Rect!.Pivot;
        return Set(node, new(left + width * pivot.X - 960, 540 - top - height * (1 - pivot.Y)), new(width, height), text, align);
    }

    /// <summary>The same for a thick button. Its drawing keeps nothing free.</summary>
    /// <param name="height">Of its face.</param>
    public LyingLayout PutPlate(Node button, float left, float top, float width, float height, float? text = null) =>
        Put(button, left, top, width, height + PlateButtons.LipHeight, text);

    /// <summary>For a piece of a piece.</summary>
    /// <param name="offset">From where it hangs.</param>
    /// <param name="size">Null leaves it.</param>
    public LyingLayout Set(Node node, Vector2 offset, Vector2? size = null, float? text = null, TextAlign? align = null, float scale = 1)
    {
        var label = text == null && align == null ? null : node.GetBelow<Label>(inactiveToo: true);
        var upright = new Place(node.Rect!.Offset, node.Rect.SizeDelta, node.Scale, label?.Size ?? 0, label?.Align ?? default);
        var lying = new Place(offset, size ?? upright.Size, node.Scale * scale, text ?? upright.TextSize, align ?? upright.Align);
        pieces.Add(new(node, label, upright, lying, Edge.None));
        return this;
    }

    /// <summary>For a piece of a list, which puts it where it belongs.</summary>
    public LyingLayout Resize(Node node, Vector2 size)
    {
        pieces.Add(new(node, null, new(null, node.Rect!.SizeDelta, node.Scale, 0, default), new(null, size, node.Scale, 0, default), Edge.None));
        return this;
    }

    /// <summary>For all that has to change with the screen in a way of its own.</summary>
    /// <param name="change">Told whether it lies, after all pieces have moved.</param>
    public LyingLayout Do(Action<bool> change)
    {
        changes.Add(change);
        return this;
    }

    /// <summary>The last piece keeps its distance from the window's upper edge.</summary>
    public LyingLayout AtTop() => Follow(Edge.Upper);

    public LyingLayout AtBottom() => Follow(Edge.Lower);

    /// <summary>So does the last piece.</summary>
    public LyingLayout Scaled(float share)
    {
        var piece = pieces[^1];
        pieces[^1] = piece with { Lying = piece.Lying with { Scale = piece.Upright.Scale * share } };
        return this;
    }

    /// <summary>The last piece grows with the window, up and down.</summary>
    public LyingLayout Growing() => Follow(Edge.Both);

    /// <summary>Seen only on one of the two screens.</summary>
    public LyingLayout Show(Node node, bool whenLying)
    {
        halves.Add((node, whenLying));
        return this;
    }

    /// <summary>For when something else has changed on which a piece's place depends.</summary>
    public void Rearrange() => Fit();

    protected override void Fit()
    {
        var isLying = !Session.Screen.IsPortrait;
        foreach (var (node, whenLying) in halves)
            node.Active = isLying == whenLying;
        var room = isLying && GrowsWithWindow ? Session.Screen.Margin.Y : 0;
        foreach (var piece in pieces)
        {
            var place = isLying ? piece.Lying : piece.Upright;
            piece.Node.Rect!.SizeDelta = place.Size + new Vector2(0, piece.Edge == Edge.Both ? 2 * room : 0);
            if (place.Offset is { } offset)
                piece.Node.Rect.Offset = offset + new Vector2(0, piece.Edge is Edge.Upper or Edge.Lower ? room * (int)piece.Edge : 0);
            piece.Node.Scale = place.Scale;
            if (piece.Label is { } label)
                (label.Size, label.MinSize, label.Align) = (place.TextSize, label.MinSize is { } ? place.TextSize / 2 : null, place.Align);
        }
        foreach (var change in changes)
            change(isLying);
    }

    private LyingLayout Follow(Edge edge)
    {
        pieces[^1] = pieces[^1] with { Edge = edge };
        return this;
    }
}
