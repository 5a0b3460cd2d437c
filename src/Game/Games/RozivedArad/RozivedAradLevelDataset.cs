using Egg = Activities.RozivedArad.RozivedAradColorName;

namespace Activities.RozivedArad;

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

    /// <summary>Under which progress is saved.</summary>
    public static IReadOnlyList<string> CollectionEntryNames { get; } = [.. Levels.Select(static level => level.Letter.ToString())];

    public static IReadOnlyList<RozivedAradScrollMenuItemData> GetScrollMenuItemData() => [.. Levels.Select(static level => level.GetScrollItemData())];

    /// <summary>A name that was saved long ago may be gone; then it is the first one.</summary>
    public static RozivedAradLevelData GetLevelData(string? letter) => Levels.FirstOrDefault(level => level.Letter.ToString() == letter) ?? Levels[0];
}
