using System.Buffers;
using Raylib_cs;

namespace Wumbles.Desktop;

/// <summary>
/// A large texture that holds many small pictures in rows. Things drawn from one atlas go to the graphics card in one
/// piece, which saves a software renderer half of its work.
/// </summary>
internal sealed unsafe class Atlas
{
    public const int Side = 1024;
    public const int MaxPicture = 512;

    /// <summary>Empty pixels around each picture, so that neighbours don't shine in at the edges.</summary>
    private const int Gap = 1;

    /// <summary>The upper left corner is white, for plain shapes.</summary>
    private const int WhiteSide = 4;

    private readonly SheetRows rows = new(Side, WhiteSide);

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

    public bool IsEmpty => rows.IsEmpty;

    public sealed record Slot(Atlas Atlas, SheetRows.Place Place)
    {
        public int X => Place.X;

        public int Y => Place.Y;
    }

    /// <returns>Null if there is no room.</returns>
    public Slot? Add(int width, int height) => rows.Take(width + 2 * Gap, height + 2 * Gap) is { } place ? new(this, place) : null;

    public void Remove(Slot slot) => rows.Free(slot.Place);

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
}
