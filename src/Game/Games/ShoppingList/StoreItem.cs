using Activities.Products;

namespace Activities.ShoppingList;

/// <summary>A product on its shelf. Pulled sideways it stays there, as then the child looks along the aisle.</summary>
public sealed class StoreItem : DraggableWorldObject
{
    public const float JumpSeconds = 0.6f;

    private const float UsualScale = 0.56f;
    private const float ScaleDurationSeconds = 0.25f;
    private const float Sideways = 1.5f;
    private const int Order = 10;

    private Tween moveTween;
    private Tween rotateTween;

    public required StoreItemData Data { get; init; }

    public required Node Glow { get; init; }

    /// <summary>On its shelf.</summary>
    public bool IsThere => Node.Active && IsInteractive && IsIdle;

    /// <param name="foot">Where it stands.</param>
    public static StoreItem Add(Node shelf, StoreItemData data, Vector2 foot)
    {
        var node = shelf.Add($"{data.Type}", new(foot.X, foot.Y + data.Foot * UsualScale, 0));
        node.Scale = new(UsualScale);
        var glow = node.Add("Glow");
        glow.Add(new SpriteRenderer { Sprite = Art.Particles.Glow, Order = Order - 1, Size = new(4.4f), Color = Color.Hex("#FFF3C9") });
        glow.Active = false;
        var shadow = node.Add("Shadow", new(0, -data.Foot, 0));
        shadow.Add(new SpriteRenderer { Sprite = Art.Shadow, Order = Order - 2, Size = new(2.3f, 0.36f) });
        node.Add(new SpriteRenderer { Sprite = data.Picture, Order = Order });
        node.Add(new BoxCollider { Size = new(2.5f, 2.8f) });
        node.Add(new HeldLook { Shadow = shadow });
        return node.Add(new StoreItem
        {
            Data = data,
            Glow = glow,
            ReturnOnRelease = true,
            ZDragOffset = 0,
            ClickSound = GenericSoundName.Pop01,
        });
    }

    /// <summary>Into the cart, wherever that has rolled to.</summary>
    public void JumpInto(ShoppingCart cart)
    {
        IsInteractive = CanDrag = false;
        Get<HeldLook>()!.Lift();
        Node.HopTo(() => cart.Opening, 1.6f, JumpSeconds, Ease.InOutSine).Play(ref moveTween, () =>
        {
            Node.Active = false;
            cart.AddItem(Data);
        });
        Node.ScaleTo(0.3f, ScaleDurationSeconds, Ease.InSine).Play(JumpSeconds - ScaleDurationSeconds);
    }

    /// <summary>Somebody has eaten it: there is another one on the shelf.</summary>
    public void HideToInitialPosition()
    {
        Node.WorldPosition = InitPosition;
        CancelScaleTween();
        Node.Scale = Vector3.Zero;
        ScaleToInit(Ease.OutBack);
    }

    public void Wobble()
    {
        rotateTween.Complete();
        rotateTween = Node.PunchAngles(new(0, 0, 12), 0.8f, 5).Play();
    }

    protected override void BeginDragging()
    {
        if (TryGetFinger(out var finger) && finger - LastPointerDownScreenPos is var way && MathF.Abs(way.X) > Sideways * MathF.Abs(way.Y))
        {
            BeginIdle();
            return;
        }
        base.BeginDragging();
        Glow.Active = true;
    }

    protected override void EndDragging()
    {
        Glow.Active = false;
        base.EndDragging();
    }
}
