// Written by the workshop: dotnet run --project tools/Workshop -- names
namespace Wumbles;

public static partial class Art
{
    public static partial class Games
    {
        public static partial class RozivedArad
        {
            /// <summary>
            /// The middle path segment repeats the class name with its capitals, while the first is
            /// lower-case "games". Ordinary C# string comparison is case-sensitive, so keep that
            /// casing exactly. The fields are static readonly and not constants, so they cannot
            /// serve as case labels, attribute arguments or default parameter values.
            /// </summary>
            public static readonly DrawingName AnimalCat = new("games/RozivedArad/animal-cat");
            public static readonly DrawingName AnimalElephant = new("games/RozivedArad/animal-elephant");
            public static readonly DrawingName AnimalFox = new("games/RozivedArad/animal-fox");
            public static readonly DrawingName AnimalGoat = new("games/RozivedArad/animal-goat");
            public static readonly DrawingName AnimalLadybug = new("games/RozivedArad/animal-ladybug");
            public static readonly DrawingName AnimalOctopus = new("games/RozivedArad/animal-octopus");
            /// <summary>
            /// BgSky, Farm1, Farm2, Field and Hills each have a twin whose path adds -rainbow, as
            /// in bg-sky and bg-sky-rainbow. Clouds and FieldCorn have none, so code that switches
            /// a whole scene must leave those two as they are.
            /// </summary>
            public static readonly DrawingName BgSky = new("games/RozivedArad/bg-sky");
            public static readonly DrawingName BgSkyRainbow = new("games/RozivedArad/bg-sky-rainbow");
            public static readonly DrawingName Clouds = new("games/RozivedArad/clouds");
            /// <summary>
            /// Numbering starts at 1. A zero-based index needs one added: index 0 gives crack-1 and
            /// index 3 gives crack-4, while crack-0 is not in the list.
            /// </summary>
            public static readonly DrawingName Crack1 = new("games/RozivedArad/crack-1");
            public static readonly DrawingName Crack2 = new("games/RozivedArad/crack-2");
            public static readonly DrawingName Crack3 = new("games/RozivedArad/crack-3");
            public static readonly DrawingName Crack4 = new("games/RozivedArad/crack-4");
            /// <summary>
            /// The boss, cap, cup and ribbon groups share the same eight colours: blue, brown,
            /// coral, green, orange, pink, purple and yellow. That makes 32 entries, and a ninth
            /// colour would need four new drawings to keep the groups matched.
            /// </summary>
            public static readonly DrawingName EggBossBlue = new("games/RozivedArad/egg-boss-blue");
            public static readonly DrawingName EggBossBrown = new("games/RozivedArad/egg-boss-brown");
            public static readonly DrawingName EggBossCoral = new("games/RozivedArad/egg-boss-coral");
            public static readonly DrawingName EggBossGreen = new("games/RozivedArad/egg-boss-green");
            public static readonly DrawingName EggBossOrange = new("games/RozivedArad/egg-boss-orange");
            public static readonly DrawingName EggBossPink = new("games/RozivedArad/egg-boss-pink");
            public static readonly DrawingName EggBossPurple = new("games/RozivedArad/egg-boss-purple");
            public static readonly DrawingName EggBossYellow = new("games/RozivedArad/egg-boss-yellow");
            /// <summary>
            /// Cap and cup names differ by one letter, and both exist in each colour. Writing
            /// EggCapBlue for EggCupBlue therefore compiles and points to a different drawing, so
            /// check the letter when editing lists of them.
            /// </summary>
            public static readonly DrawingName EggCapBlue = new("games/RozivedArad/egg-cap-blue");
            public static readonly DrawingName EggCapBrown = new("games/RozivedArad/egg-cap-brown");
            public static readonly DrawingName EggCapCoral = new("games/RozivedArad/egg-cap-coral");
            public static readonly DrawingName EggCapGreen = new("games/RozivedArad/egg-cap-green");
            public static readonly DrawingName EggCapOrange = new("games/RozivedArad/egg-cap-orange");
            public static readonly DrawingName EggCapPink = new("games/RozivedArad/egg-cap-pink");
            public static readonly DrawingName EggCapPurple = new("games/RozivedArad/egg-cap-purple");
            public static readonly DrawingName EggCapYellow = new("games/RozivedArad/egg-cap-yellow");
            /// <summary>
            /// The colours come in the same order in each group, so one index selects matching
            /// pieces: the third cap and the third cup are both coral. Arrays built from these
            /// fields must keep that order, or the halves stop matching.
            /// </summary>
            public static readonly DrawingName EggCupBlue = new("games/RozivedArad/egg-cup-blue");
            public static readonly DrawingName EggCupBrown = new("games/RozivedArad/egg-cup-brown");
            public static readonly DrawingName EggCupCoral = new("games/RozivedArad/egg-cup-coral");
            public static readonly DrawingName EggCupGreen = new("games/RozivedArad/egg-cup-green");
            public static readonly DrawingName EggCupOrange = new("games/RozivedArad/egg-cup-orange");
            public static readonly DrawingName EggCupPink = new("games/RozivedArad/egg-cup-pink");
            public static readonly DrawingName EggCupPurple = new("games/RozivedArad/egg-cup-purple");
            public static readonly DrawingName EggCupYellow = new("games/RozivedArad/egg-cup-yellow");
            /// <summary>
            /// The entries from EggEmpty to EggWing stand outside the colour scheme. EggRainbow is
            /// not a ninth colour, since no cap or cup goes with it, nor is it a twin like
            /// HillsRainbow, since there is no plain "egg" entry.
            /// </summary>
            public static readonly DrawingName EggEmpty = new("games/RozivedArad/egg-empty");
            public static readonly DrawingName EggGlow = new("games/RozivedArad/egg-glow");
            public static readonly DrawingName EggLetter = new("games/RozivedArad/egg-letter");
            public static readonly DrawingName EggNew = new("games/RozivedArad/egg-new");
            public static readonly DrawingName EggRainbow = new("games/RozivedArad/egg-rainbow");
            public static readonly DrawingName EggWing = new("games/RozivedArad/egg-wing");
            public static readonly DrawingName Farm1 = new("games/RozivedArad/farm-1");
            /// <summary>
            /// The number belongs to the base name and the suffix follows it, so farm-1 pairs with
            /// farm-1-rainbow. Dropping hyphens also means that drawings called farm-1 and farm1
            /// would both become Farm1, which one class cannot hold twice.
            /// </summary>
            public static readonly DrawingName Farm1Rainbow = new("games/RozivedArad/farm-1-rainbow");
            public static readonly DrawingName Farm2 = new("games/RozivedArad/farm-2");
            public static readonly DrawingName Farm2Rainbow = new("games/RozivedArad/farm-2-rainbow");
            public static readonly DrawingName Field = new("games/RozivedArad/field");
            public static readonly DrawingName FieldCorn = new("games/RozivedArad/field-corn");
            public static readonly DrawingName FieldRainbow = new("games/RozivedArad/field-rainbow");
            /// <summary>
            /// This is the exception to the rainbow pairing. Removing "rainbow" from
            /// field-rainbow-back leaves field-back, which has no entry, so it cannot be swapped
            /// for a plain version by editing the path.
            /// </summary>
            public static readonly DrawingName FieldRainbowBack = new("games/RozivedArad/field-rainbow-back");
            public static readonly DrawingName FlyerGoose = new("games/RozivedArad/flyer-goose");
            public static readonly DrawingName FlyerPiggy = new("games/RozivedArad/flyer-piggy");
            public static readonly DrawingName Hills = new("games/RozivedArad/hills");
            public static readonly DrawingName HillsRainbow = new("games/RozivedArad/hills-rainbow");
            public static readonly DrawingName LaserBeam = new("games/RozivedArad/laser-beam");
            public static readonly DrawingName LaserFlash = new("games/RozivedArad/laser-flash");
            public static readonly DrawingName PilotGoggles = new("games/RozivedArad/pilot-goggles");
            public static readonly DrawingName PlaneBack = new("games/RozivedArad/plane-back");
            public static readonly DrawingName PlaneFront = new("games/RozivedArad/plane-front");
            public static readonly DrawingName PlaneLamp = new("games/RozivedArad/plane-lamp");
            public static readonly DrawingName Propeller = new("games/RozivedArad/propeller");
            public static readonly DrawingName PropellerBlur = new("games/RozivedArad/propeller-blur");
            /// <summary>
            /// Here "rainbow" opens the name and marks no twin. Testing for a path that ends in
            /// -rainbow leaves out RainbowRays, RainbowTrail and FieldRainbowBack, but it still
            /// picks up EggRainbow along with the five real twins.
            /// </summary>
            public static readonly DrawingName RainbowRays = new("games/RozivedArad/rainbow-rays");
            public static readonly DrawingName RainbowTrail = new("games/RozivedArad/rainbow-trail");
            /// <summary>
            /// The ribbons follow the egg colours but lack the egg- prefix, so a filter on that
            /// prefix misses them.
            /// </summary>
            public static readonly DrawingName RibbonBlue = new("games/RozivedArad/ribbon-blue");
            public static readonly DrawingName RibbonBrown = new("games/RozivedArad/ribbon-brown");
            public static readonly DrawingName RibbonCoral = new("games/RozivedArad/ribbon-coral");
            public static readonly DrawingName RibbonGreen = new("games/RozivedArad/ribbon-green");
            public static readonly DrawingName RibbonOrange = new("games/RozivedArad/ribbon-orange");
            public static readonly DrawingName RibbonPink = new("games/RozivedArad/ribbon-pink");
            public static readonly DrawingName RibbonPurple = new("games/RozivedArad/ribbon-purple");
            public static readonly DrawingName RibbonYellow = new("games/RozivedArad/ribbon-yellow");
            /// <summary>
            /// There are three shell pieces and three splats against four cracks. A picker that
            /// ranges over 1 to 4 for the cracks would ask for shell-piece-4 here, so each group
            /// needs its own upper limit.
            /// </summary>
            public static readonly DrawingName ShellPiece1 = new("games/RozivedArad/shell-piece-1");
            public static readonly DrawingName ShellPiece2 = new("games/RozivedArad/shell-piece-2");
            public static readonly DrawingName ShellPiece3 = new("games/RozivedArad/shell-piece-3");
            public static readonly DrawingName Splat1 = new("games/RozivedArad/splat-1");
            public static readonly DrawingName Splat2 = new("games/RozivedArad/splat-2");
            public static readonly DrawingName Splat3 = new("games/RozivedArad/splat-3");
            /// <summary>
            /// White is not one of the eight egg colours, so a wing cannot be chosen by an egg's
            /// colour. EggWing is a separate path under the egg- prefix.
            /// </summary>
            public static readonly DrawingName WingWhite = new("games/RozivedArad/wing-white");
        }
    }
}
