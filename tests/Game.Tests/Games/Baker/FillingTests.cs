/*
 * Checks that pulling at the bowl too early makes the flour bag draw attention to itself. The
 * built stage runs until the flour accepts touches; then a finger drags the bowl and stays down.
 */
using Zudadezadar.Gameplay.Baker;

namespace Wumbles.Game.Tests.Games.Baker;

public sealed class FillingTests : GameTest
{
    /// <summary>Most pull the bowl to the tin at once, and look there for what happens.</summary>
    [Fact]
    public void TheFlourSaysThatItComesFirstForAsLongAsAFingerWantsTheBowl()
    {
        OpenStage(ActivityName.Professions_Baker, "Filling", BakerScene.Build);
        FlourController? flour = null;
        Assert.True(Session.StepUntil(() => (flour = Session.Scene.GetBelow<FlourController>()) is { InteractionDetector.IsDetectionAllowed: true }, 20));
        Session.StepFor(1);
        var (bowl, bag) = (RobotTouch.OnScreen(Session.Scene.GetBelow<PouringBowl>()!.Node) + new Vector2(270, -140), flour!.Node.Child("Bag")!);
        // Without the release the finger still wants the bowl, and the bag must rise above 0.2
        // within a second after three have passed.
        Drag(bowl, bowl + new Vector2(-680, 0), release: false);
        Session.StepFor(3);
        Assert.True(Session.StepUntil(() => bag.Y > 0.2f, 1));
    }
}
