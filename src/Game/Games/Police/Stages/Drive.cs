using static Wumbles.Art.Games.Police;

namespace Zudadezadar.Gameplay.Police;

/// <summary>Green means go, red means stop, and the car waits by itself for whoever wants to cross.</summary>
internal static class Drive
{
    private const float RoadLength = 118;
    private const float CarLength = 9;
    private const float LookAhead = 8, LookAtCrossing = 8.6f;

    /// <summary>One of each two. All lie between lamps, which would stand before the officer.</summary>
    private static readonly float[][] crosswalks = [[20.8f, 40], [78.4f, 97.6f]];

    /// <summary>Away from every crossing.</summary>
    private static readonly float[] onlookers = [11, 13.2f, 31.5f, 53, 55.2f, 68, 89, 110];

    /// <summary>None of them is at a crossing, too.</summary>
    private static readonly WumbleSkins[] onlookerSkins = [WumbleSkins.StrawberryFluff, WumbleSkins.CandyFluff, WumbleSkins.LightningFluff, WumbleSkins.SakuraFluff, WumbleSkins.TigerFluff];

    public static void Add(Patrol patrol)
    {
        var street = patrol.Places.Add("Street");
        InfiniteBackground.Add(street, -90, 0, BgDriveSky);
        InfiniteBackground.Add(street, -89, 0.2f, BgDriveHills);
        InfiniteBackground.Add(street, -88, 1, BgDriveStreet1, BgDriveStreet2, BgDriveStreet3);
        InfiniteBackground.Add(street, 60, 1, BgDriveFront); // so that no bush ever stands before those who wait to cross
        var car = AddCar(street);
        foreach (var (x, skin) in onlookers.Shuffled().Zip(onlookerSkins))
            Onlooker.Add(street, skin, Props.At(0, 704) with { X = x }, 2.3f, car, 7);
        var pedals = GasBrakePedals.Add(patrol.Scene);
        var finish = street.Add("Finish", new(RoadLength, 0, 0));
        var movement = car.Add(new RunnerGasBrakeMovement { Pedals = pedals, MovementSpeed = 11 });
        var follower = street.Add("Follower").Add(new RunnerCameraController { TransformToFollow = car, Offset = LookAhead });
        var crossings = crosswalks.Select((lines, i) => new Crossing(street, i, patrol.Scene.Session.Random.Pick(lines), CarLength)).ToArray();
        foreach (var crossing in crossings)
        {
            crossing.Situation.OnSituationStarted += _ => follower.Offset = LookAtCrossing;
            crossing.Situation.OnWalkStarted += () => follower.Offset = LookAhead; // all is in sight, and the car comes out from behind the red pedal
        }
        var game = street.Add("Game").Add(new RunnerMinigameParallaxEdition
        {
            FinishObject = finish,
            PlayerController = car.Add(new GasBrakeRunnerPlayerController { MovementController = movement, FinalStopPosition = finish, CrosswalkSituations = [.. crossings.Select(static crossing => crossing.Situation)] }),
            CameraController = follower,
        });

        patrol.Script.AddMilestone("Drive")
            .Behind(patrol.Script.TransitionScreen, SetOff)
            .Then(new PlayAudioAction("Police/Siren"))
            .Do("Drive", new CompleteMinigameAction { MinigameManager = game })
            .Tell("DriveDone")
            .Then(new ObjectsEnableSwitchAction { Off = [pedals.Node] })
            .IfSkipped(SetOff)
            .IfSkipped(new AutocompleteMinigameAction { MinigameManager = game })
            .IfSkipped(new ObjectsEnableSwitchAction { Off = [pedals.Node] });

        void SetOff()
        {
            patrol.Places.Enter(street);
            pedals.Node.Active = true;
        }
    }

    private static Node AddCar(Node street)
    {
        var car = street.Add("Car", Props.At(256, 886));
        car.Scale = new(0.93f);
        car.PutShadow(new(4.8f, 0.1f, 0), 10.5f, 19);
        var body = car.Add("Springs");
        Piece(body, CarBack, 480, 350, 20);
        var driver = body.AddWumble("Driver", WumbleSkins.OrangeFluff, new(4.04f, 2.42f, 0), 6.4f * 0.6f, 21);
        Patrol.Dress(driver.Get<SkeletonRenderer>()!);
        driver.Get<SkeletonRenderer>()!.Skeleton.Cover(true, "arm-right"); // it is drawn on the wheel
        driver.Node.Add(new SpineCharacterIdleAnimator());
        Piece(body, CarSteeringWheel, 480, 350, 22);
        Piece(body, Car, 480, 350, 23);
        Piece(body, SirenRed, 390, 46, 23).Add(new FireTruckSirenAnimation { TargetAlpha = 0.35f, Duration = 0.3f });
        Piece(body, SirenBlue, 494, 46, 23).Add(new FireTruckSirenAnimation { TargetAlpha = 0.35f, Duration = 0.3f, Delay = 0.3f });
        car.Add(new BoxCollider { Offset = new(4.8f, 1), Size = new(8, 1.6f), CatchesTouches = false });
        car.Add(new RoadFeel { Springs = body, Loose = body.Add("Nothing loose"), Exhaust = car.Add("Exhaust", new(0.2f, 0.9f, 0)), Order = 19 });
        car.Add(new WheelRotator { Wheels = [Piece(car, CarWheel, 236, 602, 24), Piece(car, CarWheel, 716, 602, 24)], Radius = 0.92f });
        return car;

        // In the car's own drawing, which stands on its 694th row.
        static Node Piece(Node place, DrawingName drawing, float x, float y, int order) => place.Put(drawing, 960 + x, y - 154, 1, order);
    }
}
