namespace Zudadezadar;

/// <summary>
/// Something that behaves in phases. Each step it looks whether it is time for another state: first at the transitions that lead
/// there from anywhere, then at those of the current state.
/// </summary>
public class StateMachine : Component
{
    private static readonly List<Transition> emptyTransitions = [];

    private readonly Dictionary<StateBase, List<Transition>> transitions = [];
    private readonly List<Transition> anyTransitions = [];

    public readonly record struct Transition(StateBase To, Func<bool> Condition);

    public StateBase? CurrentState { get; private set; }

    public bool IsStarted { get; private set; }

    public virtual void StartStateMachine(StateBase firstState)
    {
        SetState(firstState);
        IsStarted = true;
    }

    public virtual void AddTransition(StateBase from, StateBase to, Func<bool> predicate)
    {
        if (!transitions.TryGetValue(from, out var own))
            transitions.Add(from, own = []);
        own.Add(new(to, predicate));
    }

    public virtual void AddAnyTransition(StateBase state, Func<bool> predicate) => anyTransitions.Add(new(state, predicate));

    public virtual void SetState(StateBase state)
    {
        if (state == CurrentState)
        {
            ConsoleLogger.Log($"Can't set state, already active{state}");
            return;
        }
        if (CurrentState != null)
            ExitCurrentState();
        SetCurrentState(state);
    }

    /// <summary>Goes on to the next state if it is time. Its own steps do that once it is started.</summary>
    public void Tick()
    {
        if (TryGetTransition(out var foundTransition))
            SetState(foundTransition.To);
    }

    public bool TryGetTransition(out Transition foundTransition) =>
        TryFind(anyTransitions, out foundTransition) ||
        (CurrentState != null && TryFind(transitions.GetValueOrDefault(CurrentState, emptyTransitions), out foundTransition));

    protected virtual void ExitCurrentState() => CurrentState?.OnExit();

    protected virtual void SetCurrentState(StateBase state)
    {
        CurrentState = state;
        state.OnEnter();
    }

    protected override void OnStep()
    {
        if (IsStarted)
            Tick();
    }

    private static bool TryFind(List<Transition> transitions, out Transition found)
    {
        foreach (var transition in transitions)
        {
            if (transition.Condition() && transition.To.CanEnter())
            {
                found = transition;
                return true;
            }
        }
        found = default;
        return false;
    }
}
