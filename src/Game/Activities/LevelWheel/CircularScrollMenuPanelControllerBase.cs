/*
 * Opens and closes a wheel of entries and reports how it was left. Init comes first: it keeps the
 * two callbacks and gives the wheel a handler for choices. ShowPanel and HidePanel then switch the
 * panel and the wheel together, and both a chosen entry and the close button end in HidePanel.
 */
namespace Activities;

/// <summary>The panel that holds a wheel. Choosing an entry closes it, and so does its button.</summary>
public abstract class CircularScrollMenuPanelControllerBase<TScrollMenuController> : Component
    where TScrollMenuController : IScrollMenuController
{
    private Action<string>? onItemClick;
    private Action? onClosePanelClick;

    public required TScrollMenuController ScrollController { get; init; }

    /// <summary>Shown and hidden.</summary>
    public required Node Panel { get; init; }

    public required AnimatableButton ClosePanelButton { get; init; }

    public bool IsOpen => Panel.Active;

    public void Init(Action<string> onItemClick, Action? onClosePanelClick = null)
    {
        (this.onItemClick, this.onClosePanelClick) = (onItemClick, onClosePanelClick);
        ScrollController.Init(NotifySelectionItemClick);
    }

    public void ShowPanel(string itemNameToCenter)
    {
        Session.Input.IgnoreSecondTap();
        Panel.Active = true;
        ScrollController.ShowItems(itemNameToCenter);
    }

    public void HidePanel()
    {
        Session.Input.IgnoreSecondTap();
        // The wheel puts its entries away while the panel is still active, the reverse of the
        // order in ShowPanel.
        ScrollController.HideItems();
        Panel.Active = false;
    }

    public void ClosePanelByX()
    {
        // Runs while IsOpen is still true, and the panel is hidden afterwards whatever the
        // callback does.
        onClosePanelClick?.Invoke();
        HidePanel();
    }

    public string GetNextScrollItemName(string name) => ScrollController.GetNextItemName(name);

    public string GetPreviousScrollItemName(string name) => ScrollController.GetPreviousItemName(name);

    protected override void OnEnabled() => ClosePanelButton.AddTriggerAction(ClosePanelByX);

    protected override void OnDisabled() => ClosePanelButton.RemoveTriggerAction(ClosePanelByX);

    private void NotifySelectionItemClick(string name)
    {
        // Hidden first, so a callback that calls ShowPanel again leaves the panel open.
        HidePanel();
        onItemClick?.Invoke(name);
    }
}
