// Written by the workshop: dotnet run --project tools/Workshop -- names
namespace Wumbles;

public static partial class Art
{
    public static partial class Games
    {
        public static partial class ShoppingList
        {
            /// <summary>
            /// The four-name shelf run, cart and list drawings share one folder, so the prefix
            /// alone separates them.
            /// </summary>
            public static readonly DrawingName BgAisle = new("games/ShoppingList/bg-aisle");
            /// <summary>
            /// The open cart is split into a back and a front. Something can appear to lie inside
            /// only when it is drawn between the two, after the back and before the front.
            /// </summary>
            public static readonly DrawingName CartOpenBack = new("games/ShoppingList/cart-open-back");
            public static readonly DrawingName CartOpenFront = new("games/ShoppingList/cart-open-front");
            public static readonly DrawingName CartWheel = new("games/ShoppingList/cart-wheel");
            public static readonly DrawingName ListBar = new("games/ShoppingList/list-bar");
            /// <summary>
            /// The fill is a name apart from ListBar, so progress can change without a new bar
            /// drawing.
            /// </summary>
            public static readonly DrawingName ListBarFill = new("games/ShoppingList/list-bar-fill");
            public static readonly DrawingName ListCard = new("games/ShoppingList/list-card");
            /// <summary>
            /// A finished card has its own name, so ticking off an item means swapping ListCard for
            /// this one.
            /// </summary>
            public static readonly DrawingName ListCardDone = new("games/ShoppingList/list-card-done");
            public static readonly DrawingName ListHandle = new("games/ShoppingList/list-handle");
            public static readonly DrawingName ListPanel = new("games/ShoppingList/list-panel");
            /// <summary>
            /// Six shelves, one per kind of goods, listed by the alphabet.
            /// </summary>
            public static readonly DrawingName ShelfBakery = new("games/ShoppingList/shelf-bakery");
            public static readonly DrawingName ShelfDrinks = new("games/ShoppingList/shelf-drinks");
            public static readonly DrawingName ShelfFish = new("games/ShoppingList/shelf-fish");
            public static readonly DrawingName ShelfFruit = new("games/ShoppingList/shelf-fruit");
            public static readonly DrawingName ShelfHouse = new("games/ShoppingList/shelf-house");
            public static readonly DrawingName ShelfMilk = new("games/ShoppingList/shelf-milk");
        }
    }
}
