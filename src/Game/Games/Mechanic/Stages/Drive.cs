using static Wumbles.Art.Games.Mechanic;

namespace Zudadezadar.Gameplay.Mechanic;

/// <summary>Along the sea, in the finest car in town. Friends wave, ducks want to cross, and at the end of the road Granny waits on the pavement.</summary>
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
        var granny = AddGranny(coast);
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
        garage.Script.AddMilestone("Homecoming")
            .Then(Celebrate)
            .Tell("DriveDone")
            .Then(LetGrannyRejoice)
            .Tell("Thanks")
            .Then(garage.Vehicle.Honk)
            .Tell("Farewell")
            .Wait(0.8f)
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

        void Celebrate()
        {
            var camera = garage.Scene.GetBelow<Camera>()!.Node;
            camera.MoveXTo(RoadLength + CarLeft, 0.6f, Ease.InOutSine).Play(); // it lags behind a little
            ParticlesPlayer.PlayParticlesSimple(Effects.Confetti, new(RoadLength + CarLeft, 2, 0));
            AudioController.TryPlayGenericSoundByName(GenericSoundName.LevelComplete);
            garage.Vehicle.TestDriver.PlayReaction(NPCResponseType.Success);
            granny.BeginFollowingWithBone(car);
        }

        void LetGrannyRejoice()
        {
            granny.StopFollowingWithBone();
            granny.PlayReaction(NPCResponseType.Success);
            ParticlesPlayer.PlayParticlesSimple(PartTricks.Hearts, granny.Node.WorldPosition + new Vector3(0, 3.4f, 0));
        }
    }

    private static WumbleNPCAnimator AddGranny(Node coast)
    {
        const float Height = 6.4f * 0.62f;
        coast.Put(Wumbles.Art.Games.Shared.ThingBench, At(715), 738, 1.1f, Garage.Behind, new(128, 248));
        coast.Put(GrannyBag, At(800), 762, 0.84f, Garage.Behind + 1, new(80, 160));
        var granny = coast.AddWumbleNpc("Granny by the road", WumbleSkins.BowFluff, Props.At(At(630), 752), Height, Garage.Behind + 1);
        Garage.DressGranny(granny.Get<SkeletonRenderer>()!);
        granny.Node.PutShadow(default, Height * 0.8f, Garage.Behind);
        return granny;

        // From the middle of the last picture.
        static float At(float x) => 960 + 100 * (RoadLength + CarLeft) + x;
    }
}
