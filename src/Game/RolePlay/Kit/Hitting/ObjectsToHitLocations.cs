namespace Zudadezadar.Gameplay.Shared;

/// <summary>Where things can come out, and who is where.</summary>
public sealed class ObjectsToHitLocations : Component
{
    private readonly Dictionary<ObjectToHit, Node> occupied = [];

    public required IReadOnlyList<Node> HitLocations { get; init; }

    public Node? PlaceOf(ObjectToHit thing) => occupied.GetValueOrDefault(thing);

    /// <returns>False when all are taken.</returns>
    public bool TryOccupy(ObjectToHit thing)
    {
        var free = HitLocations.Except(occupied.Values).ToArray();
        if (free.Length > 0)
            occupied[thing] = Session.Random.Pick(free);
        return free.Length > 0;
    }

    public void Release(ObjectToHit thing) => occupied.Remove(thing);
}
