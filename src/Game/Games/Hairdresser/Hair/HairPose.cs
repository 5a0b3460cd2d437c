namespace Zudadezadar.Gameplay.Hairdresser;

/// <summary>How hair lies while it is dry. Each lock has its own drawing of it.</summary>
public enum HairPose
{
    Tangled,
    Combed,

    /// <summary>Fluffy, with its tips curled.</summary>
    Styled,
}
