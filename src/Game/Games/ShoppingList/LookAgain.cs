/*
 * Compares a wished product with the one brought instead, in a bubble that opens, stays a while
 * and closes by itself. Add builds it at scale zero; Show fills in both pictures, fits the rings
 * to the kind of difference and plays the opening and closing, while Hide closes it early. Show
 * and Hide drive the same scaleTween, from which IsOpen is read. Wish outlasts the closing and is
 * cleared only by Hide.
 */
using Activities.Products;
using static Wumbles.Art.Games.ShoppingList;

namespace Activities.ShoppingList;

/// <summary>The customer's bubble in which two nearly alike things stand side by side, so that one sees what differs.</summary>
public sealed class LookAgain : Component
{
    private const float ShowSeconds = 0.25f;
    private const float SeenSeconds = 2.2f;
    private const float PictureSize = 220;
    private const float SideSize = 244;
    private const float SideY = 6;
    private const float TickSize = 88;

    /// <summary>Their labels tell them apart; all others differ as a whole. Several cartons of milk have the same drop.</summary>
    private static readonly string[] labelled = ["Jam", "Juice", "Soda Can", "Yogurt"];

    private Tween scaleTween;

    /// <summary>
    /// True also while it shrinks, since one tween covers opening, pause and closing: 0.25 + 2.2 +
    /// 0.25 = 2.7 seconds from Show.
    /// </summary>
    public bool IsOpen => scaleTween.IsRunning;

    /// <summary>Of which it spoke last, until something right is found.</summary>
    public StoreItemType Wish { get; private set; }

    public required UiImage Wished { get; init; }

    public required UiImage Brought { get; init; }

    public required IReadOnlyList<Node> Rings { get; init; }

    public static LookAgain Add(Node scene)
    {
        // The pivot lies below the bubble: 0.15 * 600 - 300 = -210 and -0.22 * 300 - 150 = -216
        // from its middle, which is the tail's tip. So it grows out of the tail, and Show can
        // place it by that tip.
        var node = scene.AddCanvas("LookAgain", order: 6, showsSurroundings: true).AddUi("Bubble", new(600, 300), anchor: Vector2.Zero, pivot: new(0.15f, -0.22f));
        node.AddUiFill("Paper").Add(new UiImage { Sprite = Art.Ui.SpeechBubble, CatchesTouches = false });
        node.AddUi("Tail", new(84, 90), at: new(-210, -170)).Add(new UiImage { Sprite = Art.Ui.SpeechTail, CatchesTouches = false });
        var rings = new List<Node>();
        UiImage AddSide(string name, float x, Color ground)
        {
            node.AddUi(name, new(SideSize), at: new(x, SideY)).Add(new UiImage { Color = ground, Radius = SideSize / 2, CatchesTouches = false });
            var picture = node.AddUi("Picture", new(PictureSize), at: new(x, SideY)).Add(new UiImage { KeepsProportions = true, CatchesTouches = false });
            var ring = node.AddUi("Ring", default, at: new(x, SideY));
            ring.Add(new UiImage { Sprite = LookRing, CatchesTouches = false });
            rings.Add(ring);
            return picture;
        }
        var result = new LookAgain { Wished = AddSide("Wished", -138, Color.Hex("#D9F2CF")), Brought = AddSide("Brought", 138, Color.Hex("#FFDFD9")), Rings = rings };
        node.AddUi("Tick", new(TickSize), at: new(-50, -74)).Add(new UiImage { Sprite = Art.Ui.Tick, CatchesTouches = false }); // at the wished one
        node.Scale = Vector3.Zero;
        return node.Add(result);
    }

    /// <param name="at">Its tail's end, on the screen.</param>
    public void Show(StoreItemData wished, StoreItemData brought, Vector2 at)
    {
        Node.Rect!.Offset = at;
        Wish = wished.Type;
        (Wished.Sprite, Brought.Sprite) = (wished.Picture, brought.Picture);
        Motion.Sequence(Node.ScaleTo(1, ShowSeconds, Ease.OutBack), Motion.Pause(SeenSeconds), Node.ScaleTo(0, ShowSeconds, Ease.InBack)).Play(ref scaleTween);
        // A label's ring is small and sits on the picture; the other is 262 wide, so it reaches 9
        // beyond the 244 wide side all round.
        var (picture, size, y, swell) = labelled.Contains(wished.Family) ? (LookRing, 128, -20, 0.1f) : (LookRingWhole, 262, SideY, 0.03f);
        foreach (var ring in Rings)
        {
            ring.Get<UiImage>()!.Sprite = picture;
            ring.Rect!.SizeDelta = new(size);
            ring.Rect.Offset = ring.Rect.Offset with { Y = y };
            ring.Scale = new(1 - swell);
            // Four swings of 2.2 / 4 = 0.55 seconds, begun once the bubble is open, fill just the
            // time it is seen; the even count ends them at the smaller size.
            ring.ScaleTo(1 + swell, SeenSeconds / 4, Ease.InOutSine).Play(ShowSeconds, 4, Cycle.Yoyo);
        }
    }

    /// <summary>The right one is found.</summary>
    public void Hide()
    {
        Wish = StoreItemType.None;
        Node.ScaleTo(0, ShowSeconds, Ease.InBack).Play(ref scaleTween);
    }
}
