namespace Activities.NumbersParty;

/// <summary>Gives new items what they need to move, if they are of its kind.</summary>
public interface IItemBehaviourInjector
{
    void TryInject(CatchItem item);
}

public sealed class FloatingItemInjector(IReadOnlyList<Curve>? movementCurves) : IItemBehaviourInjector
{
    public void TryInject(CatchItem item)
    {
        if (item is IFloatingItem floating && movementCurves != null)
            floating.SetFloatSettings(movementCurves.Count == 0 ? null : Session.Current.Random.Pick(movementCurves));
    }
}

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
