namespace Zudadezadar.Gameplay.Shared;

/// <summary>Lets the camera follow the runner along the road.</summary>
public sealed class RunnerCameraController : Component
{
    private SmoothlyFollowPositionXFunctionality? following;

    public required Node TransformToFollow { get; init; }

    public float FollowingSpeed { get; init; } = 5;

    /// <summary>How far ahead of the runner it looks.</summary>
    public float Offset
    {
        get;
        set
        {
            field = value;
            following?.XOffset = value;
        }
    } = 1;

    private ObjectPositionXSmoothFollower CameraPlayerFollower => field ??= Node.GetOrAdd<ObjectPositionXSmoothFollower>();

    public void StartFollowing() => CameraPlayerFollower.StartFollowing(following = new(Session.MainCamera!.Node, TransformToFollow, FollowingSpeed, Offset));

    public void StopFollowing() => CameraPlayerFollower.StopFollowing();
}
