/*
 * Starts tweens for numbers, rotation, scale, position and alpha. The methods that return a Tween
 * give default when the subject is missing; the two move methods return nothing, and then log a
 * warning and leave onComplete uncalled. Eases for numbers, rotation and alpha go through Cut,
 * which swaps the overshooting ones for a clamped curve of 33 keys.
 */
namespace Activities.Toolkit;

/// <summary>Ready-made movements for the things of a game. Without a subject they do nothing.</summary>
public static class TweenUtils
{
    public const float DefaultMoveToAnimationDuration = 1;

    /// <summary>
    /// The getter is called once, here, so the start value is fixed when the tween is made.
    /// </summary>
    public static Tween TweenFloat(Func<float>? getter, Action<float>? setter, float endValue, float duration, Ease ease = Ease.OutCubic) =>
        getter == null || setter == null ? default : Motion.Value(getter(), endValue, duration, Cut(ease), setter).Play();

    /// <summary>As it is seen in the world. Turns as plain numbers: from 350 to 10 degrees it goes the long way.</summary>
    public static Tween TweenRotate(Node? subject, Vector3 targetEulerAngles, float duration = 1, Ease ease = Ease.OutCubic)
    {
        if (!subject.Exists())
            return default;
        // X and Y are local angles but Z is the world angle, and the target is read the same way:
        // under a parent turned by 30 degrees, a Z of 90 ends at a local 60.
        return NodeMotions.Between(subject, duration, Cut(ease), () => subject.Angles with { Z = subject.WorldAngle }, targetEulerAngles, angles =>
        {
            // The order matters: Angles sets Z as a local angle, which WorldAngle then replaces
            // with the world one.
            subject.Angles = angles;
            subject.WorldAngle = angles.Z;
        }).Play();
    }

    /// <summary>Until the delay is over, it stays as it is.</summary>
    public static Tween TweenScaleToggle(Node? subject, bool show = true, float duration = 0.3f, Vector3? startScale = null, Vector3? endScale = null, float startDelay = 0)
    {
        if (!subject.Exists())
            return default;
        // Without startScale it begins at the scale of this moment, read before startDelay has
        // passed. A given endScale overrides show.
        var (from, to) = (startScale ?? subject.Scale, endScale ?? (show ? Vector3.One : Vector3.Zero));
        return Motion.Of(duration, Ease.OutCubic, t => subject.Scale = Vector3.Lerp(from, to, t), subject).Play(startDelay);
    }

    public static void MoveTransformTo(Node? subject, Vector3 target, float duration = DefaultMoveToAnimationDuration, Ease ease = Ease.Linear, float startDelay = 0, Action? onComplete = null)
    {
        if (IsThere(subject))
            subject!.MoveWorldTo(target, duration, ease).Play(startDelay, onDone: onComplete);
    }

    /// <summary>
    /// The target is in the parent's space, while MoveTransformTo takes a world position.
    /// </summary>
    public static void LocalMoveTransformTo(Node? subject, Vector3 target, float duration = DefaultMoveToAnimationDuration, Ease ease = Ease.Linear, float startDelay = 0, Action? onComplete = null)
    {
        if (IsThere(subject))
            subject!.MoveTo(target, duration, ease).Play(startDelay, onDone: onComplete);
    }

    public static Tween TweenSpriteAlphaToggle(Renderer? sprite, bool show, float duration = 0.3f, float? startAlpha = null, Ease ease = Ease.OutCubic)
    {
        if (!sprite.Exists())
            return default;
        // A given startAlpha is applied at once, so that the getter below finds it as the start.
        sprite.Alpha = startAlpha ?? sprite.Alpha;
        return NodeMotions.Between(sprite, duration, Cut(ease), () => sprite.Alpha, show ? 1 : 0, alpha => sprite.Alpha = alpha).Play();
    }

    // These never go past their ends, so an ease that does is cut flat there.
    private static Easing Cut(Ease ease) => ease is Ease.InBack or Ease.OutBack or Ease.InOutBack or Ease.InElastic or Ease.OutElastic or Ease.InOutElastic
        ? new Curve([.. Enumerable.Range(0, 33).Select(i => new Curve.Key(i / 32f, Math.Clamp(Eases.At(ease, i / 32f), 0, 1)))])
        : ease;

    /// <summary>
    /// The move methods return no Tween, so this warning is the only sign of a missing subject.
    /// </summary>
    private static bool IsThere(Node? subject)
    {
        if (!subject.Exists())
            Log.Warning("TweenUtils.MoveTransformTo: subject is null - aborting.");
        return subject.Exists();
    }
}
