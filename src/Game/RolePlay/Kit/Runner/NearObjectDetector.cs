/*
 * Compares the way between two nodes with a limit in each step, and calls the settings' callback
 * when it is short enough. DetectNearObject starts this, unless a detection is running or a node
 * is missing. StopDetection ends it early.
 */
namespace Zudadezadar.Gameplay.Shared;

/// <summary>Tells once when one thing has come near another.</summary>
public sealed class NearObjectDetector : Component
{
    private NearObjectDetectorSettings settings;
    private float requiredSqrDistance;

    public bool IsDetecting { get; private set; }

    public void DetectNearObject(NearObjectDetectorSettings settings)
    {
        if (IsDetecting)
        {
            ConsoleLogger.LogWarning("NearObjectDetector: Detection is already in progress. Skipping new detection request.", this);
            return;
        }
        if (!settings.IsValid)
        {
            ConsoleLogger.LogWarning("NearObjectDetector: Invalid settings provided. Detection not started.", this);
            return;
        }
        this.settings = settings;
        // Squared once here, so that a step needs no square root: a distance of 3 gives 9, and a
        // way of (1, 2, 0), with 5, is near.
        requiredSqrDistance = settings.RequiredDistance * settings.RequiredDistance;
        IsDetecting = true;
    }

    /// <summary>Nobody is called back.</summary>
    public void StopDetection() => IsDetecting = false;

    public void DistanceReached()
    {
        // Stopped first, so that the callback can start the next detection; otherwise the guard in
        // DetectNearObject would refuse it.
        StopDetection();
        settings.OnComplete();
    }

    protected override void OnStep()
    {
        if (IsDetecting && settings.Way.LengthSquared() <= requiredSqrDistance)
            DistanceReached();
    }
}
