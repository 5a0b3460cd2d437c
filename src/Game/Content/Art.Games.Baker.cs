// Written by the workshop: dotnet run --project tools/Workshop -- names
namespace Wumbles;

public static partial class Art
{
    public static partial class Games
    {
        public static partial class Baker
        {
            /// <summary>
            /// The field name follows from the last path segment: split it at the hyphens, give
            /// each piece a capital and join them, so apron-lagoon becomes ApronLagoon. The
            /// compiler checks the field name wherever it is used, but it can't check the string,
            /// so a wrong letter in the path still builds. Because the workshop command writes this
            /// list, a change made here by hand lasts only until the command next writes it.
            /// </summary>
            public static readonly DrawingName ApronLagoon = new("games/Baker/apron-lagoon");
            /// <summary>
            /// A digit passes into the field name unchanged and only its hyphen goes, so batter-1
            /// becomes Batter1. Nothing in the code links the numbered drawings to each other, so a
            /// caller that steps from 1 to 3 has to spell out that sequence itself.
            /// </summary>
            public static readonly DrawingName Batter1 = new("games/Baker/batter-1");
            public static readonly DrawingName Batter2 = new("games/Baker/batter-2");
            public static readonly DrawingName Batter3 = new("games/Baker/batter-3");
            /// <summary>
            /// Only number 3 has a cocoa version. Code that picks by number and flavour needs a
            /// plain choice for 1 and 2, since there is no Batter1Cocoa or Batter2Cocoa to name.
            /// </summary>
            public static readonly DrawingName Batter3Cocoa = new("games/Baker/batter-3-cocoa");
            public static readonly DrawingName BgBakery = new("games/Baker/bg-bakery");
            /// <summary>
            /// DozoViZeza has a BgKitchen too, and the two differ only in the middle path segment.
            /// Keep the class name in front at the point of use: with a using static for both
            /// classes, a bare BgKitchen is ambiguous and doesn't compile.
            /// </summary>
            public static readonly DrawingName BgKitchen = new("games/Baker/bg-kitchen");
            public static readonly DrawingName BgParty = new("games/Baker/bg-party");
            public static readonly DrawingName BgStir = new("games/Baker/bg-stir");
            public static readonly DrawingName Bite = new("games/Baker/bite");
            /// <summary>
            /// The bowl is split into a back and a front, which lets contents be drawn between the
            /// two. Drawing order matters for such a pair: back, then contents, then front, or the
            /// near rim no longer covers what is inside.
            /// </summary>
            public static readonly DrawingName BowlBack = new("games/Baker/bowl-back");
            public static readonly DrawingName BowlFront = new("games/Baker/bowl-front");
            public static readonly DrawingName Butter = new("games/Baker/butter");
            public static readonly DrawingName ButterDish = new("games/Baker/butter-dish");
            /// <summary>
            /// The number comes before the word, so the sorted list matches the order of the
            /// stages: raw, rising, baked. Sorted by the words alone, baked would come first and
            /// raw second.
            /// </summary>
            public static readonly DrawingName Cake1Raw = new("games/Baker/cake-1-raw");
            public static readonly DrawingName Cake2Rising = new("games/Baker/cake-2-rising");
            public static readonly DrawingName Cake3Baked = new("games/Baker/cake-3-baked");
            public static readonly DrawingName CakePlain = new("games/Baker/cake-plain");
            public static readonly DrawingName CakeStand = new("games/Baker/cake-stand");
            public static readonly DrawingName CandleFlame = new("games/Baker/candle-flame");
            public static readonly DrawingName Cocoa = new("games/Baker/cocoa");
            public static readonly DrawingName DecoBlueberry = new("games/Baker/deco-blueberry");
            /// <summary>
            /// The candles come in leaf, rose and sky, while CandleFlame is a single drawing with
            /// no colour in its name. A lit candle therefore takes two names, one for the candle
            /// and one for the flame.
            /// </summary>
            public static readonly DrawingName DecoCandleLeaf = new("games/Baker/deco-candle-leaf");
            public static readonly DrawingName DecoCandleRose = new("games/Baker/deco-candle-rose");
            public static readonly DrawingName DecoCandleSky = new("games/Baker/deco-candle-sky");
            public static readonly DrawingName DecoCream = new("games/Baker/deco-cream");
            public static readonly DrawingName DecoFlower = new("games/Baker/deco-flower");
            public static readonly DrawingName DecoHeart = new("games/Baker/deco-heart");
            public static readonly DrawingName DecoSprinkles1 = new("games/Baker/deco-sprinkles-1");
            public static readonly DrawingName DecoSprinkles2 = new("games/Baker/deco-sprinkles-2");
            public static readonly DrawingName DecoSprinkles3 = new("games/Baker/deco-sprinkles-3");
            public static readonly DrawingName DecoStar = new("games/Baker/deco-star");
            /// <summary>
            /// As with the cake, the digit keeps whole, cracked and open in that order; by the
            /// words alone, whole would sort last. The digit is part of the field name, so
            /// renumbering a stage breaks the callers that name it.
            /// </summary>
            public static readonly DrawingName Egg1Whole = new("games/Baker/egg-1-whole");
            public static readonly DrawingName Egg2Cracked = new("games/Baker/egg-2-cracked");
            public static readonly DrawingName Egg3Open = new("games/Baker/egg-3-open");
            public static readonly DrawingName EggBox = new("games/Baker/egg-box");
            /// <summary>
            /// This is the near side of EggBox, whose own name has no Back in it, unlike the bowls
            /// and the tin. Code that forms pairs by swapping Back for Front would miss this one.
            /// </summary>
            public static readonly DrawingName EggBoxFront = new("games/Baker/egg-box-front");
            public static readonly DrawingName EggShells = new("games/Baker/egg-shells");
            public static readonly DrawingName Flour = new("games/Baker/flour");
            public static readonly DrawingName Hat = new("games/Baker/hat");
            /// <summary>
            /// Thick icing has five versions, but the piped lines and piping bags have three. Only
            /// lagoon and rose occur in both sets, so a colour chosen for one can't be carried over
            /// to the other without checking that it exists there.
            /// </summary>
            public static readonly DrawingName IcingThickChoco = new("games/Baker/icing-thick-choco");
            public static readonly DrawingName IcingThickCream = new("games/Baker/icing-thick-cream");
            public static readonly DrawingName IcingThickLagoon = new("games/Baker/icing-thick-lagoon");
            public static readonly DrawingName IcingThickPlum = new("games/Baker/icing-thick-plum");
            public static readonly DrawingName IcingThickRose = new("games/Baker/icing-thick-rose");
            /// <summary>
            /// Six ingredients have an in-bowl drawing, but only four of them have a stream as
            /// well: cocoa, flour, milk and sugar. Butter and egg need another way into the bowl,
            /// as there is no StreamButter or StreamEgg.
            /// </summary>
            public static readonly DrawingName InBowlButter = new("games/Baker/in-bowl-butter");
            public static readonly DrawingName InBowlCocoa = new("games/Baker/in-bowl-cocoa");
            public static readonly DrawingName InBowlEgg = new("games/Baker/in-bowl-egg");
            public static readonly DrawingName InBowlFlour = new("games/Baker/in-bowl-flour");
            public static readonly DrawingName InBowlMilk = new("games/Baker/in-bowl-milk");
            public static readonly DrawingName InBowlSugar = new("games/Baker/in-bowl-sugar");
            public static readonly DrawingName Milk = new("games/Baker/milk");
            public static readonly DrawingName MittLeft = new("games/Baker/mitt-left");
            public static readonly DrawingName MittRight = new("games/Baker/mitt-right");
            public static readonly DrawingName Oven = new("games/Baker/oven");
            public static readonly DrawingName OvenBell = new("games/Baker/oven-bell");
            /// <summary>
            /// The door, knob, rack and bell each have a name apart from Oven, so one of them can
            /// be moved or swapped without a second drawing of the whole oven.
            /// </summary>
            public static readonly DrawingName OvenDoor = new("games/Baker/oven-door");
            public static readonly DrawingName OvenKnob = new("games/Baker/oven-knob");
            public static readonly DrawingName OvenRack = new("games/Baker/oven-rack");
            public static readonly DrawingName PaletteTray = new("games/Baker/palette-tray");
            public static readonly DrawingName Photo = new("games/Baker/photo");
            public static readonly DrawingName PipedLagoon = new("games/Baker/piped-lagoon");
            public static readonly DrawingName PipedRose = new("games/Baker/piped-rose");
            public static readonly DrawingName PipedSunny = new("games/Baker/piped-sunny");
            /// <summary>
            /// The three bags match the three piped lines colour for colour: lagoon, rose and
            /// sunny. A new bag colour needs its Piped partner too, or there is no line to show for
            /// it.
            /// </summary>
            public static readonly DrawingName PipingBagLagoon = new("games/Baker/piping-bag-lagoon");
            public static readonly DrawingName PipingBagRose = new("games/Baker/piping-bag-rose");
            public static readonly DrawingName PipingBagSunny = new("games/Baker/piping-bag-sunny");
            public static readonly DrawingName Puff = new("games/Baker/puff");
            public static readonly DrawingName ScaleBase = new("games/Baker/scale-base");
            public static readonly DrawingName ScalePlate = new("games/Baker/scale-plate");
            public static readonly DrawingName ScaleSpring = new("games/Baker/scale-spring");
            public static readonly DrawingName Scarf = new("games/Baker/scarf");
            public static readonly DrawingName SlotDown = new("games/Baker/slot-down");
            public static readonly DrawingName SlotUp = new("games/Baker/slot-up");
            public static readonly DrawingName Spatula = new("games/Baker/spatula");
            public static readonly DrawingName Steam = new("games/Baker/steam");
            public static readonly DrawingName StirBowlBack = new("games/Baker/stir-bowl-back");
            public static readonly DrawingName StirBowlFront = new("games/Baker/stir-bowl-front");
            /// <summary>
            /// Batter is the one stream with no in-bowl partner. The drawings of the batter itself
            /// are the numbered Batter fields.
            /// </summary>
            public static readonly DrawingName StreamBatter = new("games/Baker/stream-batter");
            public static readonly DrawingName StreamCocoa = new("games/Baker/stream-cocoa");
            public static readonly DrawingName StreamFlour = new("games/Baker/stream-flour");
            public static readonly DrawingName StreamMilk = new("games/Baker/stream-milk");
            public static readonly DrawingName StreamSugar = new("games/Baker/stream-sugar");
            public static readonly DrawingName Sugar = new("games/Baker/sugar");
            public static readonly DrawingName TinBack = new("games/Baker/tin-back");
            public static readonly DrawingName TinFront = new("games/Baker/tin-front");
            public static readonly DrawingName Whisk = new("games/Baker/whisk");
            public static readonly DrawingName WhiskDip = new("games/Baker/whisk-dip");
        }
    }
}
