/*
 * Plays the baking stage with one tin: it is dragged into the oven, baked, watched and dragged out
 * again. The same tin object serves both ways, and IsDraggedToTarget turns false in between, when
 * the cake is done.
 */
using Zudadezadar.Gameplay.Baker;

namespace Wumbles.Game.Tests.Games.Baker;

public sealed class BakingTests : GameTest
{
    /// <summary>The baker has walked away meanwhile, and the child is to take it out.</summary>
    [Fact]
    public void TheBakedCakeStaysInTheOvenUntilSomebodyPulls()
    {
        OpenStage(ActivityName.Professions_Baker, "Baking", BakerScene.Build);
        DraggableToTargetObject? tin = null;
        // Searched again at each step, since the tin counts only once it may be dragged.
        Assert.True(Session.StepUntil(() => (tin = Session.Scene.AllBelow<DraggableToTargetObject>().FirstOrDefault(static thing => thing.Node.Name == "Tin" && thing.IsDraggingAllowed)) != null, 20));
        Drag(RobotTouch.OnScreen(tin!.Node), RobotTouch.OnScreen(tin.Target.Node), seconds: 1);
        Assert.True(tin.IsDraggedToTarget);
        Assert.True(Session.StepUntil(() => !tin.IsDraggedToTarget, 60)); // baked, and the door opens
        // The visible child is watched and not the tin's own node, as it is what the child sees
        // move. For 3 seconds it must stay within 0.3 of its place.
        var cake = tin.Node.Child("Seen")!;
        var rack = cake.WorldPosition;
        for (var i = 0; i < 30; i++)
        {
            Session.StepFor(0.1f);
            Assert.True(Vector3.Distance(rack, cake.WorldPosition) < 0.3f, $"After {i / 10f} s it is at {cake.WorldPosition}.");
        }
        Assert.True(Session.StepUntil(() => tin.IsDraggingAllowed, 20));
        // The target is asked for again, as the tin now has another way to go.
        Drag(RobotTouch.OnScreen(tin.Node), RobotTouch.OnScreen(tin.Target.Node), seconds: 1);
        Assert.True(tin.IsDraggedToTarget);
    }
}
