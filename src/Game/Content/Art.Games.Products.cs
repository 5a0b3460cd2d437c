// Written by the workshop: dotnet run --project tools/Workshop -- names
namespace Wumbles;

public static partial class Art
{
    public static partial class Games
    {
        public static partial class Products
        {
            /// <summary>
            /// Each field name is the last segment of its path with the hyphens dropped and each
            /// word capitalised, so games/Products/apple-green becomes AppleGreen. The compiler
            /// checks the field name but not the string, so a mistyped path still builds. When a
            /// drawing is renamed, change both together; callers of the old name then stop
            /// compiling, which shows where to follow up.
            /// </summary>
            public static readonly DrawingName AppleGreen = new("games/Products/apple-green");
            /// <summary>
            /// Entries are sorted by path, and the kind of product comes before its variant, so
            /// baguette-brown and baguette-yellow end up side by side. Initialisers run from top to
            /// bottom, but none of them reads another field, so adding or moving a line leaves the
            /// other values unchanged.
            /// </summary>
            public static readonly DrawingName BaguetteBrown = new("games/Products/baguette-brown");
            public static readonly DrawingName BaguetteYellow = new("games/Products/baguette-yellow");
            /// <summary>
            /// A name with no variant word, such as Beetroot, Cabbage or Sushi, is a complete entry
            /// and not a stem to which a colour can be added.
            /// </summary>
            public static readonly DrawingName Beetroot = new("games/Products/beetroot");
            public static readonly DrawingName BreadBrown = new("games/Products/bread-brown");
            public static readonly DrawingName BreadOrange = new("games/Products/bread-orange");
            public static readonly DrawingName BreadYellow = new("games/Products/bread-yellow");
            public static readonly DrawingName BunBrown = new("games/Products/bun-brown");
            public static readonly DrawingName BunPink = new("games/Products/bun-pink");
            public static readonly DrawingName Cabbage = new("games/Products/cabbage");
            /// <summary>
            /// A variant can be two words long. Taking just the last word of cake-light-yellow
            /// gives yellow, the same result as for cake-yellow, so strip the known kind from the
            /// front instead. DishSoapLightGreen needs the same care beside DishSoapGreen.
            /// </summary>
            public static readonly DrawingName CakeLightYellow = new("games/Products/cake-light-yellow");
            public static readonly DrawingName CakePink = new("games/Products/cake-pink");
            public static readonly DrawingName CakeYellow = new("games/Products/cake-yellow");
            public static readonly DrawingName CheeseOrange = new("games/Products/cheese-orange");
            public static readonly DrawingName CheeseWhite = new("games/Products/cheese-white");
            public static readonly DrawingName CleanerGreen = new("games/Products/cleaner-green");
            public static readonly DrawingName CleanerYellow = new("games/Products/cleaner-yellow");
            /// <summary>
            /// The colours on offer differ from kind to kind. Brown exists for the croissant,
            /// baguette, bread, bun, eggs, milk and pudding but not for the cake, so a path glued
            /// together from a kind and a colour, such as cake-brown, may match no entry here.
            /// </summary>
            public static readonly DrawingName CroissantBrown = new("games/Products/croissant-brown");
            public static readonly DrawingName DishSoapBlue = new("games/Products/dish-soap-blue");
            public static readonly DrawingName DishSoapGreen = new("games/Products/dish-soap-green");
            public static readonly DrawingName DishSoapLightGreen = new("games/Products/dish-soap-light-green");
            public static readonly DrawingName DishSoapPink = new("games/Products/dish-soap-pink");
            public static readonly DrawingName EggsBrown = new("games/Products/eggs-brown");
            public static readonly DrawingName EggsYellow = new("games/Products/eggs-yellow");
            public static readonly DrawingName FishBlue = new("games/Products/fish-blue");
            public static readonly DrawingName FishGreen = new("games/Products/fish-green");
            public static readonly DrawingName GrapePurple = new("games/Products/grape-purple");
            /// <summary>
            /// The first word alone does not identify the kind: grouping on "hand" would mix two
            /// creams with three soaps. Compare on hand-cream or hand-soap as a whole.
            /// </summary>
            public static readonly DrawingName HandCreamOrange = new("games/Products/hand-cream-orange");
            public static readonly DrawingName HandCreamPink = new("games/Products/hand-cream-pink");
            public static readonly DrawingName HandSoapBlue = new("games/Products/hand-soap-blue");
            public static readonly DrawingName HandSoapOrange = new("games/Products/hand-soap-orange");
            public static readonly DrawingName HandSoapPurple = new("games/Products/hand-soap-purple");
            /// <summary>
            /// The jams are told apart by fruit and not by colour. A search for "apple" therefore
            /// finds both this entry and AppleGreen, which belong to different kinds.
            /// </summary>
            public static readonly DrawingName JamApple = new("games/Products/jam-apple");
            public static readonly DrawingName JamApricot = new("games/Products/jam-apricot");
            public static readonly DrawingName JamBlackberry = new("games/Products/jam-blackberry");
            public static readonly DrawingName JamGooseberry = new("games/Products/jam-gooseberry");
            public static readonly DrawingName JamRaspberry = new("games/Products/jam-raspberry");
            public static readonly DrawingName JuiceGreen = new("games/Products/juice-green");
            public static readonly DrawingName JuiceOrange = new("games/Products/juice-orange");
            public static readonly DrawingName JuicePink = new("games/Products/juice-pink");
            public static readonly DrawingName JuiceYellow = new("games/Products/juice-yellow");
            public static readonly DrawingName LaundryLiquidPink = new("games/Products/laundry-liquid-pink");
            public static readonly DrawingName LaundryLiquidPurple = new("games/Products/laundry-liquid-purple");
            /// <summary>
            /// Here the variant word is literally "color", so code that turns the last word of a
            /// path into a hue has nothing to work with for this entry.
            /// </summary>
            public static readonly DrawingName LaundryPowderColor = new("games/Products/laundry-powder-color");
            public static readonly DrawingName LaundryPowderPurple = new("games/Products/laundry-powder-purple");
            public static readonly DrawingName LaundryPowderYellow = new("games/Products/laundry-powder-yellow");
            public static readonly DrawingName MeatPie = new("games/Products/meat-pie");
            /// <summary>
            /// Milk mixes two ways of naming a variant: banana or oat on one side, brown or green
            /// on the other. MilkBrown and MilkChocolate are separate paths, so neither can be used
            /// as an alias for the other.
            /// </summary>
            public static readonly DrawingName MilkBanana = new("games/Products/milk-banana");
            public static readonly DrawingName MilkBrown = new("games/Products/milk-brown");
            public static readonly DrawingName MilkCherry = new("games/Products/milk-cherry");
            public static readonly DrawingName MilkChocolate = new("games/Products/milk-chocolate");
            public static readonly DrawingName MilkCoconut = new("games/Products/milk-coconut");
            public static readonly DrawingName MilkGreen = new("games/Products/milk-green");
            public static readonly DrawingName MilkOat = new("games/Products/milk-oat");
            public static readonly DrawingName MilkStrawberry = new("games/Products/milk-strawberry");
            public static readonly DrawingName PuddingBrown = new("games/Products/pudding-brown");
            public static readonly DrawingName PuddingPurple = new("games/Products/pudding-purple");
            public static readonly DrawingName SalmonSteak = new("games/Products/salmon-steak");
            /// <summary>
            /// Bottles and cans have different colour sets, with orange as the one they share.
            /// Swapping "bottle" for "can" in a path works for soda-bottle-orange but gives no
            /// entry for soda-bottle-red.
            /// </summary>
            public static readonly DrawingName SodaBottleOrange = new("games/Products/soda-bottle-orange");
            public static readonly DrawingName SodaBottleRed = new("games/Products/soda-bottle-red");
            public static readonly DrawingName SodaBottleYellow = new("games/Products/soda-bottle-yellow");
            public static readonly DrawingName SodaCanBlue = new("games/Products/soda-can-blue");
            public static readonly DrawingName SodaCanOrange = new("games/Products/soda-can-orange");
            public static readonly DrawingName SodaCanPink = new("games/Products/soda-can-pink");
            public static readonly DrawingName SodaCanPurple = new("games/Products/soda-can-purple");
            public static readonly DrawingName SunCream = new("games/Products/sun-cream");
            public static readonly DrawingName Sushi = new("games/Products/sushi");
            public static readonly DrawingName TomatoGreen = new("games/Products/tomato-green");
            /// <summary>
            /// The three packages cover each pairing of blue, purple and yellow. The two colours
            /// stand in alphabetical order, so a lookup that starts from purple and blue must sort
            /// them first: blue-purple exists, purple-blue does not.
            /// </summary>
            public static readonly DrawingName ToothbrushPackageBluePurple = new("games/Products/toothbrush-package-blue-purple");
            public static readonly DrawingName ToothbrushPackageBlueYellow = new("games/Products/toothbrush-package-blue-yellow");
            public static readonly DrawingName ToothbrushPackagePurpleYellow = new("games/Products/toothbrush-package-purple-yellow");
            public static readonly DrawingName ToothpasteBlue = new("games/Products/toothpaste-blue");
            public static readonly DrawingName ToothpasteGreen = new("games/Products/toothpaste-green");
            /// <summary>
            /// A hyphen sorts before a letter, which puts water-bottle ahead of watermelon.
            /// Watermelon is one word in its path, so it has a single capital.
            /// </summary>
            public static readonly DrawingName WaterBottle = new("games/Products/water-bottle");
            public static readonly DrawingName Watermelon = new("games/Products/watermelon");
            public static readonly DrawingName YogurtBlue = new("games/Products/yogurt-blue");
            public static readonly DrawingName YogurtPink = new("games/Products/yogurt-pink");
            public static readonly DrawingName YogurtPurple = new("games/Products/yogurt-purple");
            public static readonly DrawingName YogurtYellow = new("games/Products/yogurt-yellow");
        }
    }
}
