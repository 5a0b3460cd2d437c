using System.Globalization;
using Wumbles.Parents;

namespace Zudadezadar.Gameplay.Sandbox;

/// <summary>
/// The town as the child left it, kept with its progress. First comes where something was done last, then each thing with its place,
/// the oldest first, and the places that are on: "3.2 -1;Cow 4 0.5;StreetLamp 1 2 on;Carousel".
/// </summary>
public sealed record TownMemory(Vector3 Latest, IReadOnlyList<(string Thing, Vector3 Feet, bool IsLit)> Things, IReadOnlyList<string> Running)
{
    private const string SavedName = $"{nameof(ActivityName.Sandbox)}_Town";
    private const string On = "on";
    private const float AsItLeft = 0.5f; // who was in a car is kept at its place

    // Its first stop hid the letterbox.
    private static readonly Vector3 formerBusStop = Props.At(2120, 706);

    /// <returns>Null on the first day, and when it can't be read.</returns>
    public static TownMemory? Read()
    {
        var parts = ChildProgress.Get(SavedName).Split(';');
        if (ReadPlace(parts[0].Split(' ')) is not { } latest)
            return null;
        var things = new List<(string, Vector3, bool)>();
        var running = new List<string>();
        foreach (var part in parts.Skip(1))
        {
            if (part.Split(' ') is not [var name, .. var more])
                continue;
            if (more.Length == 0)
                running.Add(name);
            else if (ReadPlace(more) is { } feet)
                things.Add((name, feet, more[^1] == On));
        }
        return new(latest, things, running);
    }

    public static void Write(Town town, Vector3 latest)
    {
        var things = town.Items.OrderBy(static item => item.SpawnTime).Select(item => $"{item.LibraryItemId} {Text(item.Place)}{(item.IsLit ? $" {On}" : "")}");
        var running = town.Places.Where(static place => place.Machine is { IsPlaying: true }).Select(static place => place.Node.Name);
        ChildProgress.Set(SavedName, string.Join(';', [Text(latest), .. things, .. running]));
    }

    /// <summary>A kind that there is no longer stays away.</summary>
    public void PutBack(Town town)
    {
        foreach (var (thing, feet, isLit) in Things)
        {
            if (town.Library.Kinds.FirstOrDefault(kind => kind.Id == thing) is { } kind)
                SandboxDynamicItem.Add(town, kind, town.Ground.Below(feet)).IsLit = isLit;
        }
        foreach (var friend in town.Items.ToArray())
            Ride.Board(friend, AsItLeft);
        foreach (var item in town.Items.Where(static item => item.Ride == null && !item.IsAfloat))
            item.Node.Position = ClearView.From(item) ?? item.Node.Position; // some stood on roofs in towns that were built before
        if (town.Items.Find(static item => item.Kind.Name == "Bus" && Vector3.Distance(item.Node.Position, formerBusStop) < 0.01f) is { } bus && Crowd.IsFree(bus, SandboxScene.BusStop))
            bus.Node.Position = SandboxScene.BusStop;
        foreach (var place in town.Places.Where(place => Running.Contains(place.Node.Name)))
            place.SwitchOn();
    }

    private static string Text(Vector3 place) => string.Create(CultureInfo.InvariantCulture, $"{place.X:0.##} {place.Y:0.##}");

    private static Vector3? ReadPlace(string[] numbers) => numbers is [var x, var y, ..] && Number(x) is { } across && Number(y) is { } up ? new(across, up, 0) : null;

    private static float? Number(string text) => float.TryParse(text, CultureInfo.InvariantCulture, out var number) && float.IsFinite(number) ? number : null;
}
