namespace Zudadezadar.Gameplay.Shared;

/// <summary>Changes an object over some time. The next change takes the place of one that still goes on, which then never calls back.</summary>
public abstract class ObjectTweenFunctionality
{
    private readonly TweenHolder tweenHolder = new();

    public Ease EaseType { get; init; } = Ease.OutQuad;

    public bool IsPlaying => tweenHolder.ContainsTween();

    /// <summary>It has arrived. Who listens only after the start doesn't hear of it.</summary>
    public event Action? OnCompleted;

    protected Tween Start(Motion motion, bool loops = false)
    {
        Stop();
        var tween = loops ? motion.Loop(Cycle.Yoyo) : motion.Play(OnCompleted);
        tweenHolder.SetTweenToHold(tween);
        return tween;
    }

    protected void Stop() => tweenHolder.StopTween();
}
