using Pictures = Wumbles.Art.Games.CountAndFly;

namespace Activities.CountAndFly;

/// <summary>A balloon, a plane or a rocket. It asks how many want to fly, takes them aboard and rises to the next sum.</summary>
public sealed class CountAndFlyFlyingCarryObject : CountAndFlyInteractiveNumberBase
{
    private const float BobSeconds = 2.8f;
    private const float Bob = 0.08f;
    private const float Tilt = 2;
    private const float BoardSwing = 2;
    private const float Lag = 0.6f; // the board swings after
    private const int BoardOrder = 26;
    private const int BehindOrder = -4;
    private const float BoardScaleOnGround = 0.95f;
    private const float AroundPlace = 105; // pixels; so near, a number is meant for it

    private static readonly (string Name, int Order)[] hullParts = [("back", BackOrder), ("bench", BenchOrder), ("front", FrontOrder)];

    private float bobTime;
    private float bobStrength;
    private float thrust;
    private Tween stretch;

    public required CountAndFlyFlyingCarryObjectData Data { get; init; }

    public required Node Sway { get; init; }

    public required Node Hull { get; init; }

    /// <summary>Where the answer goes.</summary>
    public required NumberPlace Place { get; init; }

    /// <summary>The propeller's blades, or the flame.</summary>
    public Node? Engine { get; init; }

    public Node? Wheels { get; init; }

    public SimpleColorType CurrentColorType { get; private set; }

    public ChoiceBoard? Board { get; private set; }

    /// <summary>The right answer.</summary>
    public int ResultValue { get; private set; }

    public bool IsFlying { get; private set; }

    protected override bool TakesAboard => true;

    public event Action<CountAndFlyFlyingCarryObject>? SuccessfulClickEvent;

    /// <summary>With the wrong number.</summary>
    public event Action<CountAndFlyFlyingCarryObject, int>? FailedClickEvent;

    /// <param name="at">Where its number is.</param>
    public static CountAndFlyFlyingCarryObject Add(Node parent, Vector2 at, CountAndFlyFlyingCarryObjectData data, SimpleColorType color, int result, IReadOnlyList<int> choices, bool isGrounded)
    {
        var node = parent.Add("Vehicle", at.WithZ(0));
        var wheels = isGrounded && data == CountAndFlyFlyingCarryObjectData.Plane;
        if (isGrounded)
            node.Add("Shadow", new(0, wheels ? -1.42f : CountAndFlyFlyingCarryObjectData.Way(data.Number, data.Size).Y + 0.1f, 0)).Add(new SpriteRenderer { Sprite = Wumbles.Art.Shadow, Size = new(4.4f, 0.6f), Order = BehindOrder, Alpha = 0 });
        var sway = node.Add("Sway", Way(data.Number, data.Pivot));
        var hull = sway.Add("Hull", Way(data.Pivot, data.Size / 2));
        foreach (var (part, order) in hullParts)
            hull.AddParts(color.Drawing(data.Name), order, part);
        var vehicle = node.Add(new CountAndFlyFlyingCarryObject
        {
            Data = data,
            Seats = CountAndFlyFlyingCarryObjectData.Seats,
            Sway = sway,
            Hull = hull,
            Place = NumberPlace.Add(sway, CountAndFlyFlyingCarryObjectData.Way(data.Pivot, data.Number), NumberOrder),
            Engine = AddEngine(sway, data),
            Wheels = wheels ? AddWheels(sway, data) : null,
            WumbleParent = sway.Add("Wumbles", Way(data.Pivot, data.Feet)),
            CountAndFlyEquationObject = CountAndFlyEquationObject.Add(sway, "Number", CountAndFlyFlyingCarryObjectData.Way(data.Pivot, data.Number), color, NumberOrder),
            CurrentColorType = color,
            ResultValue = result,
            IsFlying = !isGrounded,
        });
        vehicle.CountAndFlyEquationObject.Node.Active = false; // until it is known
        vehicle.AddBoard(choices);
        var area = data.Size with { Y = MathF.Max(data.Size.Y, data.Number.Y + AroundPlace) };
        var goal = sway.Add("Goal", Way(data.Pivot, area / 2));
        goal.Add(new BoxCollider { Size = area / 100, CatchesTouches = false });
        goal.Add(new DropTarget { Accepts = vehicle.IsOffered, Dropped = number => vehicle.Board!.Choose((AnswerNumber)number, fromHand: true) });
        return vehicle;
    }

    /// <summary>The first one starts from the ground.</summary>
    public void PlayLand()
    {
        FlightSounds.Play("FlyingObjectLand", Node);
        FadeShadow(1);
        Sway.PunchPosition(new(0, -0.08f, 0), 0.4f, 5).Play();
    }

    /// <summary>Wrong: it shakes, puffs smoke and is off.</summary>
    public void PlayFail(Vector3 awayTo, Action onGone)
    {
        Board!.SetEquationsActivity(false);
        FlightSounds.Play("FlyingObjectFail", Node);
        ParticlesPlayer.PlayParticlesSimple(Smoke, Node.WorldPosition with { Z = -2 }, CurrentColorType.Tint(), 1);
        Motion.Sequence(
            Sway.PunchAngles(new(0, 0, 6), 0.5f, 6),
            Node.MoveTo(awayTo, 1, Ease.InBack)).Play(onGone);
    }

    /// <summary>Comes back as another one, without the number that was wrong.</summary>
    public void ChangeFlyingCarryVisuals(SimpleColorType color, int wrongNumber)
    {
        CurrentColorType = color;
        var drawings = Session.Get<Drawings>();
        foreach (var (part, _) in hullParts)
            Hull.Part(part).Get<SpriteRenderer>()!.Sprite = drawings.Part(color.Drawing(Data.Name), part);
        CountAndFlyEquationObject.TryChangeBorder(color);
        var left = Board!.Equations.Select(choice => choice.CurrentNumber).Where(number => number != wrongNumber).ToArray();
        Board.Node.Destroy();
        AddBoard(left);
        Board.Node.Wake();
    }

    /// <summary>Everybody is in: it sinks a little and springs back.</summary>
    public void PlayCarryObjectFull()
    {
        FlightSounds.Play("FlyingObjectCarryFull", Node);
        Sway.PunchPosition(new(0, -0.1f, 0), 0.4f, 5).Play();
    }

    public void PlayGoingUp()
    {
        IsFlying = true;
        Wheels?.ScaleTo(0, 0.5f, Ease.InBack).Play();
        FadeShadow(0);
        FlightSounds.Play("FlyingObjectGoingUp", Node);
        if (Data == CountAndFlyFlyingCarryObjectData.Rocket)
            ParticlesPlayer.PlayParticlesSimple(Effects.Dust, Node.WorldPosition + new Vector3(0, -1, -2), Color.White, 1.6f);
        Motion.Sequence(
            Node.ScaleTo(new Vector3(1.06f, 0.92f, 1), 0.2f, Ease.OutQuad),
            Node.ScaleTo(new Vector3(0.95f, 1.06f, 1), 0.35f, Ease.OutQuad),
            Motion.Pause(0.9f),
            Node.ScaleTo(1, 0.5f, Ease.OutBack)).Play(ref stretch);
    }

    protected override void OnCreated() => bobTime = Session.Random.Range(0, BobSeconds);

    protected override void OnStep()
    {
        bobTime += Time.Delta;
        bobStrength = Maths.Lerp(bobStrength, IsFlying ? 1 : 0, Time.Delta * 2);
        var phase = bobTime / BobSeconds * MathF.Tau;
        Sway.Angle = MathF.Sin(phase) * Tilt * bobStrength;
        Sway.Y = CountAndFlyFlyingCarryObjectData.Way(Data.Number, Data.Pivot).Y + MathF.Cos(phase) * Bob * bobStrength;
        if (Board.Exists())
            Board.Node.Angle = MathF.Sin(phase - Lag) * BoardSwing * bobStrength;
        if (Engine == null)
            return;
        if (Data != CountAndFlyFlyingCarryObjectData.Rocket)
        {
            Engine.Scale = new(1, MathF.Cos(bobTime * 31), 1);
            return;
        }
        thrust = Maths.Lerp(thrust, IsFlying && Board is not { CanClickEquations: true } ? 1 : 0, Time.Delta * 5); // or it would burn the board
        Engine.Scale = new Vector3(1, 0.975f + 0.125f * MathF.Sin(bobTime * 31), 1) * thrust;
    }

    private bool IsOffered(DraggableWorldObject thing) => Board is { CanClickEquations: true } board && thing is AnswerNumber number && board.Equations.Contains(number);

    private void FadeShadow(float alpha) => Node.Child("Shadow")?.Get<SpriteRenderer>()!.FadeTo(alpha, 0.3f, Ease.OutSine).Play();

    private void AddBoard(IReadOnlyList<int> numbers)
    {
        var scale = Data.BoardScale * (IsFlying ? 1 : BoardScaleOnGround);
        Board = ChoiceBoard.Add(Sway, CountAndFlyFlyingCarryObjectData.Way(Data.Pivot, Data.Board), scale, numbers, CurrentColorType, Place, IsFlying, BoardOrder);
        Board.OnClicked += CheckCountAndFlyEquationClickedValue;
    }

    private void CheckCountAndFlyEquationClickedValue(AnswerNumber choice)
    {
        Place.Expect(false);
        if (choice.CurrentNumber != ResultValue)
        {
            choice.Drop(Node);
            FailedClickEvent?.Invoke(this, choice.CurrentNumber);
            return;
        }
        choice.Node.Active = false;
        Place.Node.Active = false;
        Board!.SetEquationsActivity(false);
        CountAndFlyEquationObject.Reveal(ResultValue);
        ParticlesPlayer.PlayParticlesSimple(Effects.Stars, CountAndFlyEquationObject.Node.WorldPosition with { Z = -2 });
        SuccessfulClickEvent?.Invoke(this);
    }

    private static Vector3 Way(Vector2 from, Vector2 to) => CountAndFlyFlyingCarryObjectData.Way(from, to).WithZ(0);

    private static Node? AddEngine(Node sway, CountAndFlyFlyingCarryObjectData data)
    {
        if (data == CountAndFlyFlyingCarryObjectData.Balloon)
            return null;
        var isRocket = data == CountAndFlyFlyingCarryObjectData.Rocket;
        var engine = sway.Add("Engine", Way(data.Pivot, isRocket ? new(260, 616) : new(568, 310)));
        var picture = engine.Add("Picture");
        picture.Scale = new(0.62f);
        if (!isRocket)
            return picture.AddParts(Pictures.Propeller, FrontOrder + 1).Part("blades"); // seen from the side, the hub stays as it is
        picture.Add("Flame", new(0, -0.79f, 0)).Add(new SpriteRenderer { Sprite = Wumbles.Art.Games.Shared.Flame, Order = BehindOrder });
        return engine;
    }

    private static Node AddWheels(Node sway, CountAndFlyFlyingCarryObjectData data)
    {
        var wheels = sway.Add("Wheels", Way(data.Pivot, data.Number + new Vector2(0, 98)));
        wheels.Add("Picture").Add(new SpriteRenderer { Sprite = Pictures.PlaneWheels, Order = BehindOrder + 1 });
        return wheels;
    }

    private static ParticleTemplate Smoke => Effects.Dust with
    {
        Effect = Effects.Dust.Effect with { Burst = 18, Direction = (0, 360), Speed = (1.5f, 5), Size = (0.5f, 1.1f), Life = (0.5f, 1) },
    };
}
