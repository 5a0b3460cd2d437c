namespace Wumbles.Desktop;

/// <summary>The part of the window that shows the virtual screen, in real pixels from the lower left corner.</summary>
internal readonly record struct Viewport(int X, int Y, int Width, int Height)
{
    /// <summary>As large as fits, in the middle.</summary>
    public static Viewport Fit(Vector2 screen, int windowWidth, int windowHeight)
    {
        var scale = MathF.Min(windowWidth / screen.X, windowHeight / screen.Y);
        var width = Math.Max(1, (int)MathF.Round(screen.X * scale));
        var height = Math.Max(1, (int)MathF.Round(screen.Y * scale));
        return new((windowWidth - width) / 2, (windowHeight - height) / 2, width, height);
    }
}
