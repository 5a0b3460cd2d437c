namespace MVC_PortraitNavigation.Base;

/// <summary>
/// The key does what a finger on this button would do, if one could reach it. While someone types, Escape only ends that.
/// </summary>
public sealed class PressedByKey : Component
{
    public required Key Key { get; init; }

    protected override void OnEnabled() => Session.Get<Keyboard>().Buttons.Add(this);

    protected override void OnDisabled() => Session.Get<Keyboard>().Buttons.Remove(this);
}
