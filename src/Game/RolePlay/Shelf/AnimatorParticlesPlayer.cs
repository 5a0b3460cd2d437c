namespace Zudadezadar.Gameplay.Shared;

/// <summary>Particles with which a figure moves, such as a dragon that spits fire. Then it goes on with what it did before.</summary>
public sealed class AnimatorParticlesPlayer : ParticlesPlayer
{
    private Clip? before;

    public required SkeletonRenderer Animator { get; init; }

    public required string AnimationClip { get; init; }

    private AnimationTracks tracks => Animator.Skeleton.Tracks;

    public override void Play()
    {
        base.Play();
        if (tracks[0] is { Loops: true, Clip: { } clip })
            before = clip;
        tracks.Set(0, AnimationClip, loop: false);
    }

    public override void Stop()
    {
        base.Stop();
        if (tracks[0]?.Clip?.Name != AnimationClip)
            return; // somebody else has moved it meanwhile
        if (before != null)
            tracks.Set(0, before, loop: true);
        else
            tracks.SetEmpty(0, tracks.DefaultMix);
    }
}
