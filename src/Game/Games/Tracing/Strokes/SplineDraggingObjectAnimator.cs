namespace Activities.Tracing;

/// <summary>
/// How the small Wumble looks while it is led along: it walks to the side to which it moves, without turning to and fro
/// on curvy strokes, stands, gets bored, and is glad at the end.
/// </summary>
public sealed class SplineDraggingObjectAnimator : Component
{
    private enum HorizontalDirection
    {
        Left = -1,
        Idle = 0,
        Right = 1,
    }

    private const int Main = (int)SpineAnimationTrack.Main;
    private const int Direction = (int)SpineAnimationTrack.Direction;
    private const float AppearSeconds = 0.15f;
    private const float HoldSeconds = 0.3f;
    private const float HoldScale = 1.15f;
    private const float MixSeconds = 0.2f;
    private const float TimeToActiveIdle = 1;
    private const float StopToIdleDelay = 0.1f;
    private const float DirectionHysteresis = 0.06f;
    private const float FastHysteresis = 0.021f;
    private const float FastDx = 6; // virtual pixels a frame, as all that follow
    private const float MinDx = 1;
    private const float VelocitySmoothing = 0.15f;
    private const float MinMove = 0.0005f;
    private const int OppositeFramesToFlip = 2;

    private readonly string[] active = [nameof(WumbleSpineAnimationName.Wave01), nameof(WumbleSpineAnimationName.IdleStandingFrontal01)];

    private HorizontalDirection walking;
    private HorizontalDirection facing = HorizontalDirection.Right;
    private HorizontalDirection candidate;
    private float candidateTimer;
    private float smoothedDx;
    private int oppositeFrames;
    private float idleTimer;
    private float boredTimer;
    private bool isActiveIdle;
    private bool showsIntroduction;
    private bool hasShownIntroduction;
    private Tween scaling;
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
        calling.Complete();
        calling = Motion.Together(
            Wumble.Node.PunchPosition(new(0, 0.35f, 0), 0.5f, frequency: 4),
            Node.PunchScale(new(0.15f), 0.5f, frequency: 4)).Play();
    }

    public void Appear()
    {
        if (hasShownIntroduction)
        {
            ResetAnimations();
        }
        else
        {
            hasShownIntroduction = showsIntroduction = true;
            Wumble.TryPlayAnimation(Main, nameof(WumbleSpineAnimationName.Wave01), loop: true);
        }
        Ring.IsEnabled = true;
        Scale(1, AppearSeconds, Ease.OutSine);
    }

    /// <summary>The first finger has understood.</summary>
    public void TryCancelIntroductionAnimation()
    {
        if (!showsIntroduction)
            return;
        showsIntroduction = false;
        ResetAnimations();
    }

    public void ScaleUpOnHold()
    {
        Ring.IsEnabled = false;
        Scale(HoldScale, HoldSeconds, Ease.OutSine);
    }

    public void ScaleDownOnRelease()
    {
        Ring.IsEnabled = true;
        Scale(1, HoldSeconds, Ease.OutSine);
    }

    public void Disappear() => Scale(0, AppearSeconds, Ease.InSine);

    public void Celebrate()
    {
        isActiveIdle = true;
        Ring.IsEnabled = false;
        Ring.Node.ScaleTo(0, HoldSeconds, Ease.InBack).Play();
        Wumble.SetEmptyAnimation(Direction, MixSeconds);
        Wumble.PlayAnimation(WumbleSpineAnimationName.HappyMix01, loop: false, () =>
            Wumble.TryPlayAnimation(Main, nameof(WumbleSpineAnimationName.Dance01), loop: true));
    }

    /// <param name="from">In the world, as <paramref name="to"/>.</param>
    public void ReportMovement(Vector3 from, Vector3 to)
    {
        boredTimer = 0;
        if (Session.MainCamera is not { } camera || Vector3.DistanceSquared(from, to) < MinMove * MinMove)
        {
            ReportNoMovement();
            return;
        }
        idleTimer = 0;
        var dx = camera.WorldToScreen(to).X - camera.WorldToScreen(from).X;
        smoothedDx += (dx - smoothedDx) * VelocitySmoothing;
        if (MathF.Abs(smoothedDx) < MinDx)
        {
            oppositeFrames = 0;
            if (walking == HorizontalDirection.Idle)
                Walk(facing);
            return;
        }
        var now = dx > 0 ? HorizontalDirection.Right : HorizontalDirection.Left;
        oppositeFrames = now == walking ? 0 : oppositeFrames + 1;
        if (walking == HorizontalDirection.Idle || oppositeFrames >= OppositeFramesToFlip)
        {
            Walk(now);
            return;
        }
        var lately = smoothedDx > 0 ? HorizontalDirection.Right : HorizontalDirection.Left;
        if (lately == walking)
            return;
        if (candidate != lately)
            (candidate, candidateTimer) = (lately, 0);
        candidateTimer += Time.Delta;
        if (candidateTimer >= (MathF.Abs(dx) >= FastDx ? FastHysteresis : DirectionHysteresis))
            Walk(lately);
    }

    public void ReportNoMovement()
    {
        idleTimer += Time.Delta;
        if (idleTimer >= StopToIdleDelay)
            ForceIdle();
    }

    public void ForceIdle()
    {
        if (walking != HorizontalDirection.Idle)
            Stand();
        walking = candidate = HorizontalDirection.Idle;
        idleTimer = smoothedDx = candidateTimer = 0;
        oppositeFrames = 0;
    }

    protected override void OnEnabled() => Wumble.AddAnimationUpdateLocalDelegate(TurnEyes);

    protected override void OnDisabled() => Wumble.RemoveAnimationUpdateLocalDelegate(TurnEyes);

    protected override void OnStep()
    {
        if (showsIntroduction || isActiveIdle || walking != HorizontalDirection.Idle)
            return;
        boredTimer += Time.Delta;
        if (boredTimer < TimeToActiveIdle)
            return;
        isActiveIdle = true;
        Wumble.SetEmptyAnimation(Direction, MixSeconds);
        Wumble.TryPlayAnimation(Main, Session.Random.Pick(active), loop: true);
    }

    private void TurnEyes(Skeleton skeleton)
    {
        if (Wumble.Bone is { } eyes)
            eyes.Move = LookAt is { } place ? Wumble.SkeletonAnimation.ToDrawing(place) - eyes.At : default;
    }

    private void Walk(HorizontalDirection direction)
    {
        var isNew = walking != direction;
        (walking, candidate, candidateTimer, oppositeFrames) = (direction, HorizontalDirection.Idle, 0, 0);
        if (!isNew)
            return;
        isActiveIdle = false;
        facing = direction;
        Hold();
        Wumble.TryPlayAnimation(Direction, direction == HorizontalDirection.Left
            ? nameof(WumbleSpineAnimationName.LeftDirectionWalking) : nameof(WumbleSpineAnimationName.RightDirectionWalking), loop: true);
    }

    private void Stand() => Wumble.TryPlayAnimation(Direction, facing == HorizontalDirection.Left
        ? nameof(WumbleSpineAnimationName.LeftDirectionStanding) : nameof(WumbleSpineAnimationName.RightDirectionStanding), loop: true);

    private void Hold() => Wumble.TryPlayAnimation(Main, nameof(WumbleSpineAnimationName.IdleStandingFrontal01), loop: true);

    private void ResetAnimations()
    {
        isActiveIdle = false;
        facing = HorizontalDirection.Right;
        Hold();
        Stand();
        walking = HorizontalDirection.Idle;
        boredTimer = 0;
    }

    private void Scale(float to, float seconds, Ease ease) => Node.ScaleTo(to, seconds, ease).Play(ref scaling);
}
