// Written by the workshop: dotnet run --project tools/Workshop -- names
namespace Wumbles;

public static partial class Art
{
    public static partial class Games
    {
        public static partial class Tracing
        {
            /// <summary>
            /// Each name is tied to its path only by the text on its own line. Two members given
            /// the same string by mistake would still compile and lead to the same path.
            /// </summary>
            public static readonly DrawingName BeamSpot = new("games/Tracing/beam-spot");
            /// <summary>
            /// Eight backgrounds begin with BgLetter and eight more with BgNumber. The middle word
            /// is the only thing that separates the two sets, so a random pick over all Bg names
            /// would mix them.
            /// </summary>
            public static readonly DrawingName BgLetterGrassHill = new("games/Tracing/bg-letter-grass-hill");
            public static readonly DrawingName BgLetterKitchen = new("games/Tracing/bg-letter-kitchen");
            public static readonly DrawingName BgLetterPinkQueen = new("games/Tracing/bg-letter-pink-queen");
            public static readonly DrawingName BgLetterRobot = new("games/Tracing/bg-letter-robot");
            public static readonly DrawingName BgLetterSandHill = new("games/Tracing/bg-letter-sand-hill");
            public static readonly DrawingName BgLetterSea = new("games/Tracing/bg-letter-sea");
            public static readonly DrawingName BgLetterSpace = new("games/Tracing/bg-letter-space");
            /// <summary>
            /// The path has a hyphen in x-ray, and so the member is XRay with two capitals.
            /// WordXray at the end of this class comes from xray without one. Copying the spelling
            /// of one to the other gives a name that does not exist.
            /// </summary>
            public static readonly DrawingName BgLetterXRay = new("games/Tracing/bg-letter-x-ray");
            public static readonly DrawingName BgNumberAutumn = new("games/Tracing/bg-number-autumn");
            public static readonly DrawingName BgNumberCamp = new("games/Tracing/bg-number-camp");
            public static readonly DrawingName BgNumberDisco = new("games/Tracing/bg-number-disco");
            public static readonly DrawingName BgNumberPool = new("games/Tracing/bg-number-pool");
            public static readonly DrawingName BgNumberSkatePark = new("games/Tracing/bg-number-skate-park");
            public static readonly DrawingName BgNumberSpring = new("games/Tracing/bg-number-spring");
            public static readonly DrawingName BgNumberStage = new("games/Tracing/bg-number-stage");
            public static readonly DrawingName BgNumberWinter = new("games/Tracing/bg-number-winter");
            /// <summary>
            /// Glow stands among the entries but is no colour like the other six, lagoon, leaf,
            /// plum, rose, sky and sunny. Code that deals out entry colours should leave it out.
            /// </summary>
            public static readonly DrawingName EntryGlow = new("games/Tracing/entry-glow");
            public static readonly DrawingName EntryLagoon = new("games/Tracing/entry-lagoon");
            public static readonly DrawingName EntryLeaf = new("games/Tracing/entry-leaf");
            public static readonly DrawingName EntryPlum = new("games/Tracing/entry-plum");
            public static readonly DrawingName EntryRose = new("games/Tracing/entry-rose");
            public static readonly DrawingName EntrySky = new("games/Tracing/entry-sky");
            public static readonly DrawingName EntrySunny = new("games/Tracing/entry-sunny");
            /// <summary>
            /// The figures cover 0 to 9, so the value can index an array filled in this order: 4
            /// gives Figure4. They are separate drawings from Digit and Numeral in Shared, which
            /// have their own paths.
            /// </summary>
            public static readonly DrawingName Figure0 = new("games/Tracing/figure-0");
            public static readonly DrawingName Figure1 = new("games/Tracing/figure-1");
            public static readonly DrawingName Figure2 = new("games/Tracing/figure-2");
            public static readonly DrawingName Figure3 = new("games/Tracing/figure-3");
            public static readonly DrawingName Figure4 = new("games/Tracing/figure-4");
            public static readonly DrawingName Figure5 = new("games/Tracing/figure-5");
            public static readonly DrawingName Figure6 = new("games/Tracing/figure-6");
            public static readonly DrawingName Figure7 = new("games/Tracing/figure-7");
            public static readonly DrawingName Figure8 = new("games/Tracing/figure-8");
            public static readonly DrawingName Figure9 = new("games/Tracing/figure-9");
            public static readonly DrawingName FollowerRing = new("games/Tracing/follower-ring");
            /// <summary>
            /// Eight moving things stand here, in alphabetical order, and a ninth, MovingDiscoBall,
            /// lies in Shared. Their order does not follow that of the number backgrounds above, so
            /// pairing the two by position would go wrong: the first here is a bowl, the first
            /// there is autumn.
            /// </summary>
            public static readonly DrawingName MovingBowl = new("games/Tracing/moving-bowl");
            public static readonly DrawingName MovingButterfly = new("games/Tracing/moving-butterfly");
            public static readonly DrawingName MovingCampfire = new("games/Tracing/moving-campfire");
            public static readonly DrawingName MovingKite = new("games/Tracing/moving-kite");
            public static readonly DrawingName MovingMug = new("games/Tracing/moving-mug");
            public static readonly DrawingName MovingSkateboard = new("games/Tracing/moving-skateboard");
            public static readonly DrawingName MovingSnowman = new("games/Tracing/moving-snowman");
            public static readonly DrawingName MovingSwimRing = new("games/Tracing/moving-swim-ring");
            public static readonly DrawingName PlaceSeam = new("games/Tracing/place-seam");
            public static readonly DrawingName TraceDot = new("games/Tracing/trace-dot");
            /// <summary>
            /// WayArrow and WayGoal share a prefix but have no numbered forms, so several arrows
            /// along a way repeat one name.
            /// </summary>
            public static readonly DrawingName WayArrow = new("games/Tracing/way-arrow");
            public static readonly DrawingName WayGoal = new("games/Tracing/way-goal");
            /// <summary>
            /// Seven words stand in this class, and the other seventeen are in Shared. A lookup by
            /// first letter therefore takes A from here and B from Shared, as WordBee.
            /// </summary>
            public static readonly DrawingName WordAlien = new("games/Tracing/word-alien");
            /// <summary>
            /// The five WordCard names are colours and not words to learn, though they start with
            /// Word as well. They also sit between WordAlien and WordCereal, so code that collects
            /// words by prefix has to skip them.
            /// </summary>
            public static readonly DrawingName WordCardLeaf = new("games/Tracing/word-card-leaf");
            public static readonly DrawingName WordCardRose = new("games/Tracing/word-card-rose");
            public static readonly DrawingName WordCardSky = new("games/Tracing/word-card-sky");
            public static readonly DrawingName WordCardTangerine = new("games/Tracing/word-card-tangerine");
            public static readonly DrawingName WordCardTomato = new("games/Tracing/word-card-tomato");
            public static readonly DrawingName WordCereal = new("games/Tracing/word-cereal");
            public static readonly DrawingName WordEarth = new("games/Tracing/word-earth");
            public static readonly DrawingName WordGiraffe = new("games/Tracing/word-giraffe");
            public static readonly DrawingName WordIceCream = new("games/Tracing/word-ice-cream");
            public static readonly DrawingName WordUnicorn = new("games/Tracing/word-unicorn");
            public static readonly DrawingName WordXray = new("games/Tracing/word-xray");
        }
    }
}
