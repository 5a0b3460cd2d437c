/*
 * Opens the main map and checks its endless landscape, its links to the activities and the way
 * into a game and back. OpenMap waits until the scene is awake, while OpenMapAndWait also waits
 * until the links can be touched, which comes later. Ring, Camera and Links are looked up anew at
 * each use, so they stay right after a scene has been opened again.
 */
using MainMap;
using InfiniteScrollController = MainMap.InfiniteScrollController;

namespace Wumbles.Game.Tests.Shell.MainMap;

public sealed class MainMapTests : GameTest
{
    /// <summary>
    /// Halfway across a screen 1920 wide, so a pull of 900 either way ends at 60 or 1860 and stays
    /// on the screen.
    /// </summary>
    private static readonly Vector2 meadow = new(960, 60);

    private InfiniteScrollController Ring => Session.Scene.GetBelow<InfiniteScrollController>()!;

    private Camera Camera => Session.MainCamera!;

    private void OpenMap()
    {
        Session.Open(MainMapScene.Name, MainMapScene.Build);
        Assert.True(Session.StepUntil(() => Session.SceneName == MainMapScene.Name && Session.Scene.IsAwake, 5));
    }

    private void OpenMapAndWait()
    {
        OpenMap();
        Assert.True(Session.StepUntil(() => Links.All(link => link.IsInteractive), 6));
        Session.StepFor(0.5f);
    }

    private ActivityLink[] Links => [.. Session.Scene.AllBelow<ActivityLink>()];

    private ActivityLink Link(ActivityName activity) => Links.First(link => link.LinkedActivity.ActivityName == activity);

    /// <summary>
    /// Aims one unit above the link's origin and not at the origin itself.
    /// </summary>
    private Vector2 OnScreen(ActivityLink link) => Camera.WorldToScreen(link.Node.WorldPosition + new Vector3(0, 1, 0));

    private void Pull(float way)
    {
        Drag(meadow, meadow with { X = meadow.X + way });
        // Gives the map time to come to rest, as the checks after a pull look at its final
        // position.
        Session.StepFor(2);
    }

    [Fact]
    public void EveryActivityHasItsOwnLandmark()
    {
        Start.Services(Session);
        OpenMapAndWait();
        // Compares the order too: one link for each activity, in the order of the catalogue.
        Assert.Equal(ActivityCatalogue.Make().Select(activity => activity.Name), Links.Select(link => link.LinkedActivity.ActivityName));
        Assert.Empty(Errors);
    }

    [Fact]
    public void NothingCanBeTouchedUntilTheMapHasOpened()
    {
        Start.Services(Session);
        OpenMap();
        // The scene is awake but the links are not open yet. Neither the drag may move the camera
        // nor the tap choose an activity.
        Session.StepFor(2);
        Drag(new(300, 300), new(1600, 300));
        Tap(OnScreen(Link(ActivityName.CountingBites)));
        Assert.Equal(0, Camera.Node.X);
        Assert.False(PersistentActivityData.IsActivityDataSet);
    }

    /// <summary>However far it is pulled, there is always ground under the whole view, and the middle link stands out.</summary>
    [Theory]
    [InlineData(-900)]
    [InlineData(900)]
    public void TheLandscapeNeverEnds(float way)
    {
        Start.Services(Session);
        OpenMapAndWait();
        // The widths together make one full round. Pulling until the camera is farther away than
        // that makes the segments repeat, so the places where they are moved and joined come into
        // view.
        var around = Ring.Segments.Sum(segment => segment.Width);
        for (var pulls = 0; MathF.Abs(Camera.Node.X) <= around; pulls++)
        {
            Assert.True(pulls < 100, "It did not come once around.");
            Pull(way);
            var view = Camera.View;
            // Tests the ground at each whole unit across the view. The small tolerance allows for
            // rounding where two segments meet.
            for (var x = view.X; x <= view.Right; x += 1)
                Assert.Contains(Ring.Segments, segment => MathF.Abs(segment.Node.WorldPosition.X - x) <= segment.Width / 2 + 0.01f);
            var middle = Links.MinBy(link => MathF.Abs(link.Node.WorldPosition.X - Camera.Node.X));
            Assert.Equal(middle, Ring.CurrentClosestActivityLink);
            // Each link is measured against its own first scale, since they need not be equally
            // large. Exactly one may be more than a tenth larger.
            Assert.Single(Links, link => link.Node.Scale.X > link.InitScale.X * 1.1f);
        }
    }

    /// <summary>Two games in a row: the second must not start with the first one's data.</summary>
    [Fact]
    public void ALinkOpensItsOwnActivityAndTheMapRemembersIt()
    {
        Start.Services(Session);
        var played = ActivityCatalogue.Make().First(activity => activity.Name == ActivityName.NumbersParty).Data;
        PersistentActivityData.SetCurrentActivityData(played, BranchName.Lumiva);
        OpenMapAndWait();
        var link = Link(ActivityName.CountingBites);
        // Noted now, because the link goes away with its scene.
        var x = link.Node.WorldPosition.X;
        Tap(OnScreen(link));
        Tap(OnScreen(Link(ActivityName.NumbersParty))); // too late
        Assert.True(Session.StepUntil(() => Session.SceneName == nameof(Scenes.CountingBites) && Session.Scene.IsAwake, 8));
        Assert.True(PersistentActivityData.TryConvertCurrentActivityData(out BaseActivityData? data));
        Assert.Equal(ActivityName.CountingBites, data.ActivityName);

        OpenMap();
        // The new map must open with the camera at the link that was played, not at 0 where a
        // fresh map begins.
        Assert.Equal(x, Camera.Node.X, 0.01f);
        Assert.Empty(Errors);
    }

    [Fact]
    public void ARobotFindsAGameAndPlaysIt()
    {
        Start.Services(Session);
        OpenMap();
        var fault = new Robot(Session).Play(600);
        // Null means that the robot met no trouble. Passing the text along shows what went wrong
        // if the check fails.
        Assert.True(fault == null, fault);
        Assert.Empty(Errors);
    }

    [Fact]
    public void AMonkeyBreaksNothing()
    {
        Start.Services(Session);
        OpenMap();
        var random = new Random(3);
        // Fetched once, since with all links switched off the scene stays the same throughout.
        var ways = Links;
        for (var steps = 0; steps < 90 * Clock.StepsPerSecond; steps++)
        {
            var place = new Vector2(random.Next(1920), random.Next(1080));
            var finger = random.Next(3);
            // Out of twelve numbers one presses, two move, one releases and eight do nothing.
            // Presses and releases are not paired, so fingers also move without a press, press
            // twice or stay down for long.
            switch (random.Next(12))
            {
                case 0: Session.Input.Press(place, finger); break;
                case 1 or 2: Session.Input.Move(place, finger); break;
                case 3: Session.Input.Release(place, finger); break;
                default: break;
            }
            foreach (var link in ways)
                link.IsInteractive = false; // or it would soon be in a game
            Session.Step();
            // Checked after each step, so even a gap under the camera that lasts a single step is
            // found.
            Assert.Contains(Ring.Segments, segment => MathF.Abs(segment.Node.WorldPosition.X - Camera.Node.X) <= segment.Width / 2 + 0.01f);
        }
        Assert.Empty(Errors);
    }
}
