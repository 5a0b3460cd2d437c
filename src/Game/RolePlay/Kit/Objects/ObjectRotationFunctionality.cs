namespace Zudadezadar.Gameplay.Shared;

/// <summary>Turns an object to an angle in the world, the shorter way round.</summary>
public sealed class ObjectRotationFunctionality : ObjectTweenFunctionality
{
    public Node? ObjectToRotate { get; init; }

    public float TargetRotation { get; init; }

    /// <summary>That of the latest turn.</summary>
    public float Duration { get; set; } = 0.5f;

    public Tween RotateToAngle() => RotateToAngle(ObjectToRotate!, TargetRotation, Duration, EaseType);

    /// <param name="duration">Left out, it takes as long as the one before.</param>
    public Tween RotateToAngle(Node objectToRotate, float angle, float? duration = null, Ease ease = Ease.OutQuad) =>
        Start(Turn(objectToRotate, angle, duration, ease));

    /// <summary>There and back until it is stopped.</summary>
    public Tween LoopRotateToAngle(Node objectToRotate, float angle, float? duration = null, Ease ease = Ease.OutQuad) =>
        Start(Turn(objectToRotate, angle, duration, ease), loops: true);

    public void StopRotation() => Stop();

    private Motion Turn(Node node, float angle, float? duration, Ease ease)
    {
        Duration = duration ?? Duration;
        var (from, way) = (0f, 0f);
        return Motion.Of(Duration, ease, t => node.WorldAngle = from + way * t, node, () =>
        {
            from = node.WorldAngle;
            way = MathF.IEEERemainder(angle - from, 360);
        });
    }
}
