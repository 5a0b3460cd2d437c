namespace Zudadezadar.Gameplay.Hairdresser;

/// <summary>Hair behind does as the hair before it, which alone is reached by tools.</summary>
public sealed class HairStripFollower : Component
{
    private bool isFollowing;

    public bool AutoStart { get; init; } = true;

    public required HairLock ObjectToFollow { get; init; }

    public void StartFollowing() => isFollowing = true;

    protected override void OnStarted()
    {
        if (AutoStart)
            StartFollowing();
    }

    protected override void OnStep()
    {
        if (!isFollowing)
            return;
        var strip = Get<HairLock>()!;
        strip.Poses.Follow(ObjectToFollow.Poses);
        strip.Cut(ObjectToFollow.Length);
        strip.Dye(ObjectToFollow.HairColor);
    }
}
