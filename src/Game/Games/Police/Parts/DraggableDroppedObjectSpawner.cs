namespace Zudadezadar.Gameplay.Police;

/// <summary>Something appears for it.</summary>
public sealed class DraggableDroppedObjectSpawner : DraggableDroppedFunctionalityBase
{
    /// <summary>Each makes one thing, and puts it where it shall be.</summary>
    public required IReadOnlyList<Action<DraggableObject>> ObjectsToSpawn { get; init; }

    protected override void OnDraggableDropped(DraggableObject thing)
    {
        foreach (var spawn in ObjectsToSpawn)
            spawn(thing);
    }
}
