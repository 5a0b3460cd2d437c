namespace Utility;

/// <summary>Tells when its object appears and disappears.</summary>
public sealed class EventTrigger : Component
{
    public event Action? EnabledEvent;

    public event Action? DisabledEvent;

    protected override void OnEnabled() => EnabledEvent?.Invoke();

    protected override void OnDisabled() => DisabledEvent?.Invoke();
}
