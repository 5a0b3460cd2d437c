// Written by the workshop: dotnet run --project tools/Workshop -- names
namespace Wumbles;

public static partial class Art
{
    public static partial class Map
    {
        /// <summary>
        /// The key's first part is the class name in small letters, so a drawing moved to another
        /// folder changes both its class and its key. Each nested class sets up its own static
        /// fields, so reading a name here does not build those of its sibling classes.
        /// </summary>
        public static readonly DrawingName Badge = new("map/badge");
        /// <summary>
        /// Hyphens cannot stand in a C# name, so they fall away and the next letter is raised:
        /// cloud-big becomes CloudBig. The compiler checks only the field name; a slip inside the
        /// string goes unnoticed until the name is used.
        /// </summary>
        public static readonly DrawingName CloudBig = new("map/cloud-big");
        public static readonly DrawingName CloudSmall = new("map/cloud-small");
        public static readonly DrawingName FarHills = new("map/far-hills");
        public static readonly DrawingName FarMountains = new("map/far-mountains");
        public static readonly DrawingName FrontGrass = new("map/front-grass");
        /// <summary>
        /// The grounds stand in the order of the alphabet, as the whole list does, so a place here
        /// says nothing about which ground comes first on the map.
        /// </summary>
        public static readonly DrawingName GroundAutumn = new("map/ground-autumn");
        public static readonly DrawingName GroundBlossom = new("map/ground-blossom");
        public static readonly DrawingName GroundForest = new("map/ground-forest");
        public static readonly DrawingName GroundLake = new("map/ground-lake");
        public static readonly DrawingName GroundMeadow = new("map/ground-meadow");
        public static readonly DrawingName GroundTown = new("map/ground-town");
        public static readonly DrawingName InfoCard = new("map/info-card");
        /// <summary>
        /// From here the part after "landmark-" keeps its capitals. A key put together from a name
        /// must keep them too, since "map/landmark-colorcups" is a different string from this one.
        /// </summary>
        public static readonly DrawingName LandmarkColorCups = new("map/landmark-ColorCups");
        public static readonly DrawingName LandmarkCountAndFly = new("map/landmark-CountAndFly");
        /// <summary>
        /// Capitals sort before small letters: after the shared "Count", the A of CountAndFly comes
        /// before the i of CountingBites.
        /// </summary>
        public static readonly DrawingName LandmarkCountingBites = new("map/landmark-CountingBites");
        public static readonly DrawingName LandmarkCountingGalaxy = new("map/landmark-CountingGalaxy");
        public static readonly DrawingName LandmarkDozoViZeza = new("map/landmark-DozoViZeza");
        public static readonly DrawingName LandmarkHappyScales = new("map/landmark-HappyScales");
        public static readonly DrawingName LandmarkJumpAndSpell = new("map/landmark-JumpAndSpell");
        public static readonly DrawingName LandmarkLogicLink = new("map/landmark-LogicLink");
        public static readonly DrawingName LandmarkNumbersParty = new("map/landmark-NumbersParty");
        /// <summary>
        /// An underscore is allowed in a C# name and so stays: landmark-Professions_Astronaut loses
        /// only its hyphen. The underscore parts the group from its member, and a key without it
        /// would not match.
        /// </summary>
        public static readonly DrawingName LandmarkProfessions_Astronaut = new("map/landmark-Professions_Astronaut");
        public static readonly DrawingName LandmarkProfessions_Baker = new("map/landmark-Professions_Baker");
        public static readonly DrawingName LandmarkProfessions_Firefighter = new("map/landmark-Professions_Firefighter");
        public static readonly DrawingName LandmarkProfessions_Hairdresser = new("map/landmark-Professions_Hairdresser");
        public static readonly DrawingName LandmarkProfessions_Mechanic = new("map/landmark-Professions_Mechanic");
        public static readonly DrawingName LandmarkProfessions_Police = new("map/landmark-Professions_Police");
        public static readonly DrawingName LandmarkProfessions_Veterinarian = new("map/landmark-Professions_Veterinarian");
        public static readonly DrawingName LandmarkRozivedArad = new("map/landmark-RozivedArad");
        public static readonly DrawingName LandmarkSandbox = new("map/landmark-Sandbox");
        public static readonly DrawingName LandmarkShakeThePattern = new("map/landmark-ShakeThePattern");
        public static readonly DrawingName LandmarkShoppingList = new("map/landmark-ShoppingList");
        public static readonly DrawingName LandmarkSortingWorld = new("map/landmark-SortingWorld");
        public static readonly DrawingName LandmarkTeethCleaning = new("map/landmark-TeethCleaning");
        public static readonly DrawingName LandmarkTracing = new("map/landmark-Tracing");
        public static readonly DrawingName LandmarkVadoZurez = new("map/landmark-VadoZurez");
        public static readonly DrawingName LandmarkVuzaDadaraz = new("map/landmark-VuzaDadaraz");
        public static readonly DrawingName LandmarkZoreVazAzo = new("map/landmark-ZoreVazAzo");
        /// <summary>
        /// Here the keys are back in small letters with hyphens, so the capitals above belong to
        /// the landmarks alone.
        /// </summary>
        public static readonly DrawingName MillSails = new("map/mill-sails");
        public static readonly DrawingName NearHills = new("map/near-hills");
        public static readonly DrawingName Sky = new("map/sky");
        public static readonly DrawingName Sun = new("map/sun");
    }
}
