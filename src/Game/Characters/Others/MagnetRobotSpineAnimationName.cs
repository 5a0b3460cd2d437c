/*
 * Names the robot's single animations, by which PlayAnimation looks them up.
 */
namespace Wumbles.Characters;

public enum MagnetRobotSpineAnimationName
{
    Appear01 = 0,
    Idle01 = 1,
    Idle02 = 2,
    Idle03 = 3,
    Idle04 = 4,
    Idle05 = 5,
    Happy01 = 6,
    Happy02 = 7,
    Happy03 = 8,
}
