namespace Zudadezadar.Gameplay.Shared;

/// <summary>A brush and the pictures that it is for. It paints in each step from <see cref="StartDrawing"/> on, however fast it moves.</summary>
public sealed class DrawingController : Component, IResettable
{
    private const float PatienceSeconds = 1;

    private Vector3? latest;
    private double latestHit;

    /// <summary>In world units, so that one brush is right for pictures of all sizes.</summary>
    public float BrushRadius { get; init; } = 0.6f;

    /// <summary>Where it paints.</summary>
    public required Node Brush { get; init; }

    public required IReadOnlyList<DrawingFunctionality> DrawingFunctionalities { get; init; }

    /// <summary>What other brushes paint and this one wipes away. It has never to be finished.</summary>
    public IReadOnlyList<DrawingFunctionality> Wipes { get; init; } = [];

    public bool IsDrawing { get; private set; }

    /// <summary>Something that is still to do.</summary>
    public DrawingFunctionality? Unfinished => DrawingFunctionalities.FirstOrDefault(static picture => !picture.IsCompleted);

    public float Progress => DrawingFunctionalities.Count == 0 ? 0 : DrawingFunctionalities.Average(static picture => picture.IsCompleted ? 1 : picture.Progress);

    /// <summary>Once a step: whether there is more done than before. False only comes when nothing was met for a while.</summary>
    public event Action<bool>? OnDrawingUpdated;

    public event Action? OnDrawingCompleted;

    public event Action? OnDrawingControllerStopped;

    public void StartDrawing() => IsDrawing = true;

    public void StopDrawing()
    {
        if (!IsDrawing)
            return;
        IsDrawing = false;
        latest = null;
        OnDrawingControllerStopped?.Invoke();
    }

    public void ResetObject()
    {
        foreach (var picture in DrawingFunctionalities)
            picture.ResetDrawing();
    }

    // After everything has moved.
    protected override void OnLateStep()
    {
        if (!IsDrawing || Unfinished == null && Wipes.Count == 0)
            return;
        var place = Brush.WorldPosition;
        var (before, hasMet) = (Progress, false);
        foreach (var picture in DrawingFunctionalities)
        {
            if (!picture.IsCompleted && picture.Node.ActiveInTree)
                hasMet |= picture.Stroke(latest ?? place, place, BrushRadius);
        }
        foreach (var picture in Wipes)
            hasMet |= picture.Node.ActiveInTree && picture.Stroke(latest ?? place, place, BrushRadius, DrawMode.Erase);
        latest = place;
        if (hasMet)
            latestHit = Time.Now;
        var hasProgressed = Progress > before;
        if (hasProgressed || Time.Now - latestHit > PatienceSeconds)
            OnDrawingUpdated?.Invoke(hasProgressed);
        var completed = false;
        foreach (var picture in DrawingFunctionalities)
            completed |= picture.TryComplete();
        if (!completed || Unfinished != null)
            return;
        StopDrawing();
        OnDrawingCompleted?.Invoke();
    }

    protected override void OnDisabled() => StopDrawing();
}
