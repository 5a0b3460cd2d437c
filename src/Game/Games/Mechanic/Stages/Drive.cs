using static Wumbles.Art.Games.Mechanic;

namespace Zudadezadar.Gameplay.Mechanic;

/// <summary>Along the sea, in the finest car in town. Friends wave, and Granny waits at the end.</summary>
internal static class Drive
{
    private const float RoadLength = 110;

    private static readonly (WumbleSkins Skin, float Share)[] friends =
        [(WumbleSkins.StarlightFluff, 0.16f), (WumbleSkins.FlowerFluff, 0.18f), (WumbleSkins.LemonadeFluff, 0.38f), (WumbleSkins.CloverFluff, 0.58f), (WumbleSkins.BubbleFluff, 0.6f), (WumbleSkins.StrawberryFluff, 0.78f)];

    public static void Add(Garage garage)
    {
        var coast = garage.Places.Add("Coast");
        InfiniteBackground.Add(coast, -90, 0, DriveSky);
        InfiniteBackground.Add(coast, -89, 0.1f, DriveSea);
        InfiniteBackground.Add(coast, -88, 0.6f, DriveTrees);
        InfiniteBackground.Add(coast, -87, 1, DriveRoad);
        InfiniteBackground.Add(coast, 60, 1.2f, DriveFront);
        foreach (var (skin, share) in friends)
            Onlooker.Add(coast, skin, Props.At(0, 756) with { X = RoadLength * share }, 2.4f, garage.Vehicle.Node, Garage.Behind + 1);
        var granny = coast.AddWumbleNpc("Granny by the road", WumbleSkins.BowFluff, new(RoadLength + 7.6f, Props.At(0, 900).Y, 0), 5, Garage.Figure);
        Garage.DressGranny(granny.Get<SkeletonRenderer>()!);

        var pedals = AddPedals(garage.Scene);
        var finish = coast.Add("Finish", new(RoadLength, 0, 0));
        var car = garage.Vehicle.Node;
        var movement = car.Add(new RunnerGasBrakeMovement { Pedals = pedals, MovementSpeed = 9 });
        var game = coast.Add("Game").Add(new RunnerMinigameParallaxEdition
        {
            FinishObject = finish,
            PlayerController = car.Add(new GasBrakeRunnerPlayerController { MovementController = movement, FinalStopPosition = finish }),
            CameraController = coast.Add("Follower").Add(new RunnerCameraController { TransformToFollow = car, Offset = 1.4f }),
        });

        garage.Script.AddMilestone("Drive")
            .Behind(garage.Script.TransitionScreen, SetOff)
            .Tell("DriveIntroduction")
            .Do("Drive", new CompleteMinigameAction { MinigameManager = game }, introduction: "")
            .Then(ShowGranny)
            .Tell("DriveDone")
            .Then(new ObjectsEnableSwitchAction { Off = [pedals.Node] })
            .Then(() => granny.PlayReaction(NPCResponseType.Success))
            .Tell("Thanks")
            .Then(Celebrate)
            .Tell("Farewell")
            .Then(new LoadMainMenuAction())
            .IfSkipped(new LoadMainMenuAction());

        void SetOff()
        {
            garage.Enter(coast, Props.At(822, 890), 1);
            garage.Vehicle.ChangeDriver();
            pedals.Node.Active = true;
        }

        void ShowGranny() => Session.Current.MainCamera!.Node.MoveXTo(RoadLength + 1.9f, 1.6f, Ease.InOutSine).Play();

        void Celebrate()
        {
            var middle = Session.Current.MainCamera!.Node.X;
            ParticlesPlayer.PlayParticlesSimple(Effects.Confetti, new(middle, 2.4f, 0));
            ParticlesPlayer.PlayParticlesSimple(Effects.ConfettiRain, new(middle, 6, 0));
            AudioController.TryPlayGenericSoundByName(GenericSoundName.LevelComplete);
        }
    }

    private static GasBrakePedals AddPedals(Node scene)
    {
        var pedals = scene.Add("Pedals");
        pedals.Active = false;
        var glow = pedals.Put(Wumbles.Art.Games.Police.PedalGlow, 1730, 880, order: 69);
        return pedals.Add(new GasBrakePedals { GasDetector = AddPedal(Wumbles.Art.Games.Police.PedalGas, 1730), BrakeDetector = AddPedal(Wumbles.Art.Games.Police.PedalBrake, 180), GasGlow = glow });

        InteractionDetector AddPedal(DrawingName drawing, float x)
        {
            var pedal = pedals.Put(drawing, x, 1060, 1, 70, new(150, 340));
            pedal.Add(new BoxCollider { Offset = new(0, 1.7f), Size = new(3, 3.4f) });
            return pedal.Add(new InteractionDetector());
        }
    }
}
