using static Activities.ZoreVazAzo.CardReaderButtonType;
using static Wumbles.Art.Games.ZoreVazAzo;

namespace Activities.ZoreVazAzo;

/// <summary>How a key looks: the same on the terminal, on its display and in the Wumble's thoughts.</summary>
public sealed record CardReaderHintData(DrawingName Key, DrawingName KeyShape)
{
    /// <summary>Where the shape lies on the key, in pixels of the drawing.</summary>
    public const float ShapeY = 18;

    private static readonly Dictionary<CardReaderButtonType, CardReaderHintData> all = new()
    {
        [Red] = new(KeyRed, KeyShapeHeart),
        [Green] = new(KeyGreen, KeyShapeTriangle),
        [Blue] = new(KeyBlue, KeyShapeSquare),
        [Yellow] = new(KeyYellow, KeyShapeStar),
        [Purple] = new(KeyPurple, KeyShapeCircle),
        [Orange] = new(KeyOrange, KeyShapeDiamond),
    };

    public static CardReaderHintData Of(CardReaderButtonType type) => all[type];
}
