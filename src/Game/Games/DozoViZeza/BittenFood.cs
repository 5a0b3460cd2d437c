namespace Activities.DozoViZeza;

/// <summary>What is left of a food after a bite. Slender ones lie far from the corner at which it begins: there it goes deeper.</summary>
public sealed class BittenFood(Sprite food, Sprite bite, float share) : IPictureSource
{
    private const int Steps = 24; // to the middle

    private static readonly (DrawingName Bite, float Share)[] bites =
        [(Art.Games.DozoViZeza.Bite1, 0.16f), (Art.Games.DozoViZeza.Bite2, 0.36f), (Art.Games.DozoViZeza.Bite3, 0.58f)];

    /// <summary>First whole, then after each bite.</summary>
    public static Sprite[] StagesOf(Sprite food) => [food, .. bites.Select(next => food with
    {
        Picture = new($"{food.Picture.Name} without {next.Bite}", food.Picture.Width, food.Picture.Height) { Source = new BittenFood(food, next.Bite, next.Share) },
    })];

    public PicturePixels Make(float scale)
    {
        var (whole, mask) = (food.Picture.Source!.Make(scale), bite.Picture.Source!.Make(scale));
        var wanted = share * Enumerable.Range(0, whole.Bytes.Length / 4).Sum(i => (long)whole.Bytes[4 * i + 3]);
        var left = (byte[])whole.Bytes.Clone();
        for (var step = 0; step <= Steps; step++)
        {
            if (Take(whole, mask, left, step * whole.Width / 2 / Steps) >= wanted)
                break;
        }
        return whole with { Bytes = left };
    }

    /// <param name="depth">How far the bite is moved from the upper right corner towards the middle.</param>
    /// <returns>How much is gone.</returns>
    private static long Take(PicturePixels whole, PicturePixels mask, byte[] left, int depth)
    {
        var gone = 0L;
        for (var y = 0; y < whole.Height; y++)
        {
            for (var x = 0; x < whole.Width; x++)
            {
                var at = 4 * (y * whole.Width + x);
                // The outermost pixels of a picture are always clear.
                var taken = mask.Bytes[4 * (Math.Max(y - depth, 1) * mask.Width + Math.Min(x + depth, mask.Width - 2)) + 3];
                for (var i = at; i < at + 4; i++)
                    left[i] = (byte)(whole.Bytes[i] * (255 - taken) / 255);
                gone += whole.Bytes[at + 3] - left[at + 3];
            }
        }
        return gone;
    }
}
