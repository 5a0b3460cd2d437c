using System.Numerics;

namespace Wumbles.Engine;

/// <summary>A part of a picture as it is shown in the game.</summary>
/// <param name="Picture">May still be loading; then nothing is drawn.</param>
/// <param name="Size">In virtual pixels at its resting size.</param>
public sealed record Sprite(Picture Picture, Vector2 Size)
{
    /// <summary>World units are a hundred virtual pixels.</summary>
    public const float PixelsPerUnit = 100;

    /// <summary>Which part of the picture, in shares of it from its upper left corner.</summary>
    public Rect Uv { get; init; } = new(0, 0, 1, 1);

    /// <summary>The point that lies on the object's own, from the lower left corner (0, 0) to the upper right (1, 1).</summary>
    public Vector2 Pivot { get; init; } = new(0.5f, 0.5f);

    /// <summary>Nine-slice margins in virtual pixels: left, bottom, right, top.</summary>
    public Vector4 Border { get; init; }

    /// <summary>For a part of a drawing: from the middle of the whole to the middle of the part, in virtual pixels, y up.</summary>
    public Vector2 Offset { get; init; }

    public Vector2 WorldSize => Size / PixelsPerUnit;

    public static implicit operator Sprite(DrawingName name) => Session.Current.Get<Drawings>().Sprite(name);
}
