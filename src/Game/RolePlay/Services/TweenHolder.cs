namespace Zudadezadar.Gameplay.Shared;

/// <summary>Holds one movement, so that its owner can stop it, let it rest or end it early.</summary>
public sealed class TweenHolder
{
    private Tween tween;

    public TweenHolder()
    {
    }

    public TweenHolder(Tween tween) => SetTweenToHold(tween);

    /// <summary>It moves, or rests on the way.</summary>
    public bool ContainsTween() => tween.IsRunning;

    public bool IsPaused() => tween.IsPaused;

    /// <summary>One that was held before goes on by itself.</summary>
    public void SetTweenToHold(Tween tween) => this.tween = tween;

    /// <summary>Nobody is called back.</summary>
    public void StopTween() => tween.Stop();

    public void PauseTween() => tween.IsPaused = true;

    public void ResumeTween() => tween.IsPaused = false;

    /// <summary>Calls back, but leaves everything where it is.</summary>
    public void CompleteTween()
    {
        var onComplete = GetOnComplete(tween);
        StopTween();
        onComplete?.Invoke();
    }

    public bool TryGetTween(out Tween held)
    {
        held = tween;
        return held.IsRunning;
    }

    /// <summary>Called before those who wait already.</summary>
    public void AddOnComplete(Action onCompleteToAdd) => AddOnComplete(tween, onCompleteToAdd);

    public static Tween AddOnComplete(Tween tween, Action onCompleteToAdd)
    {
        tween.OnDone = onCompleteToAdd + tween.OnDone;
        return tween;
    }

    public static Action? GetOnComplete(Tween tween) => tween.OnDone;
}
