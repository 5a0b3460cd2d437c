namespace Zudadezadar.Gameplay.Shared;

/// <summary>A lamp that flashes.</summary>
public sealed class FireTruckSirenAnimation : Component
{
    private readonly TweenHolder tweenHolder = new();

    /// <summary>The one on the same object, if left out.</summary>
    public SpriteRenderer SpriteRenderer
    {
        get => field ?? Node.Get<SpriteRenderer>()!;
        init;
    }

    public float TargetAlpha { get; init; } = 0.5f;

    /// <summary>Seconds from bright to dim.</summary>
    public float Duration { get; init; } = 1;

    /// <summary>Of two lamps, the one that waits as long as the other fades flashes in turn with it.</summary>
    public float Delay { get; init; }

    protected override void OnStarted() => StartFadeLoop();

    public void StartFadeLoop()
    {
        if (!tweenHolder.ContainsTween())
            tweenHolder.SetTweenToHold(SpriteRenderer.FadeTo(TargetAlpha, Duration, Ease.InOutSine).Adorn(Cycle.Yoyo, Delay));
    }
}
