/*
 * Lays out the skins of one figure in a grid, each on a skeleton of its own with its name below,
 * and saves the page as a PNG. Run picks the skins, sizes the cells by how many there are, and
 * hands the skeletons to a Page. The page draws them at Save, so the session has to stay open
 * until then.
 */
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
        // A skin is shown if it has at least one drawn attachment and isn't the default one. Parts
        // of names match by case, and one match is enough.
        var skins = figure.Skins
            .Where(skin => skin.Entries.Any(entry => entry.Attachment is DrawnAttachment) && skin != figure.DefaultSkin)
            .Where(skin => args.Length == 2 || args[2..].Any(part => skin.Name.Contains(part))).ToArray();
        // Three skins give 8 / 3 = 2, so four columns with cells of 460 by 560. Five or more stay
        // at 1, and enlarged skins fit in a single row.
        var zoom = Math.Clamp(Columns / Math.Max(skins.Length, 1), 1, 3); // a few are shown larger
        var (columns, width, height) = (Columns / zoom, Width * zoom, Height * zoom);
        var page = new Page(columns * width, (skins.Length + columns - 1) / columns * height);
        for (var i = 0; i < skins.Length; i++)
        {
            var (left, top) = (i % columns * width, i / columns * height);
            var skeleton = new Skeleton(figure);
            skeleton.SetSkin(skins[i]);
            // Scales the figure to 217 of the cell's 280, with its foot 30 above the lower edge,
            // which leaves the name its room.
            page.Add(skeleton, new(left + width / 2, top + height - 30 * zoom), 217 * zoom / figure.Size.Y);
            page.Write(skins[i].Name, new(left + 40, top + height - 8));
        }
        page.Save(args[1]);
        return 0;
    }
}
