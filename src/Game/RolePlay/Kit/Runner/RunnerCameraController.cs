namespace Zudadezadar.Gameplay.Shared;

/// <summary>Lets the camera follow the runner along the road.</summary>
public sealed class RunnerCameraController : Component
{
    public required Node TransformToFollow { get; init; }

    public float FollowingSpeed { get; init; } = 5;

    /// <summary>How far ahead of the runner it looks.</summary>
    public float Offset { get; set; } = 1;

    public bool IsFollowing { get; private set; }

    public void StartFollowing() => IsFollowing = true;

    public void StopFollowing() => IsFollowing = false;

    protected override void OnLateStep()
    {
        if (!IsFollowing)
            return;
        var camera = Session.MainCamera!.Node;
        camera.X += (TransformToFollow.WorldPosition.X + Offset - camera.X) * Math.Clamp(Time.Delta * FollowingSpeed, 0, 1);
    }
}
