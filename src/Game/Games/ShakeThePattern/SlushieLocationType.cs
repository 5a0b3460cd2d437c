namespace Activities.ShakeThePattern;

/// <summary>The layers of a cup, from the bottom up, and what sticks out of it.</summary>
public enum SlushieLocationType
{
    None = 0,
    Bottom = 1,
    Middle = 2,
    Top = 3,
    Extra = 4,
}
