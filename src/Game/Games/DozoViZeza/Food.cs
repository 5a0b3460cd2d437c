/*
 * Lists the foods of the kitchen and picks the menus from them. The bowl colour ties both pickers
 * together: Choose draws the first menu with one food for each colour, and ChooseOthers replaces
 * each food by one of the same colour, so the bowls can stay in place from guest to guest.
 */
using static Activities.IngredientName;

namespace Activities.DozoViZeza;

/// <summary>What the kitchen has, and the colour of the bowl in which each food is seen best.</summary>
public sealed record Food(IngredientName Name, DrawingName Picture, DrawingName Bowl, Color Crumbs)
{
    public const float UsualFoot = 1.06f;

    public static IReadOnlyList<Food> All { get; } =
    [
        Red(TomatoRed, Art.Foods.TomatoRed), Red(BellPepperRed, Art.Foods.BellPepperRed), Red(Salami, Art.Foods.Salami), Red(Shrimp, Art.Foods.Shrimp),
        Yellow(Cheese, Art.Foods.Cheese), Yellow(Corn, Art.Foods.Corn), Yellow(Pineapple, Art.Foods.Pineapple), Yellow(LemonSlice, Art.Foods.LemonSlice),
        Green(Broccoli, Art.Foods.Broccoli), Green(Cucumber, Art.Foods.Cucumber), Green(Lettuce, Art.Foods.Lettuce), Green(Avocado, Art.Foods.Avocado),
        Orange(Carrot, Art.Foods.Carrot), Orange(Croissant, Art.Foods.Croissant), Orange(Bread, Art.Foods.Bread),
        new(Egg, Art.Foods.Egg, Art.Games.DozoViZeza.ContainerTomato, Palette.Cream), new(EggFried, Art.Foods.EggFried, Art.Games.DozoViZeza.ContainerTomato, Palette.SunnyLight),
        new(Sausage, Art.Foods.Sausage, Art.Games.DozoViZeza.ContainerSunny, Palette.HoneyShade), new(Meatball, Art.Foods.Meatball, Art.Games.DozoViZeza.ContainerSunny, Palette.Cocoa),
        new(Mushroom, Art.Foods.Mushroom, Art.Games.DozoViZeza.ContainerTangerine, Palette.Honey),
    ];

    /// <summary>Foods are drawn around their middle and end at different heights below it.</summary>
    public float Foot => Name switch
    {
        LemonSlice => 0.68f,
        Croissant => 0.76f,
        Sausage => 0.84f,
        Cheese => 0.88f,
        Cucumber => 0.96f,
        Corn or Pineapple or Avocado => 1.16f,
        _ => UsualFoot,
    };

    /// <summary>Different foods in bowls of different colours.</summary>
    public static List<Food> Choose(int count, Random random)
    {
        // A copy, so that the shuffle leaves All in its order.
        var foods = All.ToArray();
        random.Shuffle(foods);
        // Keeps one random food for each bowl colour. There are seven colours, so a higher count
        // still gives seven foods.
        var chosen = foods.DistinctBy(food => food.Bowl).Take(count).ToList();
        // Colours with many foods tend to turn up early in the first shuffle. Mixing again gives
        // each chosen food the same chance for every place in the row.
        random.Shuffle(System.Runtime.InteropServices.CollectionsMarshal.AsSpan(chosen));
        return chosen;
    }

    /// <summary>Others that are seen best in the same bowls.</summary>
    public static List<Food> ChooseOthers(IEnumerable<Food> last, Random random) =>
        [.. last.Select(food => random.Pick([.. All.Where(other => other.Bowl == food.Bowl && other != food).DefaultIfEmpty(food)]))];

    private static Food Red(IngredientName name, DrawingName picture) => new(name, picture, Art.Games.DozoViZeza.ContainerSky, Palette.Tomato);

    private static Food Yellow(IngredientName name, DrawingName picture) => new(name, picture, Art.Games.DozoViZeza.ContainerPlum, Palette.Sunny);

    private static Food Green(IngredientName name, DrawingName picture) => new(name, picture, Art.Games.DozoViZeza.ContainerRose, Palette.Leaf);

    private static Food Orange(IngredientName name, DrawingName picture) => new(name, picture, Art.Games.DozoViZeza.ContainerLagoon, Palette.Tangerine);
}
