namespace Activities.LogicLink;

/// <param name="ActivityPartsCount">How often new magnets come.</param>
/// <param name="MagnetsInPartCount">Pairs at a time.</param>
/// <param name="NewGroups">What this level brings; one round is always from here.</param>
/// <param name="KnownGroups">From earlier levels.</param>
public sealed record LogicLinkDifficultyData(int ActivityPartsCount, int MagnetsInPartCount, IReadOnlyList<MagnetIconsDataset> NewGroups, params IReadOnlyList<MagnetIconsDataset> KnownGroups) : BaseDifficultyData
{
    /// <summary>From the very first level: of these at most one comes, or it would feel like the beginning with more boxes.</summary>
    public IReadOnlyList<MagnetIconsDataset> OutgrownGroups { get; init; } = [];
}
