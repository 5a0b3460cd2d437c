/*
 * Holds four drawings for each of the six colours, and lets the caller choose by Picture whether
 * the code is drawn as blobs or as coloured shapes.
 */
using static Activities.ZoreVazAzo.CardReaderButtonType;
using static Wumbles.Art.Games.ZoreVazAzo;

namespace Activities.ZoreVazAzo;

/// <summary>How each colour looks: on its key, and in the code as a blob or as a coloured shape.</summary>
public sealed record CardReaderHint(DrawingName Key, DrawingName KeyShape, DrawingName Color, DrawingName Shape)
{
    private static readonly Dictionary<CardReaderButtonType, CardReaderHint> all = new()
    {
        [Red] = new(KeyRed, KeyShapeHeart, CodeRed, CodeHeartRed),
        [Green] = new(KeyGreen, KeyShapeTriangle, CodeGreen, CodeTriangleGreen),
        [Blue] = new(KeyBlue, KeyShapeSquare, CodeBlue, CodeSquareBlue),
        [Yellow] = new(KeyYellow, KeyShapeStar, CodeYellow, CodeStarYellow),
        [Purple] = new(KeyPurple, KeyShapeCircle, CodePurple, CodeCirclePurple),
        [Orange] = new(KeyOrange, KeyShapeDiamond, CodeOrange, CodeDiamondOrange),
    };

    /// <summary>
    /// Only colours have an entry. Clear and Submit throw a KeyNotFoundException, so check the type
    /// before asking.
    /// </summary>
    public static CardReaderHint Of(CardReaderButtonType type) => all[type];

    public DrawingName Picture(bool useShapes) => useShapes ? Shape : Color;
}
