// Written by the workshop: dotnet run --project tools/Workshop -- names
namespace Wumbles;

public static partial class Art
{
    public static partial class Games
    {
        public static partial class VadoZurez
        {
            public static partial class Characters
            {
                /// <summary>
                /// Gives the character drawings of VadoZurez names that the compiler can check, so
                /// that a caller writes Art.Games.VadoZurez.Characters.Bus instead of a path
                /// string. Each field wraps one path in a DrawingName when the class is
                /// initialised, and readonly keeps that field from being reassigned. The same 15
                /// field names recur in Edges, Outlines and Shapes, where only the folder word
                /// differs, so a character added or renamed here needs the same change there to
                /// keep the four sets matched.
                /// </summary>
                public static readonly DrawingName Brachiosaurus = new("games/VadoZurez/characters/brachiosaurus");
                public static readonly DrawingName Bus = new("games/VadoZurez/characters/bus");
                public static readonly DrawingName Car = new("games/VadoZurez/characters/car");
                public static readonly DrawingName CircularRobot = new("games/VadoZurez/characters/circular-robot");
                /// <summary>
                /// The path ends in the field name cut before each capital and joined with hyphens
                /// in lower case: DjTeddy gives dj-teddy, with Dj counted as one word.
                /// </summary>
                public static readonly DrawingName DjTeddy = new("games/VadoZurez/characters/dj-teddy");
                public static readonly DrawingName HappyIceCreamTrio = new("games/VadoZurez/characters/happy-ice-cream-trio");
                public static readonly DrawingName Helicopter = new("games/VadoZurez/characters/helicopter");
                public static readonly DrawingName PinkCherryCake = new("games/VadoZurez/characters/pink-cherry-cake");
                public static readonly DrawingName PrincessSheep = new("games/VadoZurez/characters/princess-sheep");
                public static readonly DrawingName RectangularRobot = new("games/VadoZurez/characters/rectangular-robot");
                public static readonly DrawingName SmartyBunny = new("games/VadoZurez/characters/smarty-bunny");
                public static readonly DrawingName TriangularRobot = new("games/VadoZurez/characters/triangular-robot");
                public static readonly DrawingName Triceratops = new("games/VadoZurez/characters/triceratops");
                public static readonly DrawingName TyrannosaurusRex = new("games/VadoZurez/characters/tyrannosaurus-rex");
                public static readonly DrawingName YummyCutieBurger = new("games/VadoZurez/characters/yummy-cutie-burger");
            }
        }
    }
}
