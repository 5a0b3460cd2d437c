namespace Activities.ColorCups;

/// <summary>A glass holds as many layers as there are colours: one less than the glasses that start with something in them.</summary>
public sealed record ColorCupsDifficultyData(int GlassesCount, int AdditionalEmptyGlassesCount) : BaseDifficultyData
{
    public int TotalGlassesCount => GlassesCount + AdditionalEmptyGlassesCount;

    public int ColorsCount => GlassesCount - 1;
}
