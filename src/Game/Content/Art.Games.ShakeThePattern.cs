// Written by the workshop: dotnet run --project tools/Workshop -- names
namespace Wumbles;

public static partial class Art
{
    public static partial class Games
    {
        public static partial class ShakeThePattern
        {
            /// <summary>
            /// The path is the folder followed by the member name in kebab case: BgBeach becomes
            /// bg-beach under games/ShakeThePattern. Change both halves of a line together, because
            /// the compiler checks only the member name and a wrong letter inside the string still
            /// builds. The folder part keeps its capitals, while the last part is all lower case.
            /// </summary>
            public static readonly DrawingName BgBeach = new("games/ShakeThePattern/bg-beach");
            /// <summary>
            /// These values are static readonly, not const, so the DrawingName constructor makes
            /// them at run time. They can be stored and passed on, but they cannot serve as a case
            /// label, an attribute argument or a default parameter value.
            /// </summary>
            public static readonly DrawingName Bin = new("games/ShakeThePattern/bin");
            /// <summary>
            /// Starts a family of nine, one name per flavour: blueberry, cherry, ice, kiwi, lemon,
            /// lime, orange, peach and strawberry. The same nine endings come back in the same
            /// order under blob, burp, knob, slush, splat and tank, which makes 7 times 9 = 63
            /// names. To match the others, a new flavour needs seven drawings, one in each family.
            /// </summary>
            public static readonly DrawingName BitsBlueberry = new("games/ShakeThePattern/bits-blueberry");
            public static readonly DrawingName BitsCherry = new("games/ShakeThePattern/bits-cherry");
            public static readonly DrawingName BitsIce = new("games/ShakeThePattern/bits-ice");
            public static readonly DrawingName BitsKiwi = new("games/ShakeThePattern/bits-kiwi");
            public static readonly DrawingName BitsLemon = new("games/ShakeThePattern/bits-lemon");
            public static readonly DrawingName BitsLime = new("games/ShakeThePattern/bits-lime");
            public static readonly DrawingName BitsOrange = new("games/ShakeThePattern/bits-orange");
            public static readonly DrawingName BitsPeach = new("games/ShakeThePattern/bits-peach");
            public static readonly DrawingName BitsStrawberry = new("games/ShakeThePattern/bits-strawberry");
            /// <summary>
            /// Nothing in these lines ties a flavour's names together: BlobLemon and BitsLemon are
            /// separate fields, with no array or lookup between them. Code that picks by flavour
            /// has to keep the same ending across the families itself, or it would pair a lemon
            /// blob with lime bits, and that compiles just as well.
            /// </summary>
            public static readonly DrawingName BlobBlueberry = new("games/ShakeThePattern/blob-blueberry");
            public static readonly DrawingName BlobCherry = new("games/ShakeThePattern/blob-cherry");
            public static readonly DrawingName BlobIce = new("games/ShakeThePattern/blob-ice");
            public static readonly DrawingName BlobKiwi = new("games/ShakeThePattern/blob-kiwi");
            public static readonly DrawingName BlobLemon = new("games/ShakeThePattern/blob-lemon");
            public static readonly DrawingName BlobLime = new("games/ShakeThePattern/blob-lime");
            public static readonly DrawingName BlobOrange = new("games/ShakeThePattern/blob-orange");
            public static readonly DrawingName BlobPeach = new("games/ShakeThePattern/blob-peach");
            public static readonly DrawingName BlobStrawberry = new("games/ShakeThePattern/blob-strawberry");
            /// <summary>
            /// The family comes first in the name and the flavour second, so sorting keeps a family
            /// together and spreads a flavour out. Kiwi, for example, is the fourth entry of each
            /// family, here BurpKiwi. A table by flavour that follows this order can be checked
            /// against any of the seven.
            /// </summary>
            public static readonly DrawingName BurpBlueberry = new("games/ShakeThePattern/burp-blueberry");
            public static readonly DrawingName BurpCherry = new("games/ShakeThePattern/burp-cherry");
            public static readonly DrawingName BurpIce = new("games/ShakeThePattern/burp-ice");
            public static readonly DrawingName BurpKiwi = new("games/ShakeThePattern/burp-kiwi");
            public static readonly DrawingName BurpLemon = new("games/ShakeThePattern/burp-lemon");
            public static readonly DrawingName BurpLime = new("games/ShakeThePattern/burp-lime");
            public static readonly DrawingName BurpOrange = new("games/ShakeThePattern/burp-orange");
            public static readonly DrawingName BurpPeach = new("games/ShakeThePattern/burp-peach");
            public static readonly DrawingName BurpStrawberry = new("games/ShakeThePattern/burp-strawberry");
            /// <summary>
            /// Tracing has a MovingButterfly under its own folder. The two paths differ in folder
            /// and in ending, so neither name can stand in for the other.
            /// </summary>
            public static readonly DrawingName Butterfly = new("games/ShakeThePattern/butterfly");
            /// <summary>
            /// The circles come in three themes: disco, love and summer. The theme is the ending
            /// here but the beginning in DiscoBeam or LoveHeart, so a search for names that start
            /// with a theme misses its circle.
            /// </summary>
            public static readonly DrawingName CircleDisco = new("games/ShakeThePattern/circle-disco");
            public static readonly DrawingName CircleLove = new("games/ShakeThePattern/circle-love");
            public static readonly DrawingName CircleSummer = new("games/ShakeThePattern/circle-summer");
            public static readonly DrawingName Counter = new("games/ShakeThePattern/counter");
            /// <summary>
            /// TeethCleaning has a Cup too, with the path games/TeethCleaning/cup. Write the class
            /// name in front when using either one: with a using static for both classes, a bare
            /// Cup is ambiguous and does not compile.
            /// </summary>
            public static readonly DrawingName Cup = new("games/ShakeThePattern/cup");
            public static readonly DrawingName CupGlow = new("games/ShakeThePattern/cup-glow");
            public static readonly DrawingName DiscoBeam = new("games/ShakeThePattern/disco-beam");
            public static readonly DrawingName DiscoCoconut = new("games/ShakeThePattern/disco-coconut");
            public static readonly DrawingName DiscoPineapple = new("games/ShakeThePattern/disco-pineapple");
            public static readonly DrawingName DiscoSpeaker = new("games/ShakeThePattern/disco-speaker");
            public static readonly DrawingName Dispenser = new("games/ShakeThePattern/dispenser");
            /// <summary>
            /// Plum, rose and sunny are not among the nine flavours. The same three endings occur
            /// in Tracing as EntryPlum, EntryRose and EntrySunny, so code that loops over flavours
            /// must leave the flowers out.
            /// </summary>
            public static readonly DrawingName FlowerPlum = new("games/ShakeThePattern/flower-plum");
            public static readonly DrawingName FlowerRose = new("games/ShakeThePattern/flower-rose");
            public static readonly DrawingName FlowerSunny = new("games/ShakeThePattern/flower-sunny");
            public static readonly DrawingName KnobBlueberry = new("games/ShakeThePattern/knob-blueberry");
            public static readonly DrawingName KnobCherry = new("games/ShakeThePattern/knob-cherry");
            public static readonly DrawingName KnobIce = new("games/ShakeThePattern/knob-ice");
            public static readonly DrawingName KnobKiwi = new("games/ShakeThePattern/knob-kiwi");
            public static readonly DrawingName KnobLemon = new("games/ShakeThePattern/knob-lemon");
            public static readonly DrawingName KnobLime = new("games/ShakeThePattern/knob-lime");
            public static readonly DrawingName KnobOrange = new("games/ShakeThePattern/knob-orange");
            public static readonly DrawingName KnobPeach = new("games/ShakeThePattern/knob-peach");
            public static readonly DrawingName KnobStrawberry = new("games/ShakeThePattern/knob-strawberry");
            public static readonly DrawingName LeavesCorner = new("games/ShakeThePattern/leaves-corner");
            public static readonly DrawingName LoveHeart = new("games/ShakeThePattern/love-heart");
            public static readonly DrawingName Palm = new("games/ShakeThePattern/palm");
            public static readonly DrawingName Seam = new("games/ShakeThePattern/seam");
            /// <summary>
            /// Ice is one of the nine flavours here, so SlushIce is a sibling of SlushCherry and
            /// not a general drawing for all slush. No flavourless slush name exists in this list
            /// to fall back on.
            /// </summary>
            public static readonly DrawingName SlushBlueberry = new("games/ShakeThePattern/slush-blueberry");
            public static readonly DrawingName SlushCherry = new("games/ShakeThePattern/slush-cherry");
            public static readonly DrawingName SlushIce = new("games/ShakeThePattern/slush-ice");
            public static readonly DrawingName SlushKiwi = new("games/ShakeThePattern/slush-kiwi");
            public static readonly DrawingName SlushLemon = new("games/ShakeThePattern/slush-lemon");
            public static readonly DrawingName SlushLime = new("games/ShakeThePattern/slush-lime");
            public static readonly DrawingName SlushOrange = new("games/ShakeThePattern/slush-orange");
            public static readonly DrawingName SlushPeach = new("games/ShakeThePattern/slush-peach");
            public static readonly DrawingName SlushStrawberry = new("games/ShakeThePattern/slush-strawberry");
            /// <summary>
            /// Each flavour has just one splat name. Shared has numbered variants such as Foam1 to
            /// Foam3, but here two splats of the same flavour use the same name, and any difference
            /// between them has to come from the code that draws them.
            /// </summary>
            public static readonly DrawingName SplatBlueberry = new("games/ShakeThePattern/splat-blueberry");
            public static readonly DrawingName SplatCherry = new("games/ShakeThePattern/splat-cherry");
            public static readonly DrawingName SplatIce = new("games/ShakeThePattern/splat-ice");
            public static readonly DrawingName SplatKiwi = new("games/ShakeThePattern/splat-kiwi");
            public static readonly DrawingName SplatLemon = new("games/ShakeThePattern/splat-lemon");
            public static readonly DrawingName SplatLime = new("games/ShakeThePattern/splat-lime");
            public static readonly DrawingName SplatOrange = new("games/ShakeThePattern/splat-orange");
            public static readonly DrawingName SplatPeach = new("games/ShakeThePattern/splat-peach");
            public static readonly DrawingName SplatStrawberry = new("games/ShakeThePattern/splat-strawberry");
            public static readonly DrawingName Straw = new("games/ShakeThePattern/straw");
            public static readonly DrawingName Sun = new("games/ShakeThePattern/sun");
            public static readonly DrawingName TankBlueberry = new("games/ShakeThePattern/tank-blueberry");
            public static readonly DrawingName TankCherry = new("games/ShakeThePattern/tank-cherry");
            public static readonly DrawingName TankIce = new("games/ShakeThePattern/tank-ice");
            public static readonly DrawingName TankKiwi = new("games/ShakeThePattern/tank-kiwi");
            public static readonly DrawingName TankLemon = new("games/ShakeThePattern/tank-lemon");
            public static readonly DrawingName TankLime = new("games/ShakeThePattern/tank-lime");
            public static readonly DrawingName TankOrange = new("games/ShakeThePattern/tank-orange");
            public static readonly DrawingName TankPeach = new("games/ShakeThePattern/tank-peach");
            public static readonly DrawingName TankStrawberry = new("games/ShakeThePattern/tank-strawberry");
        }
    }
}
