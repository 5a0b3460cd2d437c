namespace Activities.RozivedArad;

/// <summary>Something with wings that has no business in the air. When the big egg comes, it sits down and watches.</summary>
public sealed class RozivedAradBackgroundElement : Component
{
    private const int Order = -20;
    private const int SittingOrder = RozivedAradFence.Order + 1;
    private const int HidingOrder = RozivedAradFence.Order - 1;
    private const float WingAngle = -150;
    private const float FoldedWingAngle = -165;
    private const float WingSize = 0.95f;
    private const float FoldedWingSize = 0.64f;
    private const float WingSwing = 30;
    private const float WingBeats = 4; // a second
    private const float Nod = 4;
    private const float ViewportBoundsPadding = 0.25f; // in shares of the view; wide windows show more than it

    private const float LegReach = 0.1f; // by which a foot swings to and fro
    private const float LegSwing = 26;
    private const float TurnSeconds = 0.25f;

    private const float SittingScale = 1.5f; // the fence is nearer than the sky
    private const float LandSeconds = 0.9f;
    private const float DuckSeconds = 0.25f;
    private const float DuckDepth = 0.75f;
    private const float Lean = 5;
    private const float CheerSeconds = 0.75f; // three beats of its wings
    private const float LeaveSeconds = 0.6f;
    private const float PilotX = -3.2f;

    private float age;
    private float movementSpeed;
    private float stride; // in which a foot goes forward and back
    private float flapSeconds;
    private bool isFlying;
    private RozivedAradBackgroundElementSettings activeSettings = RozivedAradBackgroundElementSettingsDataset.ElementSettings[0];
    private Node wing = null!;
    private List<Node> legs = [];
    private Direction heading;
    private Vector3 seat;
    private Tween moving;
    private Tween scaling;
    private Action<RozivedAradBackgroundElement>? onExitingBounds;

    /// <summary>A drawing with its wing for each of the settings.</summary>
    public required IReadOnlyList<Node> Looks { get; init; }

    public required CircleCollider TouchArea { get; init; }

    /// <summary>With the scenery, in this step.</summary>
    public Vector2 SidewaysMovement { get; set; }

    public RozivedAradBackgroundElementType Type => activeSettings.Type;

    private float Side => seat.X < 0 ? 1 : -1;

    /// <summary>The drawings look to the right.</summary>
    private Vector3 Facing => new(heading == Direction.Left ? -1 : 1, 1, 1);

    /// <summary>Behind the pilot's head it would look like a hat. Only piggies fly below the plane.</summary>
    private bool IsBehindPilot => Type != RozivedAradBackgroundElementType.Piggy && Node.WorldPosition.X < PilotX;

    public static RozivedAradBackgroundElement Add(Node parent)
    {
        var node = parent.Add("Flyer");
        var area = node.Add(new CircleCollider { Radius = 0.7f, IsEnabled = false });
        var element = node.Add(new RozivedAradBackgroundElement
        {
            TouchArea = area,
            Looks = [.. RozivedAradBackgroundElementSettingsDataset.ElementSettings.Select(settings => AddLook(node, settings))],
        });
        node.Add(new EggTouch()).OnClick += element.TurnSomersault;
        return element;
    }

    /// <param name="shouldMove">The scenery does, so it comes towards the plane.</param>
    public void Init(RozivedAradBackgroundElementType type, bool shouldMove, Action<RozivedAradBackgroundElement> onOutOfBounds)
    {
        (activeSettings, onExitingBounds) = (RozivedAradBackgroundElementSettingsDataset.GetSettingsByType(type), onOutOfBounds);
        for (var i = 0; i < Looks.Count; i++)
        {
            Looks[i].Active = RozivedAradBackgroundElementSettingsDataset.ElementSettings[i] == activeSettings;
            if (Looks[i].Active)
            {
                wing = Looks[i].Part("Wing");
                legs = [.. Looks[i].Part("Body").Children.Where(static part => part.Name.StartsWith("leg", StringComparison.Ordinal))];
            }
        }
        var band = shouldMove ? activeSettings.MovingSpawn : activeSettings.IdleSpawn;
        band = band with { OutsideOffset = band.OutsideOffset + Session.Screen.Margin.X / Sprite.PixelsPerUnit };
        Node.WorldPosition = ScreenSpawnUtility.GetSpawnPoint(Session.MainCamera, band, Session.Random.Range(0f, 1f));
        heading = shouldMove ? Direction.Left : Direction.Right;
        Node.Scale = Facing;
        movementSpeed = Session.Random.Range(activeSettings.SpeedMin, activeSettings.SpeedMax);
        isFlying = true;
        PutInto(Order);
    }

    /// <param name="place">On the fence's upper rail. Those who start below it come up behind the fence.</param>
    public void SitDown(Vector2 place)
    {
        isFlying = false;
        flapSeconds = LandSeconds;
        Node.Angle = 0;
        seat = new(place.X, place.Y + activeSettings.Footing * SittingScale, 0);
        PutInto(HidingOrder);
        Node.ScaleTo(new Vector3(Side, 1, 1) * SittingScale, LandSeconds / 2, Ease.InOutSine).Play(ref scaling);
        Motion.Sequence(
            Node.HopTo(seat, height: 1.2f, LandSeconds, Ease.InOutSine),
            Motion.Call(() =>
            {
                TouchArea.IsEnabled = true;
                PutInto(SittingOrder);
            }),
            Node.HopTo(seat, height: 0.2f, DuckSeconds, Ease.Linear)).Play(ref moving);
    }

    public void LeanForward() => Node.TurnTo(-Side * Lean, DuckSeconds, Ease.OutSine).Play(ref scaling);

    /// <summary>Only its eyes look out from behind the fence.</summary>
    public void Duck()
    {
        PutInto(HidingOrder);
        Node.Angle = 0;
        Node.MoveTo(seat - new Vector3(0, DuckDepth, 0), DuckSeconds, Ease.OutSine).Play(ref moving);
    }

    public void Cheer(float delay) => Motion.Sequence(
        Motion.Pause(delay),
        Motion.Call(() =>
        {
            TouchArea.IsEnabled = true;
            PutInto(SittingOrder);
            flapSeconds = CheerSeconds;
            CallOut();
        }),
        Node.HopTo(seat, height: 1, CheerSeconds / 2, Ease.Linear),
        Node.HopTo(seat, height: 0.4f, CheerSeconds / 2, Ease.Linear)).Play(ref moving);

    public void TakeOff()
    {
        isFlying = false;
        TouchArea.IsEnabled = false;
        flapSeconds = LeaveSeconds;
        Node.MoveYTo(Session.MainCamera!.WideView.Top + 1.5f, LeaveSeconds, Ease.InSine).Play(ref moving, () => onExitingBounds?.Invoke(this));
    }

    protected override void OnDisabled()
    {
        moving.Stop();
        scaling.Stop();
        TouchArea.IsEnabled = false;
    }

    protected override void OnStep()
    {
        age += Time.Delta;
        flapSeconds -= Time.Delta;
        var isFlapping = isFlying || flapSeconds > 0;
        wing.Angle = isFlapping ? WingAngle + WingSwing * MathF.Sin(age * WingBeats * MathF.Tau) : FoldedWingAngle;
        wing.Scale = new(isFlapping ? WingSize : FoldedWingSize);
        Walk();
        if (!isFlying)
            return;
        if (SidewaysMovement.X < 0 && heading == Direction.Right)
        {
            heading = Direction.Left; // or the scenery would carry it along backwards
            Node.ScaleTo(Facing, TurnSeconds, Ease.InOutSine).Play(ref scaling);
        }
        Node.Position += new Vector3(Facing.X * movementSpeed * Time.Delta + SidewaysMovement.X, SidewaysMovement.Y, 0);
        Node.Angle = Nod * MathF.Sin(age * 2.4f);
        if (ScreenSpawnUtility.IsOutsideViewport(Session.MainCamera, Node.WorldPosition, ViewportBoundsPadding))
            onExitingBounds?.Invoke(this);
        else if (IsBehindPilot)
            TakeOff();
    }

    /// <summary>As quickly as it gets on over the ground.</summary>
    private void Walk()
    {
        stride += movementSpeed / LegReach * Time.Delta;
        for (var i = 0; i < legs.Count; i++)
            legs[i].Angle = isFlying ? LegSwing * MathF.Sin(stride + i * MathF.PI) : 0;
    }

    private void TurnSomersault()
    {
        flapSeconds = CheerSeconds;
        CallOut();
        Node.Angle = 0;
        Motion.Together(Node.HopTo(seat, height: 1.3f, CheerSeconds, Ease.Linear), Node.TurnTo(-Side * 360, CheerSeconds, Ease.InOutSine)).Play(ref moving, () => Node.Angle = 0);
    }

    private void CallOut()
    {
        if (activeSettings.Call is { } call)
            AudioController.TryPlaySound(SoundClip.Find($"sounds/RozivedArad/{call}"), pitch: Session.Random.Range(0.92f, 1.12f));
    }

    private void PutInto(int order)
    {
        foreach (var picture in wing.Parent!.AllBelow<SpriteRenderer>())
            picture.Order = order;
    }

    private static Node AddLook(Node node, RozivedAradBackgroundElementSettings settings)
    {
        var look = node.Add("Look");
        look.Scale = new(settings.Size);
        var body = look.Add("Body");
        body.Angle = -settings.Tilt;
        if (settings.HasLegs)
            body.AddParts(settings.Picture, Order);
        else
            body.Add(new SpriteRenderer { Sprite = settings.Picture, Order = Order });
        var wing = look.Add("Wing", settings.WingJoint);
        wing.Add(new SpriteRenderer { Sprite = node.Session.Get<Drawings>().Part(Art.Games.RozivedArad.WingWhite, "wing"), Order = Order });
        return look;
    }
}
