/*
 * Plays the happy ending once the fires are out. The constructor puts bow, door, host, flowers and
 * a loose nozzle in place, all hidden, and MakeMotions reveals them on a timetable set by the
 * pauses. The flowers start as the child's, hop to the firefighter and are kept there by Take.
 * BeOver shows the scene without playing the motions.
 */
using static Wumbles.Art.Games.Firefighter;

namespace Zudadezadar.Gameplay.Firefighter;

/// <summary>
/// The house is safe: its windows light up, a rainbow stands in the mist, somebody waves from the door, and those who had to wait
/// outside run to the firefighter with flowers.
/// </summary>
public sealed class ThanksAction : MotionAction
{
    private const float RunSeconds = 1.2f;
    /// <summary>
    /// The child sets off at 1.4 and runs for 1.2, so it arrives at 2.6, shortly before the
    /// firefighter reaches out.
    /// </summary>
    private const float HandOver = 2.8f; // seconds after the last flame
    private const float ArmOut = -62;
    private const float BowAlpha = 0.9f;

    private readonly Brigade brigade;
    private readonly Node place;
    private readonly Node bow;
    private readonly Node door;
    private readonly WumbleNPCAnimator host;
    private readonly Node flowers;
    private readonly Node nozzle;
    private readonly HeldArm bringing;

    public ThanksAction(Brigade brigade, Node place, HoseInHands hose, Resident elder, Resident child)
    {
        (this.brigade, this.place, Hose, Elder, Child) = (brigade, place, hose, elder, child);
        bow = place.Put(SprayBow, 930, 960, 1, Brigade.Behind - 1, new(900, 900));
        bow.Get<SpriteRenderer>()!.Alpha = 0;
        door = place.Add("Door", Props.At(1120 + 170, 690 + 135)).AddParts(DoorOpen, Brigade.Behind + 1);
        host = place.AddWumbleNpc("Host", WumbleSkins.FlowerFluff, Props.At(1316, 938), 2.2f, Brigade.Behind + 2);
        // Hung on the child, so the flowers run and grow along with it until the handover.
        flowers = child.Node.Put(Flowers, 960, 540, 0.59f, Brigade.Thing, new(62, 124));
        flowers.Position = new(-0.94f, 1.02f, 0);
        // Off until the flowers appear, so that it doesn't lift the arm while the child still
        // waits.
        bringing = child.Node.Add(new HeldArm { IsLeft = true, Angle = 70, IsEnabled = false });
        // Belongs to the hose's Back, which LayDownHose still moves after switching Hose.Node off.
        nozzle = hose.Back.Put(Nozzle, 960, 540, 1, Brigade.Thing, new(12, 50), -126);
        (bow.Active, door.Active, host.Node.Active, flowers.Active, nozzle.Active) = (false, false, false, false, false);
    }

    public HoseInHands Hose { get; }

    public Resident Elder { get; }

    public Resident Child { get; }

    /// <summary>All of the house, which breathe once.</summary>
    public required IReadOnlyList<Node> Windows { get; init; }

    /// <summary>As if all had been seen.</summary>
    public void BeOver()
    {
        // The bow also needs its alpha, which the constructor set to 0; being active alone would
        // leave it unseen.
        foreach (var thing in (Node[])[.. Windows, bow, door, host.Node, flowers, nozzle])
            thing.Active = true;
        bow.Get<SpriteRenderer>()!.Alpha = BowAlpha;
        Hose.Node.Active = false;
        // RunTo would do this, but here nobody runs.
        Elder.FreePaws();
        Child.FreePaws();
    }

    /// <summary>
    /// An iterator: the windows are switched on as the motions are fetched, whereas whatever stands
    /// in a Motion.Call waits for its turn.
    /// </summary>
    protected override IEnumerable<Motion> MakeMotions()
    {
        foreach (var window in Windows)
        {
            window.Active = true;
            yield return window.PunchScale(new(0.12f, 0.12f, 0), 0.9f, 2);
        }
        yield return Motion.Sequence(
            Motion.Pause(0.6f),
            Motion.Call(() =>
            {
                // Active before its fade begins, still at alpha 0, so it doesn't pop up.
                bow.Active = true;
                ParticlesPlayer.PlayParticlesSimple(Effects.Sparkle, Props.At(1130, 130));
            }),
            bow.Get<SpriteRenderer>()!.FadeTo(BowAlpha, 1.2f, Ease.InOutSine));
        yield return Motion.Sequence(Motion.Pause(1), Motion.Call(OpenDoor));
        yield return Motion.Sequence(Motion.Pause(1.2f), Motion.Call(LayDownHose));
        yield return Motion.Sequence(Motion.Pause(1.4f), Elder.RunTo(Props.At(1096, 1022), 1.13f, RunSeconds));
        yield return Motion.Sequence(
            Motion.Pause(1.4f),
            Motion.Call(() =>
            {
                flowers.Active = true;
                // This arm isn't among those the child hugs with, so the FreePaws at the start of
                // RunTo leaves it raised.
                bringing.IsEnabled = true;
            }),
            Child.RunTo(Props.At(866, 1046), 1.22f, RunSeconds));
        // The flowers leave the child before they hop, or its movements would carry them along.
        // The hand's place is given as a function, since it is known only once the arm is held
        // out.
        yield return Motion.Sequence(
            Motion.Pause(HandOver),
            Motion.Call(() => brigade.HoldOut(ArmOut)),
            Motion.Pause(0.3f),
            Motion.Call(() => flowers.SetParent(place)),
            flowers.HopTo(() => brigade.RightHand, 0.5f, 0.4f, Ease.InOutSine),
            Motion.Call(Take));
    }

    private void OpenDoor()
    {
        door.Active = host.Node.Active = true;
        var leaf = door.Part("leaf");
        // From -0.6 to 1 the width passes through 0, so the leaf seems to swing round its hinge.
        leaf.Scale = new(-0.6f, 1, 1);
        leaf.ScaleTo(1, 0.3f, Ease.InOutSine).Play();
        host.MeetThePlayer();
    }

    private void LayDownHose()
    {
        Hose.Node.Active = false;
        nozzle.Active = true;
        // The resting angle must be read before the next line overwrites it, as the nozzle turns
        // back to it.
        var lying = nozzle.Angle;
        nozzle.WorldAngle = Hose.Angle; // it falls as it was held
        Motion.Together(Hose.Back.MoveTo(Props.At(565, 1018), 0.4f, Ease.InOutSine), Hose.Back.TurnTo(-114, 0.4f, Ease.InOutSine), nozzle.TurnTo(lying, 0.4f, Ease.InOutSine)).Play();
        // Lasts until Take ends it.
        brigade.Hero.BeginFollowingWithBone(Child.Node);
    }

    private void Take()
    {
        // The child's arm drops as the flowers change hands. Only now, after the hop, does the
        // hand's bone take over their place; earlier, both would move them.
        bringing.IsEnabled = false;
        flowers.ScaleTo(0.9f, 0.2f, Ease.OutBack).Play();
        flowers.Add(new BoneFollower { Figure = brigade.Hero.Get<SkeletonRenderer>()!, Bone = "hand-right" });
        ParticlesPlayer.PlayParticlesSimple(Brigade.Hearts, flowers.WorldPosition + new Vector3(0, 0.8f, 0));
        brigade.Hero.StopFollowingWithBone();
        foreach (var friend in (WumbleNPCAnimator[])[brigade.Hero, Child.Wumble, Elder.Wumble, host])
            friend.PlayReaction(NPCResponseType.Success);
    }
}
