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

    /// <summary>Let go as soon as the partner shines, the sock is taken.</summary>
    [Fact]
    public void ASockThatShinesTakesItsPartner()
    {
        Open(6);
        PlayUntil("the pairs", () => Session.Scene.GetBelow<SockDrawer>()?.Chores.Any() == true);
        var drawer = Session.Scene.GetBelow<SockDrawer>()!;
        var (thing, goal) = (drawer.Chores.First().Thing, drawer.Chores.First().Goal!);
        var glow = goal.Part("Glow").Get<SpriteRenderer>()!;
        var (from, to) = (RobotTouch.OnScreen(thing), RobotTouch.OnScreen(goal));

        Session.Input.Press(from);
        var finger = from;
        for (var way = 0f; glow.Alpha == 0 && way <= 1; way += 0.01f)
        {
            Session.Input.Move(finger = Vector2.Lerp(from, to, way));
            Session.StepFor(0.05f);
        }
        Session.Input.Release(finger);
        Session.StepFor(0.1f);

        Assert.True(glow.Alpha > 0);
        Assert.True(goal.Get<Sock>()!.IsSorted, $"It shone while the other one was {Vector2.Distance(finger, to):0} pixels away.");
    }
}
