using Wumbles.Analytics;
using Wumbles.Engine.Testing;

namespace Activities.JumpAndSpell;

/// <summary>An animal's name flies apart. The child jumps up after its letters and brings them back in order.</summary>
public sealed class JumpAndSpellActivityManager : BaseActivityController<JumpAndSpellActivityData>, IOffersTouches
{
    private const float BackgroundClickDistanceError = 0.1f;
    private const float LetterNameDelay = 0.25f; // the landing is over by then
    private const int TapsOfHand = 3;
    private const float SecondsToTap = 0.4f; // of the hand's movement, as is the next
    private const float SecondsAfterTap = 0.7f;
    private const float SecondsBetweenLetters = 0.35f;
    private const string DropOffPointLetterCollectedLabelSuffix = "_LettersCollected";

    private LettersDistributor distributor = null!;
    private WorldPlatform occupied = null!;
    private JumperThemeData theme = null!;
    private AnimalData animal = null!;
    private List<LetterData> letters = [];
    private IdleHint hint = null!;
    private JumpPreview preview = null!;
    private LetterBeam beam = null!;
    private LetterFlight flight = null!;
    private int level;
    private Routine? spelling;
    private int jumpsCount;
    private bool isSteering;

    public PlatformsManager Platforms { get; private set; } = null!;

    public LettersBoard Board { get; private set; } = null!;

    public JumperWumble Wumble { get; private set; } = null!;

    public JumpAndSpellBackgroundController Background { get; private set; } = null!;

    public JumpAndSpellUI Arrows { get; private set; } = null!;

    public AnimalOnStage Stage { get; private set; } = null!;

    /// <summary>The world of the tapped card, with the animal for the child's level.</summary>
    public void AddWorld(Node scene)
    {
        theme = JumperThemeData.Of(ActivityData!.JumperTheme);
        if (CurrentLevel > theme.Animals.Length)
            CurrentLevel = 1; // then short names come again, too
        level = CurrentLevel;
        var difficulty = (JumpAndSpellDifficultyData)ChosenDifficulty!;
        animal = JumperAnimalsDataset.All.GetAnimalData(JumpAndSpellAnimalsTracker.Choose(theme.ThemeName, theme.Animals, difficulty))!;
        letters = LettersDataset.All.GetLettersData(animal.Name.ToString());
        distributor = new(letters, theme.LettersColor, difficulty.LooksAhead, Session.Random, TryFinishPlatformLayersGeneration);
        Background = JumpAndSpellBackgroundController.Add(scene, theme);
        Platforms = scene.Add("Platforms").Add(new PlatformsManager { PlatformSprites = theme.PlatformSprites });
        occupied = Platforms.Begin();
        distributor.AssignLetterToRandomPlatform(Platforms, occupied);
        Board = LettersBoard.Add(scene, letters, theme.LettersColor);
        Arrows = JumpAndSpellUI.Add(scene, theme.Arrows.Button);
        Stage = AnimalOnStage.Add(scene, animal, theme, letters);
        Wumble = JumpAndSpellScene.AddWumble(scene, theme);
        Wumble.Node.Add(new WatchesPlace { Wumble = Wumble.SpineController, Place = WhatMatters });
        preview = JumpPreview.Add(scene, Wumble, theme.Arrows.HopArc, showsWays: !difficulty.LooksAhead);
        beam = LetterBeam.Add(scene);
        flight = LetterFlight.Add(scene, Board, Wumble);
        scene.Add("Window").Add(new LyingWindow { Frame = Frame, Arrows = Arrows, Board = Board, Background = Background });
        Frame.EndScreen!.Invite(Wumble.SpineController);
        var place = Frame.EndScreen.MakeRoom(1, theme.ThemeName == ThemeType.Space ? 410 : 360, 1)[0];
        AnimalOnStage.AddFigure(place, animal, theme, new(0, -0.45f, 0), height: 5.2f);
        AnimalOnStage.WriteName(place.Parent!, animal, letters, theme);
    }

    public void OfferTouches(List<RobotTouch> touches)
    {
        if (!isSteering || Wumble.IsBusy)
            return;
        var (left, right) = (RobotTouch.Tap(Arrows.LeftArrowButton.Node), RobotTouch.Tap(Arrows.RightArrowButton.Node));
        touches.AddRange([left, right, .. Enumerable.Repeat(Platforms.WayOn(occupied) == Direction.Left ? left : right, 6)]);
    }

    protected override void Initialize()
    {
        base.Initialize();
        Platforms.Node.Active = false;
        Arrows.HideArrowButtons(0);
        Arrows.OnArrowButtonClick = MoveWumble;
        Background.Background.OnClickSpecific += button => TryMoveWumbleToBackgroundClickDirection(button.LastClickWorldPosValid.X);
        hint = Node.Add(new IdleHint { Show = ShowWay, IsEnabled = false });
    }

    protected override void ContinueInitializationNextFrame()
    {
        base.ContinueInitializationNextFrame();
        Background.PlayAmbience();
        Run(Opening());
    }

    protected override void EndActivitySuccess()
    {
        JumpAndSpellAnimalsTracker.RemoveAnimalFromAvailable(theme.ThemeName, theme.Animals, animal.Name);
        base.EndActivitySuccess();
    }

    protected override void TrackActivityCompletedAnalyticsEvents()
    {
        AnalyticsTracker.TrackJumpsPerLevel(ActivityData!.ActivityName, level, true, jumpsCount);
        AnalyticsTracker.TrackWordCompleted(ActivityData.ActivityName, animal.Name);
        base.TrackActivityCompletedAnalyticsEvents();
    }

    protected override void TrackActivityExitAnalyticsEvents()
    {
        AnalyticsTracker.TrackJumpsPerLevel(ActivityData!.ActivityName, level, false, jumpsCount);
        base.TrackActivityExitAnalyticsEvents();
    }

    // The animal sits there, its name flies off, and the Wumble goes after it.
    private IEnumerator<Wait?> Opening()
    {
        TrackDropOffPoint("Intro Cutscene Started");
        var isGreeted = false;
        NarrationRequests.AnnounceActivity(() => isGreeted = true); // at once for those who have heard it
        var isFirstVisit = !isGreeted;
        while (!isGreeted)
            yield return null;
        if (isFirstVisit)
            Say("IntroWaitSound");
        yield return Wait.For(Stage.ScatterLetters());
        if (isFirstVisit)
            Say("IntroLettersScatteredSound");
        Platforms.Appear();
        Wumble.JumpToPlatform(Direction.None, occupied.Node, () =>
        {
            Board.ShowBoard();
            Arrows.ShowArrowButtons(0.3f);
            isSteering = true;
            hint.IsEnabled = true;
            ShowChoice();
            AnalyticsTracker.TrackLetterCollected(ActivityData!.ActivityName, animal.Name, "Started");
            TrackDropOffPoint("Intro Cutscene Completed");
        });
    }

    private void TryMoveWumbleToBackgroundClickDirection(float x)
    {
        var way = x - Wumble.Node.WorldPosition.X;
        if (MathF.Abs(way) > BackgroundClickDistanceError)
            MoveWumble(way < 0 ? Direction.Left : Direction.Right);
    }

    private void MoveWumble(Direction side)
    {
        if (!isSteering || Wumble.IsBusy)
        {
            Arrows.Snore(side);
            return;
        }
        flight.Hurry();
        preview.Hide();
        if (Platforms.TryGetClosestPlatformByDirection(occupied, side) is not { } target)
        {
            MistakesCount++;
            spelling?.Stop();
            Arrows.FallAsleep();
            Platforms.TryGetClosestPlatformByDirection(occupied, Platforms.WayOn(occupied))?.Beckon(); // there it could have gone
            Wumble.FallDown(side, occupied.Node, () => NarrationRequests.GiveNegativeFeedback(forcePlay: true), () =>
            {
                Arrows.WakeUp();
                FinishWumbleMove();
                JumpOnWhereHeld();
            });
            return;
        }
        jumpsCount++;
        hint.NoteProgress();
        occupied.PulsatePlatform(withSound: false);
        occupied = target;
        Platforms.TryMoveActivePlatformsDown();
        Background.MoveBackgroundElementsDown();
        Wumble.JumpToPlatform(side, target.Node, FinishWumbleMove);
    }

    /// <summary>Who can't wait until it is back need not press again.</summary>
    private void JumpOnWhereHeld()
    {
        var side = Arrows.Held;
        if (side == Direction.None)
            return;
        Arrows.LeftArrowButton.CanClick = Arrows.RightArrowButton.CanClick = false; // the finger has had its jump
        MoveWumble(side);
    }

    private void FinishWumbleMove()
    {
        occupied.PulsatePlatform();
        ParticlesPlayer.PlayParticlesSimple(theme.Puff, Wumble.Node.WorldPosition);
        if (occupied.Character is { } character)
            TryCollectLetter(character.Letter);
        distributor.AssignLetterToRandomPlatform(Platforms, occupied);
        if (flight.Place != null)
            Platforms.NextLetter?.HideLetter(); // two in the air would be read as one
        PointAtLetter();
        if (Platforms.IsLast(occupied))
            Run(TryPrepareForOutroCutscene());
        else if (isSteering)
            ShowChoice();
    }

    private void TryCollectLetter(LetterName letter)
    {
        var isLast = occupied == Platforms.OutroPlatform;
        spelling?.Stop();
        NarrationRequests.StopCurrentNarration(); // what one learns is heard in any case
        NarrationRequests.AnnounceLetterAlphabet(letter, withDelay: true, LetterNameDelay);
        distributor.RemoveLetterFromQueue();
        var collected = distributor.LettersCollected;
        flight.Begin(occupied.TakeLetter(), () =>
        {
            Board.FillNext();
            Platforms.NextLetter?.ShowLetter();
            Wumble.JumpForJoy();
            UpdateProgress((float)collected / letters.Count);
            if (isLast)
                Run(BeginOutroCutscene());
            else if (collected > 1)
                spelling = Run(SpellSoFar(collected));
        });
        AnalyticsTracker.TrackLetterCollected(ActivityData!.ActivityName, animal.Name, $"{letter}");
        TrackDropOffPoint(collected + DropOffPointLetterCollectedLabelSuffix);
    }

    // O, then O, C, then O, C, T: so the word grows in the ear, too.
    private IEnumerator<Wait?> SpellSoFar(int count)
    {
        do
            yield return Wait.Seconds(SecondsBetweenLetters);
        while (NarratorPlayer.IsAnyoneSpeaking);
        for (var i = 0; i < count; i++)
        {
            var letter = letters[i].Letter;
            Board.PulsateSlot(i);
            yield return Wait.Call(done => NarrationRequests.AnnounceLetterAlphabet(letter, onComplete: done));
            yield return Wait.Seconds(SecondsBetweenLetters / 2);
        }
    }

    private void TryFinishPlatformLayersGeneration() => distributor.ForceAssignLetterToPlatform(Platforms.TryFinishPlatformLayersGeneration());

    private void PointAtLetter() => beam.PointAt(Platforms.NextLetter, (Platforms.NextLetter?.Row ?? 0) - occupied.Row);

    private void ShowChoice() => preview.Show(Platforms.TryGetClosestPlatformByDirection(occupied, Direction.Left), Platforms.TryGetClosestPlatformByDirection(occupied, Direction.Right));

    private IHintHandController? ShowWay()
    {
        if (Wumble.IsBusy)
            return null;
        var side = Platforms.WayOn(occupied);
        var isLeft = side == Direction.Left;
        var button = isLeft ? Arrows.LeftArrowButton : Arrows.RightArrowButton;
        // Beside the arrow, so that it can still be read: from outside and below, or from the middle where the window ends there.
        var hasRoom = Session.Screen.Margin.X > button.Node.Rect!.Size.X;
        var isFromLeft = isLeft == hasRoom;
        var place = button.Node.Rect.OnScreen;
        var hand = HintHandManager.HintTap(Session.MainCamera!.ScreenToWorld(place.Center + place.Size * new Vector2(isFromLeft ? -0.25f : 0.25f, hasRoom ? -0.33f : 0)), TapsOfHand);
        if (hand == null)
            return null;
        hand.ComesFromLeft = isFromLeft;
        Run(Demonstrate(hand, button, side));
        return hand;
    }

    private IEnumerator<Wait?> Demonstrate(IHintHandController hand, AnimatableButton button, Direction side)
    {
        for (var i = 0; i < TapsOfHand; i++)
        {
            yield return Wait.Seconds(SecondsToTap);
            if (!hand.IsAlive || Wumble.IsBusy)
                yield break;
            button.Pulsate(0.92f, 2, 0.12f);
            preview.Lead(side);
            Wumble.Crouch();
            yield return Wait.Seconds(SecondsAfterTap);
        }
    }

    private Vector3? WhatMatters() => flight.Place ?? (isSteering ? (preview.Goal?.Node ?? Platforms.NextLetter?.Letter)?.WorldPosition : Stage.Attraction);

    private IEnumerator<Wait?> TryPrepareForOutroCutscene()
    {
        isSteering = hint.IsEnabled = false;
        Arrows.HideArrowButtons(0.2f);
        yield return Wait.Seconds(0.2f);
        occupied = Platforms.OutroPlatform!;
        Wumble.JumpToPlatform(Direction.None, occupied.Node, FinishWumbleMove);
    }

    // The animal is back, and its name is spelled aloud.
    private IEnumerator<Wait?> BeginOutroCutscene()
    {
        yield return Wait.Seconds(0.5f);
        TrackDropOffPoint("Outro Cutscene Started");
        Platforms.Vanish();
        Board.MoveDown();
        Wumble.JumpToPlatform(Direction.None, Stage.Perch, Wumble.OpenArms, JumperWumble.SizeBesideAnimal, AnimalOnStage.RiseSeconds);
        yield return Wait.For(Stage.ComeBack());
        yield return Wait.Seconds(0.3f);
        for (var i = 0; i < letters.Count; i++)
        {
            var letter = letters[i].Letter;
            Board.PulsateSlot(i);
            yield return Wait.Call(done => NarrationRequests.AnnounceLetterAlphabet(letter, onComplete: done));
        }
        for (var i = 0; i < letters.Count; i++)
        {
            Board.PulsateSlot(i);
            yield return Wait.Seconds(0.08f);
        }
        Wumble.PlayHappyAnimation();
        yield return Wait.Call(done => NarrationRequests.RequestNarration(animal.NameSound, forcePlay: true, onComplete: done));
        yield return Wait.Seconds(1);
        TrackDropOffPoint("Outro Cutscene Completed");
        EndActivitySuccess();
    }

    private void Say(string line) => NarrationRequests.RequestNarration(BaseNarratorData.Line(ActivityData!.ActivityName, line), forcePlay: true);
}
