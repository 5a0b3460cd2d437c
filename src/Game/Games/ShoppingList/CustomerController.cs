using Activities.Products;

namespace Activities.ShoppingList;

/// <summary>Pushes the cart along with whatever the child looks at, or pulls it back. It stays at its right, so that both are always in the picture.</summary>
public sealed class CustomerController : Component
{
    private const float DistanceError = 0.1f;
    private const float SmoothTime = 0.3f;
    private const float Height = 3.33f;
    private const float CartBeside = 3.56f;
    private const int Order = 30;
    private const float CatchSeconds = 0.3f;
    private const float ThrowSeconds = 0.6f; // until its arm swings forward
    private const float CrouchSeconds = 0.15f;
    private const float LeapSeconds = 0.5f;
    private const float LeapHeight = 0.9f;
    private const float HalfWidth = 1.4f;
    private const float CartEnd = 5.9f; // from its feet
    private const float RaceSeconds = 0.9f;

    private float velocity;
    private float patience = 6; // seconds until it fidgets
    private Tween busyTween;
    private int walking; // -1 to the left, 1 to the right
    private bool isLeaving;

    public required WumbleWorldSpineController Character { get; init; }

    public required ShoppingCart ShoppingCart { get; init; }

    public required Camera Camera { get; init; }

    /// <summary>From the left edge of what the camera sees.</summary>
    public required float FromLeft { get; init; }

    /// <summary>On the cart's grip.</summary>
    public required HoldingArm Paw { get; init; }

    /// <summary>What it looks at.</summary>
    public Node? Watched { get; set; }

    /// <summary>Where the tail of its speech bubble ends, in the world.</summary>
    public Vector3 BesideHead => Node.WorldPosition + new Vector3(1.04f, 2.4f, 0);

    private float Home => Camera.View.X + FromLeft * ShopView.SizeOf(Camera);

    public static CustomerController Add(Node scene, WumbleSkins skin, float fromLeft, Camera camera)
    {
        var node = scene.Add("Customer", new(0, -5.1f, 0));
        node.Add("Shadow", new(0, 0.05f, 0)).Add(new SpriteRenderer { Sprite = Wumbles.Art.Shadow, Size = new(2.4f, 0.4f), Order = Order - 1 });
        var character = node.AddWumble("Wumble", skin, default, Height, Order);
        node.Add(new BoxCollider { Size = new(2.8f, 3.9f), Offset = new(0, 1.8f), CatchesTouches = false });
        var cart = ShoppingCart.Add(node, new(CartBeside, 0));
        var paw = node.Add("Paw").Add(new HoldingArm { Wumble = character, Thing = cart.Node, Grip = ShoppingCart.Grip, Order = ShoppingCart.Order + 1 });
        var customer = node.Add(new CustomerController { Character = character, ShoppingCart = cart, Camera = camera, FromLeft = fromLeft, Paw = paw });
        character.Node.Add(new BoxCollider { Size = new(1.8f, 2.6f), Offset = new(0, 1.4f) });
        character.Node.Add(new AnimatableButton { ScaleDownMultiplier = 0.97f, ClickSound = GenericSoundName.Pop02 }).AddTriggerAction(() => customer.React(WumbleSpineAnimationsMixType.FunnyMix));
        return customer;
    }

    public void React(WumbleSpineAnimationsMixType mix)
    {
        patience = Session.Random.Range(4, 7);
        if (walking == 0 && !busyTween.IsRunning)
            Character.PlayRandomAnimationOneShot(mix, returnToPrevious: true);
    }

    /// <summary>It holds the food in its hand and enjoys it.</summary>
    public void TryPlayEatAnimation(Sprite picture, bool isDrink)
    {
        if (busyTween.IsRunning)
            return;
        Character.SetAttachments(WumbleAttachmentsGroupName.GroceryStoreFood, picture);
        UsePaws(Character.PlayRandomAnimationOneShot(isDrink ? WumbleSpineAnimationsMixType.DrinkMix : WumbleSpineAnimationsMixType.EatMix, returnToPrevious: true));
    }

    /// <summary>What was given to it, it throws into the cart.</summary>
    public void PlayDirectionalThrowAnimation(StoreItem item)
    {
        if (busyTween.IsRunning)
        {
            ShoppingCart.Catch(item);
            return;
        }
        UsePaws(Character.PlayRandomAnimationOneShot(WumbleSpineAnimationsMixType.ThrowRight, returnToPrevious: true));
        var paw = Node.WorldPosition + new Vector3(0.8f, 2.9f, 0);
        item.JumpToTargetPosition(() => paw, () => ShoppingCart.Catch(item, ThrowSeconds - CatchSeconds), height: 0.6f, CatchSeconds);
    }

    /// <summary>All is in the cart! They leap, and race out of the picture.</summary>
    public void Celebrate(float screenWidth, Action onGone) => Run(LeapAndRace(screenWidth, onGone));

    /// <summary>At the end, too, its paw is on the grip.</summary>
    /// <param name="cart">In whose units the grip is measured.</param>
    public void HoldCartOnStage(Node cart, SkeletonRenderer figure)
    {
        var arm = cart.Parent!.AddUi("Arm", default);
        arm.Add(new HoldingArm
        {
            Figure = figure,
            Look = WumbleLooks.All.First(look => look.Skin == Character.SkinsSetter!.CurrentSkin),
            Thing = cart,
            Grip = ShoppingCart.Grip,
            FingersNode = arm.AddUi("Fingers", default),
        });
    }

    protected override void OnCreated()
    {
        Character.AddAnimationUpdateLocalDelegate(_ => Character.Bone!.Move = Watched.Exists() ? Character.SkeletonAnimation.ToDrawing(Watched.WorldPosition) - Character.Bone.At : default);
        Node.X = Home;
        Character.PlayRandomAnimation(WumbleSpineAnimationsMixType.HoldRightMix, loop: true);
        Character.PlayRandomAnimationOneShot(WumbleSpineAnimationsMixType.Greetings, returnToPrevious: true);
    }

    protected override void OnStep()
    {
        if (isLeaving || busyTween.IsRunning)
            return;
        var target = Home;
        var way = target - Node.X;
        if (MathF.Abs(way) <= DistanceError)
        {
            if (walking != 0)
                Stop();
            patience -= Time.Delta;
            if (patience < 0 && Watched == null)
                React(WumbleSpineAnimationsMixType.IdleStandingMix);
            return;
        }
        if (MathF.Sign(way) != walking)
            Walk(MathF.Sign(way));
        var view = Camera.View; // however fast the aisle is pulled, both stay in the picture
        Node.X = Math.Clamp(Maths.SmoothDamp(Node.X, target, ref velocity, SmoothTime, Time.Delta), view.X + HalfWidth, view.Right - CartEnd);
    }

    private IEnumerator<Wait?> LeapAndRace(float screenWidth, Action onGone)
    {
        while (busyTween.IsRunning)
            yield return null;
        isLeaving = true;
        Watched = null;
        Character.PlayRandomAnimation(WumbleSpineAnimationsMixType.HappyMix, loop: true);
        Node.ScaleTo(new Vector3(1.08f, 0.86f, 1), CrouchSeconds, Ease.OutQuad).Play();
        yield return Wait.Seconds(CrouchSeconds);

        Node.ScaleTo(1, CrouchSeconds, Ease.OutQuad).Play();
        Node.HopTo(Node.WorldPosition, LeapHeight, LeapSeconds, Ease.Linear).Play();
        ShoppingCart.Node.TurnTo(6, LeapSeconds / 2, Ease.OutQuad).Play(0, 2, Cycle.Yoyo);
        ShoppingCart.Shake(0.6f, LeapSeconds * 1.3f);
        ParticlesPlayer.PlayParticlesSimple(Effects.Confetti, ShoppingCart.Opening);
        AudioController.TryPlayGenericSoundByName(GenericSoundName.TaskComplete01);
        yield return Wait.Seconds(LeapSeconds);

        ParticlesPlayer.PlayParticlesSimple(Effects.Dust, Node.WorldPosition);
        ParticlesPlayer.PlayParticlesSimple(Effects.Dust, ShoppingCart.Node.WorldPosition);
        ShoppingCart.Shake(0.2f);
        AudioController.TryPlaySound(SoundClip.Find("sounds/ShoppingList/CartTin"));
        yield return Wait.Seconds(LeapSeconds);

        ShoppingCart.TryPlayCartSound();
        Character.PlayRandomAnimation(WumbleSpineAnimationsMixType.RunRight, loop: true);
        Node.MoveXTo(Node.X + screenWidth, RaceSeconds, Ease.InQuad).Play();
        yield return Wait.Seconds(RaceSeconds);
        ShoppingCart.TryStopCartSound();
        onGone();
    }

    private void Walk(int towards)
    {
        walking = towards;
        ShoppingCart.TryPlayCartSound();
        Character.PlayRandomAnimation(walking > 0 ? WumbleSpineAnimationsMixType.PushRight : WumbleSpineAnimationsMixType.WalkLeft, loop: true);
    }

    private void Stop()
    {
        walking = 0;
        velocity = 0;
        ShoppingCart.TryStopCartSound();
        Character.PlayRandomAnimation(WumbleSpineAnimationsMixType.HoldRightMix, loop: true);
    }

    /// <summary>For as long it leaves the cart alone, and stays where it is.</summary>
    private void UsePaws(float seconds)
    {
        if (walking != 0)
            Stop();
        Paw.IsEnabled = false;
        Motion.Pause(seconds).Play(ref busyTween, () =>
        {
            Paw.IsEnabled = true;
            Character.RemoveAttachments(WumbleAttachmentsGroupName.GroceryStoreFood);
        });
    }
}
