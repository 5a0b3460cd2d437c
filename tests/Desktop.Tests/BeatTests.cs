using System.Diagnostics;

namespace Wumbles.Desktop.Tests;

public sealed class BeatTests
{
    private readonly Beat beat = new();
    private double now;

    /// <summary>A window that looks again after so many seconds, or when its pause is over.</summary>
    private List<int> Run(double seconds, Func<double> frame, bool isAtRest = false)
    {
        var steps = new List<int>();
        for (var end = now + seconds; now < end;)
        {
            steps.Add(beat.Count(Stamp, isAtRest));
            now += frame();
            now += beat.Pause(Stamp).TotalSeconds;
        }
        return steps;
    }

    private long Stamp => (long)(now * Stopwatch.Frequency);

    /// <summary>The game is as fast everywhere. Only where a picture takes longer than six steps, it slows down rather than jumps.</summary>
    [Theory]
    [InlineData(0.001, 600)]
    [InlineData(1 / 144.0, 600)]
    [InlineData(0.05, 600)]
    [InlineData(0.1, 600)]
    [InlineData(0.15, 400)]
    public void StepsComeSixtyTimesASecond(double frame, int expected) => Assert.InRange(Run(10, () => frame).Sum(), expected - 4, expected + 4);

    [Fact]
    public void EachPictureOfAnOrdinaryDisplayHasOneStep()
    {
        var late = false;
        Assert.All(Run(10, () => ((late = !late) ? 1.02 : 0.98) / 60).Skip(1), steps => Assert.Equal(1, steps));
    }

    [Fact]
    public void AfterAPauseNothingIsCaughtUp()
    {
        Run(1, () => 0.01);
        now += 60;
        beat.Skip(Stamp);
        Assert.InRange(beat.Count(Stamp, false), 0, 1);
    }

    [Fact]
    public void AtRestTheGameIsLookedAtFifteenTimesASecond() => Assert.InRange(Run(10, () => 0.001, isAtRest: true).Count(steps => steps > 0), 145, 150);
}
