namespace Activities.VadoZurez;

/// <summary>The drawings of a character: alive, by its parts, and as an empty outline.</summary>
public sealed record MazeCharacterData(MazeCharacterName MazeCharacterName)
{
    // Seen from the side these are slivers.
    private static readonly HashSet<string> flatParts =
    [
        "helicopter-rotor", "helicopter-skids", "helicopter-tail-rotor", "pink-cherry-cake-icing", "pink-cherry-cake-stand",
        "yummy-cutie-burger-bun-bottom", "yummy-cutie-burger-cheese", "yummy-cutie-burger-lettuce", "yummy-cutie-burger-patty", "yummy-cutie-burger-tomato",
    ];

    private readonly string key = $"{MazeCharacterName}".SeparateWords("-").ToLowerInvariant();

    /// <summary>As the narrator says it.</summary>
    public string Title => MazeCharacterName switch
    {
        MazeCharacterName.DjTeddy => "DJ Teddy",
        MazeCharacterName.RectangularRobot => "Rectangle Robot",
        MazeCharacterName.TriangularRobot => "Triangle Robot",
        MazeCharacterName.CircularRobot => "Round Robot",
        MazeCharacterName.YummyCutieBurger => "Yummy Burger",
        _ => $"{MazeCharacterName}".SeparateWords(" "),
    };

    public DrawingName Alive => new($"games/VadoZurez/characters/{key}");

    /// <summary>Pale and asleep, as it waits at the finish. On the stage these are the places of its parts.</summary>
    public DrawingName MazeCharacterSprite => new($"games/VadoZurez/outlines/{key}");

    /// <summary>A white rim for it, where it stands on a ground of many colours.</summary>
    public DrawingName Edge => new($"games/VadoZurez/edges/{key}");

    public IReadOnlyList<AssemblyObjectData> AssemblyObjectsData => [.. Session.Current.Get<Drawings>().Groups(MazeCharacterSprite).Select(group =>
    {
        var part = new DrawingName($"games/VadoZurez/parts/{key}-{group}");
        return new AssemblyObjectData(group, part, flatParts.Contains($"{key}-{group}") ? new($"games/VadoZurez/found/{key}-{group}") : part);
    })];
}
