namespace Activities.RozivedArad;

/// <summary>A letter, with what hatches from its big egg.</summary>
/// <param name="word">Begins with the letter's sound; only the fox ends with it.</param>
public sealed class RozivedAradLevelData(LetterName letter, string word, DrawingName prize, RozivedAradColorName eggColor)
{
    private readonly RozivedAradScrollMenuItemData scrollData = new(letter, prize, eggColor);

    public LetterName Letter => letter;

    /// <summary>As it is spoken, piece by piece.</summary>
    public IReadOnlyList<string> PrizeText { get; } = [letter.ToString(), "as in", word];

    /// <summary>Of the letter wherever it is written below the prize.</summary>
    public RozivedAradColorName PrizeTextHighlightColor => scrollData.EggColor;

    public RozivedAradScrollMenuItemData GetScrollItemData() => scrollData;
}
