namespace Zudadezadar.Gameplay.Shared;

/// <summary>
/// A step that is done when all its movements have ended. Stopped, it leaves everything as it is at that moment. Each movement is
/// on its own: where one object is gone, the others go on.
/// </summary>
public abstract class MotionAction : ActionBase
{
    private readonly TweensHolder tweens = new();

    public sealed override bool IsActionCompleteOnStartAllowed => true;

    /// <summary>Also after the script has gone on.</summary>
    protected bool IsMoving => tweens.ContainsTweens();

    public override void StartAction()
    {
        base.StartAction();
        tweens.StopAllTweens();
        var (longest, started, arrived) = (0f, 0, 0);
        foreach (var motion in MakeMotions())
        {
            var tween = motion.Play(() => arrived++);
            if (motion.Length <= 0)
                tween.Complete();
            tweens.SetTweenToHold(tween);
            started++;
            longest = MathF.Max(longest, motion.Length);
        }
        if (longest <= 0)
            ConsoleLogger.LogWarning($"{this} has nothing to move, or no time for it.");
        CompleteWhen(() =>
        {
            if (IsMoving)
                return false;
            if (arrived < started)
                ConsoleLogger.LogWarning($"{this} ends early: what it moved is gone.");
            return true;
        });
    }

    public override void StopAction()
    {
        base.StopAction();
        tweens.StopAllTweens();
    }

    protected abstract IEnumerable<Motion> MakeMotions();
}
