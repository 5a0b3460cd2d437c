namespace Zudadezadar.Gameplay.Shared;

/// <summary>Shows a photo, its middle where the object is. It is taken by a <see cref="Snapshot"/>.</summary>
public class ObjectToRawImageSetter : Renderer
{
    public Snapshot? ObjectToSet { get; set; }

    /// <summary>Times the size that things had when they were photographed.</summary>
    public float Size { get; init; } = 1;

    public override Rect Bounds => Rect.Around(default, (ObjectToSet?.Size ?? default) * Size / Sprite.PixelsPerUnit);

    protected override void Draw(DrawList list)
    {
        if (ObjectToSet is not { } photo)
            return;
        var matrix = Matrix3x2.CreateTranslation(-photo.Size / 2) * Matrix3x2.CreateScale(Size / Sprite.PixelsPerUnit) * Node.WorldMatrix;
        if (Alpha >= 1)
        {
            photo.Draw(list, matrix, Color);
            return;
        }
        // As one picture, or what lies behind its things would show through them.
        list.BeginLayer();
        photo.Draw(list, matrix, Color.WithAlpha(1));
        list.EndLayer(Alpha);
    }
}
