/*
 * Builds the skins of the "wumble" figure from two SVG documents and shares them through the
 * session. The constructor adds one skin per entry of WumbleLooks.All, then one that empties the
 * ear slots. Views from behind are made when first asked for and kept, but not added to the
 * figure.
 */
using System.Xml.Linq;

namespace Wumbles.Characters;

/// <summary>The Wumble with all its skins, each named like its value of <see cref="WumbleSkins"/>.</summary>
public sealed class WumbleFigure
{
    public const string EarsOffSkin = "EarsOff";

    /// <summary>A Wumble looks where this bone is.</summary>
    public const string LookBone = "look";

    private readonly Figure figure = Figures.Get("wumble");
    /// <summary>
    /// Parsed at the first use of Value, then kept for later skins.
    /// </summary>
    private readonly Lazy<XElement> body;
    private readonly Lazy<XElement> pieces;
    private readonly Dictionary<WumbleSkins, Skin> fromBehind = [];

    public WumbleFigure()
    {
        var folder = Path.GetDirectoryName(figure.Picture)!;
        body = new(() => XElement.Parse(PackedText.Read(figure.Picture)));
        pieces = new(() => XElement.Parse(PackedText.Read(Path.Combine(folder, "..", "characters", "wumble-looks.svg"))));
        foreach (var look in WumbleLooks.All)
            figure.AddSkin(MakeSkin(look, isFromBehind: false));

        // Null attachments for both ear slots: this skin takes away and draws nothing itself.
        var earsOff = new Skin(EarsOffSkin);
        foreach (var ear in (string[])["ear-left", "ear-right"])
            earsOff.Set(figure.SlotIndex(ear), ear, null);
        figure.AddSkin(earsOff);
    }

    public static Figure Get() => Session.Current.Get<WumbleFigure>().figure;

    /// <summary>For a Wumble that walks away.</summary>
    public static Skin FromBehind(WumbleSkins skin)
    {
        var wumble = Session.Current.Get<WumbleFigure>();
        // Painted once per skin. First throws if WumbleLooks.All has no look for it.
        if (!wumble.fromBehind.TryGetValue(skin, out var made))
            wumble.fromBehind[skin] = made = wumble.MakeSkin(WumbleLooks.All.First(look => look.Skin == skin), isFromBehind: true);
        return made;
    }

    /// <summary>For a look that a Wumble puts on later.</summary>
    public static void ListPictures(PictureNeeds needs, SkeletonRenderer wumble, Skin later)
    {
        // Takes the sheet of the first drawn attachment to stand for the whole skin. The skin
        // needs at least one, or First throws; the ears-off skin has none.
        var sheet = later.Entries.Select(static entry => entry.Attachment).OfType<DrawnAttachment>().First().Sheet.Picture;
        needs.Add(new(sheet, sheet.RestingSize), wumble.DrawingToLocal.M11 * Sprite.PixelsPerUnit);
    }

    private Skin MakeSkin(WumbleLook look, bool isFromBehind) =>
        figure.MakeSkin(isFromBehind ? $"{look.Skin} from behind" : look.Skin.ToString(), () => new WumblePainter(body.Value, pieces.Value).Paint(look, isFromBehind));
}
