using Activities.TeethCleaning;

namespace Wumbles.Game.Tests.Games.TeethCleaning;

public sealed class TeethBrushingTests() : ActivityTest<TeethCleaningController>(ActivityName.TeethCleaning)
{
    /// <summary>All teeth may be covered long ago: whoever likes to brush on can, and the foam goes when the brush is let go.</summary>
    [Fact]
    public void NobodyTakesTheBrushOutOfAHand()
    {
        Open(2);
        var brush = Game.ToolsController.GetToolOfType<ToolBrush>();
        var steps = 0;
        var fault = new Robot(Session, step: () =>
        {
            var wasDragging = brush.IsDragging;
            Session.Step();
            if (!wasDragging || Session.Input.Touches is not [{ Phase: not TouchPhase.Ended }])
                return;
            steps++;
            Assert.True(brush.IsDragging);
        }).Play(600);
        Assert.Null(fault);
        Assert.True(steps > 0);
    }
}
