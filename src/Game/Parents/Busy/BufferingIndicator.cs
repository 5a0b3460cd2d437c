/*
 * Moves one ball of the buffering animation, stopping its last tween first so that a new move
 * replaces it.
 */
namespace Subscription.BufferingScreen;

public sealed class BufferingIndicator : Component
{
    private Tween movement;

    public void MoveToTargetPosition(Vector3 target, float duration, float startDelay, Action? onComplete)
    {
        movement.Stop();
        movement = Node.MoveTo(target, duration, Ease.InOutSine).Play(startDelay, onDone: onComplete, unscaled: true);
    }

    public void Stop() => movement.Stop();
}
