/*
 * Brings an item in along its way, lets it swing, and sails it down after a click. SetMoveSettings
 * must come before BeginBehaviour, whose Moving state starts the entry tween towards
 * targetPosition. That tween ends in Idle, which reports the arrival and lets OnStep swing the
 * item. Click lowers the same targetPosition, starts a second tween, and that one ends in Idle
 * too, where the freed Wumble stands on the ground.
 */
namespace Activities.NumbersParty;

/// <summary>Is let down on a rope from beyond the screen's edge and hangs there; tapped, its Wumble sails down alone.</summary>
public sealed class MovingCatchItem : CatchItem, IMovingItem
{
    private const float MoveDurationMin = 2.5f;
    private const float MoveDurationMax = 4;
    private const float DelayDurationMax = 1;
    private const float SailingSpeed = 4; // world units a second
    private const float Size = 0.8f;
    private const float SwingAngle = 1.7f;
    private const float SwingSeconds = 3.4f;

    public enum ItemState
    {
        Idle,
        Moving,
    }

    private ItemState currentState;
    /// <summary>
    /// First the place to hang, raised by hangingHeight; from the click on, the place to land.
    /// </summary>
    private Vector3 targetPosition;
    private float hangingHeight;
    /// <summary>
    /// Tells the first Idle from a later one, so that the arrival is reported only once, and allows
    /// the swinging.
    /// </summary>
    private bool hasArrived;
    private float swingTime;
    private Rope? rope;

    /// <summary>Its Wumble cheers only after it was freed and has arrived.</summary>
    public override bool IsBusy => !HideItem || currentState != ItemState.Idle;

    /// <summary>
    /// Takes the longer axis of the remaining way: (1, -3) gives Down. Equal lengths, and so also
    /// no way at all, give None.
    /// </summary>
    private Direction MoveDirection
    {
        get
        {
            var way = targetPosition - Node.Position;
            var (across, up) = (MathF.Abs(way.X), MathF.Abs(way.Y));
            if (across > up)
                return way.X > 0 ? Direction.Right : Direction.Left;
            return up > across ? way.Y > 0 ? Direction.Up : Direction.Down : Direction.None;
        }
    }

    public static CatchItem Add(Node parent)
    {
        var item = CatchItemTemplate.Add(parent, (wumble, back, front, box) => new MovingCatchItem
        {
            rope = AddRope(back.Node.Parent!),
            WumbleAnimator = wumble,
            BackRenderer = back,
            FrontRenderer = front,
            BoxCollider = box,
            BurstSounds = SoundClip.Recordings("sounds/NumbersParty/pinata-crack"),
        });
        item.Node.Scale = new(Size, Size, 1);
        // Kept in step with the scale set here, which replaces the one from the template.
        item.InitScale = item.Node.Scale;
        return item;
    }

    public void SetMoveSettings(MovingItemData data)
    {
        Node.Position = data.StartPosition;
        Node.Angles = data.StartRotation;
        hangingHeight = data.HangingHeight;
        // Hangs above the marked place by hangingHeight, which Click takes off again to land on
        // the place itself.
        targetPosition = data.TargetPosition + new Vector3(0, hangingHeight, 0);
    }

    public override void TryInitialize(ItemVisualData? visual, WumbleSkins skin, Vector3 initialPosition, Action onItemClick, Action onBehaviourFinished)
    {
        base.TryInitialize(visual, skin, initialPosition, onItemClick, onBehaviourFinished);
        WumbleAnimator.Initialize();
    }

    public override void BeginBehaviour() => ChangeState(ItemState.Moving);

    public override void ChangeState<TState>(TState state)
    {
        if (state is not ItemState next)
        {
            Log.Error("Invalid state type. State won't be changed");
            return;
        }
        currentState = next;
        // Moving always begins the entry here, which is why Click writes currentState directly
        // instead of calling this method.
        if (next == ItemState.Moving)
        {
            Enter();
            return;
        }
        if (HideItem)
            WumbleAnimator.StandOnGround();
        // If it was tapped on its way in, the landing is the first Idle and reports the arrival as
        // well.
        if (hasArrived)
            return;
        hasArrived = true;
        NotifyBehaviourFinished();
    }

    public override void Click()
    {
        base.Click();
        rope?.IsEnabled = false;
        // Ends the lean that the swing may have left.
        Node.Angle = 0;
        // Must come before MoveDirection is read below, since that is measured towards the lowered
        // target.
        targetPosition.Y -= hangingHeight;
        WumbleAnimator.TryPlayDirectionalStartAnimation(MoveDirection);
        currentState = ItemState.Moving;
        // Time grows with the distance, so the speed is the same on average: 6 units take 1.5
        // seconds.
        var seconds = Vector3.Distance(Node.Position, targetPosition) / SailingSpeed;
        MoveTween.Stop();
        MoveTween = Node.MoveTo(targetPosition, seconds, Ease.OutSine).Play(() => ChangeState(ItemState.Idle));
        // Both sit below a node scaled by Size, so dividing by Size makes them arrive at
        // SizeOnGround.
        foreach (var part in (Node[])[WumbleAnimator.Node, WumbleAnimator.Shadow.Node])
            part.ScaleTo(SizeOnGround / Size, seconds, Ease.OutSine).Play();
    }

    // It hangs from far above: where it swings to, it also leans.
    protected override void OnStep()
    {
        base.OnStep();
        if (!hasArrived || HideItem)
            return;
        swingTime += Time.Delta;
        // One swing takes 3.4 seconds, and its width grows during the first one, so it starts
        // without a jerk. After 0.85 seconds the sine is 1 but the width only a quarter, which
        // gives 0.425 degrees; at 4.25 seconds it is the full 1.7.
        Node.Angle = SwingAngle * MathF.Sin(swingTime * MathF.Tau / SwingSeconds) * MathF.Min(1, swingTime / SwingSeconds);
        // Computed anew from the target instead of added to X, so that the item cannot drift away.
        Node.X = targetPosition.X + Rope.Length * MathF.Sin(Node.Angle * Maths.DegreesToRadians);
    }

    // The first in the tree lies behind the others.
    private static Rope AddRope(Node item)
    {
        var node = item.Add("Rope");
        node.Index = 0;
        return node.Add(new Rope());
    }

    private void Enter()
    {
        var duration = Session.Random.Range(MoveDurationMin, MoveDurationMax);
        MoveTween.Stop();
        // The random pause keeps items that begin together from coming in as one row.
        MoveTween = Motion.Sequence(Motion.Pause(Session.Random.Range(0, DelayDurationMax)), Node.MoveTo(targetPosition, duration, Ease.InOutSine))
            .Play(() => ChangeState(ItemState.Idle));
    }
}
