using Activities.Toolkit;

namespace Activities.CountingGalaxy;

/// <summary>Where the numbered things fly to: all around the large one, none hidden by another.</summary>
public static class NumberPlaces
{
    private const float DistributionJitter = 0.4f;
    private const float MinXRadius = 3;
    private const float MaxXRadius = 6;
    private const float MinYRadius = 2;
    private const float MaxYRadius = 3.5f;
    private const float Radius = 1.05f; // of the largest little one
    private const float Gap = 1; // wide, or they cling together while half of the sky stays empty
    private const float Overlap = 0.1f; // of the large one, at most
    private const float FlameGap = 0.45f; // the large one has a white edge
    private const int Rounds = 300;
    private const int Tries = 10;

    private static readonly Vector2 low = new(-8.2f, -3.4f);
    private static readonly Vector2 high = new(8.2f, 3.35f);

    // The Wumble looks on from there.
    private static readonly Vector2 corner = new(-8, -2.9f);
    private const float CornerRadius = 2.5f;

    /// <param name="large">The outline of what they belong to.</param>
    /// <param name="flame">How high above its middle the flame of the largest little one reaches, or the large one would put it out.</param>
    /// <returns>From the middle of the large one; the first belongs to number 1.</returns>
    public static Vector2[] Arrange(int count, Outline large, float flame = 0)
    {
        var roomForTrail = MathF.Max(3.8f - 0.4f * count, 0);
        var places = Scatter(count, large, flame, roomForTrail);
        for (var i = 1; i < Tries && !AreClear(places, large, flame); i++)
            places = Scatter(count, large, flame, roomForTrail * (1 - (float)i / Tries)); // now and then some jam
        return places;
    }

    /// <summary>As it is seen, of the full size. Number 1 is the smallest, but not much: it is looked for first.</summary>
    public static float SizeOf(int number, int count) => 0.8f + 0.2f * number / count;

    private static Vector2[] Scatter(int count, Outline large, float flame, float roomForTrail)
    {
        var places = ObjectsDistributor.DistributeInSunflowerSpiral(count, Vector3.Zero, new(MinXRadius, MaxXRadius), new(MinYRadius, MaxYRadius), DistributionJitter)
            .Shuffled().Select(place => place.XY()).ToArray();
        for (var round = 0; round < Rounds; round++)
        {
            for (var i = 0; i < count; i++)
            {
                var radius = SizeOf(i + 1, count) * Radius;
                for (var j = 0; j < i; j++)
                {
                    var push = Missing(places[i] - places[j], radius + SizeOf(j + 1, count) * Radius + Gap) / 2;
                    places[i] += push;
                    places[j] -= push;
                }
                places[i] += Missing(places[i], RimAt(places[i], i, count, large) + radius + roomForTrail);
                if (flame > 0)
                {
                    var tip = places[i] + new Vector2(0, flame * SizeOf(i + 1, count));
                    places[i] += Missing(tip, RimAt(tip, i, count, large) + FlameGap);
                }
                places[i] += Missing(places[i] - corner, CornerRadius + radius);
                places[i] = Vector2.Clamp(places[i], low, high - new Vector2(0, MathF.Max(flame * SizeOf(i + 1, count) - Radius, 0)));
            }
        }
        return places;
    }

    private static bool AreClear(Vector2[] places, Outline large, float flame)
    {
        for (var i = 0; i < places.Length; i++)
        {
            var size = SizeOf(i + 1, places.Length);
            var tip = places[i] + new Vector2(0, flame * size);
            if (places[i].Length() < RimAt(places[i], i, places.Length, large) + size * Radius - Overlap)
                return false;
            if (flame > 0 && tip.Length() < RimAt(tip, i, places.Length, large) + FlameGap - Overlap)
                return false;
            for (var j = 0; j < i; j++)
            {
                if (Vector2.Distance(places[i], places[j]) < (size + SizeOf(j + 1, places.Length)) * Radius + Gap / 3)
                    return false;
            }
        }
        return true;
    }

    // By the time when it is this one's turn, the large one has grown.
    private static float RimAt(Vector2 way, int index, int count, Outline large) =>
        large.Towards(way) * GalaxyCenterObject.SeenScale((float)index / count);

    private static Vector2 Missing(Vector2 way, float distance)
    {
        var length = way.Length();
        return length >= distance ? Vector2.Zero : length < 0.01f ? new(distance, 0) : way / length * (distance - length);
    }
}
