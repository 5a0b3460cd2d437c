using System.Collections.Concurrent;
using System.Numerics;

namespace Wumbles.Engine;

/// <summary>
/// The game's SVG drawings. Their sizes are known at once; their pixels are made by worker threads, and only where
/// there is a window to show them.
/// </summary>
public sealed class Drawings
{
    private readonly ConcurrentDictionary<(string Path, string Group), Sprite> sprites = new();
    private readonly string folder = Path.Combine(Session.Current.Options.ContentFolder, "art");

    /// <param name="group">The id of a single group of the drawing; the sprite covers that group alone.</param>
    public Sprite Sprite(DrawingName name, string group = "") =>
        sprites.TryGetValue((name.Path, group), out var sprite) ? sprite : sprites.GetOrAdd((name.Path, group), Open(name.Path, group));

    public Sprite Sprite(string path, string group = "") => Sprite(new DrawingName(path), group);

    private Sprite Open(string path, string group)
    {
        var name = group.Length == 0 ? path : $"{path}#{group}";
        var file = Path.Combine(folder, path + ".svg");
        try
        {
            var whole = SvgHead.ReadSize(file);
            var area = group.Length == 0 ? new Rect(0, 0, whole.X, whole.Y) : SvgGroup.Bounds(file, group);
            var source = new SvgSource(file, group, area, whole);
            return new(new Picture(name, (int)MathF.Ceiling(area.Width), (int)MathF.Ceiling(area.Height)) { Source = source }, area.Size)
            {
                // The file counts from the top, the game from the bottom.
                Offset = new(area.Center.X - whole.X / 2, whole.Y / 2 - area.Center.Y),
                Border = Border(SvgHead.ReadSlice(file), area, whole),
            };
        }
        catch (Exception exception) when (exception is IOException or FormatException or System.Xml.XmlException)
        {
            Log.Error($"The drawing '{name}' can't be shown: {exception.Message}");
            return new(Placeholder(name), new(100, 100));
        }
    }

    /// <summary>A group lies within the whole, so its own margins are smaller.</summary>
    private static Vector4 Border(float slice, Rect area, Vector2 whole) => slice == 0 ? default : Vector4.Max(Vector4.Zero, new(
        slice - area.X, slice - (whole.Y - area.Top), slice - (whole.X - area.Right), slice - area.Y));

    /// <summary>Soft pink, so that a gap is seen by those who build the game and frightens nobody else.</summary>
    private static Picture Placeholder(string name)
    {
        var picture = new Picture(name, 1, 1);
        picture.SetPixels([255, 190, 205, 255], 1, 1, isOpaque: true);
        return picture;
    }
}
