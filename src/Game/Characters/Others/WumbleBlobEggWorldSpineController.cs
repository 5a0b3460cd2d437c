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

/// <summary>A blob that hasn't quite hatched. After a reaction it goes on with what it did before.</summary>
public class WumbleBlobEggWorldSpineController : WorldSpineAnimationsPlayer<Mix, Name>, ISpineAnimationsPlayer
{
    public virtual void PlayRandomIdleMixAnimation() => PlayRandomAnimation(Mix.IdleMix, loop: true);

    public virtual void PlayRandomPositiveReaction() => PlayRandomAnimationOneShot(Mix.GoodChoice, returnToPrevious: true);

    public virtual void PlayRandomNegativeReaction() => PlayRandomAnimationOneShot(Mix.BadChoice, returnToPrevious: true);

    public virtual void PlayRandomWinAnimation() => PlayRandomAnimationOneShot(Mix.HappyMix, returnToPrevious: true);
}
