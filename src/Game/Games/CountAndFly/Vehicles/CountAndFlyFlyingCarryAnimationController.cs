namespace Activities.CountAndFly;

/// <summary>Moves a vehicle by itself, wherever the game lets it fly.</summary>
public sealed class CountAndFlyFlyingCarryAnimationController : Component
{
    private const float BobSeconds = 2.8f;
    private const float Bob = 0.08f;
    private const float Tilt = 2;
    private const float BoardSwing = 2;
    private const float Lag = 0.6f; // the board swings after
    private const float Calm = 6; // a second: the board hangs still before it has grown

    private CountAndFlyFlyingCarryObject vehicle = null!;
    private Vector3 home;
    private float bobTime;
    private float bobStrength;
    private float stillness;
    private float thrust;
    private Tween running;

    public required Node Sway { get; init; }

    /// <summary>The propeller's blades, or the flame.</summary>
    public Node? Engine { get; init; }

    /// <summary>None but a plane has any, and it only on the ground.</summary>
    public required Node Wheels { get; init; }

    /// <summary>On the ground.</summary>
    public required SpriteRenderer Shadow { get; init; }

    public bool IsFlying { get; private set; }

    /// <summary>Lands and stands there, or rises and hovers.</summary>
    public void PlaySmartIdleAnimation(FlyingCarryObjectSpineAnimationType idle)
    {
        IsFlying = idle == FlyingCarryObjectSpineAnimationType.AirIdle;
        PlayAnimation(IsFlying ? FlyingCarryObjectSpineAnimationType.GroundEnd : FlyingCarryObjectSpineAnimationType.GroundStart);
    }

    /// <summary>Has been in the air all the time.</summary>
    public void PlayAirIdleAnimation()
    {
        running.Stop();
        IsFlying = true;
        Wheels.Active = false;
    }

    public void PlayFailAnimation() => PlayAnimation(FlyingCarryObjectSpineAnimationType.AirFail);

    protected override void OnCreated()
    {
        vehicle = Get<CountAndFlyFlyingCarryObject>()!;
        home = Sway.Position;
        bobTime = Session.Random.Range(0, BobSeconds);
    }

    protected override void OnStep()
    {
        bobTime += Time.Delta;
        bobStrength = Maths.Lerp(bobStrength, IsFlying ? 1 : 0, Time.Delta * 2);
        var board = vehicle.Board;
        stillness = Maths.Lerp(stillness, board.IsOpen ? 1 : 0, Time.Delta * Calm);
        var phase = bobTime / BobSeconds * MathF.Tau;
        Sway.Angle = MathF.Sin(phase) * Tilt * bobStrength;
        // Fingers aim at the board's numbers: while it is open, the vehicle sways about its ropes.
        var ropes = board.Node.Position;
        var whileOpen = ropes - Vector3.Transform(ropes, Quaternion.CreateFromAxisAngle(Vector3.UnitZ, float.DegreesToRadians(Sway.Angle)));
        Sway.Position = home + Vector3.Lerp(new(0, MathF.Cos(phase) * Bob * bobStrength, 0), whileOpen, stillness);
        board.Node.Angle = Maths.Lerp(MathF.Sin(phase - Lag) * BoardSwing * bobStrength, -Sway.Angle, stillness);
        if (Engine == null)
            return;
        if (vehicle.FlyingCarryObjectType != FlyingCarryObjectType.Rocket)
        {
            Engine.Scale = new(1, MathF.Cos(bobTime * 31), 1);
            return;
        }
        thrust = Maths.Lerp(thrust, IsFlying && !board.CanClickEquations ? 1 : 0, Time.Delta * 5); // or it would burn the board
        Engine.Scale = new Vector3(1, 0.975f + 0.125f * MathF.Sin(bobTime * 31), 1) * thrust;
    }

    private void PlayAnimation(FlyingCarryObjectSpineAnimationType name) => MotionOf(name).Play(ref running);

    private Motion MotionOf(FlyingCarryObjectSpineAnimationType name) => name switch
    {
        FlyingCarryObjectSpineAnimationType.GroundStart => Motion.Together(Shadow.FadeTo(1, 0.3f, Ease.OutSine), Sway.PunchPosition(new(0, -0.08f, 0), 0.4f, 5)),
        FlyingCarryObjectSpineAnimationType.GroundEnd => Motion.Together(
            Shadow.FadeTo(0, 0.3f, Ease.OutSine),
            Wheels.ScaleTo(0, 0.5f, Ease.InBack),
            Motion.Sequence(
                Node.ScaleTo(new Vector3(1.06f, 0.92f, 1), 0.2f, Ease.OutQuad),
                Node.ScaleTo(new Vector3(0.95f, 1.06f, 1), 0.35f, Ease.OutQuad),
                Motion.Pause(0.9f),
                Node.ScaleTo(1, 0.5f, Ease.OutBack))),
        FlyingCarryObjectSpineAnimationType.AirFail => Sway.PunchAngles(new(0, 0, 6), 0.5f, 6),
        _ => throw new ArgumentOutOfRangeException(nameof(name), name, "It has no end; see PlaySmartIdleAnimation."),
    };
}
