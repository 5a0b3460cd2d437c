namespace Activities.SortingWorld;

/// <summary>A toy that hovers until it is pulled into a box. Twins of two sizes stand side by side.</summary>
public sealed class SortItem : DraggableWorldObject
{
    private const float UsualScale = 0.72f;
    private const float DefaultDurationSeconds = 0.5f;
    private const float AboveView = 1.5f;
    private const int Order = 60;
    private const int HeldOrder = 50; // added to it
    private const int ShadowOrder = 3;
    private const float GroundY = -2.8f;
    private const float ShadowGoneAt = 12; // above the ground
    private const float ToyRadius = 1;
    private const float DiamondHalf = 1.2f; // of its height: it is taller than the others
    private const float FingersWidth = 0.4f;
    private const float LeanPerSpeed = 0.9f;
    private const float LeanShare = 0.15f; // of the way in each step
    private const float MinDelay = 0;
    private const float MaxDelay = 0.3f;
    private const float MinHoverDuration = 1.23f;
    private const float MaxHoverDuration = 1.67f;
    private const float HoverDistance = 0.2f;
    private const float ZAngle = 15;
    private const float SwayOfShapes = 4; // or a square would pass for a diamond

    private static readonly ParticleEffect dots = new()
    {
        Sprites = [Art.Particles.Dot],
        Loops = true,
        Rate = 26,
        Life = (0.4f, 0.8f),
        Speed = (0, 0.3f),
        Size = (0.3f, 0.6f),
        Shape = EmitterShape.Box,
        EmitterSize = new(0.5f, 0.5f),
        SizeOverLife = new(new(0, 1), new(1, 0.2f)),
    };

    private Tween moveTween;
    private Tween rotateTween;
    private bool isAway;

    public required SortAttributes Attributes { get; init; }

    public required SpriteRenderer ItemRenderer { get; init; }

    public required Collider Reach { get; init; }

    /// <summary>From a wrong box until it is home. Fingers reach the toys that it flies past.</summary>
    private bool IsStuck
    {
        get;
        set
        {
            field = value;
            IsInteractive = Reach.CatchesTouches = !value;
        }
    }

    /// <summary>On the ground, far below it, while it is out of its bubble or off its line.</summary>
    public required Node Shadow { get; init; }

    /// <summary>Dots of its colour, which stay behind while it is pulled.</summary>
    public required ParticleSystem Trail { get; init; }

    /// <summary>In degrees.</summary>
    public required float MostSway { get; init; }

    /// <summary>In its usual size.</summary>
    public required float FullScale { get; init; }

    public AirBubble? Bubble { get; init; }

    /// <summary>Stays in its place while one of two twins is away, to compare what is left.</summary>
    public Node? Ghost { get; init; }

    /// <summary>There is the same one in the other size.</summary>
    public bool IsTwin => Attributes.Size != SortSizeName.None;

    /// <summary>From its middle down to its foot.</summary>
    public float FootHeight => FullScale * (Attributes.Shape == ShapeName.Rhombus ? DiamondHalf : ToyRadius);

    /// <param name="type">What counts. By colour it wears a fruit of its own.</param>
    /// <param name="size">How much larger than usual it is.</param>
    public static SortItem Add(Node parent, SortAttributes attributes, SortType type, SortingThemeData theme, float size)
    {
        var scale = UsualScale * size;
        var sprite = theme.ItemsDataset.SortItems.First(attributes.Matches).ItemSprite;
        var visual = SortBoxVisualsDataset.GetBoxVisualData(attributes.Color);
        var node = parent.Add($"{attributes.Color} {attributes.Shape}");
        node.Add("Glow").Add(new SpriteRenderer { Sprite = Art.Particles.Glow, Order = Order - 2, Size = new(4.2f), Alpha = theme.IsSpace ? 1 : 0.6f });
        var picture = node.Add(new SpriteRenderer { Sprite = sprite, Order = Order });
        if (type == SortType.Color)
        {
            var mark = node.Add("Mark", new(0.66f, -0.7f, 0));
            mark.Scale = new(0.66f);
            mark.Add(new SpriteRenderer { Sprite = visual.Fruit, Order = Order + 1 });
        }
        var bubble = type == SortType.Size ? null : AirBubble.Add(node, Order); // twins stand on something
        var ghost = type == SortType.Size ? AddGhost(parent, sprite, scale) : null;
        var reach = node.Add(new CircleCollider { Radius = (bubble == null ? ToyRadius : AirBubble.Radius) + FingersWidth / scale });
        var trail = node.Add("Trail").Add(new ParticleSystem { Effect = dots, StartColor = visual.BrightColor, Order = Order - 3, PlaysOnStart = false });
        var shadow = parent.Add("Shadow");
        shadow.Add(new SpriteRenderer { Sprite = Art.Shadow, Size = new(1.7f, 0.3f), Order = ShadowOrder });
        shadow.Scale = node.Scale = Vector3.Zero;
        node.Add(new HeldLook { Order = HeldOrder });
        return node.Add(new SortItem
        {
            Attributes = attributes,
            ItemRenderer = picture,
            Reach = reach,
            Shadow = shadow,
            Trail = trail,
            MostSway = type == SortType.Shape ? SwayOfShapes : ZAngle,
            FullScale = scale,
            Bubble = bubble,
            Ghost = ghost,
            ReturnOnRelease = true,
            ReturnDuration = 0.9f,
            ZDragOffset = 0,
            ClickSound = GenericSoundName.Pop01,
            IsInteractive = false,
        });
    }

    /// <summary>Where it will wait.</summary>
    public void PutAt(Vector3 place)
    {
        Node.Position = place;
        if (Ghost != null)
            Ghost.Position = place;
    }

    /// <summary>It comes down from above and hovers.</summary>
    public void Reveal()
    {
        var startDelay = RandomDelay();
        InitScale = new(FullScale);
        Node.WorldPosition = InitPosition with { Y = Session.MainCamera!.WideView.Top + AboveView };
        MoveToInitialPosition(startDelay);
        Show(DefaultDurationSeconds, startDelay);
        TryRotateZ();
        Bubble?.Close();
    }

    /// <summary>It was let go over this box.</summary>
    /// <returns>Whether it belongs there.</returns>
    public bool TrySortIntoBox(SortBox box)
    {
        if (Attributes.Matches(box.SortAttributes))
        {
            FallInto(box);
            box.Consume(this);
            return true;
        }
        if (!IsTwin)
            box.Refuse();
        Run(IsTwin ? Try(box) : BounceOff(box));
        return false;
    }

    /// <summary>It hops up and drops behind the rim.</summary>
    private void FallInto(SortBox box)
    {
        IsInteractive = CanDrag = Shadow.Active = false;
        if (Ghost != null)
            Ghost.Active = false;
        Bubble?.Vanish();
        moveTween.Stop();
        rotateTween.Stop();
        CancelScaleTween();
        Node.MoveWorldTo(box.Mouth + new Vector3(0, 0.9f, 0), 0.14f, Ease.OutQuad).Play(() =>
        {
            ShiftOrder(SortBox.InsideOrder - Order);
            Motion.Together(
                Node.MoveWorldTo(box.Mouth - new Vector3(0, 1, 0), 0.18f, Ease.InQuad),
                Node.ScaleTo(0.3f, 0.18f, Ease.InQuad)).Play(() => Node.Active = false);
        });
    }

    /// <summary>A big one sticks in the small box's mouth and pops out like a cork; a small one is lost in the big box, which tosses it out.</summary>
    private IEnumerator<Wait?> Try(SortBox box)
    {
        var isBig = Attributes.Size == SortSizeName.Big;
        const int BetweenRims = SortBox.InsideOrder - Order - HeldOrder; // it is on its way home, which is above all
        IsStuck = true;
        ShiftOrder(BetweenRims);
        yield return Wait.Call(done => Node.MoveWorldTo(box.Mouth + new Vector3(0, isBig ? 0.45f : -0.9f, 0), 0.18f, Ease.InQuad).Play(done));
        AudioController.TryPlaySound(SoundClip.Find(isBig ? "sounds/SortingWorld/BasketSqueak" : "sounds/shared/basket-rattle"));
        box.Struggle();
        Node.PunchAngles(new(0, 0, 6), 0.6f, 5).Play();
        yield return Wait.Seconds(0.6f);
        ShiftOrder(-BetweenRims);
        ParticlesPlayer.PlayParticlesSimple(Effects.Pop, box.Mouth);
        AudioController.TryPlayGenericSoundByName(GenericSoundName.Pop01);
        yield return Wait.For(HopHome());
    }

    /// <summary>It doesn't get in: it bounces off the rim.</summary>
    private IEnumerator<Wait?> BounceOff(SortBox box)
    {
        IsStuck = true;
        yield return Wait.Call(done => Node.MoveWorldTo(box.Mouth + new Vector3(0, 0.7f, 0), 0.12f, Ease.InQuad).Play(done));
        Node.PunchScale(new(0.1f, -0.12f, 0), 0.3f, 4).Play();
        yield return Wait.Call(done => Node.HopTo(box.Mouth + new Vector3(Node.WorldPosition.X < InitPosition.X ? 0.8f : -0.8f, 0.8f, 0), 1, 0.35f, Ease.Linear).Play(done));
        yield return Wait.For(HopHome());
    }

    private IEnumerator<Wait?> HopHome()
    {
        yield return Wait.Call(done => Node.HopTo(InitPosition, 1.2f, 0.5f, Ease.Linear).Play(done));
        IsStuck = false;
    }

    protected override void OnLateStep()
    {
        var (place, scale) = (Node.WorldPosition, Node.Scale.X / UsualScale);
        Shadow.WorldPosition = new(place.X, MathF.Min(GroundY, place.Y - FootHeight), 0); // held lower, it is nearer
        Shadow.Scale = new(isAway ? scale * Math.Clamp(1 - (place.Y - GroundY) / ShadowGoneAt, 0, 1) : 0);
    }

    protected override void BeginDragging()
    {
        moveTween.Stop();
        rotateTween.Stop();
        base.BeginDragging();
        isAway = true;
        Trail.Play();
        if (Ghost != null)
            Ghost.Active = true;
        Bubble?.Burst();
    }

    /// <summary>It leans into the movement.</summary>
    protected override void ApplyDragPosition(Vector3 targetPos)
    {
        var lean = (Node.WorldPosition.X - targetPos.X) / Time.Delta * LeanPerSpeed;
        Node.Angle = Maths.Lerp(Node.Angle, Math.Clamp(lean, -MostSway, MostSway), LeanShare);
        base.ApplyDragPosition(targetPos);
    }

    protected override void EndDragging()
    {
        Trail.Stop();
        base.EndDragging();
    }

    protected override void UpdateReturningState()
    {
        if (!IsStuck)
            base.UpdateReturningState();
    }

    protected override void BeginIdle()
    {
        base.BeginIdle();
        if (!CanDrag)
            return;
        isAway = false;
        if (Ghost != null)
            Ghost.Active = false;
        TryHoverInPlace();
        TryRotateZ();
        if (Bubble is { Node.Active: false })
            Bubble.Close();
    }

    private void MoveToInitialPosition(float startDelay) => moveTween = Node.MoveWorldTo(InitPosition, DefaultDurationSeconds, Ease.OutBack).Play(startDelay, onDone: () =>
    {
        IsInteractive = true;
        AudioController.TryPlayGenericSoundByName(GenericSoundName.Pop02);
        TryHoverInPlace();
    });

    /// <summary>No two move alike.</summary>
    private float RandomDelay() => Session.Random.Range(MinDelay, MaxDelay);

    private void TryHoverInPlace()
    {
        moveTween.Stop();
        if (Ghost == null)
            moveTween = Node.MoveWorldTo(InitPosition + new Vector3(0, HoverDistance, 0), Session.Random.Range(MinHoverDuration, MaxHoverDuration), Ease.InOutSine).Loop(Cycle.Yoyo, RandomDelay());
    }

    private void TryRotateZ()
    {
        rotateTween.Stop();
        if (Ghost == null)
            rotateTween = Node.TurnTo(Session.Random.Range(-MostSway, MostSway), Session.Random.Range(MinHoverDuration, MaxHoverDuration) / 2, Ease.InOutSine).Loop(Cycle.Yoyo, RandomDelay());
        else
            Node.TurnTo(0, 0.2f, Ease.OutQuad).Play(ref rotateTween); // twins stand still, so that one can compare them
    }

    private static Node AddGhost(Node parent, DrawingName sprite, float scale)
    {
        var ghost = parent.Add("Ghost");
        ghost.Scale = new(scale);
        ghost.Add(new SpriteRenderer { Sprite = sprite, Order = Order - 3, Alpha = 0.3f });
        ghost.Active = false;
        return ghost;
    }

    private void ShiftOrder(int by)
    {
        foreach (var renderer in Node.AllBelow<Renderer>(inactiveToo: true))
            renderer.Order += by;
    }
}
