/*
 * Names the colours by which RozivedAradColorDataset looks up its values.
 */
namespace Activities.RozivedArad;

public enum RozivedAradColorName
{
    Yellow = 0,
    Pink = 1,
    CoralOrange = 2,
    Purple = 3,
    Blue = 4,
    Green = 5,
    Orange = 6,
    Brown = 7,
}
