namespace Zudadezadar.Gameplay.Shared.HittingMinigame;

/// <summary>Where things can come out, and who is where.</summary>
public sealed class ObjectsToHitLocations : Component
{
    private readonly Dictionary<ObjectToHit, Node> objectToHitLocationsMap = [];
    private readonly List<Node> empty = [];

    public required IReadOnlyList<Node> HitLocations { get; init; }

    /// <summary>As many are out at once. The others wait for their turn.</summary>
    public int MostAtOnce { get; init; } = int.MaxValue;

    /// <summary>Also for one that isn't listed here, as it belongs to one thing alone.</summary>
    public bool IsEmpty(Node location) => objectToHitLocationsMap.Count < MostAtOnce && !objectToHitLocationsMap.ContainsValue(location);

    /// <summary>Good until the next call.</summary>
    public IReadOnlyList<Node> GetEmptyLocations()
    {
        empty.Clear();
        foreach (var location in HitLocations)
        {
            if (IsEmpty(location))
                empty.Add(location);
        }
        return empty;
    }

    public void OccupyLocation(ObjectToHit objectToHit, Node location)
    {
        if (objectToHitLocationsMap.ContainsKey(objectToHit))
            ConsoleLogger.LogWarning($"ObjectToHit {objectToHit.Node.Name} is already registered with a location {location.Name}", this);
        else if (objectToHitLocationsMap.FirstOrDefault(pair => pair.Value == location).Key is { } other)
            ConsoleLogger.LogWarning($"ObjectToHit {objectToHit.Node.Name} can't occupy location {location.Name} because it is already occupied by object {other.Node.Name}", this);
        else
            objectToHitLocationsMap.Add(objectToHit, location);
    }

    public void ReleaseLocation(ObjectToHit objectToHit) => objectToHitLocationsMap.Remove(objectToHit);
}
