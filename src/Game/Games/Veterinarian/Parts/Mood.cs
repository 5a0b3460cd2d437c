namespace Zudadezadar.Gameplay.Veterinarian;

/// <summary>What a pet's face shows.</summary>
public enum Mood
{
    Glad,

    /// <summary>Eyes shut, as under a sponge.</summary>
    Cosy,

    Tickled,

    Sore,

    /// <summary>The mouth is wide open.</summary>
    Aah,

    Chew,

    /// <summary>One eye shut: it won't hurt, will it?</summary>
    Brave,
}
