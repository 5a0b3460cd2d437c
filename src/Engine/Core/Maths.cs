using System.Numerics;

namespace Wumbles.Engine;

/// <summary>Small sums that games need everywhere.</summary>
public static class Maths
{
    public const float DegreesToRadians = MathF.PI / 180;

    public static float Lerp(float from, float to, float t) => from + (to - from) * t;

    public static float InverseLerp(float from, float to, float value) =>
        from == to ? 0 : Math.Clamp((value - from) / (to - from), 0, 1);

    /// <summary>Moves towards a target like a damped spring that never overshoots.</summary>
    /// <param name="velocity">Kept by the caller between steps.</param>
    public static float SmoothDamp(float current, float target, ref float velocity, float smoothTime, float deltaTime, float maxSpeed = float.PositiveInfinity)
    {
        smoothTime = MathF.Max(0.0001f, smoothTime);
        var omega = 2 / smoothTime;
        var x = omega * deltaTime;
        var decay = 1 / (1 + x + 0.48f * x * x + 0.235f * x * x * x);
        var limit = maxSpeed * smoothTime;
        var change = Math.Clamp(current - target, -limit, limit);
        var goal = current - change;
        var step = (velocity + omega * change) * deltaTime;
        velocity = (velocity - omega * step) * decay;
        var result = goal + (change + step) * decay;
        if (target - current > 0 == result > target)
        {
            result = target;
            velocity = 0;
        }
        return result;
    }

    public static Vector2 SmoothDamp(Vector2 current, Vector2 target, ref Vector2 velocity, float smoothTime, float deltaTime) => new(
        SmoothDamp(current.X, target.X, ref velocity.X, smoothTime, deltaTime),
        SmoothDamp(current.Y, target.Y, ref velocity.Y, smoothTime, deltaTime));

    public static Vector2 XY(this Vector3 vector) => new(vector.X, vector.Y);

    public static Vector3 WithXY(this Vector3 vector, Vector2 xy) => new(xy, vector.Z);

    public static Vector3 WithZ(this Vector2 vector, float z) => new(vector, z);

    /// <summary>Both ends included.</summary>
    public static float Range(this Random random, float min, float max) => min + (max - min) * (float)(random.NextDouble() * (1 + 1e-9));

    /// <summary>The upper end is left out, as with a list's count.</summary>
    public static int Range(this Random random, int min, int max) => max <= min ? min : random.Next(min, max);

    public static T Pick<T>(this Random random, IReadOnlyList<T> list) => list[random.Next(list.Count)];
}
