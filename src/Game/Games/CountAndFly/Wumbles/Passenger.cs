using Activities.Toolkit;

namespace Activities.CountAndFly;

/// <summary>
/// A Wumble on its way. Aboard they sit so close that only heads are seen, which duck and pop up again where others would wave.
/// </summary>
public sealed class Passenger : TouchButton
{
    private const float Duck = 0.14f;
    private const int InFrontOrder = 40;
    private const float LeapHeight = 1.1f;
    private const float GroundY = -4.68f;

    private static readonly string[] limbs = ["back", "arm-left", "arm-right", "foot-left", "foot-right"];

    private Tween ducking;
    private Tween running;
    private (Node Parent, float Scale)? awaitedAt; // its seat, while it is elsewhere
    private SpriteRenderer? shadow; // beside it, as it stays on the ground when it leaps

    public required WumbleNPCAnimator Wumble { get; init; }

    public required HeadCount Count { get; init; }

    /// <summary>Where it sits or is about to.</summary>
    public CountAndFlyWumbleSlot? Slot { get; set; }

    public bool IsAboard { get; private set; }

    private int Order
    {
        set => Wumble.SpineController.SkeletonAnimation.Order = value;
    }

    public static Passenger Add(Node parent, WumbleSkins skin, HeadCount count)
    {
        var wumble = parent.AddWumbleNpc("Wumble", skin, height: CountAndFlyWumbleAnimationHandlerBase.WumbleHeight);
        wumble.Node.Add(new BoxCollider { Offset = new(0, 3), Size = new(3.6f, 4.6f) });
        wumble.Node.Add(new WatchesFinger { Wumble = wumble.SpineController.SkeletonAnimation, LooksBack = true });
        return wumble.Node.Add(new Passenger { Wumble = wumble, Count = count, ClickSound = GenericSoundName.None });
    }

    public void TakeSeat(bool aboard)
    {
        Order = Slot!.Order;
        IsAboard = aboard;
        Cover(aboard);
        if (aboard)
            Wumble.ForceSimpleIdleAnimation(); // whoever hops hides a neighbour
    }

    public void GetUp()
    {
        ducking.Stop();
        IsAboard = false;
    }

    /// <param name="isWhole">In the air, between the rim that it sat behind and the next one.</param>
    public void ShowWhole(bool isWhole)
    {
        if (isWhole)
            Cover(false);
        Order = isWhole ? InFrontOrder : Slot!.Order;
    }

    /// <summary>Leaves its seat free and stands somewhere before it, large.</summary>
    public void WaitAt(Node parent, float x, float height)
    {
        awaitedAt = (Node.Parent!, Node.Scale.X);
        Node.SetParent(parent, keepWorld: false);
        Node.Position = new(x, GroundY, 0);
        Node.Scale = new(height / CountAndFlyWumbleAnimationHandlerBase.WumbleHeight);
        shadow = parent.Add("Shadow", Node.Position).Add(new SpriteRenderer { Sprite = Art.Shadow, Size = new(height * 0.75f, height * 0.12f), Order = -1 });
    }

    /// <summary>Along the ground, and up with a jump, in which it gets as small as the others. Told again, it hurries.</summary>
    public void RunToSeat(float seconds)
    {
        if (awaitedAt is not { } home)
            return;
        Order = InFrontOrder;
        Wumble.PlayRunRightAnimation();
        var x = Node.Parent!.ToLocal(home.Parent.ToWorld(Slot!.WumbleSlot)).X;
        Motion.Together(shadow!.Node.MoveXTo(x, seconds, Ease.InOutSine), Node.MoveXTo(x, seconds, Ease.InOutSine)).Play(ref running, () =>
        {
            awaitedAt = null;
            shadow.FadeTo(0, 0.25f, Ease.OutSine).Play(shadow.Node.Destroy);
            var number = home.Parent.GetAbove<CountAndFlyWumbleAnimationHandlerBase>()!;
            JumpUntilAnimationHelper.BuildJumpSequence(this, home.Parent, home.Scale, 0, new(), number.PlayWumbleJumpSound);
        });
    }

    /// <summary>It is meant.</summary>
    public void Beckon()
    {
        if (IsAboard)
        {
            PopUp();
            return;
        }
        Wumble.MeetThePlayer();
        Wumble.StopAnimationSound(); // the number is heard
    }

    public void Laugh()
    {
        if (IsAboard)
            Wumble.PlayReaction(NPCResponseType.Funny, idleAfterPlaying: false, onReactionFinished: Wumble.ForceSimpleIdleAnimation);
        else
            Wumble.PlayReaction(NPCResponseType.Funny);
    }

    public override void Click()
    {
        base.Click();
        Count.Touch(this);
        if (awaitedAt != null)
            Leap();
        else if (Slot?.WumbleSlot == Node.Position || ducking.IsRunning)
            PopUp(); // in mid-jump it has no time
    }

    private void PopUp()
    {
        var y = Slot!.WumbleSlot.Y;
        Motion.Sequence(Node.MoveYTo(y - Duck, 0.08f, Ease.OutQuad), Node.MoveYTo(y, 0.25f, Ease.OutBack)).Play(ref ducking);
    }

    private void Leap()
    {
        if (!ducking.IsRunning)
            Motion.Sequence(Node.MoveYTo(GroundY + LeapHeight, 0.2f, Ease.OutQuad), Node.MoveYTo(GroundY, 0.2f, Ease.InQuad)).Play(ref ducking);
    }

    private void Cover(bool isCovered) => Wumble.SpineController.SkeletonAnimation.Skeleton.Cover(isCovered, limbs);
}
