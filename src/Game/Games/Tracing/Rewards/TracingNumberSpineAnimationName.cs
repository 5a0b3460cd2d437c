/*
 * Gives each dance the number in its name; the animations dataset casts these values to its mix
 * type, so renumbering one changes its mix.
 */
namespace Activities.Tracing;

/// <summary>A sleeping digit, and how each number dances.</summary>
public enum TracingNumberSpineAnimationName
{
    Static = 0,
    Nr01 = 1,
    Nr02 = 2,
    Nr03 = 3,
    Nr04 = 4,
    Nr05 = 5,
    Nr06 = 6,
    Nr07 = 7,
    Nr08 = 8,
    Nr09 = 9,
    Nr10 = 10,
    Nr11 = 11,
    Nr12 = 12,
    Nr13 = 13,
    Nr14 = 14,
    Nr15 = 15,
    Nr16 = 16,
    Nr17 = 17,
    Nr18 = 18,
    Nr19 = 19,
    Nr20 = 20,
}
