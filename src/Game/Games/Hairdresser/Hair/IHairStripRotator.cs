namespace Zudadezadar.Gameplay.Hairdresser;

/// <summary>Has a say in how a strip's bones are turned.</summary>
public interface IHairStripRotator
{
    /// <summary>The strip begins to move, from where its bones are.</summary>
    void Initialize(BonesHolder bonesHolder);

    /// <summary>Asked once in each step. It finds the bones as those before it want them.</summary>
    /// <returns>How much further each of them is to turn, in degrees.</returns>
    ReadOnlySpan<float> GetBonesAngles();
}
