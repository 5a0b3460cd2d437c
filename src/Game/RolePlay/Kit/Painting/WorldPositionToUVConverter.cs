namespace Zudadezadar.Gameplay.Shared;

/// <summary>Tells which point of a picture lies at a place in the world, whether the picture is flat or bent as a <see cref="Ribbon"/>.</summary>
public static class WorldPositionToUVConverter
{
    /// <param name="brushRadius">In shares of the picture's longer side.</param>
    /// <param name="spriteUV">In shares from the picture's upper left corner. What lies beside the picture has its place, too: a fast brush crosses it between two steps.</param>
    /// <param name="brushSize">In shares of width and height, so that the brush is round on an oblong picture, too.</param>
    /// <returns>False while the picture has no size, as before it grows.</returns>
    public static bool TryConvertWorldPositionToSpriteUV(Renderer renderer, Vector3 worldPosition, float brushRadius, out Vector2 spriteUV, out Vector2 brushSize)
    {
        var place = renderer.Node.ToLocal(worldPosition).XY();
        (spriteUV, var size) = renderer is Ribbon ribbon ? ribbon.Find(place) : Find((SpriteRenderer)renderer, place);
        size *= Vector2.Abs(renderer.Node.WorldScale.XY());
        brushSize = new Vector2(brushRadius * MathF.Max(size.X, size.Y)) / size;
        return size.X > 0 && size.Y > 0;
    }

    /// <summary>Which place in the world a point of a flat picture has.</summary>
    public static Vector3 ConvertSpriteUVToWorldPosition(SpriteRenderer renderer, Vector2 spriteUV)
    {
        var (area, share) = (renderer.Bounds, ApplySpriteFlip(renderer, spriteUV));
        return renderer.Node.ToWorld(new(area.X + share.X * area.Width, area.Top - share.Y * area.Height, 0));
    }

    private static (Vector2 Share, Vector2 Size) Find(SpriteRenderer renderer, Vector2 place)
    {
        var area = renderer.Bounds;
        return (ApplySpriteFlip(renderer, new((place.X - area.X) / area.Width, (area.Top - place.Y) / area.Height)), area.Size);
    }

    private static Vector2 ApplySpriteFlip(SpriteRenderer renderer, Vector2 spriteUV) =>
        new(renderer.FlipX ? 1 - spriteUV.X : spriteUV.X, renderer.FlipY ? 1 - spriteUV.Y : spriteUV.Y);
}
