/*
 * Shows a wish as slots in a cloud. Initialize takes over the pieces, spawns the slots, spreads
 * them over one or two rows and picks the cloud's size; Show then lets the bubble grow and the
 * slots appear one after another. SetItemAsAdded marks what has been put on the plate, and
 * ResetAndHide plays the way back and destroys the slots, which leaves the list empty for the next
 * Initialize. Up to six pieces get a slot each, more are gathered into one slot for each food.
 */
namespace Activities.DozoViZeza;

/// <summary>The guest's thought: a picture for each piece, or for each food with its amount where there are many.</summary>
public sealed class WishBubble : Component
{
    private const int MaxSingleItems = 6;
    private const int MaxSlotsOneRowDisplay = 3;
    private const int MaxRowsCount = 2;
    private const int MaxAmountsInOneRow = 2; // there is room for the number beside each food
    private const float RowStep = 146;
    private const float SlotsAppearDelay = 0.15f;
    private const float SlotsHideDelay = 0.02f;
    private const float BubbleAppearDuration = 0.4f;
    private const float BubbleDisappearDuration = 0.4f;

    private readonly List<ItemSlotBase> spawnedSlots = [];
    private IReadOnlyList<Food> totalItems = [];
    private bool isShowing;
    private Tween animationSequence;

    public static Sprite[] Pictures => [Art.Ui.Thought3, Art.Ui.Thought6];

    public required UiImage Cloud { get; init; }

    private bool CanSingleItemsFitInBubble => totalItems.Count <= MaxSingleItems;

    /// <summary>
    /// Six pieces of two foods make six slots, but seven pieces of two foods make only two.
    /// </summary>
    private int SlotsCount => CanSingleItemsFitInBubble ? totalItems.Count : totalItems.Distinct().Count();

    private bool CanFitToOneRow => SlotsCount <= (CanSingleItemsFitInBubble ? MaxSlotsOneRowDisplay : MaxAmountsInOneRow);

    /// <summary>
    /// Wish.Draw asks this before it settles on a number of foods: 10 pieces of 4 foods fit as two
    /// rows of two amounts, 7 pieces of 5 foods don't.
    /// </summary>
    public static bool HasRoomFor(int pieces, int kinds) => pieces <= MaxSingleItems || kinds <= MaxRowsCount * MaxAmountsInOneRow;

    public static WishBubble Add(Node scene)
    {
        var node = scene.AddCanvas("Wish", order: 4).AddUi("Bubble", Vector2.Zero, at: new(600, 215));
        node.AddUi("Dots", new(112 * 0.8f, 132 * 0.8f), at: new(-296, -163)).Add(new UiImage { Sprite = Art.Ui.ThoughtDots, CatchesTouches = false });
        node.Scale = Vector3.Zero;
        return node.Add(new WishBubble { Cloud = node.AddUi("Cloud", default).Add(new UiImage { Sprite = Art.Ui.Thought3, CatchesTouches = false }) });
    }

    /// <summary>
    /// The slots of the wish before must be gone by now, or the new ones would be mixed with them
    /// and the old ones moved once more.
    /// </summary>
    public void Initialize(Wish wish)
    {
        totalItems = wish.Pieces;
        SetupLayout();
    }

    /// <param name="onAppearCompleted">All that is wished for is seen.</param>
    public void Show(Action onAppearCompleted)
    {
        isShowing = true;
        Motion.Sequence(
        [
            Node.ScaleTo(1, BubbleAppearDuration, Ease.OutBack),
            .. spawnedSlots.SelectMany(static slot => (Motion[])[Motion.Call(slot.Show), Motion.Pause(SlotsAppearDelay)]),
        ]).Play(ref animationSequence, onAppearCompleted);
    }

    /// <summary>Calls back at once if there is nothing to hide.</summary>
    public void ResetAndHide(Action? onHideCompleted = null)
    {
        if (!isShowing)
        {
            onHideCompleted?.Invoke();
            return;
        }
        // Set before the motion starts, so a second call during the hiding calls back at once and
        // doesn't begin it anew.
        isShowing = false;
        Motion.Sequence(
        [
            .. spawnedSlots.SelectMany(static slot => (Motion[])[Motion.Call(slot.Hide), Motion.Pause(SlotsHideDelay)]),
            Node.ScaleTo(0, BubbleDisappearDuration, Ease.InBack),
        ]).Play(ref animationSequence, () =>
        {
            // Only now that the bubble has shrunk to nothing, since the slots take part in the
            // motion until then.
            DestroySlots();
            onHideCompleted?.Invoke();
        });
    }

    /// <summary>
    /// Where each piece has its own picture, the first one of this food that isn't done is taken,
    /// so equal pieces are marked one by one. If none is left, nothing happens.
    /// </summary>
    public void SetItemAsAdded(Food food) => spawnedSlots.Find(slot => slot.Food == food && !slot.IsDone)?.RemoveIngredientData();

    private void SetupLayout()
    {
        SpawnSlots();
        SetLayoutConstraint();
        ResizeBubble();
    }

    private void SpawnSlots()
    {
        var size = !CanSingleItemsFitInBubble ? 150 : !CanFitToOneRow ? 140 : SlotsCount == 1 ? 220 : 164;
        foreach (var food in totalItems)
        {
            // Single pictures never look for an earlier slot; amounts do, so that each further
            // piece of a food goes to the slot it already has.
            var slot = CanSingleItemsFitInBubble ? null : spawnedSlots.Find(other => other.Food == food);
            if (slot == null)
            {
                slot = CanSingleItemsFitInBubble ? ItemSlotSingle.Add(Cloud.Node, $"{food.Name}", size) : ItemSlotMultiple.Add(Cloud.Node, $"{food.Name}", size);
                spawnedSlots.Add(slot);
            }
            slot.SetIngredientData(food);
        }
    }

    /// <summary>One row as long as there is room.</summary>
    private void SetLayoutConstraint()
    {
        var step = !CanSingleItemsFitInBubble ? 276 : CanFitToOneRow ? 188 : 164;
        var rows = CanFitToOneRow ? 1 : MaxRowsCount;
        // Rounded up, so the upper row is the fuller one: 5 slots in 2 rows give (5 + 1) / 2 = 3
        // columns.
        var columns = (spawnedSlots.Count + rows - 1) / rows;
        for (var i = 0; i < spawnedSlots.Count; i++)
        {
            var (row, column) = Math.DivRem(i, columns);
            // The last row takes what is left, 5 - 3 = 2, and is centred by its own length: with a
            // step of 164 its slots lie at -82 and 82, those of the row above at -164, 0 and 164.
            var inRow = row == rows - 1 ? spawnedSlots.Count - columns * (rows - 1) : columns;
            spawnedSlots[i].Node.Rect!.Offset += new Vector2((column - (inRow - 1) / 2f) * step, ((rows - 1) / 2f - row) * RowStep);
        }
    }

    private void ResizeBubble()
    {
        Cloud.Sprite = CanFitToOneRow ? Art.Ui.Thought3 : Art.Ui.Thought6;
        Cloud.Node.Rect!.SizeDelta = new(630, CanFitToOneRow ? 296 : 442);
    }

    private void DestroySlots()
    {
        foreach (var slot in spawnedSlots)
            slot.Node.Destroy();
        spawnedSlots.Clear();
    }
}
