namespace Zudadezadar.Gameplay.Shared;

/// <summary>The way by which fingers reach a thing: those on itself, and those that another object hands on to it.</summary>
public sealed class InteractionDetectorFunctionality
{
    private readonly List<InteractionDetector> detectors = [];

    public event Action<int, Vector2>? OnTouchDownDetected;

    public event Action<int, Vector2>? OnTouchDragDetected;

    public event Action<int, Vector2>? OnTouchUpDetected;

    public void StartAutoInteractionDetection(Node sceneObject)
    {
        PrepareDetectionCollider(sceneObject);
        Hear(ComponentsHelper.PrepareComponent<InteractionDetector>(sceneObject));
    }

    /// <summary>Without any fingers would not find it.</summary>
    public static void PrepareDetectionCollider(Node sceneObject)
    {
        if (sceneObject.Get<Collider>() == null)
            sceneObject.Add(new CircleCollider { IsTrigger = true });
    }

    /// <summary>Fingers there reach it, too.</summary>
    public void Hear(InteractionDetector detector)
    {
        detectors.Add(detector);
        detector.OnTouchDown += TouchDownDetected;
        detector.OnTouchMove += TouchDragDetected;
        detector.OnTouchUp += TouchUpDetected;
    }

    /// <inheritdoc cref="InteractionDetector.TakeFingersThatAreThere"/>
    public void TakeFingersThatAreThere()
    {
        foreach (var detector in detectors)
            detector.TakeFingersThatAreThere();
    }

    public void TouchDownDetected(int touchId, Vector2 position) => OnTouchDownDetected?.Invoke(touchId, position);

    public void TouchDragDetected(int touchId, Vector2 position) => OnTouchDragDetected?.Invoke(touchId, position);

    public void TouchUpDetected(int touchId, Vector2 position) => OnTouchUpDetected?.Invoke(touchId, position);
}
