namespace MainMap;

/// <summary>The path that winds through every stretch of the landscape, as it is drawn there.</summary>
public static class MapPath
{
    private const float Middle = -2.55f;

    /// <param name="x">From the middle of the stretch.</param>
    public static Vector3 At(float x)
    {
        var turn = x / MapGround.Width * MathF.Tau + MathF.PI;
        return MapGround.Stand(x, Middle - 0.3f * MathF.Sin(turn + 2.2f) - 0.08f * MathF.Sin(2 * turn + 0.6f));
    }
}
