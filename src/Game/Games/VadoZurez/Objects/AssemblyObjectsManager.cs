namespace Activities.VadoZurez;

/// <summary>All parts of the character: in the maze, in the box, and on the stage.</summary>
public sealed class AssemblyObjectsManager : Component
{
    public required IReadOnlyList<AssemblyObject> AssemblyObjects { get; init; }

    public int AssemblyObjectsCount => AssemblyObjects.Count;

    /// <summary>They still lie in the maze.</summary>
    public IEnumerable<AssemblyObject> NotCollected => AssemblyObjects.Where(static thing => !thing.IsCollected);

    /// <summary>What a finger carries.</summary>
    public AssemblyObject? Held { get; private set; }

    public event Action<AssemblyObject>? OnObjectDragStart;

    public event Action? OnObjectDragEnd;

    public static AssemblyObjectsManager Add(Node scene, IReadOnlyList<AssemblyObjectData> data, Color glowColor, MazeWumble wumble)
    {
        var node = scene.Add("Things");
        var manager = node.Add(new AssemblyObjectsManager { AssemblyObjects = [.. data.Select(part => AssemblyObject.Add(node, part, glowColor, wumble))] });
        foreach (var thing in manager.AssemblyObjects)
        {
            thing.OnAssemblyObjectDragStart += manager.HandleOnObjectDragStart;
            thing.OnAssemblyObjectDragEnd += manager.HandleOnObjectDragEnd;
        }
        return manager;
    }

    /// <summary>Asked in each step.</summary>
    public bool IsAnyMissingAt(Cell cell)
    {
        for (var i = 0; i < AssemblyObjects.Count; i++)
        {
            if (!AssemblyObjects[i].IsCollected && AssemblyObjects[i].Cell == cell)
                return true;
        }
        return false;
    }

    /// <param name="moveDuration">In seconds; 0 puts them there at once.</param>
    public void PositionAssemblyObjects(IEnumerable<Vector3> positions, float moveDuration = 0)
    {
        foreach (var (thing, position) in AssemblyObjects.Zip(positions))
            thing.MoveToTargetPosition(position, moveDuration);
    }

    public void ShowAssemblyObjects(AssemblyObjectPresentation look)
    {
        foreach (var thing in AssemblyObjects)
            thing.Show(look);
    }

    public void SetAssemblyObjectsIsInteractive(bool isInteractive)
    {
        foreach (var thing in AssemblyObjects)
            thing.CatchesTouches = isInteractive;
    }

    public void HideAssemblyObjects() => Node.Active = false;

    public void PulsateNotCollectedAssemblyObjects()
    {
        foreach (var thing in NotCollected)
            thing.Pulsate();
    }

    private void HandleOnObjectDragStart(AssemblyObject thing)
    {
        Held = thing;
        OnObjectDragStart?.Invoke(thing);
    }

    private void HandleOnObjectDragEnd()
    {
        Held = null;
        OnObjectDragEnd?.Invoke();
    }
}
