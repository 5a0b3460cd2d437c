using Utility;
using Wumbles;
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

    private static StoreItemData Create(StoreItemType type)
    {
        var isDrinkable = type is >= JuiceGreen and <= SodaCanPurple;
        var picture = foods.TryGetValue(type, out var food) ? food : new DrawingName($"games/Products/{$"{type}".SeparateWords("-").ToLowerInvariant()}");
        return new(type, picture, type >= JamApple && !isDrinkable, isDrinkable);
    }
}
