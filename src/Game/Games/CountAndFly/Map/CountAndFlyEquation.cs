/*
 * Carries one sum's three numbers, compared by value.
 */
namespace Activities.CountAndFly;

public readonly record struct CountAndFlyEquation(int Left, int Right, int Result);
