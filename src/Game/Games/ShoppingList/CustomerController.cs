namespace Activities.ShoppingList;

/// <summary>Pushes the cart along with whatever the child looks at.</summary>
public sealed class CustomerController : Component
{
    private const float DistanceError = 0.1f;
    private const float SmoothTime = 0.3f;
    private const float Height = 3.33f;
    private const float CartBeside = 3.62f;
    private const int Order = 38;

    private float xPositionOffset;
    private float velocity;
    private Tween eatingTween;
    private bool isWalking;
    private int side = 1;

    public required WumbleWorldSpineController Character { get; init; }

    /// <summary>It never lets go of its cart.</summary>
    private WumbleSpineAnimationsMixType Standing => side > 0 ? WumbleSpineAnimationsMixType.HoldRightMix : WumbleSpineAnimationsMixType.HoldLeftMix;

    public required ShoppingCart ShoppingCart { get; init; }

    public required Node FollowTarget { get; init; }

    /// <summary>What it looks at.</summary>
    public Node? Watched { get; set; }

    public static CustomerController Add(Node scene, WumbleSkins skin, float x, Node followTarget)
    {
        var node = scene.Add("Customer", new(x, -5.1f, 0));
        node.Add("Shadow", new(0, 0.05f, 0)).Add(new SpriteRenderer { Sprite = Wumbles.Art.Shadow, Size = new(2.4f, 0.4f), Order = Order - 1 });
        var character = node.AddWumble("Wumble", skin, default, Height, Order);
        node.Add(new BoxCollider { Size = new(2.2f, 3.2f), Offset = new(0, 1.7f), CatchesTouches = false });
        var customer = node.Add(new CustomerController { Character = character, ShoppingCart = ShoppingCart.Add(node, new(CartBeside, 0)), FollowTarget = followTarget });
        character.Node.Add(new BoxCollider { Size = new(1.8f, 2.6f), Offset = new(0, 1.4f) });
        character.Node.Add(new AnimatableButton { ScaleDownMultiplier = 0.97f, ClickSound = GenericSoundName.Pop02 }).AddTriggerAction(() => customer.React(WumbleSpineAnimationsMixType.FunnyMix));
        return customer;
    }

    public void React(WumbleSpineAnimationsMixType mix)
    {
        if (!isWalking)
            Character.PlayRandomAnimationOneShot(mix, returnToPrevious: true);
    }

    /// <summary>It holds the food in its hand and enjoys it.</summary>
    public void Eat(Sprite picture, bool isDrink)
    {
        Character.SetAttachments(WumbleAttachmentsGroupName.GroceryStoreFood, picture);
        var seconds = Character.PlayRandomAnimationOneShot(isDrink ? WumbleSpineAnimationsMixType.DrinkMix : WumbleSpineAnimationsMixType.EatMix, returnToPrevious: true);
        Motion.Pause(seconds).Play(ref eatingTween, StopEating);
    }

    /// <summary>All is in the cart!</summary>
    public void Celebrate()
    {
        StopEating();
        Character.PlayRandomAnimation(WumbleSpineAnimationsMixType.HappyMix, loop: true);
        ShoppingCart.Celebrate();
    }

    protected override void OnCreated()
    {
        Character.AddAnimationUpdateLocalDelegate(_ => Character.Bone!.Move = Watched.Exists() ? Character.SkeletonAnimation.ToDrawing(Watched.WorldPosition) - Character.Bone.At : default);
        xPositionOffset = Node.X - FollowTarget.X;
        Character.PlayRandomAnimation(Standing, loop: true);
        Character.PlayRandomAnimationOneShot(WumbleSpineAnimationsMixType.Greetings, returnToPrevious: true);
    }

    protected override void OnStep()
    {
        var target = FollowTarget.X + xPositionOffset;
        var way = target - Node.X;
        if (MathF.Abs(way) <= DistanceError)
        {
            if (isWalking)
                Stop();
            return;
        }
        var wanted = MathF.Sign(way);
        if (!isWalking || wanted != side)
            Walk(wanted);
        Node.X = Maths.SmoothDamp(Node.X, target, ref velocity, SmoothTime, Time.Delta);
    }

    private void Walk(int towards)
    {
        if (towards != side)
            ShoppingCart.FlipShoppingCart(towards);
        (isWalking, side) = (true, towards);
        StopEating();
        ShoppingCart.TryPlayCartSound();
        Character.PlayRandomAnimation(side > 0 ? WumbleSpineAnimationsMixType.PushRight : WumbleSpineAnimationsMixType.PushLeft, loop: true);
    }

    private void Stop()
    {
        isWalking = false;
        velocity = 0;
        ShoppingCart.TryStopCartSound();
        Character.PlayRandomAnimation(Standing, loop: true);
    }

    private void StopEating()
    {
        eatingTween.Stop();
        Character.RemoveAttachments(WumbleAttachmentsGroupName.GroceryStoreFood);
    }
}
