/*
 * Relays the session's screen change to subscribers held in a per-session record, which they can
 * join before a relaying component exists.
 */
namespace Utility;

/// <summary>One notice for everybody that the screen has another shape.</summary>
public sealed class DimensionsChangeListener : Component
{
    private sealed class Listeners
    {
        public Action? Changed;
        public bool IsInitialized;
    }

    public static event Action OnDimensionsChanged
    {
        add => Session.Current.Get<Listeners>().Changed += value;
        remove => Session.Current.Get<Listeners>().Changed -= value;
    }

    protected override void OnCreated()
    {
        var listeners = Session.Get<Listeners>();
        // A second relay would tell every subscriber twice, so a later component goes before it
        // hooks on to the session.
        if (listeners.IsInitialized)
        {
            Destroy();
            return;
        }
        listeners.IsInitialized = true;
        Node.KeepAcrossScenes();
        Session.ScreenChanged += Notify;
    }

    protected override void OnDestroyed() => Session.ScreenChanged -= Notify;

    private void Notify()
    {
        // While this component is switched off, a change is dropped, not kept for later.
        if (IsActiveAndEnabled)
            Session.Get<Listeners>().Changed?.Invoke();
    }
}
