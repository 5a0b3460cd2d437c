namespace Zudadezadar.Gameplay.Shared;

/// <summary>Brings an object nearer to its place ahead of another one, each step by a share of what is left. It may also be moved by others, as a shake does.</summary>
/// <param name="offset">How far ahead.</param>
public sealed class SmoothlyFollowPositionXFunctionality(Node transformToMove, Node transformToFollow, float followSpeed = 3, float offset = 0)
{
    public float XOffset { get; set; } = offset;

    /// <summary>One step.</summary>
    public void UpdatePosition()
    {
        var left = transformToFollow.WorldPosition.X + XOffset - transformToMove.WorldPosition.X;
        transformToMove.WorldPosition += new Vector3(left * Math.Clamp(Time.Delta * followSpeed, 0, 1), 0, 0);
    }
}
