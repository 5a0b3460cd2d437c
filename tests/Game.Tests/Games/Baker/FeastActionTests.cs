using Zudadezadar.Gameplay.Baker;

namespace Wumbles.Game.Tests.Games.Baker;

public sealed class FeastActionTests : GameTest
{
    /// <summary>Small children tap the cake itself, too: then a friend gets some who has had none.</summary>
    [Fact]
    public void EachFriendEatsOnce()
    {
        OpenStage(ActivityName.Professions_Baker, "Party", BakerScene.Build);
        var feast = Session.Scene.GetBelow<FeastAction>()!;
        for (var i = 0; i < 100 && !feast.IsWorking; i++)
        {
            Tap(RobotTouch.OnScreen(feast.Cake.Node)); // the candles
            Session.StepFor(0.3f);
        }
        var friend = feast.InteractionDetectors[0];
        for (var i = 0; i < 2; i++)
            Tap(RobotTouch.OnScreen(friend.Node));
        Assert.Equal([friend], feast.ClickedDetectorsList);
        Session.StepFor(3);
        Assert.NotNull(Session.Pick(RobotTouch.OnScreen(friend.Node))?.Get<TicklishWumble>()); // it laughs, and isn't dead to a finger
        for (var i = 0; i < 3; i++)
        {
            Assert.True(feast.IsWorking);
            Tap(RobotTouch.OnScreen(feast.Cake.Node));
        }
        Assert.False(feast.IsWorking);
        Assert.Empty(Errors);
    }
}
