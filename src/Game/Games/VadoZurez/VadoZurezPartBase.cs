namespace Activities.VadoZurez;

public enum VadoZurezPartName
{
    Collecting = 0,
    Assembly = 1,
}

/// <summary>Both stages go through the same things: the first until all are found, the second until all are in place.</summary>
public abstract class VadoZurezPartBase : GuidedPart<VadoZurezPartName>
{
    private int completedAssemblyObjectsCount;

    public required AssemblyObjectsManager AssemblyObjectsManager { get; init; }

    public abstract AssemblyObjectPresentation AssemblyObjectPresentation { get; }

    /// <summary>For the reports.</summary>
    public Action<string>? OnTrackDropOffPoint { get; set; }

    protected abstract string DropOffPointLabelSuffix { get; }

    protected bool AllAssemblyObjectsCompleted => completedAssemblyObjectsCount >= AssemblyObjectsManager.AssemblyObjectsCount;

    private string DropOffPointLabel => $"{completedAssemblyObjectsCount + 1} {DropOffPointLabelSuffix}";

    /// <summary>Where the things are when this stage shows them.</summary>
    public abstract IEnumerable<Vector3> GetAssemblyObjectsSpawnPositions();

    /// <summary>While the picture is closed between the stages.</summary>
    public abstract void PreparePart();

    protected virtual void MarkObjectComplete()
    {
        OnTrackDropOffPoint?.Invoke(DropOffPointLabel);
        completedAssemblyObjectsCount++;
        Progress = completedAssemblyObjectsCount / (float)AssemblyObjectsManager.AssemblyObjectsCount;
        Hint.NoteProgress();
    }
}
