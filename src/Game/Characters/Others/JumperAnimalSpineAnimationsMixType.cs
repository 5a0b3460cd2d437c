/*
 * Names the jumper's mixes, the groups that random playing draws from.
 */
namespace Wumbles.Characters;

public enum JumperAnimalSpineAnimationsMixType
{
    None = -1,
    Idle = 0,
    Appear = 1,
    Disappear = 2,
    Jump = 3,
    Platform = 4,
}
