/*
 * Moves the Wumble through the laundry: it pushes the basket in, hops in and out, stands on a
 * stool and walks between the machines. Add builds it with its shadow, stool, basket holder and
 * two rim paws; the laundry parts then call its moves one after the other. The methods share
 * moveTween for where it goes and isDeep for how low it stands in the basket. Those that return an
 * enumerator must be waited for, as their later steps run only then; the others start their tweens
 * and return at once.
 */
namespace Activities.VuzaDadaraz;

/// <summary>How the Wumble brings the socks, rides along in the basket, and walks about between the machines.</summary>
public sealed class WumbleAnimator_VuzaDadaraz : WumbleNPCAnimator
{
    private const float Height = 5.5f;
    private const int Order = 22;
    private const float InBasket = 0.88f; // a little smaller, or it wouldn't fit in
    private const float Drop = 1.55f;
    private const float HopSeconds = 0.55f;
    private const float WumbleMoveDuration = 1;
    private const float StepUpSeconds = 0.34f;
    private const float StoolHeight = 1.5f;
    private const float OnStool = 0.88f;
    private const float OntoStool = 0.2f; // higher, its curl would be behind the words at the top
    private const float StoolSeconds = 0.3f;

    private static readonly Vector3 onSocks = new(0, 2.05f, 0); // above the basket's foot
    private static readonly Vector3 basketLocation = new(2.9f, -0.1f, 0);
    private static readonly Vector3 besideMachine = new(-0.7f, 0, 0); // from its stool: on the floor it is larger
    private static readonly Vector2 rim = new(1.04f, 2.46f);

    /// <summary>
    /// Every move of the Wumble's node is played through this one handle. Changes of its size are
    /// not, so they run beside a move.
    /// </summary>
    private Tween moveTween;
    /// <summary>
    /// True while it stands on the basket's floor, false on the socks. PlaceInBasket reads it, so
    /// it has to be set before a move into the basket is started.
    /// </summary>
    private bool isDeep;

    public required Node Basket { get; init; }

    /// <summary>The basket hangs there while it is pushed.</summary>
    public required Node BasketLocation { get; init; }

    /// <summary>On the floor, so only while it stands there.</summary>
    public required Node Shadow { get; init; }

    /// <summary>On it the Wumble is as tall as a machine.</summary>
    public required Node Stool { get; init; }

    public required IReadOnlyList<HoldingArm> PawsOnRim { get; init; }

    /// <summary>
    /// With socks the feet are at y -4.86 + 2.05 = -2.81, and without them 1.55 lower, at -4.36.
    /// </summary>
    private Vector3 PlaceInBasket => SorterReferences_VuzaDadaraz.BasketPlace + onSocks - new Vector3(0, isDeep ? Drop : 0, 0);

    public static WumbleAnimator_VuzaDadaraz Add(Node room, WumbleSkins skin, Node basket)
    {
        var controller = room.AddWumble("Wumble", skin, basket.Position - basketLocation, Height, Order);
        var shadow = controller.Node.Add("Shadow");
        shadow.Add(new SpriteRenderer { Sprite = Wumbles.Art.Shadow, Size = new(4.6f, 0.5f), Order = Basket_VuzaDadaraz.BackOrder - 1 });
        var stool = room.Add("Stool");
        // The middle lies at 0.65 and the picture is 1.7 high, so its top is at 1.5. That is
        // StoolHeight, where HopOntoStool puts the feet.
        stool.Add("Picture", new(0, StoolHeight / 2 - 0.1f, 0)).Add(new SpriteRenderer { Sprite = Art.Games.Veterinarian.Stool, Size = new(3.6f, StoolHeight + 0.2f), Order = Basket_VuzaDadaraz.BackOrder });
        // Size zero keeps it out of sight until HopOntoStool lets it grow.
        stool.Scale = Vector3.Zero;
        return controller.Node.Add(new WumbleAnimator_VuzaDadaraz
        {
            SpineController = controller,
            Basket = basket,
            BasketLocation = controller.Node.Add("Before its paws", basketLocation / InBasket),
            Shadow = shadow,
            Stool = stool,
            PawsOnRim = [OnRim(isLeft: true), OnRim(isLeft: false)],
        });

        // Both paws grip the rim at the same height, at x -1.04 and 1.04, and are drawn just
        // behind the basket's front. They start let go, until HopIn calls Hold.
        HoldingArm OnRim(bool isLeft) => controller.Node.Add("Paw on the rim").Add(new HoldingArm
        {
            Wumble = controller,
            Thing = basket,
            Grip = rim * new Vector2(isLeft ? -1 : 1, 1),
            Order = SorterReferences_VuzaDadaraz.BasketFrontOrder - 1,
            IsLeft = isLeft,
            IsOverEdge = true,
            LetsGo = true,
        });
    }

    public void Push(float seconds)
    {
        // Remembered now, because the basket hangs on the Wumble during the push and has to go
        // back when it ends.
        var room = Basket.Parent!;
        // The holder lies at basketLocation / 0.88 inside the Wumble. Only at this size is the
        // real distance basketLocation again: 2.9 / 0.88 is about 3.3, and times 0.88 it is 2.9.
        Node.Scale = new(InBasket);
        Node.WorldPosition = Basket.WorldPosition - basketLocation;
        Basket.SetParent(BasketLocation);
        PlayPushRightAnimation();
        // The Wumble stops short by basketLocation, at (-9.2, -4.76), so that the basket comes to
        // stand on BasketPlace.
        Node.MoveWorldTo(SorterReferences_VuzaDadaraz.BasketPlace - basketLocation, seconds, Ease.OutSine).Play(ref moveTween, () => Basket.SetParent(room));
    }

    /// <param name="isEmpty">Then it stands on the basket's floor, and little is seen of it.</param>
    public IEnumerator<Wait?> HopIn(bool isEmpty)
    {
        isDeep = isEmpty;
        Shadow.Active = false;
        PlayJumpAnimation();
        Node.ScaleTo(InBasket, HopSeconds, Ease.InOutSine).Play();
        Node.HopTo(PlaceInBasket, 2.2f, HopSeconds, Ease.Linear).Play(ref moveTween);
        yield return Wait.Seconds(HopSeconds);
        Squash();
        Hold(true);
        PlayRandomIdleAnimation();
    }

    /// <summary>The socks go from under its feet, or come back there.</summary>
    public void StandOnFloor(bool isOnFloor)
    {
        // Already there: without this, a repeated call would play the drop, the surprise and its
        // sound again.
        if (isDeep == isOnFloor)
            return;
        isDeep = isOnFloor;
        if (isOnFloor)
        {
            Node.MoveTo(PlaceInBasket, 0.25f, Ease.InQuad).Play(ref moveTween, Squash);
            SpineController.TryPlayAnimation((int)SpineAnimationTrack.Emotion, "Surprised", loop: false);
            SpineController.PlayAnimationSound("sounds/characters/Surprised", loop: false);
        }
        else
        {
            Node.MoveTo(PlaceInBasket, 0.3f, Ease.OutBack).Play(ref moveTween);
        }
    }

    /// <summary>Hooray! Paws up, and a bounce.</summary>
    public void CheerInBasket()
    {
        // The paws stay off the rim after this, as only HopIn puts them back.
        Hold(false);
        PlayReaction(NPCResponseType.Success);
        // Start and goal are the same when it stands still, so the hop becomes a bounce on the
        // spot, on the socks or on the floor as isDeep says.
        Node.HopTo(PlaceInBasket, 0.6f, 0.4f, Ease.Linear).Play(ref moveTween);
    }

    /// <summary>
    /// The way out of the basket, and also both ways of the stool. The shadow shows only after the
    /// landing, as it belongs to the floor.
    /// </summary>
    public IEnumerator<Wait?> HopOutTo(Vector3 place, float scale, float height)
    {
        Hold(false);
        PlayJumpAnimation();
        Node.ScaleTo(scale, HopSeconds, Ease.InOutSine).Play();
        Node.HopTo(place, height, HopSeconds, Ease.Linear).Play(ref moveTween);
        yield return Wait.Seconds(HopSeconds);
        Shadow.Active = true;
        PlayRandomIdleAnimation();
    }

    /// <summary>
    /// No iterator itself: stool and shadow are set at the call, and only the hop waits for the
    /// caller to run what is returned.
    /// </summary>
    public IEnumerator<Wait?> HopOntoStool(Vector3 place)
    {
        Stool.Position = place;
        Stool.ScaleTo(1, StoolSeconds, Ease.OutBack).Play();
        // The shadow shrinks with the Wumble, so its offset is divided by that size: -1.5 / 0.88
        // is about -1.7, which at size 0.88 is 1.5 below the feet, on the floor.
        Shadow.Position = new(0, -StoolHeight / OnStool, 0);
        return HopOutTo(place + new Vector3(0, StoolHeight, 0), OnStool, OntoStool);
    }

    /// <summary>
    /// Takes its goal from the place HopOntoStool gave the stool, 0.7 to the left of it. The shadow
    /// goes back under the feet, and HopOutTo shows it on landing.
    /// </summary>
    public IEnumerator<Wait?> HopOffStool()
    {
        (Shadow.Active, Shadow.Position) = (false, Vector3.Zero);
        Stool.ScaleTo(0, StoolSeconds, Ease.InBack).Play(HopSeconds);
        return HopOutTo(Stool.Position + besideMachine, 1.06f, height: 0.8f);
    }

    /// <summary>The view goes close to a machine, and it goes along.</summary>
    public void StepUpTo(Vector3 place)
    {
        Node.ScaleTo(1, StepUpSeconds, Ease.OutSine).Play();
        Node.MoveTo(place, StepUpSeconds, Ease.OutSine).Play(ref moveTween);
    }

    public void WalkTo(Vector3 place, float scale)
    {
        // A place straight above or below counts as left.
        if (place.X > Node.X)
            PlayWalkRightAnimation();
        else
            PlayWalkLeftAnimation();
        Node.ScaleTo(scale, WumbleMoveDuration, Ease.InOutSine).Play();
        Node.MoveTo(place, WumbleMoveDuration, Ease.InOutSine).Play(ref moveTween, () => PlayFrontFacingIdle());
    }

    /// <summary>It looks about once: whose turn is it now?</summary>
    /// <returns>How many seconds it takes.</returns>
    public float PlayFrontFacingIdle(Action? onAnimationFinished = null)
    {
        CurrentPlayingMix = WumbleSpineAnimationsMixType.None;
        return SpineController.PlayAnimation(WumbleSpineAnimationName.IdleStandingMix01, loop: false, () =>
        {
            // Before the callback, so that an animation started there is not replaced by this one.
            PlayRandomIdleAnimation();
            onAnimationFinished?.Invoke();
        });
    }

    private void Hold(bool isHolding)
    {
        foreach (var paw in PawsOnRim)
            paw.LetsGo = !isHolding;
    }

    private void Squash() => Basket.PunchScale(new(0.05f, -0.05f, 0), 0.3f, 3).Play();
}
