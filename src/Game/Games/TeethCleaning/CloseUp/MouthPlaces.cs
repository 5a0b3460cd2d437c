/*
 * Holds the fixed places for dirt on the teeth and picks some of them for a level. PickBits and
 * PickGerms choose their tables by level and hand them to Pick, which puts the places at the back
 * first, then some of the lower row, then the upper row, and cuts the list to the level's count.
 * Nothing is kept between calls, so each call draws a new mix.
 */
namespace Activities.TeethCleaning;

/// <summary>Where dirt sits on the teeth of the close-up.</summary>
public static class MouthPlaces
{
    private const float LowerRow = -1.5f; // below this
    private const float BitScale = 0.6f;
    private const float SmallGerm = 0.6f;
    private const int AtEachRow = 2;

    private static readonly (Vector2 At, float Scale)[] bits =
    [
        .. ((ReadOnlySpan<Vector2>)[new(-4.66f, -0.32f), new(-3.22f, -0.76f), new(-1.62f, -0.49f), new(0.12f, -0.85f), new(1.94f, -0.48f), new(3.6f, -0.74f), new(4.97f, -0.3f), new(-2.86f, -3.24f), new(-0.14f, -3.61f), new(2.6f, -3.31f)])
            .ToArray().Select(static at => (at, BitScale)),
    ];

    private static readonly (Vector2 At, float Scale)[] bitsAtTheBack = [(new(-5.5f, -0.3f), 0.4f), (new(5.7f, -0.28f), 0.4f)];

    private static readonly (Vector2 At, float Scale)[] germs =
    [
        (new(-4.8f, -0.6f), 0.9f),
        (new(4.4f, -1), 0.92f),
        (new(1.7f, -0.5f), 0.94f),
        (new(2.8f, -3.1f), 0.86f),
        (new(0, -2.6f), 1),
        (new(-2.4f, -2.3f), 1),
        (new(-1.6f, -0.5f), 0.84f),
        (new(-3.7f, -3.1f), 0.8f),
    ];

    private static readonly (Vector2 At, float Scale)[] germsAtTheBack = [(new(-5.5f, -0.3f), SmallGerm), (new(5.7f, -0.3f), SmallGerm)];

    /// <summary>
    /// Static fields are set in the order they are written, so this must stay below the bits it
    /// reads, or the class would fail to load.
    /// </summary>
    private static readonly (Vector2 At, float Scale)[] germsInGaps = [.. bits.Select(static bit => (bit.At, SmallGerm))];

    /// <summary>Where food is stuck.</summary>
    public static IEnumerable<(Vector2 At, float Scale)> PickBits(TeethCleaningDifficultyData level) => Pick(bits, bitsAtTheBack, level.Bits, level);

    /// <summary>
    /// With dirt at the back the germs take the places of the food, all at 0.6, instead of their
    /// own larger ones.
    /// </summary>
    public static IEnumerable<(Vector2 At, float Scale)> PickGerms(TeethCleaningDifficultyData level) => Pick(level.AtTheBack ? germsInGaps : germs, germsAtTheBack, level.Germs, level);

    /// <summary>Some of it where one doesn't look first.</summary>
    private static IEnumerable<(Vector2 At, float Scale)> Pick((Vector2 At, float Scale)[] usual, (Vector2 At, float Scale)[] atTheBack, int count, TeethCleaningDifficultyData level)
    {
        var hidden = level.AtTheBack ? atTheBack : [];
        // Usual places closer than 1.5 to one at the back drop out, so nothing overlaps: of the
        // ten bits, those at x -4.66 and 4.97 go and eight stay. The shuffled list is made once,
        // so the lazy queries below share one order.
        var free = usual.Where(place => !hidden.Any(other => Vector2.Distance(place.At, other.At) < 1.5f)).ToList().Shuffled();
        var below = free.Where(place => place.At.Y < LowerRow).Take(level.OnBothRows ? AtEachRow : 0);
        var above = free.Where(place => place.At.Y > LowerRow);
        // The last part repeats places that are already there, and Distinct drops them, so only
        // lower ones not yet taken are added. With both options on and a count of 6 that gives 2
        // at the back, 2 below and 2 above. A count beyond the table gives fewer places, not an
        // error.
        return hidden.Concat(below).Concat(above).Concat(free).Distinct().Take(count);
    }

    public static readonly (Vector2 At, int Kind, float Scale)[] Foam =
    [
        (new(-5.5f, -0.02f), 1, 0.63f),
        (new(-5.3f, -0.74f), 2, 0.54f),
        (new(-3.86f, -0.26f), 2, 0.8f),
        (new(-4.29f, -1.08f), 3, 0.69f),
        (new(-2.67f, -0.38f), 3, 0.89f),
        (new(-2.32f, -1.37f), 1, 0.77f),
        (new(-0.61f, -0.49f), 1, 0.88f),
        (new(-1.03f, -1.52f), 2, 0.76f),
        (new(0.81f, -0.55f), 2, 1.1f),
        (new(1.33f, -1.68f), 3, 0.94f),
        (new(3.08f, -0.37f), 3, 0.86f),
        (new(2.75f, -1.36f), 1, 0.74f),
        (new(4.21f, -0.22f), 1, 0.76f),
        (new(4.63f, -1.02f), 2, 0.65f),
        (new(5.78f, 0.01f), 2, 0.62f),
        (new(5.59f, -0.7f), 3, 0.53f),
        (new(-3.49f, -3.04f), 1, 0.84f),
        (new(-2.19f, -3.42f), 2, 0.84f),
        (new(-0.82f, -3.58f), 3, 0.84f),
        (new(0.56f, -3.59f), 1, 0.84f),
        (new(1.93f, -3.46f), 2, 0.84f),
        (new(3.23f, -3.14f), 3, 0.84f),
    ];
}
