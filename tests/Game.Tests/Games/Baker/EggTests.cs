/*
 * Checks the eggs of the mixing stage, first in the built scene with a simulated finger, then as a
 * bare step with one thing and no scene around it. The first test waits until the egg step is
 * working, drags the second egg by an offset and reads the taps left. The second drives the step
 * by direct calls, so that only its starting and ending count.
 */
using Zudadezadar.Gameplay.Baker;

namespace Wumbles.Game.Tests.Games.Baker;

public sealed class EggTests : GameTest
{
    /// <summary>Many children bring the egg to the bowl. Let go anywhere else, it is in its box again with one crack more.</summary>
    [Theory]
    [InlineData(0, 0, 2)]
    [InlineData(3, 0.5f, 2)]
    [InlineData(0.25f, 0, 2)] // a tap that slips
    [InlineData(7.1f, 4.6f, 0)]
    public void AnEggCanBeCarriedToTheBowl(float right, float up, int tapsLeft)
    {
        OpenStage(ActivityName.Professions_Baker, "Mixing", BakerScene.Build);
        TapToChangeActiveGameobject? step = null;
        Assert.True(Session.StepUntil(() => (step = Session.Scene.AllBelow<TapToChangeActiveGameobject>().FirstOrDefault(static step => step.IsWorking)) != null, 20));
        var egg = step!.Things[1];
        var node = egg.InteractionDetector.Node;
        var home = node.WorldPosition;
        var camera = Session.MainCamera!;
        // The offset is in world units from the egg's own place; only the row that ends at the
        // bowl expects 0 taps left.
        Drag(RobotTouch.OnScreen(node), camera.WorldToScreen(node.WorldPosition + new Vector3(right, up, 0)), seconds: 0.5f);
        Assert.Equal(tapsLeft, step.TapsLeft(egg));
        // Two seconds let the egg settle: used up, its node is inactive; otherwise it lies exactly
        // at home again.
        Session.StepFor(2);
        Assert.Equal(tapsLeft > 0, node.Active);
        if (tapsLeft > 0)
            Assert.Equal(home, node.WorldPosition);
    }

    [Fact]
    public void ASecondRoundBeginsWithWholeEggs()
    {
        var egg = Session.Scene.Add("Egg");
        egg.Add(new CircleCollider());
        var thing = new TapToChangeObject(egg.Add(new InteractionDetector()), egg.Add("Whole"), egg.Add("Open"));
        var step = Session.Scene.Add("Step").Add(new TapToChangeActiveGameobject { Things = [thing] });
        Session.StepFor(0.1f);
        // The second round shows that StartAction puts the first picture back after the click of
        // the first round has ended the step.
        for (var round = 0; round < 2; round++)
        {
            step.StartAction();
            Assert.Equal((true, false), (thing.ObjectsToActivate[0].Active, thing.ObjectsToActivate[1].Active));
            step.HandleClick(thing.InteractionDetector);
            Assert.False(step.IsWorking);
        }
    }
}
