using System.Runtime.InteropServices;
using SkiaSharp;

namespace Wumbles.Engine;

/// <summary>A white shape on a shared picture.</summary>
/// <param name="Area">In its pixels; a letter's origin, or a disc's middle, is (0, 0), y up.</param>
internal readonly record struct Ink(Picture? Picture, Rect Uv, Rect Area);

/// <summary>
/// Letters and round corners, drawn once in the size at which they are seen and then coloured as needed. Only drawing
/// asks for them, so a game without a window never makes any.
/// </summary>
internal sealed class InkAtlas : IDisposable
{
    private const int PageSize = 494; // a window lays four of them onto one of its own
    private const int MostPages = 24;
    private const int SizeSteps = 4; // a pixel: finer differences can't be seen
    private const int LargestDisc = 245; // in radius; a larger one is stretched

    /// <summary>Clear pixels around each shape.</summary>
    public const int Gap = 1;

    private readonly Letters letters = Session.Current.Get<Letters>();
    private readonly Dictionary<Key, Ink> inks = [];
    private readonly List<Page> pages = [];
    private int current;

    public InkAtlas() => Session.Current.SceneUnloaded += _ => Clear(); // the next scene has other sizes

    /// <param name="pixels">Pixels to the em.</param>
    /// <param name="pen">Width of the pen in thousandths of the em.</param>
    public Ink Letter(int sign, float pixels, float pen)
    {
        var key = new Key(sign, (int)MathF.Round(pixels * SizeSteps), (int)MathF.Round(pen));
        return inks.TryGetValue(key, out var ink) ? ink : Write(key, pen);
    }

    private Ink Write(Key key, float pen)
    {
        var shape = letters.ShapeOf(key.Sign);
        if (shape.Path.IsEmpty)
            return inks[key] = default;
        var scale = key.Size / (float)SizeSteps / Letters.UnitsPerEm;
        var width = shape.IsFilled ? MathF.Max(0, pen - Letters.PenWidth) : pen;
        using var paint = new SKPaint
        {
            IsAntialias = true,
            Color = SKColors.White,
            Style = !shape.IsFilled ? SKPaintStyle.Stroke : width > 0 ? SKPaintStyle.StrokeAndFill : SKPaintStyle.Fill,
            StrokeWidth = width,
            StrokeCap = SKStrokeCap.Round,
            StrokeJoin = SKStrokeJoin.Round,
        };
        var box = shape.Path.TightBounds;
        box.Inflate(width / 2, width / 2);
        return Add(key, new(box.Left * scale, box.Top * scale, box.Right * scale, box.Bottom * scale), canvas =>
        {
            canvas.Scale(scale);
            canvas.DrawPath(shape.Path, paint);
        });
    }

    /// <summary>A disc: its quarters are the corners of a box.</summary>
    public Ink Disc(float radius)
    {
        var key = new Key(-1, Math.Clamp((int)MathF.Round(radius * SizeSteps), 1, LargestDisc * SizeSteps), 0);
        return inks.TryGetValue(key, out var ink) ? ink : DrawDisc(key);
    }

    private Ink DrawDisc(Key key)
    {
        var size = key.Size / (float)SizeSteps;
        return Add(key, new(-size, -size, size, size), canvas =>
        {
            using var paint = new SKPaint { IsAntialias = true, Color = SKColors.White };
            canvas.DrawCircle(0, 0, size, paint);
        });
    }

    private Ink Add(Key key, SKRect box, Action<SKCanvas> draw)
    {
        var left = (int)MathF.Floor(box.Left) - Gap;
        var top = (int)MathF.Floor(box.Top) - Gap;
        var width = Math.Min(PageSize, (int)MathF.Ceiling(box.Right) + Gap - left);
        var height = Math.Min(PageSize, (int)MathF.Ceiling(box.Bottom) + Gap - top);
        var (x, y) = FindRoom(width, height);
        var page = pages[current];
        page.Draw(canvas =>
        {
            canvas.ClipRect(new(x, y, x + width, y + height));
            canvas.Translate(x - left, y - top);
            draw(canvas);
        });
        const float Share = 1f / PageSize;
        return inks[key] = new(page.Picture, new(x * Share, y * Share, width * Share, height * Share), new(left, -(top + height), width, height));
    }

    private (int X, int Y) FindRoom(int width, int height)
    {
        if (pages.Count == 0)
            pages.Add(new());
        if (pages[current].FindRoom(width, height) is { } room)
            return room;
        // A full page stays as it is for what shows it now, and is wiped when all others are full too.
        current = (current + 1) % MostPages;
        if (current == pages.Count)
            pages.Add(new());
        else
            Wipe(pages[current]);
        return pages[current].FindRoom(width, height)!.Value;
    }

    private void Wipe(Page page)
    {
        foreach (var (key, ink) in inks)
        {
            if (ink.Picture == page.Picture)
                inks.Remove(key);
        }
        page.Wipe();
    }

    private void Clear()
    {
        Dispose();
        pages.Clear();
        inks.Clear();
        current = 0;
    }

    public void Dispose()
    {
        foreach (var page in pages)
            page.Dispose();
    }

    private readonly record struct Key(int Sign, int Size, int Pen);

    /// <summary>Filled in rows, like a sheet of stickers.</summary>
    private sealed class Page : IDisposable
    {
        private readonly byte[] pixels = GC.AllocateArray<byte>(PageSize * PageSize * 4, pinned: true);
        private readonly SKSurface surface;
        private int x;
        private int y;
        private int rowHeight;

        public Page()
        {
            surface = SKSurface.Create(new SKImageInfo(PageSize, PageSize, SKColorType.Rgba8888, SKAlphaType.Premul), Marshal.UnsafeAddrOfPinnedArrayElement(pixels, 0));
        }

        public Picture Picture { get; } = new("letters", PageSize, PageSize);

        public (int X, int Y)? FindRoom(int width, int height)
        {
            if (x + width > PageSize)
            {
                y += rowHeight;
                x = rowHeight = 0;
            }
            if (y + height > PageSize)
                return null;
            var room = (x, y);
            x += width;
            rowHeight = Math.Max(rowHeight, height);
            return room;
        }

        public void Draw(Action<SKCanvas> draw)
        {
            var canvas = surface.Canvas;
            canvas.Save();
            draw(canvas);
            canvas.Restore();
            surface.Flush();
            Picture.SetPixels(pixels, PageSize, PageSize);
        }

        public void Wipe()
        {
            x = y = rowHeight = 0;
            surface.Canvas.Clear();
        }

        public void Dispose() => surface.Dispose();
    }
}
