/*
 * Runs the visit as a chain of letters and ties the gameplay to menu, saved progress, hints,
 * narration and statistics. Initialize wires the events, and the first letter starts a frame
 * later. A hatched big egg leads to WinLetter, which saves, and the end of the stage to
 * CompleteLevel, which starts the next letter or, with the menu open, leaves that to its closing.
 * CurrentLetter, isLetterWon and isNextLevelDue carry this state and are set anew in StartLevel.
 * The hint and the robots' touches both choose from EggsInReach.
 */
using Wumbles.Analytics;
using Wumbles.Engine.Testing;

namespace Activities.RozivedArad;

/// <summary>One letter after the other, for as long as a child likes. The wheel leads to any other at any time.</summary>
public sealed class RozivedAradActivityManager : BaseActivityController<RozivedAradActivityData>, IOffersTouches, IReachesEnd
{
    private const string DropOffPressedMenu = "Pressed Menu";
    /// <summary>
    /// HasEnded turns true only in the letter after the second win, since it also asks for
    /// isLetterWon to be false.
    /// </summary>
    private const int EnoughForRobots = 2;
    private const float WayForHand = 3;
    private const float LowestForHand = -1.2f; // further down it lies, and more of it is in the way
    private const float RightmostForLyingHand = 4; // else it comes from the left, across the letter
    private const float LastForHand = -0.7f; // from there on eggs leave
    /// <summary>
    /// Added to LastForHand, so a small egg must be right of 1.3 to be chosen, though its hand
    /// stays until it passes -0.7.
    /// </summary>
    private const float OneTap = 2; // their way meanwhile
    private const float NextEgg = 2.8f;

    private RozivedAradNarratorData? narratorData;
    private IdleHint hint = null!;
    private RozivedAradEggBase? shownEgg;
    private IHintHandController? hand;
    /// <summary>
    /// True from the hatching until the next StartLevel; it keeps EndVisit from tracking a won
    /// letter as not completed as well.
    /// </summary>
    private bool isLetterWon;
    /// <summary>
    /// Remembers that the letter is over while the menu is open, so that closing the menu can start
    /// the next one.
    /// </summary>
    private bool isNextLevelDue;
    private int completedLettersPerEntry;

    public required RozivedAradGameplayController GameplayController { get; init; }

    public required RozivedAradScrollMenuPanelController ScrollMenuPanel { get; init; }

    public required MenuDrivenActivityProgressSaver ProgressSaver { get; init; }

    public required RozivedAradUI UIController { get; init; }

    /// <summary>Such as "A".</summary>
    public string CurrentLetter { get; private set; } = "";

    /// <summary>It goes on for ever. Who plays it only to see whether it works has seen enough after a few.</summary>
    bool IReachesEnd.HasEnded => completedLettersPerEntry >= EnoughForRobots && !isLetterWon;

    private RozivedAradEggController Eggs => GameplayController.EggController;

    private string NextLetter => ProgressSaver.GetNextItemName(CurrentLetter)!;

    protected override void Initialize()
    {
        base.Initialize();
        if (CurrentDifficultyData == null)
            return;
        NarratorPlayer.TryConvertNarratorData(out narratorData);
        // Comes before the question for the last opened letter, which is about this collection.
        ProgressSaver.SetData(ActivityData!.ActivityName.ToString(), RozivedAradLevelDataset.CollectionEntryNames);
        CurrentLetter = ProgressSaver.GetLastOpenedCollection();
        UIController.OnSelectionMenuButtonClick += ShowSelectionMenuPanel;
        ScrollMenuPanel.Init(AfterSelectingCollectionFromMenu, AfterHidingSelectionMenuPanel);
        GameplayController.Init(narratorData?.WordLike, CompleteLevel);
        GameplayController.OnEggClicked += HandleEggClicked;
        GameplayController.OnHatched += WinLetter;
        // While no egg suits the hand, the hint is told that something is under way.
        hint = Node.Add(new IdleHint { Show = ShowEgg, IsUnderWay = () => FindEgg() == null, Remind = Remind });
    }

    protected override void ContinueInitializationNextFrame()
    {
        base.ContinueInitializationNextFrame();
        StartLevel(CurrentLetter, delayStart: true);
        NarrationRequests.AnnounceActivity();
    }

    protected override void TryPlayBackgroundMusic() =>
        AudioController.TryPlayBackgroundAndAdditionalMusic(ActivityData!.IntroAudioClip, AudioData.BackgroundMusic, ActivityData.RainbowModeLoopingAudioClip, additionalVolume: 0);

    protected override void EndVisit()
    {
        if (!isLetterWon)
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
            touches.AddRange(EggsInReach().Select(egg => RobotTouch.Tap(egg.Body.EggPartHolder)));
    }

    protected override void OnStep()
    {
        // Only for small eggs: they move on and would leave the hand pointing at one that is about
        // to go, while the big egg may be shown for as long as the hint takes.
        if (hand is { IsAlive: true } && shownEgg is RozivedAradSmallEgg && shownEgg.HitPoint.X < LastForHand)
            hand.StopAndHide();
    }

    private void StartLevel(string? letter, bool delayStart = false)
    {
        var level = RozivedAradLevelDataset.GetLevelData(letter);
        // Taken from the level that was found, not from the argument, which may be null.
        CurrentLetter = level.Letter.ToString();
        // Clearing isNextLevelDue here keeps a letter chosen in the menu from being skipped at
        // once when the menu closes.
        isLetterWon = isNextLevelDue = false;
        hint.Rest(); // the prize had its time
        TrackDropOffPoint($"Started '{CurrentLetter}'");
        ProgressSaver.SaveCollectionOpening(CurrentLetter);
        GameplayController.StartLevel(level, ProgressSaver.IsCollectionCompleted(CurrentLetter), delayStart);
        UpdateProgress(0);
    }

    /// <summary>Not only when the prize has gone: whoever leaves before keeps it, too, and goes on with the next one.</summary>
    private void WinLetter()
    {
        isLetterWon = true;
        completedLettersPerEntry++;
        ProgressSaver.SaveCollectionCompletion(CurrentLetter);
        ProgressSaver.SaveCollectionOpening(NextLetter);
        // Tracked now, as the next StartLevel sets the click counts back to 0.
        TrackCurrentLevelStats(levelCompleted: true);
    }

    private void CompleteLevel()
    {
        isNextLevelDue = true;
        if (!ScrollMenuPanel.IsOpen) // nothing new begins behind the child's back
            StartNextLevel();
    }

    private void StartNextLevel() => StartLevel(NextLetter);

    private void HandleEggClicked()
    {
        hint.NoteProgress();
        UpdateProgress(Eggs.Progress);
        NarrationRequests.StopCurrentNarration(); // greeting and reminder would swallow what the egg says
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
        // The same letter goes on where it was paused, or gives way to the next one if that is
        // already due.
        if (selectedLetter != CurrentLetter)
            StartLevel(selectedLetter);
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
        shownEgg = FindEgg();
        return hand = shownEgg == null ? null : HintHandManager.HintTap(shownEgg is RozivedAradBossEgg ? shownEgg.Body.EggPartHolder : shownEgg.Body.Rim, times: 3);
    }

    /// <summary>The best one for the hand, if one is there by now.</summary>
    private RozivedAradEggBase? FindEgg()
    {
        // Grown by a negative amount, so eggs close to the edge of the view are left out.
        var view = Session.MainCamera!.View.Grow(-1.5f);
        // Small eggs must not be empty and must be right of 1.3; the big one is exempt. Each must
        // also be higher than -1.2 or left of 4: at X 5 and Y -2 an egg is refused, at X 3 and Y
        // -2 it may be taken. Of the rest, one that stands alone wins, then one with time, then
        // the one furthest right.
        return EggsInReach()
            .Where(egg => egg is not RozivedAradSmallEgg small || !small.IsEmptyEgg && egg.HitPoint.X > LastForHand + OneTap)
            .Where(egg => view.Contains(egg.HitPoint.XY()) && egg.HitPoint is { Y: > LowestForHand } or { X: < RightmostForLyingHand })
            .OrderByDescending(IsAlone).ThenByDescending(HasTime).ThenByDescending(egg => egg.HitPoint.X).FirstOrDefault();
    }

    /// <summary>The finger at its rim hides no other letter.</summary>
    private bool IsAlone(RozivedAradEggBase egg) => Eggs.EggSpawner.ActiveEggs.All(other =>
        other == egg || MathF.Abs(other.HitPoint.X - egg.HitPoint.X) > NextEgg || MathF.Abs(other.HitPoint.Y - egg.HitPoint.Y) > NextEgg);

    /// <summary>It stays in view until the hand has shown everything.</summary>
    private static bool HasTime(RozivedAradEggBase egg) => egg.HitPoint is { X: > WayForHand, Y: > LowestForHand };

    /// <summary>
    /// Speaks about the egg ShowEgg chose last; without one, the general reminder is used.
    /// </summary>
    private void Remind() =>
        NarrationRequests.RequestNarration(shownEgg is RozivedAradBossEgg ? narratorData?.EggReminder : narratorData?.Reminder);

    private IEnumerable<RozivedAradEggBase> EggsInReach()
    {
        var view = Session.MainCamera!.View;
        // Once the big egg can be touched in view it is the only choice, whatever small eggs are
        // still about.
        if (Eggs.BossEggController is { CanBeClicked: true, IsActiveAndEnabled: true } boss && view.Contains(boss.HitPoint.XY()))
            return [boss];
        return Eggs.EggSpawner.ActiveEggs.Where(egg => egg.CanBeClicked && view.Contains(egg.HitPoint.XY()));
    }
}
