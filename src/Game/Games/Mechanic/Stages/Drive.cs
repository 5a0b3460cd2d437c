using static Wumbles.Art.Games.Mechanic;

namespace Zudadezadar.Gameplay.Mechanic;

/// <summary>Along the sea, in the finest car in town. Friends wave, and ducks want to cross.</summary>
internal static class Drive
{
    private const float RoadLength = 110;
    private const float CarLeft = 2.4f; // of the middle: there must be room for a crossing before the pedal

    private static readonly float[] friendsAt =
        [0.16f, 0.18f, 0.38f, 0.58f, 0.6f, 0.78f]; // of the road
    private static readonly WumbleSkins[] friends = [WumbleSkins.StarlightFluff, WumbleSkins.FlowerFluff, WumbleSkins.LemonadeFluff, WumbleSkins.CloverFluff, WumbleSkins.BubbleFluff, WumbleSkins.StrawberryFluff];

    /// <summary>One of each pair, away from the friends.</summary>
    private static readonly (float, float) firstCrossing = (28, 34), secondCrossing = (73, 78);

    public static void Add(Garage garage)
    {
        var coast = garage.Places.Add("Coast");
        InfiniteBackground.Add(coast, -90, 0, DriveSky);
        var sea = InfiniteBackground.Add(coast, -89, 0.1f, DriveSea);
        sea.Backgrounds[0].Node.Put(DriveLighthouse, 1740, 410, order: -89, pivot: new(120, 380)); // on one piece alone: wide windows see two
        InfiniteBackground.Add(coast, -88, 0.6f, DriveTrees);
        InfiniteBackground.Add(coast, -87, 1, DriveRoad);
        InfiniteBackground.Add(coast, 60, 1.2f, DriveFront);
        foreach (var (skin, share) in friends.Shuffled().Zip(friendsAt))
            Onlooker.Add(coast, skin, Props.At(0, 756) with { X = RoadLength * share }, 2.4f, garage.Vehicle.Node, Garage.Behind + 1);
        var homecoming = new Homecoming(coast, garage.Vehicle, RoadLength);
        var pedals = GasBrakePedals.Add(garage.Scene);
        var finish = coast.Add("Finish", new(RoadLength, 0, 0));
        var car = garage.Vehicle.Node;
        var movement = car.Add(new RunnerGasBrakeMovement { Pedals = pedals, MovementSpeed = 9 });
        var game = coast.Add("Game").Add(new RunnerMinigameParallaxEdition
        {
            FinishObject = finish,
            PlayerController = car.Add(new GasBrakeRunnerPlayerController { MovementController = movement, FinalStopPosition = finish, CrosswalkSituations = [AddDucks(firstCrossing), AddDucks(secondCrossing)] }),
            CameraController = coast.Add("Follower").Add(new RunnerCameraController { TransformToFollow = car, Offset = CarLeft }),
        });
        var tricks = car.Add(new PartTricks { Car = garage.Vehicle });

        garage.Script.AddMilestone("Drive")
            .Behind(garage.Script.TransitionScreen, SetOff)
            .Do("Drive", new CompleteMinigameAction { MinigameManager = game })
            .IfSkipped(Arrive);
        var end = garage.Script.AddMilestone("Homecoming");
        homecoming.AddTo(end);
        end
            .Then(new LoadMainMenuAction())
            .IfSkipped(new LoadMainMenuAction());

        CrosswalkSituation AddDucks((float, float) places) => DuckFamily.Add(coast, car, coast.Session.Random.Next(2) == 0 ? places.Item1 : places.Item2);

        void SetOff()
        {
            garage.Enter(coast, Props.At(960 - 100 * CarLeft, 890), 1);
            garage.Vehicle.ChangeDriver();
            pedals.Node.Active = true;
            tricks.Begin();
        }

        void Arrive()
        {
            if (!coast.Active)
                SetOff();
            game.AutocompleteMinigame();
            pedals.Hide();
            car.X = RoadLength;
        }
    }
}
