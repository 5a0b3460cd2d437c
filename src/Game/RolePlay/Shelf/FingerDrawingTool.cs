namespace Zudadezadar.Gameplay.Shared;

/// <summary>The finger itself paints, wherever it touches the area of the detector. Its object follows the finger: it is the brush.</summary>
public sealed class FingerDrawingTool : Component, IDecorationTool
{
    private const int NoTouch = -1;

    private int activeTouchId = NoTouch;
    private bool isInUse;

    public required DrawingController DrawingController { get; init; }

    public required InteractionDetector InteractionDetector { get; init; }

    public void StartTool()
    {
        isInUse = true;
        InteractionDetector.SetDetectionAllowed(true);
    }

    public void StopTool()
    {
        isInUse = false;
        InteractionDetector.SetDetectionAllowed(false);
        LetGo(activeTouchId, default); // a finger that is still down must not keep the next one out
    }

    public void ResetTool() => DrawingController.ResetObject();

    protected override void OnCreated()
    {
        InteractionDetector.SetDetectionAllowed(false);
        InteractionDetector.OnTouchDown += Take;
        InteractionDetector.OnTouchMove += Follow;
        InteractionDetector.OnTouchUp += LetGo;
    }

    private void Take(int touchId, Vector2 place)
    {
        if (activeTouchId != NoTouch || !isInUse)
            return;
        activeTouchId = touchId;
        Follow(touchId, place);
        DrawingController.StartDrawing();
    }

    private void Follow(int touchId, Vector2 place)
    {
        if (touchId == activeTouchId)
            Node.WorldPosition = place.WithZ(Node.WorldPosition.Z);
    }

    private void LetGo(int touchId, Vector2 place)
    {
        if (activeTouchId == NoTouch || touchId != activeTouchId)
            return;
        activeTouchId = NoTouch;
        DrawingController.StopDrawing();
    }
}
