/*
 * Adds animations to a weighable thing by overriding the steps of its base class: appearing, being
 * dragged, landing and winning. Between them a countdown in OnStep plays another idle animation
 * after five quiet seconds; landing and winning restart it, so that their own animation gets time
 * to be seen.
 */
namespace Activities.HappyScales;

/// <summary>A thing that lives: it looks about, kicks in the air and is glad.</summary>
public sealed class WeighSpineItem : WeighItem
{
    private const float IdleSeconds = 5;

    private float idleTime = IdleSeconds;

    public required ISpineAnimationsPlayer AnimationsPlayer { get; init; }

    private bool IsBusy => !IsIdle || IsPhysicsEnabled;

    public override void EnableItem(Vector2 spot, float delay)
    {
        base.EnableItem(spot, delay);
        AnimationsPlayer.PlayRandomIdleMixAnimation();
    }

    public override void PlayWinAnimation()
    {
        AnimationsPlayer.PlayRandomWinAnimation();
        ResetIdleTime();
    }

    protected override void BeginDragging()
    {
        base.BeginDragging();
        AnimationsPlayer.PlayRandomDraggingAnimation();
    }

    protected override void OnLanded()
    {
        base.OnLanded();
        AnimationsPlayer.PlayRandomPositiveReaction();
        ResetIdleTime();
    }

    protected override void OnStep()
    {
        base.OnStep();
        // Being busy halts the countdown without resetting it: with 2 seconds left at the start of
        // a drag, 2 are left until landing sets it back to 5.
        if (IsBusy)
            return;
        idleTime -= Time.Delta;
        if (idleTime > 0)
            return;
        AnimationsPlayer.PlayRandomIdleMixAnimation();
        ResetIdleTime();
    }

    private void ResetIdleTime() => idleTime = IdleSeconds;
}
