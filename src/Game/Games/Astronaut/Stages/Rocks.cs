using static Wumbles.Art.Games.Astronaut;
using static Wumbles.Art.Games.Shared;

namespace Zudadezadar.Gameplay.Astronaut;

/// <summary>Up and down after a comet and the stars on its way, past rocks that fly off when they are hit.</summary>
internal static class Rocks
{
    public const float RocketSize = 0.88f;

    private const float PraiseSeconds = 5; // after a touch: who does nothing needs to hear how to steer
    private const float Seconds = 25;
    private const float ArrivalSeconds = 1.2f;
    private const int Rocket = 20;
    private const float BesideWay = 3.6f;

    /// <summary>Of the flight: there the rocket has come up from the ground.</summary>
    public static readonly Vector3 Start = new(-4, 0, 0);

    private static readonly (DrawingName Awake, DrawingName Asleep, float Y, float Scale)[] sleepers =
        [(PlanetRing, PlanetRingAsleep, 250, 0.4f), (PlanetCandy, PlanetCandyAsleep, 800, 0.42f), (PlanetGarden, PlanetGardenAsleep, 300, 0.46f), (PlanetCrystal, PlanetCrystalAsleep, 720, 0.4f)];

    private static readonly Sprite[] asteroids = [Asteroid1, Asteroid2, Asteroid3];

    public static void Add(Mission mission)
    {
        var camera = mission.Scene.GetBelow<Camera>()!;
        var sky = mission.Places.Add("Rocks");
        var space = sky.Add("Space");
        InfiniteBackground.Add(space, 0, [space.AddBackdrop(Wumbles.Art.Games.Shared.BgSpace, isSeenFromAbove: true)]);
        StarsAnimation.AddTo(space);
        var far = sky.Add("Far");
        InfiniteBackground.Add(far, 0.15f, [.. sleepers.Select(planet => Planet.Add(far, "Far planet", planet.Awake, planet.Asleep, Props.At(960, planet.Y), planet.Scale, Mission.Behind).Node)], width: 9);
        var near = sky.Add("Near");
        InfiniteBackground.Add(near, 1.7f, [.. new[] { RockNear1, RockNear2, RockNear1 }.Select((rock, i) => near.Put(rock, 960, 980 + 20 * i, order: Mission.Tool + 12, pivot: new(340, 30)))], width: 17);
        var flight = sky.Add("Flight", Start);
        var (hull, seat, _) = Mission.AddFlyingRocket(flight, RocketSize, Rocket);
        var rotator = flight.Add(new RocketRotator { TransformToRotate = hull, Seat = seat });
        flight.Add(new BoxCollider { Offset = new(0.6f, 0), Size = new(4, 1.8f), CatchesTouches = false });
        flight.Add("Stardust", new(18, 0, 0)).Add(new ParticleSystem { Effect = Stardust, Order = 5 });
        var comet = Comet.Add(sky, flight);
        var movement = flight.Add(new RunnerUpDownMovement { TouchArea = RunnerMovementControllerBase.AddTouchArea(camera), TopY = 2.7f, BottomY = -3.2f, MovementSpeed = 5 });
        var game = sky.Add("Game").Add(new RunnerMinigameManager
        {
            SpawnFinishAfterTime = Seconds,
            FinishObject = sky.Add("Where the comet sneezes"),
            PlayerController = flight.Add(new RunnerPlayerController { MovementController = movement }),
            CameraController = sky.Add("Follower").Add(new RunnerCameraController { TransformToFollow = flight, Offset = 4 }),
            ObjectsGenerators = [sky.Add("Asteroids").Add(new ObstaclesGenerator { ObjectsPrefabs = [AddRock], SpawnLines = [-BesideWay, BesideWay], SpawnInterval = (4, 6) })],
        });
        comet.Caught += () =>
        {
            if (Session.Current.Input.IdleSeconds < PraiseSeconds)
                mission.Script.Remark("RocksStar");
        };
        ProgressBarManager.Add(mission.Scene, game.Node.Add(new ProgressBarInfoProvider { MinigameManager = game }));
        RunnerHint.Add(game, () => mission.Script.Remark("RocksReminder"), comet.Way);
        sky.Add(new LaterPictures { Sprites = [.. asteroids, FuelStar], Effects = [Comet.Ring, Comet.Dust, Bump] });

        mission.Script.AddMilestone("Rocks")
            .Then(FlyOn)
            .Tell("RocksIntroduction")
            .Say("Rocks")
            .Then(new CompleteMinigameAction { MinigameManager = game })
            .Then(comet.Sneeze)
            .Wait(0.6f)
            .Tell("RocksDone")
            .IfSkipped(() => mission.Enter(sky))
            .IfSkipped(new AutocompleteMinigameAction { MinigameManager = game });

        // It is the same flight: the rocket tips over, and the sky around it gets dark.
        void FlyOn()
        {
            mission.Enter(sky);
            if (mission.LatestSky is not { } latest)
                return;
            mission.LatestSky = null;
            var before = sky.Add("A moment ago").Add(new ObjectToRawImageSetter { ObjectToSet = latest, Order = Rocket - 2 });
            before.FadeTo(0, ArrivalSeconds, Ease.InOutSine).Play(before.Node.Destroy);
            rotator.TipOver(ArrivalSeconds);
            var passenger = seat.Children[0];
            var place = passenger.Y;
            passenger.Y = Mission.PassengerStands - seat.Y;
            passenger.MoveYTo(place, ArrivalSeconds, Ease.InOutSine).Play();
            near.Y = -3;
            near.MoveYTo(0, ArrivalSeconds, Ease.OutSine).Play();
        }

        ObstacleObject AddRock(Node parent)
        {
            var rock = AddThing(parent, Asteroid1, 0.8f);
            var obstacle = rock.Add(new ObstacleObject { HitParticlesPlayer = [Bump] });
            rock.Add(new ObstacleRandomGraphicsSelector { GraphicsRenderer = rock.GetBelow<SpriteRenderer>()!, GraphicsPool = asteroids });
            rock.Add(new ObstaclesAfterHitMover { IdleAnimation = rock.GetBelow<InSpaceIdleAnimation>()! });
            obstacle.OnObstacleSpawned += _ =>
            {
                var way = comet.HeightAt(rock.WorldPosition.X);
                rock.WorldPosition = rock.WorldPosition with { Y = way + (way > 0 ? -BesideWay : BesideWay) };
            };
            obstacle.OnObstacleHit += _ =>
            {
                flight.PunchAngles(new(0, 0, 12), 0.7f, 4).Play();
                mission.Script.Remark("RocksHit");
            };
            return obstacle;
        }
    }

    private static ParticleTemplate Bump => new(new() { Sprites = [BumpStars], Burst = 1, Life = 0.8f, Speed = (0.6f, 0.6f), Direction = 90, Size = 2, SizeOverLife = new(new(0, 0.5f), new(0.2f, 1.1f), new(1, 1)) });

    // It stays where it is, so that one sees how fast the rocket flies.
    private static ParticleEffect Stardust => new()
    {
        Sprites = [Wumbles.Art.Particles.Dot, Wumbles.Art.Particles.Sparkle],
        Colors = [Color.White.WithAlpha(0.5f), Color.White.WithAlpha(0.9f), Color.Hex("#BFE3FA")],
        Loops = true,
        Rate = 9,
        Life = 7,
        Speed = 0,
        Size = (0.05f, 0.22f),
        Shape = EmitterShape.Box,
        EmitterSize = new(1, 14),
        Most = 70,
    };

    private static Node AddThing(Node parent, DrawingName drawing, float scale)
    {
        var thing = parent.Add("Thing");
        var picture = thing.Put(drawing, 960, 540, scale, order: Mission.Tool - 1);
        picture.Add(new InSpaceIdleAnimation { DriftAmplitude = 0.2f, DriftSpeed = 2.6f, RotationAmplitude = 40, RotationSpeed = 1.5f });
        thing.Add(new CircleCollider { Radius = 1, CatchesTouches = false });
        return thing;
    }
}
