namespace Activities;

/// <summary>A hand that shows what to do: it taps, holds, swipes, or leads slowly along a way.</summary>
public sealed class HintHand : Component, IHintHandController
{
    private const float SwipeDuration = 0.5f;
    private const string TapClip = "Tap";
    private const string HoldClip = "Hold";
    private const float LiftsAt = 1.95f; // of that clip, in seconds
    private const string IdleClip = "Idle";
    private const float UsualLength = 2.6f;
    private const float LeadSpeed = 5;
    private const float LeadHoldSeconds = 0.5f;
    private const float FadeSeconds = 0.2f;
    private const float CarriedAlpha = 0.7f;
    private const float MostTurned = 65; // then it lies
    private const float TurnSpeed = 7;
    private const float Hanging = 143.1f; // its palm is right above the fingertip

    private static readonly Vector2 palm = new(0.6f, -0.8f); // from the fingertip
    private static readonly float?[] turns = [null, MostTurned, Hanging, MostTurned / 2];

    private readonly TutorialHandSizeSetter sizeSetter = new();
    private Tween swipeTween;
    private Node? shown;
    private Vector3 toRim;
    private float? turn; // in degrees; without one it lies down as far as there is no room below
    private Routine? running;

    public required SkeletonRenderer SkeletonAnimation { get; init; }

    /// <summary>What it carries along, once more and pale.</summary>
    public required TreeCopy Carried { get; init; }

    /// <summary>Where it points, in the world.</summary>
    public Vector3 Place { get => Node.Position; private set => Node.Position = value; }

    public event Action<HintHand>? OnHideComplete;

    public bool IsAlive { get; set; }

    /// <summary>New hints are refused.</summary>
    public bool IsPaused { get; set; }

    public float LocalRotation { get; set; }

    public bool ComesFromLeft
    {
        get => SkeletonAnimation.Node.Scale.X < 0;
        set => Come(value, null);
    }

    private int Side => ComesFromLeft ? -1 : 1;

    private float Length => UsualLength * SkeletonAnimation.Node.Scale.Y;

    public static HintHand Add(Node parent)
    {
        var node = parent.Add("HintHand");
        var carried = node.Add("Carried");
        carried.Add(new UiGroup { Alpha = CarriedAlpha, FadesAsOne = true });
        var copy = carried.Add(new TreeCopy { Of = carried });
        var skeleton = node.Add("Hand").Add(new SkeletonRenderer { Figure = Figures.Get("hint-hand"), Height = UsualLength, Clip = TapClip });
        return node.Add(new HintHand { SkeletonAnimation = skeleton, Carried = copy });
    }

    /// <param name="times">-1 goes on until it is stopped.</param>
    public void HintTap(Vector3 worldPos, int times, Action? onComplete = null) => Begin(TapRoutine(worldPos, times, onComplete));

    /// <summary>Beside its face, and along with it until it is gone.</summary>
    /// <inheritdoc cref="HintTap(Vector3, int, Action)"/>
    public void HintTap(Node thing, int times, Action? onComplete = null)
    {
        HintTap(Fingertip.Middle(thing), times, onComplete);
        Accompany(thing);
    }

    /// <inheritdoc cref="HintTap(Node, int, Action)"/>
    public void HintHold(Node thing, float holdDuration, Action? onComplete = null)
    {
        HintHold(Fingertip.Middle(thing), holdDuration, onComplete);
        Accompany(thing);
    }

    public void HintHold(Vector3 worldPos, float holdDuration, Action? onComplete = null)
    {
        if (IsPaused)
            return;
        if (holdDuration > 0)
        {
            Begin(HoldRoutine(worldPos, holdDuration, onComplete));
            return;
        }
        Log.Error("HintHold called with non-positive or zero duration. Skipping.");
        onComplete?.Invoke();
    }

    public void HintSwipe(Vector3 startWorldPos, Vector3 endWorldPos, float startHoldDuration, float endHoldDuration, float completeDelayDuration = 0, Action? onComplete = null)
    {
        if (IsPaused)
            return;
        if (startHoldDuration >= 0 && endHoldDuration >= 0)
        {
            Begin(SwipeRoutine(startWorldPos, endWorldPos, startHoldDuration, endHoldDuration, completeDelayDuration, onComplete));
            return;
        }
        Log.Error("HintSwipe called with non-positive durations. Skipping.");
        onComplete?.Invoke();
    }

    /// <summary>Slowly, from the first point to the last, so that one can follow it.</summary>
    /// <param name="carried">Comes along as if it were pulled.</param>
    public void HintAlong(IReadOnlyList<Vector3> way, Node? carried = null, Action? onComplete = null) => Begin(AlongRoutine(way, carried, onComplete));

    public void Pause() => IsPaused = true;

    public void Resume() => IsPaused = false;

    public void SetHandWorldPos(Vector3 position) => Place = position;

    /// <returns>How many seconds it takes.</returns>
    public float PlayAnimation(string clip, bool loop = false) => SkeletonAnimation.Skeleton.Tracks.Set(0, clip, loop).Clip!.Seconds;

    public void StopAndHide()
    {
        StopCurrentHint();
        IsPaused = false;
        OnHideComplete?.Invoke(this);
    }

    public void StopCurrentHint()
    {
        running?.Stop();
        running = null;
        swipeTween.Stop();
        IsAlive = false;
        shown = null;
        Carried.Node.Active = false;
        Carried.Of = Carried.Node; // the hand outlasts what it carried
    }

    protected override void OnEnabled() => SkeletonAnimation.Alpha = 0;

    // Whoever gets this hand next must not inherit a pause or a movement.
    protected override void OnDisabled()
    {
        StopCurrentHint();
        IsPaused = false;
        LocalRotation = 0;
        turn = null;
    }

    protected override void OnLateStep()
    {
        if (shown is { ActiveInTree: false })
        {
            StopAndHide();
            return;
        }
        if (shown != null)
            SetHandWorldPos(Fingertip.Middle(shown) + toRim);
        SetSize(ComesFromLeft);
        var isNew = SkeletonAnimation.Alpha == 0;
        SkeletonAnimation.Alpha = MathF.Min(SkeletonAnimation.Alpha + Time.Delta / FadeSeconds, 1);
        if (Session.MainCamera?.WideView is not { } view)
            return;
        var hand = SkeletonAnimation.Node;
        var angle = AngleIn(view);
        hand.Angle = isNew ? angle : Maths.Lerp(hand.Angle, angle, 1 - MathF.Exp(-TurnSpeed * Time.Delta));
    }

    private void Begin(IEnumerator<Wait?> hint)
    {
        if (IsPaused)
            return;
        StopCurrentHint();
        IsAlive = true;
        running = Run(hint);
    }

    private void Accompany(Node thing)
    {
        if (!IsAlive)
            return;
        shown = thing;
        MoveToRim();
        if (!ComesFromLeft)
            ChooseSide(Place.X); // the rim may lie where there is no more room
        SpareNeighbours();
    }

    // What can be touched as well shall stay in sight, or it is no hint but a riddle.
    private void SpareNeighbours()
    {
        var isUsuallyLeft = ComesFromLeft;
        var (bestLeft, bestTurn, fewest) = (isUsuallyLeft, turns[0], int.MaxValue);
        foreach (var turn in turns)
        {
            foreach (var isLeft in (ReadOnlySpan<bool>)[isUsuallyLeft, !isUsuallyLeft])
            {
                Come(isLeft, turn);
                var covered = Fingertip.CountCovered(shown!, Place, Towards);
                if (covered < fewest)
                    (bestLeft, bestTurn, fewest) = (isLeft, turn, covered);
            }
        }
        Come(bestLeft, bestTurn);
    }

    private void Come(bool isFromLeft, float? turn)
    {
        this.turn = turn;
        SetSize(isFromLeft);
        MoveToRim();
    }

    private void SetSize(bool isFromLeft)
    {
        sizeSetter.SetTutorialHandSize(SkeletonAnimation.Node);
        SkeletonAnimation.Node.Scale *= new Vector3(isFromLeft ? -1 : 1, 1, 1);
    }

    private void MoveToRim()
    {
        if (shown == null)
            return;
        var middle = Fingertip.Middle(shown);
        toRim = ToRim(shown, middle);
        SetHandWorldPos(middle + toRim);
    }

    private Vector3 ToRim(Node thing, Vector3 place)
    {
        SetHandWorldPos(place);
        return Fingertip.ToRim(thing, place, Towards);
    }

    /// <summary>From the fingertip to the palm.</summary>
    private Vector2 Towards => Session.MainCamera?.WideView is { } view
        ? Vector2.Transform(palm * new Vector2(Side, 1), Matrix3x2.CreateRotation(float.DegreesToRadians(AngleIn(view))))
        : palm;

    private float AngleIn(Rect view) => LocalRotation + Side * (turn ?? MostTurned * Eases.At(Ease.InOutSine, Lying(view)));

    /// <summary>The hand hangs to the lower right. Where there is no room below, it comes from the side.</summary>
    /// <returns>From 0 to 1.</returns>
    private float Lying(Rect view) => Math.Clamp(1.25f - (Place.Y - view.Y) / Length, 0, 1);

    /// <summary>It comes from the left where there is no room to the right.</summary>
    /// <param name="right">Of all that it will point at.</param>
    private void ChooseSide(float right)
    {
        if (Session.MainCamera?.WideView is { } view)
            ComesFromLeft = right > view.Right - Length * Maths.Lerp(0.7f, 1.2f, Lying(view));
    }

    private IEnumerator<Wait?> TapRoutine(Vector3 worldPos, int times, Action? onComplete)
    {
        SetHandWorldPos(worldPos);
        ChooseSide(worldPos.X);
        for (var i = 0; times == -1 || i < times; i++)
            yield return Wait.Seconds(PlayAnimation(TapClip));
        Finish(onComplete);
    }

    private IEnumerator<Wait?> HoldRoutine(Vector3 worldPos, float holdDuration, Action? onComplete)
    {
        SetHandWorldPos(worldPos);
        ChooseSide(worldPos.X);
        PlayAnimation(HoldClip);
        yield return Wait.Seconds(holdDuration);
        Finish(onComplete);
    }

    private IEnumerator<Wait?> SwipeRoutine(Vector3 start, Vector3 end, float startHold, float endHold, float completeDelay, Action? onComplete)
    {
        SetHandWorldPos(start);
        ChooseSide(MathF.Max(start.X, end.X));
        PlayAnimation(HoldClip);
        if (startHold > 0)
            yield return Wait.Seconds(startHold);
        swipeTween = Node.MoveTo(end, SwipeDuration, Ease.OutSine).Play();
        yield return Wait.Seconds(SwipeDuration);
        if (endHold > 0)
            yield return Wait.Seconds(endHold);
        if (completeDelay > 0)
            yield return Wait.Seconds(completeDelay);
        Finish(onComplete);
    }

    private IEnumerator<Wait?> AlongRoutine(IReadOnlyList<Vector3> way, Node? carried, Action? onComplete)
    {
        SetHandWorldPos(way[0]);
        ChooseSide(way.Max(static place => place.X));
        if (carried.Exists())
        {
            var toRim = carried.Get<ICarried>()?.Tip == null ? ToRim(carried, way[0]) : default; // tools turn in the hand, about where it holds them
            way = [.. way.Select(place => place + toRim)];
            SetHandWorldPos(way[0]);
            Carry(carried);
            if (carried.Get<ICarried>() is { IsHeldByTip: true, Tip: { } tip })
                Carried.Node.MoveTo(carried.WorldPosition - tip.WorldPosition, LeadHoldSeconds, Ease.InOutSine).Play(ref swipeTween);
        }
        PlayAnimation(HoldClip);
        SkeletonAnimation.Skeleton.Tracks[0]!.End = LiftsAt; // on a long way one would think that the finger may leave
        yield return Wait.Seconds(LeadHoldSeconds);
        var length = 0f;
        for (var i = 1; i < way.Count; i++)
            length += Vector3.Distance(way[i - 1], way[i]);
        var seconds = Math.Clamp(length / LeadSpeed, 0.9f, 4);
        for (var time = 0f; time < seconds; time += Time.Delta)
        {
            SetHandWorldPos(At(way, length * Eases.At(Ease.InOutSine, time / seconds)));
            yield return null;
        }
        SetHandWorldPos(way[^1]);
        yield return Wait.Seconds(LeadHoldSeconds);
        Finish(onComplete);
    }

    private void Carry(Node thing)
    {
        var copy = Carried.Node;
        Carried.Of = thing;
        copy.Position = thing.WorldPosition - Place;
        copy.Scale = thing.WorldScale;
        copy.Angle = thing.WorldAngle;
        copy.Active = true;
    }

    private static Vector3 At(IReadOnlyList<Vector3> way, float distance)
    {
        for (var i = 1; i < way.Count; i++)
        {
            var step = Vector3.Distance(way[i - 1], way[i]);
            if (distance < step)
                return Vector3.Lerp(way[i - 1], way[i], distance / step);
            distance -= step;
        }
        return way[^1];
    }

    private void Finish(Action? onComplete)
    {
        PlayAnimation(IdleClip, loop: true); // for whoever leaves it where it is
        StopCurrentHint();
        onComplete?.Invoke();
    }
}
