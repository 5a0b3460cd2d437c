/*
 * Runs a desk phone that rings in a loop, flies to the officer's ear and returns to its hook. Ring
 * starts a routine that Hush ends, and PickUp, PutBack and being disabled all go through Hush.
 * Picking up and hanging up share one flight tween, and the cord and the officer's arm are shown
 * only around the time the handset is off its hook. PutBack skips the flight and sets the resting
 * state at once.
 */
using static Wumbles.Art.Games.Police;

namespace Zudadezadar.Gameplay.Police;

/// <summary>Rings until somebody takes its handset, which hangs on a cord.</summary>
public sealed class DeskPhone : Component
{
    private const int RingsAtOnce = 4;
    private const float RingSeconds = 0.75f;
    private const float PauseSeconds = 1;
    private const float FlySeconds = 0.35f;
    private const float HeldSize = 0.82f;
    private const float HeldAngle = 80;

    private static readonly Vector2 ear = new(52, 284); // in a Wumble's drawing

    private readonly AudioPlayerFunctionality bell = new(SoundClip.Recordings("sounds/Police/Phone"), volume: 0.6f);
    private readonly WumbleNPCAnimator officer;
    private readonly PhoneRingingAnimation body;
    private readonly PhoneRingingAnimation rocking;
    private readonly PhoneInHandRingingAnimation talking;
    private readonly HoldingArm arm;
    private readonly Node waves;
    private readonly Node cord;
    /// <summary>
    /// Taken from the handset's place at construction, and used by HangUp and PutBack as the place
    /// to return to.
    /// </summary>
    private readonly Vector3 hook;
    private Routine? ringing;
    private Tween flight;

    public DeskPhone(Node room, WumbleNPCAnimator officer)
    {
        this.officer = officer;
        var stand = room.Put(PhoneBase, 420, 684, 1, Patrol.Behind + 1, new(260, 380));
        waves = room.Put(RingWaves, 420, 330, order: Patrol.Behind + 3);
        waves.Active = false;
        Handset = room.Add("Handset", Props.At(420, 340));
        hook = Handset.Position;
        var picture = Handset.Put(PhoneHandset, 960, 540, 1, Patrol.Tool, new(220, 80));
        cord = room.Add("Cord", Props.At(604, 600));
        cord.Add(new Cable
        {
            Sprite = room.Session.Get<Drawings>().Sprite(PhoneCord),
            Width = 0.3f,
            End = picture.Add("Lower end", new(-1.7f, -0.15f, 0)),
            Way = new(0.1f, -1.9f),
            Arrival = new(-1.4f, -0.5f),
            Order = Patrol.Tool - 2,
        });
        cord.Active = false;
        arm = officer.Node.Add("Paw with the phone").Add(new HoldingArm
        {
            Wumble = officer.SpineController,
            Thing = Handset,
            Order = Patrol.Tool - 1,
            IsLeft = true,
            Grip = new(0, 0.3f),
            HandleAngle = 90,
            Home = ear,
            HomeAngle = HeldAngle,
        });
        arm.Node.Active = false;
        body = new(stand) { RingCount = 8, RingAngle = 0, SquashAmount = 0.03f, BounceAmount = 0.06f, BounceSpeed = 0.09f };
        rocking = new(picture) { RingCount = 8, RingAngle = 8, SquashAmount = 0.05f, BounceAmount = 0.08f, BounceSpeed = 0.09f };
        talking = new(picture) { RingAngle = 2, SquashAmount = 0.03f };
    }

    public Node Handset { get; }

    /// <summary>
    /// A second call while it rings changes nothing, as the routine is kept until Hush clears the
    /// field; after that it can ring anew.
    /// </summary>
    public void Ring() => ringing ??= Run(RingOn());

    /// <summary>A short sound of its own, so that nothing rings into what the caller says.</summary>
    public void PickUp()
    {
        // Rocking and talking animate the same picture, so the rocking has to end before the
        // talking begins on arrival.
        Hush();
        cord.Active = true;
        arm.IsCarried = true;
        // The flight moves the handset node while the animations work on the picture below it. The
        // arm appears only after 60 percent of the flight, about 0.21 seconds, and IsCarried is
        // cleared on arrival.
        Motion.Together(
            Handset.HopTo(AtEar, 0.8f, FlySeconds, Ease.InOutSine),
            Handset.TurnTo(HeldAngle, FlySeconds, Ease.OutSine),
            Handset.ScaleTo(HeldSize, FlySeconds, Ease.OutSine),
            Motion.Sequence(Motion.Pause(FlySeconds * 0.6f), Motion.Call(() => arm.Node.Active = true))).Play(ref flight, () =>
            {
                arm.IsCarried = false;
                talking.PlayAnimation();
            });
    }

    public void HangUp()
    {
        talking.StopAnimation();
        arm.Node.Active = false;
        // The cord stays visible until the handset has landed, so it is hidden in the completion
        // callback and not before.
        Motion.Together(
            Handset.HopTo(hook, 0.8f, FlySeconds, Ease.InOutSine),
            Handset.TurnTo(0, FlySeconds, Ease.OutSine),
            Handset.ScaleTo(1, FlySeconds, Ease.OutSine)).Play(ref flight, () => cord.Active = false);
    }

    /// <summary>It lies there as if nobody had called.</summary>
    public void PutBack()
    {
        Hush();
        // The flight must stop before the values below are set, or it would go on moving the
        // handset away from them.
        flight.Stop();
        talking.StopAnimation();
        (Handset.Position, Handset.Angle, Handset.Scale) = (hook, 0, Vector3.One);
        arm.Node.Active = cord.Active = false;
    }

    protected override void OnDisabled() => Hush();

    /// <summary>
    /// Drawings count y downwards, so it is subtracted: the ear at (52, 284) becomes (-204, 341) in
    /// pixels from the officer's origin, then world units.
    /// </summary>
    private Vector3 AtEar() => officer.Node.ToWorld(new Vector3(ear.X - 256, 625 - ear.Y, 0) / Sprite.PixelsPerUnit);

    /// <summary>
    /// One round is four rings of 0.75 seconds and a pause of 1, so 4 seconds in all. It has no end
    /// of its own and runs until Hush stops it.
    /// </summary>
    private IEnumerator<Wait?> RingOn()
    {
        while (true)
        {
            body.PlayAnimation();
            rocking.PlayAnimation();
            waves.Active = true;
            for (var i = 0; i < RingsAtOnce; i++)
            {
                bell.Play();
                waves.Scale = new(0.9f);
                waves.ScaleTo(1.1f, RingSeconds, Ease.OutSine).Play();
                yield return Yielder.Wait(RingSeconds);
            }
            waves.Active = false;
            yield return Yielder.Wait(PauseSeconds);
        }
    }

    /// <summary>
    /// Stopping the routine alone would leave the bell, both animations and the waves as they were,
    /// so each is ended here. It may be called when nothing rings.
    /// </summary>
    private void Hush()
    {
        ringing?.Stop();
        ringing = null;
        bell.Stop();
        body.StopAnimation();
        rocking.StopAnimation();
        waves.Active = false;
    }
}
