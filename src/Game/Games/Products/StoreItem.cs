namespace Activities.Products;

/// <summary>
/// A product that can be pulled in any direction. It knows over what it is held, and offers itself there when it is let go; what
/// becomes of it is the game's.
/// </summary>
public class StoreItem : DraggableWorldObject
{
    public const float JumpDurationSeconds = 0.6f;

    private const float UsualScale = 0.56f;
    private const float HeldScale = 1.36f;
    private const float HalfHeight = 1.28f;
    private const float JumpHeight = 1.2f;
    private const float ScaleDurationSeconds = 0.25f;
    private const float RotationDurationSeconds = 0.8f;
    private const int RotateFrequency = 5;
    private const float TargetZAngle = 30;
    private const float RefusedAngle = 12;
    private const float Lean = 14;
    private const float LeanPerSpeed = 1.5f;
    private const float LeanSpeed = 12;
    private const float ShadowSeconds = 0.2f;
    private const float DistanceError = 0.05f;
    private const int Order = 10;

    private Tween moveTween;
    private Tween rotateTween;
    private Tween shadowTween;

    public required StoreItemData Data { get; init; }

    /// <summary>Behind it while it is in the hand.</summary>
    public required Node Glow { get; init; }

    /// <summary>Stays on the board, and is gone while the thing is.</summary>
    public required SpriteRenderer Shadow { get; init; }

    public StoreItemState CurrentItemState { get; private set; }

    public bool CanCustomerEat => Data.IsEdible && CurrentItemState == StoreItemState.OnCustomer;

    public bool CanCustomerDrink => Data.IsDrinkable && CurrentItemState == StoreItemState.OnCustomer;

    /// <summary>In its place.</summary>
    public bool IsThere => Node.Active && IsInteractive && IsIdle;

    /// <summary>On its way, wherever it was sent.</summary>
    public bool IsJumping => moveTween.IsRunning;

    /// <summary>A finger has come or gone.</summary>
    public event Action<bool>? OnTouched;

    /// <summary>It was tapped, or let go where somebody may want it.</summary>
    public event Action<StoreItem>? OnItemClick;

    /// <summary>It was let go where it isn't wanted, and is back in its place.</summary>
    public event Action? OnItemReturned;

    /// <param name="foot">Where it stands on its shelf.</param>
    public static StoreItem Add(Node shelf, StoreItemData data, Vector2 foot)
    {
        var node = shelf.Add($"{data.Type}", new(foot.X, foot.Y + data.Foot * UsualScale, 0));
        node.Scale = new(UsualScale);
        var glow = AddGlow(node, Order);
        node.Add(new SpriteRenderer { Sprite = data.Picture, Order = Order });
        node.Add(new BoxCollider { Size = new(2.5f, HalfHeight + data.Foot), Offset = new(0, (HalfHeight - data.Foot) / 2) }); // down to the board, which is the aisle's
        node.Add(new HeldLook { Scale = HeldScale });
        return node.Add(new StoreItem
        {
            Data = data,
            Glow = glow,
            Shadow = AddShadow(shelf, foot, new(2.3f * UsualScale, 0.36f * UsualScale), Order - 2),
            ReturnOnRelease = true,
            ReturnDuration = 0.5f,
            ZDragOffset = 0,
            ClickSound = GenericSoundName.Pop01,
            TapsMaySlide = true,
        });
    }

    /// <summary>In an arc, and out of the child's hands.</summary>
    /// <param name="targetPosition">Asked all the way, as a cart rolls on.</param>
    public void JumpToTargetPosition(Func<Vector3> targetPosition, Action onJumpCompleted, float height = JumpHeight, float seconds = JumpDurationSeconds, float delay = 0)
    {
        if (IsReturning)
            base.BeginIdle(); // somebody wants it after all
        IsInteractive = CanDrag = Get<Collider>()!.IsEnabled = false; // what it flies past can still be touched
        Get<HeldLook>()!.Lift();
        ShowShadow(false);
        moveTween.Stop();
        moveTween = Node.HopTo(targetPosition, height, seconds, Ease.InOutSine).Play(delay, onDone: onJumpCompleted);
    }

    /// <summary>Somebody eats it: it vanishes there, and another one appears in its place.</summary>
    public void HideToInitialPosition()
    {
        base.BeginIdle(); // it doesn't fly home
        IsInteractive = CanDrag = false;
        Hide(ScaleDurationSeconds, onHideCompleted: () =>
        {
            ChangeState(StoreItemState.Default);
            Node.WorldPosition = InitPosition;
            ShowShadow(true);
            Show(ScaleDurationSeconds, ease: Ease.OutExpo, onShowCompleted: () => IsInteractive = CanDrag = true);
        });
    }

    public void ChangeState(StoreItemState state)
    {
        CurrentItemState = state;
        if (state == StoreItemState.Scanned)
            Wobble(TargetZAngle);
    }

    public void Wobble(float angle = RefusedAngle)
    {
        rotateTween.Complete();
        rotateTween = Node.PunchAngles(new(0, 0, angle), RotationDurationSeconds, RotateFrequency).Play();
    }

    /// <returns>Whether somebody decides about it now; otherwise it goes home.</returns>
    protected virtual bool TryExecuteCurrentStateLogic()
    {
        if (IsTakenAway || CurrentItemState is not (StoreItemState.OnShoppingCart or StoreItemState.OnCustomer))
            return false;
        OnItemClick?.Invoke(this);
        return true;
    }

    protected static Node AddGlow(Node item, int order)
    {
        var glow = item.Add("Glow");
        glow.Add(new SpriteRenderer { Sprite = Art.Particles.Glow, Order = order - 1, Size = new(4.4f), Color = Color.Hex("#FFF3C9") });
        glow.Active = false;
        return glow;
    }

    protected static SpriteRenderer AddShadow(Node board, Vector2 foot, Vector2 size, int order) =>
        board.Add("Shadow", foot.WithZ(0)).Add(new SpriteRenderer { Sprite = Art.Shadow, Order = order, Size = size });

    protected void ShowShadow(bool isThere) => Shadow.FadeTo(isThere ? 1 : 0, ShadowSeconds, Ease.OutQuad).Play(ref shadowTween);

    protected override void OnCreated()
    {
        base.OnCreated();
        AddTriggerAction(() => OnItemClick?.Invoke(this));
    }

    protected override void BeginHolding(Vector2 screenPos)
    {
        base.BeginHolding(screenPos);
        OnTouched?.Invoke(true);
    }

    protected override void BeginIdle()
    {
        var (wasTouched, wasReturning) = (CurrentState is DraggableObjectState.Holding or DraggableObjectState.Dragging, IsReturning);
        base.BeginIdle();
        if (wasTouched)
            OnTouched?.Invoke(false);
        if (!wasReturning)
            return;
        ShowShadow(true);
        OnItemReturned?.Invoke();
    }

    protected override void BeginReturning()
    {
        base.BeginReturning();
        OnTouched?.Invoke(false);
    }

    protected override void BeginDragging()
    {
        moveTween.Stop();
        rotateTween.Complete();
        base.BeginDragging();
        Glow.Active = true;
        ShowShadow(false);
    }

    protected override void ApplyDragPosition(Vector3 targetPos)
    {
        var speed = (targetPos.X - Node.WorldPosition.X) / MathF.Max(Time.Delta, 0.001f);
        base.ApplyDragPosition(targetPos);
        if (!rotateTween.IsRunning)
            Node.Angle += (Math.Clamp(speed * LeanPerSpeed, -Lean, Lean) - Node.Angle) * (1 - MathF.Exp(-LeanSpeed * Time.Delta));
    }

    protected override void EndDragging()
    {
        Glow.Active = false;
        if (!rotateTween.IsRunning)
            Node.TurnTo(0, ScaleDurationSeconds, Ease.OutQuad).Play(ref rotateTween);
        base.EndDragging();
        if (!TryExecuteCurrentStateLogic())
            TryReturnToInitialPosition();
    }

    /// <summary>It may not be on its way yet: the cart has rolled on since the last step.</summary>
    protected virtual void TryReturnToInitialPosition()
    {
        if (IsIdle && Vector3.Distance(Node.WorldPosition, InitPosition) > DistanceError)
            BeginReturning();
    }
}
