namespace Activities.HappyScales;

/// <summary>
/// A thing with a weight. It is dragged about, falls when it is let go, and stays where it lands: on the table or on a
/// plate. A tap lets it jump to the scale and back. Its own point is its foot.
/// </summary>
public class WeighItem : DraggableWorldObject
{
    private const float JumpSeconds = 0.3f;
    private const float JumpHeight = 1.6f;
    private const float Gravity = 34;
    private const float LandingSquash = 0.15f;
    private const float HeldTilt = 8;
    private const float ShadowFades = 4; // units above the table
    private const int TableOrder = 30;
    private const int HeldOrder = 60;

    private static readonly Vector2 margin = new(0.7f, 0.3f);

    private WeighingPlace place = null!;
    private Node initialParent = null!;
    private Action<bool, int>? onPointerDown;
    private WeighItemState itemClickState;
    private bool canJumpToScale;
    private bool isSwitching;
    private float fallSpeed;
    private Tween moveTween;
    private Tween squashTween;

    public required WeighItemData Data { get; init; }

    public required float Width { get; init; }

    /// <summary>Back to front.</summary>
    public required IReadOnlyList<Renderer> Pictures { get; init; }

    public required SpriteRenderer Shadow { get; init; }

    /// <summary>It leaves a plate.</summary>
    public event Action<WeighItem>? OnNotOnScaleBegin;

    public WeighItemState CurrentItemState { get; private set; }

    public int Weight => Data.Weight;

    public bool HasNumberVisual => Data.ItemType.HasNumberVisual();

    /// <summary>It falls until it lands.</summary>
    public bool IsPhysicsEnabled { get; private set; }

    /// <summary>Its part is over.</summary>
    public bool IsSwitching
    {
        get => isSwitching;
        set => IsInteractive = !(isSwitching = value);
    }

    private Vector2 Foot => Node.WorldPosition.XY();

    private Vector3 LastGroundPosition { get; set; }

    public virtual void Initialize(WeighingPlace place, bool canJumpToScale, Action<bool, int> onPointerDown)
    {
        (this.place, this.canJumpToScale, this.onPointerDown) = (place, canJumpToScale, onPointerDown);
        initialParent = Node.Parent!;
        AddTriggerAction(OnItemClick);
        ChangeState(WeighItemState.Disabled);
    }

    /// <param name="spot">Where it stands on the table; it falls there from above.</param>
    public virtual void EnableItem(Vector2 spot, float delay)
    {
        LastGroundPosition = spot.WithZ(0);
        Node.WorldPosition = (spot + new Vector2(0, 2)).WithZ(0);
        ChangeState(WeighItemState.Enabled);
        Node.Scale = Vector3.Zero;
        IsInteractive = false;
        Show(0.4f, delay, Ease.OutBack, () => IsInteractive = !isSwitching);
    }

    /// <summary>What lies on a plate leaves with the scale.</summary>
    public void HideFromTable(float seconds)
    {
        if (CurrentItemState == WeighItemState.OnScale)
            return;
        IsInteractive = false;
        Hide(seconds, Ease.InBack, () => ChangeState(WeighItemState.Disabled));
    }

    public void SetOrder(int order)
    {
        foreach (var picture in Pictures)
            picture.Order = order;
    }

    /// <summary>Something else has landed beside it.</summary>
    public void TryBounceItem()
    {
        if (!IsInteractive || CurrentItemState != WeighItemState.OnScale)
            return;
        var height = Session.Random.Range(0.25f, 0.45f);
        var home = Node.Position;
        moveTween.Complete();
        moveTween = Motion.Together(
            Motion.Of(0.3f, Ease.Linear, t => Node.Position = home + new Vector3(0, 4 * height * t * (1 - t), 0), Node),
            Node.PunchAngles(new(0, 0, Session.Random.Range(-9f, 9f)), 0.4f, 6)).Play();
    }

    public virtual void PlayWinAnimation()
    {
    }

    public override void OnPressed(PointerEvent pointer)
    {
        if (!IsInteractive)
            return;
        onPointerDown?.Invoke(HasNumberVisual, Weight);
        itemClickState = CurrentItemState;
        moveTween.Complete();
        base.OnPressed(pointer);
        ChangeState(WeighItemState.NotOnScale);
    }

    public override void OnReleased(PointerEvent pointer)
    {
        base.OnReleased(pointer);
        if (CurrentItemState == WeighItemState.NotOnScale && !IsDragging)
            Fall();
    }

    protected override void BeginDragging()
    {
        base.BeginDragging();
        Node.TurnTo(HeldTilt, 0.1f, Ease.OutQuad).Play();
    }

    protected override void ApplyDragPosition(Vector3 targetPos)
    {
        var (low, high) = CameraUtils.GetMainCameraBounds();
        Node.WorldPosition = Vector2.Clamp(targetPos.XY(), low + margin, high - margin - new Vector2(0, 1)).WithZ(0);
    }

    protected override void EndDragging()
    {
        base.EndDragging();
        Node.TurnTo(0, 0.15f, Ease.OutBack).Play();
        if (CurrentItemState != WeighItemState.Jump)
            Fall();
    }

    protected override void OnStep()
    {
        base.OnStep();
        if (IsPhysicsEnabled)
            StepFall();
        var high = CurrentItemState == WeighItemState.OnScale ? ShadowFades : MathF.Max(0, Foot.Y - WeighingPlace.Table.Top);
        Shadow.Alpha = Math.Clamp(1 - high / ShadowFades, 0, 1);
    }

    protected virtual void OnLanded()
    {
        ParticlesPlayer.PlayParticlesSimple(Effects.Dust, Node.WorldPosition, Color.Hex("#FFF6E6"), 0.6f);
        squashTween.Complete();
        squashTween = Node.PunchScale(new(LandingSquash, -LandingSquash, 0), 0.3f, 6).Play();
    }

    private void ChangeState(WeighItemState state)
    {
        CurrentItemState = state;
        IsPhysicsEnabled = state == WeighItemState.Enabled;
        fallSpeed = 0;
        switch (state)
        {
            case WeighItemState.Disabled:
                Node.Active = false;
                break;
            case WeighItemState.Enabled:
                Node.Active = true;
                break;
            case WeighItemState.NotOnScale or WeighItemState.Jump:
                Node.SetParent(initialParent);
                Node.Angle = 0;
                SetOrder(HeldOrder);
                OnNotOnScaleBegin?.Invoke(this);
                break;
        }
    }

    private void Fall()
    {
        if (isSwitching)
        {
            HideFromTable(0.3f);
            return;
        }
        // Let go within a finger's width of a plate, it was meant for the plate.
        if (place.PlateBelow(Foot) is { } plate)
            Node.WorldPosition = new(Math.Clamp(Foot.X, plate.Floor.X - plate.HalfWidth, plate.Floor.X + plate.HalfWidth), MathF.Max(Foot.Y, plate.Floor.Y + 0.05f), 0);
        fallSpeed = 0;
        IsPhysicsEnabled = true;
    }

    private void StepFall()
    {
        fallSpeed += Gravity * Time.Delta;
        var next = Foot - new Vector2(0, fallSpeed * Time.Delta);
        if (CurrentItemState != WeighItemState.Enabled && place.PlateBelow(Foot, 0) is { } plate && next.Y <= plate.Floor.Y)
        {
            IsPhysicsEnabled = false;
            CurrentItemState = WeighItemState.OnScale;
            plate.Take(this);
            OnLanded();
            return;
        }
        var table = WeighingPlace.Table;
        var ground = Math.Clamp(MathF.Min(Foot.Y, LastGroundPosition.Y), table.Y, table.Top);
        if (next.Y > ground)
        {
            Node.WorldPosition = next.WithZ(0);
            return;
        }
        Node.WorldPosition = new(Math.Clamp(next.X, table.X, table.Right), ground, 0);
        LastGroundPosition = Node.WorldPosition;
        IsPhysicsEnabled = false;
        SetOrder(TableOrder + (int)((table.Top - ground) * 10)); // the lower, the nearer
        AudioController.TryPlaySound(SoundClip.Find("sounds/HappyScales/GroundSound"));
        OnLanded();
    }

    private void OnItemClick()
    {
        if (itemClickState == WeighItemState.OnScale)
        {
            ChangeState(WeighItemState.Jump);
            JumpTo(LastGroundPosition);
        }
        else if (canJumpToScale && itemClickState is WeighItemState.Enabled or WeighItemState.NotOnScale && place.Plates is [var plate, ..])
        {
            ChangeState(WeighItemState.Jump);
            JumpTo((plate.FreeSpot(this) + new Vector2(0, 0.3f)).WithZ(0));
        }
    }

    private void JumpTo(Vector3 target)
    {
        IsInteractive = false;
        moveTween.Stop();
        moveTween = Node.HopTo(target, JumpHeight, JumpSeconds, Ease.OutSine).Play(() =>
        {
            IsInteractive = !isSwitching;
            CurrentItemState = WeighItemState.NotOnScale;
            Fall();
        });
    }
}
