// Written by the workshop: dotnet run --project tools/Workshop -- names
namespace Wumbles;

public static partial class Art
{
    public static partial class Games
    {
        public static partial class VadoZurez
        {
            public static partial class Edges
            {
                /// <summary>
                /// Names the edges drawing of each of the 15 characters, under the same field names
                /// as Characters, Outlines and Shapes. Because the simple names repeat, the
                /// enclosing class is what tells the four apart: Edges.Bus holds
                /// games/VadoZurez/edges/bus, while Characters.Bus holds
                /// games/VadoZurez/characters/bus. The fields share one type, DrawingName, so the
                /// compiler accepts one set's Bus where another's was meant.
                /// </summary>
                public static readonly DrawingName Brachiosaurus = new("games/VadoZurez/edges/brachiosaurus");
                public static readonly DrawingName Bus = new("games/VadoZurez/edges/bus");
                public static readonly DrawingName Car = new("games/VadoZurez/edges/car");
                public static readonly DrawingName CircularRobot = new("games/VadoZurez/edges/circular-robot");
                public static readonly DrawingName DjTeddy = new("games/VadoZurez/edges/dj-teddy");
                public static readonly DrawingName HappyIceCreamTrio = new("games/VadoZurez/edges/happy-ice-cream-trio");
                public static readonly DrawingName Helicopter = new("games/VadoZurez/edges/helicopter");
                public static readonly DrawingName PinkCherryCake = new("games/VadoZurez/edges/pink-cherry-cake");
                /// <summary>
                /// These are static readonly fields and not constants, since the value comes from a
                /// constructor call; PrincessSheep can therefore not serve as a case label, an
                /// attribute argument or a default parameter value.
                /// </summary>
                public static readonly DrawingName PrincessSheep = new("games/VadoZurez/edges/princess-sheep");
                public static readonly DrawingName RectangularRobot = new("games/VadoZurez/edges/rectangular-robot");
                public static readonly DrawingName SmartyBunny = new("games/VadoZurez/edges/smarty-bunny");
                public static readonly DrawingName TriangularRobot = new("games/VadoZurez/edges/triangular-robot");
                public static readonly DrawingName Triceratops = new("games/VadoZurez/edges/triceratops");
                public static readonly DrawingName TyrannosaurusRex = new("games/VadoZurez/edges/tyrannosaurus-rex");
                public static readonly DrawingName YummyCutieBurger = new("games/VadoZurez/edges/yummy-cutie-burger");
            }
        }
    }
}
