namespace Zudadezadar.Gameplay.Shared;

/// <summary>Flat and wide under a finger, as soft things are.</summary>
public sealed class SquashStretchClickAnimator : ClickAnimator
{
    public override Vector2 PressScale { get; init; } = new(1.1f, 0.85f);

    protected override (float Seconds, Ease Ease) Press => (0.08f, Ease.OutQuad);

    protected override (float Seconds, Ease Ease) Release => (0.4f, Ease.OutElastic);
}
