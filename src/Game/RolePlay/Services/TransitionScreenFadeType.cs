namespace Zudadezadar.Gameplay.Shared;

public enum TransitionScreenFadeType
{
    /// <summary>Closes over the scene.</summary>
    FadeIn = 0,

    /// <summary>Opens onto it.</summary>
    FadeOut = 1,
}
