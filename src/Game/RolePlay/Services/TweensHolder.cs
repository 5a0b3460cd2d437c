/*
 * Wraps each movement in a TweenHolder of its own, so that one call stops, pauses or resumes the
 * whole group.
 */
namespace Zudadezadar.Gameplay.Shared;

/// <summary>The same for several movements that belong together.</summary>
public sealed class TweensHolder
{
    private readonly List<TweenHolder> tweenHolders = [];

    public bool ContainsTweens() => tweenHolders.Exists(static holder => holder.ContainsTween());

    public void SetTweenToHold(Tween tween)
    {
        // Finished ones are cleared out only here, which keeps the list from growing; paused ones
        // still count as held and stay.
        tweenHolders.RemoveAll(static holder => !holder.ContainsTween());
        tweenHolders.Add(new(tween));
    }

    public void StopAllTweens()
    {
        foreach (var holder in tweenHolders)
            holder.StopTween();
        tweenHolders.Clear();
    }

    public void PauseAllTweens()
    {
        foreach (var holder in tweenHolders)
            holder.PauseTween();
    }

    public void ResumeAllTweens()
    {
        foreach (var holder in tweenHolders)
            holder.ResumeTween();
    }
}
