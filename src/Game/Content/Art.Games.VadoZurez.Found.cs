// Written by the workshop: dotnet run --project tools/Workshop -- names
namespace Wumbles;

public static partial class Art
{
    public static partial class Games
    {
        public static partial class VadoZurez
        {
            public static partial class Found
            {
                /// <summary>
                /// Names a second drawing for 10 of the pieces that Parts lists, under the same
                /// field names but in the found folder. Three characters appear: the helicopter
                /// with 3 pieces, the cake with 2 and the burger with 5. Code that goes from a
                /// Parts name to its Found counterpart must therefore allow for there being none,
                /// as with HelicopterCabin or YummyCutieBurgerBunTop.
                /// </summary>
                public static readonly DrawingName HelicopterRotor = new("games/VadoZurez/found/helicopter-rotor");
                public static readonly DrawingName HelicopterSkids = new("games/VadoZurez/found/helicopter-skids");
                public static readonly DrawingName HelicopterTailRotor = new("games/VadoZurez/found/helicopter-tail-rotor");
                /// <summary>
                /// Of the cake's five pieces in Parts, the big cake, the small cake and the cherry
                /// have no entry here.
                /// </summary>
                public static readonly DrawingName PinkCherryCakeIcing = new("games/VadoZurez/found/pink-cherry-cake-icing");
                public static readonly DrawingName PinkCherryCakeStand = new("games/VadoZurez/found/pink-cherry-cake-stand");
                public static readonly DrawingName YummyCutieBurgerBunBottom = new("games/VadoZurez/found/yummy-cutie-burger-bun-bottom");
                public static readonly DrawingName YummyCutieBurgerCheese = new("games/VadoZurez/found/yummy-cutie-burger-cheese");
                public static readonly DrawingName YummyCutieBurgerLettuce = new("games/VadoZurez/found/yummy-cutie-burger-lettuce");
                public static readonly DrawingName YummyCutieBurgerPatty = new("games/VadoZurez/found/yummy-cutie-burger-patty");
                public static readonly DrawingName YummyCutieBurgerTomato = new("games/VadoZurez/found/yummy-cutie-burger-tomato");
            }
        }
    }
}
