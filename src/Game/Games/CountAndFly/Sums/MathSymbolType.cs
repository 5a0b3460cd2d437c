/*
 * Names the signs of a sum, of which Plus and Equal have a drawing.
 */
namespace Activities.CountAndFly;

public enum MathSymbolType
{
    None = 0,
    Plus = 1,
    Minus = 2,
    Equal = 3,
}
