namespace Zudadezadar.Gameplay.Shared;

/// <summary>Repeats its picture over its size, from the lower left, and cuts it off at the edges: fences, ropes, ladders.</summary>
public sealed class TiledSpriteRenderer : SpriteRenderer
{
    protected override void Draw(DrawList list)
    {
        if (Sprite == null)
            return;
        var (area, tile) = (Bounds, Sprite.WorldSize);
        for (var y = 0f; y < area.Height; y += tile.Y)
        {
            for (var x = 0f; x < area.Width; x += tile.X)
            {
                var piece = Vector2.Min(tile, area.Size - new Vector2(x, y));
                var seen = piece / tile * Sprite.Uv.Size;
                list.Quad(Sprite.Picture, new(Sprite.Uv.X, Sprite.Uv.Top - seen.Y, seen.X, seen.Y), new(area.X + x, area.Y + y, piece.X, piece.Y), Node.WorldMatrix, Color, Blend, Material);
            }
        }
    }
}
