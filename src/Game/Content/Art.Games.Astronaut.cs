// Written by the workshop: dotnet run --project tools/Workshop -- names
namespace Wumbles;

public static partial class Art
{
    public static partial class Games
    {
        public static partial class Astronaut
        {
            /// <summary>
            /// Numbers stay in the name when the hyphens go: "asteroid-1" becomes Asteroid1. The
            /// three asteroids count from 1, so an index that starts at 0 needs one added. The
            /// folder keeps its capital, "games/Astronaut/", while the drawings in it have small
            /// letters.
            /// </summary>
            public static readonly DrawingName Asteroid1 = new("games/Astronaut/asteroid-1");
            public static readonly DrawingName Asteroid2 = new("games/Astronaut/asteroid-2");
            public static readonly DrawingName Asteroid3 = new("games/Astronaut/asteroid-3");
            /// <summary>
            /// A number may stand inside a name too: "bg-ascent-1-clouds" becomes BgAscent1Clouds.
            /// It puts the clouds ahead of the dusk, which is 2. Six drawings begin with Bg: these
            /// two, the cockpit, the launch, the locker and the moon.
            /// </summary>
            public static readonly DrawingName BgAscent1Clouds = new("games/Astronaut/bg-ascent-1-clouds");
            public static readonly DrawingName BgAscent2Dusk = new("games/Astronaut/bg-ascent-2-dusk");
            public static readonly DrawingName BgCockpit = new("games/Astronaut/bg-cockpit");
            public static readonly DrawingName BgLaunch = new("games/Astronaut/bg-launch");
            public static readonly DrawingName BgLocker = new("games/Astronaut/bg-locker");
            public static readonly DrawingName BgMoon = new("games/Astronaut/bg-moon");
            public static readonly DrawingName BumpStars = new("games/Astronaut/bump-stars");
            /// <summary>
            /// The camera and its stand are two drawings, so one can be shown or moved without the
            /// other.
            /// </summary>
            public static readonly DrawingName Camera = new("games/Astronaut/camera");
            public static readonly DrawingName CameraStand = new("games/Astronaut/camera-stand");
            public static readonly DrawingName Cloth = new("games/Astronaut/cloth");
            public static readonly DrawingName CometFriend = new("games/Astronaut/comet-friend");
            /// <summary>
            /// The lamp without a suffix is a drawing of its own, followed by three variants: Leaf,
            /// Sunny and Tomato. A choice among the lamps has four names to cover, not three.
            /// </summary>
            public static readonly DrawingName CountLamp = new("games/Astronaut/count-lamp");
            public static readonly DrawingName CountLampLeaf = new("games/Astronaut/count-lamp-leaf");
            public static readonly DrawingName CountLampSunny = new("games/Astronaut/count-lamp-sunny");
            public static readonly DrawingName CountLampTomato = new("games/Astronaut/count-lamp-tomato");
            public static readonly DrawingName CountPost = new("games/Astronaut/count-post");
            public static readonly DrawingName FlameLong = new("games/Astronaut/flame-long");
            /// <summary>
            /// Nine drawings make up the fuel set, from the float to the glass of the tank. They
            /// are in order of their paths, which says nothing about the order in which a scene
            /// should draw them.
            /// </summary>
            public static readonly DrawingName FuelFloat = new("games/Astronaut/fuel-float");
            public static readonly DrawingName FuelHose = new("games/Astronaut/fuel-hose");
            public static readonly DrawingName FuelLevel = new("games/Astronaut/fuel-level");
            public static readonly DrawingName FuelNozzle = new("games/Astronaut/fuel-nozzle");
            /// <summary>
            /// Pipe and tank each come as a pair, Back and Glass. The list puts Back first only
            /// because 'b' sorts before 'g'; which one covers the other is up to the code that
            /// places them.
            /// </summary>
            public static readonly DrawingName FuelPipeBack = new("games/Astronaut/fuel-pipe-back");
            public static readonly DrawingName FuelPipeGlass = new("games/Astronaut/fuel-pipe-glass");
            public static readonly DrawingName FuelPump = new("games/Astronaut/fuel-pump");
            public static readonly DrawingName FuelTankBack = new("games/Astronaut/fuel-tank-back");
            public static readonly DrawingName FuelTankGlass = new("games/Astronaut/fuel-tank-glass");
            /// <summary>
            /// Split into back and front, as the sample box is further down. Whoever shows the
            /// funnel needs both names.
            /// </summary>
            public static readonly DrawingName FunnelBack = new("games/Astronaut/funnel-back");
            public static readonly DrawingName FunnelFront = new("games/Astronaut/funnel-front");
            public static readonly DrawingName HelmetMist = new("games/Astronaut/helmet-mist");
            /// <summary>
            /// Seven parts of the launch site begin with Launch. The scenery behind them is
            /// BgLaunch, listed with the other backgrounds.
            /// </summary>
            public static readonly DrawingName LaunchArm = new("games/Astronaut/launch-arm");
            public static readonly DrawingName LaunchBase = new("games/Astronaut/launch-base");
            public static readonly DrawingName LaunchDome = new("games/Astronaut/launch-dome");
            /// <summary>
            /// Down and Up are two separate drawings of the knob, so a press is shown by changing
            /// from one to the other.
            /// </summary>
            public static readonly DrawingName LaunchKnobDown = new("games/Astronaut/launch-knob-down");
            public static readonly DrawingName LaunchKnobUp = new("games/Astronaut/launch-knob-up");
            public static readonly DrawingName LaunchSmoke = new("games/Astronaut/launch-smoke");
            public static readonly DrawingName LaunchTower = new("games/Astronaut/launch-tower");
            /// <summary>
            /// Boots and gloves occur three times in this class. Here and under Target a pair is
            /// one drawing; under Suit it is split into left and right, as in SuitBootLeft and
            /// SuitBootRight.
            /// </summary>
            public static readonly DrawingName LockerBoots = new("games/Astronaut/locker-boots");
            public static readonly DrawingName LockerGloves = new("games/Astronaut/locker-gloves");
            public static readonly DrawingName MonitorWave = new("games/Astronaut/monitor-wave");
            /// <summary>
            /// Two frames: the plain one and one with the suffix Rocket. PhotoWindow is a third
            /// drawing and no variant of them.
            /// </summary>
            public static readonly DrawingName PhotoFrame = new("games/Astronaut/photo-frame");
            public static readonly DrawingName PhotoFrameRocket = new("games/Astronaut/photo-frame-rocket");
            public static readonly DrawingName PhotoWindow = new("games/Astronaut/photo-window");
            /// <summary>
            /// Six planets have two drawings each, the plain one and one with Asleep added: Candy,
            /// Crystal, Garden, Lava, Ring and Star. A new planet needs both names if it is to be
            /// used like these.
            /// </summary>
            public static readonly DrawingName PlanetCandy = new("games/Astronaut/planet-candy");
            public static readonly DrawingName PlanetCandyAsleep = new("games/Astronaut/planet-candy-asleep");
            public static readonly DrawingName PlanetCrystal = new("games/Astronaut/planet-crystal");
            public static readonly DrawingName PlanetCrystalAsleep = new("games/Astronaut/planet-crystal-asleep");
            /// <summary>
            /// The faces are drawings apart from the planets, five in number, and sort between
            /// Crystal and Garden. PlanetFaceAsleep breaks the pattern of its neighbours: there is
            /// no plain PlanetFace, and its counterpart is PlanetFaceAwake.
            /// </summary>
            public static readonly DrawingName PlanetFaceAsleep = new("games/Astronaut/planet-face-asleep");
            public static readonly DrawingName PlanetFaceAwake = new("games/Astronaut/planet-face-awake");
            public static readonly DrawingName PlanetFaceDown = new("games/Astronaut/planet-face-down");
            public static readonly DrawingName PlanetFaceLaugh = new("games/Astronaut/planet-face-laugh");
            public static readonly DrawingName PlanetFaceYawn = new("games/Astronaut/planet-face-yawn");
            public static readonly DrawingName PlanetGarden = new("games/Astronaut/planet-garden");
            public static readonly DrawingName PlanetGardenAsleep = new("games/Astronaut/planet-garden-asleep");
            public static readonly DrawingName PlanetLava = new("games/Astronaut/planet-lava");
            public static readonly DrawingName PlanetLavaAsleep = new("games/Astronaut/planet-lava-asleep");
            /// <summary>
            /// Ring is one of the six planets here, with a sleeping drawing. StarRing further down
            /// is something else, and so are RouteStar and PlanetStar.
            /// </summary>
            public static readonly DrawingName PlanetRing = new("games/Astronaut/planet-ring");
            public static readonly DrawingName PlanetRingAsleep = new("games/Astronaut/planet-ring-asleep");
            public static readonly DrawingName PlanetStar = new("games/Astronaut/planet-star");
            public static readonly DrawingName PlanetStarAsleep = new("games/Astronaut/planet-star-asleep");
            /// <summary>
            /// The robot comes in six parts: two for the arm, two claws, the palm and the pole.
            /// Lower precedes Upper by the alphabet, not by how the arm is joined.
            /// </summary>
            public static readonly DrawingName RoboArmLower = new("games/Astronaut/robo-arm-lower");
            public static readonly DrawingName RoboArmUpper = new("games/Astronaut/robo-arm-upper");
            public static readonly DrawingName RoboClawLeft = new("games/Astronaut/robo-claw-left");
            public static readonly DrawingName RoboClawRight = new("games/Astronaut/robo-claw-right");
            public static readonly DrawingName RoboPalm = new("games/Astronaut/robo-palm");
            public static readonly DrawingName RoboPole = new("games/Astronaut/robo-pole");
            /// <summary>
            /// Stands before RocketTomato because the hyphen after "rock" has a lower code, 45,
            /// than the 'e' in "rocket", 101. Only 1 and 2 exist, against three asteroids.
            /// </summary>
            public static readonly DrawingName RockNear1 = new("games/Astronaut/rock-near-1");
            public static readonly DrawingName RockNear2 = new("games/Astronaut/rock-near-2");
            public static readonly DrawingName RocketTomato = new("games/Astronaut/rocket-tomato");
            /// <summary>
            /// The plain name is the star that isn't lit. With the planets it is the other way
            /// round: there the suffix marks the resting state, Asleep.
            /// </summary>
            public static readonly DrawingName RouteStar = new("games/Astronaut/route-star");
            public static readonly DrawingName RouteStarLit = new("games/Astronaut/route-star-lit");
            /// <summary>
            /// The box is split into back and front, so both names are needed to show it whole.
            /// </summary>
            public static readonly DrawingName SampleBoxBack = new("games/Astronaut/sample-box-back");
            public static readonly DrawingName SampleBoxFront = new("games/Astronaut/sample-box-front");
            public static readonly DrawingName StarRing = new("games/Astronaut/star-ring");
            /// <summary>
            /// Hole shares the prefix with the three others, Lagoon, Rose and Sunny. Code that
            /// gathers the stones by the start of their path would pick it up as well.
            /// </summary>
            public static readonly DrawingName StoneHole = new("games/Astronaut/stone-hole");
            public static readonly DrawingName StoneLagoon = new("games/Astronaut/stone-lagoon");
            public static readonly DrawingName StoneRose = new("games/Astronaut/stone-rose");
            public static readonly DrawingName StoneSunny = new("games/Astronaut/stone-sunny");
            /// <summary>
            /// Seven parts make up the suit: one body, and a left and a right drawing each for
            /// boot, glove and sleeve. The helmet isn't among them; the nearest names are
            /// HelmetMist and TargetHelmetEars.
            /// </summary>
            public static readonly DrawingName SuitBody = new("games/Astronaut/suit-body");
            public static readonly DrawingName SuitBootLeft = new("games/Astronaut/suit-boot-left");
            public static readonly DrawingName SuitBootRight = new("games/Astronaut/suit-boot-right");
            public static readonly DrawingName SuitGloveLeft = new("games/Astronaut/suit-glove-left");
            public static readonly DrawingName SuitGloveRight = new("games/Astronaut/suit-glove-right");
            public static readonly DrawingName SuitSleeveLeft = new("games/Astronaut/suit-sleeve-left");
            public static readonly DrawingName SuitSleeveRight = new("games/Astronaut/suit-sleeve-right");
            /// <summary>
            /// Three targets, for boots, gloves and helmet. The boots and gloves are named as
            /// pairs, so one target answers to two parts of the suit, left and right.
            /// </summary>
            public static readonly DrawingName TargetBoots = new("games/Astronaut/target-boots");
            public static readonly DrawingName TargetGloves = new("games/Astronaut/target-gloves");
            /// <summary>
            /// The only helmet target; there is no TargetHelmet without Ears.
            /// </summary>
            public static readonly DrawingName TargetHelmetEars = new("games/Astronaut/target-helmet-ears");
            public static readonly DrawingName WindowDust = new("games/Astronaut/window-dust");
        }
    }
}
