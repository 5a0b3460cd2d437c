namespace Activities.Tracing;

/// <summary>The wheel of all letters or numbers.</summary>
public sealed class TracingScrollMenuController : CircularScrollMenuControllerBase<TracingScrollMenuItem>
{
    public required IReadOnlyList<TracingCollectionGenericData> Collections { get; init; }

    public required MenuDrivenActivityProgressSaver ProgressSaver { get; init; }

    protected override int ItemCount => Collections.Count;

    protected override string GetItemNameByIndex(int index) => Collections[index].CollectionName;

    protected override int GetItemIndexInData(string itemName)
    {
        for (var i = 0; i < Collections.Count; i++)
        {
            if (Collections[i].CollectionName == itemName)
                return i;
        }
        return 0;
    }

    protected override void ConfigureMenuItem(CarouselItem item, int wrappedIndex, Action<string> onItemClick)
    {
        var collection = Collections[wrappedIndex];
        item.MenuItem.SetMenuItem(collection, wrappedIndex, ProgressSaver.IsCollectionCompleted(collection.CollectionName), onItemClick);
    }
}
