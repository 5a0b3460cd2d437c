/*
 * Switches the menu between its tabs and keeps the top bar in step with the open one. Clicks on
 * tab buttons, guide buttons and calls from outside all end in SwitchTab, which either scrolls the
 * open tab to its top or lets Open make the new one current. Open hands the tab's scroll view to
 * TopPanelHider and raises OnTabEntered; only then are the bar's colour and the buttons brought up
 * to date from selectedTab. Initialize should come before the first switch, so that its listener
 * hears of that tab.
 */
namespace Wumbles.Shell;

/// <summary>A button of the top bar and what it opens.</summary>
public readonly record struct LinkedTabs(ButtonTab? ButtonTab, MainMenuTabBase? MainMenuTab);

/// <summary>The top bar: one button for each tab of the menu.</summary>
public sealed class TopUIController : Component, IUsesPictures
{
    private LinkedTabs selectedTab;
    private ColorShift? colorShift;

    public required IReadOnlyList<LinkedTabs> Tabs { get; init; }

    public required TopPanelHider TopPanelHider { get; init; }

    public required UiImage PanelBackground { get; init; }

    /// <summary>Promises more at the end of the open tab's rows.</summary>
    public required Node ComingSoonCard { get; init; }

    public required UiImage ComingSoonImage { get; init; }

    public required Sprite ComingSoonSpriteLumiva { get; init; }

    public required Sprite ComingSoonSpriteProfessions { get; init; }

    public event Action<MainMenuTabBase>? OnTabEntered;

    public void ListPictures(PictureNeeds needs)
    {
        needs.Add(ComingSoonSpriteLumiva);
        needs.Add(ComingSoonSpriteProfessions);
    }

    public void Initialize(Action<MainMenuTabBase> onTabEntered, Action<ActivityCard> onCardClicked)
    {
        OnTabEntered += onTabEntered;
        InitializeTabs(onCardClicked);
    }

    public void InitializeTabs(Action<ActivityCard> onCardClicked)
    {
        foreach (var tab in Tabs)
            tab.MainMenuTab!.Initialize(onCardClicked);
    }

    public void OpenTabByBranch(BranchName branch)
    {
        // A branch without a button leaves the open tab as it is.
        if (FindButton(branch) is { } button)
            SwitchTab(button);
    }

    public void OpenFirstTab()
    {
        if (Tabs.Count > 0)
            SwitchTab(Tabs[0].ButtonTab);
    }

    /// <summary>Opens a tab; one that is open already goes back to its top.</summary>
    public void SwitchTab(ButtonTab? button)
    {
        // An unknown or null button gives an empty pair whose tab is null. Nothing is opened then,
        // and the lines at the end only repaint the bar for the tab that was open.
        var tab = Tabs.FirstOrDefault(tab => tab.ButtonTab == button);
        if (tab.MainMenuTab != null && tab == selectedTab)
        {
            tab.MainMenuTab.ScrollTo(1);
            return;
        }
        if (tab.MainMenuTab != null)
            Open(tab);
        // Before any tab is open there is no colour to take, so the panel is sent to the one it
        // already has.
        ChangePanelColor(selectedTab.MainMenuTab?.TopPanelColor ?? PanelBackground.Color);
        HighlightActiveButton();
    }

    private void Open(LinkedTabs linked)
    {
        selectedTab = linked;
        var tab = linked.MainMenuTab!;
        TopPanelHider.ShowTopPanel(); // switched off while it hides the bar, it would never bring it back
        TopPanelHider.IsEnabled = tab.TopPanelHiderEnabled;
        TopPanelHider.AssignedScrollRect = tab.ScrollRect;
        if (tab.BranchName == BranchName.Lumiva)
            PromiseMore(tab, ComingSoonSpriteLumiva);
        else if (tab.BranchName == BranchName.Zudadezadar)
            PromiseMore(tab, ComingSoonSpriteProfessions);
        OnTabEntered?.Invoke(tab);
    }

    private void PromiseMore(MainMenuTabBase tab, Sprite picture)
    {
        // There is one card for the whole menu: it moves into the list of the tab being opened and
        // takes that branch's picture. Other branches don't touch it, so it stays in the list
        // where it last was.
        ComingSoonImage.Sprite = picture;
        ComingSoonCard.Active = true;
        if (tab.ScrollRect.Content is { } list)
            ComingSoonCard.SetParent(list, keepWorld: false);
    }

    public void ChangePanelColor(Color color) => (colorShift ??= new(PanelBackground)).To(color);

    public void HighlightActiveButton()
    {
        foreach (var tab in Tabs)
        {
            tab.ButtonTab!.Dim();
            if (tab == selectedTab)
                tab.ButtonTab.Highlight();
        }
    }

    protected override void OnEnabled()
    {
        // This event belongs to the class, not to one button, so it would hold on to this
        // controller and keep calling it if OnDisabled didn't unsubscribe.
        GuideToCategoryButton.OnGuideButtonClick += HandleGuideClick;
        foreach (var tab in Tabs)
            tab.ButtonTab!.OnButtonTabClick += HandleTabClick;
    }

    protected override void OnDisabled()
    {
        GuideToCategoryButton.OnGuideButtonClick -= HandleGuideClick;
        foreach (var tab in Tabs)
            tab.ButtonTab!.OnButtonTabClick -= HandleTabClick;
    }

    private void HandleTabClick(ButtonTab button)
    {
        var tab = Tabs.First(tab => tab.ButtonTab == button).MainMenuTab!;
        // A child who found the tab alone needs no guide to it. This comes before the switch, so
        // listeners of OnTabEntered already see the suggestion gone.
        GuideToCategoryButton.SetSuggestionUnavailableForBranch(tab.BranchName);
        SwitchTab(button);
    }

    private void HandleGuideClick(GuideToCategoryButton guide)
    {
        Session.Input.IgnoreSecondTap();
        guide.IsSuggestionAvailable = false;
        SwitchTab(FindButton(guide.TargetBranchName));
    }

    private ButtonTab? FindButton(BranchName branch) => Tabs.FirstOrDefault(tab => tab.MainMenuTab!.BranchName == branch).ButtonTab;
}
