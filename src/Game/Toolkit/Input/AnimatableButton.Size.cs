namespace Utility;

/// <summary>How large it is: a button gives way and comes back, appears, vanishes and pulsates.</summary>
public partial class AnimatableButton
{
    private const float Reached = 1e-10f; // squared

    private Vector3? initScale;
    private Node? scaleTarget;
    private Tween scaleTween;

    public bool ScaleOnPointerDown { get; init; } = true;

    /// <summary>The pressed size in shares of the rest size.</summary>
    public float ScaleDownMultiplier { get; init; } = 0.9f;

    /// <summary>Seconds in which it gives way.</summary>
    public float PressDuration { get; init; } = 0.15f;

    /// <summary>Seconds of the spring back.</summary>
    public float ScaleDuration { get; init; } = 0.15f;

    public Ease ReleaseEase { get; init; } = Ease.OutBack;

    /// <summary>Squared: a size this near counts as reached.</summary>
    public float ScaleToleranceSqr { get; init; } = 0.01f;

    /// <summary>The rest size, to which every movement returns. Setting it does not change the size now.</summary>
    public Vector3 InitScale
    {
        get => initScale ?? default;
        set => initScale = value;
    }

    /// <summary>The object that gives way: the button's own, unless another was set.</summary>
    public Node ScaleTarget
    {
        get
        {
            if (!scaleTarget.Exists())
                SetScaleTarget(Node);
            return scaleTarget!;
        }
    }

    public void SetScaleTarget(Node target)
    {
        scaleTarget = target;
        TakeScale(target.Scale);
    }

    /// <summary>Grows from whatever size it has to the rest size.</summary>
    public virtual void Show(float time, float delay = 0, Ease ease = Ease.OutBack, Action? onShowCompleted = null) =>
        ScaleOrSet(InitScale, time, delay, ease, onShowCompleted);

    public virtual void Hide(float time, Ease ease = Ease.InBack, Action? onHideCompleted = null) =>
        ScaleOrSet(Vector3.Zero, time, 0, ease, onHideCompleted);

    /// <param name="cycles">Legs out or back: an even number ends at the rest size.</param>
    public void Pulsate(float strength, int cycles, float duration)
    {
        if (!scaleTween.IsRunning)
            ScaleAnimatedEase(InitScale * strength, duration, ease: Ease.OutSine, cycles: cycles, mode: Cycle.Yoyo);
    }

    public virtual void ScaleToInit(Ease ease) => ScaleExactly(InitScale, ScaleDuration, 0, ease, null);

    /// <summary>On a hidden or switched-off button it only calls back, so that nobody waits for ever.</summary>
    public void ScaleAnimatedEase(Vector3 targetScale, float time, float delay = 0, Ease ease = Ease.OutQuad, int cycles = 1, Cycle mode = Cycle.Restart, Action? onScaleCompleted = null)
    {
        if (IsActiveAndEnabled)
            ScaleAnimated(targetScale, time, delay, ease, cycles, mode, ScaleToleranceSqr, onScaleCompleted);
        else
            onScaleCompleted?.Invoke();
    }

    /// <summary>On a hidden or switched-off button it does nothing at all.</summary>
    public virtual void ScaleAnimatedCurve(Vector3 targetScale, float time, float delay, Curve curve, int cycles = 1, Cycle mode = Cycle.Restart, Action? onScaleCompleted = null)
    {
        if (IsActiveAndEnabled)
            ScaleAnimated(targetScale, time, delay, curve, cycles, mode, Reached, onScaleCompleted);
    }

    // Without the tolerance: small or large things that give way only a little would not answer the finger at all.
    protected void GiveWay() => ScaleExactly(InitScale * ScaleDownMultiplier, PressDuration, 0, Ease.OutBack, null);

    public void CancelScaleTween() => scaleTween.Stop();

    // A button that is hidden at size zero when it is met would otherwise rest at zero and vanish at the next press.
    private void TakeScale(Vector3 scale) => InitScale = scale.LengthSquared() < 1e-4f ? initScale ?? Vector3.One : scale;

    // Without the tolerance: a movement that is cut short near its end would leave a button a little too small for good.
    private void ScaleExactly(Vector3 scale, float time, float delay, Ease ease, Action? onDone)
    {
        if (IsActiveAndEnabled)
            ScaleAnimated(scale, time, delay, ease, 1, Cycle.Restart, Reached, onDone);
        else
            onDone?.Invoke();
    }

    private void ScaleAnimated(Vector3 to, float time, float delay, Easing easing, int cycles, Cycle mode, float tolerance, Action? onDone)
    {
        CancelScaleTween();
        if (Vector3.DistanceSquared(ScaleTarget.Scale, to) < tolerance)
            onDone?.Invoke();
        else
            scaleTween = ScaleTarget.ScaleTo(to, time, easing).Play(delay, cycles, mode, onDone);
    }

    private void ScaleOrSet(Vector3 scale, float time, float delay, Ease ease, Action? onDone)
    {
        if (time != 0)
        {
            ScaleExactly(scale, time, delay, ease, onDone);
            return;
        }
        CancelScaleTween();
        ScaleTarget.Scale = scale;
        onDone?.Invoke();
    }
}
