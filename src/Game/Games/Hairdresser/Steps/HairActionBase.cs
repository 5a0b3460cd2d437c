namespace Zudadezadar.Gameplay.Hairdresser;

/// <summary>Something that happens to chosen locks.</summary>
public abstract class HairActionBase : ActionBase
{
    /// <summary>Those that hang behind have their own way of moving, and are named too.</summary>
    public required IReadOnlyList<HairLock> Locks { get; init; }
}
