// Written by the workshop: dotnet run --project tools/Workshop -- names
namespace Wumbles;

public static partial class Art
{
    public static partial class Games
    {
        public static partial class Firefighter
        {
            public static readonly DrawingName AlarmBell = new("games/Firefighter/alarm-bell");
            public static readonly DrawingName ArrivalGate = new("games/Firefighter/arrival-gate");
            /// <summary>
            /// The drive is split into a front, hills, a sky and three street pieces. Separate
            /// layers can move at different speeds, but they must be drawn from far to near. The
            /// sorted list doesn't give that order: it has the front first and the sky third.
            /// </summary>
            public static readonly DrawingName BgDriveFront = new("games/Firefighter/bg-drive-front");
            public static readonly DrawingName BgDriveHills = new("games/Firefighter/bg-drive-hills");
            public static readonly DrawingName BgDriveSky = new("games/Firefighter/bg-drive-sky");
            public static readonly DrawingName BgDriveStreet1 = new("games/Firefighter/bg-drive-street-1");
            public static readonly DrawingName BgDriveStreet2 = new("games/Firefighter/bg-drive-street-2");
            public static readonly DrawingName BgDriveStreet3 = new("games/Firefighter/bg-drive-street-3");
            public static readonly DrawingName BgGarden = new("games/Firefighter/bg-garden");
            public static readonly DrawingName BgHouse = new("games/Firefighter/bg-house");
            public static readonly DrawingName BgStation = new("games/Firefighter/bg-station");
            /// <summary>
            /// Sag and taut are two whole drawings of the blanket, so changing its state means
            /// swapping the name and not adding a second drawing on top.
            /// </summary>
            public static readonly DrawingName BlanketSag = new("games/Firefighter/blanket-sag");
            public static readonly DrawingName BlanketTaut = new("games/Firefighter/blanket-taut");
            public static readonly DrawingName BonusDrop = new("games/Firefighter/bonus-drop");
            /// <summary>
            /// The arm and the grips sort under C, while the cannon they are named for is
            /// WaterCannon, far down under W. Look in both places when changing the cannon, since
            /// the shared prefix doesn't bring its parts together.
            /// </summary>
            public static readonly DrawingName CannonArm = new("games/Firefighter/cannon-arm");
            public static readonly DrawingName CannonGrips = new("games/Firefighter/cannon-grips");
            public static readonly DrawingName Clock = new("games/Firefighter/clock");
            /// <summary>
            /// The hand is apart from the clock face, so turning it needs only a rotation of this
            /// one drawing. The face can stay still behind it.
            /// </summary>
            public static readonly DrawingName ClockHand = new("games/Firefighter/clock-hand");
            public static readonly DrawingName DoorOpen = new("games/Firefighter/door-open");
            public static readonly DrawingName Engine = new("games/Firefighter/engine");
            public static readonly DrawingName EngineBack = new("games/Firefighter/engine-back");
            public static readonly DrawingName EngineSteeringWheel = new("games/Firefighter/engine-steering-wheel");
            /// <summary>
            /// The orange wheel is a variant of the plain EngineSteeringWheel above it. EngineWheel
            /// below is a different field, so shortening the name by its middle word still compiles
            /// but draws something else.
            /// </summary>
            public static readonly DrawingName EngineSteeringWheelOrange = new("games/Firefighter/engine-steering-wheel-orange");
            public static readonly DrawingName EngineWheel = new("games/Firefighter/engine-wheel");
            public static readonly DrawingName Flame = new("games/Firefighter/flame");
            public static readonly DrawingName FlameGlow = new("games/Firefighter/flame-glow");
            public static readonly DrawingName Flowers = new("games/Firefighter/flowers");
            public static readonly DrawingName Foam = new("games/Firefighter/foam");
            /// <summary>
            /// Boots exist both as a pair, GearBoots, and as single left and right ones. Use one
            /// form or the other at a time: drawing the pair together with the singles would show
            /// the boots twice.
            /// </summary>
            public static readonly DrawingName GearBootLeft = new("games/Firefighter/gear-boot-left");
            public static readonly DrawingName GearBootRight = new("games/Firefighter/gear-boot-right");
            public static readonly DrawingName GearBoots = new("games/Firefighter/gear-boots");
            public static readonly DrawingName GearHelmet = new("games/Firefighter/gear-helmet");
            public static readonly DrawingName GearJacket = new("games/Firefighter/gear-jacket");
            /// <summary>
            /// The body goes with the two sleeves below to make a jacket in three pieces, while
            /// GearJacket is the jacket under a single name. The pieces allow each sleeve to follow
            /// its own arm, and then all three have to be drawn.
            /// </summary>
            public static readonly DrawingName GearJacketBody = new("games/Firefighter/gear-jacket-body");
            public static readonly DrawingName GearSleeveLeft = new("games/Firefighter/gear-sleeve-left");
            public static readonly DrawingName GearSleeveRight = new("games/Firefighter/gear-sleeve-right");
            public static readonly DrawingName HookRack = new("games/Firefighter/hook-rack");
            public static readonly DrawingName HoseCoupling = new("games/Firefighter/hose-coupling");
            public static readonly DrawingName HoseHold = new("games/Firefighter/hose-hold");
            public static readonly DrawingName HoseLine = new("games/Firefighter/hose-line");
            public static readonly DrawingName House = new("games/Firefighter/house");
            public static readonly DrawingName Hydrant = new("games/Firefighter/hydrant");
            public static readonly DrawingName Kitten = new("games/Firefighter/kitten");
            public static readonly DrawingName KittenHappy = new("games/Firefighter/kitten-happy");
            public static readonly DrawingName Ladder = new("games/Firefighter/ladder");
            public static readonly DrawingName LaneLight = new("games/Firefighter/lane-light");
            public static readonly DrawingName Medal = new("games/Firefighter/medal");
            public static readonly DrawingName Nozzle = new("games/Firefighter/nozzle");
            /// <summary>
            /// Five obstacles share this prefix, and their names say nothing about size or lane.
            /// Anything that depends on the kind of obstacle, such as its width, must be kept
            /// beside the name by the caller.
            /// </summary>
            public static readonly DrawingName ObstacleBarrel = new("games/Firefighter/obstacle-barrel");
            public static readonly DrawingName ObstacleBin = new("games/Firefighter/obstacle-bin");
            public static readonly DrawingName ObstacleCrate = new("games/Firefighter/obstacle-crate");
            public static readonly DrawingName ObstacleHay = new("games/Firefighter/obstacle-hay");
            public static readonly DrawingName ObstacleLogs = new("games/Firefighter/obstacle-logs");
            /// <summary>
            /// The paws use blue and pink, words found in no other drawing name here, next to leaf
            /// and plum. Code that maps colours to paws can't assume rose or sky exists in this
            /// group.
            /// </summary>
            public static readonly DrawingName PawHoldBlue = new("games/Firefighter/paw-hold-blue");
            public static readonly DrawingName PawHoldLeaf = new("games/Firefighter/paw-hold-leaf");
            public static readonly DrawingName PawHoldPink = new("games/Firefighter/paw-hold-pink");
            public static readonly DrawingName PawHoldPlum = new("games/Firefighter/paw-hold-plum");
            public static readonly DrawingName Puddle = new("games/Firefighter/puddle");
            public static readonly DrawingName RoadLanes = new("games/Firefighter/road-lanes");
            public static readonly DrawingName Rug = new("games/Firefighter/rug");
            public static readonly DrawingName SirenGlow = new("games/Firefighter/siren-glow");
            public static readonly DrawingName SirenOn = new("games/Firefighter/siren-on");
            public static readonly DrawingName Smoke = new("games/Firefighter/smoke");
            public static readonly DrawingName SprayBow = new("games/Firefighter/spray-bow");
            /// <summary>
            /// Targets exist for the helmet and the jacket but not for the boots, although all
            /// three have gear drawings. A loop that builds a target for each piece of gear must
            /// leave the boots out.
            /// </summary>
            public static readonly DrawingName TargetHelmet = new("games/Firefighter/target-helmet");
            public static readonly DrawingName TargetJacket = new("games/Firefighter/target-jacket");
            public static readonly DrawingName Tree = new("games/Firefighter/tree");
            public static readonly DrawingName WaterBump = new("games/Firefighter/water-bump");
            public static readonly DrawingName WaterCannon = new("games/Firefighter/water-cannon");
            /// <summary>
            /// Jet, stream, splash and bump are separate drawings with no number or order in their
            /// names. The sequence in which water is shown has to come from the code that draws it.
            /// </summary>
            public static readonly DrawingName WaterJet = new("games/Firefighter/water-jet");
            public static readonly DrawingName WaterSplash = new("games/Firefighter/water-splash");
            public static readonly DrawingName WaterStream = new("games/Firefighter/water-stream");
            /// <summary>
            /// The window has three drawings: home, shards and whole. Sorted order puts shards
            /// before whole, so stepping through the list as it stands would show the broken glass
            /// before the unbroken window.
            /// </summary>
            public static readonly DrawingName WindowHome = new("games/Firefighter/window-home");
            public static readonly DrawingName WindowShards = new("games/Firefighter/window-shards");
            public static readonly DrawingName WindowWhole = new("games/Firefighter/window-whole");
        }
    }
}
