namespace Zudadezadar;

/// <summary>Lets go of its free copies when nobody has asked for one in a while.</summary>
public sealed class AutoClearPrefabFactory : PrefabFactory
{
    private const float MaxUnusedTime = 10;

    private Routine? removeUnusedPrefabsTimerCoroutine;

    public AutoClearPrefabFactory(Func<Node, Component> productPrefab, Node parent) : base(productPrefab, parent) => StartClearDetection();

    public override Component GetProduct()
    {
        StartClearDetection();
        return base.GetProduct();
    }

    public void PrepareForDestruction() => WaitAndDo.Stop(removeUnusedPrefabsTimerCoroutine);

    private void StartClearDetection()
    {
        WaitAndDo.Stop(removeUnusedPrefabsTimerCoroutine);
        removeUnusedPrefabsTimerCoroutine = WaitAndDo.Wait(MaxUnusedTime, TryRemoveTooManyUnusedPrefabs);
    }

    // Without a free copy it rests until the next one is asked for.
    private void TryRemoveTooManyUnusedPrefabs()
    {
        if (!ContainsUnusedObject())
            return;
        foreach (var copy in Pooler.NotUsedObjects.ToArray())
        {
            Pooler.RemoveObjectFromPooler(copy);
            copy.Node.Destroy();
        }
        StartClearDetection();
    }
}
