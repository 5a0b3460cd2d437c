// Written by the workshop: dotnet run --project tools/Workshop -- names
namespace Wumbles;

public static partial class Art
{
    public static partial class Games
    {
        public static partial class VadoZurez
        {
            public static partial class Outlines
            {
                /// <summary>
                /// Names the outlines drawing of each character, one DrawingName per field, filled
                /// when the class is initialised. Outlines has its own static initialisation, so
                /// reading Outlines.Bus builds the 15 values here and leaves those of Characters,
                /// Edges and Shapes alone. The initialisers don't read one another, so the order of
                /// the fields has no effect on their values.
                /// </summary>
                public static readonly DrawingName Brachiosaurus = new("games/VadoZurez/outlines/brachiosaurus");
                public static readonly DrawingName Bus = new("games/VadoZurez/outlines/bus");
                public static readonly DrawingName Car = new("games/VadoZurez/outlines/car");
                public static readonly DrawingName CircularRobot = new("games/VadoZurez/outlines/circular-robot");
                public static readonly DrawingName DjTeddy = new("games/VadoZurez/outlines/dj-teddy");
                public static readonly DrawingName HappyIceCreamTrio = new("games/VadoZurez/outlines/happy-ice-cream-trio");
                /// <summary>
                /// A wrong letter in a path still compiles, because the compiler checks the field
                /// name Helicopter but sees the path as plain text; field and path have to be
                /// changed together.
                /// </summary>
                public static readonly DrawingName Helicopter = new("games/VadoZurez/outlines/helicopter");
                public static readonly DrawingName PinkCherryCake = new("games/VadoZurez/outlines/pink-cherry-cake");
                public static readonly DrawingName PrincessSheep = new("games/VadoZurez/outlines/princess-sheep");
                public static readonly DrawingName RectangularRobot = new("games/VadoZurez/outlines/rectangular-robot");
                public static readonly DrawingName SmartyBunny = new("games/VadoZurez/outlines/smarty-bunny");
                public static readonly DrawingName TriangularRobot = new("games/VadoZurez/outlines/triangular-robot");
                public static readonly DrawingName Triceratops = new("games/VadoZurez/outlines/triceratops");
                public static readonly DrawingName TyrannosaurusRex = new("games/VadoZurez/outlines/tyrannosaurus-rex");
                public static readonly DrawingName YummyCutieBurger = new("games/VadoZurez/outlines/yummy-cutie-burger");
            }
        }
    }
}
