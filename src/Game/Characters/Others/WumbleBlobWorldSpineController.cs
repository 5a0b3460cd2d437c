/*
 * Turns the general calls for idling, reacting and winning into the blob's mixes. Idling and
 * dragging loop until something else plays; reactions play once and then idle.
 */
using Mix = Wumbles.Characters.WumbleBlobSpineAnimationsMixType;
using Name = Wumbles.Characters.WumbleBlobSpineAnimationName;

namespace Wumbles.Characters;

/// <summary>The jelly that the child weighs.</summary>
public class WumbleBlobWorldSpineController : WorldSpineAnimationsPlayer<Mix, Name>, ISpineAnimationsPlayer
{
    public virtual void PlayRandomIdleMixAnimation() => PlayRandomAnimation(Mix.IdleStandingMix, loop: true);

    public virtual void PlayRandomPositiveReaction() => PlayThenIdle(Mix.SurpriseMix);

    public virtual void PlayRandomNegativeReaction() => PlayThenIdle(Mix.BadChoice);

    public virtual void PlayRandomDraggingAnimation() => PlayRandomAnimation(Mix.InAirMix, loop: true);

    public virtual void PlayRandomWinAnimation() => PlayThenIdle(Mix.HappyMix);

    /// <summary>
    /// Ends in idling even if the blob was being dragged before. Another animation begun meanwhile
    /// cancels the wait, so the idle can't cut it off.
    /// </summary>
    private void PlayThenIdle(Mix mix) => PlayRandomAnimation(mix, loop: false, () => PlayRandomIdleMixAnimation());
}
