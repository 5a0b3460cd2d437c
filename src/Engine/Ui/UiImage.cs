using System.Numerics;

namespace Wumbles.Engine;

/// <summary>Which part of an image shows while <see cref="UiImage.Fill"/> is less than 1.</summary>
public enum FillKind
{
    LeftToRight,
    RightToLeft,
    BottomToTop,
    TopToBottom,

    /// <summary>Like a clock's hand, from the top.</summary>
    Clockwise,
    AgainstTheClock,
}

/// <summary>A picture that fills its object's frame, or without one a plain box.</summary>
public class UiImage : Renderer, IPickable, IPreferredSize, IUsesPictures
{
    private Sprite? sprite;

    public Sprite? Sprite
    {
        get => sprite;
        set
        {
            if (sprite == value)
                return;
            sprite = value;
            if (Node?.Rect != null)
                Session.LayoutChanged();
        }
    }

    /// <summary>Shown as large as fits into the frame without being stretched.</summary>
    public bool KeepsProportions { get; set; }

    /// <summary>From 0, nothing, to 1, all.</summary>
    public float Fill { get; set; } = 1;

    public FillKind FillKind { get; set; }

    /// <summary>Corners of a plain box, in virtual pixels; at most half its size, which makes a pill or a disc.</summary>
    public float Radius { get; set; }

    public Blend Blend { get; set; }

    /// <summary>Off: fingers reach what lies behind.</summary>
    public bool CatchesTouches { get; set; } = true;

    public Vector2 PreferredSize => sprite?.Size ?? Node.Rect?.Size ?? default;

    /// <summary>The part of the frame that is painted on, in the object's own units.</summary>
    public override Rect Bounds
    {
        get
        {
            var frame = Node.Rect?.Local ?? default;
            if (!KeepsProportions || sprite is not { Size: { X: > 0, Y: > 0 } size })
                return frame;
            return Rect.Around(frame.Center, size * MathF.Min(frame.Width / size.X, frame.Height / size.Y));
        }
    }

    public virtual void ListPictures(PictureNeeds needs)
    {
        if (sprite == null)
            return;
        var size = Bounds.Size / sprite.Size;
        var zoom = Node.WorldScale; // zero for what pops up later
        var stretch = sprite.Border == default ? MathF.Max(size.X, size.Y) : 1;
        needs.Add(sprite, stretch * (MathF.Abs(zoom.X) > 0.1f ? MathF.Max(MathF.Abs(zoom.X), MathF.Abs(zoom.Y)) : 1));
    }

    public virtual bool IsUnder(Vector2 point) => Node.Rect is { } frame && frame.Contains(point);

    protected internal override void Draw(DrawList list)
    {
        if (Color.A > 0)
            DrawShape(list, Color, Blend);
    }

    /// <summary>The same shape in another way: to cut it out of something, for example.</summary>
    public void DrawShape(DrawList list, Color color, Blend blend)
    {
        if (blend == Blend.Keep)
        {
            // What is to go lies around the shape, so the whole layer must be looked at.
            list.BeginLayer();
            DrawShape(list, color, Blend.Normal);
            list.EndLayer(1, Blend.Keep);
            return;
        }
        if (Fill <= 0)
            return;
        var painter = new PatchPainter(list, Node.WorldMatrix, color, blend, Material, Bounds, Fill, FillKind);
        if (sprite != null)
            DrawSprite(painter, sprite);
        else if (Radius > 0)
            DrawBox(painter, list);
        else
            painter.Draw(null, new(0, 0, 1, 1), painter.Area);
    }

    private static void DrawSprite(PatchPainter painter, Sprite sprite)
    {
        var (area, uv, border) = (painter.Area, sprite.Uv, sprite.Border);
        if (border == default)
        {
            painter.Draw(sprite.Picture, uv, area);
            return;
        }
        // A frame too small for its edges shows smaller edges.
        var shrink = MathF.Min(1, MathF.Min(area.Width / MathF.Max(border.X + border.Z, 1), area.Height / MathF.Max(border.Y + border.W, 1)));
        var edges = border * shrink;
        var share = new Vector4(border.X / sprite.Size.X, border.Y / sprite.Size.Y, border.Z / sprite.Size.X, border.W / sprite.Size.Y);
        painter.DrawNine(sprite.Picture,
            [area.X, area.X + edges.X, area.Right - edges.Z, area.Right],
            [area.Y, area.Y + edges.Y, area.Top - edges.W, area.Top],
            [uv.X, uv.X + share.X * uv.Width, uv.Right - share.Z * uv.Width, uv.Right],
            [uv.Top, uv.Top - share.Y * uv.Height, uv.Y + share.W * uv.Height, uv.Y]);
    }

    private void DrawBox(PatchPainter painter, DrawList list)
    {
        var area = painter.Area;
        var radius = MathF.Min(Radius, MathF.Min(area.Width, area.Height) / 2);
        var zoom = MathF.Sqrt(MathF.Abs((Node.WorldMatrix * list.View).GetDeterminant())) * Session.Screen.PixelScale;
        var disc = Session.Get<InkAtlas>().Disc(radius * MathF.Max(zoom, 0.01f));
        // The picture has a clear edge around the disc; there the box's own edge becomes soft.
        var scale = radius / (disc.Area.Width / 2 - InkAtlas.Gap);
        var outer = InkAtlas.Gap * scale;
        var uv = disc.Uv;
        painter.DrawNine(disc.Picture,
            [area.X - outer, area.X + radius, area.Right - radius, area.Right + outer],
            [area.Y - outer, area.Y + radius, area.Top - radius, area.Top + outer],
            [uv.X, uv.Center.X, uv.Center.X, uv.Right],
            [uv.Top, uv.Center.Y, uv.Center.Y, uv.Y]);
    }
}
