namespace Zudadezadar.Gameplay.Shared;

public enum AnimationType
{
    /// <summary>There and back.</summary>
    PingPong = 0,

    RotateForever = 1,
}

/// <summary>Rocks or turns. It adds to whatever else turns the object.</summary>
public class IdleRotateAnimation : Component, IDraggableIdleAnimation
{
    private readonly TweenHolder activeTween = new();
    private float turned;

    public bool AutoStart { get; init; } = true;

    /// <summary>Back to the pose in which it began. Otherwise it rests on the way and goes on from there.</summary>
    public bool ResetOnStop { get; init; } = true;

    public AnimationType AnimationType { get; init; }

    public float RotationAngle { get; init; } = 10;

    /// <summary>Seconds for one way, or for a whole turn.</summary>
    public float RotationDuration { get; init; } = 1;

    /// <summary>Seconds of rest. With them it shakes itself now and then, twice to both sides in its time.</summary>
    public float PauseDuration { get; init; }

    /// <summary>Also while it rests on the way.</summary>
    public bool IsPlaying => activeTween.ContainsTween();

    public void PlayAnimation()
    {
        if (activeTween.IsPaused())
        {
            activeTween.ResumeTween();
            return;
        }
        Reset();
        activeTween.SetTweenToHold(this switch
        {
            { AnimationType: AnimationType.RotateForever } => Turn(Ease.Linear, static t => t * 360).Adorn(),
            { PauseDuration: > 0 } => Motion.Sequence(Motion.Pause(PauseDuration), Turn(Ease.Linear, t => MathF.Sin(t * 2 * MathF.Tau) * RotationAngle)).Adorn(),
            _ => Turn(Ease.InOutSine, t => t * RotationAngle).Adorn(Cycle.Yoyo),
        });
    }

    public void StopAnimation()
    {
        if (ResetOnStop)
            Reset();
        else
            activeTween.PauseTween();
    }

    protected override void OnEnabled()
    {
        if (AutoStart)
            PlayAnimation();
    }

    protected override void OnDisabled() => StopAnimation();

    private Motion Turn(Ease ease, Func<float, float> angle) => Motion.Of(RotationDuration, ease, t => TurnTo(angle(t)), this);

    private void TurnTo(float angle)
    {
        Node.Angle += angle - turned;
        turned = angle;
    }

    private void Reset()
    {
        activeTween.StopTween();
        TurnTo(0);
    }
}
