namespace Activities;

/// <summary>A hand that shows what to do: it taps, holds or swipes.</summary>
public sealed class HintHand : Component, IHintHandController
{
    private const float SwipeDuration = 0.5f;
    private const string TapClip = "Tap";
    private const string HoldClip = "Hold";
    private const int Order = 500; // over all that it points at
    private const float Length = 2.6f;

    private Tween swipeTween;
    private Routine? running;
    private float localRotation;

    public required SkeletonRenderer SkeletonAnimation { get; init; }

    public event Action<HintHand>? OnHideComplete;

    public bool IsAlive { get; set; }

    /// <summary>New hints are refused.</summary>
    public bool IsPaused { get; set; }

    public float LocalRotation
    {
        get => localRotation;
        set => Node.Angle = localRotation = value;
    }

    public static HintHand Add(Node parent)
    {
        var node = parent.Add("HintHand");
        var skeleton = node.Add(new SkeletonRenderer { Figure = Figures.Get("hint-hand"), Height = Length, Order = Order, Clip = TapClip });
        return node.Add(new HintHand { SkeletonAnimation = skeleton });
    }

    /// <param name="times">-1 goes on until it is stopped.</param>
    public void HintTap(Vector3 worldPos, int times, Action? onComplete = null) => Begin(TapRoutine(worldPos, times, onComplete));

    public void HintHold(Vector3 worldPos, float holdDuration, Action? onComplete = null)
    {
        if (IsPaused)
            return;
        if (holdDuration > 0)
        {
            Begin(HoldRoutine(worldPos, holdDuration, onComplete));
            return;
        }
        Log.Error("HintHold called with non-positive or zero duration. Skipping.");
        onComplete?.Invoke();
    }

    public void HintSwipe(Vector3 startWorldPos, Vector3 endWorldPos, float startHoldDuration, float endHoldDuration, float completeDelayDuration = 0, Action? onComplete = null)
    {
        if (IsPaused)
            return;
        if (startHoldDuration >= 0 && endHoldDuration >= 0)
        {
            Begin(SwipeRoutine(startWorldPos, endWorldPos, startHoldDuration, endHoldDuration, completeDelayDuration, onComplete));
            return;
        }
        Log.Error("HintSwipe called with non-positive durations. Skipping.");
        onComplete?.Invoke();
    }

    public void Pause() => IsPaused = true;

    public void Resume() => IsPaused = false;

    public void SetHandWorldPos(Vector3 position) => Node.WorldPosition = position;

    /// <returns>How many seconds it takes.</returns>
    public float PlayAnimation(string clip, bool loop = false) => SkeletonAnimation.Skeleton.Tracks.Set(0, clip, loop).Clip!.Seconds;

    public void StopAndHide()
    {
        StopCurrentHint();
        IsPaused = false;
        OnHideComplete?.Invoke(this);
    }

    public void StopCurrentHint()
    {
        running?.Stop();
        running = null;
        swipeTween.Stop();
        IsAlive = false;
    }

    // Whoever gets this hand next must not inherit a pause or a movement.
    protected override void OnDisabled()
    {
        StopCurrentHint();
        IsPaused = false;
        LocalRotation = 0;
    }

    private void Begin(IEnumerator<Wait?> hint)
    {
        if (IsPaused)
            return;
        StopCurrentHint();
        IsAlive = true;
        running = Run(hint);
    }

    private IEnumerator<Wait?> TapRoutine(Vector3 worldPos, int times, Action? onComplete)
    {
        PointAt(worldPos);
        for (var i = 0; times == -1 || i < times; i++)
            yield return Yielder.WaitForSeconds(PlayAnimation(TapClip));
        Finish(onComplete);
    }

    private IEnumerator<Wait?> HoldRoutine(Vector3 worldPos, float holdDuration, Action? onComplete)
    {
        PointAt(worldPos);
        PlayAnimation(HoldClip);
        yield return Yielder.WaitForSeconds(holdDuration);
        Finish(onComplete);
    }

    private IEnumerator<Wait?> SwipeRoutine(Vector3 start, Vector3 end, float startHold, float endHold, float completeDelay, Action? onComplete)
    {
        PointAt(start, lowest: MathF.Min(start.Y, end.Y));
        PlayAnimation(HoldClip);
        if (startHold > 0)
            yield return Yielder.WaitForSeconds(startHold);
        swipeTween = Node.MoveWorldTo(end, SwipeDuration, Ease.OutSine).Play();
        yield return Yielder.WaitForSeconds(SwipeDuration);
        if (endHold > 0)
            yield return Yielder.WaitForSeconds(endHold);
        if (completeDelay > 0)
            yield return Yielder.WaitForSeconds(completeDelay);
        Finish(onComplete);
    }

    /// <summary>From above where below there is no room for a hand.</summary>
    private void PointAt(Vector3 worldPos) => PointAt(worldPos, worldPos.Y);

    private void PointAt(Vector3 worldPos, float lowest)
    {
        SetHandWorldPos(worldPos);
        var isLow = lowest - Length * 0.7f < CameraUtils.GetMainCameraBounds().LowerLeft.Y;
        Node.Angle = localRotation + (isLow ? worldPos.X > 0 ? 165 : 90 : 0);
    }

    private void Finish(Action? onComplete)
    {
        SkeletonAnimation.Skeleton.Tracks.SetEmpty(0, 0.2f);
        StopCurrentHint();
        onComplete?.Invoke();
    }
}
