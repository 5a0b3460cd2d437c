using System.Diagnostics.CodeAnalysis;

namespace Zudadezadar.Gameplay.Sandbox;

/// <summary>Makes things of one kind, and keeps the town from getting too full.</summary>
public sealed class SandboxItemSpawner(Town town, SandboxItemKind kind)
{
    private const int Most = 60;

    /// <summary>Whoever came first goes home if the town is full.</summary>
    public SandboxDynamicItem Spawn(Vector3 feet)
    {
        if (TrySpawn(feet, out var item))
            return item;
        town.Items.Where(static item => !item.IsCarried).MinBy(static item => item.SpawnTime)?.GoHome();
        return Make(feet);
    }

    /// <returns>False when the town is full.</returns>
    public bool TrySpawn(Vector3 feet, [NotNullWhen(true)] out SandboxDynamicItem? item)
    {
        item = town.Items.Count < Most ? Make(feet) : null;
        return item != null;
    }

    private SandboxDynamicItem Make(Vector3 feet)
    {
        var item = SandboxDynamicItem.Add(town, kind, feet);
        item.Node.Wake();
        return item;
    }
}
