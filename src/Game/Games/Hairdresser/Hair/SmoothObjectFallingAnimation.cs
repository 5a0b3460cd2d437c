namespace Zudadezadar.Gameplay.Hairdresser;

/// <summary>Cut hair falls a little way, and fades.</summary>
public sealed class SmoothObjectFallingAnimation : Component
{
    private const float Way = 1;
    private const float AnimationDuration = 0.5f;

    public bool AutoStart { get; init; } = true;

    public void PlayAnimation() =>
        Motion.Together(Node.MoveYTo(Node.Y - Way, AnimationDuration, Ease.InQuad), Get<SpriteRenderer>()!.FadeTo(0, AnimationDuration, Ease.InQuad)).Play(Node.Destroy);

    protected override void OnStarted()
    {
        if (AutoStart)
            PlayAnimation();
    }
}
