/*
 * Builds one product for the belt, lets it fall there, and at the end makes it jump into a
 * shopping bag. Add has to come before Drop, and the landing is what makes the item interactive.
 * When its state logic runs while it counts as scanned, it raises OnScannedItemRelease, and the
 * listener decides where it goes.
 */
using Activities.Products;

namespace Activities.ZoreVazAzo;

/// <summary>A product on the belt. Its own point is its middle.</summary>
public sealed class CheckoutItem : StoreItem
{
    private const float FallSeconds = 0.45f;
    private const float HideSeconds = 0.25f;

    /// <summary>It has been counted, and nobody holds it any more.</summary>
    public event Action<CheckoutItem>? OnScannedItemRelease;

    /// <param name="foot">Where it stands.</param>
    public static CheckoutItem Add(Node parent, StoreItemData data, Vector2 foot, float scale, int order)
    {
        // The node's point is the middle, so Foot times the scale goes on top of the foot: 1.5 at
        // scale 0.62 puts it 0.93 higher.
        var node = parent.Add($"{data.Type}", new(foot.X, foot.Y + data.Foot * scale, 0));
        var glow = AddGlow(node, order);
        var shadow = AddShadow(parent, foot, new Vector2(2.2f, 0.4f) * scale, order - 1);
        shadow.Alpha = 0; // until it has landed
        node.Add(new SpriteRenderer { Sprite = data.Picture, Order = order });
        node.Add(new CircleCollider { Radius = 1.2f });
        node.Scale = new(scale);
        node.Add(new HeldLook());
        return node.Add(new CheckoutItem { Data = data, Glow = glow, Shadow = shadow, ReturnOnRelease = true, ZDragOffset = 0, ReturnDuration = 0.5f, ClickSound = GenericSoundName.Pop01, TapsMaySlide = true, IsInteractive = false });
    }

    /// <summary>It falls onto the belt.</summary>
    public void Drop(Action onLanded)
    {
        Node.Active = true;
        var home = InitPosition;
        Node.WorldPosition = home + new Vector3(0, 9, 0);
        Node.MoveWorldTo(home, FallSeconds, Ease.InQuad).Play(() =>
        {
            // Until it has landed, OpenItems in CheckoutItemsManager passes it over.
            IsInteractive = true;
            Node.PunchScale(new(0.1f, -0.1f, 0), 0.35f, 5).Play();
            ShowShadow(true);
            onLanded();
        });
    }

    public void JumpIntoBag(ShoppingBag bag)
    {
        JumpToTargetPosition(() => bag.Opening, () =>
        {
            Node.Active = false;
            bag.AddItem(Data.Picture);
        }, height: 2);
        // The shrinking starts a quarter of a second before the jump ends, so both finish
        // together.
        Node.ScaleTo(0.5f, HideSeconds, Ease.InSine).Play(JumpDurationSeconds - HideSeconds);
    }

    protected override bool TryExecuteCurrentStateLogic()
    {
        if (CurrentItemState != StoreItemState.Scanned)
            return false;
        OnScannedItemRelease?.Invoke(this);
        return true;
    }
}
