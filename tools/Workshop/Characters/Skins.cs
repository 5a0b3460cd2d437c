using Wumbles.Characters;

namespace Wumbles.Workshop.Characters;

/// <summary>Shows all Wumbles on one page.</summary>
internal static class Skins
{
    private const int Columns = 8;
    private const int Width = 230;
    private const int Height = 280;

    /// <param name="args">OUT.png, then parts of the skins' names; all if there are none.</param>
    public static int Run(string[] args)
    {
        if (args.Length == 0)
        {
            Console.Error.WriteLine("skins OUT.png [SKIN...]");
            return 1;
        }
        using var session = new Session(new() { ContentFolder = Path.Combine(Project.Root, "content") });
        var figure = WumbleFigure.Get();
        var looks = WumbleLooks.All.Where(look => args.Length == 1 || args[1..].Any(part => look.Skin.ToString().Contains(part))).ToArray();
        var page = new Page(Columns * Width, (looks.Length + Columns - 1) / Columns * Height);
        for (var i = 0; i < looks.Length; i++)
        {
            var (left, top) = (i % Columns * Width, i / Columns * Height);
            var skeleton = new Skeleton(figure);
            skeleton.SetSkin(looks[i].Skin.ToString());
            page.Add(skeleton, new(left + Width / 2, top + Height - 30), 0.34f);
            page.Write(looks[i].Skin.ToString(), new(left + 40, top + Height - 8));
        }
        page.Save(args[0]);
        return 0;
    }
}
