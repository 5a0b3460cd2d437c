using Activities.Toolkit;
using static Wumbles.Art.Games.SortingWorld;

namespace Activities.SortingWorld;

/// <summary>Takes the toys that match its sign. Its own point is the middle of its lower edge.</summary>
public sealed class SortBox : Component
{
    public const float Scale = 0.95f;

    /// <summary>Between its back and its front.</summary>
    public const int InsideOrder = Order + 2;

    public const float MoveDurationSeconds = 0.42f;

    private const float DropHeight = 4;
    private const float SinkDepth = 5;
    private const int Order = 40;
    private const int BehindTrain = 20;
    private const float MouthY = 2.2f;
    private const int ToysInFront = 2; // two more look over them; more never come into one box
    private const float SeenY = 2.3f; // sunk behind the rim, but by less than half: a diamond's tip alone is a triangle
    private const float SeenYBySize = 2.05f;
    private const float BehindHigher = 0.6f;
    private const float LightInBox = 0.08f;
    private const float SignSeconds = 0.4f;
    private const float ScaleDurationSeconds = 0.15f;
    private const float ScaleMultiplier = 1.2f;
    private const float RevealDurationSeconds = 0.42f;
    private const float OpenScale = 1.06f;
    private const float OpenSeconds = 0.15f;

    private const float ShadowSeconds = 0.1f;

    private readonly List<Node> inside = [];
    private Tween moveTween;
    private Tween scaleTween;
    private Tween shakeTween;
    private Tween openTween;
    private Tween signTween;
    private Tween shadowTween;
    private bool isOpen;

    public required SortAttributes SortAttributes { get; init; }

    public required Node Label { get; init; }

    /// <summary>What it takes, as a picture; by size there is none.</summary>
    public Node? Sign { get; init; }

    /// <summary>White around its rim while a toy is held over it.</summary>
    public required Node Ring { get; init; }

    /// <summary>On the ground: in the air it has none.</summary>
    public required Node Shadow { get; init; }

    public required float SizeX { get; init; }

    /// <summary>Where it belongs while a train carries it.</summary>
    public Node InitialParent { get; private set; } = null!;

    public Vector3 HomeScale { get; private set; }

    /// <summary>Its place in the row.</summary>
    public Vector3 TargetPosition { get; set; }

    /// <summary>The middle of its rim, in the world.</summary>
    public Vector3 Mouth => Node.ToWorld(new(0, MouthY, 0));

    public static SortBox Add(Node parent, SortAttributes attributes, float size)
    {
        var node = parent.Add($"{attributes} box");
        node.Scale = new(Scale * size);
        var visual = SortBoxVisualsDataset.GetBoxVisualData(attributes.Color);
        var shadow = node.Add("Shadow", new(0, 0.06f, 0));
        shadow.Add(new SpriteRenderer { Sprite = Art.Shadow, Size = new(3, 0.5f), Order = Order - 1 });
        var ring = node.Add("Ring", new(0, 2.1f, 0));
        ring.Add(new SpriteRenderer { Sprite = BoxRing, Order = Order - 1 });
        ring.Active = false;
        node.Add("Back", new(0, 1.28f, 0)).AddParts(visual.BoxSprite, Order, "back");
        node.Add("Front", new(0, 1.28f, 0)).AddParts(visual.BoxSprite, Order + 5, "front");
        Node? sign = null;
        if (attributes.Shape != ShapeName.None)
            sign = AddSign(node, SortBoxVisualsDataset.GetBoxShapeIcon(attributes.Shape), new(0, 1.14f), 0.43f);
        if (attributes.Color != ColorName.None)
            sign = AddSign(node, visual.Fruit, new(0, 1.43f), 0.68f);
        var label = node.Add("Label", new(0, attributes.Shape == ShapeName.None ? 0.78f : 0.34f, 0));
        label.Scale = Vector3.Zero;
        label.Add(new SpriteRenderer { Sprite = LabelPlate, Order = Order + 7 });
        label.Add("Word").Add(new Label { Text = $"{attributes}", Size = 46, MinSize = 36, Frame = new(184, 64), Weight = 130, Color = visual.TextColor, Order = Order + 8 });
        node.Add(new BoxCollider { Size = new(2.8f, 3.2f), Offset = new(0, 1.6f) });
        var box = node.Add(new SortBox { SortAttributes = attributes, Label = label, Sign = sign, Ring = ring, Shadow = shadow, SizeX = 2.88f * Scale * size, InitialParent = parent, HomeScale = node.Scale });
        node.Add(new TouchButton { ClickSound = GenericSoundName.Pop01 }).OnClick += box.ShowSign;
        return box;
    }

    /// <summary>A toy is held over it: drop it here.</summary>
    public bool IsOpen
    {
        set
        {
            if (value == isOpen)
                return;
            Ring.Active = isOpen = value;
            Node.ScaleTo(HomeScale * (isOpen ? OpenScale : 1), OpenSeconds, Ease.OutQuad).Play(ref openTween);
        }
    }

    /// <summary>On a wagon it stands behind the edge, on the ground before the train.</summary>
    public bool IsOnTrain
    {
        get;
        set
        {
            if (value == field)
                return;
            field = value;
            foreach (var renderer in Node.AllBelow<Renderer>(inactiveToo: true))
                renderer.Order += value ? -BehindTrain : BehindTrain;
        }
    }

    /// <summary>To its place in the row, in an arc.</summary>
    public void DetachToLocalTargetPosition()
    {
        IsOnTrain = false;
        LeaveGround();
        Node.SetParent(InitialParent);
        Node.ScaleTo(HomeScale, MoveDurationSeconds, Ease.OutQuad).Play();
        Node.HopTo(() => InitialParent.ToWorld(TargetPosition), 1.6f, MoveDurationSeconds, Ease.InOutSine).Play(ref moveTween, Land);
    }

    /// <summary>Whoever isn't in its place yet drops in.</summary>
    public void Show(Action onShown)
    {
        const float DistanceErrorSqr = 0.01f;
        if (Vector3.DistanceSquared(Node.Position, TargetPosition) < DistanceErrorSqr)
        {
            onShown();
            return;
        }
        Node.Position = TargetPosition + new Vector3(0, DropHeight, 0);
        Shadow.Scale = Vector3.Zero;
        MoveToTargetLocalY(TargetPosition.Y, Ease.OutBack, () =>
        {
            TouchGround();
            onShown();
        });
    }

    /// <summary>All is tidy: it sinks away with its toys.</summary>
    public void Hide(Action onHidden) => MoveToTargetLocalY(Node.Y - SinkDepth, Ease.InBack, onHidden);

    public void RevealLabel() => Label.ScaleTo(SortAttributes.Size == SortSizeName.Small ? 1 : 0.84f, RevealDurationSeconds, Ease.OutBack).Play();

    /// <summary>The last toys peep out over the rim.</summary>
    public void Consume(SortItem toy)
    {
        ScaleBox();
        PlayConsumeParticles();
        var beside = SortAttributes.Size == SortSizeName.None ? 0.5f : 0.34f; // large ones would look out through the side
        var higher = inside.Count < ToysInFront ? 0 : BehindHigher;
        var seen = Node.Add("Toy", new(inside.Count % 2 == 0 ? -beside : beside, 1.6f, 0));
        seen.Index = 3; // between back and front, and behind those that are in already
        seen.Scale = new(SortAttributes.Size == SortSizeName.None ? 0.56f : toy.FullScale / HomeScale.X); // a big one stays big
        seen.Angle = inside.Count % 2 == 0 ? toy.MostSway : toy.MostSway / 2; // two hats that lean apart are cat ears
        seen.Add(new SpriteRenderer { Sprite = toy.ItemRenderer.Sprite, Order = InsideOrder });
        if (SortAttributes.Color != ColorName.None) // a shade lighter than the box, or one would see outlines alone
            seen.Add("Light").Add(new SpriteRenderer { Sprite = toy.ItemRenderer.Sprite, Order = InsideOrder, Blend = Blend.Add, Alpha = LightInBox });
        seen.MoveYTo((SortAttributes.Size == SortSizeName.None ? SeenY : SeenYBySize) + higher, 0.3f, Ease.OutBack).Play(0.32f);
        inside.Add(seen);
    }

    /// <summary>Not this one: it shakes its head, and shows what it takes.</summary>
    public void Refuse()
    {
        shakeTween.Complete();
        shakeTween = Node.PunchAngles(new(0, 0, 6), 0.5f, 6).Play();
        ShowSign();
    }

    private void ShowSign()
    {
        if (Sign == null || signTween.IsRunning)
            return;
        var scale = Sign.Scale;
        Motion.Sequence(Sign.ScaleTo(scale * 1.5f, SignSeconds, Ease.OutBack), Sign.ScaleTo(scale, SignSeconds, Ease.InOutSine)).Play(ref signTween);
    }

    /// <summary>Something in it is too big or too small.</summary>
    public void Struggle()
    {
        shakeTween.Complete();
        shakeTween = Motion.Together(Node.PunchScale(HomeScale * new Vector3(0.06f, -0.05f, 0), 0.6f, 5), Node.PunchAngles(new(0, 0, 4), 0.6f, 5)).Play();
    }

    private void MoveToTargetLocalY(float y, Ease ease, Action onDone) => Node.MoveYTo(y, MoveDurationSeconds, ease).Play(ref moveTween, onDone);

    private void LeaveGround() => Shadow.ScaleTo(0, ShadowSeconds, Ease.OutSine).Play(ref shadowTween);

    private void TouchGround() => Shadow.ScaleTo(1, ShadowSeconds, Ease.OutSine).Play(ref shadowTween);

    private void Land()
    {
        TouchGround();
        Node.PunchScale(new(0.08f, -0.1f, 0), 0.3f, 5).Play();
        ParticlesPlayer.PlayParticlesSimple(Effects.Dust, Node.WorldPosition);
    }

    /// <summary>Stars of its colour, or of all where colour doesn't count.</summary>
    private void PlayConsumeParticles() =>
        ParticlesPlayer.PlayParticlesSimple(Effects.Stars, Node.WorldPosition + new Vector3(0, 2.4f, 0), SortBoxVisualsDataset.GetBoxVisualData(SortAttributes.Color).BrightColor, scaleMultiplier: 1);

    private void ScaleBox()
    {
        shakeTween.Complete();
        IsOpen = false;
        openTween.Stop();
        if (scaleTween.IsRunning)
            return;
        Node.Scale = HomeScale;
        scaleTween = Node.ScaleTo(HomeScale * ScaleMultiplier, ScaleDurationSeconds, Ease.OutQuad).Play(delay: 0, cycles: 2, Cycle.Yoyo);
    }

    private static Node AddSign(Node box, DrawingName drawing, Vector2 at, float scale)
    {
        var sign = box.Add("Sign", at.WithZ(0));
        sign.Scale = new(scale);
        sign.Add(new SpriteRenderer { Sprite = drawing, Order = Order + 6 });
        return sign;
    }
}
