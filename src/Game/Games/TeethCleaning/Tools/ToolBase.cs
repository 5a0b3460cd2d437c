using Activities.Scenery;

namespace Activities.TeethCleaning;

/// <summary>
/// Lies ready and breathes, so that one sees what to take, comes to a finger that rubs without it, and glides back when it is let
/// go. Its own point is where it works, or the foot of what stands.
/// </summary>
public abstract class ToolBase : DraggableWorldObject
{
    public const int Order = 60;

    private const float AppearDuration = 0.3f;
    private const float HideDuration = 0.5f;
    private const float RotationDuration = 0.35f;
    private const float PulsateSpeed = 2.5f;
    private const float PulsateAmount = 0.0175f;
    private const float ShakeTime = 0.234f;
    private const float RubbingSpeed = 1;
    private const float Lifted = 0.8f; // off the table: so high it has no shadow there
    private const float RestSeconds = 0.25f; // at each turn a hand stands still

    private const float ComingSeconds = 0.14f;
    private const float TapSeconds = 0.45f; // so long it stays where a finger only tapped

    private static readonly Vector2 shadowFall = new(0.2f, -0.36f);

    private SpriteRenderer? shadow;
    private float rested;
    private Vector3 wayToFinger; // when it was called
    private float sinceCalled = TapSeconds;
    private bool isLeftBehind; // by the finger that called it
    private int? seeker; // a finger that came down without a tool
    private Tween moveTween;
    private Tween rotationTween;
    private Tween shakeTween;
    private Tween numberTween;
    private Vector3 numberScale;

    protected ToolBase()
    {
        ReturnOnRelease = true;
        ReturnDuration = 0.3f;
        ZDragOffset = 0;
        ClickSound = GenericSoundName.None;
        PointerDownSound = GenericSoundName.Pop01;
        ScaleDownMultiplier = 1.04f;
    }

    public abstract ToolType ToolType { get; }

    public required Node Picture { get; init; }

    public Vector3 PositionWhenActive { get; set; }

    public float RotationWhenActive { get; set; }

    public float ScaleWhenActive { get; set; } = 1;

    /// <summary>How far it leans in the hand, about its own point.</summary>
    public float DragRotationTarget { get; init; }

    /// <summary>Of what stands on the ground.</summary>
    public float ShadowWidth { get; init; }

    /// <summary>Beside the tool, for a scene that counts its tools. It is seen while they are introduced.</summary>
    public Label? NumberText { get; init; }

    public int Number
    {
        set => NumberText?.Text = $"{value}";
    }

    /// <summary>How it lies in a row with all others.</summary>
    public float RotationInRow { get; init; }

    /// <summary>The child is to use it now: it breathes and can be taken.</summary>
    public bool IsActiveInPart
    {
        get;
        set => IsInteractive = field = value;
    }

    /// <summary>It has met some dirt, or something has flowed out of it.</summary>
    public bool HasWorked { get; private set; }

    /// <summary>It is as full as it has to be.</summary>
    public bool IsReady { get; protected set; }

    /// <summary>Something flows out of it into another tool.</summary>
    public bool IsInteracting { get; private set; }

    /// <summary>Where it works.</summary>
    public Vector3 TipPosition => (Tip ?? Node).WorldPosition;

    /// <summary>It comes to a finger that may only tap.</summary>
    public bool IsCalled => sinceCalled < TapSeconds;

    /// <summary>A hand moves it to and fro.</summary>
    public bool IsRubbing => IsDragging && rested < RestSeconds;

    public void AppearInActivityPart(bool isActive = true)
    {
        Node.Active = true;
        TakePose(RotationWhenActive, ScaleWhenActive);
        TeethSounds.Play("Whoosh");
        Enter().Play(ref moveTween, () =>
        {
            CacheInitPosition();
            IsActiveInPart = isActive;
        });
    }

    /// <summary>Pops up in a row with all others. Who touches it sees it hop.</summary>
    /// <param name="room">There is no more for it.</param>
    public void IntroduceTool(Vector3 place, Vector2 room, Action onComplete)
    {
        Node.Active = true;
        var area = Rect.Around(default, Picture.Get<SpriteRenderer>()!.Sprite!.WorldSize).Transform(Matrix3x2.CreateRotation(RotationInRow * Maths.DegreesToRadians));
        var scale = MathF.Min(room.X / area.Width, room.Y / area.Height);
        TakePose(RotationInRow, scale);
        Node.WorldPosition = place - (Node.ToWorld(Picture.Position) - Node.WorldPosition);
        (CanDrag, IsInteractive) = (false, true);
        OnClick += Hop;
        Node.Scale = Vector3.Zero;
        Show(AppearDuration, onShowCompleted: () =>
        {
            ScaleNumberTo(numberScale);
            onComplete();
        });
    }

    public virtual void Hide()
    {
        TakeOver();
        OnClick -= Hop;
        ScaleNumberTo(Vector3.Zero);
        Node.MoveWorldTo(Node.WorldPosition + new Vector3(0, -10, 0), HideDuration, Ease.InBack).Play(ref moveTween, () => Node.Active = false);
    }

    /// <summary>Out of the child's hand: it stays where it is until the game moves it.</summary>
    public void TakeOver()
    {
        IsActiveInPart = false;
        ReturnOnRelease = false;
        LetGo();
    }

    /// <summary>The hand feels that it has met something.</summary>
    /// <param name="amount">In degrees.</param>
    public void Shake(float amount)
    {
        HasWorked = true;
        if (!shakeTween.IsRunning)
            shakeTween = Picture.ShakeAngles(new(0, 0, amount), ShakeTime).Play();
    }

    /// <summary>For what works at its tip, as one watches it there.</summary>
    public bool IsOver(Vector2 place, float within) => IsDragging && Vector2.Distance(TipPosition.XY(), place) < within;

    /// <summary>Held low by its handle, its tip doesn't come down to the lower teeth, but the finger does.</summary>
    public bool IsFingerOn(Vector2 place) => IsDragging && sinceCalled >= ComingSeconds && Vector2.Distance(Aim.Finger, place) < Aim.FingersWidth;

    /// <summary>For what is only to be brought somewhere.</summary>
    public bool HasArrivedAt(Vector2 place, float within) => IsDragging && Aim.DistanceTo(place) < within;

    /// <summary>Another tool fills it.</summary>
    /// <param name="share">So much is in it by now.</param>
    public virtual void ReceiveInteractionFromTool(float share)
    {
    }

    /// <param name="at">Its own point in the drawing, from the upper left corner.</param>
    /// <returns>The picture, on an object for the tool.</returns>
    protected static Node AddPicture(Node room, DrawingName drawing, Vector2 at)
    {
        var node = room.Add($"{drawing}");
        node.Active = false;
        Sprite sprite = drawing;
        var picture = node.Add("Picture", FindMiddle(sprite, at));
        picture.Add(new SpriteRenderer { Sprite = sprite, Order = Order });
        return picture;
    }

    /// <inheritdoc cref="AddPicture"/>
    protected void ChangePicture(DrawingName drawing, Vector2 at)
    {
        Sprite sprite = drawing;
        Picture.Get<SpriteRenderer>()!.Sprite = sprite;
        if (shadow != null)
            shadow.Sprite = sprite;
        Picture.Position = FindMiddle(sprite, at);
        Get<BoxCollider>()!.Offset = Picture.Position.XY();
    }

    /// <summary>What is in it goes into another tool for as long as it is held over that. Tapped, it goes there by itself.</summary>
    protected void InteractWithTool(ToolBase other, PoursWhileHeld pouring)
    {
        OnClick += () =>
        {
            if (IsActiveInPart)
                pouring.PourUnheld();
        };
        pouring.Changed += isFlowing =>
        {
            IsInteracting = isFlowing;
            HasWorked = true;
            if (isFlowing)
                BeginInteractingWithAnotherTool();
            else
                EndCurrentInteraction();
        };
        pouring.Poured += other.ReceiveInteractionFromTool;
    }

    /// <summary>Small children rub where the dirt is, and don't look for the tool first.</summary>
    /// <param name="touched">Null for what doesn't answer by itself.</param>
    protected virtual bool IsCalledBy(Node? touched) => touched == null;

    protected virtual void BeginInteractingWithAnotherTool()
    {
    }

    protected virtual void EndCurrentInteraction()
    {
    }

    /// <summary>What stands is there at once; all else comes from below.</summary>
    protected virtual Motion Enter()
    {
        if (ShadowWidth > 0)
        {
            Node.WorldPosition = PositionWhenActive;
            Node.Scale = Vector3.Zero;
            var ground = Node.Parent!.Add("Shadow", PositionWhenActive);
            ground.Add(new SpriteRenderer { Sprite = Art.Shadow, Size = new(ShadowWidth, 0.5f), Order = Order - 5 });
            ground.Add(new ShadowFollow()).Init(Node, new(Vector3.One, HeightRange: Lifted));
            return Node.ScaleTo(ScaleWhenActive, AppearDuration, Ease.OutBack);
        }
        Node.WorldPosition = PositionWhenActive + new Vector3(0, -8, 0);
        return Node.MoveWorldTo(PositionWhenActive, AppearDuration, Ease.OutBack);
    }

    /// <summary>Its own point, to the finger that holds it.</summary>
    protected void Come()
    {
        wayToFinger = (Aim.Finger - Node.WorldPosition.XY()).WithZ(0);
        sinceCalled = 0;
        BeginDragging();
    }

    protected void RotateTo(float angle) => Node.TurnTo(angle, RotationDuration, Ease.OutSine).Play(ref rotationTween);

    protected override void OnCreated()
    {
        base.OnCreated();
        IsInteractive = false;
        if (NumberText?.Node is { } number)
            (numberScale, number.Scale) = (number.Scale, Vector3.Zero);
        var sprite = Picture.Get<SpriteRenderer>()!.Sprite!;
        Node.Add(new BoxCollider { Size = sprite.WorldSize + new Vector2(2 * Aim.FingersWidth / ScaleWhenActive), Offset = Picture.Position.XY() });
        if (ShadowWidth == 0)
            shadow = Picture.Add("Shadow").Add(new SpriteRenderer { Sprite = sprite, Order = Order - 2, Color = Color.Hex("#5A2A66").WithAlpha(0.3f) });
    }

    protected override void OnStep()
    {
        if (IsActiveInPart && (IsIdle || IsReturning || isLeftBehind))
        {
            foreach (var finger in Session.Input.Touches)
            {
                if (finger.Phase == TouchPhase.Began)
                    seeker = finger.Id;
                if (finger.Id != seeker || !IsCalledBy(Session.Pick(finger.Position)))
                    continue; // it may begin on the nose, and get to the teeth later
                seeker = null;
                ComeTo(finger);
                break;
            }
        }
        base.OnStep();
    }

    protected override void BeginHolding(Vector2 screenPos)
    {
        base.BeginHolding(screenPos);
        (wayToFinger, sinceCalled, isLeftBehind) = (default, TapSeconds, false);
    }

    protected override void BeginDragging()
    {
        base.BeginDragging();
        if (DragRotationTarget != 0)
            RotateTo(RotationWhenActive + DragRotationTarget);
    }

    protected override void EndDragging()
    {
        isLeftBehind = false;
        base.EndDragging();
        if (DragRotationTarget != 0)
            RotateTo(RotationWhenActive);
    }

    protected override void UpdateIdleState()
    {
        if (!IsActiveInPart)
            return;
        var breath = ScaleWhenActive * (1 + PulsateAmount * MathF.Sin(Time.Sway * PulsateSpeed));
        Node.Scale = new(breath, breath, 1);
    }

    protected override void UpdateDraggingState()
    {
        sinceCalled += Time.Delta;
        isLeftBehind = IsCalled && !TryGetFinger(out _);
        if (isLeftBehind)
            Node.WorldPosition = Vector3.Lerp(Node.WorldPosition, Aim.Finger.WithZ(Node.WorldPosition.Z), MathF.Min(1, Time.Delta / ComingSeconds * 3));
        else
            base.UpdateDraggingState();
    }

    protected override void ApplyDragPosition(Vector3 targetPos)
    {
        targetPos += wayToFinger * Eases.At(Ease.OutSine, MathF.Min(1, sinceCalled / ComingSeconds));
        var speed = Vector3.Distance(targetPos, Node.WorldPosition) / Time.Delta;
        rested = speed > RubbingSpeed ? 0 : rested + Time.Delta;
        base.ApplyDragPosition(targetPos);
    }

    private static Vector3 FindMiddle(Sprite sprite, Vector2 at) => new Vector3(sprite.Size.X / 2 - at.X, at.Y - sprite.Size.Y / 2, 0) / Sprite.PixelsPerUnit;

    private void ComeTo(in Touch finger)
    {
        LetGo();
        Follow(finger);
        BeginHolding(finger.Position);
        PlayPointerDownSound();
        Come();
    }

    private void ScaleNumberTo(Vector3 scale) => NumberText?.Node.ScaleTo(scale, AppearDuration, Ease.OutSine).Play(ref numberTween);

    private void TakePose(float angle, float scale)
    {
        rotationTween.Stop();
        (CanDrag, ReturnOnRelease) = (true, true);
        Node.Angle = angle;
        Node.Scale = InitScale = new(scale);
        if (shadow != null)
            shadow.Node.Position = Vector2.Transform(shadowFall, Matrix3x2.CreateRotation(-angle * Maths.DegreesToRadians)).WithZ(0);
    }

    private void Hop()
    {
        if (!moveTween.IsRunning) // or a burst of taps would lift it higher and higher
            Node.HopTo(Node.Position, 0.8f, 0.4f, Ease.Linear).Play(ref moveTween);
    }
}
