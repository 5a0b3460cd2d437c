using System.Numerics;

namespace Wumbles.Engine;

/// <summary>Distances from the four edges of a frame, in virtual pixels.</summary>
public readonly record struct Edges(float Left, float Bottom, float Right, float Top)
{
    public Vector2 Size => new(Left + Right, Bottom + Top);

    public static implicit operator Edges(float all) => new(all, all, all, all);
}
