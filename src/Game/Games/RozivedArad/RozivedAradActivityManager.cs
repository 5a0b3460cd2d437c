using Wumbles.Analytics;
using Wumbles.Engine.Testing;

namespace Activities.RozivedArad;

/// <summary>One letter after the other, for as long as a child likes. The wheel leads to any other at any time.</summary>
public sealed class RozivedAradActivityManager : BaseActivityController<RozivedAradActivityData>, IOffersTouches, IReachesEnd
{
    private const string DropOffPressedMenu = "Pressed Menu";
    private const int EnoughForRobots = 2;

    private RozivedAradLevelData currentLevel = null!;
    private IdleHint hint = null!;
    private RozivedAradEggBase? shownEgg;
    private bool isNextLevelDue;
    private bool wasGreetingEnded;
    private int completedLettersPerEntry;

    public required RozivedAradGameplayController GameplayController { get; init; }

    public required RozivedAradScrollMenuPanelController ScrollMenuPanel { get; init; }

    public required MenuDrivenActivityProgressSaver ProgressSaver { get; init; }

    public required RozivedAradUI UIController { get; init; }

    /// <summary>Such as "A".</summary>
    public string CurrentLetter => currentLevel.Name;

    /// <summary>It goes on for ever. Who plays it only to see whether it works has seen enough after a few.</summary>
    bool IReachesEnd.HasEnded => completedLettersPerEntry >= EnoughForRobots;

    private RozivedAradEggController Eggs => GameplayController.EggController;

    protected override void Initialize()
    {
        base.Initialize();
        if (CurrentDifficultyData == null)
            return;
        ProgressSaver.SetData(ActivityData!.ActivityName.ToString(), [.. RozivedAradLevelDataset.Levels.Select(level => level.Name)]);
        currentLevel = RozivedAradLevelDataset.GetLevelData(ProgressSaver.GetLastOpenedCollection());
        UIController.Initialize(ShowSelectionMenuPanel);
        ScrollMenuPanel.Init(AfterSelectingCollectionFromMenu, AfterHidingSelectionMenuPanel);
        GameplayController.Init(CompleteLevel);
        GameplayController.OnEggClicked += HandleEggClicked;
        hint = Node.Add(new IdleHint { Show = ShowEgg, Remind = Remind });
    }

    protected override void ContinueInitializationNextFrame()
    {
        base.ContinueInitializationNextFrame();
        StartLevel(currentLevel, delayStart: true);
        NarrationRequests.AnnounceActivity();
    }

    protected override void TryPlayBackgroundMusic() =>
        AudioController.TryPlayBackgroundAndAdditionalMusic(ActivityData!.IntroAudioClip, AudioData.BackgroundMusic, ActivityData.RainbowModeLoopingAudioClip, additionalVolume: 0);

    protected override void EndVisit()
    {
        TrackCurrentLevelStats(levelCompleted: false);
        AnalyticsTracker.RozivedAradTrackSelectionPressCount(UIController.SelectionClickCount);
        AnalyticsTracker.RozivedAradTrackLetterCompletionPerEntry(completedLettersPerEntry);
        base.EndVisit();
    }

    public void OfferTouches(List<RobotTouch> touches)
    {
        if (!IsInitialized)
            return;
        if (ScrollMenuPanel.IsOpen)
            touches.Add(RobotTouch.Tap(ScrollMenuPanel.ClosePanelButton.Node));
        else
            touches.AddRange(EggsInReach().Select(egg => RobotTouch.Tap(egg.Body.Holder)));
    }

    private void StartLevel(RozivedAradLevelData level, bool delayStart = false)
    {
        currentLevel = level;
        isNextLevelDue = false;
        TrackDropOffPoint($"Started '{CurrentLetter}'");
        ProgressSaver.SaveCollectionOpening(CurrentLetter);
        GameplayController.StartLevel(level, ProgressSaver.IsCollectionCompleted(CurrentLetter), delayStart);
        UpdateProgress(0);
    }

    private void CompleteLevel()
    {
        completedLettersPerEntry++;
        ProgressSaver.SaveCollectionCompletion(CurrentLetter);
        TrackCurrentLevelStats(levelCompleted: true);
        isNextLevelDue = true;
        if (!ScrollMenuPanel.IsOpen) // nothing new begins behind the child's back
            StartNextLevel();
    }

    private void StartNextLevel() => StartLevel(RozivedAradLevelDataset.GetLevelData(ProgressSaver.GetNextItemName(CurrentLetter)));

    private void HandleEggClicked()
    {
        hint.NoteProgress();
        UpdateProgress(Eggs.Progress);
        if (wasGreetingEnded)
            return;
        // The greeting would swallow what the first eggs say.
        wasGreetingEnded = true;
        NarrationRequests.StopCurrentNarration();
    }

    private void TrackCurrentLevelStats(bool levelCompleted)
    {
        var game = GameplayController;
        AnalyticsTracker.RozivedAradTrackEggClickCount(CurrentLetter, game.LetterEggsClicked, game.EmptyEggsClicked, game.RainbowEggsClicked);
        AnalyticsTracker.RozivedAradTrackLetterCompletionCount(CurrentLetter, levelCompleted, game.AllEggsClicked);
    }

    private void ShowSelectionMenuPanel()
    {
        TrackDropOffPoint(DropOffPressedMenu);
        GameplayController.PauseGameplay();
        hint.IsEnabled = false;
        ScrollMenuPanel.ShowPanel(CurrentLetter);
    }

    private void AfterSelectingCollectionFromMenu(string selectedLetter)
    {
        if (selectedLetter != CurrentLetter)
            StartLevel(RozivedAradLevelDataset.GetLevelData(selectedLetter));
        AfterHidingSelectionMenuPanel();
    }

    private void AfterHidingSelectionMenuPanel()
    {
        UIController.SetSelectionButtonVisibility(true);
        hint.IsEnabled = true;
        GameplayController.ResumeGameplay();
        if (isNextLevelDue)
            StartNextLevel();
    }

    private IHintHandController? ShowEgg()
    {
        var wholeInView = Session.MainCamera!.View.Grow(-1.5f);
        shownEgg = EggsInReach().Where(egg => egg is not RozivedAradSmallEgg { IsEmptyEgg: true } && wholeInView.Contains(egg.HitPoint.XY())).MaxBy(egg => egg.HitPoint.X);
        return shownEgg == null ? null : HintHandManager.HintTap(shownEgg.Body.Holder, times: 3);
    }

    private void Remind() =>
        NarrationRequests.RequestNarration(BaseNarratorData.Line(ActivityName.RozivedArad, shownEgg is RozivedAradBossEgg ? "EggReminder" : "Reminder"));

    private IEnumerable<RozivedAradEggBase> EggsInReach()
    {
        var view = Session.MainCamera!.View;
        if (Eggs.BossEgg is { CanBeClicked: true, IsActiveAndEnabled: true } boss && view.Contains(boss.HitPoint.XY()))
            return [boss];
        return Eggs.EggSpawner.ActiveEggs.Where(egg => egg.CanBeClicked && view.Contains(egg.HitPoint.XY()));
    }
}
