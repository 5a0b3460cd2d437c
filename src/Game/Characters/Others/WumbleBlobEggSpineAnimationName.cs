/*
 * Names the egg's single animations, by which PlayAnimation looks them up.
 */
namespace Wumbles.Characters;

public enum WumbleBlobEggSpineAnimationName
{
    Idle01 = 0,
    Idle02 = 1,
    Click01 = 2,
    Click02 = 3,
    Click03 = 4,
}
