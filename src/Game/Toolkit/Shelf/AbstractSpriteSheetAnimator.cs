namespace Utility;

/// <summary>Plays one row of pictures in, waits, and plays another one out.</summary>
public abstract class AbstractSpriteSheetAnimator : Component, IUsesPictures
{
    private Routine? animation;

    public bool PlayOnAwake { get; init; }

    public float FramesPerSecond { get; init; } = 20;

    public IReadOnlyList<Sprite> InFrames { get; init; } = [];

    public IReadOnlyList<Sprite> OutFrames { get; init; } = [];

    public float InDuration => FramesPerSecond > 0 ? InFrames.Count / FramesPerSecond : 0;

    public float OutDuration => FramesPerSecond > 0 ? OutFrames.Count / FramesPerSecond : 0;

    protected abstract void SetSprite(Sprite sprite);

    public void ListPictures(PictureNeeds needs)
    {
        foreach (var sprite in InFrames.Concat(OutFrames))
            needs.Add(sprite);
    }

    protected override void OnCreated()
    {
        if (PlayOnAwake)
            StartAnimation(0, 0);
    }

    /// <returns>Seconds until all is over.</returns>
    public float StartAnimation(float inDelay, float outDelay, Action? onInCompleted = null, Action? onOutCompleted = null)
    {
        StopAnimation();
        animation = Run(Animate(inDelay, outDelay, onInCompleted, onOutCompleted));
        return InDuration + OutDuration + inDelay + outDelay;
    }

    /// <summary>The picture on show stays.</summary>
    public void StopAnimation()
    {
        animation?.Stop();
        animation = null;
    }

    private IEnumerator<Wait?> Animate(float inDelay, float outDelay, Action? onInCompleted, Action? onOutCompleted)
    {
        var frame = Wait.Seconds(1 / MathF.Max(FramesPerSecond, 0.01f));
        yield return Wait.Seconds(inDelay);
        for (var i = 0; i < InFrames.Count; i++)
        {
            if (i == InFrames.Count - 1)
            {
                onInCompleted?.Invoke();
                yield return Wait.Seconds(outDelay);
            }
            SetSprite(InFrames[i]);
            yield return frame;
        }
        for (var i = 0; i < OutFrames.Count; i++)
        {
            if (i == OutFrames.Count - 1)
                onOutCompleted?.Invoke();
            SetSprite(OutFrames[i]);
            yield return frame;
        }
    }
}
