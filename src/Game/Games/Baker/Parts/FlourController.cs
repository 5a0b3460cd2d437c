namespace Zudadezadar.Gameplay.Baker;

/// <summary>What the bag of flour does at the moment.</summary>
public abstract class StateBase
{
    /// <summary>How far the bag is tipped, from 0 to 1.</summary>
    public abstract float GetCurrentStateWeight();

    public virtual void StartState()
    {
    }

    public virtual void EndState()
    {
    }
}

/// <summary>It stands on the table.</summary>
public sealed class FlourIdleState : StateBase
{
    public override float GetCurrentStateWeight() => 0;
}

/// <summary>Flour falls out of it.</summary>
public sealed class FlourRotateState : StateBase
{
    private const float AnimationDuration = 5;

    private readonly AudioPlayerFunctionality sound = "Baker/Flour";

    public required Stream Stream { get; init; }

    public bool IsStateWorking { get; private set; }

    /// <summary>From 0 to 1.</summary>
    public float PercentsDone { get; private set; }

    public override float GetCurrentStateWeight() => 1;

    public override void StartState()
    {
        IsStateWorking = true;
        Stream.Run(true);
        sound.PlayLooped();
    }

    public override void EndState()
    {
        IsStateWorking = false;
        Stream.Run(false);
        sound.Stop();
    }

    /// <summary>For each step.</summary>
    public void Fall(float seconds) => PercentsDone = MathF.Min(1, PercentsDone + seconds / AnimationDuration);
}

/// <summary>It flies over, or back.</summary>
public sealed class FlourTransitionState(FlourController flourController, FlourIdleState idleState, FlourRotateState rotateState) : StateBase
{
    private const float Seconds = 0.2f;

    private readonly TweenHolder crossfade = new();

    /// <summary>What comes next.</summary>
    public StateBase CurrentState { get; private set; } = idleState;

    public override float GetCurrentStateWeight() => flourController.Weight;

    public override void StartState()
    {
        CurrentState = CurrentState == idleState ? rotateState : idleState;
        crossfade.SetTweenToHold(Motion.Value(flourController.Weight, CurrentState.GetCurrentStateWeight(), Seconds, Ease.Linear, flourController.SetWeight, flourController).Play(flourController.ChangeState));
    }

    public override void EndState() => crossfade.StopTween();
}

/// <summary>A bag of flour. A tap tips it over the tin, and the next one stops it.</summary>
public sealed class FlourController : Component
{
    private const float TippedAngle = 100;

    private FlourIdleState idleState = null!;
    private FlourTransitionState transitionState = null!;
    private StateBase? currentState;
    private Vector3 home;

    public required InteractionDetector InteractionDetector { get; init; }

    public required FlourRotateState RotateState { get; init; }

    /// <summary>Where it is while flour falls, seen from its parent.</summary>
    public required Vector3 FallPosition { get; init; }

    /// <summary>How far it is tipped, from 0 to 1.</summary>
    public float Weight { get; private set; }

    /// <summary>It is over the tin, or on its way there.</summary>
    public bool IsOn => currentState is FlourRotateState or FlourTransitionState { CurrentState: FlourRotateState };

    public void ChangeState()
    {
        currentState?.EndState();
        currentState = GetNextState();
        currentState.StartState();
    }

    public void SetWeight(float weight)
    {
        Weight = weight;
        Node.Position = Vector3.Lerp(home, FallPosition, weight);
        Node.Angle = TippedAngle * weight;
    }

    /// <summary>A tap, also while it is on its way.</summary>
    public void Tap()
    {
        if (currentState != transitionState)
        {
            ChangeState();
            return;
        }
        transitionState.EndState();
        transitionState.StartState();
    }

    protected override void OnCreated()
    {
        home = Node.Position;
        idleState = new();
        transitionState = new(this, idleState, RotateState);
        InteractionDetector.OnTouchDown += (_, _) => Tap();
        ChangeState();
    }

    protected override void OnStep()
    {
        if (RotateState.IsStateWorking)
            RotateState.Fall(Time.Delta);
    }

    protected override void OnDisabled() => currentState?.EndState();

    private StateBase GetNextState() =>
        currentState == null ? idleState : currentState == transitionState ? transitionState.CurrentState : transitionState;
}
