namespace MVC_PortraitNavigation.Base;

/// <summary>What lies below this object can be used without a mouse: grown-ups expect that of a form.</summary>
public sealed class UsesKeyboard : Component
{
    protected override void OnEnabled() => Session.Get<Keyboard>().Areas.Add(this);

    protected override void OnDisabled() => Session.Get<Keyboard>().Areas.Remove(this);
}
