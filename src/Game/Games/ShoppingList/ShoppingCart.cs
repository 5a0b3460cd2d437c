using Activities.Products;

namespace Activities.ShoppingList;

/// <summary>Rolls with its customer and fills from below.</summary>
public sealed class ShoppingCart : Component
{
    private const float Size = 0.92f;
    private const float ItemScale = 0.46f;
    private const float Hop = 0.26f;
    private const float WheelWay = 1.56f;
    private const float SpinSeconds = 0.8f;
    private const int Order = 40;

    private static readonly Vector2[][] layers =
    [
        [new(-0.78f, 1), new(-0.08f, 0.98f), new(0.64f, 1)],
        [new(-1.04f, 1.36f), new(-0.38f, 1.34f), new(0.32f, 1.34f), new(1.02f, 1.36f)],
        [new(-0.84f, 1.76f), new(0, 1.8f), new(0.84f, 1.76f)],
    ];

    private readonly List<SpriteRenderer> sharedSlots = [];
    private readonly List<Node> wheels = [];
    private AudioObject? cartSound;
    private Tween jumpTween;
    private float latestX;
    private int addedItemsCount;

    public Vector3 Opening => Node.WorldPosition + new Vector3(0, 2, 0);

    public static ShoppingCart Add(Node customer, Vector2 at)
    {
        var node = customer.Add("Cart", at.WithZ(0));
        node.Scale = new(Size);
        var cart = node.Add(new ShoppingCart());
        node.Add("Shadow", new(0.1f, 0.02f, 0)).Add(new SpriteRenderer { Sprite = Art.Shadow, Size = new(4.4f, 0.44f), Order = Order - 3 });
        node.Add("Back", new(-0.2f, 1, 0)).Add(new SpriteRenderer { Sprite = Art.Games.ShoppingList.CartBack, Order = Order });
        for (var layer = 0; layer < layers.Length; layer++)
        {
            foreach (var place in layers[layer].Shuffled())
            {
                var slot = node.Add("Place", place.WithZ(0)).Add("Item");
                slot.Scale = new(ItemScale);
                cart.sharedSlots.Add(slot.Add(new SpriteRenderer { Order = Order + 3 - layer }));
            }
        }
        node.Add("Front", new(-0.24f, 1.4f, 0)).Add(new SpriteRenderer { Sprite = Art.Games.ShoppingList.CartFront, Order = Order + 5 });
        foreach (var x in (float[])[-1, 1.08f])
        {
            var wheel = node.Add("Wheel", new(x, 0.26f, 0));
            wheel.Add(new SpriteRenderer { Sprite = Art.Games.ShoppingList.CartWheel, Order = Order + 6 });
            cart.wheels.Add(wheel);
        }
        node.Add(new BoxCollider { Size = new(4, 2.6f), Offset = new(0, 1.3f), CatchesTouches = false });
        return cart;
    }

    public void AddItem(StoreItemData item)
    {
        var slot = sharedSlots[addedItemsCount++ % sharedSlots.Count];
        slot.Sprite = item.Picture;
        slot.Node.Y = item.Foot * ItemScale; // it stands on its place
        jumpTween.Complete();
        jumpTween = Node.PunchPosition(new(0, Hop, 0), 0.5f, 3).Play();
        ParticlesPlayer.PlayParticlesSimple(Effects.Stars, Opening);
        AudioController.TryPlaySound(SoundClip.Find("sounds/ShoppingList/ItemInCart"));
    }

    /// <summary>It leaps and spins once.</summary>
    public void Celebrate()
    {
        jumpTween.Complete();
        var width = Node.Scale.X;
        Motion.Together(
            Node.HopTo(Node.WorldPosition, 1, SpinSeconds, Ease.Linear),
            Motion.Value(0, MathF.Tau, SpinSeconds, Ease.InOutSine, angle => Node.Scale = Node.Scale with { X = width * MathF.Cos(angle) }, this)).Play(ref jumpTween);
        ParticlesPlayer.PlayParticlesSimple(Effects.Confetti, Opening);
        AudioController.TryPlayGenericSoundByName(GenericSoundName.TaskComplete01);
    }

    public void FlipShoppingCart(int side)
    {
        Node.Position = Node.Position with { X = MathF.Abs(Node.Position.X) * side };
        Node.Scale = new(Size * side, Size, Size);
        latestX = Node.WorldPosition.X;
    }

    public void TryPlayCartSound() => cartSound ??= AudioController.TryPlaySound(SoundClip.Find("sounds/ShoppingList/CartSound"), loop: true);

    public void TryStopCartSound()
    {
        cartSound?.StopSound();
        cartSound = null;
    }

    protected override void OnStep()
    {
        var way = Node.WorldPosition.X - latestX;
        latestX += way;
        if (way == 0)
            return;
        foreach (var wheel in wheels)
            wheel.Angle -= way * MathF.Sign(Node.Scale.X) / WheelWay * 360;
    }

    protected override void OnDisabled() => TryStopCartSound();
}
