/*
 * Sorts the blob's animations into mixes and gives the reactions their sounds. Both surprises use
 * "Blob-2", and so does Happy06, while the other happy ones use "Blob". Idling, floating and the
 * shake of a bad choice are given no sound.
 */
using Mix = Wumbles.Characters.WumbleBlobSpineAnimationsMixType;
using Name = Wumbles.Characters.WumbleBlobSpineAnimationName;

namespace Wumbles.Characters;

public sealed class WumbleBlobAnimationsDataset : SpineAnimationsDataset<Mix, Name>
{
    public WumbleBlobAnimationsDataset() => AnimationsData =
    [
        Mixed(Mix.IdleStandingMix, Name.IdleStanding01, Name.IdleStanding02, Name.IdleStanding03, Name.IdleStanding04, Name.IdleStanding05),
        Mixed(Mix.InAirMix, Name.InAir01, Name.InAir02),
        Heard(Mix.SurpriseMix, (Name.Surprise01, "Blob-2"), (Name.Surprise02, "Blob-2")),
        Heard(Mix.HappyMix, (Name.Happy01, "Blob"), (Name.Happy02, "Blob"), (Name.Happy03, "Blob"), (Name.Happy04, "Blob"), (Name.Happy05, "Blob"), (Name.Happy06, "Blob-2"), (Name.Happy07, "Blob")),
        Mixed(Mix.BadChoice, Name.Shake01),
    ];
}
