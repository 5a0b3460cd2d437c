namespace Zudadezadar.Gameplay.Shared;

/// <summary>Who is expected where, and how near is there.</summary>
public readonly record struct NearObjectDetectorSettings(Node CurrentTransform, Node TargetTransform, float RequiredDistance, Action OnComplete)
{
    /// <summary>How far away it is on this axis doesn't count.</summary>
    public bool IgnoreX { get; init; }

    public bool IgnoreY { get; init; }

    public bool IgnoreZ { get; init; }

    /// <summary>Both are there.</summary>
    public bool IsValid => CurrentTransform.Exists() && TargetTransform.Exists();

    internal Vector3 Way
    {
        get
        {
            var way = TargetTransform.WorldPosition - CurrentTransform.WorldPosition;
            return new(IgnoreX ? 0 : way.X, IgnoreY ? 0 : way.Y, IgnoreZ ? 0 : way.Z);
        }
    }
}
