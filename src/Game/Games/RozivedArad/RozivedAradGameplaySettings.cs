namespace Activities.RozivedArad;

/// <summary>What a letter's eggs need to know.</summary>
/// <param name="CompletedBefore">The child has won this letter already.</param>
public sealed record RozivedAradGameplaySettings(RozivedAradLevelData Level, bool CompletedBefore)
{
    public LetterName Letter => Level.Letter;

    public RozivedAradScrollMenuItemStyleData BossEggStyle { get; } = RozivedAradScrollMenuItemStyleDataset.GetStyleData(Level.GetScrollItemData().EggColor);

    public Color BossEggLetterColor => Palette.Cream;

    public DrawingName BossEggShellSprite => BossEggStyle.EggSprite;

    /// <summary>Only a letter that is new is wrapped as a present.</summary>
    public DrawingName? BossEggRibbonSprite => CompletedBefore ? null : BossEggStyle.RibbonSprite;

    public Sprite PrizePicture => Level.GetScrollItemData().PrizePicture;

    public IReadOnlyList<string> PrizeText => Level.PrizeText;

    public Color TextHighlightColor => RozivedAradColorDataset.GetColor(Level.PrizeTextHighlightColor, usePrizeTextColor: true);
}
