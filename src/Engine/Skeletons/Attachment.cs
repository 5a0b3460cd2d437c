using System.Numerics;

namespace Wumbles.Engine;

/// <summary>Something that a slot can show.</summary>
public abstract class Attachment
{
    /// <summary>Another picture in its place.</summary>
    public abstract Attachment With(Sprite sprite);

    /// <param name="matrix">From the drawing's units to those of the view.</param>
    internal abstract void Draw(DrawList list, in Matrix3x2 matrix, Color color, Material? material);

    /// <param name="scale">How much larger than its resting size the figure is shown.</param>
    internal abstract void ListPictures(PictureNeeds needs, float scale);

    // The drawing's y points down, the engine's up: the picture is turned over with it.
    private protected static void Draw(DrawList list, Picture picture, Rect uv, Vector2[]? outline, Rect area, in Matrix3x2 matrix, Color color, Material? material) =>
        list.Quad(picture, new(uv.X, uv.Top, uv.Width, -uv.Height), outline, area, matrix, color, Blend.Normal, material);
}

/// <summary>A group of a drawing.</summary>
public sealed class DrawnAttachment(Sheet sheet, int part) : Attachment
{
    public Sheet Sheet { get; } = sheet;

    public override Attachment With(Sprite sprite) =>
        throw new InvalidOperationException($"{Sheet.Picture.Name} can't hold {sprite.Picture.Name} here: only a {nameof(PlaceAttachment)} can.");

    internal override void ListPictures(PictureNeeds needs, float scale) => needs.Add(Sheet.Whole, scale);

    internal override void Draw(DrawList list, in Matrix3x2 matrix, Color color, Material? material)
    {
        var picture = Sheet.Picture;
        if (picture.State != PictureState.Ready)
        {
            // Asks for the whole sheet; where the part lies is only known once it is cut.
            list.Quad(picture, new(0, 0, 1, 1), new(default, default, picture.RestingSize.X, picture.RestingSize.Y), matrix, color);
            return;
        }
        var area = Sheet.AreaOf(part);
        if (area.Width > 0)
            Draw(list, picture, Sheet.UvOf(part), Sheet.OutlineOf(part), area, matrix, color, material);
    }
}

/// <summary>Room for a sprite, such as a hand that can hold something. Shows nothing while it is empty.</summary>
/// <param name="room">In the drawing's units. The sprite is made as large as fits and stands in its middle.</param>
public sealed class PlaceAttachment(Rect room, Sprite? sprite = null) : Attachment
{
    public Rect Room { get; } = room;

    public Sprite? Sprite { get; } = sprite;

    public override Attachment With(Sprite sprite) => new PlaceAttachment(Room, sprite);

    internal override void ListPictures(PictureNeeds needs, float scale)
    {
        if (Sprite != null)
            needs.Add(Sprite, scale * Fit(Sprite));
    }

    private float Fit(Sprite sprite) => MathF.Min(Room.Width / sprite.Size.X, Room.Height / sprite.Size.Y);

    internal override void Draw(DrawList list, in Matrix3x2 matrix, Color color, Material? material)
    {
        if (Sprite == null || Sprite.Size.X <= 0 || Sprite.Size.Y <= 0)
            return;
        Draw(list, Sprite.Picture, Sprite.Uv, Sprite.Uv.Size == Vector2.One ? Sprite.Picture.Outline : null, Rect.Around(Room.Center, Sprite.Size * Fit(Sprite)), matrix, color, material);
    }
}

/// <summary>The picture of an object, such as something that a child has made.</summary>
/// <param name="room">In the drawing's units. The picture is made as large as fits and stands in its middle.</param>
public sealed class SnapshotAttachment(Rect room, Snapshot picture) : Attachment
{
    public override Attachment With(Sprite sprite) => new PlaceAttachment(room, sprite);

    // All that is in it was seen already.
    internal override void ListPictures(PictureNeeds needs, float scale)
    {
    }

    internal override void Draw(DrawList list, in Matrix3x2 matrix, Color color, Material? material)
    {
        if (picture.Size.X <= 0 || picture.Size.Y <= 0)
            return;
        var fit = MathF.Min(room.Width / picture.Size.X, room.Height / picture.Size.Y);
        picture.Draw(list, Matrix3x2.CreateTranslation(-picture.Size / 2) * Matrix3x2.CreateScale(fit, -fit) * Matrix3x2.CreateTranslation(room.Center) * matrix, color);
    }
}
