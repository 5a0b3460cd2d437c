namespace Wumbles.Game.Tests.Toolkit;

public sealed class CoreTests : GameTest
{
    private sealed class Bell : MonoSingleton<Bell>;

    private sealed class Host : Singleton<Host>;

    [Theory]
    [InlineData(-5, 1)]
    [InlineData(1, 1)]
    [InlineData(3, 3)]
    public void DelayedCallsRunInTheirStep(int frames, int expected)
    {
        var ran = 0;
        DelayedActionsManager.DelayedCall(() => ran++, frames);
        for (var i = 1; i < expected; i++)
            Session.Step();
        Assert.Equal(0, ran);
        Session.StepFor(0.2f);
        Assert.Equal(1, ran);
    }

    [Fact]
    public void CallsOfOneStepRunAsTheyWereAskedFor()
    {
        var ran = new List<int>();
        for (var step = 0; step < 3; step++)
        {
            for (var call = 0; call < 3; call++)
            {
                var number = ran.Count + call;
                DelayedActionsManager.DelayedCall(() => ran.Add(number), 1);
            }
            Session.Step();
        }
        Assert.Equal(Enumerable.Range(0, 9), ran);
    }

    [Fact]
    public void AFailingOrCancelledCallLeavesTheOthersAlone()
    {
        var ran = 0;
        DelayedActionsManager.DelayedCall(() => throw new InvalidOperationException("no"), 1);
        DelayedActionsManager.DelayedCall(() => ran++, 1);
        var cancelled = DelayedActionsManager.DelayedCall(() => ran += 10, 1);
        Assert.True(DelayedActionsManager.TryCancelCall(cancelled));
        Session.StepFor(0.2f);
        Assert.Equal(1, ran);
        Assert.Single(Errors);
    }

    [Fact]
    public void PendingCallsGoWithTheirScene()
    {
        var ran = false;
        DelayedActionsManager.DelayedCall(() => ran = true, 5);
        Session.Open("Next", _ => { });
        Session.StepFor(0.5f);
        Assert.False(ran);
    }

    [Fact]
    public void ASecondSingletonRemovesItself()
    {
        var first = Session.Scene.Add("First").Add(new Host());
        Session.Step();
        var second = Session.Scene.Add("Second").Add(new Host());
        Session.Step();
        Assert.True(second.IsDestroyed);
        Assert.Same(first, Host.Instance);
        Assert.Same(Bell.Instance, Bell.Instance);
        Assert.Equal("Bell", Bell.Instance.Node.Name);
    }

    [Fact]
    public void AnObjectReturnedTwiceHasOneUser()
    {
        var pool = new ComponentPool<BoxCollider>(parent => parent.Add("Box").Add(new BoxCollider()), 0, Session.Scene);
        var box = pool.GetFromPool();
        pool.ReturnToPool(box);
        pool.ReturnToPool(box);
        Assert.NotSame(pool.GetFromPool(), pool.GetFromPool());
    }

    [Fact]
    public void ASamplerDealsEachOnceAndNeverTwiceInARow()
    {
        var sampler = new RandomEnumValueCycleSampler<int>([1, 2, 3], 7);
        var dealt = Enumerable.Range(0, 300).Select(_ => sampler.Next()).ToList();
        Assert.All(dealt.Chunk(3), round => Assert.Equal([1, 2, 3], round.Order()));
        Assert.All(dealt.Zip(dealt.Skip(1)), pair => Assert.NotEqual(pair.First, pair.Second));
    }

    [Fact]
    public void ARangeKeepsItsDistance()
    {
        var range = new RandomValueFromRange();
        range.SetRange(10, 0);
        range.SetMinSeparation(2);
        var last = range.Next();
        for (var i = 0; i < 200; i++)
        {
            var next = range.Next();
            Assert.InRange(next, 0, 10);
            Assert.True(MathF.Abs(next - last) >= 1.999f);
            last = next;
        }
    }
}
