/*
 * Finds the drawing for a sign; Plus and Equal have one, and None and Minus throw
 * ArgumentOutOfRangeException.
 */
using Pictures = Wumbles.Art.Games.CountAndFly;

namespace Activities.CountAndFly;

public static class CountAndFlyMathSymbolVisualData
{
    public static DrawingName GetSprite(MathSymbolType symbol) => symbol switch
    {
        MathSymbolType.Plus => Pictures.SignPlus,
        MathSymbolType.Equal => Pictures.SignEqual,
        _ => throw new ArgumentOutOfRangeException(nameof(symbol), symbol, $"No sprite found for {symbol}"),
    };
}
