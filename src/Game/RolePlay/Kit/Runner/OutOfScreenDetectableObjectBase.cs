namespace Zudadezadar.Gameplay.Shared;

/// <summary>Comes towards the runner on the road, and tells when it has passed. It needs a collider on its object.</summary>
public abstract class OutOfScreenDetectableObjectBase<TObjectType> : Component where TObjectType : OutOfScreenDetectableObjectBase<TObjectType>
{
    private OutOfCameraViewDetector? outOfLeftCameraViewDetector;
    private bool isDetecting;

    /// <summary>It has left the window, or was taken: whoever has put it there may use it again.</summary>
    public event Action<TObjectType>? OnOutOfLeftCameraView;

    /// <summary>Once for each time that it is put on the road.</summary>
    public void StartOutOfLeftViewDetection()
    {
        if (isDetecting)
        {
            ConsoleLogger.LogWarning($"OutOfLeftCameraView detection is already started for {Node.Name}. Skipping.", this);
            return;
        }
        isDetecting = true;
        if (outOfLeftCameraViewDetector == null)
        {
            outOfLeftCameraViewDetector = Node.Add(new OutOfCameraViewDetector());
            outOfLeftCameraViewDetector.OnOutOfView += OutOfLeftCameraViewDetected;
        }
        outOfLeftCameraViewDetector.StartDetection();
    }

    public void OutOfLeftCameraViewDetected()
    {
        if (!isDetecting)
            return;
        isDetecting = false;
        outOfLeftCameraViewDetector!.StopDetection();
        OnOutOfLeftCameraView?.Invoke((TObjectType)this);
    }
}
