namespace Zudadezadar.Gameplay.Shared;

public enum FadeType
{
    /// <summary>Into sight.</summary>
    FadeIn = 0,

    FadeOut = 1,

    /// <summary>As far as is said beside it.</summary>
    Custom = 2,
}
