/*
 * Names the universe's single animations, by which PlayAnimation looks them up.
 */
namespace Wumbles.Characters;

public enum UniverseSpineAnimationName
{
    Idle01 = 0,
    Idle02 = 1,
    Idle03 = 2,
    Idle04 = 3,
    Happy = 4,
    Sneeze = 5,
    Candle = 6,
}
