namespace Zudadezadar.Gameplay.Veterinarian;

/// <summary>Why a pet has come. One sees it while it waits.</summary>
public enum Complaint
{
    /// <summary>It needs a bath.</summary>
    Mud,

    /// <summary>Burrs in the fur, and nails that have grown too long.</summary>
    Prickles,

    SorePaw,
}
