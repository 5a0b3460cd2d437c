namespace Zudadezadar.Gameplay.Sandbox;

/// <summary>Makes things of one kind, and keeps the town from getting too full.</summary>
public sealed class SandboxItemSpawner(Town town, SandboxItemKind kind)
{
    private const int Most = 60;

    public SandboxDynamicItem Spawn(Vector3 feet)
    {
        if (town.Items.Count >= Most)
            town.Items.Where(static item => !item.IsCarried).MinBy(static item => item.SpawnTime)?.GoHome();
        var item = SandboxDynamicItem.Add(town, kind, feet);
        item.Node.Wake();
        return item;
    }
}
