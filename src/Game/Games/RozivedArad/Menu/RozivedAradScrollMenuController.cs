namespace Activities.RozivedArad;

/// <summary>The wheel of all letters.</summary>
public sealed class RozivedAradScrollMenuController : CircularScrollMenuControllerBase<RozivedAradScrollMenuItem>
{
    public required MenuDrivenActivityProgressSaver ProgressSaver { get; init; }

    public required IReadOnlyList<RozivedAradScrollMenuItemData> DataList { get; init; }

    protected override int ItemCount => DataList.Count;

    protected override string GetItemNameByIndex(int index) => DataList[index].ItemName;

    protected override void ConfigureMenuItem(CarouselItem item, int wrappedIndex, Action<string> onItemClick)
    {
        var data = DataList[wrappedIndex];
        var completed = ProgressSaver.IsCollectionCompleted(data.ItemName);
        var style = RozivedAradScrollMenuItemStyleDataset.GetStyleData(data.EggColor);
        if (!completed)
            style = RozivedAradScrollMenuItemStyleDataset.GetNonCompletedStyleData() with { RibbonColor = style.RibbonColor };
        item.MenuItem.SetMenuItem(data, style, completed, onItemClick);
    }
}
