namespace Zudadezadar.Gameplay.Shared;

/// <summary>The way by which fingers reach a thing: those on itself, and those that another object hands on to it.</summary>
public sealed class InteractionDetectorFunctionality
{
    public event Action<int, Vector2>? OnTouchDownDetected;

    public event Action<int, Vector2>? OnTouchDragDetected;

    public event Action<int, Vector2>? OnTouchUpDetected;

    public void StartAutoInteractionDetection(Node sceneObject)
    {
        if (sceneObject.Get<Collider>() == null)
            sceneObject.Add(new CircleCollider { IsTrigger = true });
        var interactionDetector = ComponentsHelper.PrepareComponent<InteractionDetector>(sceneObject);
        interactionDetector.OnTouchDown += TouchDownDetected;
        interactionDetector.OnTouchMove += TouchDragDetected;
        interactionDetector.OnTouchUp += TouchUpDetected;
    }

    public void TouchDownDetected(int touchId, Vector2 position) => OnTouchDownDetected?.Invoke(touchId, position);

    public void TouchDragDetected(int touchId, Vector2 position) => OnTouchDragDetected?.Invoke(touchId, position);

    public void TouchUpDetected(int touchId, Vector2 position) => OnTouchUpDetected?.Invoke(touchId, position);
}
