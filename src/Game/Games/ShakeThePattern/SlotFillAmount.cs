namespace Activities.ShakeThePattern;

/// <summary>How many layers are in the cup, as the place of the topmost one.</summary>
public enum SlotFillAmount
{
    None = 0,
    Bottom = 1,
    Middle = 2,
    Top = 3,
}
