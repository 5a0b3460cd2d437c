/*
 * Checks that butter touched before its turn moves and then comes to rest where it lay, in the
 * built mixing stage.
 */
using Zudadezadar.Gameplay.Baker;

namespace Wumbles.Game.Tests.Games.Baker;

public sealed class MixingTests : GameTest
{
    /// <summary>A touch before its turn lets it hop, and it lands on its dish.</summary>
    [Fact]
    public void ButterWaitsOnItsDish()
    {
        OpenStage(ActivityName.Professions_Baker, "Mixing", BakerScene.Build);
        // The butter is looked up among inactive things too, since it only appears later in play.
        var butter = Session.Scene.AllBelow<DraggableToTargetObject>(inactiveToo: true).First(static thing => thing.Node.Parent!.Name == "Butter dish").Node;
        PlayUntil("the butter", () => butter.ActiveInTree);
        Session.StepFor(2);
        var place = butter.WorldPosition;
        Tap(RobotTouch.OnScreen(butter) + new Vector2(0, 15));
        // This must be read straight after the tap, while the butter is still in the air.
        Assert.NotEqual(place, butter.WorldPosition);
        Session.StepFor(1);
        Assert.InRange(Vector3.Distance(place, butter.WorldPosition), 0, 0.01f);
    }
}
