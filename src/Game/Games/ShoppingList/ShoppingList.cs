/*
 * Draws up the wishes, shows them and counts what is found. Add picks random products from the
 * shelves into entries, then shows a bubble for beginners or else a panel of rows; whether bubble
 * is null tells the two apart from then on. TryMarkItemInShoppingList fulfils a wish: it lowers
 * the count, updates the display and raises progress, then completion once itemsAdded reaches the
 * total. With the panel, rows and entries share their indices.
 */
using Activities.Products;

namespace Activities.ShoppingList;

/// <summary>What the customer wants: one wish at a time in a bubble, or all of it on a list, which can be folded away.</summary>
public sealed class ShoppingList : Component
{
    private const float CardStep = 220;
    private const float Border = 24;
    private const float Height = 280;
    private const float Scale = 0.9f;
    private const float WidestPanel = 942; // beside the cart
    private const float FirstRowSeconds = 0.5f;
    private const float AnimateRowsDelay = 0.05f;

    private readonly List<(StoreItemData Item, int Wanted)> entries = [];
    private readonly List<ShoppingListRow> rows = [];
    private ShoppingListBubble? bubble;
    private ListPanel? panel;
    private bool isExpanded = true;
    private int itemsNeededForCompletion;
    private int itemsAdded;

    public event Action<float>? OnShoppingListProgressUpdated;

    public event Action? OnShoppingListCompleted;

    /// <param name="frame">Its lower edge is the window's.</param>
    /// <param name="onShelves">How many there are of each: nobody is asked for more.</param>
    public static ShoppingList Add(Node frame, ShoppingListDifficultyData level, IReadOnlyDictionary<StoreItemData, int> onShelves)
    {
        var list = frame.Add(new ShoppingList());
        list.TryGenerateShoppingList(level, onShelves);
        list.DisplayShoppingInformation(level.DifficultyRating);
        return list;
    }

    public bool IsWanted(StoreItemType type)
    {
        // In the bubble only the wish now shown counts, though later ones are still open in
        // entries.
        if (bubble != null)
            return bubble.IsItemShownInBubble(type);
        foreach (var (item, wanted) in entries)
        {
            if (item.Type == type && wanted > 0)
                return true;
        }
        return false;
    }

    /// <summary>On the list one sees whether it is there.</summary>
    public void ShowHeld(StoreItemType held)
    {
        for (var row = 0; row < rows.Count; row++)
            rows[row].Frame.Alpha = entries[row].Item.Type == held ? 1 : 0;
    }

    /// <returns>Whether it is wanted; otherwise nothing happens.</returns>
    public bool TryMarkItemInShoppingList(StoreItemType type, Action onItemFound)
    {
        if (!IsWanted(type))
            return false;
        // Called before the counts change, so the caller hears of the find before progress or
        // completion is raised.
        onItemFound();
        var index = entries.FindIndex(entry => entry.Item.Type == type);
        var (item, wanted) = entries[index];
        entries[index] = (item, wanted - 1);
        // The bubble moves on with each find, whatever count is left, which fits because a
        // beginner's wish is for one only.
        bubble?.TryUpdateBubble();
        if (bubble == null)
            rows[index].UpdateItemsProgressVisuals(wanted - 1);
        itemsAdded++;
        NotifyShoppingListProgress();
        // Raised before this method returns, so its listeners run ahead of what the caller does
        // with the result.
        if (itemsAdded == itemsNeededForCompletion)
            OnShoppingListCompleted?.Invoke();
        return true;
    }

    /// <summary>
    /// The cast comes before the division: 2 of 5 gives 0.4, not 0.
    /// </summary>
    public void NotifyShoppingListProgress() => OnShoppingListProgressUpdated?.Invoke((float)itemsAdded / itemsNeededForCompletion);

    private void TryGenerateShoppingList(ShoppingListDifficultyData level, IReadOnlyDictionary<StoreItemData, int> onShelves)
    {
        // One number for the whole list. The upper bound is exclusive, hence the + 1; a product
        // with fewer on the shelves is asked for only that often.
        var ofEach = Session.Random.Next(1, level.ItemsNeededMax + 1);
        foreach (var (item, count) in onShelves.Shuffled().Take(level.ShoppingListLength))
            entries.Add((item, Math.Min(ofEach, count)));
        itemsNeededForCompletion = entries.Sum(static entry => entry.Wanted);
    }

    private void DisplayShoppingInformation(DifficultyRating rating)
    {
        if (rating <= DifficultyRating.Beginner)
        {
            bubble = ShoppingListBubble.Add(Node, [.. entries.Select(static entry => entry.Item)]);
            bubble.TryAnimateNewItem();
            return;
        }
        var width = CardStep * entries.Count + 2 * Border;
        // Five entries are 5 * 220 + 48 = 1148 wide and shrink to 942 / 1148, about 0.82; four are
        // 928 wide and keep 0.9.
        panel = ListPanel.Add(Node, new(width, Height), MathF.Min(Scale, WidestPanel / width), OnExpandListButtonClick);
        for (var i = 0; i < entries.Count; i++)
        {
            rows.Add(ShoppingListRow.Add(panel.Node, new(Border + (i + 0.5f) * CardStep, -34 - ShoppingListRow.CardSize.Y / 2), entries[i].Item.Picture, entries[i].Wanted));
            rows[i].AnimateRow(FirstRowSeconds + i * AnimateRowsDelay);
        }
        panel.Slide(isUp: true);
    }

    private void OnExpandListButtonClick()
    {
        Session.Input.IgnoreSecondTap();
        isExpanded = !isExpanded;
        panel!.Slide(isExpanded);
    }
}
