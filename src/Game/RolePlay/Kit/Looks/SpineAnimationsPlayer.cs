using System.Diagnostics.CodeAnalysis;

namespace Zudadezadar;

/// <summary>How a clip begins on its track.</summary>
public sealed record SpineStartAnimationSettings
{
    public const bool LoopDefault = true;
    public const float TimeScaleDefault = 1;
    public const float MixDurationDefault = 0.3f;

    public static readonly SpineStartAnimationSettings Default = new();

    public int TrackIndex { get; init; }

    public bool Loop { get; init; } = LoopDefault;

    public float TimeScale { get; init; } = TimeScaleDefault;

    /// <summary>Seconds for the change from the clip before.</summary>
    public float MixDuration { get; init; } = MixDurationDefault;

    /// <summary>The moment of the clip with which it begins.</summary>
    public float StartTime { get; init; }

    /// <summary>The moment with which it ends; its own end if left out.</summary>
    public float? EndTime { get; init; }
}

/// <summary>
/// Lets the figure on its object play one clip after the other, rest on the way and go on. A clip that somebody else has started
/// meanwhile stays, and what was to come after is forgotten. Wumbles have their own animator.
/// </summary>
public sealed class SpineAnimationsPlayer : Component
{
    private readonly Queue<(Clip Animation, SpineStartAnimationSettings Settings)>[] queues = [.. Enumerable.Range(0, AnimationTracks.Count).Select(static _ => new Queue<(Clip, SpineStartAnimationSettings)>())];
    private readonly TrackEntry?[] started = new TrackEntry?[AnimationTracks.Count];
    private readonly Tween[] timeScaleChanges = new Tween[AnimationTracks.Count];

    [field: MaybeNull]
    public SkeletonRenderer SkeletonAnimation => field ??= Node.Get<SkeletonRenderer>()!;

    private AnimationTracks Tracks => SkeletonAnimation.Skeleton.Tracks;

    /// <summary>For scripts, which go on without a clip that the figure lacks; the log tells of it.</summary>
    public Clip? FindAnimation(string name)
    {
        var clip = SkeletonAnimation.Figure.Clips.FirstOrDefault(clip => clip.Name == name);
        if (clip == null)
            ConsoleLogger.LogWarning($"Animation '{name}' not found in {Node.Name}", this);
        return clip;
    }

    public TrackEntry PlayAnimation(string animation, SpineStartAnimationSettings? animationStartSettings = null) =>
        PlayAnimation(SkeletonAnimation.Figure.Clip(animation), animationStartSettings);

    public TrackEntry PlayAnimation(Clip animation, SpineStartAnimationSettings? animationStartSettings = null)
    {
        var settings = animationStartSettings ?? SpineStartAnimationSettings.Default;
        queues[settings.TrackIndex].Clear();
        return Begin(animation, settings);
    }

    /// <summary>After all that waits on this track, or at once if nothing plays there.</summary>
    public void AddAnimation(Clip animation, SpineStartAnimationSettings? animationStartSettings = null)
    {
        var settings = animationStartSettings ?? SpineStartAnimationSettings.Default;
        var track = settings.TrackIndex;
        if (Tracks[track] == null)
        {
            Begin(animation, settings);
            return;
        }
        if (queues[track].Count == 0)
            started[track] = Tracks[track];
        queues[track].Enqueue((animation, settings));
    }

    /// <summary>Something comes after the clip that plays.</summary>
    public bool IsAnyAnimationWaiting(int trackIndex) => queues[trackIndex].Count > 0;

    public void ResetToSetupPose()
    {
        foreach (var queue in queues)
            queue.Clear();
        Tracks.Clear();
        SkeletonAnimation.Skeleton.UpdatePose();
    }

    /// <param name="duration">It slows down for so many seconds.</param>
    public void PauseTrack(int trackIndex, float duration = 0) => ChangeTimeScale(trackIndex, 0, duration);

    public void ResumeTrack(int trackIndex, float duration = 0) => ChangeTimeScale(trackIndex, 1, duration);

    public void SetTrackTimeScale(int trackIndex, float timeScale) => ChangeTimeScale(trackIndex, timeScale, 0);

    protected override void OnStep()
    {
        for (var track = 0; track < queues.Length; track++)
        {
            if (queues[track].Count == 0)
                continue;
            if (Tracks[track] != started[track])
                queues[track].Clear();
            else if (started[track] is { } now && now.Time >= now.Length)
                Follow(track);
        }
    }

    private void Follow(int track)
    {
        var (animation, settings) = queues[track].Dequeue();
        Begin(animation, settings);
    }

    private TrackEntry Begin(Clip animation, SpineStartAnimationSettings settings)
    {
        timeScaleChanges[settings.TrackIndex].Stop();
        var entry = Tracks.Set(settings.TrackIndex, animation, settings.Loop);
        (entry.Speed, entry.MixSeconds) = (settings.TimeScale, settings.MixDuration);
        TrySetAnimationCustomDuration(entry, settings.StartTime, settings.EndTime);
        return started[settings.TrackIndex] = entry;
    }

    // Only a part of the clip.
    private static void TrySetAnimationCustomDuration(TrackEntry track, float animationStart, float? animationEnd)
    {
        if (animationStart <= 0 && animationEnd == null)
            return;
        track.Start = MathF.Max(animationStart, 0);
        track.End = MathF.Max(animationEnd ?? track.Clip!.Seconds, track.Start);
        if (track is { Loops: true, Length: < 1e-6f })
            ConsoleLogger.LogWarning($"[SpineAnimationsPlayer] Animation {track.Clip!.Name} loop has zero-length custom duration.");
    }

    private void ChangeTimeScale(int track, float timeScale, float duration)
    {
        timeScaleChanges[track].Stop();
        if (Tracks[track] is not { } entry)
            return;
        if (duration > 0)
            timeScaleChanges[track] = Motion.Value(entry.Speed, timeScale, duration, Ease.Linear, value => entry.Speed = value, this).Play();
        else
            entry.Speed = timeScale;
    }
}
