namespace Activities.ShakeThePattern;

/// <summary>Where a machine stands, and the place for the cup below it.</summary>
public enum SlotPositionType
{
    None = 0,
    Left = 1,
    Middle = 2,
    Right = 3,
}
