/*
 * Checks that a hold step adds up the time a finger rests on its place, over several touches. It
 * is built from a camera, one collider and the step alone.
 */
using Zudadezadar.Gameplay.Baker;

namespace Wumbles.Game.Tests.Games.Baker;

public sealed class HoldActionTests : GameTest
{
    [Fact]
    public void ItWaitsWhileNoFingerIsThereAndGoesOnWhereItWas()
    {
        Session.Scene.Add("Camera").Add(new Camera());
        var bowl = Session.Scene.Add("Bowl");
        bowl.Add(new BoxCollider { Size = new(2, 2) });
        var hold = Session.Scene.Add("Step").Add(new HoldAction { Place = bowl.Add(new InteractionDetector()), Seconds = 1 });
        Session.StepFor(0.1f);
        hold.StartAction();
        var middle = Session.MainCamera!.WorldToScreen(default);

        Session.Input.Press(middle);
        Session.StepFor(0.7f);
        Session.Input.Release(middle);
        Session.StepFor(3);
        Assert.True(hold.IsWorking);

        // 0.7 and 0.4 seconds make 1.1, just over the 1 needed; 0.4 alone would not do if the
        // first touch were forgotten.
        Session.Input.Press(middle);
        Session.StepFor(0.4f);
        Assert.False(hold.IsWorking);
    }
}
