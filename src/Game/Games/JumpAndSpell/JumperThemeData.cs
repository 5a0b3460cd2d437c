namespace Activities.JumpAndSpell;

/// <summary>How a world looks, and who lives in it.</summary>
/// <param name="Key">In the names of its drawings.</param>
public sealed record JumperThemeData(ThemeType ThemeName, string Key, int PlatformsCount, int CloudsCount, Color LettersColor, DrawingName Arrow, WumbleSkins WumbleSkinName, AnimalName[] Animals)
{
    private const string Folder = "games/JumpAndSpell/";

    private static readonly Color tomato = Color.Hex("#F2604F");

    /// <summary>The Wumble's hat, if it has one here.</summary>
    public DrawingName? Hat { get; init; }

    public DrawingName Background => new($"{Folder}bg-{Key}");

    public DrawingName Ground => new($"{Folder}ground-{Key}");

    public IReadOnlyList<Sprite> PlatformSprites => Numbered("platform", PlatformsCount);

    public IReadOnlyList<Sprite> CloudSprites => Numbered("cloud", CloudsCount);

    public static JumperThemeData Of(ThemeType theme) => theme switch
    {
        ThemeType.Desert => new(theme, "desert", 3, 4, Color.Hex("#8F70D9"), Art.Ui.RoundLeaf, WumbleSkins.CloverFluff,
            [AnimalName.Elephant, AnimalName.Giraffe, AnimalName.Kangaroo, AnimalName.Lion, AnimalName.Monkey, AnimalName.Spider, AnimalName.Tiger, AnimalName.Zebra])
        { Hat = Art.Games.JumpAndSpell.HatDesert },
        ThemeType.LushHills => new(theme, "lush-hills", 3, 3, Color.Hex("#FF9A3C"), Art.Ui.RoundTangerine, WumbleSkins.SakuraFluff,
            [AnimalName.Ant, AnimalName.Bee, AnimalName.Bird, AnimalName.Butterfly, AnimalName.Frog, AnimalName.Ladybug, AnimalName.Snail, AnimalName.Turtle])
        { Hat = Art.Games.JumpAndSpell.HatLushHills },
        ThemeType.Underwater => new(theme, "underwater", 3, 3, tomato, Art.Ui.RoundLeaf, WumbleSkins.SunnyBear,
            [AnimalName.Crab, AnimalName.Dolphin, AnimalName.Fish, AnimalName.Jellyfish, AnimalName.Octopus, AnimalName.Shark, AnimalName.Starfish, AnimalName.Whale])
        { Hat = Art.Games.JumpAndSpell.HatUnderwater },
        ThemeType.Space => new(theme, "space", 3, 3, Color.Hex("#F0A422"), Art.Ui.RoundLeaf, WumbleSkins.BubbleFluff,
            [AnimalName.Bear, AnimalName.Cat, AnimalName.Dog, AnimalName.Fox, AnimalName.Mouse, AnimalName.Penguin, AnimalName.Rabbit, AnimalName.Wolf]),
        _ => new(theme, "plains", 3, 4, tomato, Art.Ui.RoundTangerine, WumbleSkins.OrangeFluff,
            [AnimalName.Chicken, AnimalName.Cow, AnimalName.Duck, AnimalName.Goat, AnimalName.Horse, AnimalName.Pig, AnimalName.Rooster, AnimalName.Sheep]),
    };

    private Sprite[] Numbered(string kind, int count) => [.. Enumerable.Range(1, count).Select(i => (Sprite)new DrawingName($"{Folder}{kind}-{Key}-{i}"))];
}
