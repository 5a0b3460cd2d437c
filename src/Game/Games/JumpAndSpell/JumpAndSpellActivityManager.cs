using Wumbles.Analytics;
using Wumbles.Engine.Testing;

namespace Activities.JumpAndSpell;

/// <summary>An animal's name flies apart. The child jumps up after its letters and brings them back in order.</summary>
public sealed class JumpAndSpellActivityManager : BaseActivityController<JumpAndSpellActivityData>, IOffersTouches
{
    private const float NearWumble = 0.2f;
    private const float GreetingSeconds = 2.2f;
    private const string LettersCollectedLabelSuffix = "_LettersCollected";

    private LettersDistributor distributor = null!;
    private WorldPlatform occupied = null!;
    private JumperThemeData theme = null!;
    private AnimalName animal;
    private string word = "";
    private IdleHint hint = null!;
    private int jumpsCount;
    private bool isSteering;

    public PlatformsManager Platforms { get; private set; } = null!;

    public LettersBoard Board { get; private set; } = null!;

    public JumperWumble Wumble { get; private set; } = null!;

    public JumpAndSpellBackground Background { get; private set; } = null!;

    public JumpAndSpellUI Arrows { get; private set; } = null!;

    public AnimalOnStage Stage { get; private set; } = null!;

    /// <summary>The world of the tapped card, with the animal for the child's level.</summary>
    public void AddWorld(Node scene)
    {
        theme = JumperThemeData.Of(ActivityData!.JumperTheme);
        animal = JumpAndSpellAnimalsTracker.Choose(theme.ThemeName, theme.Animals, (JumpAndSpellDifficultyData)ChosenDifficulty!);
        word = animal.ToString().ToUpperInvariant();
        distributor = new(word, theme.LettersColor, Session.Random, PlaceLastLetter);
        Background = JumpAndSpellBackground.Add(scene, theme);
        Platforms = scene.Add("Platforms").Add(new PlatformsManager { PlatformSprites = theme.PlatformSprites });
        Platforms.OnNewPlatformLayerGenerated = layer => distributor.Offer(layer, occupied?.Row - 2 ?? 0);
        occupied = Platforms.Begin();
        Board = LettersBoard.Add(scene, word, theme.LettersColor);
        Arrows = JumpAndSpellUI.Add(scene, theme.Arrow);
        Stage = AnimalOnStage.Add(scene, animal, theme.PlatformSprites, word, theme.LettersColor);
        Wumble = JumpAndSpellScene.AddWumble(scene, theme);
        Wumble.Node.Add(new WatchesPlace { Wumble = Wumble.SpineController, Place = () => isSteering ? Platforms.NextLetter?.Letter.WorldPosition : Stage.Attraction });
        scene.Add("Window").Add(new LyingWindow { Frame = Frame, Arrows = Arrows, Board = Board, Platforms = Platforms });
        Frame.EndScreen!.Invite(Wumble.SpineController);
        Frame.EndScreen.Stage!.AddUi("Animal", Vector2.Zero, at: new(-400, 20)).AddJumperAnimal("Figure", $"{animal}", height: 520);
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
        Background.Background.OnClickSpecific += button => MoveWumbleTowards(button.LastClickWorldPosValid.X);
        hint = Node.Add(new IdleHint
        {
            Show = () => HintHandManager.HintTap(PlaceOf(Platforms.WayOn(occupied) == Direction.Left ? Arrows.LeftArrowButton.Node : Arrows.RightArrowButton.Node), 3),
            IsEnabled = false,
        });
    }

    protected override void ContinueInitializationNextFrame()
    {
        base.ContinueInitializationNextFrame();
        Run(Opening());
    }

    protected override void EndActivitySuccess()
    {
        JumpAndSpellAnimalsTracker.RemoveAnimalFromAvailable(theme.ThemeName, theme.Animals, animal);
        base.EndActivitySuccess();
    }

    protected override void TrackActivityCompletedAnalyticsEvents()
    {
        AnalyticsTracker.TrackJumpsPerLevel(ActivityData!.ActivityName, CurrentLevel, true, jumpsCount);
        AnalyticsTracker.TrackWordCompleted(ActivityData.ActivityName, animal);
        base.TrackActivityCompletedAnalyticsEvents();
    }

    protected override void TrackActivityExitAnalyticsEvents()
    {
        AnalyticsTracker.TrackJumpsPerLevel(ActivityData!.ActivityName, CurrentLevel, false, jumpsCount);
        base.TrackActivityExitAnalyticsEvents();
    }

    // The animal sits there, its name flies off, and the Wumble goes after it.
    private IEnumerator<Wait?> Opening()
    {
        NarrationRequests.AnnounceActivity();
        yield return Wait.Seconds(GreetingSeconds);
        Say("IntroWaitSound");
        yield return Wait.For(Stage.ScatterLetters());
        Say("IntroLettersScatteredSound");
        Platforms.Appear();
        Wumble.JumpToPlatform(Direction.None, occupied.Node, () =>
        {
            Board.ShowBoard();
            Arrows.ShowArrowButtons(0.3f);
            isSteering = true;
            hint.IsEnabled = true;
        });
    }

    private void MoveWumbleTowards(float x)
    {
        var way = x - Wumble.Node.WorldPosition.X;
        if (MathF.Abs(way) > NearWumble)
            MoveWumble(way < 0 ? Direction.Left : Direction.Right);
    }

    private void MoveWumble(Direction side)
    {
        if (!isSteering || Wumble.IsBusy)
            return;
        if (Platforms.Target(occupied, side) is not { } target)
        {
            MistakesCount++;
            NarrationRequests.GiveNegativeFeedback();
            Wumble.FallDown(side, occupied.Node, occupied.PulsatePlatform);
            return;
        }
        jumpsCount++;
        hint.NoteProgress();
        occupied = target;
        Platforms.MovePlatformsDown();
        Background.MoveDown();
        Wumble.JumpToPlatform(side, target.Node, Land);
    }

    private void Land()
    {
        occupied.PulsatePlatform();
        if (occupied.Character == null)
            return;
        Wumble.PlayHappyAnimation();
        NarrationRequests.AnnounceLetterAlphabet((LetterName)(distributor.NextLetter - 'A'));
        var isLast = occupied == Platforms.OutroPlatform;
        if (isLast)
        {
            isSteering = hint.IsEnabled = false;
            Arrows.HideArrowButtons(0.2f);
        }
        occupied.MoveLetterTo(Board.NextSlotPlace, () =>
        {
            Board.FillNext();
            if (isLast)
                Run(Closing());
        });
        distributor.Collect();
        TrackDropOffPoint(distributor.LettersCollected + LettersCollectedLabelSuffix);
        UpdateProgress((float)distributor.LettersCollected / word.Length);
    }

    private void PlaceLastLetter() => distributor.Force(Platforms.FinishGeneration());

    // The animal is back, and its name is spelled aloud.
    private IEnumerator<Wait?> Closing()
    {
        yield return Wait.Seconds(0.5f);
        Platforms.Node.Active = false;
        Stage.ComeBack();
        Board.MoveDown();
        Wumble.JumpToPlatform(Direction.None, Stage.Perch, Wumble.PlayHappyAnimation, JumperWumble.SizeBesideAnimal);
        yield return Wait.Seconds(1);
        for (var i = 0; i < word.Length; i++)
        {
            var letter = (LetterName)(word[i] - 'A');
            Board.HopLetter(i);
            yield return Wait.Call(done => NarrationRequests.AnnounceLetterAlphabet(letter, onComplete: done));
        }
        for (var i = 0; i < word.Length; i++)
        {
            Board.HopLetter(i);
            yield return Wait.Seconds(0.08f);
        }
        yield return Wait.Call(done => NarrationRequests.RequestNarration(SoundClip.Get($"voice/Animal/{animal}"), forcePlay: true, onComplete: done));
        yield return Wait.Seconds(1);
        EndActivitySuccess();
    }

    private void Say(string line) => NarrationRequests.RequestNarration(BaseNarratorData.Line(ActivityData!.ActivityName, line), forcePlay: true);

    private Vector3 PlaceOf(Node button) => Session.MainCamera!.ScreenToWorld(button.Rect!.OnScreen.Center);
}
