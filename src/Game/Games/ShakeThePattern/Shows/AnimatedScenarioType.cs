/*
 * Tags each show with a fixed number; None, at -1, means no type has been set.
 */
namespace Activities.ShakeThePattern;

public enum AnimatedScenarioType
{
    None = -1,
    SummerScenario = 1,
    LoveScenario = 2,
    DiscoScenario = 3,
    BurpScenario = 4,
}
