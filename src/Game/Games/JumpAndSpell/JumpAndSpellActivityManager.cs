/*
 * Runs one round of the spelling game, from the intro film through the jumps to the outro film.
 * AddWorld picks the animal and builds the scene, and Initialize then wires up what was built.
 * During play MoveWumble answers arrows and background taps, and its landings go through
 * FinishWumbleMove, which collects a letter, assigns the next one and checks for the top. These
 * steps share occupiedPlatform, which names the goal of a jump as soon as the jump begins. The
 * outro waits until the last letter has reached the board, and the spelling of the name, not the
 * film, ends the round.
 */
using Cutscenes;
using Wumbles.Analytics;
using Wumbles.Engine.Testing;

namespace Activities.JumpAndSpell;

/// <summary>An animal's name flies apart. The child jumps up after its letters and brings them back in order.</summary>
public sealed class JumpAndSpellActivityManager : BaseActivityController<JumpAndSpellActivityData>, IOffersTouches
{
    private const float BackgroundClickDistanceError = 0.1f;
    private const float OutroDelaySeconds = 0.5f;
    private const float ShowBoardSeconds = 0.42f;
    private const float ArrowsSeconds = 0.2f; // in which they come and go
    private const float LeaveSeconds = 0.3f;
    private const float LetterNameDelay = 0.25f;
    /// <summary>
    /// Used both for the hand and for the loop in Demonstrate, so that button and Wumble react as
    /// often as the hand taps.
    /// </summary>
    private const int TapsOfHand = 3;
    private const float SecondsToTap = 0.4f; // of the hand's movement, as is the next
    private const float SecondsAfterTap = 0.7f;
    private const string DropOffIntroStartedLabel = "Intro Cutscene Started";
    private const string DropOffIntroCompletedLabel = "Intro Cutscene Completed";
    private const string DropOffOutroStartedLabel = "Outro Cutscene Started";
    private const string DropOffOutroCompletedLabel = "Outro Cutscene Completed";
    /// <summary>
    /// Follows the number of letters, as in "2_LettersCollected".
    /// </summary>
    private const string DropOffPointLetterCollectedLabelSuffix = "_LettersCollected";

    private SkeletalCutscenesManager cutscenesManager = null!;
    private JumperCutsceneIntroObject introCutscene = null!;
    private JumperCutsceneOutroObject outroCutscene = null!;
    private LettersDistributor lettersDistributor = null!;
    /// <summary>
    /// Where the Wumble stands or is about to land. A fall leaves it unchanged, which is how the
    /// Wumble finds its way back.
    /// </summary>
    private WorldPlatform occupiedPlatform = null!;
    private JumperThemeData theme = null!;
    private AnimalData currentAnimalData = null!;
    private List<LetterData> animalNameLetters = [];
    private IdleHint hint = null!;
    private LetterFlight flight = null!;
    /// <summary>
    /// The level as it was when the world was built, kept for the analytics at the end or on
    /// leaving.
    /// </summary>
    private int level;
    /// <summary>
    /// Counts only jumps that the child steers to a platform. Falls go to MistakesCount, and the
    /// jumps of the films and to the closing platform are not counted.
    /// </summary>
    private int jumpsCount;

    public PlatformsManager PlatformsManager { get; private set; } = null!;

    public LettersBoard LettersBoard { get; private set; } = null!;

    public JumperWumble Wumble { get; private set; } = null!;

    public JumpAndSpellBackgroundController BackgroundController { get; private set; } = null!;

    public JumpAndSpellUI UIController { get; private set; } = null!;

    /// <summary>
    /// Switches background taps, touches on the Wumble and the idle hint together; reading asks
    /// only the background. The arrows are shown and hidden separately. The setter needs hint, so
    /// it must not be used before Initialize has created it.
    /// </summary>
    private bool IsSteering
    {
        get => BackgroundController.IsBackgroundInteractive;
        set => BackgroundController.IsBackgroundInteractive = Wumble.Touch.IsInteractive = hint.IsEnabled = value;
    }

    /// <summary>The world of the tapped card, with the animal for the child's level.</summary>
    public void AddWorld(Node scene)
    {
        var (data, animals) = (ActivityData!, ActivityData!.ThemeAnimalsDataset);
        theme = JumperThemesDataset.All[data.JumperTheme];
        // With eight animals, level 9 starts again at 1. This comes before the level is copied and
        // the difficulty is read, so that both follow the new value.
        if (CurrentLevel > animals.Animals.Count)
            CurrentLevel = 1; // then short names come again, too
        level = CurrentLevel;
        var difficulty = (JumpAndSpellDifficultyData)ChosenDifficulty!;
        if (!JumpAndSpellAnimalsTracker.TryGetRandomFilteredAvailableAnimal(theme.ThemeName, animals, difficulty.MinAnimalNameLength, difficulty.MaxAnimalNameLength, out var animal))
            throw new InvalidOperationException($"Nobody lives in {theme.ThemeName}: {data.ActivityName} needs animals in its {nameof(data.ThemeAnimalsDataset)}.");
        currentAnimalData = animal;
        animalNameLetters = LettersDataset.All.GetLettersData(animal.Name.ToString());
        TryInitializeBackground(scene);
        PlatformsManager = PlatformsManager.Add(scene, theme);
        occupiedPlatform = PlatformsManager.FirstPlatform;
        lettersDistributor = new(PlatformsManager, animalNameLetters, theme.LettersColor, Session.Random);
        // Subscribed before the first letter is handed out. The handler uses outroCutscene, which
        // is built further down, so the event must not be raised while the world is still being
        // built.
        lettersDistributor.OnSecondLastLetterCollected += TryFinishPlatformLayersGeneration;
        lettersDistributor.AssignLetterToRandomPlatform(occupiedPlatform);
        LettersBoard = LettersBoard.Add(scene, animalNameLetters, theme.LettersColor);
        UIController = JumpAndSpellUI.Add(scene, theme.Arrows);
        UIController.OnArrowButtonClick = MoveWumble;
        var films = scene.Add("Films");
        var (intro, outro) = (films.Add("Intro"), films.Add("Outro"));
        introCutscene = intro.Add(new JumperCutsceneIntroObject(intro, animal, theme, animalNameLetters));
        outroCutscene = outro.Add(new JumperCutsceneOutroObject(outro, animal, theme));
        cutscenesManager = films.Add(new SkeletalCutscenesManager { Cutscenes = [introCutscene, outroCutscene] });
        TryInitializeWumble(scene);
        flight = LetterFlight.Add(scene, LettersBoard);
        // Comes late because it is handed the arrows, board, background and outro film, which must
        // exist by now.
        scene.Add("Window").Add(new LyingWindow { Frame = Frame, Arrows = UIController, Board = LettersBoard, Background = BackgroundController, Outro = outroCutscene });
        Frame.EndScreen!.Invite(Wumble.SpineController);
    }

    public void OfferTouches(List<RobotTouch> touches)
    {
        if (!IsSteering || Wumble.IsBusy)
            return;
        var (left, right) = (RobotTouch.Tap(UIController.LeftArrowButton.Node), RobotTouch.Tap(UIController.RightArrowButton.Node));
        // Eight entries: each arrow once, then the arrow that leads on six times more. Seven of
        // the eight thus lead towards the goal, and one may still cause a fall or a detour.
        touches.AddRange([left, right, .. Enumerable.Repeat(PlatformsManager.WayOn(occupiedPlatform) == Direction.Left ? left : right, 6)]);
    }

    protected override void Initialize()
    {
        base.Initialize();
        UIController.HideArrowButtons(0);
        // Starts disabled, as the intro comes first; IsSteering enables it once the Wumble has
        // landed on the first platform.
        hint = Node.Add(new IdleHint { Show = ShowWay, IsEnabled = false });
        InitializeCutscenes();
    }

    // The animal sits there, its name flies off, and the Wumble goes after it.
    protected override void ContinueInitializationNextFrame()
    {
        base.ContinueInitializationNextFrame();
        BackgroundController.PlayAmbience();
        TrackDropOffPoint(DropOffIntroStartedLabel);
        NarrationRequests.AnnounceActivity(BeginIntroCutscene); // at once for those who have heard it
    }

    protected override void EndVisit()
    {
        StopFilms();
        cutscenesManager.ClearCutsceneNarrationTracker();
        base.EndVisit();
    }

    protected override void HandleRestartButtonClicked()
    {
        StopFilms();
        base.HandleRestartButtonClicked();
    }

    protected override void TrackActivityCompletedAnalyticsEvents()
    {
        AnalyticsTracker.TrackJumpsPerLevel(ActivityData!.ActivityName, level, true, jumpsCount);
        AnalyticsTracker.TrackWordCompleted(ActivityData.ActivityName, currentAnimalData.Name);
        base.TrackActivityCompletedAnalyticsEvents();
    }

    protected override void TrackActivityExitAnalyticsEvents()
    {
        AnalyticsTracker.TrackJumpsPerLevel(ActivityData!.ActivityName, level, false, jumpsCount);
        base.TrackActivityExitAnalyticsEvents();
    }

    private void TryInitializeBackground(Node scene)
    {
        BackgroundController = JumpAndSpellBackgroundController.Add(scene, theme);
        BackgroundController.OnBackgroundClick = TryMoveWumbleToBackgroundClickDirection;
    }

    private void TryInitializeWumble(Node scene)
    {
        Wumble = JumperWumble.Add(scene, theme);
        Wumble.OnFallFinished += MoveWumbleToPreviousOccupiedPlatform;
        Wumble.Node.Add(new WatchesPlace { Wumble = Wumble.SpineController, Place = WhatMatters });
    }

    private void InitializeCutscenes()
    {
        cutscenesManager.Initialize();
        introCutscene.CutsceneCallbacks.OnBeginGameplay += ShowJumperWorldElements;
        // Without narrator data the intro is left without these lines, but it is still played.
        if (NarratorPlayer.TryConvertNarratorData(out JumpAndSpellNarratorData? jumperNarratorData))
            cutscenesManager.TryAddNarratorDataToCutscene(CutsceneType.Intro, CreateIntroCutsceneNarratorData(jumperNarratorData));
    }

    /// <summary>
    /// In the order of the story: first the animal with its name, then the letters flying off.
    /// </summary>
    private static CutsceneNarratorData[] CreateIntroCutsceneNarratorData(JumpAndSpellNarratorData jumperNarratorData) =>
        [new(jumperNarratorData.IntroWaitSound), new(jumperNarratorData.IntroLettersScatteredSound)];

    /// <summary>Where they are, as the sheet is only just closing: no game shall begin behind it.</summary>
    private void StopFilms()
    {
        // Also the sign for callbacks that come later: BeginIntroCutscene, FinishIntroCutscene and
        // BeginOutroAfterDelay check it and then do nothing more.
        cutscenesManager.IsEnabled = false;
        foreach (var film in cutscenesManager.Cutscenes)
            film.Animator.IsEnabled = film.IsEnabled = false;
    }

    private void ShowJumperWorldElements() => PlatformsManager.TrySetActivePlatforms(true);

    // Who leaves during the greeting ends that, too.
    private void BeginIntroCutscene()
    {
        if (cutscenesManager.IsEnabled)
            cutscenesManager.BeginNextCutscene(FinishIntroCutscene);
    }

    /// <summary>
    /// The board, the arrows and steering wait for the landing, so the child cannot send the Wumble
    /// off while it is still on its way to the first platform.
    /// </summary>
    private void FinishIntroCutscene() => Wumble.JumpToPlatform(Direction.None, occupiedPlatform.Node, () =>
    {
        if (!cutscenesManager.IsEnabled)
            return; // the child has left meanwhile
        ShowJumperUIElements();
        AnalyticsTracker.TrackLetterCollected(ActivityData!.ActivityName, currentAnimalData.Name, "Started");
        TrackDropOffPoint(DropOffIntroCompletedLabel);
    });

    private void ShowJumperUIElements()
    {
        LettersBoard.ShowBoard(ShowBoardSeconds);
        UIController.ShowArrowButtons(ArrowsSeconds);
        IsSteering = true;
    }

    private void TryMoveWumbleToBackgroundClickDirection(Vector3 clickPosition)
    {
        // Taps within 0.1 to either side of the Wumble are ignored, as they show no clear
        // direction. With the Wumble at 1.0, a tap at 1.05 does nothing and one at 0.5 means left.
        var way = clickPosition.X - Wumble.Node.WorldPosition.X;
        if (MathF.Abs(way) > BackgroundClickDistanceError)
            MoveWumble(way < 0 ? Direction.Left : Direction.Right);
    }

    /// <summary>
    /// Common way for arrows and background taps. Input during a movement is dropped, not queued.
    /// </summary>
    private void MoveWumble(Direction side)
    {
        if (Wumble.IsBusy)
            return;
        // No platform on that side means a fall. The arrows sleep until the Wumble has reappeared
        // on the platform it left, which occupiedPlatform still names.
        if (PlatformsManager.TryGetClosestPlatformByDirection(occupiedPlatform, side) is not { } target)
        {
            MistakesCount++;
            UIController.FallAsleep();
            Wumble.FallDown(side, BackgroundController.IsGroundActive);
            NarrationRequests.GiveNegativeFeedback(forcePlay: true);
            return;
        }
        jumpsCount++;
        hint.NoteProgress();
        occupiedPlatform.PulsatePlatform(withSound: false);
        // Changed only after the old platform has pulsated, and before the landing, since
        // FinishWumbleMove works on the platform that is named here.
        occupiedPlatform = target;
        PlatformsManager.TryMoveActivePlatformsDown();
        BackgroundController.MoveBackgroundElementsDown();
        outroCutscene.TryMoveAnimalVisual();
        Wumble.JumpToPlatform(side, target.Node, FinishWumbleMove);
    }

    private void MoveWumbleToPreviousOccupiedPlatform() => Wumble.Appear(occupiedPlatform.Node, () =>
    {
        UIController.WakeUp();
        FinishWumbleMove();
    });

    /// <summary>
    /// Runs after a steered jump, after the return from a fall and after the jump to the closing
    /// platform. The letter underfoot is collected before the next is assigned, so that the
    /// distributor has already moved on in the word.
    /// </summary>
    private void FinishWumbleMove()
    {
        occupiedPlatform.PulsatePlatform();
        ParticlesPlayer.PlayParticlesSimple(theme.Puff, Wumble.Node.WorldPosition);
        TryCollectLetter();
        lettersDistributor.AssignLetterToRandomPlatform(occupiedPlatform);
        if (flight.Place != null)
            PlatformsManager.NextLetter?.HideLetter(); // two in the air would be read as one
        TryPrepareForOutroCutscene();
    }

    private void TryCollectLetter()
    {
        // Many landings bring no letter, and then nothing is announced, counted or sent flying.
        if (occupiedPlatform.LetterName is not { } letter)
            return;
        NarrationRequests.StopCurrentNarration(); // what one learns is heard in any case
        NarrationRequests.AnnounceLetterAlphabet(letter);
        lettersDistributor.RemoveLetterFromQueue();
        // Kept in a local because the flight ends later: the callback then reports the count that
        // belongs to this letter, even if another has been collected meanwhile.
        var collected = lettersDistributor.LettersCollected;
        // The letter leaves the platform at once, while the board and the progress wait until it
        // arrives.
        flight.MoveLetterToTargetPosition(occupiedPlatform.TakeLetter(), () => AnimateCurrentAndNextBoardSlots(collected));
        AnalyticsTracker.TrackLetterCollected(ActivityData!.ActivityName, currentAnimalData.Name, $"{letter}");
        TrackDropOffPoint(collected + DropOffPointLetterCollectedLabelSuffix);
        if (lettersDistributor.AllLettersCollected)
            WinWord();
    }

    /// <summary>Before it is celebrated: whoever goes home meanwhile keeps it, too.</summary>
    private void WinWord()
    {
        // The win is recorded when the last letter is collected, not when it reaches the board or
        // the outro ends.
        WinLevel();
        JumpAndSpellAnimalsTracker.RemoveAnimalFromAvailable(theme.ThemeName, ActivityData!.ThemeAnimalsDataset, currentAnimalData.Name);
    }

    /// <summary>
    /// Runs when a letter arrives at the board. It shows the next letter again, which
    /// FinishWumbleMove may have hidden during the flight. For a name of three letters the progress
    /// goes 1/3, 2/3, 1, and the last step starts the outro.
    /// </summary>
    private void AnimateCurrentAndNextBoardSlots(int collected)
    {
        LettersBoard.ShowCurrentSlotFill();
        LettersBoard.TryPulsateNextSlot();
        PlatformsManager.NextLetter?.ShowLetter();
        Wumble.JumpForJoy();
        UpdateProgress((float)collected / animalNameLetters.Count);
        if (collected == animalNameLetters.Count)
            BeginOutroCutscene();
    }

    private Wait SayLetter(int index)
    {
        LettersBoard.Slots[index].Pulsate();
        // The wait ends when the narration reports that it is done, so the letters do not talk
        // over each other.
        return Wait.Call(done => NarrationRequests.AnnounceLetterAlphabet(animalNameLetters[index].Letter, onComplete: done));
    }

    // One letter is left: it lies beside the place where the animal waits.
    private void TryFinishPlatformLayersGeneration()
    {
        // The closing platform is placed by the X of the Wumble's spot in the outro film. Its
        // resting height, not its height in the middle of a move, then sets where the animal
        // waits.
        var closingPlatform = PlatformsManager.TryFinishPlatformLayersGeneration(outroCutscene.OutroWumbleTransform.WorldPosition.X);
        outroCutscene.PrepareCutsceneObjects(PlatformsManager.RestY(closingPlatform));
        lettersDistributor.ForceAssignLetterToPlatform(closingPlatform);
    }

    private IHintHandController? ShowWay()
    {
        // Null means that no hand is shown now.
        if (Wumble.IsBusy)
            return null;
        var side = PlatformsManager.WayOn(occupiedPlatform);
        var isLeft = side == Direction.Left;
        var button = isLeft ? UIController.LeftArrowButton : UIController.RightArrowButton;
        // Beside the arrow, so that it can still be read: from outside and below, or from the middle where the window ends there.
        var hasRoom = Session.Screen.Margin.X > button.Node.Rect!.Size.X;
        // With room beside the arrow the hand comes from outside: from the left for the left
        // arrow, from the right for the right one. Without room both sides swap, and it comes from
        // the middle.
        var isFromLeft = isLeft == hasRoom;
        var place = button.Node.Rect.OnScreen;
        // The hand points a quarter of the button's width off its centre, on the side it comes
        // from, and with room also a third of the height off.
        var hand = HintHandManager.HintTap(Session.MainCamera!.ScreenToWorld(place.Center + place.Size * new Vector2(isFromLeft ? -0.25f : 0.25f, hasRoom ? -0.33f : 0)), TapsOfHand);
        if (hand == null)
            return null;
        hand.ComesFromLeft = isFromLeft;
        Run(Demonstrate(hand, button));
        return hand;
    }

    /// <summary>
    /// Keeps time with the hand: each round lasts 0.4 + 0.7 = 1.1 seconds, so three taps take 3.3.
    /// </summary>
    private IEnumerator<Wait?> Demonstrate(IHintHandController hand, AnimatableButton button)
    {
        for (var i = 0; i < TapsOfHand; i++)
        {
            yield return Wait.Seconds(SecondsToTap);
            // Checked after the wait, as the hand may have gone or the child may have jumped in
            // the meantime.
            if (!hand.IsAlive || Wumble.IsBusy)
                yield break;
            button.Pulsate(0.92f, 2, 0.12f);
            Wumble.Crouch();
            yield return Wait.Seconds(SecondsAfterTap);
        }
    }

    /// <summary>
    /// A flying letter comes first, then the next letter while the child steers. The outro film is
    /// active before the last letter is collected, so steering is asked first; otherwise the animal
    /// would draw the gaze too early.
    /// </summary>
    private Vector3? WhatMatters() =>
        flight.Place ?? (IsSteering ? PlatformsManager.NextLetter?.LetterPosition : outroCutscene.IsActive ? outroCutscene.Attraction : introCutscene.Attraction);

    /// <summary>From the highest platform it finds the last letter by itself.</summary>
    private void TryPrepareForOutroCutscene()
    {
        if (!occupiedPlatform.IsLastPlatform)
            return;
        // Steering is not given back in this round: only the end of the intro switches it on.
        IsSteering = false;
        UIController.HideArrowButtons(ArrowsSeconds);
        // Set before the jump, so that FinishWumbleMove collects the last letter from the closing
        // platform on landing.
        occupiedPlatform = PlatformsManager.OutroPlatform!;
        outroCutscene.ComeBesideLetter();
        Wumble.JumpToPlatform(Direction.None, occupiedPlatform.Node, FinishWumbleMove);
    }

    private void BeginOutroCutscene() => Run(BeginOutroAfterDelay());

    private IEnumerator<Wait?> BeginOutroAfterDelay()
    {
        yield return Wait.Seconds(OutroDelaySeconds);
        if (!cutscenesManager.IsEnabled)
            yield break; // the child has left meanwhile
        TrackDropOffPoint(DropOffOutroStartedLabel);
        // Takes the closing platform's position before the platforms are hidden and before the
        // film starts to move its own platform to the middle.
        outroCutscene.TakeOver(occupiedPlatform);
        PlatformsManager.TrySetActivePlatforms(false);
        LettersBoard.MoveDown();
        // The jump lasts as long as the glide of the film, so the Wumble arrives together with its
        // platform.
        Wumble.JumpToPlatform(Direction.None, outroCutscene.OutroWumbleTransform, Wumble.OpenArms, JumperWumble.SizeBesideAnimal, JumperCutsceneOutroObject.GlideSeconds);
        // No callback, because NarrateAnimalNameLetters runs beside the film and finishes the
        // outro when the name has been spoken.
        cutscenesManager.BeginNextCutscene(onCutsceneComplete: null);
        Run(NarrateAnimalNameLetters());
    }

    // The animal comes back while its name is spelled aloud.
    private IEnumerator<Wait?> NarrateAnimalNameLetters()
    {
        for (var i = 0; i < animalNameLetters.Count; i++)
        {
            // A short pause before each letter, on top of the time it takes to say it: 0.75
            // seconds in all for Cat.
            yield return Wait.Seconds(LetterNameDelay);
            yield return SayLetter(i);
        }
        LettersBoard.BeginActiveSlotsPulseWave();
        Wumble.PlayHappyAnimation();
        yield return Wait.Call(done => NarrationRequests.RequestNarration(currentAnimalData.NameSound, forcePlay: true, onBegin: LettersBoard.PulsateBoard, onComplete: done));
        yield return Wait.Seconds(1);
        FinishOutroCutscene();
    }

    // The stage of the end screen comes next: nothing of this one shall be seen through it.
    private void FinishOutroCutscene()
    {
        TrackDropOffPoint(DropOffOutroCompletedLabel);
        Wumble.Node.ScaleTo(0, LeaveSeconds, Ease.InBack).Play();
        LettersBoard.HideBoard(LeaveSeconds);
        // Wumble, board, animal and platform all leave within the same 0.3 seconds, and the
        // activity ends only when the film's own figures are gone.
        outroCutscene.Leave(LeaveSeconds, EndActivitySuccess);
    }
}
