namespace Utility;

/// <summary>Turns its object, once or for ever.</summary>
public sealed class ZRotateAnimator : Component
{
    private Tween rotateTween;

    public bool StartRotateOnStart { get; init; }

    public float TargetZRotation { get; init; } = -360;

    public float RotateDurationSeconds { get; init; } = 0.82f;

    public bool RotateLoop { get; init; }

    protected override void OnStarted()
    {
        if (StartRotateOnStart)
            StartRotate();
    }

    public void StartRotate()
    {
        StopRotate();
        Node.Angles = Vector3.Zero;
        rotateTween = Motion.Value(0, TargetZRotation, RotateDurationSeconds, Ease.Linear, angle => Node.Angle = angle % 360, Node)
            .Play(0, RotateLoop ? -1 : 1, Cycle.Incremental);
    }

    public void StopRotate() => rotateTween.Stop();
}
