namespace Zudadezadar.Gameplay.Shared;

/// <summary>Flat and wide under a finger, as soft things are.</summary>
public sealed class SquashStretchClickAnimator : ClickAnimator
{
    private const float PressTime = 0.08f;
    private const float ReleaseTime = 0.2f;

    public override Vector2 PressScale { get; init; } = new(1.1f, 0.85f);

    protected override (float Seconds, Ease Ease) Press => (PressTime, Ease.InBack);

    protected override (float Seconds, Ease Ease) Release => (ReleaseTime, Ease.OutElastic);
}
