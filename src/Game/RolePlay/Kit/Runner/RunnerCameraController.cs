namespace Zudadezadar.Gameplay.Shared;

/// <summary>Lets the camera follow the runner along the road.</summary>
public sealed class RunnerCameraController : Component
{
    private SmoothlyFollowPositionXFunctionality? following;
    private ObjectPositionFollower? positionFollower;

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

    /// <summary>Off: it is always as far ahead, and goes up and down with the runner, too.</summary>
    public bool IsSmooth { get; init; } = true;

    private ObjectPositionXSmoothFollower CameraPlayerFollower => field ??= Node.GetOrAdd<ObjectPositionXSmoothFollower>();

    public void StartFollowing()
    {
        var camera = Session.MainCamera!.Node;
        if (IsSmooth)
            CameraPlayerFollower.StartFollowing(following = new(camera, TransformToFollow, FollowingSpeed, Offset));
        else
            positionFollower = camera.Add(new ObjectPositionFollower { ObjectToFollow = TransformToFollow, Offset = new(Offset, 0, camera.WorldPosition.Z) });
    }

    public void StopFollowing()
    {
        if (IsSmooth)
            CameraPlayerFollower.StopFollowing();
        else
            positionFollower?.Destroy();
    }
}
