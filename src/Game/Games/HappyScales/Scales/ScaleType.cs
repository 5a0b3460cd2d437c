namespace Activities.HappyScales;

public enum ScaleType
{
    /// <summary>Shows what lies on its plate as a number.</summary>
    DigitalScale = 0,

    /// <summary>Sinks where it is heavier.</summary>
    BalancingScale = 1,
}
