namespace Zudadezadar.Gameplay.Shared;

/// <summary>Puts things on the road ahead of the runner.</summary>
public abstract class ObjectsGeneratorBase : Component
{
    public abstract void StartGeneration();

    /// <summary>What is on the road stays there.</summary>
    public abstract void StopGeneration();

    /// <summary>Nothing comes beyond this place, as before a finish.</summary>
    public abstract void SetMaxAllowedSpawnPositionX(float maxPositionX);
}
