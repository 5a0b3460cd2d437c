namespace Activities.TeethCleaning;

/// <summary>Wipes a picture away wherever it is led.</summary>
public sealed class EraserController : Component
{
    private const float BrushRadius = 0.128f; // of the picture's longer side

    private Vector2? previousUV;
    private bool hasErased;
    private AudioObject? erasing;

    public required DrawingFunctionality DrawingFunctionality { get; init; }

    public float ErasedFraction => Detector.CompletionPercentage;

    public event Action? OnEraseCompleted;

    private DrawingProgressDetector Detector => DrawingFunctionality.DrawingProgressDetector;

    /// <returns>Whether something went.</returns>
    public bool EraseManually(Vector3 worldPosition)
    {
        if (!WorldPositionToUVConverter.TryConvertWorldPositionToSpriteUV(DrawingFunctionality.DrawingRenderer, worldPosition, BrushRadius, out var uv, out var radius))
            return false;
        DrawingFunctionality.DrawLine(previousUV ?? uv, uv, radius);
        previousUV = uv;
        CheckForCompletion();
        if (hasErased && erasing is not { IsPlaying: true })
            erasing = TeethSounds.Play("Erase");
        return hasErased;
    }

    /// <summary>The next place has nothing to do with the last one.</summary>
    public void EndStroke() => previousUV = null;

    protected override void OnCreated()
    {
        DrawingFunctionality.PrepareDrawing();
        Detector.OnDrawingUpdated += hasProgressed => hasErased = hasProgressed;
        Detector.OnDrawingCompleted += () => OnEraseCompleted?.Invoke();
    }

    private void CheckForCompletion()
    {
        hasErased = false;
        Detector.TryStartProgressCheckRequest();
    }
}
