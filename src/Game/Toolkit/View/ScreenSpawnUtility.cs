namespace Utility;

public enum ScreenEdge
{
    Top = 0,
    Bottom = 1,
    Left = 2,
    Right = 3,
}

/// <summary>The stretch of a screen edge from which things come in.</summary>
/// <param name="TMin">0 is the edge's start: its left or lower end.</param>
public readonly record struct ScreenSpawnBand(ScreenEdge Edge, float TMin = 0, float TMax = 1, float OutsideOffset = 0, Vector2 ExtraOffset = default);

/// <summary>Places just outside the view, for things that fly in and out of it.</summary>
public static class ScreenSpawnUtility
{
    public static Vector2 GetInwardDirection(ScreenEdge edge) => edge switch
    {
        ScreenEdge.Top => -Vector2.UnitY,
        ScreenEdge.Bottom => Vector2.UnitY,
        ScreenEdge.Left => Vector2.UnitX,
        _ => -Vector2.UnitX,
    };

    /// <param name="randomBandPoint">Which place of the band, from 0 to 1.</param>
    public static Vector3 GetSpawnPoint(Camera? cam, ScreenSpawnBand band, float randomBandPoint, bool forceZ = true)
    {
        if (cam == null)
            return default;
        var view = cam.View;
        var t = Math.Clamp(Maths.Lerp(band.TMin, band.TMax, Math.Clamp(randomBandPoint, 0, 1)), 0, 1);
        var point = band.Edge switch
        {
            ScreenEdge.Top => new Vector2(Maths.Lerp(view.X, view.Right, t), view.Top),
            ScreenEdge.Bottom => new Vector2(Maths.Lerp(view.X, view.Right, t), view.Y),
            ScreenEdge.Left => new Vector2(view.X, Maths.Lerp(view.Y, view.Top, t)),
            _ => new Vector2(view.Right, Maths.Lerp(view.Y, view.Top, t)),
        };
        point += -GetInwardDirection(band.Edge) * MathF.Max(band.OutsideOffset, 0) + band.ExtraOffset;
        return point.WithZ(forceZ ? 0 : cam.Node.WorldPosition.Z);
    }

    /// <param name="padding">In shares of the view, on every side.</param>
    public static bool IsOutsideViewport(Camera? cam, Vector3 worldPosition, float padding)
    {
        if (cam == null)
            return true;
        var place = cam.WorldToScreen(worldPosition) / cam.Session.Screen.Size;
        return place.X < -padding || place.X > 1 + padding || place.Y < -padding || place.Y > 1 + padding;
    }
}
