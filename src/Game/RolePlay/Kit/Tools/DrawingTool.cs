namespace Zudadezadar.Gameplay.Shared;

/// <summary>A brush, a sponge, a tube: it paints or wipes while it is held. When its picture is done it stays where it is let go.</summary>
public sealed class DrawingTool : DraggableObject
{
    public required DrawingController DrawingController { get; init; }

    public bool IsDrawingCompleted => DrawingController.Unfinished == null;

    public event Action<DrawingTool>? OnDrawingCompleted;

    public void StartTool()
    {
        SetIsDraggingAllowed(true);
        if (IsDrawingCompleted)
            DrawingCompleted();
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        DrawingController.OnDrawingCompleted += DrawingCompleted;
    }

    protected override void DraggingStarted()
    {
        base.DraggingStarted();
        DrawingController.StartDrawing();
    }

    protected override void DraggingEnded()
    {
        DrawingController.StopDrawing();
        base.DraggingEnded();
    }

    protected override bool TryReturnToStartPosition() => !IsDrawingCompleted && base.TryReturnToStartPosition();

    private void DrawingCompleted() => OnDrawingCompleted?.Invoke(this);
}
