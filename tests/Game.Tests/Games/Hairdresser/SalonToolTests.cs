using Zudadezadar.Gameplay.Hairdresser;

namespace Wumbles.Game.Tests.Games.Hairdresser;

public sealed class SalonToolTests : GameTest
{
    /// <summary>Wherever it was taken, one sees with what one works, up to the upper edge.</summary>
    [Fact]
    public void EveryToolWorksWhereTheFingerIs()
    {
        Start.Services(Session);
        Session.Open("Hairdresser", HairdresserScene.Build);
        Assert.True(Session.StepUntil(() => Session.SceneName == "Hairdresser" && Session.Scene.IsAwake, 5));
        SalonTool[] tools = [.. Session.Scene.AllBelow<SalonTool>(inactiveToo: true)];
        tools[0].Node.Parent!.Parent!.Active = true;
        var crown = Session.MainCamera!.WorldToScreen(new(-2.4f, 4.6f, 0));
        Assert.All(tools, tool =>
        {
            foreach (var other in tools)
                other.Node.Parent!.Active = other.Node.Parent == tool.Node.Parent; // one side of the worktop lies over the other
            Session.StepFor(1);
            Drag(RobotTouch.OnScreen(tool.Node), crown, release: false);
            Session.StepFor(0.5f);
            var aim = tool.Node.Get<DraggableObject>()!.Aim;
            Session.Input.Release(crown);
            Session.StepFor(1);
            Assert.InRange(Vector2.Distance(aim.Tip, aim.Finger), 0, 0.3f);
        });
    }
}
