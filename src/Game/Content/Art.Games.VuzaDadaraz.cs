// Written by the workshop: dotnet run --project tools/Workshop -- names
namespace Wumbles;

public static partial class Art
{
    public static partial class Games
    {
        public static partial class VuzaDadaraz
        {
            /// <summary>
            /// Three baskets, rainbow, sunny and white, each come as a back and a front, which
            /// makes six names. The style stands before the side, so choosing a style means picking
            /// two fields together; mixing sides from two styles compiles just as well.
            /// </summary>
            public static readonly DrawingName BasketRainbowBack = new("games/VuzaDadaraz/basket-rainbow-back");
            public static readonly DrawingName BasketRainbowFront = new("games/VuzaDadaraz/basket-rainbow-front");
            public static readonly DrawingName BasketSunnyBack = new("games/VuzaDadaraz/basket-sunny-back");
            public static readonly DrawingName BasketSunnyFront = new("games/VuzaDadaraz/basket-sunny-front");
            public static readonly DrawingName BasketWhiteBack = new("games/VuzaDadaraz/basket-white-back");
            public static readonly DrawingName BasketWhiteFront = new("games/VuzaDadaraz/basket-white-front");
            public static readonly DrawingName BgBed = new("games/VuzaDadaraz/bg-bed");
            public static readonly DrawingName BgLaundry = new("games/VuzaDadaraz/bg-laundry");
            public static readonly DrawingName BgNursery = new("games/VuzaDadaraz/bg-nursery");
            /// <summary>
            /// The glows are drawings of their own, apart from the things they are named after.
            /// This one says bottle, yet no field is called Bottle; the nearest entries are the
            /// Detergent ones, so the glow cannot be found by adding an ending to the name of its
            /// object.
            /// </summary>
            public static readonly DrawingName BottleGlow = new("games/VuzaDadaraz/bottle-glow");
            public static readonly DrawingName ButtonGlow = new("games/VuzaDadaraz/button-glow");
            /// <summary>
            /// Off, on and pressed are three whole button drawings, so a change of state means
            /// swapping one name for another. ButtonGlow has the same prefix but names no state of
            /// the button.
            /// </summary>
            public static readonly DrawingName ButtonOff = new("games/VuzaDadaraz/button-off");
            public static readonly DrawingName ButtonOn = new("games/VuzaDadaraz/button-on");
            public static readonly DrawingName ButtonPressed = new("games/VuzaDadaraz/button-pressed");
            public static readonly DrawingName Clock = new("games/VuzaDadaraz/clock");
            /// <summary>
            /// The clock hands are separate from the clock, long and short, so they can be turned
            /// while the clock itself stays still.
            /// </summary>
            public static readonly DrawingName ClockHandLong = new("games/VuzaDadaraz/clock-hand-long");
            public static readonly DrawingName ClockHandShort = new("games/VuzaDadaraz/clock-hand-short");
            /// <summary>
            /// Closed is the plain name and open adds an ending, and the doors of both machines
            /// follow the same pattern. The stream is a third drawing, so showing the open bottle
            /// does not bring it along.
            /// </summary>
            public static readonly DrawingName Detergent = new("games/VuzaDadaraz/detergent");
            public static readonly DrawingName DetergentOpen = new("games/VuzaDadaraz/detergent-open");
            public static readonly DrawingName DetergentStream = new("games/VuzaDadaraz/detergent-stream");
            /// <summary>
            /// There is one door glow but two machines with doors, the dryer and the washer, and
            /// the name does not say which of them it fits.
            /// </summary>
            public static readonly DrawingName DoorGlow = new("games/VuzaDadaraz/door-glow");
            /// <summary>
            /// DrawerBack and DrawerFront carry no machine in their names, and WasherDrawer further
            /// down is yet another entry. The three strings differ, so check which one a scene uses
            /// before replacing it.
            /// </summary>
            public static readonly DrawingName DrawerBack = new("games/VuzaDadaraz/drawer-back");
            public static readonly DrawingName DrawerFront = new("games/VuzaDadaraz/drawer-front");
            public static readonly DrawingName DrumSuds = new("games/VuzaDadaraz/drum-suds");
            public static readonly DrawingName Dryer = new("games/VuzaDadaraz/dryer");
            public static readonly DrawingName DryerAir = new("games/VuzaDadaraz/dryer-air");
            public static readonly DrawingName DryerDoor = new("games/VuzaDadaraz/dryer-door");
            public static readonly DrawingName DryerDoorOpen = new("games/VuzaDadaraz/dryer-door-open");
            public static readonly DrawingName DryerDrum = new("games/VuzaDadaraz/dryer-drum");
            public static readonly DrawingName LabelDryer = new("games/VuzaDadaraz/label-dryer");
            public static readonly DrawingName LabelWasher = new("games/VuzaDadaraz/label-washer");
            /// <summary>
            /// The sixteen pairs match the sixteen patterned single socks below, name for name:
            /// PairCloudsLeaf belongs to SockCloudsLeaf. Code that turns two equal socks into a
            /// pair relies on that match, so a new pattern needs a field in both lists.
            /// </summary>
            public static readonly DrawingName PairBee = new("games/VuzaDadaraz/pair-bee");
            public static readonly DrawingName PairClouds = new("games/VuzaDadaraz/pair-clouds");
            /// <summary>
            /// Six patterns exist in two colourings, a plain name and one with a colour added:
            /// clouds and leaf, daisies and sky, dots and plum, stars and tomato, stripes and
            /// tangerine, zigzag and lagoon. With bee, hearts, night and rainbow, which have a
            /// single version, that gives 6 x 2 + 4 = 16. Comparing only the first word would take
            /// Clouds and CloudsLeaf for the same sock.
            /// </summary>
            public static readonly DrawingName PairCloudsLeaf = new("games/VuzaDadaraz/pair-clouds-leaf");
            public static readonly DrawingName PairDaisies = new("games/VuzaDadaraz/pair-daisies");
            public static readonly DrawingName PairDaisiesSky = new("games/VuzaDadaraz/pair-daisies-sky");
            public static readonly DrawingName PairDots = new("games/VuzaDadaraz/pair-dots");
            public static readonly DrawingName PairDotsPlum = new("games/VuzaDadaraz/pair-dots-plum");
            public static readonly DrawingName PairHearts = new("games/VuzaDadaraz/pair-hearts");
            public static readonly DrawingName PairNight = new("games/VuzaDadaraz/pair-night");
            public static readonly DrawingName PairRainbow = new("games/VuzaDadaraz/pair-rainbow");
            public static readonly DrawingName PairStars = new("games/VuzaDadaraz/pair-stars");
            public static readonly DrawingName PairStarsTomato = new("games/VuzaDadaraz/pair-stars-tomato");
            public static readonly DrawingName PairStripes = new("games/VuzaDadaraz/pair-stripes");
            public static readonly DrawingName PairStripesTangerine = new("games/VuzaDadaraz/pair-stripes-tangerine");
            public static readonly DrawingName PairZigzag = new("games/VuzaDadaraz/pair-zigzag");
            public static readonly DrawingName PairZigzagLagoon = new("games/VuzaDadaraz/pair-zigzag-lagoon");
            /// <summary>
            /// Piles are named by where they are and then by their state. The basket has clean and
            /// dirty, while the carried pile also has wet, so a lookup that joins place and state
            /// has no field for a wet pile in a basket.
            /// </summary>
            public static readonly DrawingName PileBasketClean = new("games/VuzaDadaraz/pile-basket-clean");
            public static readonly DrawingName PileBasketDirty = new("games/VuzaDadaraz/pile-basket-dirty");
            public static readonly DrawingName PileCarriedClean = new("games/VuzaDadaraz/pile-carried-clean");
            public static readonly DrawingName PileCarriedDirty = new("games/VuzaDadaraz/pile-carried-dirty");
            public static readonly DrawingName PileCarriedWet = new("games/VuzaDadaraz/pile-carried-wet");
            public static readonly DrawingName PileLip = new("games/VuzaDadaraz/pile-lip");
            public static readonly DrawingName Smell = new("games/VuzaDadaraz/smell");
            public static readonly DrawingName SockBee = new("games/VuzaDadaraz/sock-bee");
            public static readonly DrawingName SockClouds = new("games/VuzaDadaraz/sock-clouds");
            public static readonly DrawingName SockCloudsLeaf = new("games/VuzaDadaraz/sock-clouds-leaf");
            public static readonly DrawingName SockDaisies = new("games/VuzaDadaraz/sock-daisies");
            public static readonly DrawingName SockDaisiesSky = new("games/VuzaDadaraz/sock-daisies-sky");
            public static readonly DrawingName SockDots = new("games/VuzaDadaraz/sock-dots");
            public static readonly DrawingName SockDotsPlum = new("games/VuzaDadaraz/sock-dots-plum");
            /// <summary>
            /// The glow and the shadow share the sock prefix but name no pattern. Anything that
            /// collects socks by prefix has to leave these two out, or they would be dealt as socks
            /// without a pair.
            /// </summary>
            public static readonly DrawingName SockGlow = new("games/VuzaDadaraz/sock-glow");
            public static readonly DrawingName SockHearts = new("games/VuzaDadaraz/sock-hearts");
            public static readonly DrawingName SockNight = new("games/VuzaDadaraz/sock-night");
            public static readonly DrawingName SockRainbow = new("games/VuzaDadaraz/sock-rainbow");
            public static readonly DrawingName SockShadow = new("games/VuzaDadaraz/sock-shadow");
            public static readonly DrawingName SockStars = new("games/VuzaDadaraz/sock-stars");
            public static readonly DrawingName SockStarsTomato = new("games/VuzaDadaraz/sock-stars-tomato");
            public static readonly DrawingName SockStripes = new("games/VuzaDadaraz/sock-stripes");
            public static readonly DrawingName SockStripesTangerine = new("games/VuzaDadaraz/sock-stripes-tangerine");
            /// <summary>
            /// The four white socks, frill, lines, plain and ribs, have no drawing among the pairs
            /// above. They account for the gap between the lists: 22 sock names less glow, shadow
            /// and these four leaves the 16 that have a pair.
            /// </summary>
            public static readonly DrawingName SockWhiteFrill = new("games/VuzaDadaraz/sock-white-frill");
            public static readonly DrawingName SockWhiteLines = new("games/VuzaDadaraz/sock-white-lines");
            public static readonly DrawingName SockWhitePlain = new("games/VuzaDadaraz/sock-white-plain");
            public static readonly DrawingName SockWhiteRibs = new("games/VuzaDadaraz/sock-white-ribs");
            public static readonly DrawingName SockZigzag = new("games/VuzaDadaraz/sock-zigzag");
            public static readonly DrawingName SockZigzagLagoon = new("games/VuzaDadaraz/sock-zigzag-lagoon");
            public static readonly DrawingName Washer = new("games/VuzaDadaraz/washer");
            /// <summary>
            /// Closed and open doors are two drawings with different strings, so opening the door
            /// means showing one in place of the other. The dryer has the same two, which lets code
            /// treat both machines alike as far as the door goes.
            /// </summary>
            public static readonly DrawingName WasherDoor = new("games/VuzaDadaraz/washer-door");
            public static readonly DrawingName WasherDoorOpen = new("games/VuzaDadaraz/washer-door-open");
            public static readonly DrawingName WasherDrawer = new("games/VuzaDadaraz/washer-drawer");
            public static readonly DrawingName WasherDrum = new("games/VuzaDadaraz/washer-drum");
            /// <summary>
            /// The tray has an empty name and one with soap, again as two whole drawings and not as
            /// a soap layer to lay on top.
            /// </summary>
            public static readonly DrawingName WasherTray = new("games/VuzaDadaraz/washer-tray");
            public static readonly DrawingName WasherTraySoap = new("games/VuzaDadaraz/washer-tray-soap");
        }
    }
}
