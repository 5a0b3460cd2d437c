namespace Activities.Toolkit;

/// <summary>Strews objects over an area so that they keep apart.</summary>
public static class ObjectsDistributor
{
    private const int MaxScatterAttempts = 100;
    private const float MaxRotation = 360;
    private const float MinScatterDist = 0.5f;
    private const float SortZOffset = -0.001f;
    private const int PushRounds = 100;
    private const float PushStrength = 0.25f; // of the missing distance, for each of the two

    public const float GoldenAngle = 2.3999631f;

    private static Random Random => Session.Current.Random;

    public static void ScatterObjectsInRectangle(IEnumerable<Node> objects, Vector2 topLeft, Vector2 bottomRight, float minDistance = MinScatterDist, float maxRotation = MaxRotation, float sortOffset = SortZOffset) =>
        Scatter(objects, () => new(Random.Range(topLeft.X, bottomRight.X), Random.Range(topLeft.Y, bottomRight.Y)), minDistance, maxRotation, sortOffset);

    public static void ScatterObjectsInCircle(IEnumerable<Node> objects, Vector2 center, float radius, float minDistance = MinScatterDist, float maxRotation = MaxRotation, float sortOffset = SortZOffset) =>
        Scatter(objects, () =>
        {
            var (sin, cos) = MathF.SinCos(Random.Range(0, MathF.Tau));
            return center + new Vector2(cos, sin) * (MathF.Sqrt(Random.Range(0f, 1f)) * radius);
        }, minDistance, maxRotation, sortOffset);

    public static void DistributeInSunflowerSpiral(IReadOnlyList<Node> objects, Vector3 center, Vector2 xRange, Vector2 yRange, float jitter = 0.2f)
    {
        var places = DistributeInSunflowerSpiral(objects.Count, center, xRange, yRange, jitter);
        for (var i = 0; i < places.Count; i++)
            objects[i].WorldPosition = places[i];
    }

    /// <param name="xRange">The distance from the middle at the first and at the last point.</param>
    public static List<Vector3> DistributeInSunflowerSpiral(int count, Vector3 center, Vector2 xRange, Vector2 yRange, float jitter = 0.2f)
    {
        var start = Random.Range(0, MathF.Tau);
        List<Vector3> places = [];
        for (var i = 0; i < count; i++)
        {
            var (sin, cos) = MathF.SinCos(start + i * GoldenAngle);
            var t = MathF.Sqrt(i) / MathF.Sqrt(count);
            places.Add(center + new Vector3(
                cos * (Maths.Lerp(xRange.X, xRange.Y, t) + Random.Range(-jitter, jitter)),
                sin * (Maths.Lerp(yRange.X, yRange.Y, t) + Random.Range(-jitter, jitter)),
                0));
        }
        return places;
    }

    /// <summary>Moves places apart, as far as there is room for it in an oval around zero.</summary>
    public static void PushApart(Vector2[] places, float distance, Vector2 radii)
    {
        for (var round = 0; round < PushRounds; round++)
        {
            for (var i = 0; i < places.Length; i++)
            {
                for (var j = 0; j < i; j++)
                {
                    var way = places[i] - places[j];
                    var missing = distance - way.Length();
                    if (missing <= 0)
                        continue;
                    way = way == Vector2.Zero ? Vector2.UnitX : Vector2.Normalize(way);
                    places[i] += way * missing * PushStrength;
                    places[j] -= way * missing * PushStrength;
                }
            }
            for (var i = 0; i < places.Length; i++)
                places[i] /= MathF.Max((places[i] / radii).Length(), 1);
        }
    }

    public static bool IsPositionValid(IReadOnlyList<Vector3> usedPositions, Vector3 position, float minDistance)
    {
        foreach (var used in usedPositions)
        {
            if (Vector3.DistanceSquared(used, position) < minDistance * minDistance)
                return false;
        }
        return true;
    }

    private static void Scatter(IEnumerable<Node> objects, Func<Vector2> draw, float minDistance, float maxRotation, float sortOffset)
    {
        List<Vector3> used = [];
        foreach (var item in objects)
        {
            var place = draw().WithZ(item.WorldPosition.Z);
            for (var attempt = 1; attempt < MaxScatterAttempts && !IsPositionValid(used, place, minDistance); attempt++)
                place = draw().WithZ(place.Z);
            // Each lies a little nearer than the one before, so that overlaps have an order.
            if (IsPositionValid(used, place, minDistance))
                place.Z += used.Count * sortOffset;
            used.Add(place);
            item.WorldPosition = place;
            item.Angles = Vector3.Zero;
            item.WorldAngle = Random.Range(0, maxRotation);
        }
    }
}
