namespace Zudadezadar.Gameplay.Police;

/// <summary>Something rings: it swings and gives way, and is as it was when it stops.</summary>
public abstract class RingingAnimation : IPlayerAnimation
{
    private readonly TweensHolder tweens = new();
    private readonly Vector3 restPlace;
    private readonly float restAngle;

    protected RingingAnimation(Node objectTransform)
    {
        ObjectTransform = objectTransform;
        (restPlace, RestSize, restAngle) = (objectTransform.Position, objectTransform.Scale, objectTransform.Angle);
    }

    public Node ObjectTransform { get; }

    /// <summary>It rings until it is stopped.</summary>
    public bool Loop { get; init; }

    public int RingCount { get; init; } = 6;

    /// <summary>Degrees.</summary>
    public float RingAngle { get; init; }

    /// <summary>Seconds for each swing, as are the other speeds.</summary>
    public float RingSpeed { get; init; }

    public float SquashAmount { get; init; }

    public float SquashSpeed { get; init; }

    public bool IsPlaying { get; private set; }

    protected Vector3 RestSize { get; }

    public event Action<IPlayerAnimation>? OnAnimationCompleted;

    public void PlayAnimation()
    {
        StopAnimation();
        IsPlaying = true;
        Begin();
    }

    public void StopAnimation()
    {
        tweens.StopAllTweens();
        if (!IsPlaying)
            return;
        IsPlaying = false;
        (ObjectTransform.Position, ObjectTransform.Scale, ObjectTransform.Angle) = (restPlace, RestSize, restAngle);
    }

    protected abstract void Begin();

    /// <param name="cycles">There and back, unless it rings on.</param>
    protected void Swing(Motion motion, int cycles, bool isLast = false) =>
        tweens.SetTweenToHold(motion.Play(0, Loop ? -1 : 2 * cycles, Cycle.Yoyo, isLast ? End : null));

    private void End()
    {
        StopAnimation();
        OnAnimationCompleted?.Invoke(this);
    }
}
