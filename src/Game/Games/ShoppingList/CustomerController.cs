using Activities.Products;

namespace Activities.ShoppingList;

/// <summary>Pushes the cart along with whatever the child looks at, or pulls it back. It stays at its right, so that both are always in the picture.</summary>
public sealed class CustomerController : Component
{
    private const Direction DefaultDirection = Direction.Right;
    private const float DistanceError = 0.1f;
    private const float SmoothTime = 0.3f;
    private const float Height = 3.33f;
    private const float CartBeside = 3.56f;
    private const int Order = 30;
    private const float CatchSeconds = 0.3f;
    private const float ThrowSeconds = 0.6f; // until its arm swings forward
    private const float HalfWidth = 1.4f;
    private const float CartEnd = 5.9f; // from its feet
    private const float DirectionMixSeconds = 0.2f;

    private float velocity;
    private float patience = 6; // seconds until it fidgets
    private CustomerState currentState;
    private Direction currentDirection = DefaultDirection;
    private Tween throwTween;
    private Tween eatTween;
    private bool isEating; // beside the state: it may be cancelled

    public required WumbleWorldSpineController Character { get; init; }

    public required ShoppingCart ShoppingCart { get; init; }

    public required Camera Camera { get; init; }

    /// <summary>From the left edge of what the camera sees.</summary>
    public required float FromLeft { get; init; }

    /// <summary>On the cart's grip.</summary>
    public required HoldingArm Paw { get; init; }

    /// <summary>What it looks at.</summary>
    public Node? Watched { get; set; }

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
        character.Node.Add(new AnimatableButton { ScaleDownMultiplier = 0.97f, ClickSound = GenericSoundName.Pop02 }).AddTriggerAction(() => customer.Fidget(WumbleSpineAnimationsMixType.FunnyMix));
        return customer;
    }

    /// <summary>It jumps into the cart.</summary>
    public void PickItem(StoreItem item) => ShoppingCart.Catch(item);

    public void TryPlayHappyReaction() => TryReact(WumbleSpineAnimationsMixType.HappyMix);

    public void TryPlayDisapproveReaction() => TryReact(WumbleSpineAnimationsMixType.BadChoice);

    /// <summary>What was given to it, it throws into the cart.</summary>
    public void PlayDirectionalThrowAnimation(StoreItem item)
    {
        if (currentState == CustomerState.Throw)
        {
            PickItem(item);
            return;
        }
        TryCancelEating();
        LetGoOfCart();
        currentState = CustomerState.Throw;
        var seconds = Character.PlayRandomAnimationOneShot(WumbleSpineAnimationsMixType.ThrowRight, returnToPrevious: true);
        Motion.Pause(seconds).Play(ref throwTween, () =>
        {
            currentState = CustomerState.Idle;
            Paw.IsEnabled = true;
        });
        var paw = Node.WorldPosition + new Vector3(0.8f, 2.9f, 0);
        item.JumpToTargetPosition(() => paw, () => ShoppingCart.Catch(item, ThrowSeconds - CatchSeconds), height: 0.6f, CatchSeconds);
    }

    /// <summary>It holds the food in its hand and enjoys it.</summary>
    public void TryPlayEatAnimation(Sprite picture, bool playDrinkAnimation)
    {
        if (currentState == CustomerState.Throw)
            return;
        TryStopEatingCoroutine();
        LetGoOfCart();
        Character.SetAttachments(WumbleAttachmentsGroupName.GroceryStoreFood, picture);
        var seconds = Character.PlayRandomAnimationOneShot(playDrinkAnimation ? WumbleSpineAnimationsMixType.DrinkMix : WumbleSpineAnimationsMixType.EatMix, returnToPrevious: true);
        isEating = true;
        Motion.Pause(seconds).Play(ref eatTween, TryCancelEating);
    }

    /// <summary>Something else is more important now: its paws are free.</summary>
    public void TryCancelEating()
    {
        eatTween.Stop();
        if (!isEating)
            return;
        isEating = false;
        Character.RemoveAttachments(WumbleAttachmentsGroupName.GroceryStoreFood);
        Character.SetEmptyAnimation((int)SpineAnimationTrack.Direction, DirectionMixSeconds);
        Paw.IsEnabled = true;
        if (currentState == CustomerState.Walk)
            PlayWalkAnimation();
        else
            PlayIdleAnimation();
    }

    /// <summary>It goes on holding what it eats: the next bite is there already.</summary>
    public void TryStopEatingCoroutine() => eatTween.Stop();

    protected override void OnCreated()
    {
        Character.AddAnimationUpdateLocalDelegate(_ => Character.Bone!.Move = Watched.Exists() ? Character.SkeletonAnimation.ToDrawing(Watched.WorldPosition) - Character.Bone.At : default);
        Node.X = Home;
        PlayIdleAnimation();
        Character.PlayRandomAnimationOneShot(WumbleSpineAnimationsMixType.Greetings, returnToPrevious: true);
    }

    protected override void OnStep()
    {
        if (currentState == CustomerState.Throw)
            return;
        var target = Home;
        var way = target - Node.X;
        if (MathF.Abs(way) <= DistanceError)
        {
            Stop();
            patience -= Time.Delta;
            if (patience < 0 && Watched == null)
                Fidget(WumbleSpineAnimationsMixType.IdleStandingMix);
            return;
        }
        var direction = way > 0 ? Direction.Right : Direction.Left;
        if (currentState != CustomerState.Walk || direction != currentDirection)
            Walk(direction);
        var view = Camera.View; // however fast the aisle is pulled, both stay in the picture
        Node.X = MathF.Max(MathF.Min(Maths.SmoothDamp(Node.X, target, ref velocity, SmoothTime, Time.Delta), view.Right - CartEnd), view.X + HalfWidth); // in a very narrow window the cart gives way
    }

    private void TryReact(WumbleSpineAnimationsMixType mix)
    {
        if (currentState == CustomerState.Throw)
            return;
        TryCancelEating();
        RestBeforeFidgeting();
        Character.PlayRandomAnimationOneShot(mix, returnToPrevious: true);
    }

    /// <summary>Only if it has nothing to do.</summary>
    private void Fidget(WumbleSpineAnimationsMixType mix)
    {
        RestBeforeFidgeting();
        if (currentState == CustomerState.Idle && !isEating)
            Character.PlayRandomAnimationOneShot(mix, returnToPrevious: true);
    }

    private void RestBeforeFidgeting() => patience = Session.Random.Range(4, 7);

    private void Walk(Direction direction)
    {
        (currentState, currentDirection) = (CustomerState.Walk, direction);
        ShoppingCart.TryPlayCartSound();
        PlayWalkAnimation();
    }

    /// <summary>Who eats has no paw for the cart: only its feet walk.</summary>
    private void PlayWalkAnimation()
    {
        var isRight = currentDirection == Direction.Right;
        if (isEating)
            Character.PlayAnimation(isRight ? WumbleSpineAnimationName.RightDirectionWalking : WumbleSpineAnimationName.LeftDirectionWalking, loop: true);
        else
            Character.PlayRandomAnimation(isRight ? WumbleSpineAnimationsMixType.PushRight : WumbleSpineAnimationsMixType.WalkLeft, loop: true);
    }

    private void Stop()
    {
        if (currentState != CustomerState.Walk)
            return;
        currentState = CustomerState.Idle;
        velocity = 0;
        ShoppingCart.TryStopCartSound();
        Character.SetEmptyAnimation((int)SpineAnimationTrack.Direction, DirectionMixSeconds);
        if (!isEating)
            PlayIdleAnimation();
    }

    private void PlayIdleAnimation() => Character.PlayRandomAnimation(WumbleSpineAnimationsMixType.HoldRightMix, loop: true);

    /// <summary>It needs its paws.</summary>
    private void LetGoOfCart()
    {
        Stop();
        Paw.IsEnabled = false;
    }
}
