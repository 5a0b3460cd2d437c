/*
 * Plays the letters game as a whole: tracing, the reward with its word card, the arrows, the
 * collection and the stored progress. A case opens the game, often after storing a letter to begin
 * with, and lets Trace write it with the touches that the game itself offers. The reward then runs
 * on with the session's time, so the cases act in the middle of it or wait for WholeReward to see
 * what follows.
 */
using Activities.Tracing;
using Audio;

namespace Wumbles.Game.Tests.Games.Tracing;

public sealed class TracingTests() : ActivityTest<TracingActivityManager>(ActivityName.Tracing_Letters)
{
    /// <summary>
    /// Seconds to wait after Trace until the reward is over and the next letter has come.
    /// </summary>
    private const float WholeReward = 4.2f;

    private const string LastOpened = "Tracing_Letters_LastOpenedCollection";

    /// <summary>
    /// Asks for a new touch before each stroke and follows its path at 0.06 seconds a point. It
    /// ends when the game offers anything but a single touch with a path, when the letter changes,
    /// or after five strokes, so it can't run forever.
    /// </summary>
    private void Trace()
    {
        var name = Game.CurrentCollectionName;
        var touches = new List<RobotTouch>();
        for (var strokes = 0; strokes < 5 && Game.CurrentCollectionName == name; strokes++)
        {
            touches.Clear();
            Game.OfferTouches(touches);
            if (touches is not [{ Path: { } path }])
                return;
            Session.Input.Press(path[0]);
            foreach (var place in path)
            {
                Session.Input.Move(place);
                Session.StepFor(0.06f);
            }
            Session.Input.Release(path[^1]);
            Session.StepFor(0.1f);
        }
    }

    private void Click(Node button)
    {
        Tap(RobotTouch.OnScreen(button));
        Session.StepFor(0.5f);
    }

    [Fact]
    public void AFinishedLetterLeadsToTheNextOne()
    {
        Open(level: 1);
        Trace();
        Assert.Equal("A", Game.CurrentCollectionName);
        // The next letter is stored while the finished one is still shown, so leaving during the
        // reward loses nothing.
        Assert.Equal("B", ChildProgress.Get(LastOpened)); // for whoever leaves now
        Session.StepFor(WholeReward);
        Assert.Equal("B", Game.CurrentCollectionName);
    }

    [Fact]
    public void ACardTakesNothingOverFromTheLastOne()
    {
        Open(level: 1);
        Trace();
        Session.StepFor(WholeReward);
        var card = Game.UIController.WordController;
        Assert.False(card.Node.Active);
        // The second entry, B, is put on the card by hand after A has had its turn; nothing of A
        // may be left on it.
        var bee = (TracingLetterCollectionData)new TracingLetterCollectionDataset().BaseDataCollections[1];
        card.AnimateWord(bee.WordData, bee.LetterName, static () => { }, static () => { });
        Session.StepFor(0.1f);
        Assert.Empty(card.Text.Node.Children);
    }

    [Fact]
    public void WhoTapsTheCardHearsItsLetterFirst()
    {
        var words = 0;
        Open(level: 1);
        NarrationRequests.OnLetterAlphabetWordRequest += (_, _, _, _) => words++;
        Trace();
        Session.StepFor(0.5f);
        Tap(Session.MainCamera!.WorldToScreen(Game.UIController.WordController.Picture.Node.WorldPosition));
        Session.StepFor(0.1f);
        // Right after the tap the word must not have been asked for yet. It has to follow within
        // the next 2.5 seconds, and just once.
        Assert.Equal(0, words);
        Session.StepFor(2.5f);
        Assert.Equal(1, words);
    }

    [Fact]
    public void NothingBeginsBehindTheCollection()
    {
        Open(level: 1);
        Trace();
        Click(Game.UIController.SelectionMenuButton.Node);
        // The reward's whole time passes with the collection open, and the letter must stay.
        // Closing the panel then brings the next one.
        Session.StepFor(WholeReward);
        Assert.Equal("A", Game.CurrentCollectionName);
        Click(Game.ScrollMenuPanel.ClosePanelButton.Node);
        Assert.Equal("B", Game.CurrentCollectionName);
    }

    [Fact]
    public void TheArrowOnwardsInvitesOnlyOnceTheLetterIsFinished()
    {
        ChildProgress.Set(LastOpened, "M");
        Open(level: 1);
        Session.StepFor(0.5f);
        var arrow = Game.UIController.NextCollectionButton.Node.Get<UiImage>()!;
        Assert.Equal(Art.Ui.ButtonForth, arrow.Sprite);
        // Only tracing changes the picture on the arrow, and once the reward is over it has to be
        // back to the plain one.
        Trace();
        Assert.Equal(Art.Ui.ButtonNext, arrow.Sprite);
        Session.StepFor(WholeReward);
        Assert.Equal(Art.Ui.ButtonForth, arrow.Sprite);
    }

    [Fact]
    public void AnArrowEndsTheReward()
    {
        ChildProgress.Set(LastOpened, "M");
        Open(level: 1);
        Trace();
        Click(Game.UIController.PreviousCollectionButton.Node);
        Assert.Equal("L", Game.CurrentCollectionName);
        Session.StepFor(0.5f);
        Assert.DoesNotContain(Session.Scene.AllBelow<ParticleSystem>(), static particles => particles.Count > 30); // confetti
        // Had the reward gone on in secret, it would lead to another letter within this time.
        Session.StepFor(WholeReward);
        Assert.Equal("L", Game.CurrentCollectionName);
    }

    [Fact]
    public void ALetterThatIsGoneIsTheFirstOne()
    {
        ChildProgress.Set(LastOpened, "Ampersand");
        Open(level: 1);
        Trace();
        Session.StepFor(WholeReward);
        // The unknown name made the game begin with A, so the letter after it is B.
        Assert.Equal("B", Game.CurrentCollectionName);
        Assert.Empty(Errors);
    }

    [Fact]
    public void TouchesOnTheCollectionLeaveTheLetterAlone()
    {
        Open(level: 1);
        var wumble = Game.TracingController.DraggingObj;
        // Taken before the collection opens, so that the drag crosses the very place where the
        // Wumble stands.
        var start = RobotTouch.OnScreen(wumble.Node);
        Click(Game.UIController.SelectionMenuButton.Node);
        Drag(start, start - new Vector2(60, 200), release: false);
        Assert.Equal(0, wumble.Progress);
    }

    [Fact]
    public void ItsGroundIsNotHeardInTheMenu()
    {
        Open(level: 1);
        Session.StepFor(1);
        // Makes sure that there was a sound to end; otherwise the check in the menu would prove
        // nothing.
        Assert.NotEmpty(Loops);
        SceneLoader.LoadScene(Scenes.Bootloader);
        Session.StepFor(0.5f);
        Assert.Empty(Loops);
    }

    /// <summary>
    /// Searched anew at each use, and below Session.Kept rather than the scene, so a loop that
    /// outlasts the change of scene is found.
    /// </summary>
    private IEnumerable<AudioObject> Loops => Session.Kept.AllBelow<AudioObject>().Where(sound => sound.IsLooping);
}
