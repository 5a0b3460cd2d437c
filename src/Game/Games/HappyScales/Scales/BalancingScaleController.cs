namespace Activities.HappyScales;

/// <summary>Sinks on its heavier side. Right when both plates hold the target.</summary>
public sealed class BalancingScaleController : AbstractScaleController
{
    private const float BalancingAngleMax = 23;
    private const float RotateDurationSeconds = 0.4f;
    private const float AfterSwing = 2.5f;
    private const float PanSwing = 0.02f; // for each degree a second that the beam turns
    private const float MostPanSwing = 5;
    private const float PointerLeast = 16; // degrees: beside the green field, however little is too much
    private const float PointerMost = 28;
    private const float PointerSpeed = 0.12f;

    private Dictionary<Direction, ScalePlate> balancingPlates = [];
    private Tween rotateTween;
    private double settlesAt;
    private float latestAngle;
    private Vector3 pointerPlace;
    private float pointerAngle;

    public required Node BalancingArm { get; init; }

    /// <summary>What the plates hang from: one for each, in the same order.</summary>
    public required IReadOnlyList<Node> Hooks { get; init; }

    /// <summary>From the arm's middle to a hook.</summary>
    public required float ArmLength { get; init; }

    public required Sprite HintSprite { get; init; }

    /// <summary>Turns about the arm's middle, and further than the arm: a child reads it.</summary>
    public required Node Pointer { get; init; }

    /// <summary>After each change of a plate. None while both hold the same.</summary>
    public event Action<Direction>? OnSideHeavier;

    /// <summary>Green, in place of the other one while it hangs level.</summary>
    public required (Node Usual, Node Level) Beam { get; init; }

    public override bool HasSettled => Time.Now >= settlesAt;

    public override ScaleType Type => ScaleType.BalancingScale;

    public override CornerBubbleSlotData SlotData => new(HintSprite);

    public override void Initialize(Action<ScaleType, int> onItemOnPlate, Action<bool, int> onItemPlaced, Action<bool, int> onItemRemoved, Action onTargetWeightReached)
    {
        base.Initialize(onItemOnPlate, onItemPlaced, onItemRemoved, onTargetWeightReached);
        balancingPlates = ScalePlates.ToDictionary(static plate => plate.Side);
    }

    protected override void OnPlateWeightUpdated(Direction side, int plateWeight)
    {
        var (left, right) = (balancingPlates[Direction.Left].CurrentWeight, balancingPlates[Direction.Right].CurrentWeight);
        var angle = left + right == 0 ? 0 : (left - right) / (float)(left + right) * BalancingAngleMax;
        settlesAt = Time.Now + RotateDurationSeconds;
        ShowLevel(false);
        Motion.Sequence(
            BalancingArm.TurnTo(angle, RotateDurationSeconds, Ease.OutSine),
            BalancingArm.PunchAngles(new(0, 0, AfterSwing), 0.9f, 4)).Play(ref rotateTween);
        var heavier = left > right ? Direction.Left : right > left ? Direction.Right : Direction.None;
        Face.Rest();
        Face.LookAt(heavier switch { Direction.Left => Direction.Right, Direction.Right => Direction.Left, _ => Direction.None });
        OnSideHeavier?.Invoke(heavier);
    }

    public override void OnTargetWeightReach()
    {
        ShowLevel(true);
        base.OnTargetWeightReach();
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        pointerPlace = BalancingArm.ToLocal(Pointer.WorldPosition);
        ShowLevel(false);
    }

    private void ShowLevel(bool isLevel) => (Beam.Usual.Active, Beam.Level.Active) = (!isLevel, isLevel);

    // The plates hang level, whatever the beam does, and lag behind a little.
    protected override void OnLateStep()
    {
        var angle = BalancingArm.Angle;
        var lag = Math.Clamp((angle - latestAngle) / Time.Delta * PanSwing, -MostPanSwing, MostPanSwing);
        latestAngle = angle;
        TurnPointer(angle);
        var (sin, cos) = MathF.SinCos(angle * Maths.DegreesToRadians);
        for (var i = 0; i < Hooks.Count; i++)
        {
            var reach = ScalePlates[i].Side == Direction.Left ? -ArmLength : ArmLength;
            Hooks[i].Position = BalancingArm.Position + new Vector3(cos * reach, sin * reach, 0);
            Hooks[i].Angle = Maths.Lerp(Hooks[i].Angle, lag, 0.15f);
        }
    }

    private void TurnPointer(float armAngle)
    {
        var wanted = PointerLeast * MathF.Tanh(armAngle) + (PointerMost - PointerLeast) * armAngle / BalancingAngleMax;
        pointerAngle += (wanted - pointerAngle) * PointerSpeed;
        var (sin, cos) = MathF.SinCos((pointerAngle - armAngle) * Maths.DegreesToRadians);
        Pointer.WorldPosition = BalancingArm.ToWorld(new(cos * pointerPlace.X - sin * pointerPlace.Y, sin * pointerPlace.X + cos * pointerPlace.Y, pointerPlace.Z));
        Pointer.Angle = pointerAngle - armAngle;
    }
}
