using static Wumbles.Art.Games.Astronaut;

namespace Zudadezadar.Gameplay.Astronaut;

/// <summary>Up and down between the rocks. Stars come along, and rocks that are hit fly off.</summary>
internal static class Rocks
{
    private const float Seconds = 28;

    private static readonly float[] heights = [-3.2f, -1.2f, 0.8f, 2.8f];

    public static void Add(Mission mission)
    {
        var camera = mission.Scene.GetBelow<Camera>()!;
        var sky = mission.Places.Add("Rocks");
        sky.Add(new InfiniteBackground { Backgrounds = [sky.AddBackdrop(Wumbles.Art.Games.CountingGalaxy.BgSpace, isSeenFromAbove: true)], Nearness = 0 });
        var flight = sky.Add("Flight", new(-4, 0, 0));
        var (hull, seat, _) = Mission.AddFlyingRocket(flight, 0.6f, 20);
        flight.Add(new RocketRotator { TransformToRotate = hull, Seat = seat });
        flight.Add(new BoxCollider { Offset = new(0.4f, 0), Size = new(2.6f, 1.6f), CatchesTouches = false });
        flight.Add("Stardust", new(18, 0, 0)).Add(new ParticleSystem { Effect = Stardust, Order = 5 });
        var finish = sky.Put(PlanetStarAsleep, 960, 540, 1.2f, 10);
        var movement = flight.Add(new RunnerUpDownMovement { TouchArea = RunnerMovementControllerBase.AddTouchArea(camera), TopY = 3.4f, BottomY = -3.8f, MovementSpeed = 6 });
        var game = sky.Add("Game").Add(new RunnerMinigameManager
        {
            SpawnFinishAfterTime = Seconds,
            FinishObject = finish,
            PlayerController = flight.Add(new RunnerPlayerController { MovementController = movement }),
            CameraController = sky.Add("Follower").Add(new RunnerCameraController { TransformToFollow = flight, Offset = 4 }),
            ObjectsGenerators =
            [
                sky.Add("Asteroids").Add(new ObjectsGenerator { ObjectsPrefabs = [.. new[] { Asteroid1, Asteroid2, Asteroid3 }.Select(rock => (Func<Node, RunnerObject>)(parent => AddRock(parent, rock)))], SpawnLines = heights, SpawnInterval = (1.2f, 2.4f) }),
                sky.Add("Stars").Add(new ObjectsGenerator { ObjectsPrefabs = [AddStar], SpawnLines = heights, SpawnInterval = (1.6f, 3) }),
            ],
        });
        ProgressBar.Add(mission.Scene, game);
        RunnerHint.Add(game, () => mission.Script.Remark("RocksReminder"));
        sky.Add(new LaterPictures { Sprites = [Asteroid1, Asteroid2, Asteroid3, Wumbles.Art.ItemStar] });

        mission.Script.AddMilestone("Rocks")
            .Behind(mission.Script.TransitionScreen, () => mission.Enter(sky))
            .Tell("RocksIntroduction")
            .Say("Rocks")
            .Then(new CompleteMinigameAction { MinigameManager = game })
            .Tell("RocksDone")
            .IfSkipped(() => mission.Enter(sky))
            .IfSkipped(new AutocompleteMinigameAction { MinigameManager = game });

        RunnerObject AddRock(Node parent, DrawingName drawing)
        {
            var rock = AddThing(parent, drawing, 0.8f, 40);
            var obstacle = rock.Add(new ObstacleObject());
            obstacle.OnObstacleHit += _ => mission.Script.Remark("RocksHit");
            return obstacle;
        }

        RunnerObject AddStar(Node parent)
        {
            var star = AddThing(parent, Wumbles.Art.ItemStar, 0.45f, 12).Add(new CollectableObject { CollectAudio = "Astronaut/Star4" });
            star.Collected += () => mission.Script.Remark("RocksStar");
            return star;
        }
    }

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

    /// <param name="drift">How far it turns to and fro, in degrees.</param>
    private static Node AddThing(Node parent, DrawingName drawing, float scale, float drift)
    {
        var thing = parent.Add("Thing");
        var picture = thing.Put(drawing, 960, 540, scale, order: 12);
        picture.Angle = -drift;
        picture.TurnTo(drift, parent.Session.Random.Range(1.6f, 2.6f), Ease.InOutSine).Loop(Cycle.Yoyo);
        picture.MoveYTo(0.25f, parent.Session.Random.Range(0.9f, 1.4f), Ease.InOutSine).Loop(Cycle.Yoyo);
        thing.Add(new CircleCollider { Size = 1, CatchesTouches = false });
        return thing;
    }
}
