/*
 * Names the blob's mixes, the groups that random playing draws from.
 */
namespace Wumbles.Characters;

public enum WumbleBlobSpineAnimationsMixType
{
    None = -1,
    IdleStandingMix = 0,
    InAirMix = 1,
    SurpriseMix = 2,
    HappyMix = 3,
    BadChoice = 4,
}
