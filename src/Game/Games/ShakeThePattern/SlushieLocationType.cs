namespace Activities.ShakeThePattern;

/// <summary>The layers of a drink, from the bottom up.</summary>
public enum SlushieLocationType
{
    None = 0,
    Bottom = 1,
    Middle = 2,
    Top = 3,

    /// <summary>The straw.</summary>
    Extra = 4,
}
