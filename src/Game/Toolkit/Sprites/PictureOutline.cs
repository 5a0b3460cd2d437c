using System.Collections.Concurrent;

namespace Utility;

/// <summary>What is seen of a picture. Reads pixels, so it is for setting up a game, not for playing it.</summary>
public static class PictureOutline
{
    private const int Corners = 32;
    private const byte Seen = 128;

    private sealed class Known
    {
        public readonly ConcurrentDictionary<Picture, Vector2[]> Outlines = new();
    }

    /// <returns>Corners around the middle of the picture, in shares of it.</returns>
    public static IReadOnlyList<Vector2> Of(Sprite sprite) => Session.Current.Get<Known>().Outlines.GetOrAdd(sprite.Picture, _ => Measure(Drawings.ReadPixels(sprite)));

    private static Vector2[] Measure(in PicturePixels pixels)
    {
        var corners = new Vector2[Corners];
        for (var y = 0; y < pixels.Height; y++)
        {
            for (var x = 0; x < pixels.Width; x++)
            {
                if (pixels.Bytes[4 * (y * pixels.Width + x) + 3] < Seen)
                    continue;
                var place = new Vector2((x + 0.5f) / pixels.Width - 0.5f, 0.5f - (y + 0.5f) / pixels.Height);
                ref var corner = ref corners[(int)((MathF.Atan2(place.Y, place.X) / MathF.Tau + 1) * Corners) % Corners];
                if (place.LengthSquared() > corner.LengthSquared())
                    corner = place;
            }
        }
        return corners;
    }
}
