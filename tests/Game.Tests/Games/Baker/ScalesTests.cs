/*
 * Checks that the scales' spring may swing past its resting height while the weight shown never
 * falls. The test starts a weighing step, adds more weight in mid-swing and looks at both values
 * after each frame.
 */
using Zudadezadar.Gameplay.Baker;

namespace Wumbles.Game.Tests.Games.Baker;

public sealed class ScalesTests : GameTest
{
    /// <summary>The spring goes down too far at first, but no child shall see the number count back. Eggs may come in a burst.</summary>
    [Fact]
    public void TheSpringBouncesAndTheNumberOnlyRises()
    {
        var scales = ScalesSpringAnimation.Add(Session.Scene, 20);
        var weighing = Session.Scene.Add("Step").Add(new AnimateScalesSpringAction { ScalesSpringAnimation = scales, TotalWeightToAdd = 6, FollowUpWeightCount = 2 });
        Session.StepFor(0.1f);
        weighing.StartAction();
        var (latest, lowest) = (0f, float.MaxValue);
        for (var i = 0; i < 10 && weighing.IsWorking; i++)
        {
            // The second weight comes after 30 frames, whether or not the spring has come to rest.
            if (i == 1)
                weighing.AddWeight(4);
            for (var step = 0; step < 30; step++)
            {
                Session.Step();
                Assert.True(scales.Weight >= latest);
                (latest, lowest) = (scales.Weight, MathF.Min(lowest, scales.Spring.Scale.Y));
            }
        }
        Session.StepFor(1);
        Assert.False(weighing.IsWorking);
        // The step's own 6 and the 4 added later make 10.
        Assert.Equal(10, scales.Weight, 0.01f);
        Assert.Equal(scales.HeightUnder(10), scales.Spring.Scale.Y, 0.01f);
        // A smaller scale means a deeper spring: it must have been at least 0.05 below its final
        // height at some time.
        Assert.InRange(lowest, 0, scales.HeightUnder(10) - 0.05f);
    }
}
