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
    private readonly ConcurrentDictionary<string, Lazy<SvgFile>> parsed = new();
    private readonly string folder = Path.Combine(Session.Current.Options.ContentFolder, "art");

    // A drawing that is cut into parts is large in memory: the next scene has others.
    public Drawings() => Session.Current.SceneUnloaded += _ => parsed.Clear();

    /// <param name="group">The id of a single group of the drawing; the sprite covers that group alone.</param>
    public Sprite Sprite(DrawingName name, string group = "") =>
        sprites.TryGetValue((name.Path, group), out var sprite) ? sprite : sprites.GetOrAdd((name.Path, group), Open(name.Path, group));

    public Sprite Sprite(string path, string group = "") => Sprite(new DrawingName(path), group);

    /// <summary>The top-level groups of a drawing, back to front.</summary>
    public IEnumerable<string> Groups(DrawingName name) => Parsed(name).TopGroups;

    /// <summary>One group, turning about its joint. Its <see cref="Wumbles.Engine.Sprite.Offset"/> is where that joint lies in the whole.</summary>
    public Sprite Part(DrawingName name, string group)
    {
        var part = Sprite(name, group);
        if (Parsed(name).Joint(group) is not { } joint || part.Picture.IsMissing)
            return part;
        var middle = Sprite(name).Size / 2;
        var place = new Vector2(joint.X - middle.X, middle.Y - joint.Y);
        return part with { Pivot = new Vector2(0.5f) + (place - part.Offset) / part.Size, Offset = place };
    }

    /// <summary>A background with all that it has to show beyond its edges.</summary>
    public Sprite Background(DrawingName name)
    {
        var whole = Sprite(name);
        if (whole.Picture.IsMissing)
            return whole;
        var bleed = Parsed(name).Bleed(whole.Size);
        return bleed == 0 ? whole : sprites.GetOrAdd((name.Path, "beyond its edges"), key =>
        {
            var area = new Rect(-bleed, 0, whole.Size.X + 2 * bleed, whole.Size.Y);
            var source = new SvgSource(folder, key.Path, () => Parsed(name).Within(area), new(0, 0, area.Width, area.Height));
            return new(new Picture($"{key.Path} {key.Group}", (int)area.Width, (int)area.Height) { Source = source }, area.Size);
        });
    }

    /// <summary>Whether a group is drawn with no opacity: the game shows it when it is time.</summary>
    public bool IsHidden(DrawingName name, string group) => Parsed(name).IsHidden(group);

    /// <summary>How far a layer of a background goes along with the camera, if the drawing says it.</summary>
    public float? Nearness(DrawingName name, string group) => Parsed(name).Nearness(group);

    private string FileOf(string path) => Path.Combine(folder, path + ".svg");

    // Lazy, as workers ask for many groups of one drawing at a time.
    private SvgFile Parsed(DrawingName name) => parsed.GetOrAdd(FileOf(name.Path), static file => new(() => new(file))).Value;

    /// <summary>Has pixels made before they are seen. Does nothing where there is no window.</summary>
    public void Preload(params IEnumerable<Sprite> sprites)
    {
        var session = Session.Current;
        if (!session.IsSeen)
            return;
        foreach (var sprite in sprites)
            session.Get<PictureLoader>().Load(new(sprite.Picture, session.Screen.PictureScale));
    }

    /// <summary>Makes a copy of the pixels now, on this thread; also without a window.</summary>
    /// <param name="scale">Pixels for a virtual one.</param>
    public static PicturePixels ReadPixels(Sprite sprite, float scale = 0.25f) =>
        sprite.Picture.Source?.Make(scale)
        ?? (sprite.Picture.Pixels is { } own ? new(own, sprite.Picture.Width, sprite.Picture.Height, sprite.Picture.IsOpaque)
            : throw new InvalidOperationException($"The pixels of '{sprite.Picture.Name}' are gone: keep them where they are made."));

    private Sprite Open(string path, string group)
    {
        var name = group.Length == 0 ? path : $"{path}#{group}";
        try
        {
            var (whole, slice) = SvgHead.Read(FileOf(path));
            var area = new Rect(0, 0, whole.X, whole.Y);
            if (group.Length > 0)
                area = Parsed(new DrawingName(path)).Bounds(group);
            var source = new SvgSource(folder, path, group.Length > 0 ? () => Parsed(new DrawingName(path)).Alone(group) : null, area);
            var border = Border(slice, area, whole);
            var picture = new Picture(name, (int)MathF.Ceiling(area.Width), (int)MathF.Ceiling(area.Height)) { Source = source, IsSliced = border != default };
            return new(picture, area.Size)
            {
                // The file counts from the top, the game from the bottom.
                Offset = new(area.Center.X - whole.X / 2, whole.Y / 2 - area.Center.Y),
                Border = border,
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
        var picture = new Picture(name, 1, 1) { IsMissing = true };
        picture.SetPixels([255, 190, 205, 255], 1, 1, isOpaque: true);
        return picture;
    }
}
