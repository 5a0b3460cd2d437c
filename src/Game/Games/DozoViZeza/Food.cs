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
        new(Egg, Art.Foods.Egg, Art.Games.DozoViZeza.ContainerTomato, Color.Hex("#FFF6E6")), new(EggFried, Art.Foods.EggFried, Art.Games.DozoViZeza.ContainerTomato, Color.Hex("#FFE486")),
        new(Sausage, Art.Foods.Sausage, Art.Games.DozoViZeza.ContainerSunny, Color.Hex("#CF8346")), new(Meatball, Art.Foods.Meatball, Art.Games.DozoViZeza.ContainerSunny, Color.Hex("#A5694A")),
        new(Mushroom, Art.Foods.Mushroom, Art.Games.DozoViZeza.ContainerTangerine, Color.Hex("#EDAA66")),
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
        var foods = All.ToArray();
        random.Shuffle(foods);
        var chosen = foods.DistinctBy(food => food.Bowl).Take(count).ToList();
        random.Shuffle(System.Runtime.InteropServices.CollectionsMarshal.AsSpan(chosen));
        return chosen;
    }

    private static Food Red(IngredientName name, DrawingName picture) => new(name, picture, Art.Games.DozoViZeza.ContainerSky, Color.Hex("#F2604F"));

    private static Food Yellow(IngredientName name, DrawingName picture) => new(name, picture, Art.Games.DozoViZeza.ContainerPlum, Color.Hex("#FFCB3D"));

    private static Food Green(IngredientName name, DrawingName picture) => new(name, picture, Art.Games.DozoViZeza.ContainerRose, Color.Hex("#6FC05B"));

    private static Food Orange(IngredientName name, DrawingName picture) => new(name, picture, Art.Games.DozoViZeza.ContainerLagoon, Color.Hex("#FF9A3C"));
}
