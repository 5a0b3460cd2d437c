using System.Numerics;

namespace Wumbles.Engine;

/// <summary>Several things in one slot, one over the other, such as a coat over a belly.</summary>
public sealed class StackedAttachment(params Attachment[] layers) : Attachment
{
    /// <summary>From behind to before.</summary>
    public IReadOnlyList<Attachment> Layers => layers;

    public override Attachment With(Sprite sprite) => new StackedAttachment([.. layers.SkipLast(1), layers[^1].With(sprite)]);

    internal override void ListPictures(PictureNeeds needs, float scale)
    {
        foreach (var layer in layers)
            layer.ListPictures(needs, scale);
    }

    internal override void Draw(DrawList list, in Matrix3x2 matrix, Color color, Material? material)
    {
        foreach (var layer in layers)
            layer.Draw(list, matrix, color, material);
    }
}
