namespace Activities.ShakeThePattern;

/// <summary>A place for the cup, below a machine. Its collider is how near is near enough.</summary>
public sealed class CupSlot : Component
{
    public required SlotPositionType CupSlotType { get; init; }

    public required BoxCollider BoxCollider { get; init; }

    /// <summary>There the cup stands, and there lands what is poured without one.</summary>
    public Vector3 SnapPoint => Node.WorldPosition;
}
