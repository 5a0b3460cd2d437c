using Raylib_cs;
using SkiaSharp;

namespace Wumbles.Desktop;

/// <summary>Short ways to make textures.</summary>
internal static unsafe class Textures
{
    private const int WrapS = 0x2802;
    private const int WrapT = 0x2803;
    private const int MinFilter = 0x2801;
    private const int MagFilter = 0x2800;
    private const int Linear = 0x2601;
    private const int ClampToEdge = 0x812F;

    public static uint Make(ReadOnlySpan<byte> pixels, int width, int height)
    {
        uint id;
        fixed (byte* start = pixels)
            id = Rlgl.LoadTexture(start, width, height, PixelFormat.UncompressedR8G8B8A8, 1);
        Rlgl.TextureParameters(id, WrapS, ClampToEdge);
        Rlgl.TextureParameters(id, WrapT, ClampToEdge);
        Rlgl.TextureParameters(id, MinFilter, Linear);
        Rlgl.TextureParameters(id, MagFilter, Linear);
        return id;
    }

    /// <summary>What was drawn on the current framebuffer, from its lower left corner.</summary>
    public static SKBitmap Read(int width, int height)
    {
        var bitmap = new SKBitmap(new SKImageInfo(width, height, SKColorType.Rgba8888, SKAlphaType.Opaque));
        var pixels = Rlgl.ReadScreenPixels(width, height);
        new ReadOnlySpan<byte>(pixels, bitmap.ByteCount).CopyTo(bitmap.GetPixelSpan());
        Raylib.MemFree(pixels);
        return bitmap;
    }

    public static void Update(uint id, ReadOnlySpan<byte> pixels, int width, int height)
    {
        fixed (byte* start = pixels)
            Rlgl.UpdateTexture(id, 0, 0, width, height, PixelFormat.UncompressedR8G8B8A8, start);
    }
}
