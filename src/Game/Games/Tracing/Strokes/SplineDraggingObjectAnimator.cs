/*
 * Turns reports of the Wumble's movement into clips, size, gaze and a pointing arm. The dragging
 * code calls ReportMovement or ReportNoMovement while it steps; these decide animState, and Walk,
 * Stand and Hold put matching clips on two tracks, Main for the body and Direction for the side it
 * faces. OnStep needs no report: it lets boredom set in and moves the arm's weight up or down.
 * Pose, registered with the Wumble while this component is enabled, lays eyes and arm over the
 * clips. The parts meet in lastAnimation, which tells OnStep whether boredom may still start.
 */
namespace Activities.Tracing;

/// <summary>
/// How the small Wumble looks while it is led along: it walks to the side to which it moves, without turning to and fro
/// on curvy strokes, stands, gets bored, and is glad at the end.
/// </summary>
public sealed class SplineDraggingObjectAnimator : Component
{
    private enum Animations
    {
        Idling = 0,
        IdlingActive = 1,
        MovingLeft = 2,
        MovingRight = 3,
    }

    private enum HorizontalDirection
    {
        Left = -1,
        Idle = 0,
        Right = 1,
    }

    private const int Main = (int)SpineAnimationTrack.Main;
    private const int Direction = (int)SpineAnimationTrack.Direction;
    private const float AppearAnimationDuration = 0.15f;
    private const float ScaleUpAnimationDuration = 0.3f;
    private const float HoldScale = 1.15f;
    private const float MixSeconds = 0.2f;
    private const float TimeToStartPlayActiveIdleAnimation = 1;
    private const float StopToIdleDelay = 0.1f;
    private const float DirectionChangeHysteresis = 0.06f;
    /// <summary>
    /// Shortens the wait for a change of side from 0.06 to 0.021 seconds when the frame's own step
    /// is at least 6 pixels.
    /// </summary>
    private const float FastDirectionHysteresisMultiplier = 0.35f;
    private const float FastDirectionChangeThresholdPx = 6; // virtual pixels a frame, as all that follow
    private const float MinDxPxPerFrame = 1;
    private const float VelocitySmoothing = 0.15f;
    private const float MinWorldMoveEps = 0.0005f;
    private const int OppositeFramesToFlip = 2;
    private const float PointSpeed = 12;

    private static readonly Vector2 ArmAtRest = new(34, 86); // from the shoulder to the paw, for the right arm

    private readonly string[] activeIdleAnimations = [nameof(WumbleSpineAnimationName.Wave01), nameof(WumbleSpineAnimationName.IdleStandingFrontal01)];

    private HorizontalDirection animState;
    /// <summary>
    /// Left or Right, never Idle, so that Stand and a very slow start have a side to show.
    /// </summary>
    private HorizontalDirection lastFacingDir = HorizontalDirection.Right;
    private HorizontalDirection dirCandidate;
    private float dirCandidateTimer;
    private float smoothedScreenDeltaX;
    private int oppositeDirFrames;
    private float idleTimer;
    private float playActiveIdleTimer;
    /// <summary>
    /// OnStep asks only whether this is Idling. Every other value keeps boredom from replacing the
    /// clip that runs.
    /// </summary>
    private Animations lastAnimation;
    private bool showingIntroAnimation;
    private bool haveShownIntroAnimation;
    private Vector3? goal;
    private Vector2 pointsTo; // in its drawing
    private float pointing; // how far an arm is on its way there
    private Tween scaleTween;
    private Tween calling;

    public required WumbleWorldSpineController Wumble { get; init; }

    /// <summary>What lies around it: breathes while it waits for a finger.</summary>
    public required ScalePulse Ring { get; init; }

    public required ParticleSystem Trail { get; init; }

    /// <summary>A finger that has lost it, in the world.</summary>
    public Vector3? LookAt { get; set; }

    public void LeaveStar() => Trail.Emit(1);

    /// <summary>"Here I am!"</summary>
    public void CallFinger()
    {
        AudioController.TryPlaySound(SoundClip.Find("sounds/characters/Hop"), volume: 0.6f);
        // Misses can follow each other quickly. The last nudge is brought to its end first, so
        // that two don't shake the node at once.
        calling.Complete();
        calling = Motion.Together(
            Wumble.Node.PunchPosition(new(0.35f, 0, 0), 0.5f, frequency: 4),
            Wumble.Node.PunchAngles(new(0, 0, -10), 0.5f, frequency: 4)).Play();
    }

    /// <summary>"Look there!", until it appears anew.</summary>
    public void PointAt(Vector3 place) => LookAt = goal = place;

    public void Appear()
    {
        // Lets the arm sink again. LookAt stays, as the dragging code sets it anew while a stroke
        // waits.
        goal = null;
        if (haveShownIntroAnimation)
        {
            ResetAnimations();
        }
        else
        {
            // The greeting comes once in this object's life and loops until a finger comes down.
            // lastAnimation may still be Idling meanwhile, so showingIntroAnimation has to hold
            // boredom back.
            haveShownIntroAnimation = showingIntroAnimation = true;
            Wumble.TryPlayAnimation(Main, nameof(WumbleSpineAnimationName.Wave01), loop: true);
        }
        Ring.IsEnabled = true;
        Scale(1, AppearAnimationDuration, Ease.OutSine);
    }

    /// <summary>The first finger has understood.</summary>
    public void TryCancelIntroductionAnimation()
    {
        if (!showingIntroAnimation)
            return;
        showingIntroAnimation = false;
        ResetAnimations();
    }

    public void ScaleUpOnHold()
    {
        Ring.IsEnabled = false;
        Scale(HoldScale, ScaleUpAnimationDuration, Ease.OutSine);
    }

    public void ScaleDownOnRelease()
    {
        Ring.IsEnabled = true;
        Scale(1, ScaleUpAnimationDuration, Ease.OutSine);
    }

    public void Grow(float size, float seconds) => Scale(size, seconds, Ease.InOutSine);

    public void Disappear() => Scale(0, AppearAnimationDuration, Ease.InSine);

    public void Celebrate()
    {
        // Not Idling, so that boredom can't break into the dance. ForceIdle has to come before
        // this method: called afterwards on a walking Wumble, it would reach Stand, which sets
        // Idling and fills the Direction track again.
        lastAnimation = Animations.IdlingActive;
        Ring.IsEnabled = false;
        Ring.Node.ScaleTo(0, ScaleUpAnimationDuration, Ease.InBack).Play();
        Wumble.SetEmptyAnimation(Direction, MixSeconds);
        Wumble.PlayAnimation(WumbleSpineAnimationName.HappyMix01, loop: false, () =>
            Wumble.TryPlayAnimation(Main, nameof(WumbleSpineAnimationName.Dance01), loop: true));
    }

    /// <param name="prevWorldPos">Where it was a frame ago.</param>
    public void ReportMovement(Vector3 prevWorldPos, Vector3 curWorldPos)
    {
        playActiveIdleTimer = 0;
        if (Session.MainCamera is not { } camera || Vector3.DistanceSquared(prevWorldPos, curWorldPos) < MinWorldMoveEps * MinWorldMoveEps)
        {
            ReportNoMovement();
            return;
        }
        idleTimer = 0;
        var dx = camera.WorldToScreen(curWorldPos).X - camera.WorldToScreen(prevWorldPos).X;
        // Each report takes over 15% of the difference, so a single jerk hardly counts: from 0, a
        // step of 5 pixels gives 0.75, one of 10 gives 1.5.
        smoothedScreenDeltaX += (dx - smoothedScreenDeltaX) * VelocitySmoothing;
        // Too slow or too upright to tell a side. A standing Wumble walks the way it last faced, a
        // walking one keeps its side.
        if (MathF.Abs(smoothedScreenDeltaX) < MinDxPxPerFrame)
        {
            oppositeDirFrames = 0;
            if (animState == HorizontalDirection.Idle)
                Walk(lastFacingDir);
            return;
        }
        var now = dx > 0 ? HorizontalDirection.Right : HorizontalDirection.Left;
        // Two reports in a row against the walking side turn it at once, even if the average lags.
        // Walking right with an average of 4, two steps of -4 leave it at 2.8 and 1.78, still to
        // the right, yet the second one turns it left.
        oppositeDirFrames = now == animState ? 0 : oppositeDirFrames + 1;
        if (animState == HorizontalDirection.Idle || oppositeDirFrames >= OppositeFramesToFlip)
        {
            Walk(now);
            return;
        }
        // Here the single steps gave no clear answer, so the average may turn it, but only once it
        // has spoken for the other side long enough.
        var lately = smoothedScreenDeltaX > 0 ? HorizontalDirection.Right : HorizontalDirection.Left;
        if (lately == animState)
            return;
        if (dirCandidate != lately)
            (dirCandidate, dirCandidateTimer) = (lately, 0);
        dirCandidateTimer += Time.Delta;
        if (dirCandidateTimer >= (MathF.Abs(dx) >= FastDirectionChangeThresholdPx ? FastDirectionHysteresisMultiplier : 1) * DirectionChangeHysteresis)
            Walk(lately);
    }

    public void ReportNoMovement() => GoIdleIfDue(Time.Delta);

    public void GoIdleIfDue(float deltaTime)
    {
        idleTimer += deltaTime;
        // Short halts don't interrupt the walk, because a real movement sets the timer back to 0
        // before the 0.1 seconds are full.
        if (idleTimer >= StopToIdleDelay)
            ForceIdle();
    }

    public void ForceIdle()
    {
        // Only a walking Wumble gets the standing clip. One that already stands may be waving out
        // of boredom, and goes on with it though this is called again and again.
        if (animState != HorizontalDirection.Idle)
            Stand();
        animState = dirCandidate = HorizontalDirection.Idle;
        idleTimer = smoothedScreenDeltaX = dirCandidateTimer = 0;
        oppositeDirFrames = 0;
    }

    protected override void OnEnabled() => Wumble.AddAnimationUpdateLocalDelegate(Pose);

    protected override void OnDisabled() => Wumble.RemoveAnimationUpdateLocalDelegate(Pose);

    protected override void OnStep()
    {
        // Covers the same share of the rest in the same time at any frame rate: about 70% in 0.1
        // seconds. It comes before the return, as the arm has to move while there is a goal.
        pointing += ((goal == null ? 0 : 1) - pointing) * (1 - MathF.Exp(-PointSpeed * Time.Delta));
        if (goal != null || showingIntroAnimation || lastAnimation != Animations.Idling || animState != HorizontalDirection.Idle)
            return;
        playActiveIdleTimer += Time.Delta;
        if (playActiveIdleTimer < TimeToStartPlayActiveIdleAnimation)
            return;
        lastAnimation = Animations.IdlingActive;
        Wumble.SetEmptyAnimation(Direction, MixSeconds);
        Wumble.TryPlayAnimation(Main, Session.Random.Pick(activeIdleAnimations), loop: true);
    }

    /// <summary>What lies over its clips: the eyes, and a paw that points.</summary>
    private void Pose(Skeleton skeleton)
    {
        if (Wumble.Bone is { } eyes)
            eyes.Move = LookAt is { } place ? Wumble.SkeletonAnimation.ToDrawing(place) - eyes.At : default;
        var (left, right) = (skeleton.FindBone("arm-left")!, skeleton.FindBone("arm-right")!);
        if (pointing < 0.01f)
            return;
        // Without a goal the last place is kept, so the arm sinks from where it pointed.
        if (goal is { } wanted)
            pointsTo = Wumble.SkeletonAnimation.ToDrawing(wanted);
        // The arm on the place's side of the middle between both shoulders points; side mirrors
        // the resting arm for the left one.
        var (arm, side) = pointsTo.X < left.At.X + (right.At.X - left.At.X) / 2 ? (left, -1) : (right, 1);
        var way = pointsTo - arm.At;
        // Turn from the resting arm to the place, in degrees. The right arm rests at about 68, so
        // a place at angle 0 needs -68.
        var angle = (MathF.Atan2(way.Y, way.X) - MathF.Atan2(ArmAtRest.Y, side * ArmAtRest.X)) / Maths.DegreesToRadians;
        // The remainder keeps the turn within half a circle either way: -282 becomes 78, and the
        // arm doesn't swing the long way round.
        arm.Angle = Maths.Lerp(arm.Angle, MathF.IEEERemainder(angle, 360), pointing);
    }

    private void Walk(HorizontalDirection direction)
    {
        var isNew = animState != direction;
        (animState, dirCandidate, dirCandidateTimer, oppositeDirFrames) = (direction, HorizontalDirection.Idle, 0, 0);
        if (!isNew)
            return;
        lastAnimation = direction == HorizontalDirection.Left ? Animations.MovingLeft : Animations.MovingRight;
        lastFacingDir = direction;
        // Main may still wave from boredom, and has to stand still beneath the walking clip.
        Hold();
        Wumble.TryPlayAnimation(Direction, direction == HorizontalDirection.Left
            ? nameof(WumbleSpineAnimationName.LeftDirectionWalking) : nameof(WumbleSpineAnimationName.RightDirectionWalking), loop: true);
    }

    /// <summary>
    /// Leaves animState and the Main track to its callers.
    /// </summary>
    private void Stand()
    {
        lastAnimation = Animations.Idling;
        Wumble.TryPlayAnimation(Direction, lastFacingDir == HorizontalDirection.Left
            ? nameof(WumbleSpineAnimationName.LeftDirectionStanding) : nameof(WumbleSpineAnimationName.RightDirectionStanding), loop: true);
    }

    private void Hold() => Wumble.TryPlayAnimation(Main, nameof(WumbleSpineAnimationName.IdleStandingFrontal01), loop: true);

    private void ResetAnimations()
    {
        // Has to be set before Stand, which chooses its clip by it.
        lastFacingDir = HorizontalDirection.Right;
        Hold();
        Stand();
        animState = HorizontalDirection.Idle;
        playActiveIdleTimer = 0;
    }

    private void Scale(float to, float seconds, Ease ease) => Node.ScaleTo(to, seconds, ease).Play(ref scaleTween);
}
