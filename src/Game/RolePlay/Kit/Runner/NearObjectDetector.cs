namespace Zudadezadar.Gameplay.Shared;

/// <summary>Tells once when one thing has come near another.</summary>
public sealed class NearObjectDetector : Component
{
    private Node? current;
    private Node? target;
    private Vector3 counts; // 0 for an axis that doesn't
    private float requiredSqrDistance;
    private Action? onComplete;

    public bool IsDetecting { get; private set; }

    public void DetectNearObject(Node current, Node target, float requiredDistance, Action onComplete, bool ignoreX = false, bool ignoreY = false, bool ignoreZ = false)
    {
        if (IsDetecting)
        {
            ConsoleLogger.LogWarning("NearObjectDetector: Detection is already in progress. Skipping new detection request.", this);
            return;
        }
        (this.current, this.target, this.onComplete) = (current, target, onComplete);
        counts = new(ignoreX ? 0 : 1, ignoreY ? 0 : 1, ignoreZ ? 0 : 1);
        requiredSqrDistance = requiredDistance * requiredDistance;
        IsDetecting = true;
    }

    /// <summary>Nobody is called back.</summary>
    public void StopDetection() => IsDetecting = false;

    public void DistanceReached()
    {
        StopDetection();
        onComplete?.Invoke();
    }

    protected override void OnStep()
    {
        if (IsDetecting && ((current!.WorldPosition - target!.WorldPosition) * counts).LengthSquared() <= requiredSqrDistance)
            DistanceReached();
    }
}
