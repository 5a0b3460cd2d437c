namespace Activities.HappyScales;

/// <summary>Where a plate catches things. It knows them as weights, whether a finger let them go or they jumped by themselves.</summary>
public sealed class WeighItemDetector : DropTarget
{
    public WeighItemDetector() => Left = thing => OnItemLeft?.Invoke((WeighItem)thing);

    /// <summary>Its flight has ended on the plate.</summary>
    public event Action<WeighItem>? OnItemDetected;

    /// <summary>It is no longer held over the plate.</summary>
    public event Action<WeighItem>? OnItemLeft;

    public void Detect(WeighItem item) => OnItemDetected?.Invoke(item);
}
