/*
 * Flips between two states on a click and shows or hides a mark to match. Clicks and code both go
 * through IsOn, so both raise Changed on a real change; IsInteractable holds back clicks only.
 */
namespace Wumbles.Engine;

/// <summary>A switch with two states.</summary>
public sealed class Toggle : Component, IClickHandler
{
    private bool isOn;

    /// <summary>Shown while it is on.</summary>
    public Node? Mark { get; init; }

    public bool IsInteractable { get; set; } = true;

    public event Action<bool>? Changed;

    public bool IsOn
    {
        get => isOn;
        set
        {
            if (isOn == value)
                return;
            isOn = value;
            ShowMark();
            Changed?.Invoke(value);
        }
    }

    public void OnClicked(PointerEvent pointer)
    {
        if (IsInteractable)
            IsOn = !IsOn;
    }

    /// <summary>
    /// Brings the mark in line with the starting state, even if IsOn was never set.
    /// </summary>
    protected internal override void OnCreated() => ShowMark();

    private void ShowMark()
    {
        if (Mark != null)
            Mark.Active = isOn;
    }
}
