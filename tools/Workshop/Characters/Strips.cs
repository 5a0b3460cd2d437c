/*
 * Shows each chosen clip of a figure as a row of twelve poses, spread evenly over its length, with
 * a floor line and a caption of its name, length and events. Run works out one cell size from the
 * figure's size, poses a skeleton for each frame and hands it to a Page, which draws everything at
 * Save.
 */
using System.Globalization;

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
        using var session = new Session(new() { ContentFolder = Path.Combine(Project.Root, "content") });
        var figure = Figures.Get(args[0]);
        var clips = figure.Clips.Where(clip => args.Length == 2 || args[2..].Any(part => clip.Name.Contains(part))).ToArray();
        // Brings the figure to 150 high. The cell is a quarter wider and the row about a third
        // higher than that, so movements have some room: a row is 202 + 26 = 228.
        var zoom = Cell / figure.Size.Y;
        var width = (int)(figure.Size.X * zoom * 1.25f);
        var row = (int)(Cell * 1.35f) + Title;
        var page = new Page(width * Frames, row * clips.Length);
        for (var i = 0; i < clips.Length; i++)
        {
            var clip = clips[i];
            var floor = (i + 1) * row - 14;
            page.Floor(floor);
            var events = string.Join(", ", clip.Events.Select(item => $"{item.Name} {item.Time}"));
            page.Write(string.Create(CultureInfo.InvariantCulture, $"{clip.Name}  {clip.Seconds}s{(clip.Loops ? " loop" : "")}  {events}"), new(8, i * row + 20));
            for (var frame = 0; frame < Frames; frame++)
            {
                // The page keeps the skeleton and draws it later, so each frame needs its own; a
                // shared one would show the last pose twelve times.
                var skeleton = new Skeleton(figure);
                // A loop's end is its start again, so it is left out: 1.2 seconds give steps of
                // 0.1 up to 1.1. A clip that doesn't loop is divided by 11, so its last frame
                // shows the very end. The time must be set before UpdatePose.
                skeleton.Tracks.Set(0, clip, clip.Loops).Time = clip.Seconds * frame / (clip.Loops ? Frames : Frames - 1);
                skeleton.UpdatePose();
                page.Add(skeleton, new((frame + 0.5f) * width, floor), zoom);
            }
        }
        page.Save(args[1]);
        return 0;
    }
}
