/*
 * Plays the whole main menu through its real scene: tests enter it, touch cards, tabs and the bar
 * at screen positions, let simulated time pass and look at what has moved or opened. Enter loads
 * the scene anew on each call, so nodes found before it belong to the menu that was left. What
 * must outlast a visit, such as the last activity, the card order and the guide's mark, goes
 * through PersistentActivityData and SavedData. Screen positions count upward from the bottom
 * left, 1920 by 1080.
 */
using Utility.UI;

namespace Wumbles.Game.Tests.Shell.MainMenu;

public sealed class MainMenuTests : GameTest
{
    /// <summary>
    /// xUnit makes a new instance for each test case, so the services start afresh before every
    /// Enter.
    /// </summary>
    public MainMenuTests() => Start.Services(Session);

    private MainMenuTabBase Tab => Session.Scene.GetBelow<MainMenuManager>()!.ActiveTab!;

    private TopUIController Bar => Session.Scene.GetBelow<TopUIController>()!;

    /// <summary>
    /// The default leaves the menu two seconds to arrive. A test that must act or listen before
    /// then passes a shorter time.
    /// </summary>
    private void Enter(float seconds = 2)
    {
        SceneLoader.LoadScene(Scenes.MainMenu);
        Session.StepFor(seconds);
    }

    private void Tap(Component thing) => Tap(thing.Node.Rect!.OnScreen.Center);

    /// <summary>
    /// Looks among inactive nodes as well, so a card is found whichever tab is open. First throws
    /// if the activity has no card.
    /// </summary>
    private ActivityCard Card(ActivityName name) =>
        Session.Scene.AllBelow<ActivityCard>(inactiveToo: true).First(card => card.ActivityData.ActivityName == name);

    private ButtonTab Button(BranchName branch) => Bar.Tabs.First(tab => tab.MainMenuTab!.BranchName == branch).ButtonTab!;

    [Fact]
    public void EveryActivityHasItsCard()
    {
        Enter();
        var cards = Session.Scene.AllBelow<ActivityCard>(inactiveToo: true).Select(card => card.ActivityData.ActivityName);
        // None is added to the names on the cards because no card is expected for it. Whatever
        // Except leaves over is an activity without a card.
        Assert.Empty(Enum.GetValues<ActivityName>().Except([ActivityName.None, .. cards]));
        Assert.Distinct(cards);
    }

    [Fact]
    public void ACardOpensItsGameAndIsCelebratedAfterwards()
    {
        Enter();
        Tap(Card(ActivityName.CountingBites));
        Tap(Card(ActivityName.NumbersParty)); // too late: the first one counts
        Assert.True(Session.StepUntil(() => Session.SceneName == nameof(Scenes.CountingBites), 5));
        Assert.Equal(BranchName.Lumiva, PersistentActivityData.LastPlayedBranchName);

        // Only half a second, so that the listener below is in place before the card is
        // celebrated.
        Enter(0.5f);
        var celebrations = 0;
        // The card is looked up again at each request, since the second Enter builds new nodes and
        // a remembered one would no longer match.
        MainMenuRow.OnParticlesRequest += card => celebrations += card.Node == Card(ActivityName.CountingBites).Node ? 1 : 0;
        Session.StepFor(4);
        // A second visit without a game in between must not celebrate again, so the count stays at
        // 1.
        Enter(4);
        Assert.Equal(1, celebrations);
        Assert.Empty(Errors);
    }

    /// <summary>Small fingers slide while they tap. Who pushes or pulls the row wants to see more of it.</summary>
    [Theory]
    [InlineData(35, 0.9f, 1)]
    [InlineData(50, 0.5f, 1)]
    [InlineData(50, 0.1f, 0)]
    [InlineData(100, 0.9f, 0)]
    public void ACardHearsAFingerThatSlidesALittle(float way, float seconds, int expected)
    {
        // Once to the left and once upward. Both distance and speed decide: 50 pixels in 0.5
        // seconds (100 per second) still open the card, the same way in 0.1 seconds (500 per
        // second) doesn't, and 100 pixels are too far even at about 111 per second.
        foreach (var direction in new[] { -Vector2.UnitX, Vector2.UnitY })
        {
            Enter();
            var opened = 0;
            var card = Card(ActivityName.CountingBites);
            card.OnCardClicked += _ => opened++;
            // Read before the drag, because the row may move along with the finger.
            var place = card.Node.Rect!.OnScreen.Center;
            Drag(place, place + direction * way, seconds);
            Assert.Equal(expected, opened);
        }
    }

    /// <summary>The tap sends the list to its top a second time, before the cards have become touchable.</summary>
    [Fact]
    public void TappingTheOpenTabWhileItArrivesLeavesTheCardsAlive()
    {
        Enter();
        Tap(Button(BranchName.Zudadezadar));
        Tap(Button(BranchName.Lumiva));
        Tap(Button(BranchName.Lumiva));
        Session.StepFor(2);
        Assert.True(Card(ActivityName.NumbersParty).IsInteractive);
    }

    [Fact]
    public void TheCardJustPlayedIsBroughtIntoView()
    {
        Enter();
        foreach (var name in new[] { ActivityName.VadoZurez_Food, ActivityName.ShakeThePattern, ActivityName.Professions_Hairdresser, ActivityName.NumbersParty })
        {
            var card = Card(name);
            // Stands in for a finished game: the next Enter finds this card as the one last
            // played.
            PersistentActivityData.SetCurrentActivityData(card.ActivityData, ActivityCatalogue.BranchOf(name));
            Enter(4);
            var place = Card(name).Node.Rect!.OnScreen;
            // The card must lie wholly within the width, and its upper edge below 1080 - 150 =
            // 930, which keeps the topmost 150 pixels free.
            Assert.True(place.X >= 0 && place.Right <= 1920 && place.Y >= 0 && place.Top < 1080 - 150, $"{name} lies at {place}");
        }
    }

    /// <summary>A child who comes home taps at once, and would get another game.</summary>
    [Fact]
    public void WhenTheSheetOpensTheRowStandsStill()
    {
        const ActivityName Last = ActivityName.VadoZurez_Food;
        Enter();
        PersistentActivityData.SetCurrentActivityData(Card(Last).ActivityData, ActivityCatalogue.BranchOf(Last));
        // The old scene is kept for comparison, because the new one bears the same name and
        // SceneName couldn't tell them apart.
        var left = Session.Scene;
        LoadingScreen.TryShowLoadingScreen(() => SceneLoader.LoadScene(Scenes.MainMenu));
        Assert.True(Session.StepUntil(() => Session.Scene != left && !LoadingScreen.IsWaiting, 10));
        Session.StepFor(0.25f); // it has hardly begun to open
        var place = Card(Last).Node.Rect!.OnScreen.X;
        // The card must be in view already. Otherwise a row that stands still in the wrong place
        // would pass the loop below.
        Assert.InRange(place, 0, 1700);
        for (var step = 0; step < 60; step++)
        {
            Session.Step();
            // Compared with the first place and not with the step before, so that a slow drift
            // adds up and is noticed. One pixel is allowed.
            Assert.Equal(place, Card(Last).Node.Rect!.OnScreen.X, 1f);
        }
    }

    [Fact]
    public void TheHillsFollowTheOpenTab()
    {
        Enter();
        // The picture itself is only the way to its parent, whose offset is what moves.
        var hill = Session.Scene.AllBelow<UiImage>().Last(image => image.Node.Name == "Grass").Node.Parent!.Rect!;
        var rest = hill.Offset.Y;
        Tap(Button(BranchName.Zudadezadar));
        Session.StepFor(2);
        // Pulling 600 pixels upward scrolls the open list, and the hills must rise with it by more
        // than 50.
        Drag(new(960, 300), new(960, 900));
        Session.StepFor(0.5f);
        Assert.True(hill.Offset.Y > rest + 50);
        Bar.OpenTabByBranch(BranchName.Lumiva); // its list has not moved
        Session.StepFor(1);
        Assert.Equal(rest, hill.Offset.Y, 0.5f);
    }

    [Fact]
    public void StarsShowTheWayOnSlowComputersToo()
    {
        Enter();
        // Slow pictures are noted by hand, since simulated time has no drawing speed of its own
        // that would make the computer look slow.
        for (var i = 0; i < 300; i++)
            Session.Ornaments.NotePicture(50);
        Session.StepFor(4);
        var stars = Session.Scene.GetBelow<GuideToCategoryButton>()!.ParticlesTrailController.Particles!;
        Assert.True(stars.Count > 0);
        // With no touch for this long the stars must run out. The tap below lands on the bar and
        // opens no card, yet is enough to bring them back.
        Session.StepFor(40);
        Assert.Equal(0, stars.Count); // nobody is there
        Tap(new Vector2(1340, 1000)); // the bar
        Session.StepFor(1);
        Assert.True(stars.Count > 0);
    }

    [Fact]
    public void TheGuideLeadsToTheOtherTabOnce()
    {
        Enter();
        var guide = Session.Scene.GetBelow<GuideToCategoryButton>()!;
        Assert.Equal(1, guide.Node.Index);
        guide.Click();
        Session.StepFor(1);
        Assert.Equal(BranchName.Zudadezadar, Tab.BranchName);
        // This mark outlasts the scene, and so the menu entered next has no guide any more.
        Assert.Equal(1, SavedData.GetInt("guided_Zudadezadar"));
        Enter();
        Assert.Null(Session.Scene.GetBelow<GuideToCategoryButton>());
    }

    [Fact]
    public void ARowKeepsItsOrderForADay()
    {
        // The clock is replaced by a variable that the test moves on by hand. The lambda reads it
        // at each call, so later changes to it count at once.
        var now = new DateTimeOffset(2026, 3, 1, 9, 0, 0, TimeSpan.Zero);
        Session.Clock.Calendar = () => now;
        Enter();
        var order = Order();
        // 9 + 14 = 23 o'clock, still the same day, so the order must stay.
        now = now.AddHours(14);
        Enter();
        Assert.Equal(order, Order());
        Assert.Equal(order, SavedData.GetString("Order_Of_Cards").Split('|'));

        // Two hours later it is 1 o'clock on the next day. Only 16 hours have passed since the
        // first visit: the calendar day decides, not a span of 24 hours.
        now = now.AddHours(2);
        Enter();
        Assert.NotEqual(order, Order());
        Assert.Equal("03/02/2026 00:00:00", SavedData.GetString("Last_Shuffle_Date"));

        // A saved date that can't be read must not stop the menu. It shuffles and counts as
        // shuffled today.
        SavedData.SetString("Last_Shuffle_Date", "not a date");
        Enter();
        Assert.True(MainMenuRow.HasShuffledToday);

        // Reads the cards in the order of their nodes, which is the order the player sees and the
        // one saved with '|' between the names.
        string[] Order() => [.. Session.Scene.AllBelow<MainMenuRow>().First(row => row.ShuffleCardsOnNextDay)
            .ContentParent.AllBelow<ActivityCard>().Select(card => card.Node.Name)];
    }

    [Fact]
    public void TheBarMakesRoomAndComesBack()
    {
        Enter();
        var bar = Bar.PanelBackground.Node.Rect!;
        var rest = bar.Offset.Y;
        // The finger stays down, so the bar is seen to leave during the drag already, not only
        // after it.
        Drag(new(960, 300), new(960, 900), release: false);
        Session.StepFor(0.5f);
        Assert.True(bar.Offset.Y > 100);
        Session.Input.Release(new(960, 900));
        // One second after the release the bar is still away, and after 2.5 seconds it must be
        // back at rest.
        Session.StepFor(1);
        Assert.True(bar.Offset.Y > 100);
        Session.StepFor(1.5f);
        Assert.Equal(rest, bar.Offset.Y, 0.5f);

        // Hidden by one tab, it must not stay away in another that doesn't hide it.
        Drag(new(960, 300), new(960, 700), release: false);
        Session.StepFor(0.5f);
        // The tab changes while the finger is still down, so no release has told the bar to
        // return.
        Bar.OpenTabByBranch(BranchName.Videos);
        Session.StepFor(1);
        Assert.Equal(rest, bar.Offset.Y, 0.5f);
    }

    [Fact]
    public void TheBarTakesNoCardFromUnderTheFinger()
    {
        Enter();
        Drag(new(960, 100), new(960, 700));
        var bar = Bar.PanelBackground.Node.Rect!;
        // First the bar must have gone, then be on its way back. The tap falls in just that
        // moment, when bar and card compete for the same place.
        Assert.True(Session.StepUntil(() => bar.Offset.Y > 100, 1));
        Assert.True(Session.StepUntil(() => bar.Offset.Y < 100, 3));
        // Looks for whichever card lies under the point, as the rows are shuffled. First throws if
        // there is none, so the tap can't miss unnoticed.
        var card = Tab.MenuRows.SelectMany(static row => row.ActivityCards).First(card => card.Node.Rect!.OnScreen.Contains(new(500, 960)));
        var opened = 0;
        card.OnCardClicked += _ => opened++;
        Tap(new Vector2(500, 960));
        Assert.Equal(1, opened);
    }

    [Fact]
    public void TheBarMakesRoomForTheWheelToo()
    {
        Enter();
        var bar = Bar.PanelBackground.Node.Rect!;
        Session.Input.Move(new(960, 500));
        // Four notches, 0.2 seconds apart, make one longer scroll without any finger on the
        // screen.
        for (var notch = 0; notch < 4; notch++)
        {
            Session.Input.Scroll(-1);
            Session.StepFor(0.2f);
        }
        Assert.True(bar.Offset.Y > 100);
    }

    [Fact]
    public void AMonkeyLeavesALiveMenu()
    {
        // The fixed seed gives the same 1200 touches on every run, so a failure can be repeated.
        var random = new Random(11);
        Enter();
        for (var taps = 0; taps < 20 * 60; taps++)
        {
            var place = new Vector2(random.Next(1920), random.Next(1080));
            if (random.Next(3) == 0)
                Drag(place, new(random.Next(1920), random.Next(1080)), 0.05f);
            else
                Tap(place);
            // A touch may have opened a game. The menu is entered again and touched after only 0.1
            // seconds, while it is still arriving.
            if (Session.SceneName != nameof(Scenes.MainMenu))
                Enter(0.1f);
        }
        Session.StepFor(5);
        if (Session.SceneName != nameof(Scenes.MainMenu))
            Enter();
        // Changing tabs there and back leads to a known tab, whichever one the monkey left open.
        // Then a card must still open its game.
        Tap(Button(BranchName.Videos));
        Tap(Button(BranchName.Lumiva));
        Session.StepFor(2);
        Tap(Card(ActivityName.NumbersParty));
        Assert.True(Session.StepUntil(() => Session.SceneName == nameof(Scenes.NumbersParty), 5));
        Assert.Empty(Errors);
    }
}
