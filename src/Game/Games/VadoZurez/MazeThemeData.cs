namespace Activities.VadoZurez;

public enum MazeCharacterName
{
    TyrannosaurusRex = 0,
    Triceratops = 1,
    Brachiosaurus = 2,
    RectangularRobot = 3,
    TriangularRobot = 4,
    CircularRobot = 5,
    Car = 6,
    Bus = 7,
    Helicopter = 8,
    DjTeddy = 9,
    PrincessSheep = 10,
    SmartyBunny = 11,
    HappyIceCreamTrio = 12,
    PinkCherryCake = 13,
    YummyCutieBurger = 14,
}

/// <summary>A world of mazes: how it looks, and whose parts lie in it.</summary>
public sealed record MazeThemeData(MazeThemeName ThemeName, ActivityName Activity, WumbleSkins WumbleSkinName, Color AccentColor, IReadOnlyList<MazeCharacterName> Characters)
{
    private static readonly Color cherry = Color.Hex("#C9304B"); // all else is pink there

    public static readonly IReadOnlyList<MazeThemeData> All =
    [
        new(MazeThemeName.Dinosaurs, ActivityName.VadoZurez_Dinosaurs, WumbleSkins.LadyBug, Palette.Tangerine, [MazeCharacterName.TyrannosaurusRex, MazeCharacterName.Triceratops, MazeCharacterName.Brachiosaurus]),
        new(MazeThemeName.Robots, ActivityName.VadoZurez_Robots, WumbleSkins.OrangeFluff, Palette.Lagoon, [MazeCharacterName.RectangularRobot, MazeCharacterName.TriangularRobot, MazeCharacterName.CircularRobot]),
        new(MazeThemeName.Vehicles, ActivityName.VadoZurez_Vehicles, WumbleSkins.OrangeFluff, Palette.Tomato, [MazeCharacterName.Car, MazeCharacterName.Bus, MazeCharacterName.Helicopter]),
        new(MazeThemeName.Toys, ActivityName.VadoZurez_Toys, WumbleSkins.BubbleFluff, Palette.Plum, [MazeCharacterName.DjTeddy, MazeCharacterName.PrincessSheep, MazeCharacterName.SmartyBunny]),
        new(MazeThemeName.Food, ActivityName.VadoZurez_Food, WumbleSkins.StarlightFluff, cherry, [MazeCharacterName.HappyIceCreamTrio, MazeCharacterName.PinkCherryCake, MazeCharacterName.YummyCutieBurger]),
    ];

    private static readonly string[] swaying = ["palm", "flowers", "antenna", "tree", "kite", "lollipop"];

    /// <summary>Grass and flowers grow upwards: mirrored, they would hang.</summary>
    public bool IsMeadow => ThemeName is MazeThemeName.Dinosaurs or MazeThemeName.Vehicles;

    private string Key => $"{ThemeName}".ToLowerInvariant();

    public DrawingName BackgroundTile => Drawing("ground");

    public DrawingName TransitionTile => Drawing("stage");

    public DrawingName FinishTileSprite => Drawing("finish");

    public DrawingName FootprintTile => Drawing("footprint");

    public DrawingName WumbleBox => Drawing("box");

    public IReadOnlyList<SoundClip> Steps => SoundClip.Recordings($"sounds/VadoZurez/{ThemeName}Step");

    /// <summary>What its characters say once they are alive.</summary>
    public SoundClip? Cry => SoundClip.Find($"sounds/VadoZurez/{ThemeName}Cry");

    /// <summary>What grows and stands beside the paths.</summary>
    public IReadOnlyList<DrawingName> Things => [.. (ThemeName switch
    {
        MazeThemeName.Dinosaurs => (string[])["bush", "fern", "flowers", "nest", "palm", "rocks"],
        MazeThemeName.Robots => ["antenna", "battery", "bolt", "chip", "gears", "lamp"],
        MazeThemeName.Vehicles => ["bush", "cone", "house", "light", "sign", "tree"],
        MazeThemeName.Toys => ["ball", "blocks", "drum", "kite", "rings", "top"],
        _ => ["berry", "cane", "cupcake", "donut", "lollipop", "macaron"],
    }).Select(thing => new DrawingName($"games/VadoZurez/thing-{Key}-{thing}"))];

    /// <summary>Whether the wind moves it.</summary>
    public static bool Sways(DrawingName thing) => swaying.Any(name => thing.Path.EndsWith(name, StringComparison.Ordinal));

    public static MazeThemeData Of(ActivityName activity) => All.First(theme => theme.Activity == activity);

    /// <param name="sides">Where the path goes on, of n, e, s and w.</param>
    public DrawingName MazeRuleTile(string sides) => new($"games/VadoZurez/path/{Key}-{sides}");

    private DrawingName Drawing(string kind) => new($"games/VadoZurez/{kind}-{Key}");
}

/// <summary>The drawings of a character: alive, by its parts, and as an empty outline.</summary>
public sealed record MazeCharacterData(MazeCharacterName Name)
{
    /// <summary>Ends the name of a shape in bright colours.</summary>
    public const string Lit = "-lit";

    // Seen from the side these are slivers.
    private static readonly HashSet<string> flatParts =
    [
        "helicopter-rotor", "helicopter-skids", "helicopter-tail-rotor", "pink-cherry-cake-icing", "pink-cherry-cake-stand",
        "yummy-cutie-burger-bun-bottom", "yummy-cutie-burger-cheese", "yummy-cutie-burger-lettuce", "yummy-cutie-burger-patty", "yummy-cutie-burger-tomato",
    ];

    private readonly string key = $"{Name}".SeparateWords("-").ToLowerInvariant();

    public string Title => Name == MazeCharacterName.DjTeddy ? "DJ Teddy" : $"{Name}".SeparateWords(" ");

    public DrawingName Alive => new($"games/VadoZurez/characters/{key}");

    public DrawingName Outline => new($"games/VadoZurez/outlines/{key}");

    /// <summary>A white rim for the outline, where it stands on a ground of many colours.</summary>
    public DrawingName Edge => new($"games/VadoZurez/edges/{key}");

    /// <summary>The empty places as plain shapes; to each belongs one that is <see cref="Lit"/>.</summary>
    public DrawingName Shapes => new($"games/VadoZurez/shapes/{key}");

    public DrawingName Part(string group) => new($"games/VadoZurez/parts/{key}-{group}");

    /// <summary>As it lies in the maze: what is flat is seen a little from above.</summary>
    public DrawingName Found(string group) => flatParts.Contains($"{key}-{group}") ? new($"games/VadoZurez/found/{key}-{group}") : Part(group);

    /// <summary>Legs and wheels fit wherever one belongs.</summary>
    public static string Kind(string group) => group.StartsWith("leg", StringComparison.Ordinal) ? "leg" : group.StartsWith("wheel", StringComparison.Ordinal) ? "wheel" : group;
}
