using System.Numerics;

namespace Wumbles.Engine;

/// <summary>
/// Cuts off what nobody sees of a huge picture. Without a graphics card, a triangle whose corners lie far outside is bent
/// or missing for a moment.
/// </summary>
internal static class ClippedPolygon
{
    /// <summary>An outline has up to eight, and each side of the screen adds one, or two where rounding bends an edge.</summary>
    public const int MostCorners = 16;

    /// <param name="corners">Around a shape without dents; there is room for more.</param>
    /// <returns>How many there are now.</returns>
    public static int Clip(Span<Vertex> corners, int count, Rect seen)
    {
        Span<Vertex> kept = stackalloc Vertex[MostCorners];
        for (var side = 0; side < 4 && count > 0; side++)
        {
            var keptCount = 0;
            var before = corners[count - 1];
            var depthBefore = Depth(before.Position, side, seen);
            foreach (var corner in corners[..count])
            {
                var depth = Depth(corner.Position, side, seen);
                if (depth >= 0 != depthBefore >= 0)
                {
                    var share = depthBefore / (depthBefore - depth);
                    kept[keptCount++] = corner with { Position = Vector2.Lerp(before.Position, corner.Position, share), Uv = Vector2.Lerp(before.Uv, corner.Uv, share) };
                }
                if (depth >= 0)
                    kept[keptCount++] = corner;
                (before, depthBefore) = (corner, depth);
            }
            kept[..keptCount].CopyTo(corners);
            count = keptCount;
        }
        return count;
    }

    /// <summary>How far inside, seen from one side.</summary>
    private static float Depth(Vector2 place, int side, Rect seen) => side switch
    {
        0 => place.X - seen.X,
        1 => seen.Right - place.X,
        2 => place.Y - seen.Y,
        _ => seen.Top - place.Y,
    };
}
