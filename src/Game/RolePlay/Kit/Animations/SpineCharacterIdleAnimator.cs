namespace Zudadezadar.Gameplay.Shared;

/// <summary>
/// Who only sits there looks about or smiles now and then. That lies over the movement of the body, as hands may hold a wheel.
/// </summary>
public sealed class SpineCharacterIdleAnimator : Component
{
    private const int FaceTrack = 1;
    private const float EmotionMixDuration = 0.3f;
    private const float IdleMixDuration = 0.6f;

    // Not the game's own chance: a glance must not change what comes along the road.
    private readonly Random random = new(7);
    private double nextAnimationChangeTimer;

    private AnimationTracks tracks => Get<SkeletonRenderer>()!.Skeleton.Tracks;

    public IReadOnlyList<string> EmotionsAnimationReference { get; init; } = ["LookAbout01", "LookAbout02", "Smile01"];

    /// <summary>In seconds.</summary>
    public Span EmotionAnimationIntervalRange { get; init; } = (6, 8);

    protected override void OnEnabled() => WaitForNext();

    protected override void OnStep()
    {
        if (Time.Now < nextAnimationChangeTimer)
            return;
        WaitForNext();
        TryPlayEmotionAnimation();
    }

    private void WaitForNext() => nextAnimationChangeTimer = Time.Now + EmotionAnimationIntervalRange.Draw(random);

    private void TryPlayEmotionAnimation()
    {
        if (IsCurrentlyPlayingIdleAnimation())
            PlayEmotionAnimation();
    }

    private bool IsCurrentlyPlayingIdleAnimation() => tracks[0] is { Loops: true } && tracks[FaceTrack] == null;

    private void PlayEmotionAnimation()
    {
        var emotion = tracks.Set(FaceTrack, random.Pick(EmotionsAnimationReference), loop: false);
        emotion.MixSeconds = EmotionMixDuration;
        emotion.Completed += _ =>
        {
            if (tracks[FaceTrack] == emotion)
                tracks.SetEmpty(FaceTrack, IdleMixDuration);
        };
    }
}
