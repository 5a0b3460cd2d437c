using static Activities.Products.StoreItemType;

namespace Activities.Products;

/// <summary>All that the shop sells.</summary>
public static class StoreItemsDataset
{
    /// <summary>These are drawn for the kitchen already.</summary>
    private static readonly Dictionary<StoreItemType, DrawingName> foods = new()
    {
        [AppleRed] = Art.Foods.Apple,
        [Banana] = Art.Foods.Banana,
        [BellPepperYellow] = Art.Foods.BellPepperYellow,
        [Broccoli] = Art.Foods.Broccoli,
        [Carrot] = Art.Foods.Carrot,
        [Cucumber] = Art.Foods.Cucumber,
        [GrapeGreen] = Art.Foods.Grapes,
        [Lemon] = Art.Foods.Lemon,
        [Pear] = Art.Foods.Pear,
        [Pineapple] = Art.Foods.Pineapple,
        [TomatoRed] = Art.Foods.TomatoRed,
        [CroissantYellow] = Art.Foods.Croissant,
        [CheeseYellow] = Art.Foods.Cheese,
        [CheeseWheel] = Art.Foods.CheeseRound,
        [Shrimp] = Art.Foods.Shrimp,
        [MilkBlue] = Art.Foods.Milk,
    };

    public static IReadOnlyList<StoreItemData> ItemsData { get; } = [.. Enum.GetValues<StoreItemType>().Where(type => type != None).Select(Create)];

    public static StoreItemData? TryGetRandomItemData() => ItemsData.GetRandomItemFromList();

    private static StoreItemData Create(StoreItemType type)
    {
        var isDrinkable = type is >= JuiceGreen and <= SodaCanPurple;
        var picture = foods.TryGetValue(type, out var food) ? food : new DrawingName($"games/Products/{$"{type}".SeparateWords("-").ToLowerInvariant()}");
        return new(type, picture, type >= JamApple && !isDrinkable, isDrinkable, Foot(type));
    }

    /// <summary>Products are drawn around their middle and end at different heights.</summary>
    private static float Foot(StoreItemType type) => type switch
    {
        CroissantBrown or CroissantYellow => 0.75f,
        Watermelon or BunBrown or BunPink or FishBlue or FishGreen or Sushi or EggsBrown or EggsYellow => 0.82f,
        BreadBrown or BreadOrange or BreadYellow or BaguetteBrown or BaguetteYellow or CheeseOrange or CheeseWhite or CheeseYellow or MeatPie => 0.87f,
        Banana or Cucumber or CheeseWheel => 0.93f,
        SalmonSteak or Shrimp or Lemon or PuddingBrown or PuddingPurple => 1,
        GrapeGreen or GrapePurple or TomatoGreen or TomatoRed or ToothpasteBlue or ToothpasteGreen or BellPepperYellow or Cabbage or Carrot => 1.06f,
        AppleGreen or AppleRed or CakeLightYellow or CakePink or CakeYellow => 1.09f,
        _ => 1.15f,
    };
}
