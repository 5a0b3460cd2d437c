using static Wumbles.Art.Games.Mechanic;

namespace Zudadezadar.Gameplay.Mechanic;

/// <summary>At the end of the road Granny waits on the pavement, gets her key, drives away in the finest car in town, and comes back for the mechanic.</summary>
internal sealed class Homecoming
{
    private const float Ahead = 3.2f; // from the car to the middle of the picture
    private const float SizeByRoad = 6.4f * 0.62f;
    private const float Pavement = 752;
    private const float LastPlace = 1.9f; // of the car: with the trailer it fills the picture
    private const float WayHome = -5.8f; // of the mechanic, when the trailer stops before him

    private const float HandOverSeconds = 0.3f;

    private static readonly Vector3 bagInHand = new(1.4f, -0.04f, 0); // from Granny's feet

    private readonly GrannysCar car;
    private readonly WumbleNPCAnimator granny;
    private readonly WumbleNPCAnimator mechanic;
    private readonly Node key;
    private readonly HoldingArm giving;
    private readonly HoldingArm taking;
    private readonly Node bag;
    private readonly Trailer trailer;
    private readonly float middle; // of the picture, in the world

    /// <param name="x">Where the car stops, in the world.</param>
    public Homecoming(Node coast, GrannysCar car, float x)
    {
        (this.car, middle) = (car, x + Ahead);
        coast.Put(Wumbles.Art.Games.Shared.ThingBench, At(715), 738, 1.1f, Garage.Behind, new(128, 248));
        bag = coast.Put(GrannyBag, At(800), 762, 0.84f, Garage.Behind + 1, new(80, 160));
        granny = AddFigure("Granny by the road", WumbleSkins.BowFluff, 630);
        Garage.DressGranny(granny.Get<SkeletonRenderer>()!);
        mechanic = AddFigure("Mechanic by the road", WumbleSkins.OrangeFluff, 330);
        Garage.Dress(mechanic.Get<SkeletonRenderer>()!);
        mechanic.Node.Active = false;
        key = coast.Put(CarKey, At(480), 620, 1.1f, Garage.Behind + 3, new(40, 44));
        giving = AddPaw(mechanic, isLeft: false);
        taking = AddPaw(granny, isLeft: true);
        taking.IsCarried = taking.LetsGo = true; // until it is hers
        key.Active = false;
        trailer = Trailer.Add(car, Garage.Car);

        float At(float fromMiddle) => 960 + 100 * middle + fromMiddle;

        WumbleNPCAnimator AddFigure(string name, WumbleSkins skin, float fromMiddle)
        {
            var figure = coast.AddWumbleNpc(name, skin, Props.At(At(fromMiddle), Pavement), SizeByRoad, Garage.Behind + 1);
            figure.Node.PutShadow(default, SizeByRoad * 0.8f, Garage.Behind);
            return figure;
        }

        HoldingArm AddPaw(WumbleNPCAnimator figure, bool isLeft) => key.Add(new HoldingArm
        {
            Wumble = figure.SpineController,
            Thing = key,
            IsLeft = isLeft,
            Home = new(isLeft ? 40 : 472, 470),
            MostSwing = 20,
            Order = Garage.Behind + 2,
        });
    }

    public void AddTo(Stage stage) => stage
        .Then(ComeNear)
        .Tell("DriveDone")
        .Then(HopOut)
        .Wait(1.1f)
        .Then(ShowJoy)
        .Tell("Thanks")
        .Then(GiveKey)
        .Wait(0.9f)
        .Then(GetIn)
        .Wait(1.3f)
        .Then(DriveAway)
        .Wait(1.8f)
        .Then(WalkHome)
        .Wait(0.9f)
        .Then(ComeBack)
        .Wait(2.2f)
        .Then(HopOn)
        .Wait(1.3f)
        .Then(Celebrate)
        .Tell("Farewell")
        .Wait(0.8f)
        .Then(DriveOff)
        .Wait(0.7f);

    private void ComeNear()
    {
        Session.Current.MainCamera!.Node.MoveXTo(middle, 1.2f, Ease.InOutSine).Play();
        granny.BeginFollowingWithBone(car.Node);
    }

    private void HopOut()
    {
        var place = mechanic.Node.WorldPosition;
        car.Seat(null);
        mechanic.Node.Active = true;
        mechanic.Node.WorldPosition = car.Body.ToWorld(GrannysCar.OnBody(600, 500));
        key.Active = true;
        key.WorldPosition = mechanic.Node.WorldPosition;
        Jump(mechanic, () => place, 1.2f, 0.5f);
    }

    private void ShowJoy()
    {
        granny.StopFollowingWithBone();
        granny.PlayReaction(NPCResponseType.Success);
        ParticlesPlayer.PlayParticlesSimple(PartTricks.Hearts, granny.Node.WorldPosition + new Vector3(0, 3.4f, 0));
        ParticlesPlayer.PlayParticlesSimple(Effects.Confetti, new(middle, 2, 0));
    }

    // From his paw into hers.
    private void GiveKey()
    {
        giving.IsCarried = true;
        taking.LetsGo = false;
        key.MoveWorldTo((mechanic.Node.WorldPosition + granny.Node.WorldPosition) / 2 + new Vector3(0, 1.6f, 0), HandOverSeconds, Ease.OutSine).Play(() =>
        {
            giving.LetsGo = true;
            taking.IsCarried = false;
        });
    }

    private void GetIn()
    {
        bag.SetParent(granny.Node);
        bag.MoveTo(bagInHand, 0.12f, Ease.OutSine).Play();
        LeaveGround(granny);
        Jump(granny, () => car.Body.ToWorld(GrannysCar.OnBody(478, 426)), 1.6f, 0.6f, () =>
        {
            granny.Node.Active = key.Active = false;
            car.Seat(car.Granny);
            car.Granny.PlayReaction(NPCResponseType.Success);
        });
    }

    private void DriveAway()
    {
        car.Honk();
        mechanic.SpineController.PlayAnimation(WumbleSpineAnimationName.Wave01, loop: true);
        car.Node.MoveXTo(Session.Current.MainCamera!.Outside(Direction.Right, 2 * Trailer.Length), 2, Ease.InQuad).Play();
    }

    private void WalkHome()
    {
        mechanic.PlayWalkLeftAnimation();
        mechanic.Node.MoveXTo(middle + WayHome, 2.8f, Ease.Linear).Play(() => mechanic.PlayReaction(NPCResponseType.Success));
    }

    // From the other side, with a seat for him.
    private void ComeBack()
    {
        trailer.HitchUp();
        car.Honk();
        car.Node.X = Session.Current.MainCamera!.Outside(Direction.Left, 2 * Trailer.Length);
        car.Node.MoveXTo(middle + LastPlace, 2, Ease.OutSine).Play();
    }

    private void HopOn()
    {
        LeaveGround(mechanic);
        Jump(mechanic, () => trailer.Seat, 1.6f, 0.6f, () => trailer.Carry(mechanic));
    }

    private static void Jump(WumbleNPCAnimator figure, Func<Vector3> place, float height, float seconds, Action? landed = null)
    {
        var jump = new JumpAnimation { ObjectRoot = figure.Node, TargetPosition = place, JumpHeight = height, JumpDuration = seconds };
        jump.OnAnimationCompleted += _ => landed?.Invoke();
        jump.PlayAnimation();
    }

    private static void LeaveGround(WumbleNPCAnimator figure) => new DraggableShadowAlphaChanger(figure.Node).FadeOut();

    // The last picture: the whole car, and both of them.
    private void Celebrate()
    {
        car.Honk();
        car.Granny.PlayReaction(NPCResponseType.Success);
        mechanic.SpineController.PlayAnimation(WumbleSpineAnimationName.Wave01, loop: true);
        ParticlesPlayer.PlayParticlesSimple(Effects.ConfettiRain, new(middle, 5, 0));
        AudioController.TryPlayGenericSoundByName(GenericSoundName.LevelComplete);
    }

    // The cover closes as soon as one sees them set off.
    private void DriveOff() => car.Node.MoveXTo(car.Node.X + 30, 3.4f, Ease.InQuad).Play();
}
