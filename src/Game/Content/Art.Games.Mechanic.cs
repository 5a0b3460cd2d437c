// Written by the workshop: dotnet run --project tools/Workshop -- names
namespace Wumbles;

public static partial class Art
{
    public static partial class Games
    {
        public static partial class Mechanic
        {
            /// <summary>
            /// Names the drawings of Mechanic, among them families of interchangeable car parts:
            /// flags, lids, roofs and wheels. Drawings that belong together are tied only by the
            /// last words of their names, as lid-flames is to plate-lid-flames; no type or table
            /// here links them, so a renamed choice must be renamed in each family that mentions
            /// it. Fields are reached through the nested class, which matters because CarBack,
            /// CarSteeringWheel and UniformCap also exist under Police with different paths. Code
            /// that imports both classes with using static must qualify those three.
            /// </summary>
            public static readonly DrawingName Battery = new("games/Mechanic/battery");
            public static readonly DrawingName Bench = new("games/Mechanic/bench");
            public static readonly DrawingName BgGarage = new("games/Mechanic/bg-garage");
            public static readonly DrawingName BgYard = new("games/Mechanic/bg-yard");
            public static readonly DrawingName BladesWind = new("games/Mechanic/blades-wind");
            public static readonly DrawingName Bucket = new("games/Mechanic/bucket");
            /// <summary>
            /// Cables and clamps come in the same two colours, blue and red. For a clamp the colour
            /// stands before the moving part, giving clamp-blue-jaw, so a colour's clamp and jaw
            /// sort together, and each colour needs three names: cable, clamp and jaw.
            /// </summary>
            public static readonly DrawingName CableBlue = new("games/Mechanic/cable-blue");
            public static readonly DrawingName CableRed = new("games/Mechanic/cable-red");
            public static readonly DrawingName CarBack = new("games/Mechanic/car-back");
            public static readonly DrawingName CarBay = new("games/Mechanic/car-bay");
            public static readonly DrawingName CarBody = new("games/Mechanic/car-body");
            /// <summary>
            /// The car's own lid has the prefix car-lid, with a separate drawing for its inside.
            /// The Lid fields further down are another family, so a search for names starting with
            /// Lid finds the four designs but not these two.
            /// </summary>
            public static readonly DrawingName CarLid = new("games/Mechanic/car-lid");
            public static readonly DrawingName CarLidInside = new("games/Mechanic/car-lid-inside");
            public static readonly DrawingName CarShadow = new("games/Mechanic/car-shadow");
            public static readonly DrawingName CarSteeringWheel = new("games/Mechanic/car-steering-wheel");
            /// <summary>
            /// The granny variant adds a word to the name of the ordinary steering wheel, so a
            /// search by the prefix CarSteeringWheel finds both. The other granny drawings start
            /// with Granny and sort elsewhere.
            /// </summary>
            public static readonly DrawingName CarSteeringWheelGranny = new("games/Mechanic/car-steering-wheel-granny");
            public static readonly DrawingName Charger = new("games/Mechanic/charger");
            public static readonly DrawingName ChargerNeedle = new("games/Mechanic/charger-needle");
            public static readonly DrawingName ClampBlue = new("games/Mechanic/clamp-blue");
            public static readonly DrawingName ClampBlueJaw = new("games/Mechanic/clamp-blue-jaw");
            public static readonly DrawingName ClampRed = new("games/Mechanic/clamp-red");
            public static readonly DrawingName ClampRedJaw = new("games/Mechanic/clamp-red-jaw");
            public static readonly DrawingName DentLagoonBack = new("games/Mechanic/dent-lagoon-back");
            public static readonly DrawingName DentLagoonFront = new("games/Mechanic/dent-lagoon-front");
            /// <summary>
            /// Six drawings make up the drive scene, and they carry no bg prefix, unlike BgGarage
            /// and BgYard here or the BgDrive names in Police. Searching for Bg alone misses them.
            /// </summary>
            public static readonly DrawingName DriveFront = new("games/Mechanic/drive-front");
            public static readonly DrawingName DriveLighthouse = new("games/Mechanic/drive-lighthouse");
            public static readonly DrawingName DriveRoad = new("games/Mechanic/drive-road");
            public static readonly DrawingName DriveSea = new("games/Mechanic/drive-sea");
            public static readonly DrawingName DriveSky = new("games/Mechanic/drive-sky");
            public static readonly DrawingName DriveTrees = new("games/Mechanic/drive-trees");
            /// <summary>
            /// The hyphen sorts before letters, so duck-mother comes ahead of duckling even though
            /// m follows l in the alphabet.
            /// </summary>
            public static readonly DrawingName DuckMother = new("games/Mechanic/duck-mother");
            public static readonly DrawingName Duckling = new("games/Mechanic/duckling");
            /// <summary>
            /// There are four flags: heart, race, rainbow and star. Each has a plate with the same
            /// ending, so FlagRace goes with PlateFlagRace, and adding a flag means adding a plate
            /// too.
            /// </summary>
            public static readonly DrawingName FlagHeart = new("games/Mechanic/flag-heart");
            public static readonly DrawingName FlagRace = new("games/Mechanic/flag-race");
            public static readonly DrawingName FlagRainbow = new("games/Mechanic/flag-rainbow");
            public static readonly DrawingName FlagStar = new("games/Mechanic/flag-star");
            public static readonly DrawingName Foam1 = new("games/Mechanic/foam-1");
            public static readonly DrawingName Foam2 = new("games/Mechanic/foam-2");
            public static readonly DrawingName Foam3 = new("games/Mechanic/foam-3");
            public static readonly DrawingName GrannyBag = new("games/Mechanic/granny-bag");
            public static readonly DrawingName GrannyGlasses = new("games/Mechanic/granny-glasses");
            public static readonly DrawingName GrannyHair = new("games/Mechanic/granny-hair");
            public static readonly DrawingName Hammer = new("games/Mechanic/hammer");
            public static readonly DrawingName HitFlash = new("games/Mechanic/hit-flash");
            public static readonly DrawingName LampTired = new("games/Mechanic/lamp-tired");
            /// <summary>
            /// Four lid designs, each matched by a plate: LidLadybird goes with PlateLidLadybird.
            /// The rainbow ending also occurs among the flags, so the family prefix is needed to
            /// tell the two apart.
            /// </summary>
            public static readonly DrawingName LidFlames = new("games/Mechanic/lid-flames");
            public static readonly DrawingName LidHearts = new("games/Mechanic/lid-hearts");
            public static readonly DrawingName LidLadybird = new("games/Mechanic/lid-ladybird");
            public static readonly DrawingName LidRainbow = new("games/Mechanic/lid-rainbow");
            public static readonly DrawingName MistRainbow = new("games/Mechanic/mist-rainbow");
            /// <summary>
            /// The number comes before the state word, so each mud drawing is followed directly by
            /// its wet version: Mud1, Mud1Wet, Mud2 and so on. The three numbers each have both
            /// states, and swapping one for the other must keep the number, since Mud2 pairs with
            /// Mud2Wet.
            /// </summary>
            public static readonly DrawingName Mud1 = new("games/Mechanic/mud-1");
            public static readonly DrawingName Mud1Wet = new("games/Mechanic/mud-1-wet");
            public static readonly DrawingName Mud2 = new("games/Mechanic/mud-2");
            public static readonly DrawingName Mud2Wet = new("games/Mechanic/mud-2-wet");
            public static readonly DrawingName Mud3 = new("games/Mechanic/mud-3");
            public static readonly DrawingName Mud3Wet = new("games/Mechanic/mud-3-wet");
            /// <summary>
            /// These two are one plate in two states, with on marking the second. They begin with
            /// picture, so they stand outside the Plate run that follows and carry no choice in
            /// their names.
            /// </summary>
            public static readonly DrawingName PicturePlate = new("games/Mechanic/picture-plate");
            public static readonly DrawingName PicturePlateOn = new("games/Mechanic/picture-plate-on");
            /// <summary>
            /// Twelve plates cover three families of four choices: flags, lids and roofs. Putting
            /// Plate before a choice's field name gives its plate, so RoofCrown leads to
            /// PlateRoofCrown. Wheels have no plates in this list, so that rule cannot be applied
            /// to them.
            /// </summary>
            public static readonly DrawingName PlateFlagHeart = new("games/Mechanic/plate-flag-heart");
            public static readonly DrawingName PlateFlagRace = new("games/Mechanic/plate-flag-race");
            public static readonly DrawingName PlateFlagRainbow = new("games/Mechanic/plate-flag-rainbow");
            public static readonly DrawingName PlateFlagStar = new("games/Mechanic/plate-flag-star");
            public static readonly DrawingName PlateLidFlames = new("games/Mechanic/plate-lid-flames");
            public static readonly DrawingName PlateLidHearts = new("games/Mechanic/plate-lid-hearts");
            public static readonly DrawingName PlateLidLadybird = new("games/Mechanic/plate-lid-ladybird");
            public static readonly DrawingName PlateLidRainbow = new("games/Mechanic/plate-lid-rainbow");
            public static readonly DrawingName PlateRoofCrown = new("games/Mechanic/plate-roof-crown");
            public static readonly DrawingName PlateRoofIceCream = new("games/Mechanic/plate-roof-ice-cream");
            public static readonly DrawingName PlateRoofLuggage = new("games/Mechanic/plate-roof-luggage");
            public static readonly DrawingName PlateRoofPropeller = new("games/Mechanic/plate-roof-propeller");
            public static readonly DrawingName PoleGlow = new("games/Mechanic/pole-glow");
            /// <summary>
            /// Five names start with Roof but only four are choices. RoofPropellerBlades is an
            /// extra part of the propeller and has no plate, so code that gathers choices by prefix
            /// would count one too many.
            /// </summary>
            public static readonly DrawingName RoofCrown = new("games/Mechanic/roof-crown");
            public static readonly DrawingName RoofIceCream = new("games/Mechanic/roof-ice-cream");
            public static readonly DrawingName RoofLuggage = new("games/Mechanic/roof-luggage");
            public static readonly DrawingName RoofPropeller = new("games/Mechanic/roof-propeller");
            public static readonly DrawingName RoofPropellerBlades = new("games/Mechanic/roof-propeller-blades");
            public static readonly DrawingName Sponge = new("games/Mechanic/sponge");
            public static readonly DrawingName SpongePressed = new("games/Mechanic/sponge-pressed");
            /// <summary>
            /// Coil is not one of the colours. The spring names that follow give five colours,
            /// plum, rose, sky, sunny and tomato, so a random colour must be drawn from those five
            /// and leave this one out.
            /// </summary>
            public static readonly DrawingName SpringCoil = new("games/Mechanic/spring-coil");
            public static readonly DrawingName SpringPlum = new("games/Mechanic/spring-plum");
            public static readonly DrawingName SpringRose = new("games/Mechanic/spring-rose");
            public static readonly DrawingName SpringSky = new("games/Mechanic/spring-sky");
            public static readonly DrawingName SpringSunny = new("games/Mechanic/spring-sunny");
            public static readonly DrawingName SpringTomato = new("games/Mechanic/spring-tomato");
            /// <summary>
            /// Trails exist for four wheels only: donut, flower, monster and star. The ending
            /// matches the wheel's, so WheelDonut goes with TrailDonut.
            /// </summary>
            public static readonly DrawingName TrailDonut = new("games/Mechanic/trail-donut");
            public static readonly DrawingName TrailFlower = new("games/Mechanic/trail-flower");
            public static readonly DrawingName TrailMonster = new("games/Mechanic/trail-monster");
            public static readonly DrawingName TrailStar = new("games/Mechanic/trail-star");
            public static readonly DrawingName Umbrella = new("games/Mechanic/umbrella");
            public static readonly DrawingName UniformCap = new("games/Mechanic/uniform-cap");
            public static readonly DrawingName UniformOverall = new("games/Mechanic/uniform-overall");
            public static readonly DrawingName WaterGun = new("games/Mechanic/water-gun");
            public static readonly DrawingName WaterHit = new("games/Mechanic/water-hit");
            public static readonly DrawingName WaterJet = new("games/Mechanic/water-jet");
            /// <summary>
            /// Six wheels are listed against four trails. WheelLight and WheelPlain have no trail
            /// of the same ending, so code that goes from wheel to trail needs an answer for those
            /// two instead of building the name by rule.
            /// </summary>
            public static readonly DrawingName WheelDonut = new("games/Mechanic/wheel-donut");
            public static readonly DrawingName WheelFlower = new("games/Mechanic/wheel-flower");
            public static readonly DrawingName WheelLight = new("games/Mechanic/wheel-light");
            public static readonly DrawingName WheelMonster = new("games/Mechanic/wheel-monster");
            public static readonly DrawingName WheelPlain = new("games/Mechanic/wheel-plain");
            public static readonly DrawingName WheelStar = new("games/Mechanic/wheel-star");
        }
    }
}
