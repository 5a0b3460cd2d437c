using Zudadezadar.Gameplay.Police;

namespace Wumbles.Game.Tests.Games.Police;

public sealed class LeavesTests : GameTest
{
    /// <summary>Bristles and wind come to the finger, and not below the screen, wherever the tool was taken.</summary>
    [Fact]
    public void ToolsWorkWhereTheFingerIs()
    {
        OpenStage(ActivityName.Professions_Police, "Leaves", PoliceScene.Build);
        var pushers = Session.Scene.AllBelow<LeafPusher>(inactiveToo: true).ToArray();
        Assert.True(Session.StepUntil(() => pushers[0].Tool.IsDraggingAllowed, 20));
        Assert.Equal(2, pushers.Length);
        foreach (var pusher in pushers)
        {
            foreach (var other in pushers)
                other.Node.Active = other == pusher;
            pusher.Tool.SetIsDraggingAllowed(true);
            Session.StepFor(0.1f);
            var leaf = pusher.Leaves[^1];
            leaf.Node.Active = true;
            var place = leaf.Node.WorldPosition;
            Drag(RobotTouch.OnScreen(pusher.Node), Session.MainCamera!.WorldToScreen(place), release: false);
            Session.StepFor(0.5f);
            Assert.True(pusher.Reach.IsUnder(place.XY()), $"{pusher.Node.Name} works at {pusher.Reach.WorldBounds.Center}, the finger is at {place}.");
            Session.Input.Release(Session.MainCamera.WorldToScreen(place));
            Session.StepFor(1);
        }
    }
}
