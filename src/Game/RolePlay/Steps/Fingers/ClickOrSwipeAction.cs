namespace Zudadezadar.Gameplay.Shared;

/// <summary>Also takes a press for a tap that was too long or wandered off: small children hold on.</summary>
public class ClickOrSwipeAction : ClickOnObjectAction
{
    private readonly Dictionary<InteractionDetector, int> touches = [];

    protected sealed override void SetClickDetectorListeners(bool listen)
    {
        touches.Clear();
        foreach (var detector in Detectors)
        {
            detector.OnDetectorTouchDown -= TouchDown;
            detector.OnDetectorTouchUp -= TouchUp;
            if (!listen)
                continue;
            detector.OnDetectorTouchDown += TouchDown;
            detector.OnDetectorTouchUp += TouchUp;
        }
    }

    private void TouchDown(InteractionDetector detector, int touchId) => touches[detector] = touchId;

    private void TouchUp(InteractionDetector detector, int touchId)
    {
        if (touches.Remove(detector, out var latest) && latest == touchId)
            HandleClick(detector);
    }
}
