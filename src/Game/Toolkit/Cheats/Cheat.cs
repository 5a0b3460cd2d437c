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

    public Cheat(string name, Action onClick)
    {
        this.name = name;
        OnButtonClick = onClick;
    }

    public Cheat(string name, Action<bool> onToggle, bool isOn)
    {
        this.name = name;
        OnCheatToggle = onToggle;
        CurrentState = isOn ? CheatState.On : CheatState.Off;
    }

    public event Action? OnButtonClick;

    public event Action<bool>? OnCheatToggle;

    public CheatState CurrentState { get; private set; }

    public string Name => CurrentState == CheatState.None ? name : $"{name} [{CurrentState}]";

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
