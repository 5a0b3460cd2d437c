using System.Numerics;

namespace Wumbles.Engine;

public enum PictureState
{
    /// <summary>Nobody asked for its pixels yet.</summary>
    Unloaded,
    Loading,
    Ready,
}

/// <summary>
/// Pixels for the graphics card. The size is known from the start, the pixels come when a worker has made them.
/// </summary>
public sealed class Picture(string name, int width, int height)
{
    public string Name { get; } = name;

    /// <summary>Makes the pixels on demand; none where <see cref="SetPixels(byte[], int, int, bool)"/> is called from outside.</summary>
    public IPictureSource? Source { get; init; }

    /// <summary>As it was given at the start, whatever number of pixels it is made with.</summary>
    public Vector2 RestingSize { get; } = new(width, height);

    /// <summary>Drawn in nine parts: a larger frame stretches the middle, which needs no more pixels for that.</summary>
    public bool IsSliced { get; init; }

    /// <summary>How many pixels a unit of the resting size was made with, as far as a source makes them.</summary>
    internal float Scale { get; set; }

    public int Width { get; private set; } = width;

    public int Height { get; private set; } = height;

    /// <summary>It stands in for a drawing that was not found.</summary>
    public bool IsMissing { get; init; }

    public PictureState State { get; private set; }

    /// <summary>Four bytes a pixel, red first, colours multiplied by their alpha, top row first.</summary>
    public byte[]? Pixels { get; private set; }

    /// <summary>Grows with every change of the pixels, so that the window knows when to send them again.</summary>
    public int Version { get; private set; }

    /// <summary>Without any see-through pixel it is drawn without blending, which is much cheaper for backgrounds.</summary>
    public bool IsOpaque { get; private set; }

    /// <summary>The part that has to be drawn, in shares of the picture from its upper left corner; all of it if there is none.</summary>
    internal Vector2[]? Outline { get; private set; }

    /// <summary>What the window remembers about it: its texture.</summary>
    public object? Texture { get; set; }

    public void MarkLoading() => State = PictureState.Loading;

    public void SetPixels(in PicturePixels pixels)
    {
        SetPixels(pixels.Bytes, pixels.Width, pixels.Height, pixels.IsOpaque);
        Outline = pixels.Outline;
    }

    public void SetPixels(byte[] pixels, int width, int height, bool isOpaque = false)
    {
        Outline = null;
        Pixels = pixels;
        Width = width;
        Height = height;
        IsOpaque = isOpaque;
        Version++;
        State = PictureState.Ready;
    }

    /// <summary>Lets go of the pixels where they can be made again.</summary>
    public void Unload()
    {
        if (Source == null || State != PictureState.Ready)
            return;
        State = PictureState.Unloaded;
        Pixels = null;
        Outline = null;
        Texture = null;
        Scale = 0;
    }

    /// <summary>The window has its own copy now.</summary>
    public void DropPixels() => Pixels = null;
}
