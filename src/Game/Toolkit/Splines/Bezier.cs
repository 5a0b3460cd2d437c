/*
 * Evaluates quadratic and cubic Bezier curves by repeated linear interpolation, and makes control
 * points for an S-shaped cubic. The 2D methods lift their points to Z 0 and use the 3D ones, where
 * a cubic blends two quadratics. A t outside 0 to 1 is clamped and gives an end point.
 */
namespace Utility;

public readonly record struct BezierControlPoints(Vector3 ControlPoint1, Vector3 ControlPoint2);

/// <summary>Points on curved ways.</summary>
public static class Bezier
{
    public static Vector2 EvaluateQuadratic(Vector2 a, Vector2 b, Vector2 c, float t) =>
        EvaluateQuadratic3D(a.WithZ(0), b.WithZ(0), c.WithZ(0), t).XY();

    public static Vector3 EvaluateQuadratic3D(Vector3 a, Vector3 b, Vector3 c, float t)
    {
        t = Math.Clamp(t, 0, 1);
        return Vector3.Lerp(Vector3.Lerp(a, b, t), Vector3.Lerp(b, c, t), t);
    }

    public static Vector2 EvaluateCubic(Vector2 a, Vector2 b, Vector2 c, Vector2 d, float t) =>
        EvaluateCubic3D(a.WithZ(0), b.WithZ(0), c.WithZ(0), d.WithZ(0), t).XY();

    public static Vector3 EvaluateCubic3D(Vector3 a, Vector3 b, Vector3 c, Vector3 d, float t)
    {
        t = Math.Clamp(t, 0, 1);
        return Vector3.Lerp(EvaluateQuadratic3D(a, b, c, t), EvaluateQuadratic3D(b, c, d, t), t);
    }

    /// <summary>For a way with two bends, one to each side, that differ a little each time.</summary>
    public static BezierControlPoints GetAsymmetricSCurveControlPoints(Vector3 startPoint, Vector3 endPoint, float curveStrength, float randomnessFactor)
    {
        var way = endPoint - startPoint;
        // The way turned a quarter to the left in the XY plane; its Z is left out, so the bends
        // add no depth.
        var side = new Vector3(-way.Y, way.X, 0);
        // Normalizing a zero vector would give NaN. With no side to bend to, both control points
        // stay on the straight way.
        side = side.Length() > 0.00001f ? Vector3.Normalize(side) : Vector3.Zero;
        var bend = side * way.Length() * curveStrength;
        var random = Session.Current.Random;
        // Opposite signs make the S: from (0, 0) to (4, 0) with strength 0.5 and no randomness,
        // the points are (1, 2) and (3, -2).
        return new(
            startPoint + way * 0.25f + bend * (1 + random.Range(-randomnessFactor, randomnessFactor)),
            startPoint + way * 0.75f - bend * (1 + random.Range(-randomnessFactor, randomnessFactor)));
    }
}
