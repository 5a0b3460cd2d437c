using System.Numerics;

namespace Wumbles.Engine;

/// <summary>Something that a slot can show.</summary>
public abstract class Attachment
{
    /// <summary>Another picture in its place.</summary>
    public abstract Attachment With(Sprite sprite);

    /// <param name="matrix">From the drawing's units to those of the view.</param>
    /// <param name="detail">Pixels of the window for one unit of the drawing.</param>
    internal abstract void Draw(DrawList list, in Matrix3x2 matrix, float detail, Color color, Material? material);

    // The drawing's y points down, the engine's up: the picture is turned over with it.
    private protected static void Draw(DrawList list, Picture picture, Rect uv, Rect area, in Matrix3x2 matrix, Color color, Material? material) =>
        list.Quad(picture, new(uv.X, uv.Top, uv.Width, -uv.Height), area, matrix, color, Blend.Normal, material);
}

/// <summary>A group of a drawing.</summary>
public sealed class DrawnAttachment(Sheet sheet, int part) : Attachment
{
    public Sheet Sheet { get; } = sheet;

    public override Attachment With(Sprite sprite) =>
        throw new InvalidOperationException($"{Sheet.Name} has no place for {sprite.Picture.Name} here: only a {nameof(PlaceAttachment)} can hold it.");

    internal override void Draw(DrawList list, in Matrix3x2 matrix, float detail, Color color, Material? material)
    {
        if (Sheet.At(detail) is not { } print)
            return;
        var area = print.Areas[part];
        if (area.Width > 0)
            Draw(list, print.Picture, print.Uvs[part], area, matrix, color, material);
    }
}

/// <summary>Room for a sprite, such as a hand that can hold something. Shows nothing while it is empty.</summary>
/// <param name="room">In the drawing's units. The sprite is made as large as fits and stands in its middle.</param>
public sealed class PlaceAttachment(Rect room, Sprite? sprite = null) : Attachment
{
    public Rect Room { get; } = room;

    public Sprite? Sprite { get; } = sprite;

    public override Attachment With(Sprite sprite) => new PlaceAttachment(Room, sprite);

    internal override void Draw(DrawList list, in Matrix3x2 matrix, float detail, Color color, Material? material)
    {
        if (Sprite == null || Sprite.Size.X <= 0 || Sprite.Size.Y <= 0)
            return;
        var fit = MathF.Min(Room.Width / Sprite.Size.X, Room.Height / Sprite.Size.Y);
        Draw(list, Sprite.Picture, Sprite.Uv, Rect.Around(Room.Center, Sprite.Size * fit), matrix, color, material);
    }
}
