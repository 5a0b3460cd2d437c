namespace Activities.LogicLink;

/// <summary>Pairs that may stand side by side.</summary>
public sealed record MagnetIconsDataset(string Name, params IReadOnlyList<MagnetIconsData> IconsData)
{
    /// <summary>If set, only neighbours of the list come together, from each first, second or third one on.</summary>
    public int NeighboursFromEach { get; init; }
}
