using Activities.Products;

namespace Activities.ZoreVazAzo;

/// <summary>A product on the belt. Its own point is its middle.</summary>
public sealed class CheckoutItem : StoreItem
{
    private const float FallSeconds = 0.45f;
    private const float HideSeconds = 0.25f;
    private const float SeenSeconds = 0.25f; // in the light
    private const float ScansWithin = 1.1f;
    private const float ShadowSeconds = 0.2f;

    /// <summary>Not before it has landed.</summary>
    public required SpriteRenderer Shadow { get; init; }

    public required ItemScanner Scanner { get; init; }

    public event Action<CheckoutItem>? OnScannedItemRelease;

    /// <param name="foot">Where it stands.</param>
    public static CheckoutItem Add(Node parent, StoreItemData data, Vector2 foot, float scale, int order, ItemScanner scanner)
    {
        var node = parent.Add($"{data.Type}", new(foot.X, foot.Y + data.Foot * scale, 0));
        var glow = AddGlow(node, order);
        var shadow = node.Add("Shadow", new(0, -data.Foot, 0)).Add(new SpriteRenderer { Sprite = Wumbles.Art.Shadow, Size = new(2.2f, 0.4f), Order = order - 1, Alpha = 0 });
        node.Add(new SpriteRenderer { Sprite = data.Picture, Order = order });
        node.Add(new CircleCollider { Radius = 1.2f });
        node.Scale = new(scale);
        node.Add(new HeldLook { Shadow = shadow.Node });
        return node.Add(new CheckoutItem { Data = data, Glow = glow, Shadow = shadow, Scanner = scanner, ReturnOnRelease = true, ZDragOffset = 0, ReturnDuration = 0.8f, ClickSound = GenericSoundName.Pop01, IsInteractive = false });
    }

    /// <summary>It falls onto the belt.</summary>
    public void Drop(Action onLanded)
    {
        Node.Active = true;
        var home = InitPosition;
        Node.WorldPosition = home + new Vector3(0, 9, 0);
        Node.MoveWorldTo(home, FallSeconds, Ease.InQuad).Play(() =>
        {
            IsInteractive = true;
            Node.PunchScale(new(0.1f, -0.1f, 0), 0.35f, 5).Play();
            Shadow.FadeTo(1, ShadowSeconds, Ease.OutQuad).Play();
            onLanded();
        });
    }

    /// <summary>A tap is enough: it finds the way itself.</summary>
    public void MoveToScan() => JumpToTargetPosition(() => Scanner.ScanTarget, () =>
    {
        TryScan();
        OnScannedItemRelease?.Invoke(this);
    }, delay: Scanner.WaitForTurn(JumpDurationSeconds));

    public void JumpIntoBag(ShoppingBag bag)
    {
        JumpToTargetPosition(() => bag.Opening, () =>
        {
            Node.Active = false;
            bag.AddItem(Data.Picture);
        }, height: 2, delay: SeenSeconds);
        Node.ScaleTo(0.5f, HideSeconds, Ease.InSine).Play(SeenSeconds + JumpDurationSeconds - HideSeconds);
    }

    protected override void EndDragging()
    {
        var isScanned = CurrentItemState == StoreItemState.Scanned;
        ReturnOnRelease = !isScanned;
        base.EndDragging();
        if (isScanned)
            OnScannedItemRelease?.Invoke(this);
    }

    protected override void ApplyDragPosition(Vector3 targetPos)
    {
        base.ApplyDragPosition(targetPos);
        if (Aim.DistanceTo(Scanner.ScanTarget.XY()) < ScansWithin)
            TryScan();
    }

    private void TryScan()
    {
        if (CurrentItemState == StoreItemState.Scanned)
            return;
        Scanner.OnItemDetected(Data.Picture);
        ChangeState(StoreItemState.Scanned);
    }
}
