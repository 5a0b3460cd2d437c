/*
 * Sorts the egg's animations into mixes. Click01 is in two of them with the same sound; keep them
 * alike, since a lookup by name yields just one entry.
 */
using Mix = Wumbles.Characters.WumbleBlobEggSpineAnimationsMixType;
using Name = Wumbles.Characters.WumbleBlobEggSpineAnimationName;

namespace Wumbles.Characters;

public sealed class WumbleBlobEggAnimationsDataset : SpineAnimationsDataset<Mix, Name>
{
    public WumbleBlobEggAnimationsDataset() => AnimationsData =
    [
        Mixed(Mix.IdleMix, Name.Idle01, Name.Idle02),
        Heard(Mix.HappyMix, (Name.Click01, "Egg"), (Name.Click03, "Egg")),
        Heard(Mix.GoodChoice, (Name.Click01, "Egg")),
        Heard(Mix.BadChoice, (Name.Click02, "Egg")),
    ];
}
