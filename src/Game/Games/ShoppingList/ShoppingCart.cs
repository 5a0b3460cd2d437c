/*
 * Builds the cart from layered sprites, takes in bought products and moves as it rolls. Add fixes
 * the drawing order and fills sharedSlots with empty places. Catch lets a product jump to the
 * opening and on landing hands its data to AddItem, which shows the picture in the next slot and
 * shakes the load. addedItemsCount picks that slot and tells Shake how many are filled. OnStep
 * turns the wheels by the way covered since the last step.
 */
using Activities.Products;
using Activities.Toolkit;
using static Wumbles.Art.Games.ShoppingList;

namespace Activities.ShoppingList;

/// <summary>Rolls with its customer. It is open in front, so that one sees all that was bought.</summary>
public sealed class ShoppingCart : Component
{
    public const int Order = 40;

    private const float ItemScale = 0.56f;
    private const float ItemShrinkSeconds = 0.25f;
    private const float ItemHop = 0.14f;
    private const float ItemHopSeconds = 0.3f;
    /// <summary>
    /// The way of one full turn: rolling 0.39 to the right turns a wheel by -90 degrees.
    /// </summary>
    private const float WheelWay = 1.56f;

    /// <summary>Row by row, from below and from the front.</summary>
    private static readonly Vector2[][] places =
    [
        [new(-0.22f, 0.92f), new(0.58f, 0.92f), new(-0.98f, 0.93f), new(1.18f, 0.93f)],
        [new(0.18f, 1.56f), new(-0.64f, 1.58f), new(1, 1.58f)],
        [new(-1.08f, 1.8f), new(0.6f, 2.06f), new(-0.22f, 2.08f)],
    ];

    /// <summary>
    /// In the order in which they are filled; Foot is the height to which a place falls back after
    /// a leap.
    /// </summary>
    private readonly List<(SpriteRenderer Item, float Foot)> sharedSlots = [];
    private readonly List<Node> wheels = [];
    private AudioObject? cartSound;
    private Tween squashTween;
    private Tween glowTween;
    private float latestX;
    private int addedItemsCount;

    public Vector3 Opening => Node.WorldPosition + new Vector3(0, 2, 0);

    /// <summary>Where a paw holds it.</summary>
    public static Vector2 Grip => new(-2.2f, 1.5f);

    /// <summary>Lies behind the opening while something is carried.</summary>
    public required SpriteRenderer Glow { get; init; }

    public static ShoppingCart Add(Node customer, Vector2 at)
    {
        var node = customer.Add("Cart", at.WithZ(0));
        node.Add("Shadow", new(0.1f, 0.02f, 0)).Add(new SpriteRenderer { Sprite = Wumbles.Art.Shadow, Size = new(4.4f, 0.44f), Order = Order - 4 });
        var glow = node.Add("Glow", new(0.1f, 2, 0)).Add(new SpriteRenderer { Sprite = Wumbles.Art.Particles.Glow, Size = new(7, 4), Color = Palette.SunnyLight, Order = Order - 3, Alpha = 0 });
        node.Add("Back", new(-0.1f, 1.3f, 0)).Add(new SpriteRenderer { Sprite = CartOpenBack, Order = Order });
        var cart = node.Add(new ShoppingCart { Glow = glow });
        // The ten places get the orders 50 down to 41, so lower rows cover higher ones. The back
        // at 40 lies behind them, the front at 51 and the wheels at 52 before them.
        var order = Order + places.Sum(static row => row.Length);
        var frontOrder = order + 1;
        foreach (var row in places)
        {
            List<(SpriteRenderer, float)> slots = [];
            foreach (var place in row)
            {
                var slot = node.Add("Place", place.WithZ(0)).Add("Item");
                slot.Scale = new(ItemScale);
                slots.Add((slot.Add(new SpriteRenderer { Order = order-- }), place.Y));
            }
            // Shuffled only within its row and after the orders are given: the load grows from
            // below, and each place keeps its depth.
            cart.sharedSlots.AddRange(slots.Shuffled());
        }
        node.Add("Front", new(-0.1f, 1.3f, 0)).Add(new SpriteRenderer { Sprite = CartOpenFront, Order = frontOrder });
        foreach (var x in (float[])[-1.12f, 1.18f])
        {
            var wheel = node.Add("Wheel", new(x, 0.26f, 0));
            wheel.Scale = new(0.94f);
            wheel.Add(new SpriteRenderer { Sprite = CartWheel, Order = frontOrder + 1 });
            cart.wheels.Add(wheel);
        }
        node.Add(new BoxCollider { Size = new(5.2f, 3.6f), Offset = new(0, 1.5f), CatchesTouches = false });
        var basket = node.Add("Basket");
        basket.Add(new BoxCollider { Size = new(4, 2), Offset = new(0.1f, 1.6f) });
        basket.Add(new TouchButton { ClickSound = GenericSoundName.Pop02 }).AddTriggerAction(() => cart.Shake(ItemHop * 2));
        return cart;
    }

    /// <summary>It jumps in, wherever the cart has rolled to by then.</summary>
    public void Catch(StoreItem item, float delay = 0)
    {
        item.JumpToTargetPosition(() => Opening, () =>
        {
            item.Node.Active = false;
            AddItem(item.Data);
        }, delay: delay);
        // Starts late so that it ends with the jump, when the product has the size of those in the
        // cart.
        item.Node.ScaleTo(ItemScale, ItemShrinkSeconds, Ease.InSine).Play(delay + StoreItem.JumpDurationSeconds - ItemShrinkSeconds);
    }

    public void AddItem(StoreItemData item)
    {
        // Once the ten slots are full, the eleventh product gets 10 % 10 = 0 and replaces the
        // picture of the first.
        var slot = sharedSlots[addedItemsCount++ % sharedSlots.Count].Item;
        slot.Sprite = item.Picture;
        slot.Node.Y = item.Foot * ItemScale; // it stands on its place
        Squash(new(0.04f, -0.05f, 0));
        Shake(ItemHop);
        ParticlesPlayer.PlayParticlesSimple(Effects.Fireworks, Opening);
        AudioController.TryPlayGenericSoundByName(GenericSoundName.Fireworks);
    }

    /// <summary>Everything in it leaps, one after the other, and falls back onto its place.</summary>
    private void Shake(float height)
    {
        for (var i = 0; i < Math.Min(addedItemsCount, sharedSlots.Count); i++)
        {
            // The factor scatters the heights between 1 and 1 + 6/7: i = 1 gives 5 % 7 = 5, so
            // about 1.71, and i = 2 gives 10 % 7 = 3, so about 1.43.
            var (place, foot, ownHeight) = (sharedSlots[i].Item.Node.Parent!, sharedSlots[i].Foot, height * (1 + i * 5 % 7 / 7f));
            // The parabola is 0 at t = 0 and t = 1 and reaches ownHeight at 0.5. It moves the
            // place, not the item in it, whose own Y is set by AddItem.
            Motion.Of(ItemHopSeconds, Ease.Linear, t => place.Y = foot + 4 * ownHeight * t * (1 - t), place).Play(i * 0.03f);
        }
    }

    public void Invite(bool isInviting) => Glow.FadeTo(isInviting ? 0.9f : 0, 0.2f, Ease.OutQuad).Play(ref glowTween);

    private void Squash(Vector3 strength)
    {
        // A running punch is finished first; otherwise the next would take a squashed scale for
        // the one at rest.
        squashTween.Complete();
        squashTween = Node.PunchScale(strength, 0.25f, 4).Play();
    }

    /// <summary>
    /// Does nothing while a sound is held, so repeated calls start no second loop.
    /// </summary>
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
            wheel.Angle -= way / WheelWay * 360;
    }

    protected override void OnDisabled() => TryStopCartSound();
}
