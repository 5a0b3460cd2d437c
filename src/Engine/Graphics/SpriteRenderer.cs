using System.Numerics;

namespace Wumbles.Engine;

/// <summary>A sprite in the world.</summary>
public class SpriteRenderer : Renderer, IUsesPictures
{
    public Sprite? Sprite { get; set; }

    public Blend Blend { get; set; }

    public bool FlipX { get; set; }

    public bool FlipY { get; set; }

    /// <summary>World units; empty for the sprite's own size.</summary>
    public Vector2? Size { get; set; }

    public override Rect Bounds
    {
        get
        {
            if (Sprite == null)
                return default;
            var size = Size ?? Sprite.WorldSize;
            return new(-Sprite.Pivot.X * size.X, -Sprite.Pivot.Y * size.Y, size.X, size.Y);
        }
    }

    public virtual void ListPictures(PictureNeeds needs)
    {
        if (Sprite == null)
            return;
        var scale = Node.WorldScale * (Size is { } size ? size.X / Sprite.WorldSize.X : 1);
        var zoom = MathF.Max(MathF.Abs(scale.X), MathF.Abs(scale.Y));
        needs.Add(Sprite, zoom > 0.1f ? zoom : 1); // one that is about to pop in has no size yet
    }

    protected internal override void Draw(DrawList list)
    {
        if (Sprite == null)
            return;
        var uv = Sprite.Uv;
        if (FlipX)
            uv = new(uv.Right, uv.Y, -uv.Width, uv.Height);
        if (FlipY)
            uv = new(uv.X, uv.Top, uv.Width, -uv.Height);
        if (Blend != Blend.Keep)
        {
            list.Quad(Sprite.Picture, uv, Bounds, Node.WorldMatrix, Color, Blend, Material);
            return;
        }
        // What is to go lies around the shape, so the whole layer must be looked at.
        list.BeginLayer();
        list.Quad(Sprite.Picture, uv, Bounds, Node.WorldMatrix, Color, Blend.Normal, Material);
        list.EndLayer(1, Blend.Keep);
    }
}
