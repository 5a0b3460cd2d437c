// Written by the workshop: dotnet run --project tools/Workshop -- names
namespace Wumbles;

public static partial class Art
{
    public static partial class Foods
    {
        /// <summary>
        /// The field's name is the path after "foods/", without hyphens and with a capital for each
        /// word: "beef-patty" becomes BeefPatty.
        /// </summary>
        public static readonly DrawingName Apple = new("foods/apple");
        public static readonly DrawingName Avocado = new("foods/avocado");
        public static readonly DrawingName Bacon = new("foods/bacon");
        public static readonly DrawingName Banana = new("foods/banana");
        public static readonly DrawingName BeefPatty = new("foods/beef-patty");
        /// <summary>
        /// The colour comes before the cut: "bell-pepper-green-slice" is the slice of
        /// "bell-pepper-green". Green, red and yellow each have both drawings, and there is no bell
        /// pepper without a colour.
        /// </summary>
        public static readonly DrawingName BellPepperGreen = new("foods/bell-pepper-green");
        public static readonly DrawingName BellPepperGreenSlice = new("foods/bell-pepper-green-slice");
        public static readonly DrawingName BellPepperRed = new("foods/bell-pepper-red");
        public static readonly DrawingName BellPepperRedSlice = new("foods/bell-pepper-red-slice");
        public static readonly DrawingName BellPepperYellow = new("foods/bell-pepper-yellow");
        public static readonly DrawingName BellPepperYellowSlice = new("foods/bell-pepper-yellow-slice");
        public static readonly DrawingName Bread = new("foods/bread");
        public static readonly DrawingName Broccoli = new("foods/broccoli");
        public static readonly DrawingName Carrot = new("foods/carrot");
        /// <summary>
        /// A slice has its own drawing and isn't cut from the whole one in code here. It sorts
        /// right after its whole food, because a path comes before a longer one that begins with
        /// it.
        /// </summary>
        public static readonly DrawingName CarrotSlice = new("foods/carrot-slice");
        public static readonly DrawingName Cheese = new("foods/cheese");
        public static readonly DrawingName CheeseRound = new("foods/cheese-round");
        public static readonly DrawingName Cherry = new("foods/cherry");
        /// <summary>
        /// Named by what it's made of, so it stands apart from FishNugget: the order goes by the
        /// first letters of the path and not by the kind of food.
        /// </summary>
        public static readonly DrawingName ChickenNugget = new("foods/chicken-nugget");
        /// <summary>
        /// Spelled as in its path, "foods/chilly"; a search for another spelling finds nothing
        /// here.
        /// </summary>
        public static readonly DrawingName Chilly = new("foods/chilly");
        public static readonly DrawingName Corn = new("foods/corn");
        public static readonly DrawingName Croissant = new("foods/croissant");
        public static readonly DrawingName Cucumber = new("foods/cucumber");
        public static readonly DrawingName CucumberSlice = new("foods/cucumber-slice");
        /// <summary>
        /// The plain name is a drawing of its own beside the fried one, as Cheese is beside
        /// CheeseRound.
        /// </summary>
        public static readonly DrawingName Egg = new("foods/egg");
        public static readonly DrawingName EggFried = new("foods/egg-fried");
        public static readonly DrawingName FishNugget = new("foods/fish-nugget");
        public static readonly DrawingName Grapes = new("foods/grapes");
        public static readonly DrawingName Lemon = new("foods/lemon");
        public static readonly DrawingName LemonSlice = new("foods/lemon-slice");
        public static readonly DrawingName Lettuce = new("foods/lettuce");
        public static readonly DrawingName Meatball = new("foods/meatball");
        public static readonly DrawingName Milk = new("foods/milk");
        public static readonly DrawingName Mushroom = new("foods/mushroom");
        public static readonly DrawingName Orange = new("foods/orange");
        public static readonly DrawingName Pear = new("foods/pear");
        public static readonly DrawingName Pineapple = new("foods/pineapple");
        /// <summary>
        /// The one slice without a whole food on this list. Code that pairs slices with whole
        /// foods, as with Lemon and LemonSlice, finds no partner for it.
        /// </summary>
        public static readonly DrawingName PotatoSlice = new("foods/potato-slice");
        public static readonly DrawingName Salami = new("foods/salami");
        public static readonly DrawingName Sausage = new("foods/sausage");
        public static readonly DrawingName Shrimp = new("foods/shrimp");
        public static readonly DrawingName Spinach = new("foods/spinach");
        public static readonly DrawingName Strawberry = new("foods/strawberry");
        /// <summary>
        /// Like the bell peppers, tomatoes come by colour, red and yellow, each whole and as a
        /// slice. There is no plain Tomato to fall back on.
        /// </summary>
        public static readonly DrawingName TomatoRed = new("foods/tomato-red");
        public static readonly DrawingName TomatoRedSlice = new("foods/tomato-red-slice");
        public static readonly DrawingName TomatoYellow = new("foods/tomato-yellow");
        public static readonly DrawingName TomatoYellowSlice = new("foods/tomato-yellow-slice");
    }
}
