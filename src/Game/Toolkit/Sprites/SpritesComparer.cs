using System.Collections.Concurrent;

namespace Utility;

/// <summary>Finds pictures of a colour. Reads pixels, so it is for setting up a game, not for playing it.</summary>
public static class SpritesComparer
{
    private const float AlphaIgnore = 0.1f;

    private sealed class Known
    {
        public readonly ConcurrentDictionary<Picture, Lazy<Color>> Dominant = new();
    }

    /// <summary>Has worker threads look at pictures whose colours will be asked for soon.</summary>
    public static void Prepare(IEnumerable<Sprite> sprites)
    {
        foreach (var sprite in sprites)
        {
            var color = DominantColor(sprite);
            Task.Run(() => color.Value); // one that fails does so again, and is reported, where it is asked for
        }
    }

    /// <summary>Over the whole rectangle: see-through parts darken it.</summary>
    public static Color CalculateAverageColor(Sprite sprite) => Mean(Drawings.ReadPixels(sprite), 0, overAll: true);

    /// <summary>The mean of what is seen; black where nothing is.</summary>
    public static Color CalculateDominantColor(Sprite sprite) => DominantColor(sprite).Value;

    private static Lazy<Color> DominantColor(Sprite sprite) => Session.Current.Get<Known>().Dominant.GetOrAdd(
        sprite.Picture, _ => new(() => Mean(Drawings.ReadPixels(sprite), AlphaIgnore, overAll: false)));

    /// <returns>1 for the same colour, 0 for black and white.</returns>
    public static float CalculateColorSimilarity(Color color1, Color color2)
    {
        var distance = new Vector3(color1.R - color2.R, color1.G - color2.G, color1.B - color2.B).Length();
        return 1 - MathF.Min(distance / MathF.Sqrt(3), 1);
    }

    public static List<Sprite> GetSimilarSpritesByColor(Color targetColor, IEnumerable<Sprite?> sprites, float similarityThreshold) =>
        [.. sprites.OfType<Sprite>().Where(sprite => CalculateColorSimilarity(targetColor, CalculateDominantColor(sprite)) >= similarityThreshold)];

    internal static Color Mean(in PicturePixels pixels, float ignoredAlpha, bool overAll)
    {
        var sum = Vector3.Zero;
        var count = 0;
        var bytes = pixels.Bytes;
        for (var i = 0; i < bytes.Length; i += 4)
        {
            if (bytes[i + 3] <= ignoredAlpha * 255)
                continue;
            sum += new Vector3(bytes[i], bytes[i + 1], bytes[i + 2]) / bytes[i + 3]; // colours are multiplied by their alpha
            count++;
        }
        if (overAll)
            count = bytes.Length / 4;
        return count == 0 ? Color.Black : new(sum.X / count, sum.Y / count, sum.Z / count);
    }
}
