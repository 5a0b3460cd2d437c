namespace Wumbles.Engine;

/// <summary>Smooth noise in the plane: near points have near values.</summary>
public static class Noise
{
    /// <returns>From 0 to 1, on average a half.</returns>
    public static float At(float x, float y)
    {
        var (left, low) = (MathF.Floor(x), MathF.Floor(y));
        var (dx, dy) = (x - left, y - low);
        var (column, row) = ((int)left, (int)low);
        var (u, v) = (Smooth(dx), Smooth(dy));
        var below = Maths.Lerp(Slope(column, row, dx, dy), Slope(column + 1, row, dx - 1, dy), u);
        var above = Maths.Lerp(Slope(column, row + 1, dx, dy - 1), Slope(column + 1, row + 1, dx - 1, dy - 1), u);
        return Math.Clamp(0.5f + Maths.Lerp(below, above, v) * 0.7f, 0, 1);
    }

    private static float Smooth(float t) => t * t * t * (t * (t * 6 - 15) + 10);

    private static float Slope(int column, int row, float x, float y)
    {
        var hash = (uint)(column * 374761393 + row * 668265263);
        hash = (hash ^ hash >> 13) * 1274126177;
        var (sin, cos) = MathF.SinCos((hash ^ hash >> 16) * (MathF.Tau / uint.MaxValue));
        return x * cos + y * sin;
    }
}
