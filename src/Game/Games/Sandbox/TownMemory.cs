using System.Globalization;
using Wumbles.Parents;

namespace Zudadezadar.Gameplay.Sandbox;

/// <summary>
/// The town as the child left it, kept with its progress. First comes where something was put down last, then each thing with its
/// place, the oldest first: "3.2 -1;Cow 4 0.5;Wumble-SunnyBear 1 2".
/// </summary>
public sealed record TownMemory(Vector3 Latest, IReadOnlyList<(string Thing, Vector3 Feet)> Things)
{
    private static string Key => ChildProgress.Key($"{ActivityName.Sandbox}_Town");

    /// <returns>Null on the first day, and when it can't be read.</returns>
    public static TownMemory? Read()
    {
        var parts = SavedData.GetString(Key, "").Split(';');
        if (ReadPlace(parts[0].Split(' ')) is not { } latest)
            return null;
        var things = new List<(string, Vector3)>();
        foreach (var part in parts.Skip(1))
        {
            if (part.Split(' ') is [var thing, .. var numbers] && ReadPlace(numbers) is { } feet)
                things.Add((thing, feet));
        }
        return new(latest, things);
    }

    public static void Write(Town town, Vector3 latest)
    {
        var things = town.Items.OrderBy(static item => item.SpawnTime).Select(item => $"{item.Kind.Id} {Text(town.Ground.Below(item.Node.Position))}");
        SavedData.SetString(Key, string.Join(';', things.Prepend(Text(latest))));
    }

    /// <summary>A kind that there is no longer stays away.</summary>
    public void PutBack(Town town)
    {
        foreach (var (thing, feet) in Things)
        {
            if (town.Library.Kinds.FirstOrDefault(kind => kind.Id == thing) is { } kind)
                SandboxDynamicItem.Add(town, kind, town.Ground.Below(feet));
        }
    }

    private static string Text(Vector3 place) => string.Create(CultureInfo.InvariantCulture, $"{place.X:0.##} {place.Y:0.##}");

    private static Vector3? ReadPlace(string[] numbers) => numbers is [var x, var y] && Number(x) is { } across && Number(y) is { } up ? new(across, up, 0) : null;

    private static float? Number(string text) => float.TryParse(text, CultureInfo.InvariantCulture, out var number) && float.IsFinite(number) ? number : null;
}
