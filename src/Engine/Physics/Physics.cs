using System.Numerics;

namespace Wumbles.Engine;

/// <summary>Questions about the shapes of the world, with and without bodies. Those on a canvas don't count.</summary>
public static class Physics
{
    /// <summary>World units a second, each second.</summary>
    public const float Gravity = -9.81f;

    /// <summary>Fills the list with all shapes that the circle meets.</summary>
    public static void OverlapCircle(Vector2 center, float radius, List<Collider> found)
    {
        found.Clear();
        foreach (var collider in Session.Current.Colliders)
        {
            if (collider.OverlapsCircle(center, radius))
                found.Add(collider);
        }
    }

    /// <summary>All shapes that this one meets, itself left out.</summary>
    public static void Overlap(Collider shape, List<Collider> found)
    {
        found.Clear();
        foreach (var collider in Session.Current.Colliders)
        {
            if (collider != shape && collider.Overlaps(shape))
                found.Add(collider);
        }
    }

    /// <summary>The first shape on the way from one point to another.</summary>
    public static Collider? Ray(Vector2 from, Vector2 to, out Vector2 point, Func<Collider, bool>? counts = null)
    {
        Collider? first = null;
        var nearest = float.MaxValue;
        Span<Vector2> corners = stackalloc Vector2[Shapes.MostCorners];
        foreach (var collider in Session.Current.Colliders)
        {
            if (counts?.Invoke(collider) == false || Shapes.Ray(corners[..collider.Corners(corners)], collider.WorldRadius, from, to) is not { } t || t >= nearest)
                continue;
            nearest = t;
            first = collider;
        }
        point = first == null ? to : Vector2.Lerp(from, to, nearest);
        return first;
    }
}
