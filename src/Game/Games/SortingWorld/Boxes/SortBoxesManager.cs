/*
 * Creates the boxes of one part, lays them out as a centred row and moves them in or out together.
 * Add sets each box's TargetPosition before handing out the manager, because SortBox.Show drops
 * the box to that place.
 */
namespace Activities.SortingWorld;

/// <summary>The row of boxes of one part.</summary>
public sealed class SortBoxesManager : Component
{
    private const float BoxSpacing = 0.25f;
    private const float YPosition = -5.22f;

    public required IReadOnlyList<SortBox> Boxes { get; init; }

    /// <param name="attributes">What each takes.</param>
    public static SortBoxesManager Add(Node part, IReadOnlyList<SortAttributes> attributes)
    {
        var manager = part.Add(new SortBoxesManager { Boxes = [.. attributes.Select(box => SortBox.Add(part, box, SortSizesDataset.Boxes.GetScaleMultiplier(box.Size)))] });
        manager.CalculateBoxesTargetPositions();
        return manager;
    }

    public void ShowBoxes(Action onAllBoxesShown) => ForAll(static (box, onShown) => box.Show(onShown), onAllBoxesShown);

    public void HideBoxes(Action onAllBoxesHidden) => ForAll(static (box, onHidden) => box.Hide(onHidden), onAllBoxesHidden);

    public void RevealAllLabels()
    {
        foreach (var box in Boxes)
            box.RevealLabel();
    }

    private void ForAll(Action<SortBox, Action> move, Action onAllDone)
    {
        // Shared by the callbacks of all boxes, so only the last to finish calls onAllDone.
        // Comparing with the full count also works when a box that is already in place reports at
        // once, before the next has started. It takes at least one box to get the call.
        var doneCount = 0;
        foreach (var box in Boxes)
        {
            move(box, () =>
            {
                if (++doneCount == Boxes.Count)
                    onAllDone();
            });
        }
    }

    private void CalculateBoxesTargetPositions()
    {
        // Starts at the left edge of the centred row. Two boxes 2.736 wide take 5.722 with their
        // gap, so x begins at -2.861 and their middles come to -1.493 and 1.493.
        var x = -(Boxes.Sum(static box => box.SizeX) + BoxSpacing * (Boxes.Count - 1)) / 2;
        foreach (var box in Boxes)
        {
            box.TargetPosition = new(x + box.SizeX / 2, YPosition, 0);
            x += box.SizeX + BoxSpacing;
        }
    }
}
