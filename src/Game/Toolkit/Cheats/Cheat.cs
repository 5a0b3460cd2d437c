/*
 * Models one developers' button as either an action or a switch, told apart by CurrentState. With
 * None, Activate runs the click callbacks; with Off or On it flips the state and passes the new
 * value to the toggle callbacks.
 */
namespace Utility;

public enum CheatState
{
    /// <summary>An action, not a switch.</summary>
    None = 0,
    Off = 1,
    On = 2,
}

/// <summary>A button of the developers' menu: it does something, or switches something on and off.</summary>
public sealed class Cheat
{
    private readonly string name;

    public Cheat(string name, Action onButtonClick)
    {
        this.name = name;
        OnButtonClick = onButtonClick;
    }

    /// <summary>
    /// Expects Off or On: with None, Activate would take the click path and not call onCheatToggle.
    /// </summary>
    public Cheat(string name, Action<bool> onCheatToggle, CheatState initState)
    {
        this.name = name;
        OnCheatToggle = onCheatToggle;
        CurrentState = initState;
    }

    private event Action? OnButtonClick;

    private event Action<bool>? OnCheatToggle;

    public CheatState CurrentState { get; private set; }

    /// <summary>
    /// A switch called "Music" that is on reads "Music [On]". The text changes with the state, so
    /// it is no stable key.
    /// </summary>
    public string Name => CurrentState == CheatState.None ? name : $"{name} [{CurrentState}]";

    public void RegisterClickAction(Action action) => OnButtonClick += action;

    public void RegisterToggleAction(Action<bool> action) => OnCheatToggle += action;

    /// <summary>
    /// The state stays: a cleared switch still flips, and callbacks registered later get the value
    /// of the next flip.
    /// </summary>
    public void ClearCallbacks() => (OnButtonClick, OnCheatToggle) = (null, null);

    public void Activate()
    {
        if (CurrentState == CheatState.None)
        {
            OnButtonClick?.Invoke();
            return;
        }
        CurrentState = CurrentState == CheatState.On ? CheatState.Off : CheatState.On;
        OnCheatToggle?.Invoke(CurrentState == CheatState.On);
    }
}
