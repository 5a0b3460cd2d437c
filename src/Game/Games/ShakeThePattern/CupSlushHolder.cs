namespace Activities.ShakeThePattern;

/// <summary>The cup on the bar: pulled under a machine it takes a layer, pulled to the Wumble it is drunk, pulled to the bin it is thrown away.</summary>
public sealed class CupSlushHolder : DraggableWorldObject
{
    /// <summary>Until it lies in the bin.</summary>
    public const float ThrowSeconds = FlightSeconds + FallSeconds;

    private const float Scale = 1.1f;
    private const float SnapSeconds = 0.15f;
    private const float Lift = 0.12f;
    private const float FlightSeconds = 0.5f;
    private const float FallSeconds = 0.2f;
    private const float MostLean = 6;
    private const float LeanPerUnit = 40;
    private const int HeldOrder = 5; // above its own: before the thought cloud

    private Tween moveTween;
    private Tween pulseTween;
    private AudioObject? wigglingSoundObject;
    private Slushie? attachedSlushieWithParticles;
    private float lastX;

    public required SlushieCup Cup { get; init; }

    public required CupSnap CupSnap { get; init; }

    /// <summary>On the bar and in a paw.</summary>
    public required int Order { get; init; }

    public required Node Shadow { get; init; }

    /// <summary>Shines around the cup to say: take me.</summary>
    public required Node Outline { get; init; }

    public InteractionState CurrentInteractionState { get; private set; }

    public SlotFillAmount CurrentSlotFillAmount { get; private set; }

    public bool IsCupSlotFillTop => CurrentSlotFillAmount == SlotFillAmount.Top;

    public SlotPositionType CurrentSlotType => CupSnap.CurrentSlot.CupSlotType;

    /// <summary>It is held so near to the guest that it would be handed over.</summary>
    public bool IsOverlappedWithWumble { get; set; }

    /// <summary>It is held where it would fall into the bin.</summary>
    public bool IsOverBin { get; set; }

    /// <summary>A finger has it. Comes in each step until it is let go.</summary>
    public event Action? OnAnyInteractionComplete;

    public event Action? OnWumbleSlushieCupInteraction;

    public event Action? OnThrownAway;

    private SlushieLocationType TopLayer => (SlushieLocationType)CurrentSlotFillAmount;

    private Node Body => Cup.Node;

    public static CupSlushHolder Add(Node parent, IReadOnlyList<CupSlot> slots, int order)
    {
        var node = parent.Add("Cup");
        node.Scale = new(Scale);
        node.Add(new BoxCollider { Offset = new(0, 0.9f), Size = new(2.1f, 2.9f) });
        var shadow = node.Add("Shadow", new(0, 0.03f, 0));
        shadow.Add(new SpriteRenderer { Sprite = Art.Shadow, Size = new(1.5f, 0.26f), Order = order - 1 });
        var body = node.Add("Body");
        var outline = body.Add("Outline");
        outline.Add("Picture", new(0, 1.47f, 0)).Add(new SpriteRenderer { Sprite = Art.Games.ShakeThePattern.CupGlow, Order = order - 1 });
        outline.Active = false;
        return node.Add(new CupSlushHolder
        {
            Cup = SlushieCup.Add(body, order),
            CupSnap = node.Add(new CupSnap { CupSlots = slots }),
            Order = order,
            Shadow = shadow,
            Outline = outline,
            ClickSound = GenericSoundName.Pop02,
            ScaleDownMultiplier = 0.92f,
            ZDragOffset = 0,
            IsInteractive = false,
        });
    }

    /// <summary>An empty one, waiting out of sight.</summary>
    public void Reset(Node bar, Vector3 at)
    {
        moveTween.Stop();
        Node.SetParent(bar, keepWorld: false);
        Node.Position = at;
        Node.Scale = new(Scale);
        Node.Angle = 0;
        Shadow.Active = true;
        CupSnap.Reset();
        CurrentInteractionState = InteractionState.Idle;
        CurrentSlotFillAmount = SlotFillAmount.None;
        Cup.Picture.Order = Order;
        Cup.SetEmptySlushieSprites();
        attachedSlushieWithParticles?.Node.Destroy();
        attachedSlushieWithParticles = null;
    }

    /// <summary>Makes room for a layer. There is none for a fourth one, nor while the cup is elsewhere.</summary>
    public bool TryFillSlushie(Dispenser dispenser)
    {
        if (!IsIdle || CurrentSlotType != dispenser.SlotPositionType || IsCupSlotFillTop)
            return false;
        CurrentSlotFillAmount++;
        return true;
    }

    /// <summary>Where the latest layer belongs.</summary>
    public Vector3 GetCurrentSlushiePosition() => Cup.GetSlushie(TopLayer).LocationForDispenser.WorldPosition;

    /// <summary>The latest layer has arrived.</summary>
    public void SetSlushieSprite(SlushieSpriteParticlePair slushie)
    {
        Cup.SetSlushieSpriteByLocation(TopLayer, slushie);
        Cup.SpineAnimationPlayer.PlayActiveAnimation(TopLayer);
    }

    /// <summary>A full cup fizzes until somebody gets it: it wants to be drunk.</summary>
    public void AttachSlushieParticles(Slushie slushie)
    {
        attachedSlushieWithParticles = slushie;
        slushie.Node.SetParent(Cup.GetSlushie(SlushieLocationType.Top).LocationForDispenser);
        slushie.Node.WorldPosition = Cup.Rim;
        slushie.Node.Scale = Vector3.One;
    }

    public void EnableStraw() => Cup.SpineAnimationPlayer.EnableStrawAnimation();

    /// <summary>What is in it, from the bottom up.</summary>
    public List<SlushieSpriteParticlePair> GetOrderedSlushies() => [.. Cup.Slushies.Select(slot => slot.CurrentSlushieSprite).OfType<SlushieSpriteParticlePair>()];

    public void SlideIn(float seconds)
    {
        SoundType.CupSlidesIn.Play(Node);
        CupSnap.SnapToSlot(seconds, Ease.OutQuad).Play(ref moveTween);
    }

    /// <summary>Somebody takes it, and it goes along with their hand.</summary>
    public void GoInto(Node hand, Vector3 place, float angle, float scale, float seconds)
    {
        Shadow.Active = false;
        Node.SetParent(hand);
        Motion.Together(
            Node.MoveTo(place, seconds, Ease.OutSine),
            Node.ScaleTo(scale, seconds, Ease.OutSine),
            Node.TurnTo(angle, seconds, Ease.OutSine)).Play(ref moveTween);
    }

    /// <summary>Over the rim in an arc, turning once, and down behind it.</summary>
    public void FlyInto(Bin bin, Node bar)
    {
        Shadow.Active = false;
        Node.SetParent(bar);
        Motion.Sequence(
            Motion.Together(
                Node.HopTo(bin.Opening, 1.5f, FlightSeconds, Ease.Linear),
                Node.TurnTo(360, FlightSeconds, Ease.Linear),
                Node.ScaleTo(0.55f, FlightSeconds, Ease.Linear)),
            Motion.Call(() => Cup.Picture.Order = bin.InsideOrder),
            Node.MoveWorldTo(bin.Inside, FallSeconds, Ease.InQuad),
            Motion.Call(bin.Wobble)).Play(ref moveTween);
    }

    public void AnimateOutline()
    {
        Outline.Active = true;
        Outline.Scale = Vector3.One;
        pulseTween.Stop();
        pulseTween = Outline.ScaleTo(1.1f, 0.5f, Ease.InOutSine).Loop(Cycle.Yoyo);
    }

    public void StopAnimatingOutline()
    {
        pulseTween.Stop();
        Outline.Active = false;
    }

    /// <summary>Just what was wished for!</summary>
    public void SpawnCupParticles() => ParticlesPlayer.PlayParticlesSimple(Effects.Stars with { Order = Order + HeldOrder }, Cup.Rim);

    protected override void OnStep()
    {
        base.OnStep();
        CheckForAnyInteraction();
        var lean = IsDragging ? Math.Clamp((lastX - Node.X) * LeanPerUnit, -MostLean, MostLean) : 0;
        lastX = Node.X;
        if (lean == 0 && MathF.Abs(Body.Angle) < 0.01f && Body.Y == 0 && !IsDragging)
            return;
        Body.Angle = Maths.Lerp(Body.Angle, lean, 0.2f);
        Body.Y = MathF.Abs(Body.Y) < 0.001f && !IsDragging ? 0 : Maths.Lerp(Body.Y, IsDragging ? Lift : 0, 0.3f);
    }

    private void BeGivenAway()
    {
        CurrentInteractionState = InteractionState.Interacting;
        attachedSlushieWithParticles?.StopCupParticles();
    }

    private void CheckForAnyInteraction()
    {
        if (!IsIdle)
            OnAnyInteractionComplete?.Invoke();
    }

    protected override void BeginDragging()
    {
        moveTween.Stop();
        base.BeginDragging();
        Cup.Picture.Order = Order + HeldOrder;
        Cup.SpineAnimationPlayer.PlayAnimation(CupSlushHolderSpineAnimationType.StrawIdle);
        if (CurrentSlotFillAmount > SlotFillAmount.None)
            wigglingSoundObject ??= SoundType.CupSlushieWigglingInAir.Play(Node, loop: true);
        SoundType.CupPickingUp.Play(Node);
    }

    protected override void ApplyDragPosition(Vector3 targetPos)
    {
        base.ApplyDragPosition(targetPos);
        CupSnap.CheckSlotOverlaps();
    }

    protected override void EndDragging()
    {
        wigglingSoundObject?.StopSound();
        wigglingSoundObject = null;
        base.EndDragging();
        if (!IsTakenAway && IsOverBin)
        {
            BeGivenAway();
            OnThrownAway?.Invoke();
            return;
        }
        Cup.Picture.Order = Order;
        if (!IsTakenAway && IsOverlappedWithWumble)
        {
            BeGivenAway();
            OnWumbleSlushieCupInteraction?.Invoke();
            return;
        }
        SoundType.CupPuttingDown.Play(Node);
        CupSnap.SnapToSlot(SnapSeconds, Ease.OutBack).Play(ref moveTween);
    }
}
