/*
 * Moves one guest item through a small state machine. TryInitialize sets the hanging place and a
 * slight tilt, then BeginBehaviour puts the item below the view and starts Floating. The end of
 * the rising tween leads to Hovering, which reports the behaviour as finished, and a click leads
 * to Jumping, whose landing callback returns to Idle. ChangeState is the one place that writes the
 * state and starts the motion belonging to it. HangAt must come after TryInitialize, which would
 * overwrite its place, and before BeginBehaviour, which reads the scale.
 */
namespace Activities.NumbersParty;

/// <summary>Rises from the ground and bobs; tapped, its Wumble drops down.</summary>
public sealed class FloatingCatchItem : CatchItem, IFloatingItem
{
    private const float Size = 0.66f;
    private const float ZAngle = 5;
    private const float HoverDistance = 0.25f;
    private const float AmplitudeMin = 0.25f;
    private const float AmplitudeMax = 0.6f; // neighbours are near
    private const float FloatDurationMin = 2.5f;
    private const float FloatDurationMax = 4;
    private const float HoverDuration = 1.2f;
    private const float Sway = 6;
    private const float SwayDuration = 1.7f;
    private const float JumpDuration = 0.4f;
    private const float FallingSpeed = 16; // world units a second, for those from far away
    private const float FallHeight = 0.8f;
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
    /// <summary>
    /// The Wumble is raised by this when built, the hanging place is lowered by it, and Drop takes
    /// it from the Wumble again.
    /// </summary>
    private float lift;
    private Tween sway;

    /// <summary>
    /// Also true while the item only hovers and waits for a tap; it turns false again on landing.
    /// </summary>
    public override bool IsBusy => currentState != ItemState.Idle;

    /// <param name="lift">How far above the drawing's middle there is most room for the Wumble.</param>
    public static CatchItem Add(Node parent, string burstSounds, float lift = 0) => CatchItemTemplate.Add(parent, Size, (wumble, back, front, box, layer) =>
    {
        wumble.Node.Y += lift;
        return new FloatingCatchItem
        {
            lift = lift,
            WumbleAnimator = wumble,
            BackRenderer = back,
            FrontRenderer = front,
            BoxCollider = box,
            Layer = layer,
            BurstSounds = SoundClip.Recordings(burstSounds),
        };
    });

    /// <summary>
    /// Null means a straight rise, since Rise reads a missing curve as 0.
    /// </summary>
    public void SetFloatSettings(Curve? curve) => movementCurve = curve;

    public override void TryInitialize(ItemVisualData? visual, WumbleSkins skin, Vector3 initialPosition, Action onItemClick, Action onBehaviourFinished)
    {
        base.TryInitialize(visual, skin, initialPosition, onItemClick, onBehaviourFinished);
        HangingPlace = initialPosition - new Vector3(0, lift, 0); // a balloon's string hangs below its place
        // Between -5 and 5 degrees. Hover later reads the sign to choose the way it sways.
        Node.Angle = Session.Random.Range(-ZAngle, ZAngle);
    }

    /// <summary>Another place than that of all, and another size.</summary>
    public void HangAt(Vector3 place, float size)
    {
        HangingPlace = place - new Vector3(0, lift, 0);
        // X stays as the start of the rise, because BeginBehaviour replaces only Y; Z is kept so
        // that the depth order does not change.
        Node.Position = place with { Z = Node.Z };
        Node.Scale = InitScale = new(size, size, 1);
    }

    public override void BeginBehaviour()
    {
        // Just out of sight: from deeper down the child would wait before an empty meadow.
        Node.Y = Session.MainCamera!.WideView.Y - (FrontRenderer.Bounds.Top + FrontRenderer.Node.Y) * Node.Scale.Y;
        ChangeState(ItemState.Floating);
    }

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
        // Stored before the switch, so that whoever is told of the finished behaviour already
        // finds the new state.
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
                // Arrival in the air counts as finished, not the later landing, which goes to Idle
                // and reports nothing here.
                NotifyBehaviourFinished();
                break;
            case ItemState.Jumping:
                Drop();
                break;
        }
    }

    /// <summary>
    /// Blends from the start to the hanging place and adds the curve's value times the amplitude to
    /// X: 0.5 with an amplitude of 0.4 shifts it by 0.2. The curve has to end at 0 for the item to
    /// arrive exactly at HangingPlace.
    /// </summary>
    private void Rise()
    {
        var start = Node.Position;
        var amplitude = Session.Random.Range(AmplitudeMin, AmplitudeMax);
        var duration = Session.Random.Range(FloatDurationMin, FloatDurationMax);
        MoveTween.Stop();
        MoveTween = Motion.Of(duration, Ease.InSine, t =>
            Node.Position = Vector3.Lerp(start, HangingPlace, t) + new Vector3((movementCurve?.At(t) ?? 0) * amplitude, 0, 0), Node)
            .Play(() => ChangeState(ItemState.Hovering));
    }

    private void Hover()
    {
        MoveTween.Stop();
        MoveTween = Node.MoveYTo(Node.Y + HoverDistance, HoverDuration, Ease.InOutSine).Loop(Cycle.Yoyo);
        // Turns through upright to the other side: from 4 degrees it sways between 4 and -2, from
        // -4 between -4 and 2.
        sway = Node.TurnTo(Node.Angle > 0 ? Node.Angle - Sway : Node.Angle + Sway, SwayDuration, Ease.InOutSine).Loop(Cycle.Yoyo);
    }

    private void Drop()
    {
        // The sway loops without end and would go on turning the item during the fall.
        sway.Stop();
        WumbleAnimator.PlayDraggingAnimation();
        // Near guests still take 0.4 seconds; beyond 6.4 units the speed decides, so 16 units take
        // one second.
        var duration = MathF.Max(JumpDuration, Vector3.Distance(Node.Position, Landing) / FallingSpeed);
        Land(FallHeight, duration, HitGround);
        // Runs as long as the fall, so that the lift is used up just as the Wumble touches the
        // lawn.
        WumbleAnimator.Node.MoveYTo(WumbleAnimator.Node.Y - lift, duration, Ease.InOutSine).Play();
    }

    private void HitGround()
    {
        ParticlesPlayer.PlayParticlesSimple(Effects.Dust, WumbleAnimator.WorldPosition, Color.White, DustScale, Node.Parent);
        var wumble = WumbleAnimator.Node;
        Motion.Sequence(
            wumble.ScaleTo(new Vector3(1.2f, 0.75f, 1), 0.08f, Ease.OutQuad),
            wumble.ScaleTo(1, 0.4f, Ease.OutBack)).Play();
        // Does not wait for the squash to end, so the item is no longer busy while the Wumble is
        // still springing back.
        ChangeState(ItemState.Idle);
    }
}
