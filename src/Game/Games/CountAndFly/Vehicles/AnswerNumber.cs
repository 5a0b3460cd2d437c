namespace Activities.CountAndFly;

/// <summary>A number on the board. A child carries it to its place, or taps it, and it flies there by itself.</summary>
public sealed class AnswerNumber : DraggableWorldObject, ICountAndFlyPooledVisual
{
    private const float HeldScale = 1.18f;
    private const float AboveFinger = 0.2f;
    private const float FollowSeconds = 0.05f;
    private const float SparkEvery = 0.3f;
    private const float PulseSeconds = 0.3f;

    private static readonly ParticleTemplate spark = Effects.Sparkle with { Effect = Effects.Sparkle.Effect with { Burst = 1, Speed = (0.2f, 0.6f) } };

    private ChoiceBoard board = null!;
    private Node hole = null!; // it leaves it in the board
    private Vector3 lastSpark;
    private Tween flight;
    private Tween rise;
    private Tween lightTween;
    private (CountAndFlyObjectFactory Factory, EquationObjectType Type) owner;

    public required BoxCollider Area { get; init; }

    public required CountAndFlyEquationObject Circle { get; init; }

    /// <summary>Around it while it is its turn to pulse.</summary>
    public required SpriteRenderer Light { get; init; }

    public int CurrentNumber => Circle.CurrentNumber;

    public static AnswerNumber Add(Node parent)
    {
        var node = parent.Add("Choice");
        var area = node.Add(new BoxCollider());
        var light = node.Add("Light").Add(new SpriteRenderer { Sprite = Wumbles.Art.Particles.Dot, Size = new(2.15f), Alpha = 0, Order = ChoiceBoard.Order + 1 });
        var circle = CountAndFlyEquationObject.Add(node, "Number", default, ChoiceBoard.Order + 2);
        node.Add(new HeldLook { Scale = HeldScale });
        return node.Add(new AnswerNumber
        {
            Area = area,
            Circle = circle,
            Light = light,
            ReturnOnRelease = true,
            ScaleDownMultiplier = HeldScale,
            ClickSound = GenericSoundName.None,
            PointerDownSound = GenericSoundName.Pop01,
            TapsMaySlide = true,
        });
    }

    public void Init(ChoiceBoard board, int number)
    {
        this.board = board;
        Node.Name = $"Choice {number}";
        Circle.TryChangerNumberValue(number);
    }

    /// <summary>Lies there.</summary>
    /// <param name="room">Of the board, which is meant for it, too. The helping hand points there and leaves the number free.</param>
    public void LieIn(Node hole, Vector2 room)
    {
        this.hole = hole;
        Area.Size = room;
        Node.Position = hole.Position;
    }

    public void ChangeColor(SimpleColorType color)
    {
        Circle.TryChangeBorder(color);
        Light.Color = color.Tint().WithAlpha(0);
    }

    /// <summary>Among the others, in its turn.</summary>
    public void Pulse()
    {
        if (IsPointerDown || IsDragging)
            return;
        Circle.PlayScaleTween(PulseSeconds);
        Motion.Sequence(Light.FadeTo(0.9f, PulseSeconds, Ease.OutSine), Light.FadeTo(0, PulseSeconds, Ease.InSine)).Play(ref lightTween);
    }

    /// <summary>From the board in an arc, or out of the hand the last bit straight.</summary>
    public void FlyHome(bool fromHand, Action onArrived)
    {
        IsInteractive = false;
        SetLifted(true);
        Get<HeldLook>()!.Lift();
        var seconds = fromHand ? 0.15f : 0.35f;
        Circle.Node.MoveYTo(0, seconds, Ease.InQuad).Play(ref rise);
        Node.HopTo(() => board.Place.Node.WorldPosition, fromHand ? 0 : 0.6f, seconds, fromHand ? Ease.OutQuad : Ease.InOutSine).Play(ref flight, onArrived);
    }

    /// <summary>Wrong: it doesn't hold.</summary>
    public void Drop(Node to, Action onGone)
    {
        Node.SetParent(to);
        Motion.Together(Node.MoveYTo(Node.Y - 5, 0.6f, Ease.InQuad), Node.TurnTo(70, 0.6f, Ease.InQuad), Node.ScaleTo(0, 0.6f, Ease.InCubic)).Play(ref flight, onGone);
    }

    public void SetFactory(CountAndFlyObjectFactory factory, EquationObjectType type) => owner = (factory, type);

    public void ReturnToFactory() => owner.Factory.ReturnObject(owner.Type, this);

    public void ResetObject()
    {
        flight.Stop();
        rise.Stop();
        lightTween.Stop();
        CancelScaleTween();
        BeginIdle();
        Get<HeldLook>()!.PutDown();
        Circle.CancelTweens();
        Circle.Node.Y = 0;
    }

    public override void Click()
    {
        base.Click();
        board.Choose(this, fromHand: false);
    }

    public override void OnPressed(PointerEvent pointer)
    {
        base.OnPressed(pointer);
        if (!IsInteractive)
            return;
        flight.Stop();
        Circle.CancelTweens();
        SetLifted(true);
    }

    public override void OnReleased(PointerEvent pointer)
    {
        base.OnReleased(pointer);
        if (!IsDragging && IsInteractive)
            SetLifted(false);
    }

    public override void ListPictures(PictureNeeds needs)
    {
        base.ListPictures(needs);
        spark.Effect.ListPictures(needs);
    }

    protected override void BeginDragging()
    {
        lastSpark = Node.WorldPosition;
        base.BeginDragging();
    }

    protected override void ApplyDragPosition(Vector3 targetPos)
    {
        if (!TryGetFinger(out var finger))
            return;
        var goal = Session.MainCamera!.ScreenToWorld(finger, targetPos.Z);
        Node.WorldPosition = Vector3.Lerp(Node.WorldPosition, goal, 1 - MathF.Exp(-Time.Delta / FollowSeconds * 2)) with { Z = targetPos.Z };
        if (Vector3.Distance(lastSpark, Node.WorldPosition) < SparkEvery)
            return;
        lastSpark = Node.WorldPosition;
        ParticlesPlayer.PlayParticlesSimple(spark, lastSpark);
    }

    // The board swings meanwhile, so home is a place on it.
    protected override void BeginReturning()
    {
        BeginIdle();
        Node.MoveTo(hole.Position, 0.3f, Ease.OutBack).Play(ref flight, () => SetLifted(false));
    }

    private void SetLifted(bool isLifted)
    {
        hole.Active = isLifted;
        board.Place.Expect(isLifted);
        Circle.Node.MoveYTo(isLifted ? AboveFinger : 0, 0.12f, Ease.OutBack).Play(ref rise);
    }
}
