namespace Zudadezadar.Gameplay.Shared.HittingMinigame;

/// <summary>Where things can come out, and who is where.</summary>
public sealed class ObjectsToHitLocations : Component
{
    private readonly Dictionary<ObjectToHit, Node> occupied = [];
    private readonly List<Node> free = [];

    public required IReadOnlyList<Node> HitLocations { get; init; }

    /// <summary>As many are out at once. The others wait for their turn.</summary>
    public int MostAtOnce { get; init; } = int.MaxValue;

    public Node? PlaceOf(ObjectToHit thing) => occupied.GetValueOrDefault(thing);

    /// <returns>False when it has to wait.</returns>
    public bool TryOccupy(ObjectToHit thing)
    {
        if (occupied.Count >= MostAtOnce)
            return false;
        free.Clear();
        if (thing.OwnLocation is { } own)
            AddIfFree(own);
        else
            foreach (var location in HitLocations)
                AddIfFree(location);
        if (free.Count == 0)
            return false;
        occupied[thing] = Session.Random.Pick(free);
        return true;
    }

    public void Release(ObjectToHit thing) => occupied.Remove(thing);

    private void AddIfFree(Node location)
    {
        if (!occupied.ContainsValue(location))
            free.Add(location);
    }
}
