using Activities.Products;

namespace Activities.ShoppingList;

/// <summary>A product on its shelf. Pulled sideways it stays there, as then the child looks along the aisle.</summary>
public sealed class StoreItem : DraggableWorldObject
{
    public const float JumpSeconds = 0.6f;

    private const float UsualScale = 0.56f;
    private const float HeldScale = 0.73f;
    private const float ScaleDurationSeconds = 0.25f;
    private const float ShadowSeconds = 0.2f;
    private const float HeldShadowAlpha = 0.4f;
    private const float Sideways = 1.5f;
    private const int Order = 10;
    private const int HeldOrder = 60;

    private Tween moveTween;
    private Tween rotateTween;
    private Tween shadowTween;

    public required StoreItemData Data { get; init; }

    public required SpriteRenderer Picture { get; init; }

    public required Node Glow { get; init; }

    /// <summary>Stays on the board while the product is held.</summary>
    public required SpriteRenderer Shadow { get; init; }

    /// <summary>On its shelf.</summary>
    public bool IsThere => Node.Active && IsInteractive && IsIdle;

    /// <param name="foot">Where it stands.</param>
    public static StoreItem Add(Node shelf, StoreItemData data, Vector2 foot)
    {
        var shadow = shelf.Add("Shadow", foot.WithZ(0)).Add(new SpriteRenderer { Sprite = Art.Shadow, Order = Order - 2, Size = new(1.3f, 0.2f) });
        var node = shelf.Add($"{data.Type}", new(foot.X, foot.Y + data.Foot * UsualScale, 0));
        node.Scale = new(UsualScale);
        var glow = node.Add("Glow");
        glow.Add(new SpriteRenderer { Sprite = Art.Particles.Glow, Order = Order - 1, Size = new(4.4f), Color = Color.Hex("#FFF3C9") });
        glow.Active = false;
        node.Add(new BoxCollider { Size = new(2.5f, 2.8f) });
        return node.Add(new StoreItem
        {
            Data = data,
            Picture = node.Add(new SpriteRenderer { Sprite = data.Picture, Order = Order }),
            Glow = glow,
            Shadow = shadow,
            ReturnOnRelease = true,
            ClickSound = GenericSoundName.Pop01,
        });
    }

    /// <summary>Into the cart, wherever that has rolled to.</summary>
    public void JumpInto(ShoppingCart cart)
    {
        IsInteractive = CanDrag = false;
        SetHeld(true);
        FadeShadowTo(0);
        Node.HopTo(() => cart.Opening, 1.6f, JumpSeconds, Ease.InOutSine).Play(ref moveTween, () =>
        {
            Node.Active = false;
            cart.AddItem(Data);
        });
        CancelScaleTween();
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
        SetHeld(true);
        ScaleAnimatedEase(new(HeldScale), 0.1f, ease: Ease.OutBack);
    }

    protected override void EndDragging()
    {
        SetHeld(false);
        ScaleToInit(Ease.OutQuad);
        base.EndDragging();
    }

    protected override void ApplyDragPosition(Vector3 targetPos) => base.ApplyDragPosition(targetPos with { Z = 0 });

    private void SetHeld(bool isHeld)
    {
        Picture.Order = isHeld ? HeldOrder : Order;
        Glow.Active = isHeld;
        Glow.Get<SpriteRenderer>()!.Order = Picture.Order - 1;
        FadeShadowTo(isHeld ? HeldShadowAlpha : 1);
    }

    private void FadeShadowTo(float alpha) => Shadow.FadeTo(alpha, ShadowSeconds, Ease.OutQuad).Play(ref shadowTween);
}
