namespace Zudadezadar.Gameplay.Shared.HittingMinigame;

/// <summary>Lets a hammer come, swing, and go again: from nowhere, or from the paw that holds it.</summary>
public sealed class HammerAnimator : Component
{
    private const float FadeSeconds = 0.1f;

    private Tween way;

    /// <summary>From what is hit to the end of the handle.</summary>
    public Vector3 Offset { get; init; } = new(3.4f, 0, 0);

    /// <summary>This paw swings it, and never lets go.</summary>
    public HoldingArm? Holder { get; init; }

    public HammerHitAnimation HitAnimation { get; init; } = new();

    internal bool IsAtRest => !way.IsRunning && !HitAnimation.IsPlaying;

    /// <param name="place">It may give way under the blow: the hammer goes down with it.</param>
    public void PlayHitAnimation(Func<Vector3> place, Action onLanded)
    {
        Come(() => place() + Offset).Play(ref way);
        HitAnimation.PlayHitAnimation(Node, Land, () => Go().Play(ref way));

        void Land()
        {
            onLanded();
            Motion.Of(HitAnimation.PressDuration, Ease.Linear, _ => Node.WorldPosition = place() + Offset, Node).Play(ref way);
        }
    }

    protected override void OnCreated()
    {
        if (Holder != null)
            return;
        Get<SpriteRenderer>()!.Alpha = 0;
        Node.Active = false;
    }

    private Motion Come(Func<Vector3> place)
    {
        if (Holder != null)
        {
            Holder.IsCarried = true;
            return Node.HopTo(place, 0, HitAnimation.SecondsToLand, Ease.InOutSine);
        }
        Node.Active = true;
        Node.WorldPosition = place();
        return Get<SpriteRenderer>()!.FadeTo(1, FadeSeconds, Ease.Linear);
    }

    private Motion Go() => Holder != null
        ? Motion.Call(() => Holder.IsCarried = false)
        : Motion.Sequence(Get<SpriteRenderer>()!.FadeTo(0, FadeSeconds, Ease.Linear), Motion.Call(() => Node.Active = false));
}
