/*
 * Runs the main menu from its creation to the start of an activity. OnCreated gives TopUI the two
 * callbacks that drive the rest: HandleEnteringTab swaps the visible tab, and HandleCardClicked
 * locks it and loads the chosen activity. OnStarted opens the first tab, or that of the last
 * played branch, after a short delay. PersistentActivityData carries what was played into the
 * menu, where it leads to one celebration and is then cleared.
 */
using MVC_PortraitNavigation.ParentalArea.Controllers;
using Utility.UI;
using Wumbles.Analytics;

namespace Wumbles.Shell;

/// <summary>The menu: opens tabs, brings the child back to the card just played, and starts what it chooses.</summary>
public sealed class MainMenuManager : Component
{
    private const float AmbienceVolume = 0.4f;

    /// <summary>
    /// Set together with isLoadInProgress, so it is not null where the error message reads it.
    /// </summary>
    private BaseActivityData? currentLoadingActivityData;
    /// <summary>
    /// Goes to true at the first load and is not set back here: one manager starts one activity.
    /// </summary>
    private bool isLoadInProgress;
    /// <summary>
    /// The pending celebration, kept so that a newer one can cancel it.
    /// </summary>
    private Guid delayedHighlightActionGuid;

    public required TopUIController TopUI { get; init; }

    public required EnvironmentController Environment { get; init; }

    /// <summary>Nothing drifts behind it.</summary>
    public ParentalAreaManager? ParentalAreaManager { get; init; }

    public SoundClip? BackgroundMusic { get; init; }

    public SoundClip? AmbienceSound { get; init; }

    public MainMenuTabBase? ActiveTab { get; set; }

    protected override void OnCreated()
    {
        HandleScreenOrientationChange();
        // Must come before EnterMenu, whose opened tab is reported through these callbacks.
        TopUI.Initialize(HandleEnteringTab, HandleCardClicked);
        FrameRateManager.SetAdaptiveFrameRate();
        LoadingScreen.TryHideLoadingScreen();
        AudioController.TryPlayBackgroundMusic(BackgroundMusic, false, 1);
        AudioController.TryPlayBackgroundAdditionalMusic(AmbienceSound, false, AmbienceVolume);
        Log.Info(FormattableString.Invariant($"Total time taken since app launch: {Session.Clock.Real - InitialSceneLoader.InitStartTime:00.00} seconds"));
    }

    protected override void OnEnabled()
    {
        if (ParentalAreaManager == null)
            return;
        ParentalAreaManager.OnOpen += Environment.PauseBackgroundParticles;
        ParentalAreaManager.OnClose += Environment.PlayBackgroundParticles;
    }

    /// <summary>
    /// Mirrors OnEnabled, so that switching the component off and on doesn't leave the handlers
    /// attached twice.
    /// </summary>
    protected override void OnDisabled()
    {
        if (ParentalAreaManager == null)
            return;
        ParentalAreaManager.OnOpen -= Environment.PauseBackgroundParticles;
        ParentalAreaManager.OnClose -= Environment.PlayBackgroundParticles;
    }

    protected override void OnStarted()
    {
        AnalyticsTracker.TrackFirstVisitToMainMenu();
        DelayedActionsManager.DelayedCall(EnterMenu, 2);
    }

    private static void HandleScreenOrientationChange()
    {
        // Only a screen still in portrait is turned by force; the delayed call then lets it rotate
        // freely between the landscapes again.
        if (!ScreenOrientationHelper.PortraitMode)
            return;
        ScreenOrientationHelper.SetAutoLandscape();
        ScreenOrientationHelper.ForceLandscapeLeft();
        DelayedActionsManager.DelayedCall(ScreenOrientationHelper.SetAutoLandscape, 5);
    }

    private void EnterMenu()
    {
        ScreenOrientationHelper.SetAutoLandscape();
        if (PersistentActivityData.LastPlayedBranchName == BranchName.Undefined)
            TopUI.OpenFirstTab();
        else
            TopUI.OpenTabByBranch(PersistentActivityData.LastPlayedBranchName);
    }

    private void HandleEnteringTab(MainMenuTabBase tab)
    {
        // The open tab was chosen again: it is only entered anew, without a change of colour or a
        // celebration.
        if (tab == ActiveTab)
        {
            tab.EnterTab(null);
            return;
        }
        if (ActiveTab != null)
            ActiveTab.Node.Active = false;
        ActiveTab = tab;
        // The tab is made active before EnterTab is called on it.
        tab.Node.Active = true;
        Environment.ChangeBackgroundColor(tab.TabColor);
        // Celebrates only if something was played, it belongs to this tab's branch and one of the
        // tab's rows has its card. Otherwise the data stays for a tab that fits.
        if (PersistentActivityData.LastPlayedActivityName != ActivityName.None
            && PersistentActivityData.LastPlayedBranchName == tab.BranchName
            && tab.MenuRows.Find(row => row.ContainsActivityCard(PersistentActivityData.LastPlayedActivityName)) is { } row)
            ScrollToLastPlayedActivity(tab, row);
        else
            tab.EnterTab(null);
    }

    private void ScrollToLastPlayedActivity(MainMenuTabBase tab, MainMenuRow row)
    {
        // Copied because the data is cleared below, long before the delayed call reads the name.
        var activity = PersistentActivityData.LastPlayedActivityName;
        tab.EnterTab(row);
        DelayedActionsManager.TryCancelCall(delayedHighlightActionGuid);
        delayedHighlightActionGuid = DelayedActionsManager.DelayedCall(() =>
        {
            // The row may be gone by the time the call comes.
            if (row.Exists())
                row.HighlightActivityCompletedCard(activity);
        }, 5);
        // Cleared at once, so that coming back to this tab later doesn't celebrate the same card
        // again.
        PersistentActivityData.ClearLastPlayedActivityData();
    }

    private void HandleCardClicked(ActivityCard card)
    {
        // Locked before loading, so that further taps in the tab don't choose a second card.
        ActiveTab?.DisableInteractivityInTab();
        LoadActivity(card);
    }

    private void LoadActivity(ActivityCard card)
    {
        var data = card.ActivityData;
        // A second request is logged and dropped; the first goes on.
        if (isLoadInProgress)
        {
            Log.Error($"Trying to load activity '{data.DisplayName}' while loading is in progress: {currentLoadingActivityData!.DisplayName} ");
            return;
        }
        isLoadInProgress = true;
        currentLoadingActivityData = data;
        Log.Info($"Loading activity: {data.DisplayName}");
        var branch = ActiveTab?.BranchName ?? BranchName.Undefined;
        AnalyticsTracker.TrackFirstVisitToMiniGame(branch.ToString(), data.DisplayName);
        AnalyticsTracker.TrackActivityOpened(branch, data.SkillsCategory, data.ActivityName);
        ActivityEntrance.Open(data, branch, data.LoadingIcon);
    }
}
