using Raylib_cs;

namespace Wumbles.Desktop;

/// <summary>A see-through sheet as large as the view, drawn on before it is laid over the picture.</summary>
internal sealed unsafe class Layer : IDisposable
{
    private int width;
    private int height;

    public uint Framebuffer { get; private set; }

    public uint Texture { get; private set; }

    /// <summary>The part that is in use, on the virtual screen.</summary>
    public Rect Area { get; set; }

    /// <summary>The part of what lies below that is being painted.</summary>
    public Rect PartBelow { get; set; }

    /// <returns>True if that has cleared it.</returns>
    public bool Fit(int width, int height)
    {
        if (this.width == width && this.height == height)
            return false;
        Dispose();
        (this.width, this.height) = (width, height);
        Texture = Rlgl.LoadTexture(null, width, height, PixelFormat.UncompressedR8G8B8A8, 1);
        Framebuffer = Rlgl.LoadFramebuffer();
        Rlgl.FramebufferAttach(Framebuffer, Texture, FramebufferAttachType.ColorChannel0, FramebufferAttachTextureType.Texture2D, 0);
        return true;
    }

    public void Dispose()
    {
        if (Framebuffer == 0)
            return;
        Rlgl.UnloadFramebuffer(Framebuffer);
        Rlgl.UnloadTexture(Texture);
    }
}
