namespace Activities.LogicLink;

/// <summary>Two pictures that belong together.</summary>
/// <param name="TopIcon">The one that does something with the other: the sock comes over the foot.</param>
/// <param name="Act">What their robot does, so that one sees why they belong together.</param>
public sealed record MagnetIconsData(DrawingName TopIcon, DrawingName BottomIcon, PictureAct Act)
{
    /// <summary>Lower pictures of other pairs that a child could well match with the upper one, too.</summary>
    public IReadOnlyList<DrawingName> AlsoFits { get; init; } = [];

    /// <summary>How much both of them show; 0 where it isn't counted.</summary>
    public int Amount { get; init; }

    /// <summary>The lower one is the number's sign, so there is nothing to count in it.</summary>
    public bool HasNumeral { get; init; }

    /// <summary>The lower one is only the outline of the upper one, and takes on its colours once it is found.</summary>
    public bool IsOutline { get; init; }

    /// <summary>Side by side, they would leave more than one right answer.</summary>
    public bool IsRivalOf(MagnetIconsData other) => AlsoFits.Contains(other.BottomIcon) || other.AlsoFits.Contains(BottomIcon);
}
