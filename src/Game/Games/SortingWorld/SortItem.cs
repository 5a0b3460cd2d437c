namespace Activities.SortingWorld;

/// <summary>A toy that hovers until it is pulled into a box.</summary>
public sealed class SortItem : DraggableWorldObject
{
    private const float UsualScale = 0.72f;
    private const float FallSeconds = 0.5f;
    private const int Order = 40;
    private const int ShadowOrder = 3;
    private const float GroundY = -2.8f;
    private const float ShadowGoneAt = 12; // above the ground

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

    private Tween hoverTween;
    private Tween swayTween;
    private float size = 1;

    public required SortAttributes Attributes { get; init; }

    public required SpriteRenderer Picture { get; init; }

    /// <summary>On the ground, far below it.</summary>
    public required Node Shadow { get; init; }

    /// <summary>Dots of its colour, which stay behind while it is pulled.</summary>
    public required ParticleSystem Trail { get; init; }

    /// <param name="isMarked">Its colour counts, and is told by a fruit as well.</param>
    public static SortItem Add(Node parent, SortAttributes attributes, DrawingName toy, Vector3 at, bool isMarked)
    {
        var node = parent.Add($"{attributes.Color} {attributes.Shape}", at);
        var size = attributes.Size switch { SortSizeName.Small => 0.72f, SortSizeName.Big => 1.3f, _ => 1 };
        node.Add("Glow").Add(new SpriteRenderer { Sprite = Art.Particles.Glow, Order = Order - 1, Size = new(4.2f), Alpha = 0.6f });
        var picture = node.Add(new SpriteRenderer { Sprite = toy, Order = Order });
        if (isMarked)
        {
            var mark = node.Add("Mark", new(0.55f, -0.62f, 0));
            mark.Scale = new(0.26f);
            mark.Add(new SpriteRenderer { Sprite = ColorMarks.Of(attributes.Color), Order = Order + 1 });
        }
        node.Add(new CircleCollider { Size = 1.3f });
        var trail = node.Add("Trail").Add(new ParticleSystem { Effect = dots, StartColor = ColorMarks.Bright(attributes.Color), Order = Order - 2, PlaysOnStart = false });
        var shadow = parent.Add("Shadow");
        shadow.Add(new SpriteRenderer { Sprite = Art.Shadow, Size = new(1.7f, 0.3f), Order = ShadowOrder });
        shadow.Scale = node.Scale = Vector3.Zero;
        node.Add(new HeldLook());
        return node.Add(new SortItem { Attributes = attributes, Picture = picture, Shadow = shadow, Trail = trail, size = size, ReturnOnRelease = true, ReturnDuration = 0.9f, ZDragOffset = 0, ClickSound = GenericSoundName.Pop01, IsInteractive = false });
    }

    /// <summary>It falls from the sky and hovers.</summary>
    public void Reveal(float delay)
    {
        var home = InitPosition;
        InitScale = new(UsualScale * size);
        Node.WorldPosition = home + new Vector3(0, 7, 0);
        Node.MoveWorldTo(home, FallSeconds, Ease.OutBack).Play(delay, onDone: () =>
        {
            IsInteractive = true;
            AudioController.TryPlayGenericSoundByName(GenericSoundName.Pop02);
            Hover();
        });
        Show(FallSeconds, delay);
        swayTween = Node.TurnTo(Session.Random.Range(-15f, 15f), Session.Random.Range(0.6f, 0.85f), Ease.InOutSine).Loop(Cycle.Yoyo);
    }

    protected override void OnLateStep()
    {
        var (place, scale) = (Node.WorldPosition, Node.Scale.X / UsualScale);
        Shadow.WorldPosition = new(place.X, GroundY, 0);
        Shadow.Scale = new(scale * Math.Clamp(1 - (place.Y - GroundY) / ShadowGoneAt, 0, 1));
    }

    /// <summary>It hops up and drops behind the rim.</summary>
    public void FallInto(SortBox box)
    {
        IsInteractive = CanDrag = Shadow.Active = false;
        swayTween.Stop();
        CancelScaleTween();
        var rim = box.Node.WorldPosition + new Vector3(0, box.Width, 0);
        Node.MoveWorldTo(rim + new Vector3(0, 0.6f, 0), 0.14f, Ease.OutQuad).Play(() =>
        {
            foreach (var renderer in Node.AllBelow<SpriteRenderer>())
                renderer.Order += SortBox.InsideOrder - Order;
            Motion.Together(
                Node.MoveWorldTo(rim - new Vector3(0, 1.3f, 0), 0.18f, Ease.InQuad),
                Node.ScaleTo(0.3f, 0.18f, Ease.InQuad)).Play(() => Node.Active = false);
        });
    }

    protected override void BeginDragging()
    {
        hoverTween.Stop();
        base.BeginDragging();
        Trail.Play();
    }

    protected override void EndDragging()
    {
        Trail.Stop();
        base.EndDragging();
    }

    protected override void BeginIdle()
    {
        base.BeginIdle();
        if (CanDrag)
            Hover();
    }

    private void Hover()
    {
        hoverTween.Stop();
        hoverTween = Node.MoveWorldTo(InitPosition + new Vector3(0, 0.2f, 0), Session.Random.Range(1.23f, 1.67f), Ease.InOutSine).Loop(Cycle.Yoyo);
    }
}
