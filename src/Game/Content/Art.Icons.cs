// Written by the workshop: dotnet run --project tools/Workshop -- names
namespace Wumbles;

public static partial class Art
{
    public static partial class Icons
    {
        /// <summary>
        /// Up to ZoreVazAzo, the part after "icons/" is spelled exactly like the field, capitals
        /// and underscores included, so the field name itself can serve as the key. The later
        /// entries use lower case with hyphens and need the usual conversion.
        /// </summary>
        public static readonly DrawingName ColorCups = new("icons/ColorCups");
        /// <summary>
        /// An underscore separates a game from one of its variants: CountAndFly has Airport,
        /// BalloonLand and Space. There is no icon for CountAndFly alone, so code that knows only
        /// the game has to choose a variant first.
        /// </summary>
        public static readonly DrawingName CountAndFly_Airport = new("icons/CountAndFly_Airport");
        public static readonly DrawingName CountAndFly_BalloonLand = new("icons/CountAndFly_BalloonLand");
        public static readonly DrawingName CountAndFly_Space = new("icons/CountAndFly_Space");
        public static readonly DrawingName CountingBites = new("icons/CountingBites");
        public static readonly DrawingName CountingGalaxy_Sweets = new("icons/CountingGalaxy_Sweets");
        public static readonly DrawingName CountingGalaxy_Universe = new("icons/CountingGalaxy_Universe");
        public static readonly DrawingName DozoViZeza = new("icons/DozoViZeza");
        public static readonly DrawingName HappyScales = new("icons/HappyScales");
        public static readonly DrawingName JumpAndSpell_Desert = new("icons/JumpAndSpell_Desert");
        public static readonly DrawingName JumpAndSpell_LushHills = new("icons/JumpAndSpell_LushHills");
        public static readonly DrawingName JumpAndSpell_Plains = new("icons/JumpAndSpell_Plains");
        /// <summary>
        /// Space also appears under CountAndFly and SortingWorld. The part after the underscore is
        /// unique only together with the part before it, so it must not be used as a key by itself.
        /// </summary>
        public static readonly DrawingName JumpAndSpell_Space = new("icons/JumpAndSpell_Space");
        public static readonly DrawingName JumpAndSpell_Underwater = new("icons/JumpAndSpell_Underwater");
        public static readonly DrawingName LogicLink_Easy = new("icons/LogicLink_Easy");
        public static readonly DrawingName LogicLink_Pro = new("icons/LogicLink_Pro");
        public static readonly DrawingName NumbersParty = new("icons/NumbersParty");
        public static readonly DrawingName Professions_Astronaut = new("icons/Professions_Astronaut");
        public static readonly DrawingName Professions_Baker = new("icons/Professions_Baker");
        public static readonly DrawingName Professions_Firefighter = new("icons/Professions_Firefighter");
        public static readonly DrawingName Professions_Hairdresser = new("icons/Professions_Hairdresser");
        public static readonly DrawingName Professions_Mechanic = new("icons/Professions_Mechanic");
        public static readonly DrawingName Professions_Police = new("icons/Professions_Police");
        /// <summary>
        /// The drawings for this game sit in the folder and class Veterinarian, without the
        /// Professions part. An icon name cannot be formed from that folder name alone; the prefix
        /// has to be added.
        /// </summary>
        public static readonly DrawingName Professions_Veterinarian = new("icons/Professions_Veterinarian");
        public static readonly DrawingName RozivedArad = new("icons/RozivedArad");
        public static readonly DrawingName Sandbox = new("icons/Sandbox");
        public static readonly DrawingName ShakeThePattern = new("icons/ShakeThePattern");
        public static readonly DrawingName ShoppingList = new("icons/ShoppingList");
        public static readonly DrawingName SortingWorld_Park = new("icons/SortingWorld_Park");
        public static readonly DrawingName SortingWorld_Room = new("icons/SortingWorld_Room");
        public static readonly DrawingName SortingWorld_Space = new("icons/SortingWorld_Space");
        public static readonly DrawingName TeethCleaning = new("icons/TeethCleaning");
        public static readonly DrawingName Tracing_Letters = new("icons/Tracing_Letters");
        /// <summary>
        /// Numbers are split into pairs and singles within the second half of the name, since only
        /// the underscore marks a variant. Splitting at the underscore gives "NumbersPairs" as one
        /// piece.
        /// </summary>
        public static readonly DrawingName Tracing_NumbersPairs = new("icons/Tracing_NumbersPairs");
        public static readonly DrawingName Tracing_NumbersSingles = new("icons/Tracing_NumbersSingles");
        public static readonly DrawingName VadoZurez_Dinosaurs = new("icons/VadoZurez_Dinosaurs");
        public static readonly DrawingName VadoZurez_Food = new("icons/VadoZurez_Food");
        public static readonly DrawingName VadoZurez_Robots = new("icons/VadoZurez_Robots");
        public static readonly DrawingName VadoZurez_Toys = new("icons/VadoZurez_Toys");
        public static readonly DrawingName VadoZurez_Vehicles = new("icons/VadoZurez_Vehicles");
        /// <summary>
        /// Here and in ZoreVazAzo the icon name equals the folder name under "games/" with nothing
        /// added. The same word is a field in this class and a nested class in Games, so the
        /// qualifier decides whether it means one icon or a whole group.
        /// </summary>
        public static readonly DrawingName VuzaDadaraz = new("icons/VuzaDadaraz");
        public static readonly DrawingName ZoreVazAzo = new("icons/ZoreVazAzo");
        /// <summary>
        /// From here the names are in lower case. They follow the capitalised ones because the sort
        /// compares character codes, in which capitals come first, so "coming-soon" stands after
        /// "ZoreVazAzo". An entry added in dictionary order would break that sequence.
        /// </summary>
        public static readonly DrawingName ComingSoon = new("icons/coming-soon");
        public static readonly DrawingName Parents = new("icons/parents");
        /// <summary>
        /// The three row icons, dreams, helpers and play, are in alphabetical order, which need not
        /// be the order in which rows appear on screen.
        /// </summary>
        public static readonly DrawingName RowDreams = new("icons/row-dreams");
        public static readonly DrawingName RowHelpers = new("icons/row-helpers");
        public static readonly DrawingName RowPlay = new("icons/row-play");
        public static readonly DrawingName SkillAttention = new("icons/skill-attention");
        public static readonly DrawingName SkillEveryday = new("icons/skill-everyday");
        public static readonly DrawingName SkillHygiene = new("icons/skill-hygiene");
        public static readonly DrawingName SkillLetters = new("icons/skill-letters");
        public static readonly DrawingName SkillLogic = new("icons/skill-logic");
        public static readonly DrawingName SkillMath = new("icons/skill-math");
        /// <summary>
        /// SkillNone is a real drawing among the eight skill icons, so the case without a skill can
        /// be shown like the others and needs no null. Anything that counts or lists actual skills
        /// has to leave it out, which gives seven.
        /// </summary>
        public static readonly DrawingName SkillNone = new("icons/skill-none");
        public static readonly DrawingName SkillSorting = new("icons/skill-sorting");
        public static readonly DrawingName TabGames = new("icons/tab-games");
        public static readonly DrawingName TabMindfulness = new("icons/tab-mindfulness");
        /// <summary>
        /// The hyphens in "tab-role-play" become capitals, giving RolePlay. Going back from the
        /// field to the string means putting a hyphen before each inner capital and lowering the
        /// case; that works for the tabs but not for the capitalised icons above.
        /// </summary>
        public static readonly DrawingName TabRolePlay = new("icons/tab-role-play");
        public static readonly DrawingName TabVideos = new("icons/tab-videos");
    }
}
