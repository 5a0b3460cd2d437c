/*
 * Holds the table of looks and picks groups of them for games. The named dyes are shared building
 * blocks for the table, which is built once when the class is initialised and isn't changed
 * afterwards. Deal shuffles a copy of the table, prefers looks whose furs are far enough apart,
 * and fills up with the others if more are asked for. Only the base colour of the fur counts in
 * that comparison; ears, marks and accents don't.
 */
using static Wumbles.Characters.WumbleColors;
using static Wumbles.Characters.WumbleSkins;

namespace Wumbles.Characters;

/// <summary>All Wumbles there are.</summary>
public static class WumbleLooks
{
    /// <summary>
    /// Some entries below spell out the same value, such as the accent of DeerFluff, and don't
    /// follow a change made here.
    /// </summary>
    private const string Cream = "#FFF1D6";

    /// <summary>
    /// The distance between two fur colours must be greater than this, not equal to it. A larger
    /// value lets fewer looks pass in Deal, so its filling up with similar furs begins at a smaller
    /// count.
    /// </summary>
    private const float OtherFur = 0.4f; // as far apart as violet and blue; four such can always be found

    /// <summary>
    /// The first value of each dye is the base, the second its shade. These fields have to stay
    /// above All: static initialisers run in the order of the text, and a dye placed below would
    /// still be empty when the table is built.
    /// </summary>
    private static readonly Dye tomato = new("#F2604F", "#D3433F");
    private static readonly Dye tangerine = new("#FF9A3C", "#E87722");
    private static readonly Dye sunny = new("#FFCB3D", "#F0A422");
    private static readonly Dye lemon = new("#FFE462", "#F3C233");
    /// <summary>
    /// NatureFluff repeats both of these values as its accent, so changing this dye alters
    /// CloverFluff's fur and TreeFluff's accent but not that one.
    /// </summary>
    private static readonly Dye leaf = new("#6FC05B", "#489C4F");
    private static readonly Dye lime = new("#A9D65C", "#7FB540");
    private static readonly Dye mint = new("#9BE0C0", "#66C29B");
    private static readonly Dye sky = new("#58B5F0", "#348DD3");
    private static readonly Dye ice = new("#BCE4FA", "#86C3EA");
    private static readonly Dye night = new("#5661B8", "#3C458F");
    private static readonly Dye plum = new("#8F70D9", "#6C50B8");
    private static readonly Dye lilac = new("#C9AEF4", "#A585DE");
    private static readonly Dye rose = new("#FF8FB0", "#E5688F");
    private static readonly Dye blossom = new("#FFC9D8", "#F59DB8");
    private static readonly Dye honey = new("#EDAA66", "#CF8346");
    private static readonly Dye cocoa = new("#A5694A", "#804A36");
    private static readonly Dye sand = new("#E3C29A", "#C49B6E");
    private static readonly Dye snow = new("#EAF1FF", "#BFCDEE");
    private static readonly Dye dusk = new("#6B5687", "#4D3B66");

    /// <summary>
    /// The arguments are the skin, the colours it counts as, the fur and the belly; what an entry
    /// leaves out keeps the defaults of WumbleLook, such as a white accent. Colours are joined as
    /// flags: Pink | Red is 4 + 64 = 68, so that look answers to either. A new entry takes part in
    /// Deal without further steps, and a fur close to an existing one makes the two compete for a
    /// place there.
    /// </summary>
    public static IReadOnlyList<WumbleLook> All { get; } =
    [
        new(BeeFluff, Yellow, sunny, "#FFF3C4") { Ears = "none", Top = "antennas", Back = "wings", Marks = "bands", Accent = new("#6B4232", "#4F2F26") },
        new(BowFluff, Pink, rose, Cream) { Top = "bow", Accent = tomato },
        new(BubbleFluff, Blue, sky, "#E6F6FF") { Mark = "bubble" },
        new(CandyFluff, Pink | Red, new("#FFF4F2", "#F3CFCF"), "#FFFFFF") { Ears = "droopy", Marks = "swirl", Accent = new("#FF7F8E", "#E55A70"), Paws = tomato },
        new(CloverFluff, Green, leaf, "#F0FAD0") { Mark = "clover", Pin = "clover", Accent = new("#D3F09A", "#A5CF66") },
        new(CookieFluff, Orange | Universal, honey, "#FFE7C4") { Ears = "round", Mark = "chip", Accent = new("#804A36", "#623427") },
        new(CottonCandy, Pink | Blue, blossom, "#FFFFFF") { Ears = "droopy", Marks = "sides", Accent = ice, Paws = ice },
        new(CupcakeFluff, Pink, honey, Cream) { Ears = "round", Top = "frosting", Accent = new("#FFD3E0", "#F59DB8"), Mark = "sprinkle" },
        new(DeerFluff, Orange | Universal, new("#D99A66", "#B77548"), Cream) { Ears = "leaf", Top = "antlers", Mark = "small-dot", Accent = new("#FFF1D6", "#EBCFA5"), Paws = cocoa },
        new(FairyFluff, Purple | Pink, lilac, "#FFF3FB") { Back = "fairy", Pin = "sparkle", Accent = lemon, Mark = "sparkle" },
        new(FireflyFluff, Yellow | Purple, dusk, "#FFF07A") { Ears = "none", Top = "antennas", Back = "wings", Accent = lemon },
        new(FireFox, Red | Orange, new("#F9713F", "#D94F2C"), Cream) { Ears = "tipped", Top = "flame", Accent = new("#7A3B3B", "#5B2A33"), Paws = new("#7A3B3B", "#5B2A33") },
        new(FireworkFluff, Blue | Universal, night, "#FFE9B8") { Mark = "burst", Pin = "burst", Accent = new("#FF8FB0", "#D8688F") },
        new(FlowerFluff, Green | Pink, mint, "#FFFBE8") { Mark = "flower", Pin = "flower", Accent = rose },
        new(FrostFluff, Blue, ice, "#FFFFFF") { Ears = "pointed", Mark = "snowflake", Accent = new("#FFFFFF", "#E3F4FF"), Paws = sky },
        new(GoldenSparkle, Yellow, new("#F9C13A", "#DD9520"), "#FFF3C4") { Mark = "sparkle", Pin = "sparkle", Accent = new("#FFF3B8", "#FFE07A") },
        new(LadyBug, Red, tomato, "#FFE3D0") { Ears = "none", Top = "antennas", Mark = "dot", Accent = new("#4B3350", "#35233C"), Paws = new("#4B3350", "#35233C") },
        new(LemonadeFluff, Yellow, lemon, "#FFFFFF") { Pin = "lemon", Mark = "bubble", Paws = lime },
        new(LightningFluff, Purple | Yellow, plum, "#FFF3C4") { Ears = "pointed", Mark = "bolt", Pin = "bolt", Accent = lemon },
        new(LynxFluff, Orange, sand, Cream) { Ears = "tipped", Mark = "small-dot", Accent = new("#8A6248", "#6A4836") },
        new(MidnightFluff, Blue | Purple, new("#3F4A94", "#2C356F"), "#C9D2FF") { Mark = "star", Pin = "moon", Accent = lemon },
        new(NatureFluff, Green, lime, "#FFFBDD") { Ears = "leaf", Top = "sprout", Mark = "leaf", Accent = new("#6FC05B", "#489C4F") },
        new(OrangeFluff, Orange, tangerine, "#FFE9B0") { Top = "stalk", Mark = "seed", Accent = new("#FFC27A", "#F39A4C") },
        new(PalmFluff, Green | Orange, new("#C98A5A", "#A5673D"), "#FFE7C4") { Top = "palm", Marks = "bands", Accent = new("#B57446", "#935630") },
        new(ParrotFluff, Red | Universal, tomato, "#FFE486") { Top = "crest", Ears = "none", Mark = "feather", Accent = new("#FF8E78", "#E8604F"), Paws = sky },
        new(PinkyHeart, Pink, new("#FF9CBF", "#EB6F9D"), "#FFF0F5") { Mark = "heart", Pin = "heart", Accent = new("#F2507A", "#CE3763") },
        new(PolarBear, Universal, snow, "#FFFFFF") { Ears = "round", Pin = "snowflake", Accent = sky },
        new(PrincessFluff, Pink | Purple, blossom, "#FFFFFF") { Top = "crown", Mark = "heart", Accent = new("#FFFFFF", "#FFE3EC") },
        new(SakuraFluff, Pink, new("#FFDCE6", "#F7B4C8"), "#FFFFFF") { Mark = "flower", Pin = "flower", Accent = new("#FF8FB0", "#E5688F"), SecondAccent = "#FFF1D6" },
        new(SpaceFluff, Purple | Blue, new("#5B4AA6", "#42347F"), "#D9CCFF") { Mark = "planet", Pin = "planet", Accent = new("#FF9A3C", "#E87722"), SecondAccent = "#FFE486" },
        new(StarlightFluff, Purple | Yellow, new("#A9A0F0", "#847AD6"), "#FFFBE0") { Mark = "star", Pin = "star", Accent = lemon },
        new(StrawberryFluff, Red, new("#F5566A", "#D23A54"), "#FFE3E0") { Top = "calyx", Ears = "round", Mark = "seed", Accent = new("#FFE486", "#F7C25C") },
        new(SunnyBear, Yellow, new("#FFD54F", "#F2AC2C"), Cream) { Ears = "round", Pin = "sun", Accent = tangerine },
        new(TigerFluff, Orange, tangerine, Cream) { Ears = "round", Marks = "tiger", Accent = new("#7A4030", "#5E2F28") },
        new(TreeFluff, Green, cocoa, "#EFC79A") { Top = "foliage", Ears = "none", Mark = "leaf", Accent = leaf },
        new(BatFluff, Purple, dusk, "#D8C5EE") { Ears = "bat", Back = "bat", Accent = new("#57436F", "#3F2F54") },
        new(RbuFluff, Universal, tomato, "#FFFFFF") { Marks = "rainbow", Accent = tangerine, Paws = plum },
        new(SuperFluff, Blue | Red, sky, Cream) { Back = "cape", Accent = tomato, Pin = "star", Paws = tomato },
        new(UnicornFluff, Universal | Pink, new("#F9F4FF", "#D8CBF0"), "#FFE9F2") { Ears = "small", Top = "horn", Back = "mane", Mark = "sparkle", Accent = new("#B9A2F0", "#9A80DE"), Paws = rose },
    ];

    /// <summary>A company in which nobody can be mistaken for another.</summary>
    /// <param name="first">Who surely comes, if anybody.</param>
    public static IEnumerable<WumbleSkins> Deal(int count, WumbleSkins? first = null)
    {
        // ToList copies the table first, so shuffling can't disturb All. The sort is stable and
        // true ranks above false, so the wanted look moves to the front and the others keep their
        // shuffled order; with null nobody matches and nothing moves. The last ToList fixes one
        // order for both the loop and the Union below.
        var looks = All.ToList().Shuffled().OrderByDescending(look => look.Skin == first).ToList();
        List<WumbleLook> dealt = [];
        foreach (var look in looks)
        {
            // The first look passes, since TrueForAll holds for an empty list; that is how the
            // wanted one is sure of its place. LadyBug, ParrotFluff and RbuFluff share the tomato
            // fur, so their distance is 0 and only whichever comes first can be dealt.
            if (dealt.TrueForAll(other => Vector4.Distance(FurOf(look), FurOf(other)) > OtherFur))
                dealt.Add(look);
        }
        // Union yields the dealt looks first and then those passed over, without repeating any. If
        // six were dealt and eight are wanted, the last two come from the rest in shuffled order
        // and may resemble others. A count of zero or less gives nobody, and one beyond the table
        // gives the whole table. The query runs when enumerated, but over lists that no longer
        // change, so enumerating it twice gives the same company.
        return dealt.Union(looks).Take(count).Select(static look => look.Skin);
    }

    /// <summary>
    /// The shade is left out, so two looks that differ only in their shade count as the same fur.
    /// </summary>
    private static Vector4 FurOf(WumbleLook look) => Color.Hex(look.Fur.Base).ToVector();
}
