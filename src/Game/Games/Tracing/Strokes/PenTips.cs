namespace Activities.Tracing;

/// <summary>Drawn much smaller than it is, a print would lose its soft edge.</summary>
internal sealed class PenTips
{
    public PenTip Wide { get; } = new(128);

    /// <summary>For lines of 10 to 40 pixels.</summary>
    public PenTip Fine { get; } = new(32);
}
