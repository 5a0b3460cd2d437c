namespace Zudadezadar.Gameplay.Sandbox;

/// <summary>The town as the child left it, until the game is closed.</summary>
/// <param name="Latest">Where something was done last.</param>
/// <param name="Things">The oldest first.</param>
/// <param name="Running">Places that are on.</param>
public sealed record TownMemory(Vector3 Latest, IReadOnlyList<(string Thing, Vector3 Feet, bool IsLit)> Things, IReadOnlyList<string> Running)
{
    private const string Key = "Town";
    private const float AsItLeft = 0.5f; // who was in a car is kept at its place

    /// <returns>Null for a child that hasn't been here.</returns>
    public static TownMemory? Read() => DataTransferService.Current.TryGet<TownMemory>(Key, out var memory) ? memory : null;

    public static void Write(Town town, Vector3 latest) => DataTransferService.Current.Set(Key, new TownMemory(
        latest,
        [.. town.Items.OrderBy(static item => item.SpawnTime).Select(static item => (item.LibraryItemId, item.Place, item.IsLit))],
        [.. town.Places.Where(static place => place.Machine is { IsPlaying: true }).Select(static place => place.Node.Name)]));

    public void PutBack(Town town)
    {
        foreach (var (thing, feet, isLit) in Things)
            SandboxDynamicItem.Add(town, town.Library.Kinds.First(kind => kind.Id == thing), town.Ground.Below(feet)).IsLit = isLit;
        foreach (var friend in town.Items.ToArray())
            Ride.Board(friend, AsItLeft);
        foreach (var place in town.Places.Where(place => Running.Contains(place.Node.Name)))
            place.SwitchOn();
    }
}
