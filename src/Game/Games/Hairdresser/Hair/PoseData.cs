namespace Zudadezadar.Gameplay.Hairdresser;

/// <summary>One pose of one strip.</summary>
/// <param name="LocalRotations">As in <see cref="BonesHolder"/>.</param>
/// <param name="LocalScale">How thick it is.</param>
public sealed record PoseData(HairPose PoseIdentifier, float[] LocalRotations, float LocalScale = 1);
