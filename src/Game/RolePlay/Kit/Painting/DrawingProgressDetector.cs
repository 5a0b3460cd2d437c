namespace Zudadezadar.Gameplay.Shared;

/// <summary>Tells how much of a picture is painted, or wiped away, and when that is enough.</summary>
public sealed class DrawingProgressDetector
{
    private PaintedPixelsCollector? paintedPixelsCollector;
    private float lastCompletionPercentage;
    private bool isDetecting = true;

    public bool DetectDrawingProgress { get; init; } = true;

    /// <summary>Off: one can go on and on, as with what only decorates.</summary>
    public bool DetectDrawingCompletion { get; init; } = true;

    /// <summary>This share will do.</summary>
    public float RequiredCompletionPercentage { get; init; } = 0.8f;

    /// <summary>Stays so, whatever becomes of the picture.</summary>
    public bool IsCompleted { get; private set; }

    /// <summary>The finished share.</summary>
    public float CompletionPercentage => paintedPixelsCollector?.GetPaintedPixels().Share ?? 0;

    /// <summary>After each stroke: whether more is done than before.</summary>
    public event Action<bool>? OnDrawingUpdated;

    public event Action? OnDrawingCompleted;

    /// <summary>In the midst of what is still to do.</summary>
    /// <returns>In shares of the picture, from its upper left corner.</returns>
    public Vector2 FindUndone() => paintedPixelsCollector?.FindUndone() ?? new(0.5f);

    public void PrepareDetection(DrawingFunctionality drawingFunctionality) =>
        paintedPixelsCollector = new(drawingFunctionality.RenderTexturesHolder, drawingFunctionality.Sprite, drawingFunctionality.DrawMode);

    public void StartDetection() => isDetecting = true;

    /// <summary>One can paint on, but nobody is told.</summary>
    public void StopDetection() => isDetecting = false;

    /// <summary>Counts at once.</summary>
    public void TryStartProgressCheckRequest()
    {
        if (!isDetecting || IsCompleted || !DetectDrawingProgress && !DetectDrawingCompletion)
            return;
        var (before, now) = (lastCompletionPercentage, CompletionPercentage);
        lastCompletionPercentage = now;
        if (DetectDrawingProgress)
            OnDrawingUpdated?.Invoke(now > before);
        TryDetectDrawingCompletion(now);
    }

    private void TryDetectDrawingCompletion(float share)
    {
        if (!DetectDrawingCompletion || share < RequiredCompletionPercentage)
            return;
        IsCompleted = true;
        OnDrawingCompleted?.Invoke();
    }
}
