/*
 * Checks the object and the duration, then hands a scaling motion to the base class's Start. Scale
 * takes its values from the properties, ScaleToSize from its arguments.
 */
namespace Zudadezadar.Gameplay.Shared;

/// <summary>Lets an object grow or shrink.</summary>
public sealed class ObjectScaleFunctionality : ObjectTweenFunctionality
{
    public Node? ObjectToScale { get; init; }

    public Vector3 TargetScale { get; init; } = Vector3.One;

    /// <summary>That of the latest change.</summary>
    public float Duration { get; set; } = 0.5f;

    public void Scale() => ScaleToSize(ObjectToScale, TargetScale, Duration, EaseType);

    public void ScaleToSize(Node? objectToScale, Vector3 scale, float duration, Ease ease)
    {
        // Both checks return before anything is changed, so a refused call leaves Duration and a
        // change under way as they were.
        if (!objectToScale.Exists())
        {
            ConsoleLogger.LogWarning("Object to scale is not assigned in ObjectScaleFunctionality");
            return;
        }
        if (duration <= 0)
        {
            ConsoleLogger.LogWarning("Scale duration must be greater than zero in ObjectScaleFunctionality");
            return;
        }
        // The next Scale takes this long, too.
        Duration = duration;
        Start(objectToScale.ScaleTo(scale, duration, ease));
    }

    public void StopScaling() => Stop();
}
