namespace Utility;

/// <summary>The least that can be clicked: one action, no feedback.</summary>
public sealed class ColliderClickChecker : Component, IClickHandler
{
    public Action? ActionOnClick { get; set; }

    public void SetAction(Action? action) => ActionOnClick = action;

    public void OnClicked(PointerEvent pointer) => ActionOnClick?.Invoke();
}
