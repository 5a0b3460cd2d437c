/*
 * Runs a visit to the writing game, from the collection opened last to the counts reported at the
 * end. ShowCollection makes a collection the current one and has its background brought in; the
 * background calls StartCollection, which starts the tracing; the finished tracing calls
 * StartNextCollectionShowSequence, which saves, celebrates and comes back to ShowCollection with
 * the next. Arrows and menu enter the same circle from outside and must first stop a celebration
 * under way. The fields current, completion and hint carry the state between these steps.
 */
using Wumbles.Analytics;
using Wumbles.Engine.Testing;

namespace Activities.Tracing;

/// <summary>
/// One letter or number after the other, for as long as a child likes: each is traced, rewarded and followed by the next
/// one that was never finished. Arrows and the collection lead to any other at any time.
/// </summary>
public sealed class TracingActivityManager : BaseActivityController<TracingActivityData>, IOffersTouches, IReachesEnd
{
    private const string AnalyticsDropOffPressedNext = "Pressed Next";
    private const string AnalyticsDropOffPressedPrevious = "Pressed Previous";
    private const string AnalyticsDropOffPressedMenu = "Pressed Menu";
    /// <summary>
    /// Covers the dance and the sound of a number. The last LeaveSeconds are taken out of it for
    /// the way off, so it must stay longer than they are.
    /// </summary>
    private const float NumberActivationDuration = 3.5f;
    private const float NumberCompletionDelay = 0.25f;
    private const float LeaveSeconds = 0.35f; // for who has danced
    private const float AfterSentenceDelay = 0.1f;
    private const float LetterNarrationDelay = 0.45f;
    private const float NumberNarrationDelay = 0.6f;
    private const float LateTapSeconds = 0.5f;
    /// <summary>
    /// Counts the steps between points, so a hint has 61 of them.
    /// </summary>
    private const int HintPoints = 60;
    private const float FirstHintSeconds = 2;
    private const int EnoughForRobots = 2;

    /// <summary>
    /// Null until the first ShowCollection. Everything that asks for CurrentCollectionName or
    /// NextCollection needs it set.
    /// </summary>
    private TracingCollectionGenericData current = null!;
    private IdleHint hint = null!;
    /// <summary>
    /// Set from the last stroke until the next collection is shown or another is chosen. While it
    /// is set, closing the menu leaves the idle hint off.
    /// </summary>
    private Routine? completion; // of what was just finished
    /// <summary>
    /// Negative infinity lets the very first tap on an arrow count, as no time lies before it.
    /// </summary>
    private double movedOnAt = double.NegativeInfinity; // by itself
    private int collectionsCompletedCount;

    public required TracingController TracingController { get; init; }

    public required TracingScrollMenuPanelController ScrollMenuPanel { get; init; }

    public required TracingBackgroundController BackgroundController { get; init; }

    public required MenuDrivenActivityProgressSaver ProgressSaver { get; init; }

    public required TracingUI UIController { get; init; }

    /// <summary>None where letters are traced.</summary>
    public required TracingNumberWorldSpineController? NumberSpineController { get; init; }

    /// <summary>None where numbers are traced.</summary>
    public required TracingLetterAmbienceSoundController? ActivityLetterSoundController { get; init; }

    /// <inheritdoc cref="NumberSpineController"/>
    public required TracingNumberSoundController? ActivityNumberSoundController { get; init; }

    /// <summary>The letter or number on the screen.</summary>
    public string CurrentCollectionName => current.CollectionName;

    /// <summary>
    /// Asked anew at each use, from the current name and the saved progress. Its answer can
    /// therefore change once a completion is saved.
    /// </summary>
    private TracingCollectionGenericData NextCollection => TracingController.GetSplineCollection(ProgressSaver.GetNextItemName(CurrentCollectionName));

    /// <summary>It goes on for ever. Who plays it only to see whether it works has seen enough after a few.</summary>
    bool IReachesEnd.HasEnded => collectionsCompletedCount >= EnoughForRobots;

    private TracingNarratorData? NarratorData => ActivityData!.AudioData.NarratorData as TracingNarratorData;

    private IReadOnlyList<TracingCollectionGenericData> Collections => ActivityData!.CollectionDataset.BaseDataCollections;

    protected override void Initialize()
    {
        base.Initialize();
        // Without a difficulty nothing is connected and no collection is shown.
        if (CurrentDifficultyData == null)
            return;
        // The saver must know the activity and its keys before it is asked for the last opened or
        // the completed ones.
        ProgressSaver.SetData(ActivityData!.ActivityName.ToString(), ActivityData.CollectionEntryNames);
        var first = TracingController.GetSplineCollection(ProgressSaver.GetLastOpenedCollection());
        // A child with nothing finished, standing at the first collection, sees no arrows. They
        // come with the first completion or when the menu closes.
        if (first == Collections[0] && !Collections.Any(IsCompleted))
            UIController.HideArrowButtons(0);
        UIController.OnNextCollectionButtonClick += ShowNextCollection;
        UIController.OnPreviousCollectionButtonClick += ShowPreviousCollection;
        UIController.OnSelectionMenuButtonClick += ShowSelectionMenuPanel;
        ScrollMenuPanel.Init(AfterSelectingCollectionFromMenu, AfterHidingSelectionMenuPanel);
        // Made before the first collection is shown, because finishing, cancelling and the menu
        // all switch it on or off.
        hint = Node.Add(new IdleHint { Show = ShowWay, Remind = RemindOfWay });
        TracingController.DraggingObj.OnMissed += hint.NoteMistake;
        TracingController.DraggingObj.OnMovedOn += hint.NoteProgress;
        if (NumberSpineController is { } figure)
            TracingController.OnStrokeCompleted += figure.Peek;
        // Silent, since the name is spoken after the greeting and the explanation.
        ShowCollection(first, isAnnounced: false);
    }

    protected override void ContinueInitializationNextFrame()
    {
        base.ContinueInitializationNextFrame();
        // The name comes last, or greeting and explanation would swallow it.
        NarrationRequests.AnnounceActivity(() => ExplainGame(() => AnnounceCurrent(AfterSentenceDelay)));
        // Runs beside the greeting and does not wait for the voice.
        Run(ShowFirstWay());
    }

    protected override void TryPlayBackgroundMusic()
    {
        base.TryPlayBackgroundMusic();
        // The number's own music starts along with the usual one, but at volume 0. Letters have
        // none.
        if (current is TracingNumberCollectionData number)
            AudioController.TryPlayBackgroundAdditionalMusic(ActivityNumberSoundController?.SoundDataset.GetAudioData(number.Theme).ActivationMusicClip, volume: 0);
    }

    protected override void EndVisit()
    {
        // Counts the collection on the screen as left unfinished, and needs current as it still
        // is.
        TrackTaps(levelCompleted: false);
        var activity = ActivityData!.ActivityName;
        AnalyticsTracker.TrackUIArrowPressCount(activity, UIController.ArrowClickCount);
        AnalyticsTracker.TrackSelectionPressCount(activity, UIController.SelectionClickCount);
        AnalyticsTracker.TrackCollectionCompletionPerEntry(activity, collectionsCompletedCount);
        base.EndVisit();
    }

    /// <summary>
    /// Offers one touch at most: closing the menu if it is open, otherwise the rest of the stroke
    /// at which the Wumble waits.
    /// </summary>
    public void OfferTouches(List<RobotTouch> touches)
    {
        if (!IsInitialized || Session.MainCamera is not { } camera)
            return;
        if (ScrollMenuPanel.IsOpen)
        {
            touches.Add(RobotTouch.Tap(ScrollMenuPanel.ClosePanelButton.Node));
            return;
        }
        if (TracingController.DraggingObj is not { IsWaiting: true, Spline: { } stroke } wumble)
            return;
        const float Step = 0.4f;
        List<Vector2> way = [];
        // Begins where the Wumble stands. On a stroke of length 2 that is half done, it gives
        // points at 1, 1.4 and 1.8.
        for (var distance = wumble.Progress * stroke.Length; distance < stroke.Length; distance += Step)
            way.Add(OnScreen(distance / stroke.Length));
        // The loop stops short of the end, and without this point the trace would not reach it.
        way.Add(OnScreen(1));
        touches.Add(RobotTouch.Trace(way, $"a stroke of {CurrentCollectionName}"));

        Vector2 OnScreen(float t) => camera.WorldToScreen(wumble.EvalPosWorld(stroke, t));
    }

    /// <summary>Whoever has just come sees at once how it is done.</summary>
    private IEnumerator<Wait?> ShowFirstWay()
    {
        yield return Wait.Seconds(FirstHintSeconds);
        // Whoever has already begun needs no hand in the way.
        if (!TracingController.DraggingObj.HasMoved)
            hint.ShowNow();
    }

    /// <param name="comesFrom">The side from which its place comes in.</param>
    private void ShowCollection(TracingCollectionGenericData collection, bool isAnnounced = true, Direction comesFrom = Direction.Right)
    {
        TrackDropOffPoint($"Started '{collection.CollectionName}'");
        UIController.HideCollectionCompletionWord();
        UIController.SetNextArrowInviting(false);
        // From here on the name means the new collection; saving, tracing and announcing below
        // rely on it.
        current = collection;
        ProgressSaver.SaveCollectionOpening(CurrentCollectionName);
        // Must come before the background is set, which is handed StartCollection and so may start
        // the tracing.
        TracingController.SetCollectionData(CurrentCollectionName);
        if (collection is TracingNumberCollectionData number)
        {
            // The last number's sound and figure go before the new place comes in.
            ActivityNumberSoundController?.TryCancelActivation();
            NumberSpineController?.HideAnimator();
            BackgroundController.SetNumberBackground(number.Theme, comesFrom, StartCollection);
        }
        else if (collection is TracingLetterCollectionData letter)
        {
            BackgroundController.SetLetterBackground(letter.Theme, comesFrom, StartCollection);
            ActivityLetterSoundController?.PlaySound(letter.Theme);
        }
        if (isAnnounced)
            AnnounceCurrent(collection is TracingNumberCollectionData ? NumberNarrationDelay : LetterNarrationDelay);
    }

    /// <summary>The place stands: now comes what is to be written there.</summary>
    private void StartCollection()
    {
        TracingController.StartTracing(StartNextCollectionShowSequence);
        // The menu may have been opened while the place was still coming in, and the tracing just
        // started would run behind it.
        if (ScrollMenuPanel.IsOpen)
            TracingController.PauseTracing();
        if (current is TracingNumberCollectionData number)
            NumberSpineController?.SetUpNumber(number.NumberName, number.ActiveAnimation, isInWater: number.Theme == TracingNumberTheme.Pool);
    }

    /// <summary>
    /// Looks at current only when called. After a long greeting it therefore names what is on the
    /// screen by then, not what was there at the start.
    /// </summary>
    private void AnnounceCurrent(float delay)
    {
        if (current is TracingNumberCollectionData number)
            NarrationRequests.AnnounceNumberSingle(number.NumberName, withDelay: true, delay);
        else if (current is TracingLetterCollectionData letter)
            NarrationRequests.AnnounceLetterAlphabet(letter.LetterName, withDelay: true, delay);
    }

    private void StartNextCollectionShowSequence()
    {
        // Saved first, because NextCollection below asks the same saver which one comes next.
        ProgressSaver.SaveCollectionCompletion(CurrentCollectionName);
        ProgressSaver.SaveCollectionOpening(NextCollection.CollectionName); // for whoever leaves before it comes
        collectionsCompletedCount++;
        // The next place is made ready while the celebration still runs.
        BackgroundController.Prepare(ThemeOf(NextCollection));
        TrackTaps(levelCompleted: true);
        // There is no way to show until the next collection. Moving on or choosing another
        // switches it on again.
        hint.IsEnabled = false;
        UIController.SetNextArrowInviting(true);
        completion = Run(CompleteCollection());
    }

    /// <summary>
    /// Letters end with their word, numbers with their figure, and only then does the next one
    /// come. Choosing another collection stops this routine at whichever wait it has reached.
    /// </summary>
    private IEnumerator<Wait?> CompleteCollection()
    {
        if (current is TracingNumberCollectionData number)
            yield return Wait.For(NumberCompletionCoroutine(number));
        else if (current is TracingLetterCollectionData letter)
            yield return Wait.Call(onComplete => ShowWord(letter, onComplete));
        while (ScrollMenuPanel.IsOpen)
            yield return null; // nothing new begins behind the child's back
        ShowNextCollectionAfterCompletingVisuals();
    }

    private void ShowNextCollectionAfterCompletingVisuals()
    {
        completion = null;
        hint.IsEnabled = true;
        UIController.ShowArrowButtons();
        // Noted before the next one shows, so that Leaf can tell a tap meant for the last one.
        movedOnAt = Time.Now;
        ShowCollection(NextCollection);
    }

    private void ShowWord(TracingLetterCollectionData letter, Action onComplete)
    {
        TracingController.MoveAside(UIController.WordController.Picture.Node.WorldPosition);
        BackgroundController.MakeRoom();
        // The first callback takes the traced letter away, the second ends the wait in
        // CompleteCollection.
        UIController.ShowWord(letter.WordData, letter.LetterName, () => TracingController.SetTracingVisualVisibility(false), onComplete);
    }

    /// <summary>
    /// Takes 4 seconds in all: 0.25 until the figure starts, 0.25 until the background joins in,
    /// 3.15 of dancing and 0.35 for leaving.
    /// </summary>
    private IEnumerator<Wait?> NumberCompletionCoroutine(TracingNumberCollectionData number)
    {
        NarrationRequests.StopCurrentNarration();
        if (NumberSpineController is { } figure)
            TracingController.SlipInto(figure.Middle, figure.FigureSize, NumberCompletionDelay);
        // The same time is given to SlipInto, so the figure starts as the written number arrives
        // in it.
        yield return Wait.Seconds(NumberCompletionDelay);
        NarrationRequests.AnnounceNumberSingle(number.NumberName);
        NumberSpineController?.PlayActivationAnimation(areInWater: number.Theme == TracingNumberTheme.Pool);
        ActivityNumberSoundController?.PlayActivation(number.Theme, NumberActivationDuration);
        yield return Wait.Seconds(NumberCompletionDelay);
        BackgroundController.TryActivateBackground();
        yield return Wait.Seconds(NumberActivationDuration - LeaveSeconds);
        NumberSpineController?.HideAnimator(); // nobody is drawn along to the next place
        BackgroundController.SwitchOffLights();
        yield return Wait.Seconds(LeaveSeconds);
    }

    /// <summary>Another letter was chosen: what was said and shown about the last one ends.</summary>
    private void CancelCollectionCompletionVisuals()
    {
        // Stopped first, or the old celebration would go on and replace the chosen collection with
        // its own next one.
        completion?.Stop();
        completion = null;
        hint.IsEnabled = true;
        NarrationRequests.StopCurrentVoiceOver();
        NarrationRequests.StopCurrentNarration();
    }

    /// <summary>
    /// Arrows ask the menu for the neighbour, while moving on after a completion asks the progress
    /// saver. The two can lead to different collections.
    /// </summary>
    private void ShowNextCollection() => Leaf(AnalyticsDropOffPressedNext, ScrollMenuPanel.GetNextScrollItemName(CurrentCollectionName), Direction.Right);

    private void ShowPreviousCollection() => Leaf(AnalyticsDropOffPressedPrevious, ScrollMenuPanel.GetPreviousScrollItemName(CurrentCollectionName), Direction.Left);

    private void Leaf(string dropOffPoint, string name, Direction comesFrom)
    {
        // If the game moved on at 10.0, a tap at 10.3 is dropped and one at 10.5 counts.
        if (Time.Now < movedOnAt + LateTapSeconds)
            return; // it was meant for the one before, and none shall be skipped
        TrackDropOffPoint(dropOffPoint);
        CancelCollectionCompletionVisuals();
        ShowCollection(TracingController.GetSplineCollection(name), comesFrom: comesFrom);
    }

    /// <summary>
    /// All that is paused or hidden here is brought back by AfterHidingSelectionMenuPanel. A
    /// celebration keeps running, but waits at its end for the menu to close.
    /// </summary>
    private void ShowSelectionMenuPanel()
    {
        TrackDropOffPoint(AnalyticsDropOffPressedMenu);
        TracingController.PauseTracing();
        hint.IsEnabled = false;
        UIController.HideArrowButtons();
        ScrollMenuPanel.ShowPanel(CurrentCollectionName);
    }

    private void AfterSelectingCollectionFromMenu(string name)
    {
        AfterHidingSelectionMenuPanel();
        // Choosing what is already there only closes the menu: the strokes done so far, or a
        // celebration, go on.
        if (name == CurrentCollectionName)
            return;
        CancelCollectionCompletionVisuals();
        var chosen = TracingController.GetSplineCollection(name);
        // Going from the fifth to the third compares 2 with 4, and the place comes from the left.
        // The side is worked out before ShowCollection replaces current.
        ShowCollection(chosen, comesFrom: IndexOf(chosen) < IndexOf(current) ? Direction.Left : Direction.Right);
    }

    private void AfterHidingSelectionMenuPanel()
    {
        TracingController.UnpauseTracing();
        // Stays off during a celebration, which switches it on itself when it moves on.
        hint.IsEnabled = completion == null;
        UIController.SetCollectionSelectionButtonVisibility(true);
        UIController.ShowArrowButtons();
    }

    /// <summary>A hand goes all that is left of the stroke.</summary>
    private IHintHandController? ShowWay()
    {
        // No hand comes while the Wumble is not waiting or has no stroke.
        if (TracingController.DraggingObj is not { IsWaiting: true, Spline: { } stroke } wumble)
            return null;
        // Spreads the points evenly over what is left: from a progress of 0.5, point 30 lies at
        // 0.75. The cast to float matters, as whole numbers would give 0 for all but the last.
        return HintHandManager.HintAlong([.. Enumerable.Range(0, HintPoints + 1).Select(i => wumble.EvalPosWorld(stroke, Maths.Lerp(wumble.Progress, 1, i / (float)HintPoints)))]);
    }

    /// <summary>
    /// Numbers and letters have different enums for their places, hence the common base type. A new
    /// kind of collection needs a line here, or finishing the one before it throws.
    /// </summary>
    private static Enum ThemeOf(TracingCollectionGenericData collection) => collection switch
    {
        TracingNumberCollectionData number => number.Theme,
        TracingLetterCollectionData letter => letter.Theme,
        _ => throw new ArgumentException($"{collection.CollectionName} has no place to stand."),
    };

    /// <summary>
    /// Counts those that come before it. One that is not in the list gets the length of the list.
    /// </summary>
    private int IndexOf(TracingCollectionGenericData collection) => Collections.TakeWhile(other => other != collection).Count();

    private bool IsCompleted(TracingCollectionGenericData collection) => ProgressSaver.IsCollectionCompleted(collection.CollectionName);

    private void ExplainGame(Action? onComplete) => SayOne(NarratorData?.HowToPlayHint, onComplete);

    private void RemindOfWay() => SayOne(NarratorData?.Reminder);

    /// <summary>
    /// Picks one line at random. With no lines the request is still made, with null for the clip,
    /// and onComplete is handed over all the same.
    /// </summary>
    private void SayOne(IReadOnlyList<SoundClip>? lines, Action? onComplete = null) =>
        NarrationRequests.RequestNarration(lines is { Count: > 0 } ? Session.Random.Pick(lines) : null, onComplete: onComplete);

    /// <summary>
    /// With 12 taps while tracing and 3 on the background, the first count is 15 and the second 12.
    /// Both go under the current name, so it must be called before current changes.
    /// </summary>
    private void TrackTaps(bool levelCompleted)
    {
        var (activity, taps) = (ActivityData!.ActivityName, TracingController.TapCountForCompletedTracing);
        AnalyticsTracker.TrackTapCountAll(activity, CurrentCollectionName, levelCompleted, taps + BackgroundController.ClickCounter.TapCount);
        AnalyticsTracker.TrackTapCountOnCollection(activity, CurrentCollectionName, levelCompleted, taps);
    }
}
