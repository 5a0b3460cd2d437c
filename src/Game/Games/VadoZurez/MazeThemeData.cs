using System.Diagnostics.CodeAnalysis;

namespace Activities.VadoZurez;

/// <summary>A world of mazes: how it looks, and whose parts lie in it.</summary>
/// <param name="WumbleSkinName">Who carries the parts, in a colour that none of them has.</param>
/// <param name="FriendSkinName">Who comes to the stage in the end, in a colour that its wall doesn't have.</param>
public sealed record MazeThemeData(MazeThemeName ThemeName, WumbleSkins WumbleSkinName, WumbleSkins FriendSkinName, Color AccentColor, params IReadOnlyList<MazeCharacterData> MazeCharactersData)
{
    private static readonly string[] swaying = ["palm", "flowers", "antenna", "tree", "kite", "lollipop"];

    /// <summary>Grass and flowers grow upwards: mirrored, they would hang.</summary>
    public bool IsMeadow => ThemeName is MazeThemeName.Dinosaurs or MazeThemeName.Vehicles;

    /// <summary>Around its parts: white ones are lost on a white path.</summary>
    public Color GlowColor => ThemeName == MazeThemeName.Robots ? Palette.Sunny : Color.White;

    /// <summary>How clearly one sees what stands beside the paths. Sweets look much like the parts that one is to fetch.</summary>
    public float ThingsAlpha => ThemeName == MazeThemeName.Food ? 0.45f : 1;

    private string Key => $"{ThemeName}".ToLowerInvariant();

    /// <summary>Below and around the maze.</summary>
    public DrawingName BackgroundTile => Drawing("ground");

    /// <summary>The stage, to which the picture opens again.</summary>
    public DrawingName TransitionTile => Drawing("stage");

    public DrawingName FinishTileSprite => Drawing("finish");

    public DrawingName FootprintTile => Drawing("footprint");

    public DrawingName WumbleBox => Drawing("box");

    public IReadOnlyList<SoundClip> FootprintSounds => SoundClip.Recordings($"sounds/VadoZurez/{ThemeName}Step");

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

    /// <param name="sides">Where the path goes on, of n, e, s and w.</param>
    public DrawingName MazeRuleTile(string sides) => new($"games/VadoZurez/path/{Key}-{sides}");

    public IEnumerable<MazeCharacterName> GetAllCharacterNames() => MazeCharactersData.Select(static character => character.MazeCharacterName);

    public bool TryGetMazeCharacterData(MazeCharacterName name, [NotNullWhen(true)] out MazeCharacterData? data)
    {
        data = MazeCharactersData.FirstOrDefault(character => character.MazeCharacterName == name);
        return data != null;
    }

    private DrawingName Drawing(string kind) => new($"games/VadoZurez/{kind}-{Key}");
}
