/*
 * Makes a click out of a touch that goes down and up on the same detector, however long it lasts.
 * It replaces the base class's click listeners with touch listeners: TouchDown keeps the latest
 * touch id of each detector, and TouchUp calls HandleClick if its id matches.
 */
namespace Zudadezadar.Gameplay.Shared;

/// <summary>Also takes a press for a tap that was too long or wandered off: small children hold on.</summary>
public class ClickOrSwipeAction : ClickOnObjectAction
{
    private readonly Dictionary<InteractionDetector, int> detectorTouchIds = [];

    protected sealed override void SetClickDetectorListeners(bool listen)
    {
        // Touches begun before a start or stop are forgotten, so their release doesn't count.
        detectorTouchIds.Clear();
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

    private void TouchDown(InteractionDetector detector, int touchId) => detectorTouchIds[detector] = touchId;

    private void TouchUp(InteractionDetector detector, int touchId)
    {
        if (detectorTouchIds.Remove(detector, out var latest) && latest == touchId)
            HandleClick(detector);
    }
}
