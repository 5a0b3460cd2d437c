/*
 * Gives the terminal's keys and its display the same drawings for a colour, from one table that is
 * turned into a dictionary by button type.
 */
using static Activities.ZoreVazAzo.CardReaderButtonType;
using static Wumbles.Art.Games.ZoreVazAzo;

namespace Activities.ZoreVazAzo;

public static class CardReaderHintsDataset
{
    private static readonly CardReaderHintData[] hintsData =
    [
        new(Red, KeyRed, KeyShapeHeart),
        new(Green, KeyGreen, KeyShapeTriangle),
        new(Blue, KeyBlue, KeyShapeSquare),
        new(Yellow, KeyYellow, KeyShapeStar),
        new(Purple, KeyPurple, KeyShapeCircle),
        new(Orange, KeyOrange, KeyShapeDiamond),
    ];

    /// <summary>
    /// Must stay below hintsData: static fields are filled from top to bottom, and above it the
    /// table would still be null.
    /// </summary>
    private static readonly Dictionary<CardReaderButtonType, CardReaderHintData> mappedHintsData = GetMappedHintsData();

    public static CardReaderHintData Of(CardReaderButtonType type) => mappedHintsData[type];

    /// <summary>
    /// Keeps the order of the code and looks each colour up only when the result is enumerated.
    /// </summary>
    public static IEnumerable<CardReaderHintData> TryGetFilteredHintsData(IEnumerable<CardReaderButtonType> generatedCode) => generatedCode.Select(Of);

    private static Dictionary<CardReaderButtonType, CardReaderHintData> GetMappedHintsData() => hintsData.ToDictionary(static data => data.ButtonType);
}
