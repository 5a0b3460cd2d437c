namespace Zudadezadar.Gameplay.Sandbox;

/// <summary>Some things have something to say to each other when one is set down beside the other.</summary>
public static class Neighbours
{
    private const float Beside = 1.6f; // from feet to feet
    private const float AtHouse = 0.5f; // from its wall

    /// <returns>False when there is nobody whom it knows.</returns>
    public static bool Greet(SandboxDynamicItem item)
    {
        var town = item.Town;
        var others = town.Items.Where(other => other != item && !other.IsHeld && Vector3.Distance(other.Node.Position, item.Node.Position) < Beside)
            .OrderBy(other => Vector3.Distance(other.Node.Position, item.Node.Position)).ToArray();
        foreach (var other in others)
        {
            if (town.Narrator.Tell(Pair(item.Kind.Name, other.Kind.Name)))
                return Meet(item, other);
        }
        // A place always comes last in a line's name.
        if (town.Places.Any(place => place.Front.Grow(AtHouse).Contains(item.Node.Position.XY()) && town.Narrator.Tell($"Together{item.Kind.Name}{place.Node.Name}")))
            return true;
        if (others.FirstOrDefault(other => other.Kind == item.Kind) is { } twin)
            return town.Narrator.Tell("TogetherSame") && Meet(item, twin);
        if (item.Kind.IsAlive && others.FirstOrDefault(static other => other.Kind.IsAlive) is { } friend)
            return town.Narrator.Tell("TogetherFriends") && Meet(item, friend);
        return false;
    }

    private static string Pair(string one, string other) => string.CompareOrdinal(one, other) < 0 ? $"Together{one}{other}" : $"Together{other}{one}";

    private static bool Meet(SandboxDynamicItem one, SandboxDynamicItem other)
    {
        other.Do(Tricks.Hop);
        ParticlesPlayer.PlayParticlesSimple(Effects.Sparkle, (one.Middle + other.Middle) / 2);
        return true;
    }
}
