namespace Activities.JumpAndSpell;

/// <summary>How a world looks and sounds.</summary>
/// <param name="Key">In the names of its drawings.</param>
/// <param name="LettersColor">On platforms, and on the board once they are found.</param>
public sealed record JumperThemeData(ThemeType ThemeName, string Key, Color LettersColor, WumbleSkins WumbleSkinName)
{
    private const string Folder = "games/JumpAndSpell/";
    private const int PlatformDrawingsCount = 3;

    /// <summary>The Wumble's hat, if it has one here.</summary>
    public DrawingName? Hat { get; init; }

    /// <summary>Before its eyes, with which it goes along.</summary>
    public DrawingName? Mask { get; init; }

    public DrawingName Arrows { get; init; } = Art.Ui.RoundLeaf;

    /// <summary>At the Wumble's feet when it lands. Worked out each time, as pictures belong to one session.</summary>
    public ParticleTemplate Puff => ThemeName switch
    {
        ThemeType.Underwater => Effects.Pop,
        ThemeType.Space => Effects.Sparkle,
        _ => Effects.Dust,
    };

    /// <summary>Heard until the ground is out of sight.</summary>
    public required string GroundAmbience { get; init; }

    public required string SkyAmbience { get; init; }

    /// <summary>In the sky at the same time.</summary>
    public int CloudsCount { get; init; } = 3;

    public int CloudDrawingsCount { get; init; } = 3;

    public DrawingName Sky => Piece("sky");

    /// <summary>Of its upper edge.</summary>
    public required Color SkyColor { get; init; }

    /// <summary>What stands on the horizon.</summary>
    public DrawingName Far => Piece("far");

    public DrawingName Ground => Piece("ground");

    public DrawingName LeftSide => new($"{Folder}side-{Key}-left");

    public DrawingName RightSide => new($"{Folder}side-{Key}-right");

    public IReadOnlyList<Sprite> PlatformSprites => Numbered("platform", PlatformDrawingsCount);

    /// <summary>What the two stand on in the end. High up, a mushroom's cut stem would hang in the air.</summary>
    public (Sprite Animal, Sprite Wumble) LastPlatforms =>
        ThemeName == ThemeType.LushHills ? (PlatformSprites[2], PlatformSprites[2]) : (PlatformSprites[0], PlatformSprites[1]);

    public IReadOnlyList<Sprite> CloudSprites => Numbered("cloud", CloudDrawingsCount);

    /// <summary>Behind whoever sails down.</summary>
    public ParticleTemplate? FallTrail => ThemeName != ThemeType.Underwater ? null : new(new()
    {
        Sprites = [Art.Particles.Bubble],
        Duration = 1.4f,
        Rate = 10,
        Life = (0.8f, 1.4f),
        Speed = (1, 2.2f),
        Direction = (75, 105),
        Size = (0.15f, 0.4f),
        EmitterSize = new(1.6f, 0.6f),
    });

    private DrawingName Piece(string kind) => new($"{Folder}{kind}-{Key}");

    private Sprite[] Numbered(string kind, int count) => [.. Enumerable.Range(1, count).Select(i => (Sprite)new DrawingName($"{Folder}{kind}-{Key}-{i}"))];
}
