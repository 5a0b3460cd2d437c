namespace Activities.Tracing;

/// <summary>
/// The Wumble that a finger leads along a stroke. It never leaves the stroke and never goes back. A finger may wander
/// beside the line and cut corners; one that is too far away loses the Wumble, which waits where it is.
/// </summary>
public sealed class SplineDraggingObject : Component
{
    private const float ProgressThreshold = 0.95f;
    private const float StartGrabRadius = 1.1f; // all of its ring
    private const float DriftStopRadius = 1.2f;

    /// <summary>Whoever goes on without lifting the finger, as with the tail of a 9, need not pass the very beginning.</summary>
    private const float LedOnRadius = 1.8f;

    /// <summary>Whoever begins at the arrow is ahead of it, and whoever writes the stroke again comes from behind. For so long they may be apart.</summary>
    private const float CatchUpSeconds = 0.5f;

    private const float SearchHalfWindowT = 0.12f;
    private const float MaxDeltaTOnGrab = 0.1f;
    private const float MaxDeltaTPerFrame = 0.04f;
    private const float MinWorldImprovementSqr = 0.000001f;
    private const int CoarseSteps = 20;
    private const int FineRounds = 2;

    // Shares of a short stroke are so small that a quick finger would leave the Wumble behind.
    private const float MinSearchDistance = 1.2f;
    private const float MinDistancePerFrame = 0.4f;

    /// <summary>
    /// Whoever leaves the Wumble so near to a corner has turned early and takes it round, as who writes the bows of a B
    /// without touching its stem. So near to the end, it goes on to the next stroke, as from the bow of an R to its leg.
    /// With more room, a line straight across an M would finish it.
    /// </summary>
    private const float EarlyTurn = 1.9f;

    /// <summary>To turn there a finger must come near: one bow round both halves of a 3 is no 3.</summary>
    private const float CornerReach = 1.7f;

    /// <summary>Whoever lets go so near the end has finished: the Wumble covers the star, and all looks done.</summary>
    private const float ArrivalDistance = 1.6f;

    /// <summary>A finger that rests on the star of a short stroke has arrived, too.</summary>
    private const float RestingDistance = 0.25f;

    /// <summary>Of a short stroke, no more than this share is given away.</summary>
    private const float ArrivalShare = 0.3f;

    /// <summary>
    /// A finger that comes back has to stay with the Wumble for a moment. One that scribbles across the letter passes
    /// it again and again, and would take it along a bit each time.
    /// </summary>
    private const float ReturnSeconds = 0.3f;

    // A finger that pulls the wrong way and turns back is taken up at once.
    private const float PullRadius = 0.4f;
    private const float LongestPull = 2.35f;

    private const float TracingSoundPitchStep = 0.025f;
    private const float TracingSoundRepeatedPlayTimeDelay = 0.1f;
    private const float TracingSoundDistanceStep = 0.15f;
    private const float LeapSeconds = 0.35f;
    private const float LeapHeight = 0.7f;

    private TracingStrokeController? currentTracingPart;
    private Action? onCompleted;
    private bool lastTracingPartInCollection;
    private bool wasPressingLastFrame;
    private bool tracingPaused;
    private bool isPulled;
    private bool isLedOn; // the finger that brought it to this stroke is still down, or writes the stroke again from its top
    private float currentT;
    private float turn; // the latest corner, by length, to which the finger has come
    private float returnTimer;
    private float catchUpTimer;
    private float lastTracingSoundPitch;
    private float tracingSoundTimer;
    private float distanceSinceLastSound;
    private Vector2 leapFrom;
    private Vector2? seat;
    private float leapTime;

    public required SplineDraggingObjectAnimator ObjectAnimator { get; init; }

    public SoundClip? TracingAudioClip { get; init; } = SoundClip.Find("sounds/Tracing/Tracing");

    /// <summary>A finger came down on the letter, but not on the Wumble.</summary>
    public event Action? OnMissed;

    /// <summary>A finger has brought it further along its stroke.</summary>
    public event Action? OnMovedOn;

    /// <summary>Presses that took hold of the Wumble during this stroke.</summary>
    public int TapCount { get; private set; }

    /// <summary>A finger leads it.</summary>
    public bool TracingStarted { get; private set; }

    /// <summary>There is a stroke to trace.</summary>
    public bool IsWaiting => currentTracingPart != null && onCompleted != null && !tracingPaused;

    /// <summary>The stroke that waits for a finger or is being traced.</summary>
    public SplineData? Spline => currentTracingPart?.SplineData;

    /// <summary>A finger has led it, if only a bit.</summary>
    public bool HasMoved { get; private set; }

    /// <summary>How far along the stroke it has come.</summary>
    public float Progress => currentT;

    /// <summary>In its units are the strokes.</summary>
    public Node SplineSpace => Node.Parent!;

    private Vector2 Place => currentTracingPart!.SplineData.At(currentT);

    /// <param name="isFirst">It appears where the stroke begins. To all others it leaps over.</param>
    /// <param name="isLast">At the end it celebrates.</param>
    public void StartTracingStroke(TracingStrokeController next, bool isFirst, bool isLast, Action onCompleted)
    {
        isLedOn = !isFirst && wasPressingLastFrame && Vector2.Distance(currentTracingPart!.SplineData.At(1), next.SplineData.At(0)) < LedOnRadius;
        (currentTracingPart, lastTracingPartInCollection, this.onCompleted) = (next, isLast, onCompleted);
        ResetTracing();
        seat = null;
        leapFrom = Node.Position.XY();
        leapTime = isFirst ? LeapSeconds : 0;
        if (isFirst)
            ObjectAnimator.Appear();
    }

    /// <summary>While a menu is open, touches are not meant for the letter.</summary>
    public void PauseTracing(bool pause)
    {
        tracingPaused = pause;
        isPulled = false;
    }

    public Vector3 EvalPosWorld(SplineData spline, float t) => InWorld(spline.At(t));

    /// <summary>Its work is done: it leaps to a seat, and points at what comes.</summary>
    public void Watch(Vector3 attraction, Vector2 seat, float size)
    {
        ObjectAnimator.Grow(size, LeapSeconds);
        (this.seat, leapFrom, leapTime) = (seat, Node.Position.XY(), 0);
        ObjectAnimator.PointAt(attraction);
    }

    /// <summary>Nothing is to be traced.</summary>
    public void Rest()
    {
        if (currentTracingPart != null)
            ObjectAnimator.Disappear();
        currentTracingPart = null;
    }

    protected override void OnStep()
    {
        if (!IsWaiting)
            return;
        tracingSoundTimer += Time.Delta;
        if (Session.Input.Touches is not [{ IsDown: true } touch, ..] || Session.MainCamera is not { } camera)
        {
            LetGo();
            return;
        }
        ObjectAnimator.TryCancelIntroductionAnimation();
        var isNewPress = !wasPressingLastFrame;
        wasPressingLastFrame = true;
        var finger = SplineSpace.ToLocal(camera.ScreenToWorld(touch.Position)).XY();
        if (TracingStarted)
        {
            NoteTurn(finger);
            StopIfDrifted(finger);
        }
        var distance = Vector2.Distance(finger, Place);
        var before = currentT;
        var isMeant = isNewPress && Session.Pick(touch.Position)?.Rect == null;
        isLedOn |= isMeant && Vector2.Distance(finger, Spline!.At(0)) < StartGrabRadius;
        if (TracingStarted)
            Follow(finger, rests: touch.Phase == TouchPhase.Stationary);
        else if (isMeant && distance > StartGrabRadius && currentTracingPart!.IsOnArrow(finger))
            Grab(finger, isNewPress);
        else if (distance > (isLedOn ? LedOnRadius : StartGrabRadius))
            Miss(isMeant);
        else if (isNewPress || isPulled || isLedOn || (returnTimer += Time.Delta) > ReturnSeconds)
            Grab(finger, isNewPress);
        if (!IsWaiting)
            return;
        if (currentT > before)
        {
            isPulled = false;
            OnMovedOn?.Invoke();
        }
        else
        {
            Pull(finger);
        }
        ObjectAnimator.LookAt = TracingStarted || isPulled ? InWorld(currentTracingPart!.Next) : InWorld(finger);
        if (!TracingStarted)
            ObjectAnimator.ReportNoMovement();
    }

    protected override void OnLateStep()
    {
        if (currentTracingPart == null)
            return;
        var place = seat ?? currentTracingPart.SplineData.At(currentTracingPart.Shown);
        if (leapTime < LeapSeconds)
        {
            leapTime += Time.Delta;
            var t = MathF.Min(leapTime / LeapSeconds, 1);
            place = Vector2.Lerp(leapFrom, place, Eases.At(Ease.InOutSine, t)) + new Vector2(0, 4 * LeapHeight * t * (1 - t));
        }
        Node.Position = Node.Position.WithXY(place);
    }

    private void ResetTracing()
    {
        turn = returnTimer = tracingSoundTimer = distanceSinceLastSound = 0;
        lastTracingSoundPitch = 1;
        TapCount = 0;
        TracingStarted = false;
        PauseTracing(false);
        ApplyT(0);
    }

    private void ApplyT(float t)
    {
        currentT = t;
        currentTracingPart!.SetMaterialFillProgress(t);
    }

    private Vector3 InWorld(Vector2 place) => SplineSpace.ToWorld(place.WithZ(0));

    /// <summary>The Wumble stays where it is, and the arrow shows where to go.</summary>
    private void Pull(Vector2 finger)
    {
        var way = finger - Place;
        var distance = way.Length();
        // Straight back counts in full and aside by half: a finger beside the path is no mistake.
        var back = (distance - Vector2.Dot(way, Spline!.DirectionAt(currentT))) / 2;
        isPulled = back >= PullRadius && distance <= LongestPull && (TracingStarted || isPulled);
        if (isPulled)
            currentTracingPart!.ShowNext();
    }

    /// <param name="isMeant">The press was for the letter, and for no button.</param>
    private void Miss(bool isMeant)
    {
        returnTimer = 0;
        if (!isMeant)
            return;
        ObjectAnimator.CallFinger();
        OnMissed?.Invoke();
    }

    private void Grab(Vector2 finger, bool isNewPress)
    {
        catchUpTimer = CatchUpSeconds;
        if (isNewPress)
            TapCount++;
        TracingStarted = HasMoved = true;
        isLedOn = false;
        distanceSinceLastSound = 0;
        ObjectAnimator.ScaleUpOnHold();
        Move(finger, MaxDeltaTOnGrab);
    }

    private void NoteTurn(Vector2 finger)
    {
        var corner = Spline!.CornerAfter(currentT * Spline.Length);
        if (Vector2.Distance(finger, Spline.At(corner / Spline.Length)) < CornerReach)
            turn = corner;
    }

    /// <summary>The way ahead counts: the Wumble may be far from the finger while it runs after it round a corner.</summary>
    private void StopIfDrifted(Vector2 finger)
    {
        if (Vector2.Distance(finger, Spline!.At(FindClosestT_Local(finger, currentT))) <= DriftStopRadius)
        {
            catchUpTimer = 0;
            return;
        }
        catchUpTimer -= Time.Delta;
        if (catchUpTimer > 0)
            return;
        if (!lastTracingPartInCollection && IsNearEnd(EarlyTurn))
            Complete();
        else
            Release();
    }

    private void Follow(Vector2 finger, bool rests)
    {
        distanceSinceLastSound += Move(finger, MathF.Max(MaxDeltaTPerFrame, MinDistancePerFrame / Spline!.Length));
        if (distanceSinceLastSound >= TracingSoundDistanceStep && tracingSoundTimer >= TracingSoundRepeatedPlayTimeDelay)
            PlayTracingSound();
        if (currentT >= ProgressThreshold || (rests && IsNearEnd(RestingDistance)))
            Complete();
    }

    /// <returns>How far it went.</returns>
    private float Move(Vector2 finger, float maxDeltaT)
    {
        var before = Place;
        var closest = FindClosestT_Local(finger, currentT);
        // The nearest place counts, not how far it gets in one frame: so it comes round corners that the finger cuts.
        if (Vector2.DistanceSquared(finger, currentTracingPart!.SplineData.At(closest)) + MinWorldImprovementSqr >= Vector2.DistanceSquared(finger, before))
        {
            ObjectAnimator.ReportNoMovement();
            return 0;
        }
        ApplyT(MathF.Min(closest, currentT + maxDeltaT));
        ObjectAnimator.ReportMovement(InWorld(before), InWorld(Place));
        return Vector2.Distance(before, Place);
    }

    /// <summary>
    /// Looks only a little way ahead: where a stroke meets itself, the nearest place of all could lie far along it.
    /// </summary>
    private float FindClosestT_Local(Vector2 finger, float seedT)
    {
        var way = currentTracingPart!.SplineData;
        var reach = MathF.Max(SearchHalfWindowT * way.Length, MinSearchDistance);
        var corner = way.CornerAfter(seedT * way.Length);
        var ahead = corner - seedT * way.Length;
        if (corner == turn && ahead < EarlyTurn && Vector2.Distance(finger, way.At(seedT)) > PullRadius)
            reach = MathF.Max(reach, ahead + EarlyTurn);
        var (low, high) = (seedT, MathF.Min(seedT + reach / way.Length, 1));
        var (best, result) = (float.MaxValue, seedT);
        for (var i = 0; i < CoarseSteps; i++)
            Try(Maths.Lerp(low, high, i / (CoarseSteps - 1f)));
        // Then between the best one and its neighbours: for a slow finger the steps are too wide, and the Wumble would stop at each.
        var step = (high - low) / (CoarseSteps - 1);
        (low, high) = (MathF.Max(result - step, low), MathF.Min(result + step, high));
        for (var round = 0; round < FineRounds; round++)
        {
            var third = (high - low) / 3;
            if (Try(low + third) < Try(high - third))
                high -= third;
            else
                low += third;
        }
        return result;

        float Try(float t)
        {
            var distance = Vector2.DistanceSquared(finger, way.At(t));
            if (distance < best)
                (best, result) = (distance, t);
            return distance;
        }
    }

    private bool IsNearEnd(float room) => currentT > 0 && 1 - currentT < MathF.Min(room / Spline!.Length, ArrivalShare);

    private void LetGo()
    {
        // Also for a finger that was too quick at the end and has lost it.
        if (wasPressingLastFrame && IsNearEnd(ArrivalDistance))
        {
            wasPressingLastFrame = false;
            Complete();
            return;
        }
        if (wasPressingLastFrame && TracingStarted)
            Release();
        wasPressingLastFrame = isLedOn = isPulled = false;
        ObjectAnimator.LookAt = InWorld(currentTracingPart!.Next);
        ObjectAnimator.ReportNoMovement();
    }

    private void Release()
    {
        TracingStarted = false;
        returnTimer = tracingSoundTimer = distanceSinceLastSound = 0;
        ObjectAnimator.ScaleDownOnRelease();
    }

    private void Complete()
    {
        var completed = onCompleted;
        onCompleted = null;
        TracingStarted = isPulled = false;
        currentTracingPart!.SetMaterialFillProgress(1);
        ObjectAnimator.ForceIdle();
        if (lastTracingPartInCollection)
            ObjectAnimator.Celebrate();
        else
            ObjectAnimator.ScaleDownOnRelease();
        completed?.Invoke();
    }

    private void PlayTracingSound()
    {
        AudioController.TryPlaySoundOnObject(TracingAudioClip, Node, pitch: lastTracingSoundPitch);
        lastTracingSoundPitch += TracingSoundPitchStep;
        tracingSoundTimer = distanceSinceLastSound = 0;
        Haptics.Instance.SoftClick();
        ObjectAnimator.LeaveStar();
    }
}
