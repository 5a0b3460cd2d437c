using Egg = Activities.RozivedArad.RozivedAradColorName;

namespace Activities.RozivedArad;

/// <summary>A letter, with what hatches from its big egg.</summary>
/// <param name="Word">Begins with the letter's sound; only the fox ends with it.</param>
public sealed record RozivedAradLevelData(LetterName Letter, string Word, DrawingName Prize, RozivedAradColorName EggColor)
{
    private const float PrizeSize = 256;

    /// <summary>Under which its progress is saved.</summary>
    public string Name => Letter.ToString();

    /// <summary>As it is spoken, piece by piece.</summary>
    public IReadOnlyList<string> PrizeText => [Name, "as in", Word];

    /// <summary>Of the letter wherever it is written: the egg's, dark enough to read. Among purple words a purple one wouldn't stand out.</summary>
    public Color TextColor => EggColor switch
    {
        Egg.Yellow => Palette.SunnyShade,
        Egg.Pink => Palette.RoseShade,
        Egg.Blue => Palette.SkyShade,
        Egg.Green => Palette.LeafShade,
        Egg.Orange => Palette.TangerineShade,
        Egg.Brown => Palette.Cocoa,
        _ => Palette.Tomato,
    };

    /// <summary>All are as large as a food.</summary>
    public Sprite PrizePicture
    {
        get
        {
            Sprite sprite = Prize;
            return sprite with { Size = sprite.Size * (PrizeSize / MathF.Max(sprite.Size.X, sprite.Size.Y)) };
        }
    }
}

public static class RozivedAradLevelDataset
{
    /// <summary>In the order of the menu.</summary>
    public static IReadOnlyList<RozivedAradLevelData> Levels { get; } =
    [
        new(LetterName.A, "Apple", Art.Foods.Apple, Egg.Blue),
        new(LetterName.B, "Bee", Art.Games.Shared.WordBee, Egg.Purple),
        new(LetterName.C, "Cat", Art.Games.RozivedArad.AnimalCat, Egg.Green),
        new(LetterName.D, "Donut", Art.Games.Shared.WordDonut, Egg.Blue),
        new(LetterName.E, "Elephant", Art.Games.RozivedArad.AnimalElephant, Egg.Pink),
        new(LetterName.F, "Fish", Art.Games.Shared.WordFish, Egg.Purple),
        new(LetterName.G, "Goat", Art.Games.RozivedArad.AnimalGoat, Egg.CoralOrange),
        new(LetterName.H, "Honey", Art.Games.Shared.WordHoney, Egg.Green),
        new(LetterName.I, "Insect", Art.Games.RozivedArad.AnimalLadybug, Egg.Yellow),
        new(LetterName.J, "Jellyfish", Art.Games.Shared.WordJellyfish, Egg.Orange),
        new(LetterName.K, "Kiwi", Art.Games.Shared.WordKiwi, Egg.Pink),
        new(LetterName.L, "Llama", Art.Games.Shared.WordLlama, Egg.Blue),
        new(LetterName.M, "Moon", Art.Games.Shared.WordMoon, Egg.Purple),
        new(LetterName.N, "Noodle", Art.Games.Shared.WordNoodle, Egg.Green),
        new(LetterName.O, "Octopus", Art.Games.RozivedArad.AnimalOctopus, Egg.Yellow),
        new(LetterName.P, "Pizza", Art.Games.Shared.WordPizza, Egg.Brown),
        new(LetterName.Q, "Queen", Art.Games.Shared.WordQueen, Egg.Pink),
        new(LetterName.R, "Robot", Art.Games.Shared.WordRobot, Egg.Orange),
        new(LetterName.S, "Strawberry", Art.Foods.Strawberry, Egg.Green),
        new(LetterName.T, "Tiger", Art.Games.Shared.WordTiger, Egg.Blue),
        new(LetterName.U, "Umbrella", Art.Games.Shared.ItemUmbrella, Egg.Yellow),
        new(LetterName.V, "Vacation", Art.Games.Shared.WordVacation, Egg.Brown),
        new(LetterName.W, "Watermelon", Art.Games.Shared.WordWatermelon, Egg.CoralOrange),
        new(LetterName.X, "Fox", Art.Games.RozivedArad.AnimalFox, Egg.Purple),
        new(LetterName.Y, "Yogurt", Art.Games.Shared.WordYogurt, Egg.Green),
        new(LetterName.Z, "Zebra", Art.Games.Shared.WordZebra, Egg.Orange),
    ];

    /// <summary>A name that was saved long ago may be gone; then it is the first one.</summary>
    public static RozivedAradLevelData GetLevelData(string? name) => Levels.FirstOrDefault(level => level.Name == name) ?? Levels[0];
}
