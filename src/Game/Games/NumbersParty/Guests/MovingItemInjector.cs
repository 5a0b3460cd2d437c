namespace Activities.NumbersParty;

/// <summary>No two items of a part share a way in.</summary>
/// <param name="datas">The last one is taken only where all others are.</param>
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
        var data = availableDatas[Session.Current.Random.Next(Math.Max(1, availableDatas.Count - 1))];
        moving.SetMoveSettings(data);
        availableDatas.Remove(data);
    }
}
