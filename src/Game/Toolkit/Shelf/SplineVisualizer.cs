namespace Utility;

/// <summary>Shows a way as a row of dots with a marker at its end, as for a letter's stroke.</summary>
public sealed class SplineVisualizer : Component
{
    private readonly List<SplineVisualPart> activeVisuals = [];

    public required SplineContainer SplineContainer { get; init; }

    public required SplineVisualizerPool Pool { get; init; }

    public required SplineVisualPart EndVisual { get; init; }

    /// <summary>The dots' parent; the way's own object if left out.</summary>
    public Node? SplineVisualPartHolder { get; init; }

    public SplineVisualizerData VisualizerData { get; init; } = new();

    public float EndVisualRotation
    {
        get => EndVisual.Node.Angle;
        set => EndVisual.Node.Angle = value;
    }

    public void SetEndVisualVisibility(bool visible) => EndVisual.Node.Active = visible;

    /// <summary>Works out the places and shows everything at once, without a movement.</summary>
    public SplineVisualData? VisualizeForEditor(float endVisualRotation)
    {
        Clear();
        if (SplineVisualData.Along(SplineContainer, VisualizerData) is not { } data)
            return null;
        Place(data, endVisualRotation, static (part, _) => part.DisplayVisualPartInstantly());
        return data;
    }

    /// <summary>Lets the dots light up one after the other, for as long as they are shown.</summary>
    public void VisualizeFromData(SplineVisualData data, float endVisualRotation)
    {
        Clear();
        Place(data, endVisualRotation, (part, index) => part.StartAnimation(index * VisualizerData.PartAnimationDelay));
    }

    public void Clear()
    {
        foreach (var part in activeVisuals)
        {
            if (part.Exists())
                part.ResetVisuals();
            Pool.Return(part);
        }
        activeVisuals.Clear();
        EndVisual.ResetVisuals();
    }

    /// <summary>The dots are gone for good instead of waiting for their next use.</summary>
    public void ForceClear()
    {
        foreach (var part in activeVisuals)
        {
            if (part.Exists())
                part.Node.DestroyNow();
        }
        activeVisuals.Clear();
        EndVisual.ResetVisuals();
    }

    private void Place(SplineVisualData data, float endVisualRotation, Action<SplineVisualPart, int> show)
    {
        foreach (var place in data.PartCoords)
        {
            var part = Pool.Get(SplineVisualPartHolder ?? SplineContainer.Node);
            part.Node.Position = place;
            show(part, activeVisuals.Count);
            activeVisuals.Add(part);
        }
        SetEndVisualVisibility(true);
        EndVisual.Node.Position = data.EndVisualCoord;
        EndVisualRotation = endVisualRotation;
        show(EndVisual, activeVisuals.Count);
    }
}
