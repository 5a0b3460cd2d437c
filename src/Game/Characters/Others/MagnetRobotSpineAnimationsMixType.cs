/*
 * Names the robot's mixes, the groups that random playing draws from.
 */
namespace Wumbles.Characters;

public enum MagnetRobotSpineAnimationsMixType
{
    Appear = 0,
    Idle = 1,
    Happy = 2,
}
