/*
 * Supplies the alphabet's 26 entries, from which the base class gathers the menu cards. Letter
 * derives each entry's letter from the first character of its word, so the letter is not written
 * out anywhere else. The order of the list is the order of the cards, while the identity of an
 * entry comes from its word alone. Each dataset object builds its own entries, and each entry
 * keeps its strokes once they have been read.
 */
using Acts = Utility.PictureActs;
using Theme = Activities.Tracing.TracingLetterTheme;

namespace Activities.Tracing;

/// <summary>The alphabet. Each letter stands on the ground that suits its word.</summary>
public sealed class TracingLetterCollectionDataset : TracingCollectionDatasetBase
{
    /// <summary>
    /// The zebra's colour, the only one here that isn't taken from Palette.
    /// </summary>
    private static readonly Color ink = Color.Hex("#5A4470");

    /// <summary>
    /// Moving a line moves its card but leaves its letter as it is. Where an act is given another
    /// effect, "with" makes a changed copy, so the shared act in Acts stays the same for the other
    /// words.
    /// </summary>
    public override IReadOnlyList<TracingCollectionGenericData> BaseDataCollections { get; } =
    [
        Letter("Alien", Theme.Space, Palette.Leaf, Art.Games.Tracing.WordAlien, Acts.Hop),
        Letter("Bee", Theme.GrassHill, Palette.Cocoa, Art.Games.Shared.WordBee, Acts.Fly),
        Letter("Cereal", Theme.Kitchen, Palette.Sky, Art.Games.Tracing.WordCereal, Acts.Rock with { Effect = ActEffects.Crumbs }),
        Letter("Donut", Theme.Kitchen, Palette.Rose, Art.Games.Shared.WordDonut, Acts.Spin),
        Letter("Earth", Theme.Space, Palette.Sky, Art.Games.Tracing.WordEarth, Acts.Spin),
        Letter("Fish", Theme.Sea, Palette.Tangerine, Art.Games.Shared.WordFish, Acts.Rock with { Effect = ActEffects.Bubbles }),
        Letter("Giraffe", Theme.SandHill, Palette.Cocoa, Art.Games.Tracing.WordGiraffe, Acts.Hop with { Effect = ActEffects.Leaves }),
        Letter("Honey", Theme.GrassHill, Palette.TangerineShade, Art.Games.Shared.WordHoney, Acts.Rock),
        Letter("Ice cream", Theme.SandHill, Palette.Rose, Art.Games.Tracing.WordIceCream, Acts.Shiver),
        Letter("Jellyfish", Theme.Sea, Palette.Plum, Art.Games.Shared.WordJellyfish, Acts.Hop with { Effect = ActEffects.Bubbles }),
        Letter("Kiwi", Theme.Kitchen, Palette.Leaf, Art.Games.Shared.WordKiwi, Acts.Spin),
        Letter("Llama", Theme.GrassHill, Palette.Cocoa, Art.Games.Shared.WordLlama, Acts.Hop with { Effect = ActEffects.Hearts }),
        Letter("Moon", Theme.Space, Palette.Plum, Art.Games.Shared.WordMoon, Acts.Rock),
        Letter("Noodle", Theme.Kitchen, Palette.Tomato, Art.Games.Shared.WordNoodle, Acts.Rock with { Effect = ActEffects.Steam }),
        Letter("Orange", Theme.Kitchen, Palette.Tangerine, Art.Foods.Orange, Acts.Hop with { Effect = ActEffects.Drops }),
        Letter("Pizza", Theme.Kitchen, Palette.Cocoa, Art.Games.Shared.WordPizza, Acts.Spin with { Effect = ActEffects.Steam }),
        Letter("Queen", Theme.PinkQueen, Palette.Plum, Art.Games.Shared.WordQueen, Acts.Hop),
        Letter("Robot", Theme.Robot, Palette.Sky, Art.Games.Shared.WordRobot, Acts.Shiver with { Effect = ActEffects.Notes }),
        Letter("Strawberry", Theme.GrassHill, Palette.Tomato, Art.Foods.Strawberry, Acts.Hop with { Effect = ActEffects.Hearts }),
        Letter("Tiger", Theme.GrassHill, Palette.Tangerine, Art.Games.Shared.WordTiger, Acts.Hop),
        Letter("Unicorn", Theme.PinkQueen, Palette.Rose, Art.Games.Tracing.WordUnicorn, Acts.Fly),
        Letter("Vacation", Theme.SandHill, Palette.Lagoon, Art.Games.Shared.WordVacation, Acts.Rock with { Effect = ActEffects.Drops }),
        Letter("Watermelon", Theme.SandHill, Palette.Tomato, Art.Games.Shared.WordWatermelon, Acts.Rock with { Effect = ActEffects.Drops }),
        Letter("X-ray", Theme.XRay, Palette.Plum, Art.Games.Tracing.WordXray, Acts.Shiver with { Effect = ActEffects.Stars }),
        Letter("Yogurt", Theme.Kitchen, Palette.Plum, Art.Games.Shared.WordYogurt, Acts.Hop),
        Letter("Zebra", Theme.SandHill, ink, Art.Games.Shared.WordZebra, Acts.Hop),
    ];

    /// <summary>The alphabet and its words have the same order.</summary>
    private static TracingLetterCollectionData Letter(string word, Theme theme, Color color, DrawingName picture, PictureAct act)
    {
        // The distance from 'A': "Alien" gives 0, "Earth" 4 and "Zebra" 25. The word must start
        // with a capital from A to Z; "earth" would give 36, and an empty word throws.
        var letter = word[0] - 'A';
        // One number is cast to both enums, so both must count from 0 in the order of the
        // alphabet. The casts check nothing: a number without a member would pass, and its digits
        // would become the entry's key and text.
        return new((LetterName)letter, new(word, (AlphabetWordName)letter, color, picture, act), theme);
    }
}
