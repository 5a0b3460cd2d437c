/*
 * Repeats a pause, a rise and a fall for as long as it is enabled. Wait builds one round and, when
 * that has played out, calls itself with Cooldown, so InitialDelay counts only for the first
 * round. Disabling stops the round held in animationTween, and enabling starts afresh from
 * DownPosition.
 */
namespace Utility;

/// <summary>Makes an element of the user interface hop now and then, so that it is noticed.</summary>
public sealed class BounceUpAnimation : Component
{
    private Tween animationTween;

    public Easing UpCurve { get; init; } = Ease.OutQuad;

    public float UpTime { get; init; } = 1;

    public Vector3 UpPosition { get; init; }

    public Easing DownCurve { get; init; } = Ease.OutBounce;

    public float DownTime { get; init; } = 1;

    public Vector3 DownPosition { get; init; }

    public float Cooldown { get; init; } = 7;

    public float InitialDelay { get; init; }

    protected override void OnEnabled()
    {
        Place = DownPosition.XY();
        Wait(InitialDelay);
    }

    protected override void OnDisabled() => animationTween.Stop();

    private Vector2 Place
    {
        // An element with a frame is moved by the frame's offset, any other by its position, so
        // both motions work for either.
        get => Node.Rect?.Offset ?? Node.Position.XY();
        set
        {
            if (Node.Rect is { } rect)
                rect.Offset = value;
            else
                Node.Position = Node.Position.WithXY(value);
        }
    }

    private void Wait(float seconds) =>
        animationTween = Motion.Sequence(
            Motion.Pause(seconds),
            NodeMotions.Between(Node, UpTime, UpCurve, () => Place, UpPosition.XY(), value => Place = value),
            NodeMotions.Between(Node, DownTime, DownCurve, () => Place, DownPosition.XY(), value => Place = value))
            .Play(() => Wait(Cooldown));
}
