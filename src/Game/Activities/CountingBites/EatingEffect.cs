/*
 * Plays a random munching sound, lets the eater chew once and throws crumbs in shades of the
 * food's colour, all from one call to PlayEatingEffect.
 */
using Audio;
using Utility;
using Wumbles;
using Wumbles.Characters;

namespace Activities.CountingBites;

/// <summary>Munching and crumbs.</summary>
public sealed class EatingEffect : Component
{
    public IReadOnlyList<SoundClip> EatingSounds { get; init; } = SoundClip.Recordings("sounds/game/munch");

    /// <summary>Who chews.</summary>
    public required WumbleUISpineController Eater { get; init; }

    public void PlayEatingEffect(Color color)
    {
        AudioController.TryPlayRandomSound(EatingSounds);
        Eater.PlayRandomAnimationOneShot(WumbleSpineAnimationsMixType.EatMix, returnToPrevious: true);
        // Built anew for each bite, as the colours depend on the food: a channel of 0.5 gives
        // crumbs of 0.5, 0.65 and 0.8.
        var crumbs = new ParticleTemplate(new()
        {
            Sprites = [Art.Particles.Crumb],
            Colors = [color, Color.Lerp(color, Color.White, 0.3f), Color.Lerp(color, Color.White, 0.6f)],
            Duration = 0.5f,
            Burst = 8,
            Rate = 14,
            Life = (0.4f, 0.8f),
            Speed = (150, 420),
            Direction = (20, 160),
            Force = new(0, -1100),
            Size = (16, 34),
            Spin = (-300, 300),
        });
        ParticlesPlayer.PlayParticlesSimple(crumbs, Node.WorldPosition, Node);
    }
}
