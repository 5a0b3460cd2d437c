namespace Zudadezadar.Gameplay.Shared;

/// <summary>Does as another object does, without being a part of it.</summary>
public abstract class ObjectFollowerBase : Component
{
    private bool isFollowing;

    public required Node ObjectToFollow { get; set; }

    /// <summary>Seconds after its first frame.</summary>
    public float FollowingDelay { get; init; }

    public void StartFollowing() => isFollowing = true;

    protected override void OnStarted()
    {
        if (FollowingDelay > 0)
            WaitAndDo.Wait(FollowingDelay, StartFollowing);
        else
            StartFollowing();
    }

    // After all that moves in a step, or it would lag behind.
    protected override void OnLateStep()
    {
        if (isFollowing && ObjectToFollow.Exists())
            UpdateFollowing();
    }

    protected abstract void UpdateFollowing();
}
