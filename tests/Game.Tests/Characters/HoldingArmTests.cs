/*
 * Checks the change from the long arm, which reaches for a thing, back to the wumble's own short
 * arm, which is hidden by a horizontal scale of zero meanwhile.
 */
using Wumbles.Characters;

namespace Wumbles.Game.Tests.Characters;

public sealed class HoldingArmTests : GameTest
{
    /// <summary>One picture without an arm is seen as a flicker.</summary>
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void TheShortArmIsBackInTheVeryStepInWhichTheLongOneGoes(bool letsGo)
    {
        Session.Scene.Add("Camera").Add(new Camera());
        var wumble = Session.Scene.AddWumble("Wumble", WumbleSkins.OrangeFluff, new(0, -3, 0), height: 6);
        var thing = Session.Scene.Add("Thing", new(2, 0, 0));
        var arm = Session.Scene.Add("Arm").Add(new HoldingArm { Wumble = wumble, Thing = thing });
        var shortArm = wumble.Skeleton.FindBone("arm-right")!;
        Session.StepFor(0.5f);
        Assert.Equal(0, shortArm.Scale.X);

        if (letsGo)
            arm.LetsGo = true;
        else
            arm.IsEnabled = false;
        var hidden = 0;
        // Counts the steps until the short arm shows. Switched off, the long arm leaves at once,
        // so none is allowed; letting go may take the reach time, rounded up to whole steps.
        for (; shortArm.Scale.X == 0; hidden++)
            Session.Step();
        Assert.InRange(hidden, 0, letsGo ? (int)MathF.Ceiling(arm.ReachSeconds / Clock.StepSeconds) : 0);
    }
}
