namespace Zudadezadar.Gameplay.Hairdresser;

/// <summary>How dry hair moves.</summary>
/// <param name="Stiffness">With which it goes back to its pose.</param>
/// <param name="Damping">The more, the sooner it rests.</param>
/// <param name="Sway">Degrees to each side, by itself.</param>
public sealed record HairPhysicsSettings(float Stiffness = 46, float Damping = 4.5f, float Sway = 2.5f)
{
    /// <summary>Fresh from the hairdresser.</summary>
    public static HairPhysicsSettings Bouncy { get; } = new(Stiffness: 60, Damping: 2.2f, Sway: 5);
}
