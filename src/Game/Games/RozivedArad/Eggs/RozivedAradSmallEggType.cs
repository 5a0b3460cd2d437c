namespace Activities.RozivedArad;

public enum RozivedAradSmallEggType
{
    /// <summary>Only makes a mess.</summary>
    Empty = 0,
    Letter = 1,
    Rainbow = 2,
}
