namespace Activities.CountingGalaxy;

/// <summary>From one part to the next through space: what was put together becomes the last little one of what comes.</summary>
public sealed class TransitionControllerCG : Component
{
    private const float TravelDuration = 3;
    private const float OffscreenSpawnDistance = 20;
    private const float CameraZoom = 7;
    private const float ParticlesZOffset = -4;
    private const float PastFace = 3.5f;
    private const float StreakSeconds = 2.2f;
    private const float ShrinkSeconds = 0.2f;
    private const float BeforeAll = -3.9f; // nothing that comes shall lie on its face

    private FloatingPlanet[] onScreenPlanets = [];
    private FloatingPlanet[] offScreenPlanets = [];

    public required BackgroundScatterer BackgroundScatterer { get; init; }

    public required Camera MainCam { get; init; }

    /// <summary>Two sets that take turns: one in sight, one for the next travel. While the scene is built, so that all pictures are ready.</summary>
    public void Initialize(CountingPart firstPart)
    {
        (onScreenPlanets, offScreenPlanets) = (BackgroundScatterer.SpawnElements(), BackgroundScatterer.SpawnElements());
        BackgroundScatterer.ScatterElements(onScreenPlanets, firstPart);
    }

    public void BeginTransition(GalaxyCenterObject previous, CountingPart nextPart, Action onComplete)
    {
        nextPart.PartObjectEnabled = true;
        var last = nextPart.GetLastCountingObject();
        last.Node.Active = false;
        var way = Vector3.Normalize(last.Home.WithZ(0));
        var place = nextPart.PartObject!;
        place.Position = way * OffscreenSpawnDistance;
        SweepPlanets(nextPart, way);
        AudioController.TryPlaySoundOnObject(SoundClip.Find("sounds/CountingGalaxy/Transition"), Node, spatial: false);
        ParticlesPlayer.PlayParticlesSimple(Streaks(way), Vector3.Zero, Node);

        var size = MainCam.Size;
        Motion.Value(size, CameraZoom, TravelDuration / 2, Ease.InOutSine, value => MainCam.Size = value, MainCam).Play(0, cycles: 2, Cycle.Yoyo);
        var traveller = previous.Node;
        traveller.Z = BeforeAll;
        previous.BlowOutCandle();
        previous.Shrink(ShrinkSeconds, TravelDuration - ShrinkSeconds);
        var (scale, lastScale) = (traveller.Scale.X, last.InitScale.X * 0.3f);
        Motion.Of(TravelDuration, Ease.InOutSine, t =>
        {
            traveller.Scale = new(Maths.Lerp(scale, lastScale, Eases.At(Ease.OutCubic, t))); // small before the others are there
            traveller.Angle = 360 * t;
        }, traveller).Play();
        var goal = last.Home.WithZ(BeforeAll);
        var aside = new Vector3(-way.Y, way.X, 0) * PastFace; // in a bow past the face of the one that comes
        if (aside.Y < 0)
            aside = -aside;
        var start = traveller.Position;
        Motion.Of(TravelDuration, Ease.InOutSine, t => traveller.Position = Bezier.EvaluateCubic3D(start, start + aside, goal + aside, goal, t), traveller).Play();
        place.MoveTo(Vector3.Zero, TravelDuration, Ease.InOutSine).Play(() =>
        {
            nextPart.EnableLastCountingObject();
            PlayPoofParticlesAtPosition(last.Node.WorldPosition);
            onComplete();
        });
    }

    // Those in sight leave, and others take their places.
    private void SweepPlanets(CountingPart nextPart, Vector3 way)
    {
        BackgroundScatterer.ScatterElements(offScreenPlanets, nextPart);
        foreach (var planet in offScreenPlanets)
            planet.SetPositionToDirection(way, OffscreenSpawnDistance);
        foreach (var planet in onScreenPlanets.Concat(offScreenPlanets))
        {
            var nearness = Math.Clamp((planet.Node.Scale.X - 0.3f) / 0.35f, 0, 1);
            planet.MoveToPositionAnimated(planet.InitPos - way * OffscreenSpawnDistance, TravelDuration * (1 - 0.5f * nearness)); // near ones are faster
        }
        (onScreenPlanets, offScreenPlanets) = (offScreenPlanets, onScreenPlanets);
    }

    private static void PlayPoofParticlesAtPosition(Vector3 pos) =>
        ParticlesPlayer.PlayParticlesSimple(Effects.Dust, pos with { Z = ParticlesZOffset }, Color.White, 1.3f);

    private static ParticleTemplate Streaks(Vector3 way)
    {
        var angle = MathF.Atan2(-way.Y, -way.X) / Maths.DegreesToRadians;
        return new(new()
        {
            Sprites = [Wumbles.Art.Particles.Trail],
            Colors = [Color.White.WithAlpha(0.5f), Color.Hex("#FFE48690"), Color.Hex("#9AD8FB90")],
            Duration = StreakSeconds,
            Rate = 34,
            Life = (0.5f, 0.9f),
            Speed = (14, 26),
            Direction = angle,
            Angle = angle,
            Size = (0.8f, 1.8f),
            Shape = EmitterShape.Box,
            EmitterSize = new(26, 16),
            AlphaOverLife = new(new(0, 0), new(0.4f, 1), new(1, 0)),
            Most = 60,
        }, Order: -40);
    }
}
