namespace Activities.ShakeThePattern;

/// <summary>A Wumble who has come for a drink.</summary>
public sealed class SlushieWumbleNpcAnimator : WumbleNPCAnimator
{
    private const float Height = 6.08f;
    private const float CupScale = 0.76f;
    private const float TakeSeconds = 0.25f;
    private const float SwingOutSeconds = 0.45f;
    private const float TiptoeHeight = 0.3f;
    private const int Face = (int)SpineAnimationTrack.Emotion;

    private static readonly Vector3 cupInArms = new(-0.1f, -0.45f, 0);
    private static readonly Vector3 cupBesideHead = new(-2.95f, 2.6f, 0);

    private Tween rising;

    public required Collider Body { get; init; }

    public SlushieWumbleWorldSpineController WumbleSpineController => (SlushieWumbleWorldSpineController)SpineController;

    /// <summary>A finger is on it.</summary>
    public event Action? OnTouched;

    public int Order
    {
        set => SpineController.SkeletonAnimation.Order = value;
    }

    public static SlushieWumbleNpcAnimator Add(Node parent, WumbleSkins skin, Vector3 at, CupSlushHolder cup)
    {
        var controller = SlushieWumbleWorldSpineController.Add(parent, skin, at, Height, cup.Node);
        var node = controller.Node;
        node.Add("Shadow", new(0, 0.05f, 0)).Add(new SpriteRenderer { Sprite = Art.Shadow, Size = new(3.6f, 0.6f), Order = -11 });
        node.Active = false;
        var touch = node.Add(new GuestTouch { ClickSound = GenericSoundName.None });
        var guest = node.Add(new SlushieWumbleNpcAnimator
        {
            SpineController = controller,
            Body = node.Add(new BoxCollider { Offset = new(0, 2.8f), Size = new(3.6f, 5) }),
        });
        touch.OnClick += () => guest.OnTouched?.Invoke();
        var reach = node.Add("Reach"); // half a cup wider than its body
        reach.Add(new BoxCollider { Offset = new(0, 2.8f), Size = new(4.8f, 6.5f), CatchesTouches = false });
        reach.Add(new DropTarget
        {
            Accepts = thing => thing == cup,
            Entered = (_, _) => guest.ReachFor(cup, isNear: true),
            Left = _ => guest.ReachFor(cup, isNear: false),
        });
        return guest;
    }

    /// <summary>Takes the cup into its arms, with the straw at its mouth, and stretches a little: its toes stay behind the bar.</summary>
    public void Take(CupSlushHolder cup)
    {
        Node.MoveYTo(Node.Y + TiptoeHeight, TakeSeconds, Ease.OutBack).Play(ref rising);
        cup.GoInto(WumbleSpineController.Lap, cupInArms, 0, CupScale, TakeSeconds);
        WumbleSpineController.SetSlushieCupActivity(true);
    }

    /// <summary>Back on its soles.</summary>
    public void Settle(float y, float seconds) => Node.MoveYTo(y, seconds, Ease.InOutSine).Play(ref rising);

    /// <summary>Takes it into one paw and holds it out, to throw it.</summary>
    public void TakeInHand(CupSlushHolder cup)
    {
        WumbleSpineController.HoldInLeftPaw(SwingOutSeconds);
        cup.GoInto(Node, cupBesideHead, 0, CupScale, SwingOutSeconds);
    }

    /// <returns>Its length in seconds.</returns>
    public float Play(WumbleSpineAnimationName name, bool loop = false)
    {
        CurrentPlayingMix = WumbleSpineAnimationsMixType.None; // or its idling would cut in
        return SpineController.PlayAnimation(name, loop);
    }

    /// <summary>Answers a touch, then goes on with what it did.</summary>
    public void Answer(WumbleSpineAnimationName name, WumbleSpineAnimationName then) =>
        SpineController.PlayAnimation(name, loop: false, () => SpineController.PlayAnimation(then, loop: true));

    public float PlayDrinkSlushieRightAnimation() => Play(WumbleSpineAnimationName.DrinkSlushieRight);

    public float PlayDrinkSlushieWrongAnimation() => Play(WumbleSpineAnimationName.DrinkSlushieWrong);

    public float PlayHoldSlushieDrinkAnimation() => Play(WumbleSpineAnimationName.HoldSlushie, loop: true);

    public float PlayIncompleteSlushieDrinkAnimation() => Play(WumbleSpineAnimationName.IncompleteSlushie);

    /// <summary>Whatever else it does, one sees that this wasn't its drink.</summary>
    public void KeepFace(bool isFull) => SpineController.AnimationState.Set(Face, isFull ? "Worried" : "Tugged", loop: true);

    public void LoseFace() => SpineController.SetEmptyAnimation(Face, WumbleWorldSpineController.MIX_DURATION);

    public float PlaySlushieThrowAnimation() => Play(WumbleSpineAnimationName.ThrowLeft01);

    /// <summary>It holds out its paws for a cup that comes near.</summary>
    private void ReachFor(CupSlushHolder cup, bool isNear)
    {
        cup.IsOverlappedWithWumble = isNear;
        if (cup.CurrentInteractionState == InteractionState.Idle)
            WumbleSpineController.SetSlushieCupActivity(isNear);
    }
}
