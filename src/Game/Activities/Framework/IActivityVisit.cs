using Wumbles.Engine.Testing;

namespace Activities;

/// <summary>What others may know of a running activity, whatever its data.</summary>
public interface IActivityVisit : IReachesEnd, IVisit
{
    int CurrentLevel { get; }

    bool IsInitialized { get; }
}
