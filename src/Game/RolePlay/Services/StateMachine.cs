namespace Zudadezadar;

/// <summary>
/// Something that behaves in phases. Each step it looks whether it is time for another state: first at the transitions that lead
/// there from anywhere, then at those of the current state.
/// </summary>
public class StateMachine : Component
{
    private readonly record struct Transition(StateBase To, Func<bool> Condition);

    private readonly List<Transition> anyTransitions = [];
    private readonly Dictionary<StateBase, List<Transition>> transitions = [];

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
        CurrentState?.OnExit();
        CurrentState = state;
        state.OnEnter();
    }

    protected override void OnStep()
    {
        if (!IsStarted)
            return;
        var next = Find(anyTransitions) ?? (transitions.TryGetValue(CurrentState!, out var own) ? Find(own) : null);
        if (next != null)
            SetState(next);
    }

    private static StateBase? Find(List<Transition> transitions)
    {
        foreach (var (to, condition) in transitions)
        {
            if (condition() && to.CanEnter())
                return to;
        }
        return null;
    }
}
