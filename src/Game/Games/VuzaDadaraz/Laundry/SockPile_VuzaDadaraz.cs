using static Wumbles.Art.Games.VuzaDadaraz;

namespace Activities.VuzaDadaraz;

/// <summary>All socks at once. Like a single one it has size 1 wherever it lies.</summary>
public sealed class SockPile_VuzaDadaraz : DraggableWorldObject
{
    /// <summary>In the world.</summary>
    public const float Size = 0.8f;

    private const int Order = 24;
    private const int BehindWall = -1000;
    private const float SizeOutOfDrum = 0.65f; // it grows in the hand
    private const float SizeInDrum = 0.5f;
    private const float SinkSeconds = 0.2f;
    private const float SmellSeconds = 1.8f;
    private const float FlySeconds = 0.6f;
    private const float FlyHeight = 1.5f;

    private SoundType_VuzaDadaraz pickUpAudio;
    private SortObject_VuzaDadaraz? goal;
    private Node? dragStartTransform;
    private Node? dragEndTransform;
    private bool isReturning;

    public required SpriteRenderer Picture { get; init; }

    public required ParticleSystem HoverParticles { get; init; }

    /// <summary>Until it is washed.</summary>
    public required Node Smells { get; init; }

    public SockPileType SockPileType { get; private set; } = SockPileType.BasketBeginning;

    /// <summary>In a drum one sees the single socks. The pile is there all the same, for the helping hand to show.</summary>
    private bool IsBehindWall
    {
        get;
        set
        {
            if (field == value)
                return;
            field = value;
            Picture.Order += value ? BehindWall : -BehindWall; // others change it, too
        }
    }

    /// <summary>In whose drum it lies.</summary>
    private Machine? Machine => Node.GetAbove<Machine>();

    /// <summary>As it looks in the hand that takes it from where it lies.</summary>
    private DrawingName Carried => Machine?.MachineType switch
    {
        MachineType.Washer => PileCarriedWet,
        MachineType.Dryer => PileCarriedClean,
        _ => PileCarriedDirty,
    };

    /// <summary>It isn't any more where it lay, carried or by itself.</summary>
    public event Action? Left;

    /// <summary>Nobody carries it any more, and it isn't where it was to go.</summary>
    public event Action? CameBack;

    public static SockPile_VuzaDadaraz Add(Node place)
    {
        var node = place.Add("Socks");
        node.Add(new CircleCollider { Radius = 2.1f });
        node.Add(new HeldLook { Scale = 1.15f });
        var sparkles = Effects.Sparkle.Effect with { Loops = true, Burst = 0, Rate = 24, Size = (0.3f, 0.65f), Shape = EmitterShape.Circle, EmitterSize = new(3) };
        return node.Add(new SockPile_VuzaDadaraz
        {
            Picture = node.Add(new SpriteRenderer { Sprite = PileBasketDirty, Order = Order }),
            HoverParticles = node.Add("Sparkles").Add(new ParticleSystem { Effect = sparkles, Order = Order + 2, PlaysOnStart = false }),
            Smells = node.Add("Smells"),
            ReturnOnRelease = true,
            ReturnDuration = 0.8f,
            ZDragOffset = 0,
            IsInteractive = false,
            ClickSound = GenericSoundName.Pop01,
            TapsMaySlide = true,
        });
    }

    /// <summary>It waits to be carried there.</summary>
    public void Initialize(SortObject_VuzaDadaraz sortObject, Action sortHandler, SoundType_VuzaDadaraz pickUpAudio)
    {
        this.pickUpAudio = pickUpAudio;
        goal = sortObject;
        CacheInitPosition();
        IsInteractive = true;
        sortObject.SetColliderActiveState(true);
        sortObject.Entered = (_, _) => HoverParticles.Play();
        sortObject.Left = _ => HoverParticles.Stop();
        sortObject.Dropped = _ =>
        {
            sortObject.SetColliderActiveState(false);
            IsInteractive = false;
            LieIn(sortObject.GetSortTransform());
            SinkIntoDrum();
            sortHandler();
        };
    }

    /// <param name="dragStart">It hangs there while it is carried.</param>
    /// <param name="dragEnd">It comes back there. Where it lies now, if left out.</param>
    public void SetUniqueDragEndTransformParents(Node dragStart, Node? dragEnd = null) => (dragStartTransform, dragEndTransform) = (dragStart, dragEnd ?? Node.Parent);

    public void LieIn(Node place)
    {
        Node.SetParent(place);
        Node.MoveTo(Vector3.Zero, 0.2f, Ease.OutQuad).Play();
        SockPileType = Machine == null ? SockPileType.YellowBasket : SockPileType.InsideWasherDryer;
        Smells.Active = false;
        UpdateSockPileColors();
    }

    /// <summary>There is only one place to go, so a tap is enough.</summary>
    public override void Click()
    {
        base.Click();
        TakeOut();
        BeginIdle(); // it may have been on its way home
        IsInteractive = false;
        var look = Get<HeldLook>()!;
        look.Lift();
        Node.HopTo(() => goal!.SortTransforms[0].WorldPosition, FlyHeight, FlySeconds, Ease.InOutSine).Play(() =>
        {
            look.PutDown();
            ScaleToInit(Ease.OutQuad);
            goal!.Dropped!(this);
        });
    }

    protected override void OnStarted()
    {
        foreach (var x in (float[])[-2, 1.9f])
        {
            var smell = Smells.Add("Smell", new(x, 0.9f, 0));
            var picture = smell.Add(new SpriteRenderer { Sprite = Smell, Order = Order + 3 });
            Motion.Together(smell.MoveYTo(2.1f, SmellSeconds, Ease.OutSine), picture.FadeTo(0, SmellSeconds, Ease.InQuad)).Loop(delay: x > 0 ? SmellSeconds / 2 : 0);
        }
    }

    protected override void BeginDragging()
    {
        TakeOut();
        base.BeginDragging();
    }

    protected override void BeginReturning()
    {
        base.BeginReturning();
        isReturning = true;
    }

    protected override void BeginIdle()
    {
        base.BeginIdle();
        if (isReturning)
            HandleDragEnd();
    }

    private void TakeOut()
    {
        pickUpAudio.PlayClip();
        if (!isReturning)
            HandleFirstDrag();
        isReturning = false;
    }

    /// <summary>Out of what it lies in.</summary>
    private void HandleFirstDrag()
    {
        Picture.Sprite = Carried;
        IsBehindWall = false;
        if (Machine is { } machine)
        {
            machine.HasSocks = false;
            Node.Scale *= SizeOutOfDrum;
        }
        Node.SetParent(dragStartTransform ?? Node.Parent!);
        Left?.Invoke();
    }

    /// <summary>It was dropped beside its goal, and is home again.</summary>
    private void HandleDragEnd()
    {
        isReturning = false;
        Node.SetParent(dragEndTransform ?? Node.Parent!);
        UpdateSockPileColors();
        SinkIntoDrum();
        CameBack?.Invoke();
    }

    /// <summary>One sees the heap become as small as what lies there.</summary>
    private void SinkIntoDrum()
    {
        if (Machine is not { } machine)
            return;
        machine.Load.FadeIn(SinkSeconds);
        var heap = machine.Node.Add("Heap");
        (heap.WorldPosition, heap.Scale) = (Node.WorldPosition, Node.WorldScale / machine.Node.WorldScale);
        var picture = heap.Add(new SpriteRenderer { Sprite = Picture.Sprite, Order = Order });
        Motion.Together(
            heap.MoveWorldTo(machine.Load.Node.WorldPosition, SinkSeconds, Ease.InOutSine),
            heap.ScaleTo(heap.Scale * SizeInDrum, SinkSeconds, Ease.InOutSine),
            picture.FadeTo(0, SinkSeconds, Ease.InQuad)).Play(heap.Destroy);
    }

    /// <summary>As it looks where it lies.</summary>
    private void UpdateSockPileColors()
    {
        IsBehindWall = SockPileType == SockPileType.InsideWasherDryer;
        if (Machine is { } machine)
        {
            machine.HasSocks = true;
            Picture.Sprite = Carried; // the helping hand carries it as the child will
        }
        else
        {
            Picture.Sprite = SockPileType == SockPileType.YellowBasket ? PileBasketClean : PileBasketDirty;
        }
    }
}
