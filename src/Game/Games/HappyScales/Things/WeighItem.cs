namespace Activities.HappyScales;

/// <summary>
/// A thing with a weight. It is dragged about and stays where it is let go: on a plate that catches it, or else on the
/// table, where it makes room for itself. A tap lets it jump to the scale and back. Its own point is its foot.
/// </summary>
public class WeighItem : DraggableWorldObject, IPickable
{
    private const float JumpDurationSeconds = 0.3f;
    private const float JumpHeight = 1.6f;
    private const float Gravity = 60;
    private const float LandingSquash = 0.15f;
    private const float HeldTilt = 8;
    private const float HangsForEachWeight = 0.02f; // under the hand: a load can be seen
    private const float FlyingTilt = 14;
    private const float Lifted = 0.25f; // above where it stood
    private const float Ceiling = 3.9f; // there the progress bar begins
    private const float LeastThrow = 0.3f;
    private const int TableOrder = 30;
    private const int HeldOrder = 60;

    private static readonly Vector2 boundsPadding = new(0.7f, 0.3f);

    private ScalePlate? jumpsTo;
    private Node initialParent = null!;
    private WeighItemState itemClickState;
    private ScalePlate? flightGoal;
    private float aside; // from the middle of that plate
    private bool isSwitching;
    private float fallSpeed;
    private Tween moveTween;
    private Tween squashTween;

    public required WeighItemData Data { get; init; }

    public required float Width { get; init; }

    public required float Height { get; init; }

    public required Renderer Picture { get; init; }

    public required SpriteRenderer Shadow { get; init; }

    /// <summary>What is seen of it.</summary>
    public required Collider Body { get; init; }

    /// <summary>All that lie there with it.</summary>
    public IReadOnlyList<WeighItem> Heap { get; set; } = [];

    /// <summary>It leaves a plate.</summary>
    public event Action<WeighItem>? OnNotOnScaleBegin;

    /// <summary>A finger touches it: told whether one can read its weight on it, and the weight.</summary>
    public event Action<bool, int>? OnItemPointerDown;

    /// <summary>It has come down on the table.</summary>
    public event Action? OnGrounded;

    /// <summary>A tap carries it nowhere: into which bowl it belongs is the question.</summary>
    public event Action? OnTappedInVain;

    public WeighItemState CurrentItemState { get; private set; }

    public int Weight => Data.Weight;

    public bool HasNumberVisual => Data.ItemType.HasNumberVisual();

    /// <summary>It falls until it lands.</summary>
    public bool IsPhysicsEnabled { get; private set; }

    /// <summary>Neither in a hand nor in the air.</summary>
    public bool IsAtRest => IsIdle && !IsPhysicsEnabled && CurrentItemState != WeighItemState.Jump;

    /// <summary>The plate from which the hand took it, if it did.</summary>
    public ScalePlate? TakenOff { get; private set; }

    /// <summary>The hand has not only moved it aside.</summary>
    public bool IsLifted => Foot.Y > LastGroundPosition.Y + Lifted;

    /// <summary>Its part is over.</summary>
    public bool IsSwitching
    {
        get => isSwitching;
        set => IsInteractive = !(isSwitching = value);
    }

    public bool CatchesTouches => true;

    private Vector2 Foot => Node.WorldPosition.XY();

    private Vector3 LastGroundPosition { get; set; }

    // From above it comes down on its old row.
    private float Ground => Math.Clamp(MathF.Min(Foot.Y, LastGroundPosition.Y), StandingRoom.Table.Y, StandingRoom.Table.Top);

    /// <param name="jumpsTo">The plate to which a tap sends it, if any.</param>
    public virtual void Initialize(ScalePlate? jumpsTo, Action<bool, int> onItemPointerDown)
    {
        this.jumpsTo = jumpsTo;
        OnItemPointerDown = onItemPointerDown;
        initialParent = Node.Parent!;
        AddTriggerAction(OnItemClick);
        ChangeState(WeighItemState.Disabled);
    }

    /// <param name="spot">Where it will stand on the table. Until it is shown it waits above.</param>
    public virtual void EnableItem(Vector2 spot)
    {
        LastGroundPosition = spot.WithZ(0);
        Node.WorldPosition = (spot + new Vector2(0, Session.Random.Range(1.6f, 2.4f))).WithZ(0); // all come at once, but shall not land with one bang
        ChangeState(WeighItemState.Enabled);
        SetOrder(TableOrder);
        Shadow.Alpha = 0;
    }

    /// <summary>It appears, and then falls onto the table.</summary>
    public override void Show(float time, float delay = 0, Ease ease = Ease.OutBack, Action? onShowCompleted = null)
    {
        IsInteractive = false;
        Node.Scale = Vector3.Zero;
        base.Show(time, delay, ease, () =>
        {
            IsInteractive = !isSwitching;
            Fall();
            onShowCompleted?.Invoke();
        });
    }

    /// <summary>What lies on a plate leaves with the scale.</summary>
    public override void Hide(float time, Ease ease = Ease.InBack, Action? onHideCompleted = null)
    {
        if (CurrentItemState == WeighItemState.OnScale)
            return;
        IsInteractive = false;
        base.Hide(time, ease, () =>
        {
            ChangeState(WeighItemState.Disabled);
            onHideCompleted?.Invoke();
        });
    }

    public void SetOrder(int order)
    {
        Picture.Order = order;
        Shadow.Order = Math.Min(order, TableOrder) - 1;
    }

    /// <summary>It has landed on a plate and slides to its place there.</summary>
    public void AdjustSnapPosition(Vector2 place) => Node.MoveTo(place.WithZ(Node.Z), 0.12f, Ease.OutQuad).Play(ref moveTween);

    /// <summary>Something else has landed beside it on its plate, and wants room.</summary>
    public void TryBounceItem(Vector2 place)
    {
        if (!IsInteractive || CurrentItemState != WeighItemState.OnScale)
            return;
        moveTween.Complete();
        var height = Session.Random.Range(0.25f, 0.45f);
        var home = Node.Position;
        moveTween = Motion.Together(
            Motion.Of(0.3f, Ease.Linear, t => Node.Position = Vector2.Lerp(home.XY(), place, t).WithZ(home.Z) + new Vector3(0, 4 * height * t * (1 - t), 0), Node),
            Node.PunchAngles(new(0, 0, Session.Random.Range(-9f, 9f)), 0.4f, 6)).Play();
    }

    /// <summary>Something has come down on it or beside it: it hops to where both have room. What is round rolls there.</summary>
    public void MoveAside(float x)
    {
        const float RollsForEachUnit = 50;
        const float Slides = 9;
        var way = x - Foot.X;
        if (MathF.Abs(way) < 0.02f)
            return;
        moveTween.Complete();
        var start = Node.WorldPosition;
        LastGroundPosition = start with { X = x };
        var lean = Data.IsRound ? -RollsForEachUnit * way : -Slides * MathF.Sign(way);
        moveTween = Motion.Of(0.3f, Ease.OutQuad, t =>
        {
            var high = 4 * t * (1 - t);
            Node.WorldPosition = start + new Vector3(way * t, 0.4f * MathF.Min(1, MathF.Abs(way)) * high, 0);
            Node.Angle = lean * high;
        }, Node).Play();
    }

    /// <summary>From above it falls straight in. From anywhere else it is thrown up first.</summary>
    public void FlyOnto(ScalePlate plate)
    {
        ChangeState(WeighItemState.Jump);
        IsInteractive = false;
        flightGoal = plate;
        var from = Foot;
        var reach = MathF.Max(0, plate.HalfWidth - Width / 2); // nothing lies on the rim
        aside = Math.Clamp(from.X - plate.Floor.X, -reach, reach);
        var isAbove = from.Y > plate.SnapPosition.Y && MathF.Abs(from.X - plate.Floor.X) < plate.HalfWidth;
        var (height, seconds) = isAbove ? (from.Y - plate.SnapPosition.Y, 0) : (MathF.Min(plate.Throw.Height, HeadroomOver(plate)), plate.Throw.Seconds);
        var across = isAbove ? 0 : 0.6f; // of the way, when it begins to fall
        var tilt = isAbove ? 0 : -FlyingTilt * MathF.Sign(plate.Floor.X + aside - from.X);
        var fall = Motion.Of(MathF.Sqrt(2 * height / Gravity), Ease.Linear, t => Fly(across + (1 - across) * t, height * (1 - t * t), tilt * (1 - t)), Node);
        var flight = isAbove ? fall : Motion.Sequence(
            Motion.Of(seconds, Ease.OutQuad, t => Fly(across * t, Maths.Lerp(from.Y - plate.SnapPosition.Y, height, t), tilt * t), Node),
            fall);
        flight.Play(ref moveTween, () =>
        {
            IsInteractive = !isSwitching;
            CurrentItemState = WeighItemState.OnScale;
            Node.Scale = InitScale;
            plate.ItemDetector.Detect(this);
            OnLanded();
        });

        void Fly(float share, float above, float angle)
        {
            Node.WorldPosition = new(Maths.Lerp(from.X, plate.Floor.X + aside, share), plate.SnapPosition.Y + above, 0); // the plate may sink meanwhile
            Node.Angle = angle;
        }
    }

    /// <summary>In a heap each thing is taken where it is seen. Beside them all, the nearest is meant.</summary>
    public bool IsUnder(Vector2 point)
    {
        var distance = Body.DistanceTo(point);
        if (distance is 0 or > Aim.FingersWidth)
            return distance == 0;
        foreach (var other in Heap)
        {
            if (other != this && other.Body.IsActiveAndEnabled && other.Body.DistanceTo(point) < distance)
                return false;
        }
        return true;
    }

    public virtual void PlayWinAnimation()
    {
    }

    public override void OnPressed(PointerEvent pointer)
    {
        if (!IsInteractive)
            return;
        OnItemPointerDown?.Invoke(HasNumberVisual, Weight);
        itemClickState = CurrentItemState;
        TakenOff = CurrentItemState == WeighItemState.OnScale ? Node.Parent!.Get<ScalePlate>() : null;
        moveTween.Complete();
        squashTween.Stop();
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
        Node.TurnTo(HeldTilt, 0.1f + 0.03f * Weight, Ease.OutBack).Play(); // what is heavy swings slowly
    }

    protected override void ApplyDragPosition(Vector3 targetPos)
    {
        Node.WorldPosition = ClampPosition(targetPos.XY()).WithZ(0) - new Vector3(0, HangsForEachWeight * Weight, 0);
    }

    protected override void EndDragging()
    {
        Node.TurnTo(0, 0.15f, Ease.OutBack).Play();
        base.EndDragging();
        if (CurrentItemState != WeighItemState.Jump)
            Fall();
    }

    protected override void OnStep()
    {
        base.OnStep();
        if (IsPhysicsEnabled)
            StepFall();
    }

    protected override void OnLateStep() // once a flight has moved it: else its shadow is carried along
    {
        base.OnLateStep();
        if (!IsAtRest || moveTween.IsRunning)
            PlaceShadow();
    }

    protected virtual void OnLanded()
    {
        PlaceShadow();
        PlayDustParticles();
        // Of its own size, not of the one it happens to have: it may still be growing.
        Motion.Of(0.3f, Ease.OutQuad, t =>
        {
            var squash = LandingSquash * MathF.Cos(3 * MathF.PI * t) * (1 - t);
            Node.Scale = InitScale * new Vector3(1 + squash, 1 - squash, 1);
        }, Node).Play(ref squashTween);
    }

    // Beside it and behind: before a die it would pass for more pips.
    private void PlayDustParticles()
    {
        foreach (var side in (ReadOnlySpan<int>)[-1, 1])
            ParticlesPlayer.PlayParticlesSimple(Effects.Dust with { Order = Picture.Order - 1 }, Node.WorldPosition + new Vector3(side * Width / 2, 0.1f, 0), Palette.Cream, 0.4f);
    }

    private static Vector2 ClampPosition(Vector2 place)
    {
        var (low, high) = CameraUtils.GetMainCameraBounds();
        return Vector2.Clamp(place, low + boundsPadding, high - boundsPadding - new Vector2(0, 1));
    }

    /// <summary>It lies where the thing will come down, smaller and paler the higher that is.</summary>
    private void PlaceShadow()
    {
        const float Fades = 7;
        var isCovered = CurrentItemState == WeighItemState.OnScale;
        var ground = flightGoal == null ? new(Foot.X, Ground) : flightGoal.SnapPosition + new Vector2(aside, 0);
        var height = MathF.Max(0, Foot.Y - ground.Y);
        Shadow.Alpha = isCovered ? 0 : Math.Clamp(1 - height / Fades, 0.3f, 1);
        Shadow.Node.WorldPosition = new(ground.X, ground.Y + 0.03f, 0);
        Shadow.Node.Angle = -Node.Angle;
        Shadow.Node.Scale = new(Math.Clamp(1 - height / Fades, 0.5f, 1));
    }

    private float HeadroomOver(ScalePlate plate) => MathF.Max(LeastThrow, Ceiling - plate.SnapPosition.Y - Picture.Bounds.Height);

    private void ChangeState(WeighItemState state)
    {
        CurrentItemState = state;
        IsPhysicsEnabled = false;
        fallSpeed = 0;
        flightGoal = null;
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
        fallSpeed = 0;
        IsPhysicsEnabled = true;
    }

    private void StepFall()
    {
        fallSpeed += Gravity * Time.Delta;
        var next = Foot - new Vector2(0, fallSpeed * Time.Delta);
        var ground = Ground;
        if (next.Y > ground)
        {
            Node.WorldPosition = next.WithZ(0);
            return;
        }
        Node.WorldPosition = LastGroundPosition = new(next.X, ground, 0);
        IsPhysicsEnabled = false;
        SetOrder(TableOrder + (int)((StandingRoom.Table.Top - ground) * 10)); // the lower, the nearer
        AudioController.TryPlaySound(SoundClip.Find("sounds/HappyScales/GroundSound"));
        OnLanded();
        OnGrounded?.Invoke();
    }

    private void OnItemClick()
    {
        if (jumpsTo != null && itemClickState is WeighItemState.Enabled or WeighItemState.NotOnScale)
        {
            FlyOnto(jumpsTo);
            return;
        }
        ChangeState(WeighItemState.Jump);
        JumpToTargetPosition(LastGroundPosition);
        if (itemClickState != WeighItemState.OnScale)
            OnTappedInVain?.Invoke(); // it has heard, but can't get there by itself
    }

    private void JumpToTargetPosition(Vector3 target)
    {
        IsInteractive = false;
        moveTween.Stop();
        moveTween = Node.HopTo(target, JumpHeight, JumpDurationSeconds, Ease.OutSine).Play(() =>
        {
            IsInteractive = !isSwitching;
            CurrentItemState = WeighItemState.NotOnScale;
            Fall();
        });
    }
}
