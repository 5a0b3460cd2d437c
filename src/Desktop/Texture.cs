using Raylib_cs;

namespace Wumbles.Desktop;

/// <summary>A picture's copy on the graphics card.</summary>
internal sealed unsafe class Texture : IDisposable
{
    private const int WrapS = 0x2802;
    private const int WrapT = 0x2803;
    private const int MinFilter = 0x2801;
    private const int MagFilter = 0x2800;
    private const int Linear = 0x2601;
    private const int ClampToEdge = 0x812F;

    public Texture(Picture picture)
    {
        Version = picture.Version;
        fixed (byte* pixels = picture.Pixels)
            Id = Rlgl.LoadTexture(pixels, picture.Width, picture.Height, PixelFormat.UncompressedR8G8B8A8, 1);
        Rlgl.TextureParameters(Id, WrapS, ClampToEdge);
        Rlgl.TextureParameters(Id, WrapT, ClampToEdge);
        Rlgl.TextureParameters(Id, MinFilter, Linear);
        Rlgl.TextureParameters(Id, MagFilter, Linear);
    }

    public uint Id { get; }

    /// <summary>The picture's version that this shows.</summary>
    public int Version { get; }

    public void Dispose() => Rlgl.UnloadTexture(Id);
}
