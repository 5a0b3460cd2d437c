/*
 * Swaps X and Y, leaving Z alone, or multiplies part by part: (2, 3) and (4, 5) give (8, 15).
 */
namespace Utility;

public static class VectorExtensions
{
    public static Vector3 SwapXY(this Vector3 vector) => new(vector.Y, vector.X, vector.Z);

    public static Vector2 SwapXY(this Vector2 vector) => new(vector.Y, vector.X);

    public static Vector3 Multiply(this Vector3 a, Vector3 b) => a * b;

    public static Vector2 Multiply(this Vector2 a, Vector2 b) => a * b;
}
