/*
 * Turns touches on a detector into strokes of a DrawingController. StartTool connects the touch
 * handlers and StopTool disconnects them. In between, Take claims a finger and starts the stroke,
 * Follow moves the node along and LetGo ends the stroke. They share activeTouchId, so a second
 * finger is ignored until the first is let go.
 */
namespace Zudadezadar.Gameplay.Shared;

/// <summary>The finger itself paints, wherever it touches the area of the detector. Its object follows the finger: it is the brush.</summary>
public sealed class FingerDrawingTool : Component, IDecorationTool
{
    private const int DefaultTouchId = -1;

    private int activeTouchId = DefaultTouchId;

    public required DrawingController DrawingController { get; init; }

    public required InteractionDetector InteractionDetector { get; init; }

    public void StartTool()
    {
        SetListenersState(true);
        InteractionDetector.SetDetectionAllowed(true);
    }

    public void StopTool()
    {
        SetListenersState(false);
        InteractionDetector.SetDetectionAllowed(false);
        LetGo(activeTouchId, default); // a finger that is still down must not keep the next one out
    }

    public void ResetTool() => DrawingController.ResetObject();

    protected override void OnCreated() => InteractionDetector.SetDetectionAllowed(false);

    protected override void OnDestroyed() => SetListenersState(false);

    private void SetListenersState(bool isListening)
    {
        // Removing first keeps a repeated StartTool from connecting a handler twice, which would
        // run it twice for each touch. Removing one that is not connected does nothing.
        InteractionDetector.OnTouchDown -= Take;
        InteractionDetector.OnTouchMove -= Follow;
        InteractionDetector.OnTouchUp -= LetGo;
        if (!isListening)
            return;
        InteractionDetector.OnTouchDown += Take;
        InteractionDetector.OnTouchMove += Follow;
        InteractionDetector.OnTouchUp += LetGo;
    }

    /// <summary>
    /// The first test matters when StopTool is called with no finger down: it passes -1, which
    /// would equal activeTouchId and stop a stroke that never began.
    /// </summary>
    private bool IsCurrentTouch(int touchId) => touchId != DefaultTouchId && touchId == activeTouchId;

    private void SetPosition(Vector2 place) => Node.WorldPosition = place.WithZ(Node.WorldPosition.Z);

    private void Take(int touchId, Vector2 place)
    {
        if (activeTouchId != DefaultTouchId)
            return;
        activeTouchId = touchId;
        // The node moves before the stroke starts, so that the paint begins under the finger and
        // not where the last stroke ended.
        SetPosition(place);
        DrawingController.StartDrawing();
    }

    private void Follow(int touchId, Vector2 place)
    {
        if (IsCurrentTouch(touchId))
            SetPosition(place);
    }

    private void LetGo(int touchId, Vector2 place)
    {
        if (!IsCurrentTouch(touchId))
            return;
        activeTouchId = DefaultTouchId;
        DrawingController.StopDrawing();
    }
}
