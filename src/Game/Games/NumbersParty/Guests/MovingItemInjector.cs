namespace Activities.NumbersParty;

/// <summary>No two items of a part share a way in.</summary>
public sealed class MovingItemInjector(IEnumerable<MovingItemData> datas) : IItemBehaviourInjector
{
    private readonly List<MovingItemData> availableDatas = [.. datas];

    public void TryInject(CatchItem item)
    {
        if (item is not IMovingItem moving)
            return;
        if (availableDatas.Count == 0)
        {
            Log.Warning("No more moving item data available for positioning");
            return;
        }
        var data = Session.Current.Random.Pick(availableDatas);
        moving.SetMoveSettings(data);
        availableDatas.Remove(data);
    }
}
