namespace Wumbles.Shell;

/// <summary>
/// Leaves so much room below a tab's rows that at the list's end, too, one of them lies where the first one does at its top.
/// </summary>
internal sealed class EndOfRows : Component
{
    public const float LowestView = 1080;

    public required ColumnLayout List { get; init; }

    public required UiRect View { get; init; }

    /// <summary>Enough in the lowest window.</summary>
    public required float Room { get; init; }

    /// <summary>From one row to the next.</summary>
    public required float Step { get; init; }

    protected override void OnStep() => List.Padding = List.Padding with { Bottom = Room + MathF.Max(0, View.Size.Y - LowestView) % Step };
}
