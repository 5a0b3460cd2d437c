namespace Zudadezadar.Gameplay.Hairdresser;

/// <summary>How hair moves.</summary>
/// <param name="SpringFrequency">How often it would swing in a second.</param>
/// <param name="DampingRatio">At 1 it doesn't swing at all.</param>
/// <param name="MovementMultiplier">How much it feels that the head moves.</param>
/// <param name="Sway">Degrees to each side, by itself.</param>
public sealed record HairPhysicsSettings(float SpringFrequency = 1.08f, float DampingRatio = 0.33f, float MovementMultiplier = 1200, float Sway = 2.5f)
{
    /// <summary>Fresh from the hairdresser.</summary>
    public static HairPhysicsSettings Bouncy { get; } = new(SpringFrequency: 1.23f, DampingRatio: 0.14f, Sway: 5);

    /// <summary>Dry hair comes to this as it gets wet.</summary>
    public static HairPhysicsSettings Wet { get; } = new(SpringFrequency: 0.78f, DampingRatio: 0.61f, Sway: 1);
}
