/*
 * Passes each late step on to the functionality while following is on; where the object goes is
 * decided there.
 */
namespace Zudadezadar.Gameplay.Shared;

/// <summary>Lets something glide along the road after something else.</summary>
public sealed class ObjectPositionXSmoothFollower : Component
{
    private SmoothlyFollowPositionXFunctionality? followPositionXFunctionality;
    private bool isFollowing;

    public void StartFollowing(SmoothlyFollowPositionXFunctionality functionality)
    {
        // Replaced even while it is following: the warning then comes, but the new one is used
        // from the next late step on.
        followPositionXFunctionality = functionality;
        StartFollowing();
    }

    public void StartFollowing()
    {
        if (isFollowing)
            ConsoleLogger.LogWarning("ObjectPositionXFollower: Already following.", this);
        isFollowing = true;
    }

    public void StopFollowing()
    {
        // Stopping twice only warns. The functionality is kept, so StartFollowing without an
        // argument goes on with it.
        if (!isFollowing)
            ConsoleLogger.LogWarning("ObjectPositionXFollower: Not currently following.", this);
        isFollowing = false;
    }

    protected override void OnLateStep()
    {
        if (isFollowing)
            followPositionXFunctionality?.UpdatePosition();
    }
}
