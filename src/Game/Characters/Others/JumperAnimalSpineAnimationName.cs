/*
 * Names the jumper's single animations, by which PlayAnimation looks them up.
 */
namespace Wumbles.Characters;

public enum JumperAnimalSpineAnimationName
{
    IdleOn = 0,
    IdleOff = 1,
    IdleWithWumble = 2,
    Appear = 3,
    Disappear = 4,
    Jump = 5,
    Platform = 6,
}
