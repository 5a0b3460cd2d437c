namespace Zudadezadar.Gameplay.Sandbox;

/// <summary>Moves once at each tap. Small children tap in bursts: what it has begun it ends first.</summary>
public sealed class StartAnimationOnClick : ClickFeedback
{
    public required IPlayerAnimation Animation { get; init; }

    public void Play()
    {
        if (!Animation.IsPlaying)
            Animation.PlayAnimation();
    }

    protected override void Answer() => Play();
}
