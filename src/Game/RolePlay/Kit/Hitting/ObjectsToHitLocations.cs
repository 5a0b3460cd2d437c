namespace Zudadezadar.Gameplay.Shared;

/// <summary>Where things can come out, and who is where.</summary>
public sealed class ObjectsToHitLocations : Component
{
    private readonly Dictionary<ObjectToHit, Node> occupied = [];

    public required IReadOnlyList<Node> HitLocations { get; init; }

    /// <summary>As many are out at once. The others wait for their turn.</summary>
    public int MostAtOnce { get; init; } = int.MaxValue;

    public Node? PlaceOf(ObjectToHit thing) => occupied.GetValueOrDefault(thing);

    /// <returns>False when it has to wait.</returns>
    public bool TryOccupy(ObjectToHit thing)
    {
        if (occupied.Count >= MostAtOnce)
            return false;
        var free = (thing.OwnLocation is { } own ? [own] : HitLocations).Except(occupied.Values).ToArray();
        if (free.Length > 0)
            occupied[thing] = Session.Random.Pick(free);
        return free.Length > 0;
    }

    public void Release(ObjectToHit thing) => occupied.Remove(thing);
}
