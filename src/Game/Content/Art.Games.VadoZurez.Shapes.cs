// Written by the workshop: dotnet run --project tools/Workshop -- names
namespace Wumbles;

public static partial class Art
{
    public static partial class Games
    {
        public static partial class VadoZurez
        {
            public static partial class Shapes
            {
                /// <summary>
                /// Names the shapes drawing of each character, the fourth folder beside characters,
                /// edges and outlines to hold the same 15 names. The last path segment is identical
                /// in the four, so for one character only the folder word changes:
                /// happy-ice-cream-trio follows shapes/ here and outlines/ in Outlines. Parts and
                /// Found are keyed by piece instead, so none of their fields is named after a
                /// character alone.
                /// </summary>
                public static readonly DrawingName Brachiosaurus = new("games/VadoZurez/shapes/brachiosaurus");
                public static readonly DrawingName Bus = new("games/VadoZurez/shapes/bus");
                public static readonly DrawingName Car = new("games/VadoZurez/shapes/car");
                public static readonly DrawingName CircularRobot = new("games/VadoZurez/shapes/circular-robot");
                public static readonly DrawingName DjTeddy = new("games/VadoZurez/shapes/dj-teddy");
                public static readonly DrawingName HappyIceCreamTrio = new("games/VadoZurez/shapes/happy-ice-cream-trio");
                public static readonly DrawingName Helicopter = new("games/VadoZurez/shapes/helicopter");
                public static readonly DrawingName PinkCherryCake = new("games/VadoZurez/shapes/pink-cherry-cake");
                public static readonly DrawingName PrincessSheep = new("games/VadoZurez/shapes/princess-sheep");
                public static readonly DrawingName RectangularRobot = new("games/VadoZurez/shapes/rectangular-robot");
                public static readonly DrawingName SmartyBunny = new("games/VadoZurez/shapes/smarty-bunny");
                /// <summary>
                /// The robots have three separate entries told apart by the leading word, so
                /// circular-robot, rectangular-robot and triangular-robot don't sit together in
                /// this alphabetical list.
                /// </summary>
                public static readonly DrawingName TriangularRobot = new("games/VadoZurez/shapes/triangular-robot");
                public static readonly DrawingName Triceratops = new("games/VadoZurez/shapes/triceratops");
                public static readonly DrawingName TyrannosaurusRex = new("games/VadoZurez/shapes/tyrannosaurus-rex");
                public static readonly DrawingName YummyCutieBurger = new("games/VadoZurez/shapes/yummy-cutie-burger");
            }
        }
    }
}
