using System.Numerics;

namespace Wumbles.Engine;

/// <summary>Makes a picture's pixels when they are wanted. Called by worker threads.</summary>
public interface IPictureSource
{
    /// <param name="scale">Pixels for one unit of the picture's size.</param>
    PicturePixels Make(float scale);
}

/// <summary>Four bytes a pixel, red first, colours multiplied by their alpha, top row first.</summary>
public readonly record struct PicturePixels(byte[] Bytes, int Width, int Height, bool IsOpaque)
{
    /// <inheritdoc cref="Picture.Outline"/>
    internal Vector2[]? Outline { get; init; }

    /// <summary>
    /// Looks whether anything shows through. Where a drawing runs into the edge, its outermost pixels are cleared: so
    /// the edge stays smooth when the picture turns.
    /// </summary>
    public static PicturePixels From(byte[] bytes, int width, int height)
    {
        var isOpaque = true;
        for (var i = 3; i < bytes.Length && isOpaque; i += 4)
            isOpaque = bytes[i] == 255;
        if (!isOpaque && width > 8 && height > 8)
        {
            var row = width * 4;
            Array.Clear(bytes, 0, row);
            Array.Clear(bytes, bytes.Length - row, row);
            for (var y = 1; y < height; y++)
                Array.Clear(bytes, y * row - 4, 8);
        }
        return new(bytes, width, height, isOpaque) { Outline = isOpaque ? null : Engine.Outline.Around(bytes, width, height) };
    }
}
