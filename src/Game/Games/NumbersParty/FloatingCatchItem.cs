namespace Activities.NumbersParty;

/// <summary>Rises from the ground and bobs; tapped, its Wumble drops down.</summary>
public sealed class FloatingCatchItem : CatchItem, IFloatingItem
{
    private const float TargetYPositionMin = -1.5f; // lower down stand those who are out already
    private const float TargetYPositionMinOfMany = -2.7f;
    private const float TargetYPositionMax = 1.6f; // higher up are the buttons
    private const int HeightsTried = 20;
    private const float RoomOnGround = 1.4f;
    private const int PlacesToEachSide = 5;
    private const float ZAngle = 15;
    private const float HoverDistance = 0.25f;
    private const float AmplitudeMin = 0.25f;
    private const float AmplitudeMax = 1.5f;
    private const float FloatDurationMin = 2.5f;
    private const float FloatDurationMax = 4;
    private const float HoverDuration = 1.2f;
    private const float Sway = 9;
    private const float SwayDuration = 1.7f;
    private const float JumpDuration = 0.4f;
    private const float GroundYOffset = 0.2f;
    private const float DustScale = 0.5f;

    public enum ItemState
    {
        Idle,
        Floating,
        Hovering,
        Jumping,
    }

    private ItemState currentState;
    private Curve? movementCurve;
    private float groundMaxY;
    private float lift;
    private Vector2? restingPlace; // also while it is still on its way
    private Tween sway;

    private IEnumerable<FloatingCatchItem> Others => Node.Parent!.AllBelow<FloatingCatchItem>().Where(other => other != this);

    public override bool IsBusy => currentState != ItemState.Idle;

    /// <param name="lift">How far above the drawing's middle there is most room for the Wumble.</param>
    public static CatchItem Add(Node parent, string burstSounds, float lift = 0) => CatchItemTemplate.Add(parent, (wumble, back, front, box) =>
    {
        wumble.Node.Y += lift;
        return new FloatingCatchItem
        {
            lift = lift,
            WumbleAnimator = wumble,
            BackRenderer = back,
            FrontRenderer = front,
            BoxCollider = box,
            BurstSounds = SoundClip.Recordings(burstSounds),
        };
    });

    public void SetFloatSettings(Curve? curve, float groundTop) => (movementCurve, groundMaxY) = (curve, groundTop);

    public override void TryInitialize(ItemVisualData? visual, WumbleSkins skin, Vector3 initialPosition, Action onItemClick, Action onBehaviourFinished)
    {
        base.TryInitialize(visual, skin, initialPosition, onItemClick, onBehaviourFinished);
        Node.Angle = Session.Random.Range(-ZAngle, ZAngle);
        // Just out of sight: from deeper down the child would wait before an empty meadow.
        Node.Y = CameraUtils.GetMainCameraBounds().LowerLeft.Y - FrontRenderer.Bounds.Top - FrontRenderer.Node.Y;
    }

    public override void BeginBehaviour() => ChangeState(ItemState.Floating);

    public override void Click()
    {
        base.Click();
        ChangeState(ItemState.Jumping);
    }

    public override void ChangeState<TState>(TState state)
    {
        if (state is not ItemState next)
        {
            Log.Error("Invalid state type. State won't be changed");
            return;
        }
        currentState = next;
        switch (next)
        {
            case ItemState.Idle:
                WumbleAnimator.StandOnGround();
                break;
            case ItemState.Floating:
                Rise();
                break;
            case ItemState.Hovering:
                Hover();
                NotifyBehaviourFinished();
                break;
            case ItemState.Jumping:
                Drop();
                break;
        }
    }

    private void Rise()
    {
        var start = Node.Position;
        var height = PickHeight(start.X);
        restingPlace = new(start.X, height);
        var amplitude = Session.Random.Range(AmplitudeMin, AmplitudeMax);
        var duration = Session.Random.Range(FloatDurationMin, FloatDurationMax);
        MoveTween.Stop();
        MoveTween = Motion.Of(duration, Ease.InSine, t =>
            Node.Position = new(start.X + (movementCurve?.At(t) ?? 0) * amplitude, Maths.Lerp(start.Y, height, t), start.Z), Node).Play(() => ChangeState(ItemState.Hovering));
    }

    // Of some heights the one with the most room, so that nobody hides behind another one.
    private float PickHeight(float x)
    {
        var lowest = Others.Count() < CountingPart.ManyItems ? TargetYPositionMin : TargetYPositionMinOfMany;
        var taken = Others.Select(other => other.restingPlace).OfType<Vector2>().ToArray();
        return Enumerable.Range(0, HeightsTried)
            .Select(_ => Session.Random.Range(lowest, TargetYPositionMax))
            .MaxBy(height => taken.Select(place => Vector2.Distance(place, new(x, height))).DefaultIfEmpty().Min());
    }

    private void Hover()
    {
        MoveTween.Stop();
        MoveTween = Node.MoveYTo(Node.Y + HoverDistance, HoverDuration, Ease.InOutSine).Loop(Cycle.Yoyo);
        sway = Node.TurnTo(Node.Angle > 0 ? Node.Angle - Sway : Node.Angle + Sway, SwayDuration, Ease.InOutSine).Loop(Cycle.Yoyo);
    }

    private void Drop()
    {
        sway.Stop();
        Node.Angle = 0;
        WumbleAnimator.PlayDraggingAnimation();
        var ground = groundMaxY + Session.Random.Range(-GroundYOffset, GroundYOffset);
        var x = PickGround();
        restingPlace = new(x, ground);
        MoveTween.Stop();
        // Who lands further down stands nearer.
        MoveTween = Node.MoveTo(new(x, ground, ground), JumpDuration, Ease.InOutSine).Play(Land);
        WumbleAnimator.Node.MoveYTo(WumbleAnimator.Node.Y - lift, JumpDuration, Ease.InOutSine).Play();
    }

    // As near as it can be, but all guests must be seen to be counted.
    private float PickGround()
    {
        var taken = Others.Where(other => other.HideItem).Select(other => other.restingPlace!.Value.X).ToArray();
        var free = Enumerable.Range(-PlacesToEachSide, 2 * PlacesToEachSide + 1).Select(place => place * RoomOnGround).Except(taken);
        return free.DefaultIfEmpty(Node.X).MinBy(x => MathF.Abs(x - Node.X));
    }

    private void Land()
    {
        ParticlesPlayer.PlayParticlesSimple(Effects.Dust, WumbleAnimator.WorldPosition, Color.White, DustScale, Node.Parent);
        var wumble = WumbleAnimator.Node;
        var size = new Vector3(SizeOnGround);
        Motion.Sequence(
            wumble.ScaleTo(size * new Vector3(1.2f, 0.75f, 1), 0.08f, Ease.OutQuad),
            wumble.ScaleTo(size, 0.4f, Ease.OutBack)).Play();
        ChangeState(ItemState.Idle);
    }
}
