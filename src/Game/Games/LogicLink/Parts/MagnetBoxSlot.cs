namespace Activities.LogicLink;

/// <summary>Where a box rests.</summary>
/// <param name="columnIndex">From the left.</param>
public sealed class MagnetBoxSlot(int columnIndex, Vector2 worldPosition)
{
    public int ColumnIndex { get; } = columnIndex;

    public Vector2 WorldPosition { get; } = worldPosition;

    /// <summary>A robot stands in its column.</summary>
    public bool IsLocked { get; private set; }

    public Magnet? OccupyingMagnet { get; private set; }

    public bool IsFree => OccupyingMagnet == null;

    public void SetOccupant(Magnet magnet) => OccupyingMagnet = magnet;

    public void ClearOccupant() => OccupyingMagnet = null;

    public void LockSlot() => IsLocked = true;
}
