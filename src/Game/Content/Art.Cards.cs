// Written by the workshop: dotnet run --project tools/Workshop -- names
namespace Wumbles;

public static partial class Art
{
    public static partial class Cards
    {
        /// <summary>
        /// The field's name is the last part of the path, here ColorCups from "cards/ColorCups".
        /// The fields don't depend on each other, so their order has no effect on their values; it
        /// follows the character codes of the paths.
        /// </summary>
        public static readonly DrawingName ColorCups = new("cards/ColorCups");
        /// <summary>
        /// An underscore in the path is kept in the field's name. It parts the game from its
        /// variant: CountAndFly has three cards, Airport, BalloonLand and Space, and none without a
        /// variant.
        /// </summary>
        public static readonly DrawingName CountAndFly_Airport = new("cards/CountAndFly_Airport");
        public static readonly DrawingName CountAndFly_BalloonLand = new("cards/CountAndFly_BalloonLand");
        public static readonly DrawingName CountAndFly_Space = new("cards/CountAndFly_Space");
        public static readonly DrawingName CountingBites = new("cards/CountingBites");
        public static readonly DrawingName CountingGalaxy_Sweets = new("cards/CountingGalaxy_Sweets");
        public static readonly DrawingName CountingGalaxy_Universe = new("cards/CountingGalaxy_Universe");
        public static readonly DrawingName DozoViZeza = new("cards/DozoViZeza");
        public static readonly DrawingName HappyScales = new("cards/HappyScales");
        /// <summary>
        /// Five variants of one game. Space also occurs under CountAndFly and SortingWorld, so the
        /// part after the underscore doesn't identify a card by itself.
        /// </summary>
        public static readonly DrawingName JumpAndSpell_Desert = new("cards/JumpAndSpell_Desert");
        public static readonly DrawingName JumpAndSpell_LushHills = new("cards/JumpAndSpell_LushHills");
        public static readonly DrawingName JumpAndSpell_Plains = new("cards/JumpAndSpell_Plains");
        public static readonly DrawingName JumpAndSpell_Space = new("cards/JumpAndSpell_Space");
        public static readonly DrawingName JumpAndSpell_Underwater = new("cards/JumpAndSpell_Underwater");
        /// <summary>
        /// The variants here are levels, Easy and Pro, where other games on this list have places
        /// or themes.
        /// </summary>
        public static readonly DrawingName LogicLink_Easy = new("cards/LogicLink_Easy");
        public static readonly DrawingName LogicLink_Pro = new("cards/LogicLink_Pro");
        public static readonly DrawingName NumbersParty = new("cards/NumbersParty");
        /// <summary>
        /// Seven professions, a card for each. The Astronaut card lies under "cards/", apart from
        /// the drawings in Art.Games.Astronaut, which have paths under "games/Astronaut/".
        /// </summary>
        public static readonly DrawingName Professions_Astronaut = new("cards/Professions_Astronaut");
        public static readonly DrawingName Professions_Baker = new("cards/Professions_Baker");
        public static readonly DrawingName Professions_Firefighter = new("cards/Professions_Firefighter");
        public static readonly DrawingName Professions_Hairdresser = new("cards/Professions_Hairdresser");
        public static readonly DrawingName Professions_Mechanic = new("cards/Professions_Mechanic");
        public static readonly DrawingName Professions_Police = new("cards/Professions_Police");
        public static readonly DrawingName Professions_Veterinarian = new("cards/Professions_Veterinarian");
        public static readonly DrawingName RozivedArad = new("cards/RozivedArad");
        public static readonly DrawingName Sandbox = new("cards/Sandbox");
        public static readonly DrawingName ShakeThePattern = new("cards/ShakeThePattern");
        public static readonly DrawingName ShoppingList = new("cards/ShoppingList");
        public static readonly DrawingName SortingWorld_Park = new("cards/SortingWorld_Park");
        public static readonly DrawingName SortingWorld_Room = new("cards/SortingWorld_Room");
        public static readonly DrawingName SortingWorld_Space = new("cards/SortingWorld_Space");
        public static readonly DrawingName TeethCleaning = new("cards/TeethCleaning");
        /// <summary>
        /// NumbersPairs and NumbersSingles are each one variant: only the underscore separates, the
        /// capitals inside a variant don't.
        /// </summary>
        public static readonly DrawingName Tracing_Letters = new("cards/Tracing_Letters");
        public static readonly DrawingName Tracing_NumbersPairs = new("cards/Tracing_NumbersPairs");
        public static readonly DrawingName Tracing_NumbersSingles = new("cards/Tracing_NumbersSingles");
        public static readonly DrawingName VadoZurez_Dinosaurs = new("cards/VadoZurez_Dinosaurs");
        public static readonly DrawingName VadoZurez_Food = new("cards/VadoZurez_Food");
        public static readonly DrawingName VadoZurez_Robots = new("cards/VadoZurez_Robots");
        public static readonly DrawingName VadoZurez_Toys = new("cards/VadoZurez_Toys");
        public static readonly DrawingName VadoZurez_Vehicles = new("cards/VadoZurez_Vehicles");
        public static readonly DrawingName VuzaDadaraz = new("cards/VuzaDadaraz");
        public static readonly DrawingName ZoreVazAzo = new("cards/ZoreVazAzo");
        /// <summary>
        /// Paths with hyphens lose them, and each word gets a capital: "coming-soon" becomes
        /// ComingSoon. The path therefore can't be worked out from the field's name alone, since
        /// "ColorCups" keeps its spelling. These three come after ZoreVazAzo because small letters
        /// have higher codes than capitals: 'c' is 99, 'Z' is 90.
        /// </summary>
        public static readonly DrawingName ComingSoon = new("cards/coming-soon");
        public static readonly DrawingName ComingSoonRolePlay = new("cards/coming-soon-role-play");
        /// <summary>
        /// A separate drawing from the two ComingSoon cards above, with its own path.
        /// </summary>
        public static readonly DrawingName RibbonComingSoon = new("cards/ribbon-coming-soon");
    }
}
