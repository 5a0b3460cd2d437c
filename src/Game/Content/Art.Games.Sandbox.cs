// Written by the workshop: dotnet run --project tools/Workshop -- names
namespace Wumbles;

public static partial class Art
{
    public static partial class Games
    {
        public static partial class Sandbox
        {
            /// <summary>
            /// Many entries come as a whole followed by its parts, as with bakery and bakery-loaf.
            /// The shorter path sorts first, so the whole stands directly above them. Nothing in
            /// the string marks where the whole's name ends; to find it, take the longest other
            /// entry that the path continues after a hyphen.
            /// </summary>
            public static readonly DrawingName Bakery = new("games/Sandbox/bakery");
            public static readonly DrawingName BakeryLoaf = new("games/Sandbox/bakery-loaf");
            public static readonly DrawingName BalloonField = new("games/Sandbox/balloon-field");
            /// <summary>
            /// The word occurs twice because the part's name is added to the full name of its
            /// whole: balloon-field plus balloon. ThingBalloons is a separate entry and not a part
            /// of this one.
            /// </summary>
            public static readonly DrawingName BalloonFieldBalloon = new("games/Sandbox/balloon-field-balloon");
            public static readonly DrawingName Barn = new("games/Sandbox/barn");
            /// <summary>
            /// Barn, fire station and house each have a door of their own, named after the
            /// building. There is no shared door entry, so code that picks a building must pick its
            /// door with the same prefix.
            /// </summary>
            public static readonly DrawingName BarnDoor = new("games/Sandbox/barn-door");
            public static readonly DrawingName Bird = new("games/Sandbox/bird");
            /// <summary>
            /// The four bubbles are alternatives with no plain "bubble" entry above them, so a
            /// default has to be one of the four.
            /// </summary>
            public static readonly DrawingName BubbleHeart = new("games/Sandbox/bubble-heart");
            public static readonly DrawingName BubbleNote = new("games/Sandbox/bubble-note");
            public static readonly DrawingName BubbleSmile = new("games/Sandbox/bubble-smile");
            public static readonly DrawingName BubbleStar = new("games/Sandbox/bubble-star");
            /// <summary>
            /// The carousel is split into this entry, a roof and four horses. The horses differ in
            /// their last word, so the part to look for is carousel-horse and the colour is what
            /// remains: cream, rose, sky or yellow.
            /// </summary>
            public static readonly DrawingName Carousel = new("games/Sandbox/carousel");
            public static readonly DrawingName CarouselHorseCream = new("games/Sandbox/carousel-horse-cream");
            public static readonly DrawingName CarouselHorseRose = new("games/Sandbox/carousel-horse-rose");
            /// <summary>
            /// Sky is a horse variant here, and the separate Sky entry has its own path. A search
            /// for paths ending in "sky" returns both.
            /// </summary>
            public static readonly DrawingName CarouselHorseSky = new("games/Sandbox/carousel-horse-sky");
            public static readonly DrawingName CarouselHorseYellow = new("games/Sandbox/carousel-horse-yellow");
            public static readonly DrawingName CarouselRoof = new("games/Sandbox/carousel-roof");
            public static readonly DrawingName DropRing = new("games/Sandbox/drop-ring");
            public static readonly DrawingName FarHills = new("games/Sandbox/far-hills");
            /// <summary>
            /// The wheel has a ring and four cabins. For ferris-wheel-cabin-rose the whole is
            /// ferris-wheel, because there is no ferris-wheel-cabin entry in between. Rose is the
            /// one variant that cabins and carousel horses share, so the two lists cannot be driven
            /// by a single set of colours.
            /// </summary>
            public static readonly DrawingName FerrisWheel = new("games/Sandbox/ferris-wheel");
            public static readonly DrawingName FerrisWheelCabinLagoon = new("games/Sandbox/ferris-wheel-cabin-lagoon");
            public static readonly DrawingName FerrisWheelCabinRose = new("games/Sandbox/ferris-wheel-cabin-rose");
            public static readonly DrawingName FerrisWheelCabinSunny = new("games/Sandbox/ferris-wheel-cabin-sunny");
            public static readonly DrawingName FerrisWheelCabinTomato = new("games/Sandbox/ferris-wheel-cabin-tomato");
            public static readonly DrawingName FerrisWheelRing = new("games/Sandbox/ferris-wheel-ring");
            public static readonly DrawingName FireStation = new("games/Sandbox/fire-station");
            public static readonly DrawingName FireStationDoor = new("games/Sandbox/fire-station-door");
            public static readonly DrawingName Fountain = new("games/Sandbox/fountain");
            public static readonly DrawingName FountainWater = new("games/Sandbox/fountain-water");
            public static readonly DrawingName Grocery = new("games/Sandbox/grocery");
            public static readonly DrawingName GroceryTrolley = new("games/Sandbox/grocery-trolley");
            /// <summary>
            /// The ground drawings count from 1 to 3 and there is no unnumbered one. To cycle
            /// through them with a running counter n, use n % 3 + 1: 0 gives 1, 2 gives 3 and 3
            /// gives 1 again.
            /// </summary>
            public static readonly DrawingName Ground1 = new("games/Sandbox/ground-1");
            public static readonly DrawingName Ground2 = new("games/Sandbox/ground-2");
            public static readonly DrawingName Ground3 = new("games/Sandbox/ground-3");
            public static readonly DrawingName Hairdresser = new("games/Sandbox/hairdresser");
            /// <summary>
            /// The scissors are two entries, left and right, so each can be placed or turned
            /// separately. Code that shows the pair has to name both.
            /// </summary>
            public static readonly DrawingName HairdresserScissorsLeft = new("games/Sandbox/hairdresser-scissors-left");
            public static readonly DrawingName HairdresserScissorsRight = new("games/Sandbox/hairdresser-scissors-right");
            public static readonly DrawingName House = new("games/Sandbox/house");
            public static readonly DrawingName HouseDoor = new("games/Sandbox/house-door");
            public static readonly DrawingName IceCreamCart = new("games/Sandbox/ice-cream-cart");
            public static readonly DrawingName IceCreamCartCone = new("games/Sandbox/ice-cream-cart-cone");
            /// <summary>
            /// The path is juice-bar with a glass and a straw as parts. The juices in Products also
            /// begin with "juice-", so compare the full path including its folder and not just the
            /// last segment.
            /// </summary>
            public static readonly DrawingName JuiceBar = new("games/Sandbox/juice-bar");
            public static readonly DrawingName JuiceBarGlass = new("games/Sandbox/juice-bar-glass");
            public static readonly DrawingName JuiceBarStraw = new("games/Sandbox/juice-bar-straw");
            /// <summary>
            /// Lighthouse is one word in its path, so it has one capital and is unrelated to House
            /// by prefix. Testing whether a path merely contains "house" would catch it, and
            /// HouseDoor too.
            /// </summary>
            public static readonly DrawingName Lighthouse = new("games/Sandbox/lighthouse");
            public static readonly DrawingName LighthouseBeam = new("games/Sandbox/lighthouse-beam");
            public static readonly DrawingName MarketStall = new("games/Sandbox/market-stall");
            public static readonly DrawingName MarketStallAwning = new("games/Sandbox/market-stall-awning");
            public static readonly DrawingName Observatory = new("games/Sandbox/observatory");
            public static readonly DrawingName ObservatoryTelescope = new("games/Sandbox/observatory-telescope");
            /// <summary>
            /// PoliceStation, FireStation and Station end in the same word, but each is a whole of
            /// its own. Parts are matched from the front of the path: police-station-light belongs
            /// here, while station-clock-hands belongs to Station.
            /// </summary>
            public static readonly DrawingName PoliceStation = new("games/Sandbox/police-station");
            public static readonly DrawingName PoliceStationLight = new("games/Sandbox/police-station-light");
            public static readonly DrawingName Pond = new("games/Sandbox/pond");
            public static readonly DrawingName PondDuck = new("games/Sandbox/pond-duck");
            /// <summary>
            /// The pad, the flame and the rocket are three separate paths, so the rocket and its
            /// flame can be moved or hidden while the pad stays in place.
            /// </summary>
            public static readonly DrawingName RocketPad = new("games/Sandbox/rocket-pad");
            public static readonly DrawingName RocketPadFlame = new("games/Sandbox/rocket-pad-flame");
            public static readonly DrawingName RocketPadRocket = new("games/Sandbox/rocket-pad-rocket");
            public static readonly DrawingName SailingBoat = new("games/Sandbox/sailing-boat");
            public static readonly DrawingName School = new("games/Sandbox/school");
            public static readonly DrawingName SchoolBell = new("games/Sandbox/school-bell");
            public static readonly DrawingName Seesaw = new("games/Sandbox/seesaw");
            public static readonly DrawingName SeesawPlank = new("games/Sandbox/seesaw-plank");
            public static readonly DrawingName Sky = new("games/Sandbox/sky");
            public static readonly DrawingName Station = new("games/Sandbox/station");
            /// <summary>
            /// Both hands share one entry, so there is no separate name through which to turn one
            /// without the other.
            /// </summary>
            public static readonly DrawingName StationClockHands = new("games/Sandbox/station-clock-hands");
            public static readonly DrawingName SwingTree = new("games/Sandbox/swing-tree");
            public static readonly DrawingName SwingTreeSwing = new("games/Sandbox/swing-tree-swing");
            /// <summary>
            /// The 25 entries that start with thing- are stand-alone items, and "thing" itself has
            /// no entry. Filtering on that prefix gathers them, but it leaves out single entries
            /// such as Bird and SailingBoat, which would have to be added by name.
            /// </summary>
            public static readonly DrawingName ThingBalloons = new("games/Sandbox/thing-balloons");
            public static readonly DrawingName ThingBench = new("games/Sandbox/thing-bench");
            public static readonly DrawingName ThingBlossomTree = new("games/Sandbox/thing-blossom-tree");
            public static readonly DrawingName ThingBus = new("games/Sandbox/thing-bus");
            public static readonly DrawingName ThingCake = new("games/Sandbox/thing-cake");
            public static readonly DrawingName ThingCar = new("games/Sandbox/thing-car");
            public static readonly DrawingName ThingCat = new("games/Sandbox/thing-cat");
            public static readonly DrawingName ThingCow = new("games/Sandbox/thing-cow");
            public static readonly DrawingName ThingFence = new("games/Sandbox/thing-fence");
            public static readonly DrawingName ThingFirTree = new("games/Sandbox/thing-fir-tree");
            public static readonly DrawingName ThingHen = new("games/Sandbox/thing-hen");
            public static readonly DrawingName ThingLetterbox = new("games/Sandbox/thing-letterbox");
            public static readonly DrawingName ThingMushroom = new("games/Sandbox/thing-mushroom");
            public static readonly DrawingName ThingParasol = new("games/Sandbox/thing-parasol");
            public static readonly DrawingName ThingPicnic = new("games/Sandbox/thing-picnic");
            public static readonly DrawingName ThingRabbit = new("games/Sandbox/thing-rabbit");
            public static readonly DrawingName ThingSandcastle = new("games/Sandbox/thing-sandcastle");
            public static readonly DrawingName ThingSlide = new("games/Sandbox/thing-slide");
            public static readonly DrawingName ThingSnowman = new("games/Sandbox/thing-snowman");
            public static readonly DrawingName ThingStreetLamp = new("games/Sandbox/thing-street-lamp");
            public static readonly DrawingName ThingSunflower = new("games/Sandbox/thing-sunflower");
            public static readonly DrawingName ThingTent = new("games/Sandbox/thing-tent");
            public static readonly DrawingName ThingTrafficLight = new("games/Sandbox/thing-traffic-light");
            /// <summary>
            /// ThingTree is the plain tree, while the blossom and fir trees put their word in front
            /// and so sort far away from it. SwingTree is not in the thing- group; it is a whole
            /// with its own swing.
            /// </summary>
            public static readonly DrawingName ThingTree = new("games/Sandbox/thing-tree");
            public static readonly DrawingName ThingTulips = new("games/Sandbox/thing-tulips");
            public static readonly DrawingName ToyShop = new("games/Sandbox/toy-shop");
            /// <summary>
            /// The jack and the lid are separate parts of the toy shop, so each can be drawn or
            /// moved without the other.
            /// </summary>
            public static readonly DrawingName ToyShopJack = new("games/Sandbox/toy-shop-jack");
            public static readonly DrawingName ToyShopLid = new("games/Sandbox/toy-shop-lid");
            /// <summary>
            /// The tray follows the same pattern of a whole and its parts as the buildings: arrow,
            /// slot and tab each extend its path. Code that collects wholes by looking for entries
            /// with parts will therefore pick up the tray as well.
            /// </summary>
            public static readonly DrawingName Tray = new("games/Sandbox/tray");
            public static readonly DrawingName TrayArrow = new("games/Sandbox/tray-arrow");
            public static readonly DrawingName TraySlot = new("games/Sandbox/tray-slot");
            public static readonly DrawingName TrayTab = new("games/Sandbox/tray-tab");
            public static readonly DrawingName Vet = new("games/Sandbox/vet");
            public static readonly DrawingName VetSign = new("games/Sandbox/vet-sign");
            public static readonly DrawingName Windmill = new("games/Sandbox/windmill");
            /// <summary>
            /// The sails are apart from the windmill, so they can turn while the building stands
            /// still.
            /// </summary>
            public static readonly DrawingName WindmillSails = new("games/Sandbox/windmill-sails");
        }
    }
}
