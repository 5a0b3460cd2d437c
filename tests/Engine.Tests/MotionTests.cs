namespace Wumbles.Engine.Tests;

public sealed class MotionTests : IDisposable
{
    private readonly Session session = new();
    private readonly Node ball;

    public MotionTests() => ball = session.Scene.Add("Ball");

    public void Dispose() => session.Dispose();

    [Fact]
    public void ASequenceTakesItsStartWhereThePartBeforeEnded()
    {
        var calls = 0;
        Motion.Sequence(
            ball.MoveXTo(2, 0.5f, Ease.OutSine),
            Motion.Call(() => calls++),
            Motion.Together(ball.MoveXTo(3, 0.25f, Ease.Linear), ball.MoveYTo(1, 0.5f, Ease.Linear)))
            .Play(() => calls += 10);
        session.StepFor(0.5f);
        Assert.Equal(2, ball.X, 3);
        session.StepFor(0.25f);
        Assert.Equal(3, ball.X, 3);
        Assert.Equal(0.5f, ball.Y, 2);
        session.StepFor(0.3f);
        Assert.Equal(11, calls);
    }

    [Theory]
    [InlineData(Cycle.Restart, 1f)]
    [InlineData(Cycle.Yoyo, 0f)]
    [InlineData(Cycle.Incremental, 2f)]
    public void CyclesEndWhereTheyShould(Cycle cycle, float end)
    {
        var ended = false;
        ball.MoveXTo(1, 0.2f, Ease.InOutSine).Play(0.1f, 2, cycle, () => ended = true);
        session.StepFor(0.6f);
        Assert.True(ended);
        Assert.Equal(end, ball.X, 3);
    }

    [Fact]
    public void AnOldHandleNeverTouchesALaterTween()
    {
        var first = ball.MoveXTo(1, 0.1f, Ease.Linear).Play();
        session.StepFor(0.2f);
        var second = ball.MoveXTo(5, 0.2f, Ease.Linear).Play();
        first.Stop();
        Assert.False(first.IsRunning);
        Assert.True(second.IsRunning);
        session.StepFor(0.3f);
        Assert.Equal(5, ball.X, 3);
    }

    [Fact]
    public void AStoppedTweenAndADeadOwnerNeverCallBack()
    {
        var calls = 0;
        ball.MoveXTo(1, 0.1f, Ease.Linear).Play(() => calls++).Stop();
        var leaf = session.Scene.Add("Leaf");
        leaf.MoveXTo(1, 0.1f, Ease.Linear).Play(() => calls++);
        leaf.DestroyNow();
        session.StepFor(0.3f);
        Assert.Equal(0, calls);
    }

    [Fact]
    public void APunchEndsWhereItBegan()
    {
        ball.Scale = new(2);
        ball.PunchScale(new(0.5f), 0.5f).Play();
        session.StepFor(0.1f);
        Assert.NotEqual(2, ball.Scale.X);
        session.StepFor(0.5f);
        Assert.Equal(2, ball.Scale.X, 3);
    }

    /// <summary>Also when each touch takes the place of the one before.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void WhoDrumsOnAThingLeavesItUpright(bool stopsBefore)
    {
        Tween tween = default;
        for (var i = 0; i < 6; i++)
        {
            if (stopsBefore)
                tween.Stop();
            tween = ball.PunchAngles(new(0, 0, 12), 0.6f, 8).Play();
            session.StepFor(0.12f);
            Assert.NotEqual(0, ball.Angle);
        }
        session.StepFor(1);
        Assert.Equal(0, ball.Angle);
        ball.Angle = 5;
        ball.PunchAngles(new(0, 0, 12), 0.6f, 8).Play();
        session.StepFor(1);
        Assert.Equal(5, ball.Angle);
    }

    [Fact]
    public void ASequenceGoesOnWhenWhatItMovedWasEaten()
    {
        var isDone = false;
        Motion.Sequence(ball.MoveXTo(1, 0.1f, Ease.Linear), Motion.Call(ball.Destroy), Motion.Pause(0.1f)).Play(() => isDone = true);
        session.StepFor(0.3f);
        Assert.True(isDone);
    }

    [Theory]
    [InlineData(0.05f)] // while it moves
    [InlineData(0.2f)] // in the pause after it
    public void ASequenceEndsWithItsScene(float seconds)
    {
        var calls = 0;
        var inner = Motion.Together(ball.MoveXTo(1, 0.1f, Ease.Linear));
        Motion.Sequence(inner, Motion.Pause(0.2f), Motion.Call(() => calls++)).Play(() => calls++);
        session.StepFor(seconds);
        session.Open("Next", static _ => { });
        session.StepFor(1);
        Assert.Equal(0, calls);
    }
}
