using Activities.Toolkit;

namespace Activities.CountingGalaxy;

/// <summary>Strews planets or sweets over the background. A travel sweeps them away and brings others.</summary>
public sealed class BackgroundScatterer : Component
{
    private const int NumberOfObjectsToSpawn = 9;
    private const float MinDistanceBetweenObjects = 3;
    private const float DistanceFromPlay = 2.6f; // nothing there shall look as if it could be touched
    private const float DistanceFromFriend = 4;
    private const int MAX_ATTEMPTS = 50;
    private const float MaxTilt = 15; // their light stays at the upper left
    private const int Order = -60;

    private static readonly Vector2 area = new(12.4f, 4.8f); // wide windows show more than the screen
    private static readonly Vector2 clouds = new(3.5f, -2.2f); // in both lower corners
    private static readonly Rect bar = new(-13, 2, 18.5f, 5); // buttons and progress, and round them half of the largest picture
    private static readonly Vector2 friend = new(-8, -3.4f);
    private static readonly FloatSettings drift = new() { MinAmplitude = 0.08f, MaxAmplitude = 0.14f, MinSpeed = 0.15f, MaxSpeed = 0.3f };

    private List<FloatingPlanet> onScreen = [];

    public required IReadOnlyList<DrawingName> Pictures { get; init; }

    public void SpawnElements(CountingPart part) => onScreen = Spawn(part, Vector3.Zero);

    /// <param name="next">Where the game goes.</param>
    /// <param name="way">From here to where the game goes.</param>
    public void Travel(CountingPart next, Vector3 way, float seconds)
    {
        var leaving = onScreen;
        onScreen = Spawn(next, way);
        foreach (var planet in leaving.Concat(onScreen))
        {
            var nearness = Math.Clamp((planet.Node.Scale.X - 0.3f) / 0.35f, 0, 1);
            planet.MoveToPositionAnimated(planet.Node.Position - way, seconds * (1 - 0.5f * nearness)); // near ones are faster
        }
        Motion.Pause(seconds + 0.1f).Play(() => leaving.ForEach(planet => planet.Node.Destroy()));
    }

    private List<FloatingPlanet> Spawn(CountingPart part, Vector3 offset)
    {
        var random = Session.Random;
        List<Vector3> used = [];
        List<FloatingPlanet> planets = [];
        var pictures = Pictures.Shuffled();
        for (var i = 0; i < NumberOfObjectsToSpawn * MAX_ATTEMPTS && used.Count < NumberOfObjectsToSpawn; i++)
        {
            var place = new Vector3(random.Range(-area.X, area.X), random.Range(-area.Y, area.Y), 20);
            if (IsForPlay(part, place.XY()) || !ObjectsDistributor.IsPositionValid(used, place, MinDistanceBetweenObjects))
                continue;
            var node = Node.Add("Far", place + offset);
            node.Scale = new(random.Range(0.3f, 0.65f));
            node.Angle = random.Range(-MaxTilt, MaxTilt);
            node.Add(new SpriteRenderer { Sprite = pictures[used.Count % pictures.Count], Order = Order, Alpha = 0.5f });
            planets.Add(node.Add(new FloatingPlanet { FloatSettings = drift, IsOrnament = true }));
            used.Add(place);
        }
        return planets;
    }

    private static bool IsForPlay(CountingPart part, Vector2 place) =>
        bar.Contains(place)
        || place.Y < clouds.Y && MathF.Abs(place.X) > clouds.X
        || place.Length() < DistanceFromPlay + part.GalaxyCenterObject.Outline.Towards(place) * GalaxyCenterObject.SeenScale(0)
        || Vector2.Distance(place, friend) < DistanceFromFriend
        || part.NumberObjects.Any(number => Vector2.Distance(place, number.Home) < DistanceFromPlay);
}
