namespace Activities.RozivedArad;

/// <summary>The wheel of all letters.</summary>
public sealed class RozivedAradScrollMenuController : CircularScrollMenuControllerBase<RozivedAradScrollMenuItem>
{
    public required MenuDrivenActivityProgressSaver ProgressSaver { get; init; }

    protected override int ItemCount => RozivedAradLevelDataset.Levels.Count;

    protected override string GetItemNameByIndex(int index) => RozivedAradLevelDataset.Levels[index].Name;

    protected override int GetItemIndexInData(string itemName) => (int)RozivedAradLevelDataset.GetLevelData(itemName).Letter;

    protected override void ConfigureMenuItem(CarouselItem item, int wrappedIndex, Action<string> onItemClick)
    {
        var level = RozivedAradLevelDataset.Levels[wrappedIndex];
        item.MenuItem.SetMenuItem(level, ProgressSaver.IsCollectionCompleted(level.Name), onItemClick);
    }
}
