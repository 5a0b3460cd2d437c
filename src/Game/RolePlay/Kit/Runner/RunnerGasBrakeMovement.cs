using Wumbles.Engine.Testing;

namespace Zudadezadar.Gameplay.Shared;

/// <summary>Drives while the gas is held, rolls on when it is let go, and brakes to a line by itself when it must.</summary>
public sealed class RunnerGasBrakeMovement : RunnerMovementControllerBase
{
    private const float SlowConvergence = 0.01f;
    private const float FastConvergence = 0.1f;
    private const float ApproachSpeed = 2.5f; // a car that crawls to the line would never get there
    private const float Acceleration = 5;
    private const float HeldFingerCountsAfter = 0.7f; // the sign turns first, and one has to see it

    private float targetSpeed;
    private float convergenceRate = SlowConvergence;
    private float? stopX;
    private bool listens;
    private float untilHeldFingerCounts;

    public required GasBrakePedals Pedals { get; init; }

    public float Speed { get; private set; }

    public override Node? HintTarget => listens ? Pedals.GasDetector.Node : null;

    public event Action? OnCarMoving;

    /// <summary>It stands at the line where it had to stop.</summary>
    public event Action? OnCarStopped;

    public override void StartMovement()
    {
        base.StartMovement();
        Listen(true);
        if (Pedals.GasDetector.IsPressed)
            SimulateGasPedalClick(); // an eager finger has been there since the pedals came
        else
            Pedals.GasDetector.TakeFingersThatAreThere(alsoAtRest: true); // or even before
    }

    public override void StopMovement()
    {
        base.StopMovement();
        Listen(false);
    }

    // What is hit flies off; a car doesn't stop for that.
    public override void PauseMovementX()
    {
    }

    public override void ContinueMovementX()
    {
    }

    public void StopAtPosition(float x)
    {
        (targetSpeed, stopX) = (0, x);
        Listen(false);
        Pedals.ShowGasPressed(false);
        Pedals.ShowBrakePressed(true);
    }

    /// <summary>So far from here.</summary>
    public void StopOverDistance(float distance) => StopAtPosition(Node.WorldPosition.X + distance);

    /// <summary>As if a finger came down on the gas.</summary>
    public void SimulateGasPedalClick()
    {
        (targetSpeed, convergenceRate) = (MovementSpeed, FastConvergence);
        Pedals.ShowGasPressed(true);
        OnCarMoving?.Invoke();
    }

    /// <summary>The way is free again.</summary>
    public void SituationEnded()
    {
        stopX = null;
        Listen(true);
        Pedals.SpringGasUp();
        untilHeldFingerCounts = HeldFingerCountsAfter;
    }

    public override void OfferTouches(List<RobotTouch> touches)
    {
        if (!listens)
            return;
        var gas = Session.MainCamera!.WorldToScreen(Pedals.GasDetector.Middle);
        touches.Add(RobotTouch.Trace([.. Enumerable.Repeat(gas, 60)], "gas"));
    }

    protected override void OnStep()
    {
        if (stopX is { } line)
        {
            BrakeTo(line);
            return;
        }
        if (untilHeldFingerCounts > 0 && (untilHeldFingerCounts -= Time.Delta) <= 0 && listens && Pedals.GasDetector.IsPressed)
            SimulateGasPedalClick();
        Speed += (targetSpeed - Speed) * convergenceRate;
        Node.WorldPosition += new Vector3(Speed * Time.Delta, 0, 0);
    }

    private void BrakeTo(float line)
    {
        var way = line - Node.WorldPosition.X;
        if (way > 0.01f)
            Speed = MathF.Max(Speed - Time.Delta * Speed * Speed / (2 * way), MathF.Min(MathF.Min(Speed + Acceleration * Time.Delta, ApproachSpeed), way * 4));
        if (way > 0.01f && way > Speed * Time.Delta)
        {
            Node.WorldPosition += new Vector3(Speed * Time.Delta, 0, 0);
            return;
        }
        Node.WorldPosition = Node.WorldPosition with { X = MathF.Max(line, Node.WorldPosition.X) };
        (Speed, stopX) = (0, null);
        Pedals.ShowBrakePressed(false);
        OnCarStopped?.Invoke();
    }

    private void Listen(bool listen)
    {
        if (listens == listen)
            return;
        listens = listen;
        if (listen)
        {
            Pedals.GasDetector.OnTouchDown += PressGas;
            Pedals.GasDetector.OnTouchUp += ReleaseGas;
            Pedals.BrakeDetector.OnTouchDown += PressBrake;
            Pedals.BrakeDetector.OnTouchUp += ReleaseBrake;
        }
        else
        {
            Pedals.GasDetector.OnTouchDown -= PressGas;
            Pedals.GasDetector.OnTouchUp -= ReleaseGas;
            Pedals.BrakeDetector.OnTouchDown -= PressBrake;
            Pedals.BrakeDetector.OnTouchUp -= ReleaseBrake;
        }
    }

    private void PressGas(int touchId, Vector2 place) => SimulateGasPedalClick();

    private void ReleaseGas(int touchId, Vector2 place)
    {
        (targetSpeed, convergenceRate) = (0, SlowConvergence);
        Pedals.ShowGasPressed(false);
    }

    private void PressBrake(int touchId, Vector2 place)
    {
        (targetSpeed, convergenceRate) = (0, FastConvergence);
        Pedals.ShowBrakePressed(true);
    }

    private void ReleaseBrake(int touchId, Vector2 place)
    {
        convergenceRate = SlowConvergence;
        Pedals.ShowBrakePressed(false);
    }
}
