using Raylib_cs;

namespace Wumbles.Desktop;

/// <summary>A picture's copy on the graphics card: a texture of its own, or a place on a shared atlas.</summary>
internal sealed class Texture(uint id, Atlas.Slot? slot, Rect area, TextureStore store) : IDisposable
{
    public uint Id { get; } = id;

    /// <summary>Its place on the atlas.</summary>
    public Atlas.Slot? Slot { get; } = slot;

    /// <summary>Which part of the texture shows the picture, in shares of it.</summary>
    public Rect Area { get; } = area;

    public required int Width { get; init; }

    public required int Height { get; init; }

    /// <summary>The picture's version that this shows.</summary>
    public int Version { get; set; }

    /// <summary>The last scene that had a use for it, counted from the start.</summary>
    public int Scene { get; set; }

    /// <summary>Its memory is not the collector's, which may not run for minutes: so let go as soon as it is known.</summary>
    public void Dispose()
    {
        store.Free(Id, Slot);
        GC.SuppressFinalize(this);
    }

    /// <summary>Pictures are simply dropped by the game; what they held here is freed by the store, on the right thread.</summary>
    ~Texture() => store.Free(Id, Slot);
}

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

    public static void Update(uint id, ReadOnlySpan<byte> pixels, int width, int height)
    {
        fixed (byte* start = pixels)
            Rlgl.UpdateTexture(id, 0, 0, width, height, PixelFormat.UncompressedR8G8B8A8, start);
    }
}
