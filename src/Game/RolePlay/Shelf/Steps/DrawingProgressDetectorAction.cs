/*
 * Completes at once if the detector is already done, since its event may not come again, and
 * otherwise waits for that event. Stopping the step ends the waiting.
 */
namespace Zudadezadar.Gameplay.Shared;

/// <summary>Done when a picture is painted, by whatever tool.</summary>
public sealed class DrawingProgressDetectorAction : ActionBase
{
    public required DrawingProgressDetector DrawingProgressDetector { get; init; }

    public override void StartAction()
    {
        base.StartAction();
        if (DrawingProgressDetector.IsCompleted)
            ActionCompleted();
        else
            DrawingProgressDetector.OnDrawingCompleted += DrawingCompleted;
    }

    public override void StopAction()
    {
        base.StopAction();
        DrawingProgressDetector.OnDrawingCompleted -= DrawingCompleted;
    }

    private void DrawingCompleted()
    {
        // Let go before completing, so that a further event can't complete the step twice.
        DrawingProgressDetector.OnDrawingCompleted -= DrawingCompleted;
        ActionCompleted();
    }
}
