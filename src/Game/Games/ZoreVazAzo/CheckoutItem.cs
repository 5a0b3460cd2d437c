using Activities.Products;

namespace Activities.ZoreVazAzo;

/// <summary>A product on the belt. Its own point is its middle.</summary>
public sealed class CheckoutItem : DraggableWorldObject
{
    private const float FallSeconds = 0.45f;
    private const float HopSeconds = 0.6f;
    private const float HideSeconds = 0.25f;
    private const float SeenSeconds = 0.25f; // in the light
    private const float ScansWithin = 1.1f;
    private const float ShadowSeconds = 0.2f;

    private Tween moveTween;
    private Tween turnTween;

    public required StoreItemData Data { get; init; }

    /// <summary>Not before it has landed.</summary>
    public required SpriteRenderer Shadow { get; init; }

    public required ItemScanner Scanner { get; init; }

    public bool IsScanned { get; private set; }

    public event Action<CheckoutItem>? OnScannedItemRelease;

    public event Action? OnItemReturned;

    /// <param name="foot">Where it stands.</param>
    public static CheckoutItem Add(Node parent, StoreItemData data, Vector2 foot, float scale, int order, ItemScanner scanner)
    {
        var node = parent.Add($"{data.Type}", new(foot.X, foot.Y + data.Foot * scale, 0));
        var shadow = node.Add("Shadow", new(0, -data.Foot, 0)).Add(new SpriteRenderer { Sprite = Wumbles.Art.Shadow, Size = new(2.2f, 0.4f), Order = order - 1, Alpha = 0 });
        node.Add(new SpriteRenderer { Sprite = data.Picture, Order = order });
        node.Add(new CircleCollider { Radius = 1.2f });
        node.Scale = new(scale);
        node.Add(new HeldLook { Shadow = shadow.Node });
        return node.Add(new CheckoutItem { Data = data, Shadow = shadow, Scanner = scanner, ReturnOnRelease = true, ZDragOffset = 0, ReturnDuration = 0.8f, ClickSound = GenericSoundName.Pop01, IsInteractive = false });
    }

    /// <summary>It falls onto the belt.</summary>
    public void Drop(Action onLanded)
    {
        Node.Active = true;
        var home = InitPosition;
        Node.WorldPosition = home + new Vector3(0, 9, 0);
        Node.MoveWorldTo(home, FallSeconds, Ease.InQuad).Play(ref moveTween, () =>
        {
            IsInteractive = true;
            Node.PunchScale(new(0.1f, -0.1f, 0), 0.35f, 5).Play();
            Shadow.FadeTo(1, ShadowSeconds, Ease.OutQuad).Play();
            onLanded();
        });
    }

    /// <summary>A tap is enough: it finds the way itself.</summary>
    public void HopOverScanner()
    {
        IsInteractive = CanDrag = false;
        Get<HeldLook>()!.Lift();
        moveTween.Stop();
        moveTween = Node.HopTo(Scanner.ScanTarget, 1.2f, HopSeconds, Ease.OutQuad).Play(Scanner.WaitForTurn(HopSeconds), onDone: () =>
        {
            Scan();
            OnScannedItemRelease?.Invoke(this);
        });
    }

    public void HopIntoBag(Vector3 bag, Action onArrived)
    {
        IsInteractive = CanDrag = false;
        Get<HeldLook>()!.Lift();
        moveTween.Stop();
        moveTween = Node.HopTo(bag, 2, HopSeconds, Ease.InOutSine).Play(SeenSeconds, onDone: () =>
        {
            Node.Active = false;
            onArrived();
        });
        Node.ScaleTo(0.5f, HideSeconds, Ease.InSine).Play(SeenSeconds + HopSeconds - HideSeconds);
    }

    protected override void BeginDragging()
    {
        moveTween.Stop();
        base.BeginDragging();
    }

    protected override void EndDragging()
    {
        ReturnOnRelease = !IsScanned;
        base.EndDragging();
        if (IsScanned)
            OnScannedItemRelease?.Invoke(this);
    }

    protected override void ApplyDragPosition(Vector3 targetPos)
    {
        base.ApplyDragPosition(targetPos);
        if (Aim.DistanceTo(Scanner.ScanTarget.XY()) < ScansWithin)
            Scan();
    }

    protected override void BeginIdle()
    {
        var hasReturned = CurrentState == DraggableObjectState.Returning;
        base.BeginIdle();
        if (hasReturned)
            OnItemReturned?.Invoke();
    }

    private void Scan()
    {
        if (IsScanned)
            return;
        IsScanned = true;
        Scanner.OnItemDetected(Data.Picture);
        turnTween.Complete();
        turnTween = Node.PunchAngles(new(0, 0, 20), 0.8f, 5).Play();
    }
}
