using Activities;
using Activities.LogicLink;
using Wumbles.Engine.Testing;

namespace Wumbles.Game.Tests.Games.LogicLink;

public sealed class LogicLinkTests() : ActivityTest<LogicLinkActivityManager>(ActivityName.LogicLink_Easy)
{
    private LinkingPart Part => Game.PartsController.CurrentSelectedPart!;

    private void Start(int level)
    {
        Open(level);
        Session.Scene.GetBelow<LinkWumble>()!.RemoteButton.Click();
        Session.StepFor(1.5f);
    }

    private void Drag(Node thing, Vector2 to)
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
        Session.StepFor(1.5f);
    }

    [Fact]
    public void EachRobotHasAColumnOfItsOwn()
    {
        Start(3);
        foreach (var magnet in Part.Magnets)
        {
            Drag(magnet.BottomBox.Node, RobotTouch.OnScreen(magnet.TopBox.Node) - new Vector2(0, 150));
            Assert.True(magnet.IsConnected);
            var columns = Part.Magnets.Select(other => (other.IsConnected ? other.Robot.Node : other.BottomBox.Node).X).Select(x => MathF.Round(x, 1)).Order();
            Assert.Equal([-5.6f, 0, 5.6f], columns);
            columns = Part.Magnets.Select(other => (other.IsConnected ? other.Robot.Node : other.TopBox.Node).X).Select(x => MathF.Round(x, 1)).Order();
            Assert.Equal([-5.6f, 0, 5.6f], columns);
        }
    }

    [Fact]
    public void AWrongPartnerSendsTheBoxHome()
    {
        Start(3);
        var (box, other) = (Part.Magnets[0].BottomBox, Part.Magnets[1].TopBox);
        var home = box.Node.Position;
        Drag(box.Node, RobotTouch.OnScreen(other.Node));
        Assert.False(Part.Magnets[0].IsConnected);
        Assert.Equal(home, box.Node.Position);
        Assert.Equal(1, Part.MistakesCount);
    }

    [Fact]
    public void TheRemoteGoesOffByItself()
    {
        Open(1);
        Session.StepFor(18);
        Assert.True(Part.InProgress);
    }

    [Fact]
    public void NoPictureFitsTwoPartners()
    {
        foreach (var group in MagnetIconGroupsDataset.IconGroups)
        {
            for (var deals = 0; deals < 30; deals++)
            {
                var pairs = group.GetRandomIconPairs(4, Session.Random);
                Assert.Equal(4, pairs.Count);
                Assert.Distinct(pairs.SelectMany(pair => (DrawingName[])[pair.TopIcon, pair.BottomIcon]));
                Assert.Distinct(pairs.Select(pair => pair.Rivals).Where(rivals => rivals.Length > 0));
            }
        }
    }
}
