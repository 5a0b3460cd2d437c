namespace Activities.NumbersParty;

/// <summary>Is let down on a rope from beyond the screen's edge and hangs there; tapped, its Wumble sails down alone.</summary>
public sealed class MovingCatchItem : CatchItem, IMovingItem
{
    private const float MoveDurationMin = 2.5f;
    private const float MoveDurationMax = 4;
    private const float DelayDurationMin = 0;
    private const float DelayDurationMax = 1;
    private const float SailingSpeed = 9; // world units a second
    private const float Size = 0.55f;
    private const float SwingAngle = 1.7f;
    private const float SwingSeconds = 3.4f;
    private const float HookY = 12; // of all ropes, far above the screen

    public enum ItemState
    {
        Idle,
        Moving,
    }

    private ItemState currentState;
    private bool hasArrived;
    private float swingTime;
    private Rope? rope;

    /// <summary>Its Wumble cheers only after it was freed and has arrived.</summary>
    public override bool IsBusy => !HideItem || currentState != ItemState.Idle;

    public static CatchItem Add(Node parent)
    {
        return CatchItemTemplate.Add(parent, Size, (wumble, back, front, box, layer) => new MovingCatchItem
        {
            rope = AddRope(back.Node.Parent!),
            WumbleAnimator = wumble,
            BackRenderer = back,
            FrontRenderer = front,
            BoxCollider = box,
            Layer = layer,
            BurstSounds = SoundClip.Recordings("sounds/NumbersParty/pinata-crack"),
        });
    }

    public void SetMoveSettings(MovingItemData data)
    {
        // Those further up hide the ropes of those below them.
        HangingPlace = data.TargetPosition with { Z = -0.01f * data.TargetPosition.Y };
        Node.Position = data.StartPosition with { Z = HangingPlace.Z };
        Node.Angles = data.StartRotation;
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
        if (next == ItemState.Moving)
        {
            Enter();
            return;
        }
        if (HideItem)
            WumbleAnimator.StandOnGround();
        if (hasArrived)
            return;
        hasArrived = true;
        NotifyBehaviourFinished();
    }

    public override void Click()
    {
        base.Click();
        rope?.IsEnabled = false;
        WumbleAnimator.TryPlayDirectionalStartAnimation(Direction.Down);
        currentState = ItemState.Moving;
        Land(0, MathF.Max(0.6f, Vector3.Distance(Node.Position, Landing) / SailingSpeed), () => ChangeState(ItemState.Idle));
    }

    // Where it swings to, it also leans. Neighbours swing nearly as one: their ropes are close.
    protected override void OnStep()
    {
        base.OnStep();
        if (!hasArrived || HideItem)
            return;
        swingTime += Time.Delta;
        Node.Angle = SwingAngle * MathF.Sin((float)(Time.Now % SwingSeconds) * MathF.Tau / SwingSeconds + HangingPlace.X / 4) * MathF.Min(1, swingTime / SwingSeconds);
        Node.X = HangingPlace.X + (HookY - HangingPlace.Y) * MathF.Sin(Node.Angle * Maths.DegreesToRadians);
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
        MoveTween = Motion.Sequence(Motion.Pause(Session.Random.Range(DelayDurationMin, DelayDurationMax)), Node.MoveTo(HangingPlace, duration, Ease.InOutSine))
            .Play(() => ChangeState(ItemState.Idle));
    }
}
