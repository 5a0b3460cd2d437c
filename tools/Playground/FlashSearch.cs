using System.Runtime.InteropServices;
using SkiaSharp;

namespace Wumbles.Playground;

/// <summary>
/// Finds what is shown for one frame alone: there the picture differs from the one before and the one after, which are
/// alike. It misses what flashes close to something that moves.
/// </summary>
internal sealed class FlashSearch(Session session, Func<Session, float, SKBitmap> paint)
{
    private const float PictureHeight = 180;
    private const int Difference = 40; // of a pixel's colours, together
    private const int LeastSpots = 4;
    private const int Still = 12; // pixels on each side of a spot
    private const float SecondsAfterTouch = 0.1f; // what a finger pulls jumps

    private SKBitmap? before, middle;
    private bool wasFlash; // what goes on for some frames is found once

    /// <summary>Three pictures for each.</summary>
    public List<SKBitmap> Found { get; } = [];

    /// <summary>Game seconds.</summary>
    public List<double> Moments { get; } = [];

    /// <summary>To be called after each step.</summary>
    public void Look()
    {
        var now = paint(session, PictureHeight / session.Screen.WindowSize.Y);
        var isFlash = before != null && middle != null && now.ByteCount == before.ByteCount && session.Input.IdleSeconds > SecondsAfterTouch && IsFlash(before, middle, now);
        if (isFlash && !wasFlash)
        {
            Found.AddRange([before!.Copy(), middle!.Copy(), now.Copy()]);
            Moments.Add(session.Clock.UnscaledNow - Clock.StepSeconds);
        }
        before?.Dispose();
        (before, middle, wasFlash) = (middle, now, isFlash);
    }

    private static bool IsFlash(SKBitmap before, SKBitmap middle, SKBitmap after)
    {
        ReadOnlySpan<uint> a = Pixels(before), b = Pixels(middle), c = Pixels(after);
        if (a.SequenceEqual(b) || b.SequenceEqual(c))
            return false;
        var flashes = new bool[b.Length];
        var moves = new bool[b.Length];
        for (var i = 0; i < b.Length; i++)
        {
            moves[i] = Distance(a[i], c[i]) > Difference / 2;
            flashes[i] = !moves[i] && Distance(b[i], a[i]) > Difference && Distance(b[i], c[i]) > Difference;
        }
        var spots = 0;
        for (var y = Still; y < middle.Height - Still; y++)
        {
            for (var x = Still; x < middle.Width - Still; x++)
            {
                // Confetti is smaller, and a pattern that moves has changed beside it, too.
                if (flashes[y * middle.Width + x] && Around(flashes, x, y, 1, true) && Around(moves, x, y, Still, false))
                    spots++;
            }
        }
        return spots >= LeastSpots;

        bool Around(bool[] marks, int x, int y, int reach, bool wanted)
        {
            for (var row = y - reach; row <= y + reach; row++)
            {
                if (marks.AsSpan(row * middle.Width + x - reach, 2 * reach + 1).Contains(!wanted))
                    return false;
            }
            return true;
        }
    }

    private static ReadOnlySpan<uint> Pixels(SKBitmap picture) => MemoryMarshal.Cast<byte, uint>(picture.GetPixelSpan());

    private static int Distance(uint one, uint other) => Apart(one, other, 0) + Apart(one, other, 8) + Apart(one, other, 16);

    private static int Apart(uint one, uint other, int shift) => Math.Abs((int)(one >> shift & 0xFF) - (int)(other >> shift & 0xFF));
}
