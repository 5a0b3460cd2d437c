/*
 * Names the kinds of flyer, each with its row in ElementSettings.
 */
namespace Activities.RozivedArad;

public enum RozivedAradBackgroundElementType
{
    Corn = 0,
    Goose = 1,
    Piggy = 2,
}
