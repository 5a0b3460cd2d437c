namespace Activities.LogicLink;

/// <summary>One half of a magnet, with a picture in its window.</summary>
public sealed class MagnetBox : DraggableWorldObject
{
    private const int Order = 10;
    private const float Size = 0.92f;
    private const float PictureSize = 1.64f;
    private const float BoxesMoveDuration = 1;
    private const float HeldScale = 1.04f;
    private const float MostTilt = 8;
    private const float TiltForSpeed = 1.1f; // degrees for each world unit a second
    private const float TiltFollows = 10;
    private const float DistanceErrorSqr = 0.01f;
    private const float HopHeight = 0.35f;
    private const float HopSeconds = 0.3f;

    private Magnet magnet = null!;
    private Vector3 lastPlace;
    private Tween sliding;
    private Action? onArrived;
    private Tween growing;

    public required Direction RowDirection { get; init; }

    public required MagnetNeck Neck { get; init; }

    /// <summary>All that is seen of it; tilts while it is pulled.</summary>
    public required Node Look { get; init; }

    public required Node Picture { get; init; }

    public bool IsAtInitialPosition => Vector3.DistanceSquared(Node.WorldPosition, InitPosition) <= DistanceErrorSqr;

    public static MagnetBox Add(Node magnet, MagnetBoxData data, Sprite icon)
    {
        var node = magnet.Add(data.Name);
        node.Add(new BoxCollider { Size = new(2.7f, 2.8f) });
        var look = node.Add("Look");
        var spring = MagnetNeck.Add(look, data, Order);
        var frame = look.Add("Frame");
        frame.Scale = new(Size);
        frame.Add(new SpriteRenderer { Sprite = (Sprite)data.Box with { Pivot = new(0.5f, 1 - 132f / 268) }, Order = Order });
        var size = icon.Size * (PictureSize / MathF.Max(icon.Size.X, icon.Size.Y));
        var picture = look.Add("Picture");
        picture.Add(new SpriteRenderer { Sprite = icon with { Pivot = new(0.5f, 0.5f) }, Size = size, Order = Order });
        picture.Add(new ScalePulse { ScaleAmplitude = 0.035f, PulseSpeed = 2 });
        var result = node.Add(new MagnetBox
        {
            RowDirection = data.Position,
            Neck = spring,
            Look = look,
            Picture = picture,
            ScaleOnPointerDown = false,
            ClickSound = GenericSoundName.None,
            ReturnOnRelease = true,
            ReturnDuration = 0.9f,
        });
        BeltShadow.Add(magnet, node, 2.6f, () => !result.IsIdle);
        return result;
    }

    public float DistanceTo(MagnetBox other) => Vector2.Distance(Node.Position.XY(), other.Node.Position.XY());

    /// <summary>Slides along its row, unless a quick hand catches it on the way.</summary>
    public void MoveBoxToTargetPosition(Vector2 place, Action? onArrived = null)
    {
        EndSlide();
        InitPosition = place.WithZ(0);
        if (!IsIdle)
        {
            onArrived?.Invoke(); // it is in a hand or on its way home: there it will go
            return;
        }
        IsInteractive = false;
        this.onArrived = onArrived;
        Node.MoveTo(InitPosition, BoxesMoveDuration, Ease.OutSine).Play(ref sliding, EndSlide);
    }

    /// <summary>At once where it was to slide, or to fly home.</summary>
    public void Settle()
    {
        sliding.Complete();
        Node.WorldPosition = InitPosition;
    }

    /// <summary>It stands somewhere else now: the eye shall notice.</summary>
    public void HopPicture() => Motion.Of(HopSeconds, Ease.Linear, t => Picture.Y = 4 * HopHeight * t * (1 - t), Picture).Play();

    public override void OnPressed(PointerEvent pointer)
    {
        if (sliding.IsRunning)
            EndSlide();
        base.OnPressed(pointer);
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        magnet = Node.GetAbove<Magnet>()!;
    }

    protected override void BeginHolding(Vector2 screenPos)
    {
        base.BeginHolding(screenPos);
        lastPlace = Node.Position;
        magnet.Visuals.HideBoxClaw(RowDirection);
        Look.ScaleTo(HeldScale, 0.12f, Ease.OutBack).Play(ref growing);
    }

    protected override void UpdateDraggingState()
    {
        base.UpdateDraggingState();
        if (!IsDragging)
            return;
        var speed = (Node.X - lastPlace.X) / Time.Delta;
        lastPlace = Node.Position;
        Tilt(Math.Clamp(-speed * TiltForSpeed, -MostTilt, MostTilt));
        magnet.Reach(this);
    }

    protected override void EndDragging()
    {
        if (!IsTakenAway && magnet.TryConnect(this))
            base.BeginIdle(); // for good: no claw takes it any more
        else
            base.EndDragging();
    }

    protected override void BeginReturning()
    {
        base.BeginReturning();
        AudioController.TryPlaySound(SoundClip.Find("sounds/LogicLink/ReturnSound"));
        Neck.Wobble();
    }

    protected override void UpdateReturningState()
    {
        base.UpdateReturningState();
        Tilt(0);
    }

    protected override void BeginIdle()
    {
        base.BeginIdle();
        Look.Angle = 0;
        Look.ScaleTo(1, 0.12f, Ease.OutSine).Play(ref growing);
        magnet.Visuals.ShowBoxClaw(RowDirection);
        if (!IsAtInitialPosition)
            MoveBoxToTargetPosition(InitPosition.XY()); // caught, but not pulled
    }

    private void EndSlide()
    {
        sliding.Stop();
        if (IsInteractive)
            return;
        IsInteractive = true;
        var then = onArrived;
        onArrived = null;
        then?.Invoke();
    }

    private void Tilt(float target) => Look.Angle += (target - Look.Angle) * MathF.Min(TiltFollows * Time.Delta, 1);
}
