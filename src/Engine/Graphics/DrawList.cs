using System.Numerics;
using System.Runtime.InteropServices;

namespace Wumbles.Engine;

/// <summary>A corner on the virtual screen, y up.</summary>
[StructLayout(LayoutKind.Sequential)]
public readonly record struct Vertex(Vector2 Position, Vector2 Uv, uint Color);

public enum DrawKind
{
    Triangles,

    /// <summary>What follows goes onto a see-through layer of its own.</summary>
    BeginLayer,

    /// <summary>The layer is drawn onto what lies below, as strong as the command's alpha.</summary>
    EndLayer,
}

public readonly record struct DrawCommand(
    DrawKind Kind, Picture? Picture, int PictureVersion, Material? Material, int MaterialVersion, Blend Blend, Rect Clip, int FirstIndex, int IndexCount, float Alpha);

/// <param name="Scale">Pixels for a unit of its resting size.</param>
public readonly record struct PictureWish(Picture Picture, float Scale);

/// <summary>
/// All that one picture of the game consists of, in order. The window plays to the graphics card what
/// differs from the one before.
/// </summary>
public sealed class DrawList
{
    /// <summary>Times its resting size. Beyond, a picture is stretched unless its scene announced it: such a zoom is soon over.</summary>
    private const float MostZoom = 3;

    /// <summary>Virtual pixels in a square. What is smaller is drawn as a rectangle: corners cost something too.</summary>
    private const float LeastOutlined = 80 * 80;

    private readonly List<Vertex> vertices = [];
    private readonly List<int> indices = [];
    private readonly List<DrawCommand> commands = [];
    private readonly List<PictureWish> wishes = [];
    private readonly Stack<Rect> clips = new();
    private readonly Stack<Color> tints = new();
    private Color tint = Color.White;
    private Rect clip;
    private int openLayers;
    private float pictureScale = 1;

    public ReadOnlySpan<Vertex> Vertices => CollectionsMarshal.AsSpan(vertices);

    public ReadOnlySpan<int> Indices => CollectionsMarshal.AsSpan(indices);

    public ReadOnlySpan<DrawCommand> Commands => CollectionsMarshal.AsSpan(commands);

    /// <summary>Pictures that have no pixels yet, or too few for the size they are shown at.</summary>
    public IReadOnlyList<PictureWish> Wishes => wishes;

    /// <summary>Window pixels for a virtual one.</summary>
    public float PixelScale
    {
        get;
        set => (field, pictureScale) = (value, VirtualScreen.PictureScaleAt(value));
    } = 1;

    /// <summary>The first thing covers all of it: the background need not be painted.</summary>
    public bool IsFilled { get; private set; }

    /// <summary>What shows where nothing is drawn.</summary>
    public Color Background { get; set; }

    /// <summary>The virtual screen, with what is seen around it.</summary>
    public Vector2 Size { get; private set; }

    public Rect Whole => new(0, 0, Size.X, Size.Y);

    /// <summary>From places on the virtual screen to those of this list.</summary>
    public Matrix3x2 ScreenView { get; private set; } = Matrix3x2.Identity;

    /// <summary>From the units in which things are drawn to those of this list.</summary>
    public Matrix3x2 View { get; set; } = Matrix3x2.Identity;

    /// <summary>The part of the virtual screen that is drawn on.</summary>
    public Rect Clip => clip;

    /// <param name="margin">Room around the virtual screen that is drawn on as well.</param>
    public void Clear(Vector2 screen, Vector2 margin = default)
    {
        vertices.Clear();
        indices.Clear();
        commands.Clear();
        wishes.Clear();
        clips.Clear();
        tints.Clear();
        tint = Color.White;
        openLayers = 0;
        IsFilled = false;
        Size = screen + 2 * margin;
        View = ScreenView = Matrix3x2.CreateTranslation(margin);
        clip = Whole;
    }

    /// <param name="area">On the virtual screen.</param>
    public void PushClip(Rect area)
    {
        clips.Push(clip);
        clip = clip.Intersect(area);
    }

    public void PopClip() => clip = clips.Pop();

    /// <summary>Colours and fades all that follows.</summary>
    public void PushTint(Color color)
    {
        tints.Push(tint);
        tint *= color;
    }

    public void PopTint() => tint = tints.Pop();

    public void BeginLayer()
    {
        openLayers++;
        commands.Add(new(DrawKind.BeginLayer, null, 0, null, 0, Blend.Normal, clip, indices.Count, 0, 1));
    }

    /// <param name="blend">
    /// <see cref="Blend.Keep"/> makes this layer a mask: what the one below holds stays only where this one is drawn on.
    /// </param>
    /// <param name="material">Shows the layer through a shader, as one picture.</param>
    public void EndLayer(float alpha = 1, Blend blend = Blend.Normal, Material? material = null)
    {
        openLayers--;
        commands.Add(new(DrawKind.EndLayer, null, 0, material, material?.Version ?? 0, blend, clip, indices.Count, 0, alpha));
    }

    /// <summary>How much is open. For <see cref="CloseDownTo"/>.</summary>
    internal (int Layers, int Clips, int Tints, Matrix3x2 View) Open => (openLayers, clips.Count, tints.Count, View);

    /// <summary>Ends what a thing has begun that failed halfway.</summary>
    internal void CloseDownTo((int Layers, int Clips, int Tints, Matrix3x2 View) before)
    {
        while (openLayers > before.Layers)
            EndLayer(0);
        while (clips.Count > before.Clips)
            PopClip();
        while (tints.Count > before.Tints)
            PopTint();
        View = before.View;
    }

    /// <summary>What closes the layer that this command begins: it tells how the whole layer is shown.</summary>
    public DrawCommand EndOfLayer(int begin)
    {
        var depth = 0;
        for (var i = begin; i < commands.Count; i++)
        {
            if (commands[i].Kind == DrawKind.BeginLayer)
                depth++;
            else if (commands[i].Kind == DrawKind.EndLayer && --depth == 0)
                return commands[i];
        }
        throw new InvalidOperationException("A layer was begun and never ended.");
    }

    /// <summary>A picture's part on a rectangle.</summary>
    /// <param name="matrix">From the rectangle's units to those of the view.</param>
    public void Quad(Picture? picture, Rect uv, Rect area, in Matrix3x2 matrix, Color color, Blend blend = Blend.Normal, Material? material = null) =>
        Quad(picture, uv, MathF.Abs(uv.Width) == 1 && MathF.Abs(uv.Height) == 1 ? picture?.Outline : null, area, matrix, color, blend, material);

    /// <param name="outline">What has to be drawn of the part, in shares of the picture.</param>
    internal void Quad(Picture? picture, Rect uv, Vector2[]? outline, Rect area, in Matrix3x2 matrix, Color color, Blend blend, Material? material)
    {
        var bytes = (color * tint).ToBytes();
        if (bytes >> 24 == 0)
            return;
        if (picture is { Source: not null })
            Wish(picture, area.Width / uv.Width, matrix);
        if (picture is { State: not PictureState.Ready })
            return;
        var toScreen = matrix * View;
        var place = area.Transform(toScreen);
        if (!place.Overlaps(clip))
            return;
        if (blend == Blend.Normal && material == null && bytes >> 24 == 255 && picture is null or { IsOpaque: true } && HidesAll(place, toScreen))
        {
            blend = Blend.Opaque;
            IsFilled = true;
            vertices.Clear();
            indices.Clear();
            commands.Clear();
        }
        Span<Vertex> corners = stackalloc Vertex[ClippedPolygon.MostCorners];
        var count = 0;
        if (outline != null && material == null && place.Width * place.Height >= LeastOutlined)
        {
            foreach (var point in outline)
            {
                var share = (point - uv.Min) / uv.Size;
                corners[count++] = new(Vector2.Transform(new(area.X + share.X * area.Width, area.Top - share.Y * area.Height), toScreen), point, bytes);
            }
        }
        else
        {
            corners[count++] = new(Vector2.Transform(area.Min, toScreen), new(uv.X, uv.Top), bytes);
            corners[count++] = new(Vector2.Transform(new(area.Right, area.Y), toScreen), new(uv.Right, uv.Top), bytes);
            corners[count++] = new(Vector2.Transform(area.Max, toScreen), new(uv.Right, uv.Y), bytes);
            corners[count++] = new(Vector2.Transform(new(area.X, area.Top), toScreen), new(uv.X, uv.Y), bytes);
        }
        if (place.Width > Size.X || place.Height > Size.Y)
            count = ClippedPolygon.Clip(corners, count, clip.Grow(1));
        Fan(picture, corners[..count], bytes, blend, material);
    }

    private void Fan(Picture? picture, ReadOnlySpan<Vertex> corners, uint bytes, Blend blend, Material? material)
    {
        if (corners.Length < 3)
            return;
        var first = Begin(picture, material, blend, (corners.Length - 2) * 3, bytes >> 24 == 255);
        vertices.AddRange(corners);
        for (var i = 2; i < corners.Length; i++)
        {
            indices.Add(first);
            indices.Add(first + i - 1);
            indices.Add(first + i);
        }
    }

    /// <summary>Any triangles; corners are in the matrix's units, their colours are multiplied with <paramref name="color"/>.</summary>
    public void Mesh(Picture? picture, ReadOnlySpan<Vertex> corners, ReadOnlySpan<int> triangles, in Matrix3x2 matrix, Color color, Blend blend = Blend.Normal, Material? material = null)
    {
        var all = color * tint;
        if (all.A <= 0)
            return;
        if (picture is { Source: not null, State: PictureState.Unloaded })
            wishes.Add(new(picture, pictureScale));
        if (picture is { State: not PictureState.Ready })
            return;
        var first = Begin(picture, material, blend, triangles.Length, false);
        var toScreen = matrix * View;
        foreach (var corner in corners)
        {
            var c = corner.Color;
            var own = new Color((c & 0xFF) / 255f, (c >> 8 & 0xFF) / 255f, (c >> 16 & 0xFF) / 255f, (c >> 24) / 255f);
            vertices.Add(new(Vector2.Transform(corner.Position, toScreen), corner.Uv, (own * all).ToBytes()));
        }
        foreach (var index in triangles)
            indices.Add(first + index);
    }

    private void Wish(Picture picture, float width, in Matrix3x2 matrix)
    {
        if (picture.State == PictureState.Loading)
            return;
        var size = new Vector2(matrix.M11, matrix.M12).Length() * new Vector2(View.M11, View.M12).Length();
        var stretch = picture.IsSliced ? 1 : MathF.Abs(width) / picture.RestingSize.X;
        var scale = MathF.Min(stretch * size, MostZoom) * pictureScale;
        if (picture.State == PictureState.Unloaded || scale > picture.Scale * 1.5f)
            wishes.Add(new(picture, scale));
    }

    /// <summary>An upright area over the whole screen: whatever was drawn before need not be.</summary>
    private bool HidesAll(Rect place, in Matrix3x2 toScreen) =>
        toScreen is { M12: 0, M21: 0 } && openLayers == 0 && clip.Size == Size && place.Grow(0.01f).Intersect(clip) == clip;

    /// <param name="isSolid">Its colour lets nothing through.</param>
    private int Begin(Picture? picture, Material? material, Blend blend, int count, bool isSolid)
    {
        var materialVersion = material?.ListPictures(wishes, pictureScale) ?? 0;
        if (blend == Blend.Normal && picture is { IsOpaque: true } && material == null && isSolid)
            blend = Blend.Opaque;
        var span = CollectionsMarshal.AsSpan(commands);
        if (span.Length > 0)
        {
            ref var last = ref span[^1];
            if (last.Kind == DrawKind.Triangles && last.Picture == picture && last.Material == material && last.Blend == blend && last.Clip == clip)
            {
                last = last with { IndexCount = last.IndexCount + count };
                return vertices.Count;
            }
        }
        commands.Add(new(DrawKind.Triangles, picture, picture?.Version ?? 0, material, materialVersion, blend, clip, indices.Count, count, 1));
        return vertices.Count;
    }
}
