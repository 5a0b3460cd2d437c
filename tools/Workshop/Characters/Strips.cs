using System.Globalization;
using System.Numerics;

namespace Wumbles.Workshop.Characters;

/// <summary>Shows clips as strips of frames: so a movement can be judged without playing it.</summary>
internal static class Strips
{
    private const int Frames = 12;
    private const int Cell = 150;
    private const int Title = 26;

    /// <param name="args">FIGURE OUT.png, then parts of the clips' names; all clips if there are none.</param>
    public static int Run(string[] args)
    {
        if (args.Length < 2)
        {
            Console.Error.WriteLine("strips FIGURE OUT.png [CLIP...]");
            return 1;
        }
        using var session = new Session(new() { ContentFolder = Path.GetFullPath("content") });
        var figure = Figures.Get(args[0]);
        var clips = figure.Clips.Where(clip => args.Length == 2 || args[2..].Any(part => clip.Name.Contains(part))).ToArray();
        var zoom = Cell / figure.Size.Y;
        var width = (int)(figure.Size.X * zoom * 1.25f);
        var row = (int)(Cell * 1.35f) + Title;
        var height = row * clips.Length;
        using var page = new Easel(width * Frames, height);
        for (var i = 0; i < clips.Length; i++)
        {
            var clip = clips[i];
            var floor = (i + 1) * row - 14;
            page.Line(floor);
            var events = string.Join(", ", clip.Events.Select(item => $"{item.Name} {item.Time}"));
            page.Write(string.Create(CultureInfo.InvariantCulture, $"{clip.Name}  {clip.Seconds}s{(clip.Loops ? " loop" : "")}  {events}"), new(8, i * row + 20), 16);
            for (var frame = 0; frame < Frames; frame++)
            {
                var foot = new Vector2((frame + 0.5f) * width, height - floor);
                page.Draw(Frame(figure, clip, clip.Seconds * frame / (clip.Loops ? Frames : Frames - 1), foot, zoom));
            }
        }
        page.Save(args[1]);
        return 0;
    }

    private static DrawList Frame(Figure figure, Clip clip, float time, Vector2 foot, float zoom)
    {
        var skeleton = new Skeleton(figure);
        skeleton.Tracks.Set(0, clip, clip.Loops).Time = time;
        skeleton.UpdatePose();
        return Portrait(skeleton, foot, zoom);
    }

    /// <summary>A figure that stands on a point of the page.</summary>
    public static DrawList Portrait(Skeleton skeleton, Vector2 foot, float zoom)
    {
        var sheets = skeleton.Skin.Entries.Select(entry => entry.Attachment).OfType<DrawnAttachment>().Select(drawn => drawn.Sheet);
        Task.WaitAll(sheets.Distinct().Select(sheet => sheet.Prepare(zoom)));
        var list = new DrawList();
        list.Clear(new(100_000));
        var origin = skeleton.Figure.Foot;
        var matrix = new Matrix3x2(zoom, 0, 0, -zoom, foot.X - origin.X * zoom, foot.Y + origin.Y * zoom);
        skeleton.Draw(list, matrix, zoom, Color.White);
        return list;
    }
}
