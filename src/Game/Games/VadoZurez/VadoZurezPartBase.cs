namespace Activities.VadoZurez;

/// <summary>Both stages go through the same things: the first until all are found, the second until all are in place.</summary>
public abstract class VadoZurezPartBase : GuidedPart<VadoZurezPartName>
{
    private IReadOnlyList<Vector3> assemblyObjectsSpawnPositions = [];
    private int completedAssemblyObjectsCount;

    public required AssemblyObjectsManager AssemblyObjectsManager { get; init; }

    public abstract AssemblyObjectPresentation AssemblyObjectPresentation { get; }

    /// <summary>How far the child has come, for the reports.</summary>
    public string DropOffPointLabel => $"{completedAssemblyObjectsCount + 1} {DropOffPointLabelSuffix}";

    protected abstract string DropOffPointLabelSuffix { get; }

    protected bool AllAssemblyObjectsCompleted => completedAssemblyObjectsCount >= AssemblyObjectsManager.AssemblyObjectsCount;

    /// <summary>Where the things are when this stage shows them.</summary>
    public virtual IEnumerable<Vector3> GetAssemblyObjectsSpawnPositions() => assemblyObjectsSpawnPositions;

    /// <summary>Which thing lies where is chance.</summary>
    public void SetAssemblyObjectsSpawnPositions(IEnumerable<Vector3> positions) => assemblyObjectsSpawnPositions = positions.Shuffled();

    /// <summary>While the picture is closed between the stages.</summary>
    public abstract void PreparePart();

    public virtual void MarkObjectComplete()
    {
        completedAssemblyObjectsCount++;
        Progress = completedAssemblyObjectsCount / (float)AssemblyObjectsManager.AssemblyObjectsCount;
    }
}
