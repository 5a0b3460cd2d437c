/*
 * Describes the counting activity as data. Create fills in the menu entry, the five difficulty
 * steps and the sound; Step turns one short row of numbers into a full difficulty record. The list
 * of ingredients is built from the fixed table of foods when it is first read, since each food's
 * colour has to be measured from its sprite. PrepareColors hands the same sprites to the comparer
 * beforehand, so it helps only when called before that first read.
 */
namespace Activities.CountingBites;

public sealed class CountingBitesData : BaseActivityData
{
    /// <summary>
    /// Step gives all four to each difficulty, and PickRandomColor draws one of them as the colour
    /// that foods are compared with.
    /// </summary>
    private static readonly Color red = new(0.9f, 0.36f, 0.3f);
    private static readonly Color yellow = new(0.98f, 0.8f, 0.32f);
    private static readonly Color green = new(0.45f, 0.72f, 0.36f);
    private static readonly Color brown = new(0.86f, 0.6f, 0.36f);

    /// <summary>What the plate may hold. Made when the game asks: measuring the colours would hold up the menu.</summary>
    public IngredientsDataset IngredientsDataset
    {
        // The first read keeps its result in the backing field, so later reads get the same
        // dataset. A dataset given at construction takes its place, and then nothing is measured
        // here.
        get => field ??= new([.. foods.Select(food => MakeIngredient(food.Name, food.Drawing))]);
        init;
    }

    /// <summary>
    /// Each call makes a new object with its own ingredient cache. Only the Beginner row lowers
    /// MostAlike; the others keep the record's default of 1.
    /// </summary>
    public static CountingBitesData Create() => new()
    {
        ActivityName = ActivityName.CountingBites,
        DisplayName = "Counting Bites",
        Scene = Scenes.CountingBites,
        AccentColor = Palette.SunnyShade,
        SkillsCategory = SkillCategoryName.Math,
        Practises = "Listening to a number and counting out that many",
        // First to find what looks the same, then to look twice, to search, to count past five, and at last all of it at once.
        DifficultyDataset = new(
            Step(DifficultyRating.Beginner, fromLevel: 1, bites: 2..4, kinds: 3, alike: (0.35f, 0.5f)) with { MostAlike = 0.77f },
            Step(DifficultyRating.Easy, fromLevel: 3, bites: 3..5, kinds: 3, alike: (0.76f, 0.82f)),
            Step(DifficultyRating.Normal, fromLevel: 5, bites: 2..4, kinds: 5, alike: (0.7f, 0.78f)),
            Step(DifficultyRating.Hard, fromLevel: 7, bites: 5..8, kinds: 3, alike: (0.7f, 0.79f)),
            Step(DifficultyRating.VeryHard, fromLevel: 10, bites: 4..6, kinds: 4, alike: (0.72f, 0.8f))),
        AudioData = new()
        {
            MixerSnapshot = MixerSnapshot.Default,
            BackgroundMusic = SoundClip.Find("music/CountingBites"),
            TransitionInSound = SoundClip.Find("sounds/shared/sting-numbers"),
            NarratorData = new CountingBitesNarratorData(),
        },
    };

    // One of each word that the narrator says: "two peppers" must mean one thing only.
    private static readonly (IngredientName Name, DrawingName Drawing)[] foods =
    [
        (IngredientName.Avocado, Art.Foods.Avocado),
        (IngredientName.BellPepperYellow, Art.Foods.BellPepperYellow),
        (IngredientName.Bread, Art.Foods.Bread),
        (IngredientName.Broccoli, Art.Foods.Broccoli),
        (IngredientName.Carrot, Art.Foods.Carrot),
        (IngredientName.Cheese, Art.Foods.Cheese),
        (IngredientName.Chilly, Art.Foods.Chilly),
        (IngredientName.Corn, Art.Foods.Corn),
        (IngredientName.Croissant, Art.Foods.Croissant),
        (IngredientName.Cucumber, Art.Foods.Cucumber),
        (IngredientName.Egg, Art.Foods.Egg),
        (IngredientName.LemonSlice, Art.Foods.LemonSlice),
        (IngredientName.Lettuce, Art.Foods.Lettuce),
        (IngredientName.Mushroom, Art.Foods.Mushroom),
        (IngredientName.Pineapple, Art.Foods.Pineapple),
        (IngredientName.Salami, Art.Foods.Salami),
        (IngredientName.Sausage, Art.Foods.Sausage),
        (IngredientName.Shrimp, Art.Foods.Shrimp),
        (IngredientName.TomatoRed, Art.Foods.TomatoRed),
    ];

    /// <summary>Begins to measure the colours, for a scene that will wake soon.</summary>
    public static void PrepareColors() => SpritesComparer.Prepare(foods.Select(static food => (Sprite)food.Drawing));

    private static IngredientData MakeIngredient(IngredientName name, Sprite sprite)
    {
        // One measured colour serves both fields. BgColor also tints the crumbs when the food is
        // eaten.
        var color = SpritesComparer.CalculateDominantColor(sprite);
        return new() { IngredientName = name, IngredientSprite = sprite, BgColor = color, InactiveColor = color };
    }

    /// <summary>
    /// The range is only a short way to write two numbers: 2..4 gives MinBites 2 and MaxBites 4,
    /// and as MaxBites is one more than the most, that means 2 or 3 pieces. Write plain numbers, as
    /// an index from the end would lose its direction when only Value is read. The single kinds
    /// value goes into both the least and the most, which fixes the number of kinds.
    /// </summary>
    private static CountingBitesDifficultyData Step(DifficultyRating rating, int fromLevel, Range bites, int kinds, (float Min, float Max) alike) => new()
    {
        DifficultyRating = rating,
        CompletedLevelsThreshold = fromLevel,
        MinBites = bites.Start.Value,
        MaxBites = bites.End.Value,
        MinCountOfUniqueIngredient = kinds,
        MaxCountOfUniqueIngredient = kinds,
        ColorSimilarityThresholdMin = alike.Min,
        ColorSimilarityThresholdMax = alike.Max,
        Colors = [red, yellow, green, brown],
    };
}
