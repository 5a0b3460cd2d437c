/*
 * Lets a short stream of soap bubbles rise from a given place, with one template shared by all
 * calls.
 */
using Utility;

namespace Activities.VuzaDadaraz;

public static class SoapBubbles
{
    /// <summary>
    /// Bubbles swell from a fifth to full size in the first 0.3 of their life and shrink to nothing
    /// in the last tenth.
    /// </summary>
    private static readonly ParticleTemplate rising = new(new()
    {
        Sprites = [Wumbles.Art.Particles.Bubble],
        Duration = 2.4f,
        Rate = 7,
        Life = (1.2f, 2.2f),
        Speed = (0.7f, 1.6f),
        Direction = (60, 140),
        Force = new(0, 0.5f),
        Size = (0.18f, 0.5f),
        Shape = EmitterShape.Box,
        EmitterSize = new(1.4f, 0.2f),
        SizeOverLife = new(new(0, 0.2f), new(0.3f, 1), new(0.9f, 1), new(1, 0)),
    });

    public static void RiseFrom(Vector3 place) => ParticlesPlayer.PlayParticlesSimple(rising, place);
}
