using Mix = Wumbles.Characters.WumbleBlobEggSpineAnimationsMixType;
using Name = Wumbles.Characters.WumbleBlobEggSpineAnimationName;

namespace Wumbles.Characters;

/// <summary>A blob that hasn't quite hatched. After a reaction it goes on with what it did before.</summary>
public class WumbleBlobEggWorldSpineController : WorldSpineAnimationsPlayer<Mix, Name>, ISpineAnimationsPlayer
{
    public virtual void PlayRandomIdleMixAnimation() => PlayRandomAnimation(Mix.IdleMix, loop: true);

    public virtual void PlayRandomPositiveReaction() => PlayRandomAnimationOneShot(Mix.GoodChoice, returnToPrevious: true);

    public virtual void PlayRandomNegativeReaction() => PlayRandomAnimationOneShot(Mix.BadChoice, returnToPrevious: true);

    public virtual void PlayRandomWinAnimation() => PlayRandomAnimationOneShot(Mix.HappyMix, returnToPrevious: true);
}
