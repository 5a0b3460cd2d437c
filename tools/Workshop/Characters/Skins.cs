using Wumbles.Characters;

namespace Wumbles.Workshop.Characters;

/// <summary>Shows all looks of a figure on one page.</summary>
internal static class Skins
{
    private const int Columns = 8;
    private const int Width = 230;
    private const int Height = 280;

    /// <param name="args">FIGURE OUT.png, then parts of the skins' names; all if there are none.</param>
    public static int Run(string[] args)
    {
        if (args.Length < 2)
        {
            Console.Error.WriteLine("skins FIGURE OUT.png [SKIN...]");
            return 1;
        }
        using var session = new Session(new() { ContentFolder = Path.Combine(Project.Root, "content") });
        var figure = args[0] == "wumble" ? WumbleFigure.Get() : Figures.Get(args[0]);
        var skins = figure.Skins
            .Where(skin => skin.Entries.Any(entry => entry.Attachment is DrawnAttachment) && skin != figure.DefaultSkin)
            .Where(skin => args.Length == 2 || args[2..].Any(part => skin.Name.Contains(part))).ToArray();
        var page = new Page(Columns * Width, (skins.Length + Columns - 1) / Columns * Height);
        for (var i = 0; i < skins.Length; i++)
        {
            var (left, top) = (i % Columns * Width, i / Columns * Height);
            var skeleton = new Skeleton(figure);
            skeleton.SetSkin(skins[i]);
            page.Add(skeleton, new(left + Width / 2, top + Height - 30), 217 / figure.Size.Y);
            page.Write(skins[i].Name, new(left + 40, top + Height - 8));
        }
        page.Save(args[1]);
        return 0;
    }
}
