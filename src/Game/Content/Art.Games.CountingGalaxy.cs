// Written by the workshop: dotnet run --project tools/Workshop -- names
namespace Wumbles;

public static partial class Art
{
    public static partial class Games
    {
        public static partial class CountingGalaxy
        {
            /// <summary>
            /// Backgrounds come in two themes, space with two versions and sweets with three.
            /// BgSweets is a version in its own right with no colour word, whereas there is no
            /// plain BgSpace, so a rule of theme plus colour doesn't cover all five.
            /// </summary>
            public static readonly DrawingName BgSpaceBerry = new("games/CountingGalaxy/bg-space-berry");
            public static readonly DrawingName BgSpaceLagoon = new("games/CountingGalaxy/bg-space-lagoon");
            public static readonly DrawingName BgSweets = new("games/CountingGalaxy/bg-sweets");
            public static readonly DrawingName BgSweetsMint = new("games/CountingGalaxy/bg-sweets-mint");
            public static readonly DrawingName BgSweetsPlum = new("games/CountingGalaxy/bg-sweets-plum");
            /// <summary>
            /// Six big things each have a matching Little group: cake, candy, cupcake, galaxy,
            /// planet and star. The big one has a single drawing and the little ones come in
            /// colours, so a new kind needs one Big name and a set of Little names.
            /// </summary>
            public static readonly DrawingName BigCake = new("games/CountingGalaxy/big-cake");
            public static readonly DrawingName BigCandy = new("games/CountingGalaxy/big-candy");
            public static readonly DrawingName BigCupcake = new("games/CountingGalaxy/big-cupcake");
            public static readonly DrawingName BigGalaxy = new("games/CountingGalaxy/big-galaxy");
            public static readonly DrawingName BigPlanet = new("games/CountingGalaxy/big-planet");
            public static readonly DrawingName BigStar = new("games/CountingGalaxy/big-star");
            public static readonly DrawingName Candle = new("games/CountingGalaxy/candle");
            /// <summary>
            /// Names sort as text, so Dots10 stands between Dots1 and Dots2. Never take a position
            /// in this list for the number: the second entry is ten, not two. A caller's array must
            /// be written in counting order, and Dots4 then sits at index 3 if the array starts
            /// with Dots1.
            /// </summary>
            public static readonly DrawingName Dots1 = new("games/CountingGalaxy/dots-1");
            public static readonly DrawingName Dots10 = new("games/CountingGalaxy/dots-10");
            public static readonly DrawingName Dots2 = new("games/CountingGalaxy/dots-2");
            public static readonly DrawingName Dots3 = new("games/CountingGalaxy/dots-3");
            public static readonly DrawingName Dots4 = new("games/CountingGalaxy/dots-4");
            public static readonly DrawingName Dots5 = new("games/CountingGalaxy/dots-5");
            public static readonly DrawingName Dots6 = new("games/CountingGalaxy/dots-6");
            public static readonly DrawingName Dots7 = new("games/CountingGalaxy/dots-7");
            public static readonly DrawingName Dots8 = new("games/CountingGalaxy/dots-8");
            public static readonly DrawingName Dots9 = new("games/CountingGalaxy/dots-9");
            /// <summary>
            /// Eyes and mouth are named apart, so a face is put together from one of each. Three
            /// eyes and three mouths give nine faces from six drawings, and a blink can change the
            /// eyes while the mouth stays as it is.
            /// </summary>
            public static readonly DrawingName FaceEyesBlink = new("games/CountingGalaxy/face-eyes-blink");
            public static readonly DrawingName FaceEyesClosed = new("games/CountingGalaxy/face-eyes-closed");
            public static readonly DrawingName FaceEyesOpen = new("games/CountingGalaxy/face-eyes-open");
            public static readonly DrawingName FaceMouthHappy = new("games/CountingGalaxy/face-mouth-happy");
            /// <summary>
            /// The O is the whole last piece of the path, face-mouth-o, and gets its capital like
            /// any other word. It is a letter and not a zero, which matters when typing the name.
            /// </summary>
            public static readonly DrawingName FaceMouthO = new("games/CountingGalaxy/face-mouth-o");
            public static readonly DrawingName FaceMouthSad = new("games/CountingGalaxy/face-mouth-sad");
            /// <summary>
            /// Far planets and far sweets both run from 1 to 6, so one number can choose from
            /// either theme. Adding a seventh to just one group would break that, because the same
            /// number would have no partner in the other.
            /// </summary>
            public static readonly DrawingName FarPlanet1 = new("games/CountingGalaxy/far-planet-1");
            public static readonly DrawingName FarPlanet2 = new("games/CountingGalaxy/far-planet-2");
            public static readonly DrawingName FarPlanet3 = new("games/CountingGalaxy/far-planet-3");
            public static readonly DrawingName FarPlanet4 = new("games/CountingGalaxy/far-planet-4");
            public static readonly DrawingName FarPlanet5 = new("games/CountingGalaxy/far-planet-5");
            public static readonly DrawingName FarPlanet6 = new("games/CountingGalaxy/far-planet-6");
            public static readonly DrawingName FarSweet1 = new("games/CountingGalaxy/far-sweet-1");
            public static readonly DrawingName FarSweet2 = new("games/CountingGalaxy/far-sweet-2");
            public static readonly DrawingName FarSweet3 = new("games/CountingGalaxy/far-sweet-3");
            public static readonly DrawingName FarSweet4 = new("games/CountingGalaxy/far-sweet-4");
            public static readonly DrawingName FarSweet5 = new("games/CountingGalaxy/far-sweet-5");
            public static readonly DrawingName FarSweet6 = new("games/CountingGalaxy/far-sweet-6");
            /// <summary>
            /// The little cakes come in lagoon, leaf, plum, rose and sky, with no sunny. The
            /// colours differ from kind to kind, and only rose and sky occur in all six, so a
            /// colour picked for one kind may have no drawing in the next.
            /// </summary>
            public static readonly DrawingName LittleCakeLagoon = new("games/CountingGalaxy/little-cake-lagoon");
            public static readonly DrawingName LittleCakeLeaf = new("games/CountingGalaxy/little-cake-leaf");
            public static readonly DrawingName LittleCakePlum = new("games/CountingGalaxy/little-cake-plum");
            public static readonly DrawingName LittleCakeRose = new("games/CountingGalaxy/little-cake-rose");
            public static readonly DrawingName LittleCakeSky = new("games/CountingGalaxy/little-cake-sky");
            /// <summary>
            /// Candy, cupcake and galaxy share one set of five colours: lagoon, plum, rose, sky and
            /// sunny. Among these three a colour can be carried over freely, which isn't so for
            /// cake, planet or star.
            /// </summary>
            public static readonly DrawingName LittleCandyLagoon = new("games/CountingGalaxy/little-candy-lagoon");
            public static readonly DrawingName LittleCandyPlum = new("games/CountingGalaxy/little-candy-plum");
            public static readonly DrawingName LittleCandyRose = new("games/CountingGalaxy/little-candy-rose");
            public static readonly DrawingName LittleCandySky = new("games/CountingGalaxy/little-candy-sky");
            public static readonly DrawingName LittleCandySunny = new("games/CountingGalaxy/little-candy-sunny");
            public static readonly DrawingName LittleCupcakeLagoon = new("games/CountingGalaxy/little-cupcake-lagoon");
            public static readonly DrawingName LittleCupcakePlum = new("games/CountingGalaxy/little-cupcake-plum");
            public static readonly DrawingName LittleCupcakeRose = new("games/CountingGalaxy/little-cupcake-rose");
            public static readonly DrawingName LittleCupcakeSky = new("games/CountingGalaxy/little-cupcake-sky");
            public static readonly DrawingName LittleCupcakeSunny = new("games/CountingGalaxy/little-cupcake-sunny");
            public static readonly DrawingName LittleGalaxyLagoon = new("games/CountingGalaxy/little-galaxy-lagoon");
            public static readonly DrawingName LittleGalaxyPlum = new("games/CountingGalaxy/little-galaxy-plum");
            public static readonly DrawingName LittleGalaxyRose = new("games/CountingGalaxy/little-galaxy-rose");
            public static readonly DrawingName LittleGalaxySky = new("games/CountingGalaxy/little-galaxy-sky");
            public static readonly DrawingName LittleGalaxySunny = new("games/CountingGalaxy/little-galaxy-sunny");
            /// <summary>
            /// Planets have six colours where the other little groups have five. A random pick must
            /// use the length of the group it draws from: a fixed 5 would never reach the last
            /// planet, and a fixed 6 would run past the end of the others.
            /// </summary>
            public static readonly DrawingName LittlePlanetLagoon = new("games/CountingGalaxy/little-planet-lagoon");
            public static readonly DrawingName LittlePlanetLeaf = new("games/CountingGalaxy/little-planet-leaf");
            public static readonly DrawingName LittlePlanetRose = new("games/CountingGalaxy/little-planet-rose");
            public static readonly DrawingName LittlePlanetSky = new("games/CountingGalaxy/little-planet-sky");
            public static readonly DrawingName LittlePlanetSunny = new("games/CountingGalaxy/little-planet-sunny");
            public static readonly DrawingName LittlePlanetTomato = new("games/CountingGalaxy/little-planet-tomato");
            /// <summary>
            /// Stars are the only little things in tangerine and the only ones without lagoon.
            /// Lagoon is therefore not usable as a common default, though it comes first in four of
            /// the other groups and looks like one.
            /// </summary>
            public static readonly DrawingName LittleStarLeaf = new("games/CountingGalaxy/little-star-leaf");
            public static readonly DrawingName LittleStarRose = new("games/CountingGalaxy/little-star-rose");
            public static readonly DrawingName LittleStarSky = new("games/CountingGalaxy/little-star-sky");
            public static readonly DrawingName LittleStarSunny = new("games/CountingGalaxy/little-star-sunny");
            public static readonly DrawingName LittleStarTangerine = new("games/CountingGalaxy/little-star-tangerine");
            public static readonly DrawingName NextRing = new("games/CountingGalaxy/next-ring");
            /// <summary>
            /// The numbers have the same range as the dots, 1 to 10, so a value such as 7 gives the
            /// pair Number7 and Dots7. The text order applies here too, with Number10 ahead of
            /// Number2, so both lists need the same care when they are put into arrays.
            /// </summary>
            public static readonly DrawingName Number1 = new("games/CountingGalaxy/number-1");
            public static readonly DrawingName Number10 = new("games/CountingGalaxy/number-10");
            public static readonly DrawingName Number2 = new("games/CountingGalaxy/number-2");
            public static readonly DrawingName Number3 = new("games/CountingGalaxy/number-3");
            public static readonly DrawingName Number4 = new("games/CountingGalaxy/number-4");
            public static readonly DrawingName Number5 = new("games/CountingGalaxy/number-5");
            public static readonly DrawingName Number6 = new("games/CountingGalaxy/number-6");
            public static readonly DrawingName Number7 = new("games/CountingGalaxy/number-7");
            public static readonly DrawingName Number8 = new("games/CountingGalaxy/number-8");
            public static readonly DrawingName Number9 = new("games/CountingGalaxy/number-9");
            /// <summary>
            /// The two perches carry a theme only through their words, a cookie and a moon. Nothing
            /// in the names ties them to Sweets or Space, so that choice has to be made in the code
            /// that uses them.
            /// </summary>
            public static readonly DrawingName PerchCookie = new("games/CountingGalaxy/perch-cookie");
            public static readonly DrawingName PerchMoon = new("games/CountingGalaxy/perch-moon");
            /// <summary>
            /// There is a trail drawing for sprinkles only. Code that expects one trail for each
            /// theme will find no second name with this prefix.
            /// </summary>
            public static readonly DrawingName TrailSprinkle = new("games/CountingGalaxy/trail-sprinkle");
        }
    }
}
