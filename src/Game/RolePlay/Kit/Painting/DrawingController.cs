namespace Zudadezadar.Gameplay.Shared;

/// <summary>A brush and the pictures that it is for. It paints in each step from <see cref="StartDrawing"/> on, however fast it moves.</summary>
public sealed class DrawingController : Component, IResettable
{
    private const float RequiredSpriteRendererDetectionInterval = 1;

    private readonly Dictionary<DrawingFunctionality, Vector2> previousUVs = [];
    private DrawingFunctionality[] drawingFunctionalities = [];
    private double lastSpriteRendererDetectedTime;
    private bool? drawingUpdated;

    /// <summary>In shares of a picture's longer side.</summary>
    public float BrushRadius { get; init; } = 0.1f;

    /// <summary>Where it paints.</summary>
    public required Node DetectionTransform { get; init; }

    public IReadOnlyList<DrawingFunctionality> DrawingFunctionalities
    {
        get => drawingFunctionalities;
        init => SetDrawingFunctionalities(value);
    }

    public bool IsDrawing { get; private set; }

    /// <summary>Something that is still to do.</summary>
    public DrawingFunctionality? Unfinished => Array.Find(drawingFunctionalities, static picture => !picture.DrawingProgressDetector.IsCompleted);

    public event Action? OnDrawingControllerActivated;

    public event Action? OnDrawingControllerStopped;

    /// <summary>Once a step: whether more is done than before. A hand that rests on the picture gets on as little as one beside it.</summary>
    public event Action<bool>? OnDrawingUpdated;

    public event Action? OnDrawingCompleted;

    /// <summary>What was painted before stays, but this brush leaves it alone.</summary>
    public void SetDrawingFunctionalities(IReadOnlyList<DrawingFunctionality> functionalities)
    {
        foreach (var picture in drawingFunctionalities)
            Listen(picture.DrawingProgressDetector, false);
        drawingFunctionalities = [.. functionalities];
        Prepare();
    }

    public void AddDrawingFunctionality(IReadOnlyList<DrawingFunctionality> functionalities) => SetDrawingFunctionalities([.. drawingFunctionalities, .. functionalities]);

    public void StartDrawing()
    {
        IsDrawing = true;
        OnDrawingControllerActivated?.Invoke();
    }

    public void StopDrawing()
    {
        IsDrawing = false;
        previousUVs.Clear();
        OnDrawingControllerStopped?.Invoke();
    }

    public void ResetObject()
    {
        foreach (var picture in drawingFunctionalities)
            picture.ResetDrawing();
    }

    // After everything has moved.
    protected override void OnLateStep()
    {
        if (!IsDrawing || Unfinished == null)
            return;
        foreach (var picture in drawingFunctionalities)
        {
            if (picture.DrawingProgressDetector.IsCompleted || !picture.DrawingRenderer.Node.ActiveInTree || !Draw(picture))
                continue;
            lastSpriteRendererDetectedTime = Time.Now;
            picture.DrawingProgressDetector.TryStartProgressCheckRequest();
        }
        if (Time.Now - lastSpriteRendererDetectedTime > RequiredSpriteRendererDetectionInterval)
            DrawingUpdated(false);
        if (drawingUpdated is { } hasProgressed)
            OnDrawingUpdated?.Invoke(hasProgressed);
        drawingUpdated = null;
    }

    protected override void OnDisabled()
    {
        IsDrawing = false;
        previousUVs.Clear();
    }

    private void Prepare()
    {
        foreach (var picture in drawingFunctionalities)
        {
            picture.PrepareDrawing();
            Listen(picture.DrawingProgressDetector, true);
        }
    }

    private bool Draw(DrawingFunctionality picture)
    {
        if (!WorldPositionToUVConverter.TryConvertWorldPositionToSpriteUV(picture.DrawingRenderer, DetectionTransform.WorldPosition, BrushRadius, out var uv, out var radius))
            return false;
        var isMet = previousUVs.TryGetValue(picture, out var previousUV) ? picture.DrawLine(previousUV, uv, radius) : picture.DrawCircle(uv, radius);
        previousUVs[picture] = uv;
        return isMet;
    }

    private void Listen(DrawingProgressDetector detector, bool listens)
    {
        detector.OnDrawingUpdated -= DrawingUpdated;
        detector.OnDrawingCompleted -= DrawingCompleted;
        if (!listens)
            return;
        detector.OnDrawingUpdated += DrawingUpdated;
        detector.OnDrawingCompleted += DrawingCompleted;
    }

    // Another brush may have finished a picture that is for both.
    private void DrawingCompleted()
    {
        if (Unfinished != null)
            return;
        IsDrawing = false;
        OnDrawingCompleted?.Invoke();
    }

    private void DrawingUpdated(bool hasProgressed) => drawingUpdated = hasProgressed || drawingUpdated == true;
}
