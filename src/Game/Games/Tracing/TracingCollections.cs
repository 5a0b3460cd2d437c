using Theme = Activities.Tracing.TracingLetterTheme;

namespace Activities.Tracing;

/// <summary>What is traced in one go: a letter, or a number with all its digits.</summary>
/// <param name="CollectionName">Its key in saved progress and reports.</param>
/// <param name="Text">The characters, in the order of writing.</param>
public abstract record TracingCollectionGenericData(string CollectionName, string Text);

public sealed record TracingLetterCollectionData(LetterName LetterName, TracingWordData WordData, Theme Theme)
    : TracingCollectionGenericData(LetterName.ToString(), LetterName.ToString());

public sealed record TracingNumberCollectionData(NumberName NumberName, TracingNumberTheme Theme)
    : TracingCollectionGenericData(NumberName.ToString(), $"{(int)NumberName}");

/// <summary>The word that a finished letter belongs to.</summary>
public sealed record TracingWordData(string RelatedWord, AlphabetWordName WordSound, Color WordFontColor, DrawingName Picture);

public static class TracingCollections
{
    private static readonly Color tomato = Color.Hex("#F2604F");
    private static readonly Color tangerine = Color.Hex("#FF9A3C");
    private static readonly Color sunny = Color.Hex("#F0A422");
    private static readonly Color leaf = Color.Hex("#6FC05B");
    private static readonly Color lagoon = Color.Hex("#3EBFB0");
    private static readonly Color sky = Color.Hex("#58B5F0");
    private static readonly Color plum = Color.Hex("#8F70D9");
    private static readonly Color rose = Color.Hex("#FF8FB0");
    private static readonly Color cocoa = Color.Hex("#A5694A");
    private static readonly Color ink = Color.Hex("#5A4470");

    /// <summary>Each letter stands on the ground that suits its word.</summary>
    public static IReadOnlyList<TracingCollectionGenericData> Letters { get; } =
    [
        Letter("Alien", Theme.Space, leaf, Art.Games.Tracing.WordAlien),
        Letter("Bee", Theme.GrassHill, sunny, Art.Games.Shared.WordBee),
        Letter("Cereal", Theme.Kitchen, sky, Art.Games.Tracing.WordCereal),
        Letter("Donut", Theme.Kitchen, rose, Art.Games.Shared.WordDonut),
        Letter("Earth", Theme.Space, sky, Art.Games.Tracing.WordEarth),
        Letter("Fish", Theme.Sea, tangerine, Art.Games.Shared.WordFish),
        Letter("Giraffe", Theme.SandHill, sunny, Art.Games.Tracing.WordGiraffe),
        Letter("Honey", Theme.GrassHill, sunny, Art.Games.Shared.WordHoney),
        Letter("Ice cream", Theme.SandHill, rose, Art.Games.Tracing.WordIceCream),
        Letter("Jellyfish", Theme.Sea, plum, Art.Games.Shared.WordJellyfish),
        Letter("Kiwi", Theme.Kitchen, leaf, Art.Games.Shared.WordKiwi),
        Letter("Llama", Theme.GrassHill, cocoa, Art.Games.Shared.WordLlama),
        Letter("Moon", Theme.Space, sunny, Art.Games.Shared.WordMoon),
        Letter("Noodle", Theme.Kitchen, tomato, Art.Games.Shared.WordNoodle),
        Letter("Orange", Theme.Kitchen, tangerine, Art.Foods.Orange),
        Letter("Pizza", Theme.Kitchen, tomato, Art.Games.Shared.WordPizza),
        Letter("Queen", Theme.PinkQueen, plum, Art.Games.Shared.WordQueen),
        Letter("Robot", Theme.Robot, sky, Art.Games.Shared.WordRobot),
        Letter("Strawberry", Theme.GrassHill, tomato, Art.Foods.Strawberry),
        Letter("Tiger", Theme.GrassHill, tangerine, Art.Games.Shared.WordTiger),
        Letter("Unicorn", Theme.PinkQueen, rose, Art.Games.Tracing.WordUnicorn),
        Letter("Vacation", Theme.SandHill, lagoon, Art.Games.Shared.WordVacation),
        Letter("Watermelon", Theme.SandHill, leaf, Art.Games.Shared.WordWatermelon),
        Letter("X-ray", Theme.XRay, plum, Art.Games.Tracing.WordXray),
        Letter("Yogurt", Theme.Kitchen, rose, Art.Games.Shared.WordYogurt),
        Letter("Zebra", Theme.SandHill, ink, Art.Games.Shared.WordZebra),
    ];

    public static IReadOnlyList<TracingCollectionGenericData> SingleNumbers { get; } = Numbers(1, 9);

    public static IReadOnlyList<TracingCollectionGenericData> BigNumbers { get; } = Numbers(10, 20);

    /// <summary>The alphabet and its words have the same order.</summary>
    private static TracingLetterCollectionData Letter(string word, Theme theme, Color color, DrawingName picture)
    {
        var letter = word[0] - 'A';
        return new((LetterName)letter, new(word, (AlphabetWordName)letter, color, picture), theme);
    }

    /// <summary>A place after the other, so that neighbours differ.</summary>
    private static TracingNumberCollectionData[] Numbers(int first, int last) =>
        [.. Enumerable.Range(first, last - first + 1).Select(number => new TracingNumberCollectionData((NumberName)number, (TracingNumberTheme)((number - 1) % 8)))];
}
