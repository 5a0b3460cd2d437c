namespace Activities.HappyScales;

/// <summary>The things of one part: strewn over the table when it begins, gone when it is over.</summary>
public sealed class WeighItemsManager : Component
{
    /// <summary>How many things the table has room for.</summary>
    public const int Places = 6;

    private const int FewestSteps = 4;
    private const float HideSeconds = 0.3f;
    private const float RevealDelay = 0.12f;

    private ScaleItems scaleItems = null!;

    public int ScaleTargetWeight => scaleItems.ScaleTargetWeight;

    public IReadOnlyList<WeighItem> Items => scaleItems.Items;

    public void Initialize(WeighItemsCreator creator, ScaleType scale, WeighingPlace place, Action<bool, int> onItemPointerDown) =>
        scaleItems = creator.CreateItems(scale, Node, place, onItemPointerDown);

    public void TryRevealItems()
    {
        var spots = Spots(Items.Count);
        for (var i = 0; i < Items.Count; i++)
            Items[i].EnableItem(spots[i], i * RevealDelay);
    }

    public void TryHideItems()
    {
        foreach (var item in Items)
        {
            item.IsSwitching = true;
            item.HideFromTable(HideSeconds);
        }
    }

    public void TryPlaySpineItemsWinAnimation()
    {
        foreach (var item in Items)
            item.PlayWinAnimation();
    }

    /// <summary>Side by side, every other one a little further back.</summary>
    private List<Vector2> Spots(int count)
    {
        var table = WeighingPlace.Table;
        var step = table.Width / Math.Max(count, FewestSteps);
        List<Vector2> spots = [];
        for (var i = 0; i < count; i++)
            spots.Add(new(table.Center.X + (i - (count - 1) / 2f) * step + Session.Random.Range(-0.1f, 0.1f), table.Y + 0.2f + i % 2 * 0.35f));
        spots.Shuffle();
        return spots;
    }
}
