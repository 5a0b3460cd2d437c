/*
 * Fills a draw list by hand, paints it into a bitmap without a window and compares single pixels.
 * Each feature has its own stretch along X: the texture at 0, the layer at 200, the clip at 400,
 * so none can hide a mistake of another.
 */
using SkiaSharp;
using Wumbles.Engine.Testing;

namespace Wumbles.Engine.Tests.Testing;

public sealed class PngPainterTests : IDisposable
{
    private readonly Session session = new();

    public void Dispose() => session.Dispose();

    [Fact]
    public void PaintsTexturesLayersHolesAndClips()
    {
        // Upper half red, lower half blue.
        var picture = new Picture("flag", 1, 2);
        picture.SetPixels([255, 0, 0, 255, 0, 0, 255, 255], 1, 2);
        var one = new Rect(0, 0, 1, 1);
        var list = new DrawList { Background = Color.White };
        list.Clear(session.Screen.Size);
        list.Quad(picture, one, new(0, 0, 100, 100), Matrix3x2.Identity, Color.White);
        list.BeginLayer();
        list.Quad(null, one, new(200, 0, 100, 100), Matrix3x2.Identity, Color.Black);
        // Erases the left half of the black square. Inside a layer this takes away only what the
        // layer holds, so the white background shows at 225.
        list.Quad(null, one, new(200, 0, 50, 100), Matrix3x2.Identity, Color.White, Blend.Erase);
        list.EndLayer(0.5f);
        list.PushClip(new(400, 0, 50, 50));
        list.Quad(null, one, new(400, 0, 100, 100), Matrix3x2.Identity, Color.Black);
        list.PopClip();

        using var bitmap = PngPainter.Paint(list, session.Screen);
        // The list counts Y upwards from the bottom, the bitmap downwards from the top row.
        SKColor At(int x, int y) => bitmap.GetPixel(x, 1079 - y);
        Assert.Equal(SKColors.Red, At(50, 95));
        Assert.Equal(SKColors.Blue, At(50, 5));
        Assert.Equal(SKColors.White, At(225, 50));
        // Half of black over white: 255 * 0.5 = 127.5, with some room for rounding.
        Assert.InRange(At(275, 50).Red, 126, 129);
        Assert.Equal(SKColors.Black, At(425, 25));
        Assert.Equal(SKColors.White, At(425, 75));
        Assert.Equal(SKColors.White, At(475, 25));
    }
}
