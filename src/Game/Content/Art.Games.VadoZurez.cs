// Written by the workshop: dotnet run --project tools/Workshop -- names
namespace Wumbles;

public static partial class Art
{
    public static partial class Games
    {
        public static partial class VadoZurez
        {
            /// <summary>
            /// Names the VadoZurez drawings that belong to a theme and not to a single character;
            /// their paths sit directly under games/VadoZurez with no further folder. Five themes
            /// recur: dinosaurs, food, robots, toys and vehicles. Box, finish, footprint, ground
            /// and stage have one entry per theme, which gives 5 x 5 = 25 names, and the thing
            /// entries add 6 per theme, another 30, for 55 in all. The class is partial and also
            /// contains Characters, Edges, Found, Outlines, Parts, Path and Shapes, whose fields
            /// are reached through their own class name.
            /// </summary>
            public static readonly DrawingName BoxDinosaurs = new("games/VadoZurez/box-dinosaurs");
            public static readonly DrawingName BoxFood = new("games/VadoZurez/box-food");
            public static readonly DrawingName BoxRobots = new("games/VadoZurez/box-robots");
            public static readonly DrawingName BoxToys = new("games/VadoZurez/box-toys");
            public static readonly DrawingName BoxVehicles = new("games/VadoZurez/box-vehicles");
            /// <summary>
            /// A sixth theme, to match the others, would need one new entry here and in each of the
            /// other four kinds, six thing entries, and 15 in Path: 5 + 6 + 15 = 26 names.
            /// </summary>
            public static readonly DrawingName FinishDinosaurs = new("games/VadoZurez/finish-dinosaurs");
            public static readonly DrawingName FinishFood = new("games/VadoZurez/finish-food");
            public static readonly DrawingName FinishRobots = new("games/VadoZurez/finish-robots");
            public static readonly DrawingName FinishToys = new("games/VadoZurez/finish-toys");
            public static readonly DrawingName FinishVehicles = new("games/VadoZurez/finish-vehicles");
            public static readonly DrawingName FootprintDinosaurs = new("games/VadoZurez/footprint-dinosaurs");
            public static readonly DrawingName FootprintFood = new("games/VadoZurez/footprint-food");
            public static readonly DrawingName FootprintRobots = new("games/VadoZurez/footprint-robots");
            public static readonly DrawingName FootprintToys = new("games/VadoZurez/footprint-toys");
            public static readonly DrawingName FootprintVehicles = new("games/VadoZurez/footprint-vehicles");
            /// <summary>
            /// Class names and path words follow different case rules: Games becomes games in the
            /// path, yet VadoZurez keeps its capitals. Lower-casing the whole path would give a
            /// different string, which fails to match wherever case counts.
            /// </summary>
            public static readonly DrawingName GroundDinosaurs = new("games/VadoZurez/ground-dinosaurs");
            public static readonly DrawingName GroundFood = new("games/VadoZurez/ground-food");
            public static readonly DrawingName GroundRobots = new("games/VadoZurez/ground-robots");
            public static readonly DrawingName GroundToys = new("games/VadoZurez/ground-toys");
            public static readonly DrawingName GroundVehicles = new("games/VadoZurez/ground-vehicles");
            public static readonly DrawingName StageDinosaurs = new("games/VadoZurez/stage-dinosaurs");
            public static readonly DrawingName StageFood = new("games/VadoZurez/stage-food");
            public static readonly DrawingName StageRobots = new("games/VadoZurez/stage-robots");
            public static readonly DrawingName StageToys = new("games/VadoZurez/stage-toys");
            public static readonly DrawingName StageVehicles = new("games/VadoZurez/stage-vehicles");
            /// <summary>
            /// From here on the theme stands in the middle, between thing and the object, so
            /// ThingDinosaursBush goes with thing-dinosaurs-bush. The theme word is needed to keep
            /// the names unique, because a bush also occurs among the vehicles entries.
            /// </summary>
            public static readonly DrawingName ThingDinosaursBush = new("games/VadoZurez/thing-dinosaurs-bush");
            public static readonly DrawingName ThingDinosaursFern = new("games/VadoZurez/thing-dinosaurs-fern");
            public static readonly DrawingName ThingDinosaursFlowers = new("games/VadoZurez/thing-dinosaurs-flowers");
            public static readonly DrawingName ThingDinosaursNest = new("games/VadoZurez/thing-dinosaurs-nest");
            public static readonly DrawingName ThingDinosaursPalm = new("games/VadoZurez/thing-dinosaurs-palm");
            public static readonly DrawingName ThingDinosaursRocks = new("games/VadoZurez/thing-dinosaurs-rocks");
            /// <summary>
            /// The six objects differ from theme to theme, so a field can't be found by swapping
            /// the theme word: ThingFoodBerry exists, but ThingRobotsBerry doesn't.
            /// </summary>
            public static readonly DrawingName ThingFoodBerry = new("games/VadoZurez/thing-food-berry");
            public static readonly DrawingName ThingFoodCane = new("games/VadoZurez/thing-food-cane");
            public static readonly DrawingName ThingFoodCupcake = new("games/VadoZurez/thing-food-cupcake");
            public static readonly DrawingName ThingFoodDonut = new("games/VadoZurez/thing-food-donut");
            public static readonly DrawingName ThingFoodLollipop = new("games/VadoZurez/thing-food-lollipop");
            public static readonly DrawingName ThingFoodMacaron = new("games/VadoZurez/thing-food-macaron");
            public static readonly DrawingName ThingRobotsAntenna = new("games/VadoZurez/thing-robots-antenna");
            public static readonly DrawingName ThingRobotsBattery = new("games/VadoZurez/thing-robots-battery");
            public static readonly DrawingName ThingRobotsBolt = new("games/VadoZurez/thing-robots-bolt");
            public static readonly DrawingName ThingRobotsChip = new("games/VadoZurez/thing-robots-chip");
            public static readonly DrawingName ThingRobotsGears = new("games/VadoZurez/thing-robots-gears");
            public static readonly DrawingName ThingRobotsLamp = new("games/VadoZurez/thing-robots-lamp");
            public static readonly DrawingName ThingToysBall = new("games/VadoZurez/thing-toys-ball");
            public static readonly DrawingName ThingToysBlocks = new("games/VadoZurez/thing-toys-blocks");
            public static readonly DrawingName ThingToysDrum = new("games/VadoZurez/thing-toys-drum");
            public static readonly DrawingName ThingToysKite = new("games/VadoZurez/thing-toys-kite");
            public static readonly DrawingName ThingToysRings = new("games/VadoZurez/thing-toys-rings");
            public static readonly DrawingName ThingToysTop = new("games/VadoZurez/thing-toys-top");
            /// <summary>
            /// This bush and ThingDinosaursBush hold two separate paths, thing-vehicles-bush and
            /// thing-dinosaurs-bush, so changing one leaves the other as it was.
            /// </summary>
            public static readonly DrawingName ThingVehiclesBush = new("games/VadoZurez/thing-vehicles-bush");
            public static readonly DrawingName ThingVehiclesCone = new("games/VadoZurez/thing-vehicles-cone");
            public static readonly DrawingName ThingVehiclesHouse = new("games/VadoZurez/thing-vehicles-house");
            public static readonly DrawingName ThingVehiclesLight = new("games/VadoZurez/thing-vehicles-light");
            public static readonly DrawingName ThingVehiclesSign = new("games/VadoZurez/thing-vehicles-sign");
            public static readonly DrawingName ThingVehiclesTree = new("games/VadoZurez/thing-vehicles-tree");
        }
    }
}
