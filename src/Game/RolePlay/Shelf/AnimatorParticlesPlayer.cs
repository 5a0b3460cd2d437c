namespace Zudadezadar.Gameplay.Shared;

/// <summary>Particles with which a figure moves, such as a dragon that spits fire.</summary>
public sealed class AnimatorParticlesPlayer : ParticlesPlayer
{
    public required SkeletonRenderer Animator { get; init; }

    public required string AnimationClip { get; init; }

    public override void Play()
    {
        base.Play();
        Animator.Skeleton.Tracks.Set(0, AnimationClip, loop: false);
    }

    public override void Stop()
    {
        base.Stop();
        Animator.Skeleton.Tracks.Clear(0);
    }
}
