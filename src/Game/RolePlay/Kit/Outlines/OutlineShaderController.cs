/*
 * Draws a widened copy of a sprite's quad with an outline material, from a node of its own beside
 * the source. Place, size, picture and colour strength are read from the source at each draw, so
 * the outline follows it without being moved.
 */
namespace Zudadezadar.Gameplay.Shared;

/// <summary>A soft edge around another picture, drawn behind it wherever that is.</summary>
public sealed class OutlineShaderController : Renderer
{
    public const float UsualWidth = 9;

    private SpriteRenderer source = null!;
    private float width;

    public override Rect Bounds => Rect.Everywhere;

    public static OutlineShaderController Add(SpriteRenderer source, float width = UsualWidth)
    {
        var node = source.Node.Parent!.Add($"Outline of {source.Node.Name}");
        // Taking the source's index puts it before the source among the siblings.
        node.Index = source.Node.Index;
        // Alpha 0 keeps it unseen until somebody raises it, as SpriteRendererOutlineCreator's
        // faders do.
        var outline = node.Add(new OutlineShaderController { source = source, width = width, Order = source.Order, Alpha = 0 });
        outline.OwnMaterial("Outline").Set("_OutlineWidth", width);
        return outline;
    }

    protected override void Draw(DrawList list)
    {
        if (Alpha <= 0 || !source.IsActiveAndEnabled || source.Sprite is not { } sprite)
            return;
        Material!.Set("_OutlineReferenceTexWidth", sprite.Size.X); // it may show another picture by now
        // Beyond the picture's edge, where the line runs.
        var (room, uv) = (2 * width / Sprite.PixelsPerUnit, sprite.Uv);
        // Quad and UVs must widen in the same ratio, or the picture would be stretched. With room
        // 0.5, a source 4 wide and a UV width of 1, share is 0.125 and the UV width becomes 1.25.
        var share = new Vector2(room) / source.Bounds.Size * uv.Size;
        list.Quad(sprite.Picture, new(uv.X - share.X, uv.Y - share.Y, uv.Width + 2 * share.X, uv.Height + 2 * share.Y), source.Bounds.Grow(room), source.Node.WorldMatrix, Color with { A = Alpha * source.Alpha }, Blend.Normal, Material);
    }
}
