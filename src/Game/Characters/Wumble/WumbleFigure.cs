using System.Xml.Linq;

namespace Wumbles.Characters;

/// <summary>The Wumble with all its skins, each named like its value of <see cref="WumbleSkins"/>.</summary>
public sealed class WumbleFigure
{
    public const string EarsOffSkin = "EarsOff";

    /// <summary>A Wumble looks where this bone is.</summary>
    public const string LookBone = "look";

    private readonly Figure figure = Figures.Get("wumble");

    public WumbleFigure()
    {
        var folder = Path.GetDirectoryName(figure.Picture)!;
        var body = new Lazy<XElement>(() => XElement.Load(figure.Picture));
        var pieces = new Lazy<XElement>(() => XElement.Load(Path.Combine(folder, "..", "characters", "wumble-looks.svg")));
        foreach (var look in WumbleLooks.All)
            figure.AddSkin(figure.MakeSkin(look.Skin.ToString(), () => new WumblePainter(body.Value, pieces.Value).Paint(look)));

        var earsOff = new Skin(EarsOffSkin);
        foreach (var ear in (string[])["ear-left", "ear-right"])
            earsOff.Set(figure.SlotIndex(ear), ear, null);
        figure.AddSkin(earsOff);
    }

    public static Figure Get() => Session.Current.Get<WumbleFigure>().figure;
}
