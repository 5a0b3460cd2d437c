/*
 * Tells the factory's pools apart; a lent part keeps it for its way back.
 */
namespace Activities.CountAndFly;

public enum EquationObjectType
{
    None = 0,
    Flying = 1,
    Simple = 2,
    MathSymbol = 3,
    Equation = 4,
}
