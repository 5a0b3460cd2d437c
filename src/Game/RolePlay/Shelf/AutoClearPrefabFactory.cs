namespace Zudadezadar;

/// <summary>Lets go of its free copies when nobody has asked for one in a while.</summary>
public sealed class AutoClearPrefabFactory(Func<Node, Component> productPrefab, Node parent) : PrefabFactory(productPrefab, parent)
{
    private const float MaxUnusedTime = 10;
    private const int MaxUnusedPrefabsCount = 0;

    private Routine? removeUnusedPrefabsTimerCoroutine;

    public override Component GetProduct()
    {
        UpdateRemoveUnusedPrefabTimer();
        return base.GetProduct();
    }

    public void StartClearDetection() => UpdateRemoveUnusedPrefabTimer();

    public void PrepareForDestruction() => TryStopRemovePrefabsCoroutine();

    private void UpdateRemoveUnusedPrefabTimer()
    {
        TryStopRemovePrefabsCoroutine();
        removeUnusedPrefabsTimerCoroutine = WaitAndDo.Wait(MaxUnusedTime, TryRemoveTooManyUnusedPrefabs);
    }

    private void TryStopRemovePrefabsCoroutine() => WaitAndDo.Stop(removeUnusedPrefabsTimerCoroutine);

    // Without a free copy it rests until the next one is asked for.
    private void TryRemoveTooManyUnusedPrefabs()
    {
        if (Pooler.NotUsedObjectsCount <= MaxUnusedPrefabsCount)
            return;
        RemoveTooManyPrefabs();
        UpdateRemoveUnusedPrefabTimer();
    }

    private void RemoveTooManyPrefabs()
    {
        foreach (var copy in Pooler.NotUsedObjects.ToArray())
        {
            Pooler.RemoveObjectFromPooler(copy);
            copy.Node.Destroy();
        }
    }
}
