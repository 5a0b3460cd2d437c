namespace Activities.ShakeThePattern;

/// <summary>A Wumble who has come for a drink.</summary>
public sealed class SlushieWumbleNpcAnimator : WumbleNPCAnimator
{
    private const float Height = 6.08f;
    private const float CupScale = 0.72f;
    private const float TakeSeconds = 0.25f;
    private const float TiptoeHeight = 0.85f;
    private const int ArmsOrder = 7; // before the cup

    private static readonly Vector3 cupInArms = new(-0.17f, -0.2f, 0);

    private Tween hugging;
    private Tween rising;
    private float hug; // how far its arms are around the cup, from 0 to 1

    /// <summary>Goes along with its belly.</summary>
    public required Node Lap { get; init; }

    /// <summary>Goes along with its right hand.</summary>
    public required Node Hand { get; init; }

    public required SlotsInFront Arms { get; init; }

    public required Collider Body { get; init; }

    /// <summary>A finger is on it.</summary>
    public event Action? OnTouched;

    public int Order
    {
        set => SpineController.SkeletonAnimation.Order = value;
    }

    public static SlushieWumbleNpcAnimator Add(Node parent, WumbleSkins skin, Vector3 at)
    {
        var controller = parent.AddWumble(skin.ToString(), skin, at, Height);
        var node = controller.Node;
        node.Add("Shadow", new(0, 0.05f, 0)).Add(new SpriteRenderer { Sprite = Art.Shadow, Size = new(3.6f, 0.6f), Order = -11 });
        node.Active = false;
        var touch = node.Add(new GuestTouch { ClickSound = GenericSoundName.None });
        var guest = node.Add(new SlushieWumbleNpcAnimator
        {
            SpineController = controller,
            Lap = Follower("belly"),
            Hand = Follower("hand-right"),
            Arms = node.Add(new SlotsInFront("arm-left", "arm-right") { Figure = controller.SkeletonAnimation, Order = ArmsOrder, IsEnabled = false }),
            Body = node.Add(new BoxCollider { Offset = new(0, 2.8f), Size = new(3.6f, 5) }),
        });
        touch.OnClick += () => guest.OnTouched?.Invoke();
        return guest;

        Node Follower(string bone)
        {
            var follower = node.Add(bone);
            follower.Add(new BoneFollower { Figure = controller.SkeletonAnimation, Bone = bone, Turns = true });
            return follower;
        }
    }

    /// <summary>Takes the cup into its arms, with the straw at its mouth, and stands on tiptoe: the bar hides nothing of it.</summary>
    public void Take(CupSlushHolder cup)
    {
        Node.MoveYTo(Node.Y + TiptoeHeight, TakeSeconds, Ease.OutBack).Play(ref rising);
        cup.GoInto(Lap, cupInArms, 10, CupScale, TakeSeconds);
        Hug(1);
    }

    /// <summary>Down from its toes.</summary>
    public void Settle(float y, float seconds) => Node.MoveYTo(y, seconds, Ease.InOutSine).Play(ref rising);

    /// <summary>Takes it into one hand, to throw it.</summary>
    public void TakeInHand(CupSlushHolder cup)
    {
        cup.GoInto(Hand, new(0, -0.8f, 0), 0, CupScale, TakeSeconds);
        Hug(0);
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

    public float PlaySlushieThrowAnimation() => Play(WumbleSpineAnimationName.ThrowRight01);

    protected override void OnCreated()
    {
        base.OnCreated();
        SpineController.AddAnimationUpdateLocalDelegate(PoseArms);
    }

    private void Hug(float share)
    {
        Arms.IsEnabled = true;
        Motion.Value(hug, share, TakeSeconds, Ease.InOutSine, value => hug = value, Node).Play(ref hugging, () => Arms.IsEnabled = hug > 0);
    }

    private void PoseArms(Skeleton skeleton)
    {
        if (hug == 0)
            return;
        Pose("arm-left", -50, 1.3f, default);
        Pose("arm-right", 66, 1.5f, new(-22, 0));

        void Pose(string name, float angle, float stretch, Vector2 move)
        {
            var bone = skeleton.FindBone(name)!;
            bone.Angle = Maths.Lerp(bone.Angle, angle, hug);
            bone.Scale = Vector2.Lerp(bone.Scale, new(1, stretch), hug);
            bone.Move = Vector2.Lerp(bone.Move, move, hug);
        }
    }
}
