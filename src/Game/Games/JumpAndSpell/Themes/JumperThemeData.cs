namespace Activities.JumpAndSpell;

/// <summary>How a world looks and sounds, and who lives in it.</summary>
/// <param name="Key">In the names of its drawings.</param>
public sealed record JumperThemeData(ThemeType ThemeName, string Key, int PlatformsCount, int CloudsCount, Color LettersColor, WumbleSkins WumbleSkinName, AnimalName[] Animals)
{
    private const string Folder = "games/JumpAndSpell/";

    /// <summary>The Wumble's hat, if it has one here.</summary>
    public DrawingName? Hat { get; init; }

    /// <summary>Before its eyes, with which it goes along.</summary>
    public DrawingName? Mask { get; init; }

    /// <summary>The buttons, and the dots that show where they lead.</summary>
    public (DrawingName Button, DrawingName HopArc) Arrows { get; init; } = (Art.Ui.RoundLeaf, Art.Games.JumpAndSpell.HopArcLeaf);

    /// <summary>At the Wumble's feet when it lands.</summary>
    public ParticleTemplate Puff { get; init; } = Effects.Dust;

    /// <summary>Heard until the ground is out of sight.</summary>
    public required string GroundAmbience { get; init; }

    public required string SkyAmbience { get; init; }

    public DrawingName Sky => Piece("sky");

    /// <summary>Of its upper edge.</summary>
    public required Color SkyColor { get; init; }

    /// <summary>What stands on the horizon.</summary>
    public DrawingName Far => Piece("far");

    public DrawingName Ground => Piece("ground");

    public DrawingName LeftSide => new($"{Folder}side-{Key}-left");

    public DrawingName RightSide => new($"{Folder}side-{Key}-right");

    public IReadOnlyList<Sprite> PlatformSprites => Numbered("platform", PlatformsCount);

    public IReadOnlyList<Sprite> CloudSprites => Numbered("cloud", CloudsCount);

    public static JumperThemeData Of(ThemeType theme) => theme switch
    {
        ThemeType.Desert => new(theme, "desert", 3, 4, Palette.Plum, WumbleSkins.CloverFluff,
            [AnimalName.Elephant, AnimalName.Giraffe, AnimalName.Kangaroo, AnimalName.Lion, AnimalName.Monkey, AnimalName.Spider, AnimalName.Tiger, AnimalName.Zebra])
        { Hat = Art.Games.JumpAndSpell.HatDesert, GroundAmbience = "SandHill", SkyAmbience = "DesertSky", SkyColor = Color.Hex("#7FCDDD") },
        ThemeType.LushHills => new(theme, "lush-hills", 3, 3, Palette.Tangerine, WumbleSkins.SakuraFluff,
            [AnimalName.Ant, AnimalName.Bee, AnimalName.Bird, AnimalName.Butterfly, AnimalName.Frog, AnimalName.Ladybug, AnimalName.Snail, AnimalName.Turtle])
        {
            Hat = Art.Games.JumpAndSpell.HatLushHills,
            Arrows = (Art.Ui.RoundTangerine, Art.Games.JumpAndSpell.HopArcTangerine),
            GroundAmbience = "GrassHill",
            SkyAmbience = "LushHillsSky",
            SkyColor = Color.Hex("#A6E1C8"),
        },
        ThemeType.Underwater => new(theme, "underwater", 3, 3, Palette.Tomato, WumbleSkins.SunnyBear,
            [AnimalName.Crab, AnimalName.Dolphin, AnimalName.Fish, AnimalName.Jellyfish, AnimalName.Octopus, AnimalName.Shark, AnimalName.Starfish, AnimalName.Whale])
        { Hat = Art.Games.JumpAndSpell.SnorkelUnderwater, Mask = Art.Games.JumpAndSpell.MaskUnderwater, Puff = Effects.Pop, GroundAmbience = "UnderwaterGround", SkyAmbience = "Underwater", SkyColor = Color.Hex("#97E0F6") },
        ThemeType.Space => new(theme, "space", 3, 3, Palette.SunnyShade, WumbleSkins.BubbleFluff,
            [AnimalName.Bear, AnimalName.Cat, AnimalName.Dog, AnimalName.Fox, AnimalName.Mouse, AnimalName.Penguin, AnimalName.Rabbit, AnimalName.Wolf])
        { Puff = Effects.Sparkle, GroundAmbience = "SpaceGround", SkyAmbience = "Space", SkyColor = Color.Hex("#262263") },
        _ => new(theme, "plains", 3, 4, Palette.Tomato, WumbleSkins.OrangeFluff,
            [AnimalName.Chicken, AnimalName.Cow, AnimalName.Duck, AnimalName.Goat, AnimalName.Horse, AnimalName.Pig, AnimalName.Rooster, AnimalName.Sheep])
        { Arrows = (Art.Ui.RoundTangerine, Art.Games.JumpAndSpell.HopArcTangerine), GroundAmbience = "Spring", SkyAmbience = "PlainsSky", SkyColor = Color.Hex("#8ACDFA") },
    };

    private DrawingName Piece(string kind) => new($"{Folder}{kind}-{Key}");

    private Sprite[] Numbered(string kind, int count) => [.. Enumerable.Range(1, count).Select(i => (Sprite)new DrawingName($"{Folder}{kind}-{Key}-{i}"))];
}
