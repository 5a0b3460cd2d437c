/*
 * Shows BubbleItems one at a time, and a tick after the last. currentItemIndex says which:
 * IsItemShownInBubble compares with the item there, and TryUpdateBubble moves it on, then has
 * TryAnimateNewItem swap the picture. After Add, TryAnimateNewItem must be called once for the
 * first picture, because the image starts empty and at scale zero.
 */
using Activities.Products;

namespace Activities.ShoppingList;

/// <summary>For beginners: one wish after the other.</summary>
public sealed class ShoppingListBubble : Component
{
    private const float ScaleDurationSeconds = 0.3f;
    private const float AppearSeconds = 0.2f;

    private Tween scaleTween;
    private int currentItemIndex;

    public required IReadOnlyList<StoreItemData> BubbleItems { get; init; }

    public required UiImage ItemImage { get; init; }

    public static ShoppingListBubble Add(Node canvas, IReadOnlyList<StoreItemData> items)
    {
        var node = canvas.AddUi("Bubble", new(262, 236), at: new(190, 192), anchor: Vector2.Zero);
        node.Add(new UiImage { Sprite = Art.Ui.SpeechBubble, CatchesTouches = false });
        var tail = node.AddUi("Tail", new(84, 90), at: new(156, 0));
        tail.Add(new UiImage { Sprite = Art.Ui.SpeechTail, CatchesTouches = false });
        (tail.Angle, tail.Scale) = (90, new(-1, 1, 1)); // up to the face
        node.AddUi("Disc", new(194), at: new(0, 12)).Add(new UiImage { Sprite = Art.Ui.ThoughtSlot, CatchesTouches = false });
        var image = node.AddUi("Product", new(160), at: new(0, 12)).Add(new UiImage { KeepsProportions = true, CatchesTouches = false });
        image.Node.Scale = Vector3.Zero;
        node.Scale = Vector3.Zero;
        node.ScaleTo(1, AppearSeconds, Ease.OutQuart).Play(0.5f);
        return node.Add(new ShoppingListBubble { BubbleItems = items, ItemImage = image });
    }

    /// <summary>
    /// Past the last item the answer is no for every type, so the tick accepts nothing.
    /// </summary>
    public bool IsItemShownInBubble(StoreItemType type) => currentItemIndex < BubbleItems.Count && BubbleItems[currentItemIndex].Type == type;

    /// <summary>This wish is fulfilled: here is the next one, or a tick.</summary>
    public void TryUpdateBubble()
    {
        currentItemIndex++;
        TryAnimateNewItem();
    }

    public void TryAnimateNewItem()
    {
        // Chosen now, not in the callback, so the sequence keeps this wish's picture even if the
        // index moves on meanwhile.
        Sprite picture = currentItemIndex < BubbleItems.Count ? BubbleItems[currentItemIndex].Picture : Art.Ui.Tick;
        // The picture changes while its scale is zero, so the swap itself is not seen.
        Motion.Sequence(
            ItemImage.Node.ScaleTo(0, ScaleDurationSeconds, Ease.OutQuart),
            Motion.Call(() => ItemImage.Sprite = picture),
            ItemImage.Node.ScaleTo(1, ScaleDurationSeconds, Ease.OutBack)).Play(ref scaleTween);
    }
}
