namespace Activities.ColorCups;

/// <summary>A glass holds as many layers as there are colours: one less than the glasses that start with something in them.</summary>
/// <param name="Pours">How many it takes a child that makes no mistake.</param>
/// <param name="Parked">How many of them don't put like on like, but make room.</param>
public sealed record ColorCupsDifficultyData(int GlassesCount, int AdditionalEmptyGlassesCount, Range Pours, Range Parked) : BaseDifficultyData
{
    public int TotalGlassesCount => GlassesCount + AdditionalEmptyGlassesCount;

    public int ColorsCount => GlassesCount - 1;
}
