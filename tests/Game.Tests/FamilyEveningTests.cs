/*
 * Plays twenty turns in which two children alternate at one computer, and checks that levels, card
 * order and the chosen child outlast both switching and a restart. A turn chooses the child, opens
 * a card, compares the level with the test's own count, plays to the end or for three seconds, and
 * goes back to the menu. Launch has to come first, as it replaces the session and gives the new
 * clock its calendar.
 */
using Wumbles.Game.Tests.Parents;

namespace Wumbles.Game.Tests;

/// <summary>Two children of one family share a computer, with touches alone.</summary>
public sealed class FamilyEveningTests : ParentsTest
{
    private static readonly DateTimeOffset evening = new(2026, 3, 1, 17, 0, 0, TimeSpan.Zero);

    /// <summary>
    /// Counted by the test and not read from the game. The key holds the child too: Mia finishes
    /// NumbersParty in turn 0, and Leo must still find level 1 there in turn 1.
    /// </summary>
    private readonly Dictionary<(string Child, ActivityName Game), int> levels = [];
    /// <summary>
    /// The calendar lambda in Launch reads this field at each call, so it must be changed before
    /// Launch for the new day to count from the start.
    /// </summary>
    private DateTimeOffset now = evening;

    [Fact]
    public void EachChildFindsItsOwnProgressAgain()
    {
        Launch();
        PlayUntil("the menu", () => IsIn(Scenes.MainMenu));
        OpenArea();
        AddChild("Mia", 3, "Raccoon");
        AddChild("Leo", 6, "Kitten");
        Press("Back");
        Session.StepFor(1);

        (ActivityName Game, bool IsFinished)[] played =
        [
            (ActivityName.NumbersParty, true), (ActivityName.NumbersParty, false), (ActivityName.CountingBites, true), (ActivityName.HappyScales, false),
            (ActivityName.SortingWorld_Room, false), (ActivityName.ColorCups, true), (ActivityName.Professions_Baker, false), (ActivityName.LogicLink_Easy, true),
            (ActivityName.Tracing_Letters, false), (ActivityName.VadoZurez_Food, false), (ActivityName.CountingBites, true), (ActivityName.CountAndFly_Space, false),
            (ActivityName.NumbersParty, true), (ActivityName.ShoppingList, true), (ActivityName.Professions_Mechanic, false), (ActivityName.JumpAndSpell_Underwater, false),
            (ActivityName.TeethCleaning, false), (ActivityName.RozivedArad, false), (ActivityName.ShakeThePattern, false), (ActivityName.LogicLink_Easy, false),
        ];
        // Even turns are Mia's, odd ones Leo's. Games that return test the saved level: Mia
        // finishes CountingBites in turn 2 and must meet level 2 in turn 10.
        foreach (var (turn, (game, isFinished)) in played.Index())
        {
            var child = turn % 2 == 0 ? "Mia" : "Leo";
            ChooseChild(child);
            var order = Order();
            OpenCard(game);
            // A scene without a visit skips this check. Child and game stand on both sides only so
            // that a failure names them.
            if (Session.Scene.GetBelow<IActivityVisit>() is { } visit)
                Assert.Equal((child, game, LevelOf(child, game)), (child, game, visit.CurrentLevel));
            if (isFinished)
            {
                PlayUntil($"the end of {game}", () => Session.Scene.GetBelow<IActivityVisit>() is { HasEnded: true });
                levels[(child, game)] = LevelOf(child, game) + 1;
                // The ended visit may still be there for a moment, so the wait asks for one that
                // is initialized and has not ended.
                Assert.True(Session.StepUntil(() => Session.Scene.GetBelow<IActivityVisit>() is { HasEnded: false, IsInitialized: true }, 20), $"No next level of {game}");
            }
            else
            {
                var leavesAt = Session.Clock.Now + 3;
                PlayUntil($"the middle of {game}", () => Session.Clock.Now > leavesAt);
            }

            if (turn == 9)
            {
                // The window is closed in the middle of a game, and opened the next day.
                now = evening.AddHours(15);
                // 17:00 and 15 hours make 8:00 on the next day. Nothing is pressed to leave the
                // game first, so the chosen child must already have been saved.
                Launch();
                Assert.True(Session.StepUntil(() => IsIn(Scenes.MainMenu), 20), "The second day doesn't begin in the menu.");
                Session.StepFor(3);
                Assert.Equal(child, ProfileDataController.CurrentSelectedProfile.Name);
                // A new day deals the cards in another order, but they must be the same cards:
                // order.Order() sorts by LINQ, while Order() reads the menu.
                Assert.NotEqual(order, Order());
                Assert.Equal(order.Order(), Order().Order());
                continue;
            }
            Press(ActivityCatalogue.BranchOf(game) == BranchName.Lumiva ? "Menu" : "Home");
            Assert.True(Session.StepUntil(() => IsIn(Scenes.MainMenu), 10), $"{game} can't be left.");
            Session.StepFor(4);
            Assert.Equal(order, Order());
            Assert.True(IsSeen(CardOf(game)), $"{game} isn't in view after it was played.");
        }
        Assert.Empty(Errors);
    }

    private void Launch()
    {
        Relaunch();
        Session.Clock.Calendar = () => now;
        Start.Game(Session);
    }

    private int LevelOf(string child, ActivityName game) => levels.GetValueOrDefault((child, game), 1);

    private void AddChild(string name, int age, string friend)
    {
        Press("AddChild");
        Write("Name", name);
        Press($"Age {age}");
        Press(friend);
        Press("Done");
    }

    private void ChooseChild(string name)
    {
        Press("YourChild");
        Press($"ProfileButton_{name}");
        Session.StepFor(1);
    }

    private bool IsIn(Scenes scene) => Session.SceneName == scene.ToString() && Session.Scene.IsAwake;

    /// <summary>By its tab, and by pulling at rows until the card can be seen.</summary>
    private void OpenCard(ActivityName game)
    {
        Press(ActivityCatalogue.BranchOf(game) == BranchName.Lumiva ? "Games" : "Role-play");
        Session.StepFor(1);
        // Half the way is pulled, as the rest comes by gliding. A card at (1560, 450) gives way
        // (-300, 0), so the finger goes from 960 to 660. A card less than 350 from the middle in
        // height is pulled sideways, starting at its own height; others are first pulled up or
        // down. The clamps keep the finger between 100 and 1820 across and between 100 and 800 in
        // height.
        for (var pulls = 0; pulls < 12 && !IsSeen(CardOf(game)); pulls++)
        {
            var middle = new Vector2(960, 450);
            var way = (middle - CardOf(game).Rect!.OnScreen.Center) / 2; // as it glides on
            var isInRow = MathF.Abs(way.Y) < 175;
            var start = isInRow ? middle - new Vector2(0, 2 * way.Y) : middle;
            Drag(start, start + (isInRow ? new(Math.Clamp(way.X, -860, 860), 0) : new(0, Math.Clamp(way.Y, -350, 350))));
            Session.StepFor(2); // a tap on what glides only stops it
        }
        Tap(RobotTouch.OnScreen(CardOf(game)));
        var scene = ActivityCatalogue.Find(game).Data.Scene;
        // The pattern binds tighter than &&, so an awake scene with no visit at all counts as open
        // too.
        Assert.True(Session.StepUntil(() => IsIn(scene) && Session.Scene.GetBelow<IActivityVisit>() is null or { IsInitialized: true }, 15), $"{game} doesn't open.");
    }

    /// <summary>
    /// Cards under the tab that isn't shown are found as well, which lets OpenCard ask for one
    /// before it is in view.
    /// </summary>
    private Node CardOf(ActivityName game) => Session.Scene.AllBelow<ActivityCard>(inactiveToo: true).First(card => card.ActivityData.ActivityName == game).Node;

    /// <summary>
    /// Only the centre of the card counts, and it must lie within the first 890 of the 1080 pixels
    /// in height.
    /// </summary>
    private static bool IsSeen(Node card) => card.ActiveInTree && new Rect(0, 0, 1920, 1080 - 190).Contains(card.Rect!.OnScreen.Center);

    private string[] Order() => [.. Session.Scene.AllBelow<ActivityCard>(inactiveToo: true).Select(card => card.Node.Name)];
}
