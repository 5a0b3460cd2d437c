using Audio;
using Activities.VuzaDadaraz;

namespace Wumbles.Game.Tests.Games.VuzaDadaraz;

public sealed class LaundryDayTests() : ActivityTest<VuzaDadarazActivityManager>(ActivityName.VuzaDadaraz)
{
    /// <summary>Who knows the way does a third of it, and the narrator talks of that one. Half of the bar is left for the pairs.</summary>
    [Theory]
    [InlineData(5, 0)]
    [InlineData(6, 5)]
    [InlineData(7, 10)]
    public void LaterDaysBeginWithAnotherChore(int level, int topic)
    {
        Open(level);
        Session.StepFor(0.5f);
        Assert.Equal(topic, Session.Find<NarratorPlayer>()!.Part);

        PlayUntil("the pairs", () => Session.Scene.GetBelow<SockDrawer>() != null);
        Assert.InRange(Session.Find<BaseActivityUI>()!.ProgressBarFill!.Fill, 0.05f, 0.5f);
        PlayToTheEnd(level);
    }
}
