/*
 * Plays the first clip on the given player and adds the others behind it.
 */
namespace Zudadezadar;

/// <summary>Clips one after the other; the last one goes on and on.</summary>
public static class SpinePlayAnimationsSequenceFunctionality
{
    private static readonly SpineStartAnimationSettings once = new() { Loop = false };

    public static void PlayAnimationsSequence(SpineAnimationsPlayer spineAnimationsPlayer, IReadOnlyList<Clip> animations)
    {
        for (var i = 0; i < animations.Count; i++)
        {
            // Of three clips, 0 and 1 get the settings without a loop and 2 the default ones. A
            // single clip is first and last, so it is played with the defaults.
            var settings = i == animations.Count - 1 ? SpineStartAnimationSettings.Default : once;
            if (i == 0)
                spineAnimationsPlayer.PlayAnimation(animations[i], settings);
            else
                spineAnimationsPlayer.AddAnimation(animations[i], settings);
        }
    }
}
