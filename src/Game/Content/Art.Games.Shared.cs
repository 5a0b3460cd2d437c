// Written by the workshop: dotnet run --project tools/Workshop -- names
namespace Wumbles;

public static partial class Art
{
    public static partial class Games
    {
        public static partial class Shared
        {
            public static readonly DrawingName Digit0 = new("games/shared/digit-0");
            public static readonly DrawingName Digit1 = new("games/shared/digit-1");
            public static readonly DrawingName Digit2 = new("games/shared/digit-2");
            public static readonly DrawingName Digit3 = new("games/shared/digit-3");
            public static readonly DrawingName Digit4 = new("games/shared/digit-4");
            public static readonly DrawingName Digit5 = new("games/shared/digit-5");
            public static readonly DrawingName Digit6 = new("games/shared/digit-6");
            public static readonly DrawingName Digit7 = new("games/shared/digit-7");
            public static readonly DrawingName Digit8 = new("games/shared/digit-8");
            public static readonly DrawingName Digit9 = new("games/shared/digit-9");
            public static readonly DrawingName KeyShapeCircle = new("games/shared/key-shape-circle");
            public static readonly DrawingName KeyShapeDiamond = new("games/shared/key-shape-diamond");
            public static readonly DrawingName KeyShapeHeart = new("games/shared/key-shape-heart");
            public static readonly DrawingName KeyShapeSquare = new("games/shared/key-shape-square");
            public static readonly DrawingName KeyShapeStar = new("games/shared/key-shape-star");
            public static readonly DrawingName KeyShapeTriangle = new("games/shared/key-shape-triangle");
        }
    }
}
