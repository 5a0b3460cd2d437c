/*
 * Names the blob's single animations, by which PlayAnimation looks them up; the dataset decides
 * which mix and sound each one has.
 */
namespace Wumbles.Characters;

public enum WumbleBlobSpineAnimationName
{
    IdleStanding01 = 0,
    IdleStanding02 = 1,
    IdleStanding03 = 2,
    IdleStanding04 = 3,
    IdleStanding05 = 4,
    InAir01 = 5,
    InAir02 = 6,
    Surprise01 = 7,
    Surprise02 = 8,
    Happy01 = 9,
    Happy02 = 10,
    Happy03 = 11,
    Happy04 = 12,
    Happy05 = 13,
    Happy06 = 14,
    Happy07 = 15,
    Shake01 = 16,
}
