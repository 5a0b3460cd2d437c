namespace Wumbles.Engine;

/// <summary>A plain button, as tools and forms need it.</summary>
public sealed class UiButton : Component, IClickHandler
{
    public event Action? Clicked;

    public bool IsInteractable { get; set; } = true;

    public void OnClicked(PointerEvent pointer)
    {
        if (IsInteractable)
            Clicked?.Invoke();
    }
}
