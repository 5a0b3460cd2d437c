namespace Utility;

/// <summary>Keeps its object on another one, or lets it move there.</summary>
public sealed class ObjectFollower : Component
{
    private const float DistError = 0.002f;

    public Node? Target { get; set; }

    public bool IsUpdating { get; set; }

    /// <summary>World units a second; 0 is at once.</summary>
    public float FollowSpeed { get; set; } = 1;

    public bool IsInstant => FollowSpeed == 0;

    public Vector3 CurrentPosition
    {
        get => Node.WorldPosition;
        set => Node.WorldPosition = value;
    }

    public Vector3 TargetPosition => Target?.WorldPosition ?? CurrentPosition;

    protected override void OnLateStep()
    {
        if (!IsUpdating || !Target.Exists())
            return;
        var way = TargetPosition - CurrentPosition;
        var step = FollowSpeed * Time.Delta;
        if (IsInstant)
            CurrentPosition = TargetPosition;
        else if (way.LengthSquared() > DistError)
            CurrentPosition = way.Length() <= step ? TargetPosition : CurrentPosition + Vector3.Normalize(way) * step;
    }
}
