/*
 * Plays the linking activity with simulated touches and checks how its pictures are dealt. The
 * touch tests go through Start, which opens a level and clicks the remote, then drag one box of a
 * magnet towards another and read the result from the selected part. The dealing test opens no
 * level: it calls the static dealing methods directly with the session's random source, for each
 * difficulty step of two cards. The test of the acts reads only the icon dataset and the sound
 * clips.
 */
using Activities.LogicLink;

namespace Wumbles.Game.Tests.Games.LogicLink;

public sealed class LogicLinkTests() : ActivityTest<LogicLinkActivityManager>(ActivityName.LogicLink_Easy)
{
    /// <summary>
    /// Asked anew at each use, so it follows the game to whichever part is selected, and a level
    /// must be open first.
    /// </summary>
    private LinkingPart Part => Game.PartsController.CurrentSelectedPart!;

    /// <summary>
    /// Clicks the remote instead of waiting for it to go off by itself, then gives the boxes two
    /// seconds before a test touches them.
    /// </summary>
    private void Start(int level)
    {
        Open(level);
        Session.Scene.GetBelow<LinkWumble>()!.RemoteButton.Click();
        Session.StepFor(2);
    }

    /// <summary>
    /// The press gets a step of its own and each of the 15 moves another, so the game sees the
    /// finger travel rather than jump. The last move has i / 15f = 1 and so lands exactly on the
    /// place of release. The wait runs after letting go.
    /// </summary>
    private void Drag(Node thing, Vector2 to, float wait = 1.5f)
    {
        var from = RobotTouch.OnScreen(thing);
        Session.Input.Press(from);
        Session.Step();
        for (var i = 1; i <= 15; i++)
        {
            Session.Input.Move(Vector2.Lerp(from, to, i / 15f));
            Session.Step();
        }
        Session.Input.Release(to);
        Session.StepFor(wait);
    }

    /// <summary>Boxes that make room pass the robots that stand there already.</summary>
    [Theory]
    [InlineData(3, new[] { -4.7f, 0, 4.7f })]
    [InlineData(8, new[] { -5.4f, -1.8f, 1.8f, 5.4f })]
    public void EachRobotHasAColumnOfItsOwn(int level, float[] places)
    {
        Start(level);
        foreach (var magnet in Part.Magnets)
        {
            // Aims 150 pixels away from the top box's middle, so a link must not need an exact
            // hit.
            Drag(magnet.Boxes.Bottom.Node, RobotTouch.OnScreen(magnet.Boxes.Top.Node) - new Vector2(0, 150));
            Assert.True(magnet.IsConnected);
            // Checked after each link: a linked magnet counts with its robot, one still open with
            // its bottom box, and below with its top box. After the first link in level 3, one
            // robot and two boxes must still fill -4.7, 0 and 4.7. Rounding and sorting make small
            // offsets and the order of magnets irrelevant.
            var columns = Part.Magnets.Select(other => (other.IsConnected ? other.Visuals.Robot.Node : other.Boxes.Bottom.Node).X).Select(x => MathF.Round(x, 1)).Order();
            Assert.Equal(places, columns);
            columns = Part.Magnets.Select(other => (other.IsConnected ? other.Visuals.Robot.Node : other.Boxes.Top.Node).X).Select(x => MathF.Round(x, 1)).Order();
            Assert.Equal(places, columns);
        }
    }

    [Theory]
    [InlineData(Direction.Left)]
    [InlineData(Direction.Right)]
    [InlineData(Direction.Up)]
    [InlineData(Direction.Down)]
    public void BoxesComeFromOutsideTheView(Direction from)
    {
        // Centred on the origin, from -9.6 to 9.6 across and -5.4 to 5.4 upwards. The start must
        // lie outside even when this is grown by 3, so that a box of some size isn't seen waiting.
        var view = new Rect(-9.6f, -5.4f, 19.2f, 10.8f);
        Assert.False(view.Grow(3).Contains(MagnetBoxesController.GetStartPositionForDirection(from, new(1, 2), view)));
    }

    [Fact]
    public void AWrongPartnerSendsTheBoxHome()
    {
        Start(3);
        var (box, other) = (Part.Magnets[0].Boxes.Bottom, Part.Magnets[1].Boxes.Top);
        // Noted before the drag, because the box itself moves with the finger.
        var home = box.Node.Position;
        Drag(box.Node, RobotTouch.OnScreen(other.Node));
        Assert.False(Part.Magnets[0].IsConnected);
        Assert.Equal(0, Vector3.Distance(home, box.Node.Position), 0.01f);
    }

    [Fact]
    public void TheRemoteGoesOffByItself()
    {
        // Open without Start, so that nobody clicks the remote.
        Open(1);
        Session.StepFor(18);
        Assert.True(Part.InProgress);
    }

    [Fact]
    public void QuickHandsCatchSlidingBoxes()
    {
        Start(3);
        foreach (var magnet in Part.Magnets)
        {
            // No waiting: both boxes may be on their way to another column.
            Drag(magnet.Boxes.Bottom.Node, RobotTouch.OnScreen(magnet.Boxes.Top.Node) - new Vector2(0, 150), wait: 0.05f);
            Assert.True(magnet.IsConnected);
        }
    }

    [Fact]
    public void ARobotStandsInItsColumnAlsoIfItsPartnerWasFlyingHome()
    {
        Start(3);
        var magnet = Part.Magnets[0];
        var (top, bottom) = (magnet.Boxes.Top.Node, magnet.Boxes.Bottom.Node);
        var home = bottom.X;
        // Pushes the box towards the middle, where there is room: from a home at -4.7 it goes
        // right, from 4.7 left. Without a wait after the release it is still away from home when
        // its partner is brought to it.
        Drag(bottom, RobotTouch.OnScreen(bottom) + new Vector2(home > 0 ? -400 : 400, 0), wait: 0);
        Drag(RobotTouch.OnScreen(top), RobotTouch.OnScreen(bottom) + new Vector2(0, 150), seconds: 0.05f);
        Assert.True(magnet.IsConnected);
        // The column is the one noted before the push, not the place where the partner caught the
        // box.
        Assert.Equal(home, magnet.Visuals.Robot.Node.X, 0.01f);
    }

    [Theory]
    [MemberData(nameof(Steps))]
    public void EachRoundIsAnotherThoughtAndOneIsNew(ActivityName card, int step)
    {
        var difficulty = (LogicLinkDifficultyData)DataOf(card).DifficultyDataset!.DifficultyData[step];
        // The deal is random, so one lucky draw would prove little.
        for (var deals = 0; deals < 30; deals++)
        {
            var groups = LogicLinkPartsController.DealGroups(difficulty, Session.Random);
            Assert.Equal(difficulty.ActivityPartsCount, groups.Count);
            Assert.Distinct(groups);
            // At least one group must be new at this step, while at most one may be outgrown.
            Assert.Contains(groups, difficulty.NewGroups.Contains);
            Assert.True(groups.Count(difficulty.OutgrownGroups.Contains) <= 1);
            foreach (var group in groups)
            {
                var pairs = LogicLinkPartsController.GetRandomAvailableIconPairs(group, difficulty.MagnetsInPartCount, Session.Random);
                Assert.Equal(difficulty.MagnetsInPartCount, pairs.Count);
                Assert.Distinct(pairs.SelectMany(pair => (DrawingName[])[pair.TopIcon, pair.BottomIcon])); // no picture fits two partners
                Assert.All(pairs, pair => Assert.Single(pairs, other => other == pair || pair.AlsoFits.Contains(other.BottomIcon))); // one right answer
            }
        }
    }

    /// <summary>Its pictures come home smoothly, and one hears what it does.</summary>
    [Fact]
    public void EachPairHasAWholeAct()
    {
        var pairs = MagnetIconGroupsDataset.IconGroups.SelectMany(group => group.IconsData);
        // Gathers the names of the pairs that fail, so a red test tells which ones to mend. A pair
        // fails if its clip isn't found or if one of its three moves isn't at rest at both 0 and
        // 1.
        Assert.Empty(pairs.Where(pair => SoundClip.Find($"sounds/acts/{pair.Act.Sound}") == null || !((Func<float, PicturePose>[])[pair.Act.Move, pair.Act.PartnerMove, pair.Act.CarrierMove])
            .All(move => IsAtRest(move(0)) && IsAtRest(move(1)))).Select(pair => $"{pair.TopIcon} and {pair.BottomIcon}"));

        // The remainder is taken to the nearest multiple of 360, so whole turns count as rest: 720
        // gives 0 and 359.8 gives -0.2, but 180 stays 180 and fails.
        static bool IsAtRest(PicturePose pose) =>
            new Vector4(pose.X, pose.Y, pose.Wider, pose.Higher).Length() < 0.01f && MathF.Abs(MathF.IEEERemainder(pose.Angle, 360)) < 0.5f;
    }

    /// <summary>
    /// Two cards with steps 0 to 4 make ten cases.
    /// </summary>
    public static TheoryData<ActivityName, int> Steps() =>
        [.. from card in (ActivityName[])[ActivityName.LogicLink_Easy, ActivityName.LogicLink_Pro]
            from step in Enumerable.Range(0, 5)
            select (card, step)];

    /// <summary>
    /// Whatever isn't Easy gets the data of Pro, so another card in Steps needs a case of its own
    /// here.
    /// </summary>
    private static LogicLinkActivityData DataOf(ActivityName card) => card == ActivityName.LogicLink_Easy ? LogicLinkActivityData.Easy() : LogicLinkActivityData.Pro();
}
