namespace Activities.Tracing;

/// <summary>The wheel of all letters or numbers.</summary>
public sealed class TracingScrollMenuController : CircularScrollMenuControllerBase<TracingScrollMenuItem>
{
    public required IReadOnlyList<TracingScrollMenuItemData> ScrollMenuItemDataList { get; init; }

    public required MenuDrivenActivityProgressSaver ProgressSaver { get; init; }

    protected override int ItemCount => ScrollMenuItemDataList.Count;

    protected override string GetItemNameByIndex(int index) => ScrollMenuItemDataList[index].ItemName;

    protected override void ConfigureMenuItem(CarouselItem item, int wrappedIndex, Action<string> onItemClick)
    {
        var data = ScrollMenuItemDataList[wrappedIndex];
        item.MenuItem.SetMenuItem(data, TracingScrollMenuItemStyleDataset.GetStyleData(data.BackgroundColor), ProgressSaver.IsCollectionCompleted(data.ItemName), onItemClick);
    }
}
