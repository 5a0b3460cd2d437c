namespace Zudadezadar;

/// <summary>What something does for a while. A <see cref="StateMachine"/> enters and leaves it.</summary>
public abstract class StateBase : Component
{
    private bool isWorking;

    public event Action? OnStateStarted;

    public event Action? OnStateEnded;

    public virtual bool CanEnter() => true;

    /// <summary>It is busy. One that isn't may still be the current one.</summary>
    public virtual bool IsStateWorking() => isWorking;

    public virtual void OnEnter()
    {
        isWorking = true;
        OnStateStarted?.Invoke();
    }

    public virtual void OnExit()
    {
        isWorking = false;
        OnStateEnded?.Invoke();
    }
}
