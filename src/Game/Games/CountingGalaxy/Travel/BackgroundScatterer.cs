using Activities.Toolkit;

namespace Activities.CountingGalaxy;

/// <summary>Strews planets or sweets over the background.</summary>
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

    public required IReadOnlyList<DrawingName> PlanetSprites { get; init; }

    public ScatterSettings ScatterSettings { get; init; } = ScatterSettings.FarThings;

    /// <summary>They stay unseen until they are scattered.</summary>
    public FloatingPlanet[] SpawnElements()
    {
        return [.. Enumerable.Range(0, ScatterSettings.NumberOfObjectsToSpawn).Select(i =>
        {
            var node = Node.Add("Far");
            node.Active = false;
            return node.Add(new FloatingPlanet
            {
                Renderer = node.Add(new SpriteRenderer { Sprite = PlanetSprites[i % PlanetSprites.Count], Order = Order, Alpha = 0.5f }),
                FloatSettings = drift,
                IsOrnament = true,
            });
        })];
    }

    /// <summary>Gives each a place where it disturbs nobody. Who finds none stays away this time.</summary>
    /// <param name="part">What is played there.</param>
    public void ScatterElements(FloatingPlanet[] planets, CountingPart part)
    {
        var random = Session.Random;
        var pictures = PlanetSprites.Shuffled();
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
