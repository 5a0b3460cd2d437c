using Pictures = Wumbles.Art.Games.CountAndFly;

namespace Activities.CountAndFly;

/// <summary>A balloon, a plane or a rocket. It asks how many want to fly, takes them aboard and rises to the next sum.</summary>
public sealed class CountAndFlyFlyingCarryObject : CountAndFlyInteractiveNumberBase
{
    private const float BobSeconds = 2.8f;
    private const float Bob = 0.08f;
    private const float Tilt = 2;
    private const float BoardSwing = 3;
    private const float Lag = 0.6f; // the board swings after
    private const int BoardOrder = 26;
    private const int BehindOrder = -4;
    private const float OnGroundBoardBelow = 0.32f;

    private float bobTime;
    private float bobStrength;
    private Tween stretch;

    public required FlyingCarryObjectData Data { get; init; }

    public required Node Sway { get; init; }

    public required Node Hull { get; init; }

    /// <summary>Propeller or flame.</summary>
    public Node? Engine { get; init; }

    public Node? Wheels { get; init; }

    public SimpleColorType CurrentColorType { get; private set; }

    public ChoiceBoard? Board { get; private set; }

    /// <summary>The right answer.</summary>
    public int ResultValue { get; private set; }

    public bool IsFlying { get; private set; }

    public event Action<CountAndFlyFlyingCarryObject>? SuccessfulClickEvent;

    public event Action<CountAndFlyFlyingCarryObject>? FailedClickEvent;

    /// <param name="at">Where its number is.</param>
    public static CountAndFlyFlyingCarryObject Add(Node parent, Vector2 at, FlyingCarryObjectData data, SimpleColorType color, int result, IReadOnlyList<int> choices, bool isGrounded)
    {
        var node = parent.Add("Vehicle", at.WithZ(0));
        if (isGrounded)
            node.Add("Shadow", new(0, data == FlyingCarryObjectData.Plane ? -1.4f : -0.95f, 0)).Add(new SpriteRenderer { Sprite = Wumbles.Art.Shadow, Size = new(4.4f, 0.6f), Order = BehindOrder, Alpha = 0 });
        var sway = node.Add("Sway", data.Way(data.Number, data.Pivot).WithZ(0));
        var hull = sway.Add("Hull", data.Way(data.Pivot, data.Size / 2).WithZ(0));
        hull.Scale = new(data.Scale);
        hull.AddParts(color.Drawing(data.Name), BackOrder, "back");
        hull.AddParts(color.Drawing(data.Name), FrontOrder, "front");
        var vehicle = node.Add(new CountAndFlyFlyingCarryObject
        {
            Data = data,
            Seats = data.Seats,
            Sway = sway,
            Hull = hull,
            Engine = AddEngine(sway, data),
            Wheels = isGrounded && data == FlyingCarryObjectData.Plane ? AddWheels(sway, data) : null,
            WumbleParent = sway.Add("Wumbles", data.Way(data.Pivot, data.Seats.Feet).WithZ(0)),
            CountAndFlyEquationObject = CountAndFlyEquationObject.Add(sway, "Number", data.Way(data.Pivot, data.Number), color, NumberOrder, canBeEmpty: true),
            CurrentColorType = color,
            ResultValue = result,
            IsFlying = !isGrounded,
        });
        vehicle.AddBoard(choices);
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
        foreach (var group in (string[])["back", "front"])
            Hull.Part(group).Get<SpriteRenderer>()!.Sprite = drawings.Part(color.Drawing(Data.Name), group);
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
        ParticlesPlayer.PlayParticlesSimple(Effects.Dust, Node.WorldPosition + new Vector3(0, -1, -2), Color.White, 1.6f);
        Motion.Sequence(
            Node.ScaleTo(new Vector3(1.06f, 0.92f, 1), 0.2f, Ease.OutQuad),
            Node.ScaleTo(new Vector3(0.95f, 1.06f, 1), 0.35f, Ease.OutQuad),
            Motion.Pause(0.9f),
            Node.ScaleTo(1, 0.5f, Ease.OutBack)).Play(ref stretch);
    }

    protected override void OnCreated()
    {
        bobTime = Session.Random.Range(0, BobSeconds);
        CountAndFlyEquationObject.Clear();
    }

    protected override void OnStep()
    {
        bobTime += Time.Delta;
        bobStrength = Maths.Lerp(bobStrength, IsFlying ? 1 : 0, Time.Delta * 2);
        var phase = bobTime / BobSeconds * MathF.Tau;
        Sway.Angle = MathF.Sin(phase) * Tilt * bobStrength;
        Sway.Y = Data.Way(Data.Number, Data.Pivot).Y + MathF.Cos(phase) * Bob * bobStrength;
        if (Board.Exists())
            Board.Node.Angle = MathF.Sin(phase - Lag) * BoardSwing * bobStrength;
        if (Engine == null)
            return;
        if (Data == FlyingCarryObjectData.Rocket)
            Engine.Scale = new Vector3(1, 0.975f + 0.125f * MathF.Sin(bobTime * 31), 1) * bobStrength;
        else
            Engine.Scale = new(1, MathF.Cos(bobTime * 31), 1);
    }

    private void FadeShadow(float alpha) => Node.Child("Shadow")?.Get<SpriteRenderer>()!.FadeTo(alpha, 0.3f, Ease.OutSine).Play();

    private void AddBoard(IReadOnlyList<int> numbers)
    {
        var hangs = IsFlying;
        var place = Data.Way(Data.Pivot, Data.Board) + new Vector2(0, hangs ? 0 : OnGroundBoardBelow);
        Board = ChoiceBoard.Add(Sway, place, numbers, CurrentColorType, hangs, Data == FlyingCarryObjectData.Rocket && hangs ? BehindOrder + 1 : BoardOrder);
        Board.OnClicked += Check;
    }

    private void Check(CountAndFlyEquationObject choice)
    {
        if (choice.CurrentNumber != ResultValue)
        {
            FailedClickEvent?.Invoke(this);
            return;
        }
        Board!.SetEquationsActivity(false);
        CountAndFlyEquationObject.Reveal(ResultValue);
        SuccessfulClickEvent?.Invoke(this);
    }

    private static Node? AddEngine(Node sway, FlyingCarryObjectData data)
    {
        if (data == FlyingCarryObjectData.Balloon)
            return null;
        var isRocket = data == FlyingCarryObjectData.Rocket;
        var engine = sway.Add("Engine", data.Way(data.Pivot, isRocket ? new(230, 604) : new(616, 304)).WithZ(0));
        var picture = engine.Add("Picture");
        picture.Scale = new(isRocket ? data.Scale : 0.8f * data.Scale);
        if (isRocket)
            picture.Add("Flame", new(0, -0.79f, 0)).Add(new SpriteRenderer { Sprite = Pictures.Flame, Order = BehindOrder });
        else
            picture.AddParts(Pictures.Propeller, FrontOrder + 1);
        return engine;
    }

    private static Node AddWheels(Node sway, FlyingCarryObjectData data)
    {
        var wheels = sway.Add("Wheels", data.Way(data.Pivot, new(150 + 180, 367 + 50)).WithZ(0));
        wheels.Add("Picture").Add(new SpriteRenderer { Sprite = Pictures.PlaneWheels, Order = BehindOrder + 1 }).Node.Scale = new(data.Scale);
        return wheels;
    }

    private static ParticleTemplate Smoke => Effects.Dust with
    {
        Effect = Effects.Dust.Effect with { Burst = 18, Direction = (0, 360), Speed = (1.5f, 5), Size = (0.5f, 1.1f), Life = (0.5f, 1) },
    };
}
