namespace Activities.CountingGalaxy;

/// <summary>From one part to the next through space: what was put together becomes the last little one of what comes.</summary>
public sealed class TransitionControllerCG : Component
{
    private const float TRAVEL_DURATION = 3;
    private const float OFFSCREEN_SPAWN_DISTANCE = 20;
    private const float CAMERA_ZOOM = 7;
    private const float StreakSeconds = 2.2f;
    private const float BeforeAll = -3.9f; // nothing that comes shall lie on its face

    public required BackgroundScatterer BackgroundScatterer { get; init; }

    public required Camera MainCam { get; init; }

    public void BeginTransition(GalaxyCenterObject previous, CountingPart nextPart, Action onComplete)
    {
        nextPart.PartObjectEnabled = true;
        var last = nextPart.GetLastCountingObject;
        last.Node.Active = false;
        var way = Vector3.Normalize(last.Home.WithZ(0));
        var place = nextPart.PartObject!;
        place.Position = way * OFFSCREEN_SPAWN_DISTANCE;
        BackgroundScatterer.Travel(nextPart, way * OFFSCREEN_SPAWN_DISTANCE, TRAVEL_DURATION);
        AudioController.TryPlaySound(SoundClip.Find("sounds/CountingGalaxy/Transition"));
        ParticlesPlayer.PlayParticlesSimple(Streaks(way), Vector3.Zero, Node);

        var size = MainCam.Size;
        Motion.Value(size, CAMERA_ZOOM, TRAVEL_DURATION / 2, Ease.InOutSine, value => MainCam.Size = value, MainCam).Play(0, cycles: 2, Cycle.Yoyo);
        var traveller = previous.Node;
        traveller.Z = BeforeAll;
        previous.BlowOutCandle();
        var (scale, lastScale) = (traveller.Scale.X, last.InitScale.X * 0.3f);
        Motion.Of(TRAVEL_DURATION, Ease.InOutSine, t =>
        {
            traveller.Scale = new(Maths.Lerp(scale, lastScale, Eases.At(Ease.OutCubic, t))); // small before the others are there
            traveller.Angle = 360 * t;
        }, traveller).Play();
        traveller.MoveTo(last.Home.WithZ(BeforeAll), TRAVEL_DURATION, Ease.InOutSine).Play();
        place.MoveTo(Vector3.Zero, TRAVEL_DURATION, Ease.InOutSine).Play(() =>
        {
            last.Node.Active = true;
            ParticlesPlayer.PlayParticlesSimple(Effects.Dust, last.Node.WorldPosition with { Z = -4 }, Color.White, 1.3f);
            onComplete();
        });
    }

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
