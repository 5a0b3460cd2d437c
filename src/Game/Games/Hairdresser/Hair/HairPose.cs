namespace Zudadezadar.Gameplay.Hairdresser;

/// <summary>How hair can lie. Each strip has its own <see cref="PoseData"/> for it.</summary>
public enum HairPose
{
    Tangled,
    Combed,

    /// <summary>Fluffy, with its tips curled.</summary>
    Styled,

    /// <summary>Hanging down, heavy and dark.</summary>
    Wet,
}
