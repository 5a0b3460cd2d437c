using System.Buffers;
using Raylib_cs;

namespace Wumbles.Desktop;

/// <summary>
/// A large texture that holds many small pictures in rows. Things drawn from one atlas go to the graphics card in one
/// piece, which saves a software renderer half of its work.
/// </summary>
internal sealed unsafe class Atlas
{
    public const int Side = 2048;
    public const int MaxPicture = 512;

    /// <summary>Empty pixels around each picture, so that neighbours don't shine in at the edges.</summary>
    private const int Gap = 1;

    /// <summary>Rows come in steps of this height, so that freed places fit other pictures.</summary>
    private const int RowStep = 16;

    private readonly List<Row> rows = [];
    private int top = WhiteSide;

    /// <summary>The upper left corner is white, for plain shapes.</summary>
    private const int WhiteSide = 4;

    public Atlas()
    {
        Id = Textures.Make([], Side, Side);
        var active = Rlgl.GetActiveFramebuffer();
        var canvas = Rlgl.LoadFramebuffer();
        Rlgl.FramebufferAttach(canvas, Id, FramebufferAttachType.ColorChannel0, FramebufferAttachTextureType.Texture2D, 0);
        Rlgl.EnableFramebuffer(canvas);
        Rlgl.DisableScissorTest();
        Rlgl.ClearColor(0, 0, 0, 0);
        Rlgl.ClearScreenBuffers();
        Rlgl.EnableFramebuffer(active);
        Rlgl.UnloadFramebuffer(canvas);
        var white = stackalloc uint[WhiteSide * WhiteSide];
        new Span<uint>(white, WhiteSide * WhiteSide).Fill(uint.MaxValue);
        Rlgl.UpdateTexture(Id, 0, 0, WhiteSide, WhiteSide, PixelFormat.UncompressedR8G8B8A8, white);
    }

    public uint Id { get; }

    /// <summary>The middle of the white corner.</summary>
    public static Vector2 White => new(WhiteSide / 2f / Side);

    public sealed record Slot(Atlas Atlas, int Row, int X, int Y, int Width);

    /// <returns>Null if there is no room.</returns>
    public Slot? Add(int width, int height)
    {
        width += 2 * Gap;
        height = (height + 2 * Gap + RowStep - 1) / RowStep * RowStep;
        for (var i = 0; i < rows.Count; i++)
        {
            if (rows[i].Height == height && rows[i].Take(width) is { } x)
                return new(this, i, x, rows[i].Y, width);
        }
        if (top + height > Side)
            return null;
        rows.Add(new Row(top, height));
        top += height;
        return new(this, rows.Count - 1, rows[^1].Take(width)!.Value, rows[^1].Y, width);
    }

    public void Remove(Slot slot) => rows[slot.Row].Free(slot.X, slot.Width);

    public void Write(Slot slot, Picture picture)
    {
        var width = picture.Width + 2 * Gap;
        var height = picture.Height + 2 * Gap;
        var pixels = ArrayPool<byte>.Shared.Rent(width * height * 4);
        Array.Clear(pixels);
        for (var y = 0; y < picture.Height; y++)
            picture.Pixels.AsSpan(y * picture.Width * 4, picture.Width * 4).CopyTo(pixels.AsSpan(((y + Gap) * width + Gap) * 4));
        fixed (byte* start = pixels)
            Rlgl.UpdateTexture(Id, slot.X, slot.Y, width, height, PixelFormat.UncompressedR8G8B8A8, start);
        ArrayPool<byte>.Shared.Return(pixels);
    }

    public static Rect AreaOf(Slot slot, Picture picture) =>
        new((slot.X + Gap) / (float)Side, (slot.Y + Gap) / (float)Side, picture.Width / (float)Side, picture.Height / (float)Side);

    private sealed class Row(int y, int height)
    {
        private readonly List<(int X, int Width)> free = [(0, Side)];

        public int Y => y;

        public int Height => height;

        public int? Take(int width)
        {
            for (var i = 0; i < free.Count; i++)
            {
                var (x, room) = free[i];
                if (room < width)
                    continue;
                if (room == width)
                    free.RemoveAt(i);
                else
                    free[i] = (x + width, room - width);
                return x;
            }
            return null;
        }

        public void Free(int x, int width)
        {
            var i = free.FindIndex(gap => gap.X > x);
            i = i < 0 ? free.Count : i;
            free.Insert(i, (x, width));
            Join(i);
            Join(i - 1);
        }

        private void Join(int i)
        {
            if (i < 0 || i + 1 >= free.Count || free[i].X + free[i].Width != free[i + 1].X)
                return;
            free[i] = (free[i].X, free[i].Width + free[i + 1].Width);
            free.RemoveAt(i + 1);
        }
    }
}
