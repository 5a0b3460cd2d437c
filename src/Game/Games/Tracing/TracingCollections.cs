/*
 * Holds the fixed lists of what can be traced, and the records that describe one entry. A letter
 * brings its word, picture and ground, a number only its ground; both hand their key and their
 * characters to the shared base record. The lists are built once, when the static class is first
 * used, and Letter and Numbers derive the enum values by arithmetic, so the numeric values of
 * those enums matter here.
 */
using Theme = Activities.Tracing.TracingLetterTheme;

namespace Activities.Tracing;

/// <summary>What is traced in one go: a letter, or a number with all its digits.</summary>
/// <param name="CollectionName">Its key in saved progress and reports.</param>
/// <param name="Text">The characters, in the order of writing.</param>
public abstract record TracingCollectionGenericData(string CollectionName, string Text);

/// <summary>
/// Key and text are both the enum member's name, so renaming a member changes the saved key as well
/// as what is written.
/// </summary>
public sealed record TracingLetterCollectionData(LetterName LetterName, TracingWordData WordData, Theme Theme)
    : TracingCollectionGenericData(LetterName.ToString(), LetterName.ToString());

/// <summary>
/// The key is the enum member's name, but the text is its numeric value in digits: value 12 gives
/// "12", two characters to be traced in that order.
/// </summary>
public sealed record TracingNumberCollectionData(NumberName NumberName, TracingNumberTheme Theme)
    : TracingCollectionGenericData(NumberName.ToString(), $"{(int)NumberName}");

/// <summary>The word that a finished letter belongs to.</summary>
public sealed record TracingWordData(string RelatedWord, AlphabetWordName WordSound, Color WordFontColor, DrawingName Picture);

public static class TracingCollections
{
    /// <summary>
    /// Must stay above Letters: static initializers run from top to bottom, and the Zebra entry
    /// would otherwise read a colour that isn't set yet.
    /// </summary>
    private static readonly Color ink = Color.Hex("#5A4470");

    /// <summary>Each letter stands on the ground that suits its word.</summary>
    public static IReadOnlyList<TracingCollectionGenericData> Letters { get; } =
    [
        Letter("Alien", Theme.Space, Palette.Leaf, Art.Games.Tracing.WordAlien),
        Letter("Bee", Theme.GrassHill, Palette.Cocoa, Art.Games.Shared.WordBee),
        Letter("Cereal", Theme.Kitchen, Palette.Sky, Art.Games.Tracing.WordCereal),
        Letter("Donut", Theme.Kitchen, Palette.Rose, Art.Games.Shared.WordDonut),
        Letter("Earth", Theme.Space, Palette.Sky, Art.Games.Tracing.WordEarth),
        Letter("Fish", Theme.Sea, Palette.Tangerine, Art.Games.Shared.WordFish),
        Letter("Giraffe", Theme.SandHill, Palette.Cocoa, Art.Games.Tracing.WordGiraffe),
        Letter("Honey", Theme.GrassHill, Palette.TangerineShade, Art.Games.Shared.WordHoney),
        Letter("Ice cream", Theme.SandHill, Palette.Rose, Art.Games.Tracing.WordIceCream),
        Letter("Jellyfish", Theme.Sea, Palette.Plum, Art.Games.Shared.WordJellyfish),
        Letter("Kiwi", Theme.Kitchen, Palette.Leaf, Art.Games.Shared.WordKiwi),
        Letter("Llama", Theme.GrassHill, Palette.Cocoa, Art.Games.Shared.WordLlama),
        Letter("Moon", Theme.Space, Palette.Plum, Art.Games.Shared.WordMoon),
        Letter("Noodle", Theme.Kitchen, Palette.Tomato, Art.Games.Shared.WordNoodle),
        Letter("Orange", Theme.Kitchen, Palette.Tangerine, Art.Foods.Orange),
        Letter("Pizza", Theme.Kitchen, Palette.Tomato, Art.Games.Shared.WordPizza),
        Letter("Queen", Theme.PinkQueen, Palette.Plum, Art.Games.Shared.WordQueen),
        Letter("Robot", Theme.Robot, Palette.Sky, Art.Games.Shared.WordRobot),
        Letter("Strawberry", Theme.GrassHill, Palette.Tomato, Art.Foods.Strawberry),
        Letter("Tiger", Theme.GrassHill, Palette.Tangerine, Art.Games.Shared.WordTiger),
        Letter("Unicorn", Theme.PinkQueen, Palette.Rose, Art.Games.Tracing.WordUnicorn),
        Letter("Vacation", Theme.SandHill, Palette.Lagoon, Art.Games.Shared.WordVacation),
        Letter("Watermelon", Theme.SandHill, Palette.Leaf, Art.Games.Shared.WordWatermelon),
        Letter("X-ray", Theme.XRay, Palette.Plum, Art.Games.Tracing.WordXray),
        Letter("Yogurt", Theme.Kitchen, Palette.Rose, Art.Games.Shared.WordYogurt),
        Letter("Zebra", Theme.SandHill, ink, Art.Games.Shared.WordZebra),
    ];

    /// <summary>
    /// Nine numbers for eight places, so 9 comes back to the Stage where 1 stands.
    /// </summary>
    public static IReadOnlyList<TracingCollectionGenericData> SingleNumbers { get; } = Numbers(1, 9);

    /// <summary>
    /// Eleven numbers, just as many as TracingBar still shows in a single row. They begin with
    /// Disco, since (10 - 1) % 8 is 1, and 20 ends at Camp with 19 % 8 = 3.
    /// </summary>
    public static IReadOnlyList<TracingCollectionGenericData> BigNumbers { get; } = Numbers(10, 20);

    /// <summary>The alphabet and its words have the same order.</summary>
    private static TracingLetterCollectionData Letter(string word, Theme theme, Color color, DrawingName picture)
    {
        // The first character must be a capital from A to Z: "Bee" gives 1, which is then cast to
        // both the letter and its word. Another character would give a number outside the
        // alphabet, and the cast would not complain.
        var letter = word[0] - 'A';
        return new((LetterName)letter, new(word, (AlphabetWordName)letter, color, picture), theme);
    }

    /// <summary>A place after the other, so that neighbours differ.</summary>
    private static TracingNumberCollectionData[] Numbers(int first, int last) =>
        [.. Enumerable.Range(first, last - first + 1).Select(number => new TracingNumberCollectionData((NumberName)number, (TracingNumberTheme)((number - 1) % 8)))];
}
