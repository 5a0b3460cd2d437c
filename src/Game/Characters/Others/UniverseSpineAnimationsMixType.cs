/*
 * Names the universe's mixes, the groups that random playing draws from.
 */
namespace Wumbles.Characters;

public enum UniverseSpineAnimationsMixType
{
    None = -1,
    Idle = 0,
    Happy = 1,
    Sneeze = 2,
    Candle = 3,
}
