using static Activities.ZoreVazAzo.CardReaderButtonType;
using static Wumbles.Art.Games.ZoreVazAzo;

namespace Activities.ZoreVazAzo;

/// <summary>How a key looks: the same on the terminal, on its display and in the Wumble's thoughts.</summary>
public sealed record CardReaderHintData(CardReaderButtonType ButtonType, DrawingName ColorSprite, DrawingName ShapeSprite)
{
    /// <summary>Where the shape lies on the key, in pixels of the drawing.</summary>
    public const float ShapeY = 18;
}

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

    public static CardReaderHintData Of(CardReaderButtonType type) => hintsData[(int)type];

    public static IEnumerable<CardReaderHintData> TryGetFilteredHintsData(IEnumerable<CardReaderButtonType> generatedCode) => generatedCode.Select(Of);
}
