using System.Numerics;

namespace Wumbles.Engine;

/// <summary>A shape that fingers, rays and other shapes can meet.</summary>
public abstract class Collider : Component, IPickable
{
    /// <summary>From the object's own point, in its units.</summary>
    public Vector2 Offset { get; set; }

    /// <summary>Bodies pass through it, but are noticed.</summary>
    public bool IsTrigger { get; set; }

    public bool CatchesTouches { get; set; } = true;

    /// <summary>How far it reaches in depth, for games in which "behind" matters.</summary>
    public float Depth { get; set; } = 1000;

    /// <summary>The corners in the world; a circle has one, its middle.</summary>
    internal abstract int Corners(Span<Vector2> corners);

    /// <summary>How far the shape reaches around its corners.</summary>
    internal virtual float WorldRadius => 0;

    public bool IsUnder(Vector2 point)
    {
        Span<Vector2> corners = stackalloc Vector2[Shapes.MostCorners];
        return Shapes.Contains(corners[..Corners(corners)], WorldRadius, point);
    }

    public bool Overlaps(Collider other)
    {
        Span<Vector2> mine = stackalloc Vector2[Shapes.MostCorners];
        Span<Vector2> theirs = stackalloc Vector2[Shapes.MostCorners];
        return MathF.Abs(Node.WorldPosition.Z - other.Node.WorldPosition.Z) <= (Depth + other.Depth) / 2
            && Shapes.Distance(mine[..Corners(mine)], theirs[..other.Corners(theirs)]) <= WorldRadius + other.WorldRadius;
    }

    /// <summary>From the outline; 0 inside.</summary>
    public float DistanceTo(Vector2 point)
    {
        Span<Vector2> corners = stackalloc Vector2[Shapes.MostCorners];
        return MathF.Max(0, Shapes.Distance(corners[..Corners(corners)], [point]) - WorldRadius);
    }

    /// <summary>The point itself when it lies inside, or else the nearest one on the outline.</summary>
    public Vector2 ClosestPoint(Vector2 point)
    {
        Span<Vector2> corners = stackalloc Vector2[Shapes.MostCorners];
        return Shapes.ClosestPoint(corners[..Corners(corners)], WorldRadius, point);
    }

    public bool OverlapsCircle(Vector2 center, float radius)
    {
        Span<Vector2> mine = stackalloc Vector2[Shapes.MostCorners];
        return Shapes.Distance(mine[..Corners(mine)], [center]) <= WorldRadius + radius;
    }

    /// <summary>The upright rectangle around the shape in the world.</summary>
    public Rect WorldBounds
    {
        get
        {
            Span<Vector2> corners = stackalloc Vector2[Shapes.MostCorners];
            corners = corners[..Corners(corners)];
            var (min, max) = (corners[0], corners[0]);
            foreach (var corner in corners)
                (min, max) = (Vector2.Min(min, corner), Vector2.Max(max, corner));
            return Rect.Between(min, max).Grow(WorldRadius);
        }
    }
}

public sealed class BoxCollider : Collider
{
    public Vector2 Size { get; set; } = Vector2.One;

    internal override int Corners(Span<Vector2> corners)
    {
        var matrix = Node.WorldMatrix;
        var half = Size / 2;
        corners[0] = Vector2.Transform(Offset - half, matrix);
        corners[1] = Vector2.Transform(Offset + new Vector2(half.X, -half.Y), matrix);
        corners[2] = Vector2.Transform(Offset + half, matrix);
        corners[3] = Vector2.Transform(Offset + new Vector2(-half.X, half.Y), matrix);
        return 4;
    }
}

public sealed class CircleCollider : Collider
{
    /// <summary>In the object's units.</summary>
    public float Radius { get; set; } = 0.5f;

    internal override float WorldRadius
    {
        get
        {
            var scale = Node.WorldScale;
            return Radius * MathF.Max(MathF.Abs(scale.X), MathF.Abs(scale.Y));
        }
    }

    internal override int Corners(Span<Vector2> corners)
    {
        corners[0] = Vector2.Transform(Offset, Node.WorldMatrix);
        return 1;
    }
}

/// <summary>Any outline without holes, also one with dents.</summary>
public sealed class PolygonCollider : Collider
{
    public required Vector2[] Points { get; set; }

    internal override int Corners(Span<Vector2> corners)
    {
        var count = Math.Min(Points.Length, corners.Length);
        var matrix = Node.WorldMatrix;
        for (var i = 0; i < count; i++)
            corners[i] = Vector2.Transform(Offset + Points[i], matrix);
        return count;
    }
}
