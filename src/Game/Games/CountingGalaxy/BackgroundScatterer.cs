using Activities.Toolkit;

namespace Activities.CountingGalaxy;

/// <param name="EulerRange">Not far: their light stays at the upper left.</param>
public sealed record ScatterSettings(int NumberOfObjectsToSpawn, float MinDistanceBetweenObjects, Vector2 ScaleRange, Vector2 EulerRange)
{
    public static ScatterSettings FarThings { get; } = new(9, 3, ScaleRange: new(0.3f, 0.65f), EulerRange: new(-15, 15));
}

/// <summary>Strews planets or sweets over the background. A travel sweeps them away and brings others.</summary>
public sealed class BackgroundScatterer : Component
{
    private const float DistanceFromPlay = 2.6f; // nothing there shall look as if it could be touched
    private const float DistanceFromFriend = 4;
    private const int MaxAttempts = 50;
    private const int Order = -60;

    private static readonly Vector2 area = new(12.4f, 4.8f); // wide windows show more than the screen
    private static readonly Vector2 clouds = new(3.5f, -2.2f); // in both lower corners
    private static readonly Rect bar = new(-13, 2, 18.5f, 5); // buttons and progress, and round them half of the largest picture
    private static readonly Vector2 friend = new(-8, -3.4f);
    private static readonly FloatSettings drift = new() { MinAmplitude = 0.08f, MaxAmplitude = 0.14f, MinSpeed = 0.15f, MaxSpeed = 0.3f };

    private readonly List<Vector3> spawnedPositions = [];
    private FloatingPlanet[] onScreenPlanets = [];
    private FloatingPlanet[] offScreenPlanets = [];

    public required IReadOnlyList<DrawingName> Pictures { get; init; }

    public ScatterSettings ScatterSettings { get; init; } = ScatterSettings.FarThings;

    /// <summary>Two sets that take turns: one in sight, one for the next travel.</summary>
    public void SpawnElements(CountingPart part)
    {
        (onScreenPlanets, offScreenPlanets) = (SpawnSet(), SpawnSet());
        ScatterElements(onScreenPlanets, part);
    }

    /// <param name="next">Where the game goes.</param>
    /// <param name="way">From here to there.</param>
    public void Travel(CountingPart next, Vector3 way, float seconds)
    {
        ScatterElements(offScreenPlanets, next);
        foreach (var planet in offScreenPlanets)
            planet.SetPositionToDirection(way, way.Length());
        foreach (var planet in onScreenPlanets.Concat(offScreenPlanets))
        {
            var nearness = Math.Clamp((planet.Node.Scale.X - 0.3f) / 0.35f, 0, 1);
            planet.MoveToPositionAnimated(planet.InitPos - way, seconds * (1 - 0.5f * nearness)); // near ones are faster
        }
        (onScreenPlanets, offScreenPlanets) = (offScreenPlanets, onScreenPlanets);
    }

    private FloatingPlanet[] SpawnSet()
    {
        return [.. Enumerable.Range(0, ScatterSettings.NumberOfObjectsToSpawn).Select(i =>
        {
            var node = Node.Add("Far");
            node.Active = false;
            return node.Add(new FloatingPlanet
            {
                Renderer = node.Add(new SpriteRenderer { Sprite = Pictures[i % Pictures.Count], Order = Order, Alpha = 0.5f }),
                FloatSettings = drift,
                IsOrnament = true,
            });
        })];
    }

    /// <summary>Gives each a place where it disturbs nobody. Who finds none stays away this time.</summary>
    private void ScatterElements(FloatingPlanet[] planets, CountingPart part)
    {
        var random = Session.Random;
        var pictures = Pictures.Shuffled();
        spawnedPositions.Clear();
        for (var i = 0; i < planets.Length * MaxAttempts && spawnedPositions.Count < planets.Length; i++)
        {
            var place = new Vector3(random.Range(-area.X, area.X), random.Range(-area.Y, area.Y), 20);
            if (IsForPlay(part, place.XY()) || !ObjectsDistributor.IsPositionValid(spawnedPositions, place, ScatterSettings.MinDistanceBetweenObjects))
                continue;
            var planet = planets[spawnedPositions.Count];
            planet.Sprite = pictures[spawnedPositions.Count % pictures.Count];
            planet.Node.Scale = new(random.Range(ScatterSettings.ScaleRange.X, ScatterSettings.ScaleRange.Y));
            planet.Node.Angle = random.Range(ScatterSettings.EulerRange.X, ScatterSettings.EulerRange.Y);
            planet.SetPosition(place);
            spawnedPositions.Add(place);
        }
        for (var i = 0; i < planets.Length; i++)
            planets[i].Node.Active = i < spawnedPositions.Count;
    }

    private static bool IsForPlay(CountingPart part, Vector2 place) =>
        bar.Contains(place)
        || place.Y < clouds.Y && MathF.Abs(place.X) > clouds.X
        || place.Length() < DistanceFromPlay + part.GalaxyCenterObject.Outline.Towards(place) * GalaxyCenterObject.SeenScale(0)
        || Vector2.Distance(place, friend) < DistanceFromFriend
        || part.NumberObjects.Any(number => Vector2.Distance(place, number.Home) < DistanceFromPlay);
}
