namespace Zudadezadar;

/// <summary>What something does for a while. A <see cref="StateMachine"/> enters and leaves it.</summary>
public abstract class StateBase : Component
{
    public event Action? OnStateStarted;

    public event Action? OnStateEnded;

    protected bool IsWorking { get; set; }

    public virtual bool CanEnter() => true;

    /// <summary>It is busy. One that isn't may still be the current one.</summary>
    public virtual bool IsStateWorking() => IsWorking;

    public virtual void OnEnter()
    {
        IsWorking = true;
        OnStateStarted?.Invoke();
    }

    public virtual void OnExit()
    {
        IsWorking = false;
        OnStateEnded?.Invoke();
    }
}
