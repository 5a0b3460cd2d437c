namespace Activities.SortingWorld;

/// <summary>The row of boxes of one part.</summary>
public sealed class SortBoxesManager : Component
{
    private const float BoxSpacing = 0.25f;
    private const float YPosition = -5.22f;
    private const float CheerSeconds = 0.8f;

    public required IReadOnlyList<SortBox> Boxes { get; init; }

    /// <param name="attributes">What each takes.</param>
    public static SortBoxesManager Add(Node part, IReadOnlyList<SortAttributes> attributes, SortSizesDataset sizes)
    {
        var manager = part.Add(new SortBoxesManager { Boxes = [.. attributes.Select(box => SortBox.Add(part, box, sizes.GetScaleMultiplier(box.Size)))] });
        manager.CalculateBoxesTargetPositions();
        return manager;
    }

    public void ShowBoxes(Action onAllBoxesShown)
    {
        var shownCount = 0;
        foreach (var box in Boxes)
        {
            box.Show(() =>
            {
                if (++shownCount == Boxes.Count)
                    onAllBoxesShown();
            });
        }
    }

    public void RevealAllLabels()
    {
        foreach (var box in Boxes)
            box.RevealLabel();
    }

    /// <summary>All is tidy: they cheer, one after another, until somebody fetches them.</summary>
    public IEnumerator<Wait?> HideBoxes(Func<IEnumerator<Wait?>>? fetch)
    {
        for (var i = 0; i < Boxes.Count; i++)
            Boxes[i].Cheer(i * 0.1f);
        yield return Wait.Seconds(CheerSeconds);
        if (fetch != null)
            yield return Wait.For(fetch());
    }

    private void CalculateBoxesTargetPositions()
    {
        var x = -(Boxes.Sum(static box => box.SizeX) + BoxSpacing * (Boxes.Count - 1)) / 2;
        foreach (var box in Boxes)
        {
            box.TargetPosition = new(x + box.SizeX / 2, YPosition, 0);
            x += box.SizeX + BoxSpacing;
        }
    }
}
