namespace Activities.ColorCups;

/// <summary>A glass: it is chosen, carried and tilted, pours, and gets its lid. Its own point is its foot.</summary>
public sealed class ColorSortingCup : DraggableWorldObject
{
    private const float PrepDuration = 0.5f;
    private const float PourDuration = 1;
    private const float ReturnToCloudDuration = 0.5f;
    private const float LidCloseDuration = 0.7f;
    private const float LidDropHeight = 1.5f;
    private const float ChosenHeight = 0.2f;
    private const float AboveRim = 2.1f;
    private const float GlassHeight = 2.9f;
    private const float TiltedWidth = 3.6f; // from its lip to its foot
    private const float ScreenEdge = 9.3f;
    private const float AskingAngle = 9;
    private const float AskingSeconds = 1.6f;
    private const int OrderInFront = 40;

    private static readonly Color chosenColor = Palette.SkyShade;
    private static readonly Color targetColor = Palette.Leaf;
    private static readonly Color emptyColor = Palette.SkyShade.WithAlpha(0.55f);

    private int order;
    private int tiltSide = 1; // 1: to the left
    private Tween moveTween;
    private Tween fillTween;
    private Tween breathTween;

    public required int Index { get; init; }

    public required Collider Body { get; init; }

    public required GlassLiquid Liquid { get; init; }

    public required Node Outline { get; init; }

    public required SpriteRenderer OutlineLine { get; init; }

    public required Node Lid { get; init; }

    public required PourStream Stream { get; init; }

    public event Action<ColorSortingCup>? OnSelect;

    /// <summary>It is no longer the chosen one.</summary>
    public event Action<ColorSortingCup>? OnDeselect;

    public event Action<ColorSortingCup>? OnRelease;

    /// <summary>It has got what was poured into it.</summary>
    public event Action<ColorSortingCup>? OnFillComplete;

    /// <summary>Tapped, but there is nothing in it to pour.</summary>
    public event Action<ColorSortingCup>? OnEmptyTapped;

    /// <summary>Under way or being filled: it takes part in no other pour.</summary>
    public bool InPouringSequence { get; private set; }

    /// <summary>There is something in it, and it has time.</summary>
    public bool CanPourColor => !IsEmpty && IsInteractive && !InPouringSequence;

    /// <summary>There is room in it, and it has time.</summary>
    public bool CanAddColor => !IsFull && IsInteractive && !InPouringSequence;

    public bool IsEmpty => Liquid.Layers.Count == 0;

    public bool IsFull => GetEmptySpacesCount() == 0;

    public Vector3 Home => InitPosition;

    public static ColorSortingCup Add(Node scene, int index, Vector3 foot, float scale, int layersCount, DrawingName lid)
    {
        var node = scene.Add($"Cup_{index}", foot);
        node.Scale = new(scale);
        var outline = Part("Outline", Art.Games.ColorCups.GlassOutline, -1, []);
        outline.Active = false;
        Part("Back", Art.Games.ColorCups.Glass, 0, ["back"]);
        var liquid = node.Add("Liquid").Add(new GlassLiquid { LayersCount = layersCount, Order = 1 });
        Part("Front", Art.Games.ColorCups.Glass, 2, ["front"]);
        var lidNode = node.Add("Lid", new(0, 2.94f, 0));
        lidNode.Add("Picture", new(0, 0.55f, 0)).AddParts(lid, 3);
        lidNode.Active = false;
        var body = node.Add(new BoxCollider { Size = new(2.4f, 3.1f), Offset = new(0, 1.5f) });
        node.Add(new HeldLook { Scale = 1, Order = OrderInFront });
        return node.Add(new ColorSortingCup
        {
            Index = index,
            Body = body,
            Liquid = liquid,
            Outline = outline,
            OutlineLine = outline.Part("line").Get<SpriteRenderer>()!,
            Lid = lidNode,
            Stream = PourStream.Add(scene),
            ReturnOnRelease = true,
            ReturnDuration = 1.2f,
            ZDragOffset = 0,
            ClickSound = GenericSoundName.None,
            ScaleDownMultiplier = 0.96f,
        });

        // The drawings' middle lies above the foot.
        Node Part(string name, DrawingName drawing, int order, string[] groups) => node.Add(name, new(0, 1.5f, 0)).AddParts(drawing, order, groups);
    }

    public int GetEmptySpacesCount() => Liquid.LayersCount - Liquid.Layers.Count;

    /// <summary>High above its rim: there hangs the lip of a glass that pours into it.</summary>
    public Vector3 GetAnchorPosition()
    {
        var scale = InitScale.Y;
        return Home + new Vector3(0, (GlassHeight + AboveRim * (scale > 1 ? 1 : 0.35f)) * scale, 0);
    }

    /// <summary>The lower a glass stands, the nearer it is.</summary>
    public void SetOrder(int value)
    {
        foreach (var renderer in Node.AllBelow<Renderer>(inactiveToo: true))
            renderer.Order += value - order;
        order = value;
    }

    public void SetOutline(bool isChosen, bool isTarget)
    {
        Outline.Active = isChosen || isTarget || IsEmpty; // an empty one is nearly white on white without its rim
        OutlineLine.Color = isChosen ? chosenColor : isTarget ? targetColor : emptyColor;
        breathTween.Stop();
        Outline.Scale = Vector3.One;
        if (isChosen || isTarget)
            breathTween = Outline.ScaleTo(1.03f, 0.4f, Ease.InOutSine).Loop(Cycle.Yoyo);
    }

    /// <summary>Lifts itself a little while it is chosen.</summary>
    public void Lift(bool isChosen)
    {
        if (IsIdle && !InPouringSequence)
            Node.MoveWorldTo(Home + new Vector3(0, isChosen ? ChosenHeight : 0, 0), 0.2f, Ease.OutBack).Play(ref moveTween);
    }

    public void Select() => OnSelect?.Invoke(this);

    public void Deselect()
    {
        Lift(isChosen: false);
        OnDeselect?.Invoke(this);
    }

    /// <summary>From now on it stands there.</summary>
    public void MoveHome(Vector3 foot)
    {
        LetGo();
        moveTween.Complete();
        InitPosition = foot;
        BeginReturning();
    }

    /// <summary>Nothing can be poured here. Who sees it slop over knows why.</summary>
    /// <param name="pushedBy">A glass that was carried against it.</param>
    public void Wobble(ColorSortingCup? pushedBy = null)
    {
        if (IsFull)
            PourStream.Splash(Node.WorldPosition + new Vector3(0, GlassHeight * Node.Scale.Y, 0), Liquid.Layers[^1]);
        AudioController.TryPlaySound(SoundClip.Find(pushedBy == null ? "sounds/ColorCups/CannotPour" : "sounds/ColorCups/Clink"));
        ShakeHead();
        pushedBy?.ShakeHead();
    }

    /// <summary>Leans over to a glass that could pour into it.</summary>
    public void AskFor(ColorSortingCup other)
    {
        AudioController.TryPlaySound(SoundClip.Find("sounds/ColorCups/Hollow"));
        var angle = other.Home.X < Home.X ? AskingAngle : -AskingAngle;
        Motion.Sequence(
            Node.TurnTo(angle, 0.2f, Ease.OutBack),
            Motion.Pause(AskingSeconds),
            Motion.Call(() => SetOutline(isChosen: false, isTarget: false)),
            Node.TurnTo(0, 0.2f, Ease.OutSine)).Play(ref moveTween);
    }

    /// <summary>Hums when it is tapped and nobody could help it now.</summary>
    public void Hum()
    {
        AudioController.TryPlaySound(SoundClip.Find("sounds/ColorCups/Hollow"));
        ShakeHead();
    }

    public void Glitter() => ParticlesPlayer.PlayParticlesSimple(Effects.Sparkle with { Order = OrderInFront }, Node.WorldPosition + new Vector3(0, GlassHeight / 2 * Node.Scale.Y, 0));

    /// <summary>Flies over the other glass.</summary>
    public void PrepareForPouring(ColorSortingCup target, Action onPrepareComplete)
    {
        InPouringSequence = true;
        IsInteractive = false;
        Body.CatchesTouches = false; // on its way it passes others, and they are meant
        SetOrder(order + OrderInFront);
        // It tips to the left, unless it would leave the screen on that glass's right.
        tiltSide = target.Home.X + TiltedWidth * Node.Scale.X > ScreenEdge ? -1 : 1;
        var angle = tiltSide * GlassShape.TiltFor(Liquid.Share);
        Motion.Together(
            Node.MoveWorldTo(PlaceOver(target, angle), PrepDuration, Ease.OutSine),
            Node.TurnTo(angle, PrepDuration, Ease.OutSine)).Play(ref moveTween, onPrepareComplete);
    }

    /// <summary>Pours so many layers into the glass below it.</summary>
    /// <returns>Their colour.</returns>
    public LiquidColor PourTopColor(ColorSortingCup target, int count, Action onComplete)
    {
        var color = Liquid.Layers[^1];
        var (from, to) = (Liquid.CurrentFillAmount, Liquid.CurrentFillAmount - count);
        AudioController.TryPlaySound(SoundClip.Find("sounds/ColorCups/PourSound"), pitch: 1 + 0.08f * target.Liquid.CurrentFillAmount);
        Stream.Begin(color, target.Liquid.Order);
        PourOn(0); // or the stream would be seen for a moment where it was last
        Motion.Of(PourDuration, Ease.InOutSine, PourOn, Node).Play(ref moveTween, () =>
        {
            Stream.End();
            Liquid.Layers.RemoveRange(Liquid.Layers.Count - count, count);
            Liquid.CurrentFillAmount = to;
            onComplete();
        });
        return color;

        void PourOn(float t)
        {
            Liquid.CurrentFillAmount = Maths.Lerp(from, to, Math.Clamp(t, 0, 1));
            Node.Angle = tiltSide * GlassShape.TiltFor(Liquid.Share);
            Node.WorldPosition = PlaceOver(target, Node.Angle);
            var lip = Node.WorldPosition.XY() + GlassShape.Lip(Node.Angle) * Node.Scale.X - new Vector2(tiltSide * 0.05f, 0);
            Stream.Show(lip, target.Home.Y + target.Liquid.Surface * target.Node.Scale.Y, Node.Scale.X, t);
        }
    }

    public void ReturnToInitial() => Motion.Together(
        Node.MoveWorldTo(Home, ReturnToCloudDuration, Ease.InOutSine),
        Node.TurnTo(0, ReturnToCloudDuration, Ease.OutSine)).Play(ref moveTween, EndColorPouringSequence);

    public void FillColor(LiquidColor color, int count)
    {
        IsInteractive = false;
        for (var i = 0; i < count; i++)
            Liquid.Layers.Add(color);
        UpdateFillAmount(Liquid.Layers.Count, PourDuration, HandleFillCompleted);
    }

    public void CloseTheLid()
    {
        IsInteractive = false;
        Lid.Active = true;
        var home = Lid.Position;
        Lid.Position += new Vector3(0, LidDropHeight, 0);
        Lid.MoveTo(home, LidCloseDuration, Ease.OutBounce).Play();
        Motion.Sequence(Motion.Pause(LidCloseDuration * 0.36f), Node.PunchScale(new(0.05f, -0.05f, 0), 0.4f, 5)).Play();
        AudioController.TryPlaySound(SoundClip.Find("sounds/ColorCups/LidDrop"));
        AudioController.TryPlayGenericSoundByName(GenericSoundName.TaskComplete02);
        ParticlesPlayer.PlayParticlesSimple(Effects.Stars with { Order = OrderInFront }, Node.WorldPosition + new Vector3(0, 2, 0));
    }

    public override void Click()
    {
        base.Click();
        if (IsEmpty)
            OnEmptyTapped?.Invoke(this);
        else
            Select();
    }

    protected override void BeginDragging()
    {
        moveTween.Stop();
        Node.Angle = 0;
        base.BeginDragging();
        Select();
    }

    protected override void EndDragging()
    {
        base.EndDragging();
        if (!IsTakenAway)
            OnRelease?.Invoke(this);
    }

    protected override void UpdateReturningState()
    {
        if (InPouringSequence)
            BeginIdle(); // it flies by itself
        else
            base.UpdateReturningState();
    }

    /// <summary>It is home. Touched any sooner, it would stop on its way for good.</summary>
    private void EndColorPouringSequence()
    {
        SetOrder(order - OrderInFront);
        InPouringSequence = false;
        Body.CatchesTouches = true;
        IsInteractive = true;
    }

    private void HandleFillCompleted()
    {
        IsInteractive = true;
        OnFillComplete?.Invoke(this);
    }

    private void UpdateFillAmount(float layers, float duration, Action onComplete) =>
        Motion.Value(Liquid.CurrentFillAmount, layers, duration, Ease.InOutSine, amount => Liquid.CurrentFillAmount = amount, Node).Play(ref fillTween, onComplete);

    /// <summary>Where the foot must be for its lip to hang over the middle of the other glass.</summary>
    private Vector3 PlaceOver(ColorSortingCup target, float angle)
    {
        var lip = target.GetAnchorPosition() + new Vector3(angle < 0 ? -0.08f : 0.08f, 0, 0);
        return lip - (GlassShape.Lip(angle) * Node.Scale.X).WithZ(0);
    }
}
