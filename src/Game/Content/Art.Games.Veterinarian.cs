// Written by the workshop: dotnet run --project tools/Workshop -- names
namespace Wumbles;

public static partial class Art
{
    public static partial class Games
    {
        public static partial class Veterinarian
        {
            /// <summary>
            /// Each field name is the last part of its string, split at the hyphens, with the
            /// pieces capitalised and joined: "bg-bath" gives BgBath and "biscuit-bite-1" gives
            /// BiscuitBite1. The folder part keeps its capitals and matches the enclosing class.
            /// The compiler checks every use of the field but not the text in quotes, so a renamed
            /// drawing must change in both places or the two drift apart without a build error.
            /// </summary>
            public static readonly DrawingName Bench = new("games/Veterinarian/bench");
            public static readonly DrawingName BgBath = new("games/Veterinarian/bg-bath");
            public static readonly DrawingName BgClinic = new("games/Veterinarian/bg-clinic");
            /// <summary>
            /// The shared group one level up also has a BgTable, with the string "games/bg-table".
            /// Inside this class the short name means this one, "games/Veterinarian/bg-table"; from
            /// elsewhere the qualified name decides, so dropping the Veterinarian part still
            /// compiles but picks another drawing.
            /// </summary>
            public static readonly DrawingName BgTable = new("games/Veterinarian/bg-table");
            /// <summary>
            /// The biscuit has three names: the whole one without a number, then bites 1 and 2.
            /// Code that steps through them has to treat the first as a special case, because there
            /// is no "biscuit-bite-0".
            /// </summary>
            public static readonly DrawingName Biscuit = new("games/Veterinarian/biscuit");
            public static readonly DrawingName BiscuitBite1 = new("games/Veterinarian/biscuit-bite-1");
            public static readonly DrawingName BiscuitBite2 = new("games/Veterinarian/biscuit-bite-2");
            /// <summary>
            /// Back and front are separate drawings, so showing the full bowl takes both names, and
            /// anything meant to sit inside it has to be drawn between the two. The food bowl and
            /// the tub below are split in the same way.
            /// </summary>
            public static readonly DrawingName BowlBack = new("games/Veterinarian/bowl-back");
            public static readonly DrawingName BowlFront = new("games/Veterinarian/bowl-front");
            /// <summary>
            /// Five bubble colours belong to this group: leaf, plum, rose, sky and sunny. The
            /// shared bubbles in the outer class come in a different set, with lagoon but without
            /// leaf or sky, so a colour picked for one set may have no field in the other.
            /// </summary>
            public static readonly DrawingName BubbleLeaf = new("games/Veterinarian/bubble-leaf");
            public static readonly DrawingName BubblePlum = new("games/Veterinarian/bubble-plum");
            public static readonly DrawingName BubbleRose = new("games/Veterinarian/bubble-rose");
            public static readonly DrawingName BubbleSky = new("games/Veterinarian/bubble-sky");
            public static readonly DrawingName BubbleSunny = new("games/Veterinarian/bubble-sunny");
            public static readonly DrawingName Burr = new("games/Veterinarian/burr");
            /// <summary>
            /// Only the two bitten stages of the carrot are named in this group. Unlike the biscuit
            /// and the fish treat, it has no whole version here, so a lookup that drops the
            /// "-bite-1" ending finds no field to match.
            /// </summary>
            public static readonly DrawingName CarrotBite1 = new("games/Veterinarian/carrot-bite-1");
            public static readonly DrawingName CarrotBite2 = new("games/Veterinarian/carrot-bite-2");
            /// <summary>
            /// The clipper is two drawings, lower and upper, which lets each be placed or turned
            /// without moving the other.
            /// </summary>
            public static readonly DrawingName ClipperLower = new("games/Veterinarian/clipper-lower");
            public static readonly DrawingName ClipperUpper = new("games/Veterinarian/clipper-upper");
            /// <summary>
            /// The coat and its two sleeves are three names. Left and right are distinct drawings,
            /// so one sleeve name cannot stand for both sides.
            /// </summary>
            public static readonly DrawingName Coat = new("games/Veterinarian/coat");
            public static readonly DrawingName CoatSleeveLeft = new("games/Veterinarian/coat-sleeve-left");
            public static readonly DrawingName CoatSleeveRight = new("games/Veterinarian/coat-sleeve-right");
            public static readonly DrawingName Cream = new("games/Veterinarian/cream");
            public static readonly DrawingName CreamWorm = new("games/Veterinarian/cream-worm");
            public static readonly DrawingName Cushion = new("games/Veterinarian/cushion");
            public static readonly DrawingName Duck = new("games/Veterinarian/duck");
            /// <summary>
            /// The numbered foam drawings run from 1 to 3, as the smudges do further down. A
            /// zero-based index therefore needs one added: index 0 is Foam1 and index 2 is Foam3.
            /// FoamRow shares the prefix but is not part of that run.
            /// </summary>
            public static readonly DrawingName Foam1 = new("games/Veterinarian/foam-1");
            public static readonly DrawingName Foam2 = new("games/Veterinarian/foam-2");
            public static readonly DrawingName Foam3 = new("games/Veterinarian/foam-3");
            public static readonly DrawingName FoamRow = new("games/Veterinarian/foam-row");
            public static readonly DrawingName FoodBowlBack = new("games/Veterinarian/food-bowl-back");
            public static readonly DrawingName FoodBowlFront = new("games/Veterinarian/food-bowl-front");
            public static readonly DrawingName Headband = new("games/Veterinarian/headband");
            public static readonly DrawingName Mat = new("games/Veterinarian/mat");
            public static readonly DrawingName Medal = new("games/Veterinarian/medal");
            /// <summary>
            /// Seven moods share this prefix and stand in alphabetical order, which says nothing
            /// about how strong or how happy a mood is. Pick them by name, not by position.
            /// </summary>
            public static readonly DrawingName MoodAah = new("games/Veterinarian/mood-aah");
            public static readonly DrawingName MoodBrave = new("games/Veterinarian/mood-brave");
            public static readonly DrawingName MoodChew = new("games/Veterinarian/mood-chew");
            public static readonly DrawingName MoodCosy = new("games/Veterinarian/mood-cosy");
            public static readonly DrawingName MoodGlad = new("games/Veterinarian/mood-glad");
            public static readonly DrawingName MoodSore = new("games/Veterinarian/mood-sore");
            public static readonly DrawingName MoodTickled = new("games/Veterinarian/mood-tickled");
            public static readonly DrawingName MudFeet = new("games/Veterinarian/mud-feet");
            /// <summary>
            /// This rim carries no animal in its name, while the clean rims below come one for each
            /// of bunny, cat and dog.
            /// </summary>
            public static readonly DrawingName MudPawRim = new("games/Veterinarian/mud-paw-rim");
            /// <summary>
            /// The nail is covered by four names: glow, root, short and tip. They sort by spelling,
            /// so the order here is neither a drawing order nor a sequence of steps.
            /// </summary>
            public static readonly DrawingName NailGlow = new("games/Veterinarian/nail-glow");
            public static readonly DrawingName NailRoot = new("games/Veterinarian/nail-root");
            public static readonly DrawingName NailShort = new("games/Veterinarian/nail-short");
            public static readonly DrawingName NailTip = new("games/Veterinarian/nail-tip");
            /// <summary>
            /// Paws and paw rims cover the same three animals, bunny, cat and dog. Code that picks
            /// a paw by animal can pick its rim by the same key, and a further animal would need an
            /// entry in both sets.
            /// </summary>
            public static readonly DrawingName PawBunny = new("games/Veterinarian/paw-bunny");
            public static readonly DrawingName PawCat = new("games/Veterinarian/paw-cat");
            public static readonly DrawingName PawDog = new("games/Veterinarian/paw-dog");
            public static readonly DrawingName PawRimBunny = new("games/Veterinarian/paw-rim-bunny");
            public static readonly DrawingName PawRimCat = new("games/Veterinarian/paw-rim-cat");
            public static readonly DrawingName PawRimDog = new("games/Veterinarian/paw-rim-dog");
            /// <summary>
            /// Only bunny and cat have a pet drawing in this group, although the paws also include
            /// a dog. Code that builds the pet name from the animal needs another source for the
            /// dog, because "pet-dog" is not named here.
            /// </summary>
            public static readonly DrawingName PetBunny = new("games/Veterinarian/pet-bunny");
            public static readonly DrawingName PetCat = new("games/Veterinarian/pet-cat");
            public static readonly DrawingName PlasterBone = new("games/Veterinarian/plaster-bone");
            public static readonly DrawingName PlasterFlower = new("games/Veterinarian/plaster-flower");
            public static readonly DrawingName PlasterHeart = new("games/Veterinarian/plaster-heart");
            public static readonly DrawingName PlasterPaw = new("games/Veterinarian/plaster-paw");
            /// <summary>
            /// PlasterPlace sits among the plasters only because of its spelling. Bone, flower,
            /// heart, paw and star name a motif and this one does not, so a list of motifs should
            /// be written out and not gathered by prefix.
            /// </summary>
            public static readonly DrawingName PlasterPlace = new("games/Veterinarian/plaster-place");
            public static readonly DrawingName PlasterStar = new("games/Veterinarian/plaster-star");
            public static readonly DrawingName ScaleBase = new("games/Veterinarian/scale-base");
            public static readonly DrawingName ScalePlatform = new("games/Veterinarian/scale-platform");
            public static readonly DrawingName Shower = new("games/Veterinarian/shower");
            public static readonly DrawingName ShowerClamp = new("games/Veterinarian/shower-clamp");
            public static readonly DrawingName ShowerHose = new("games/Veterinarian/shower-hose");
            public static readonly DrawingName ShowerRail = new("games/Veterinarian/shower-rail");
            public static readonly DrawingName Smudge1 = new("games/Veterinarian/smudge-1");
            public static readonly DrawingName Smudge2 = new("games/Veterinarian/smudge-2");
            public static readonly DrawingName Smudge3 = new("games/Veterinarian/smudge-3");
            public static readonly DrawingName SoapDish = new("games/Veterinarian/soap-dish");
            public static readonly DrawingName Sponge = new("games/Veterinarian/sponge");
            public static readonly DrawingName Stethoscope = new("games/Veterinarian/stethoscope");
            public static readonly DrawingName Stool = new("games/Veterinarian/stool");
            public static readonly DrawingName Towel = new("games/Veterinarian/towel");
            public static readonly DrawingName TowelOnArm = new("games/Veterinarian/towel-on-arm");
            public static readonly DrawingName TowelTurban = new("games/Veterinarian/towel-turban");
            public static readonly DrawingName Tray = new("games/Veterinarian/tray");
            public static readonly DrawingName TreatFish = new("games/Veterinarian/treat-fish");
            public static readonly DrawingName TreatFishBite1 = new("games/Veterinarian/treat-fish-bite-1");
            public static readonly DrawingName TreatFishBite2 = new("games/Veterinarian/treat-fish-bite-2");
            public static readonly DrawingName TubBack = new("games/Veterinarian/tub-back");
            public static readonly DrawingName TubFront = new("games/Veterinarian/tub-front");
            /// <summary>
            /// Tube follows TubFront because the list is sorted by the raw characters of the
            /// string, where a hyphen comes before a letter. The tub and the tube are unrelated
            /// entries despite the shared first letters.
            /// </summary>
            public static readonly DrawingName Tube = new("games/Veterinarian/tube");
            public static readonly DrawingName TubeCap = new("games/Veterinarian/tube-cap");
            public static readonly DrawingName Water = new("games/Veterinarian/water");
            public static readonly DrawingName WaterVeil = new("games/Veterinarian/water-veil");
            public static readonly DrawingName Wound = new("games/Veterinarian/wound");
        }
    }
}
