namespace Wumbles.Game.Tests;

/// <summary>A visit to one activity, at whatever level the child has reached.</summary>
public abstract class ActivityTest<TActivity>(ActivityName name) : GameTest where TActivity : Component, IActivityVisit
{
    protected TActivity Game => Session.Scene.GetBelow<TActivity>()!;

    protected void Open(int level)
    {
        OpenCard(Session, name, level);
        Assert.True(Session.StepUntil(() => Session.Scene.GetBelow<TActivity>() is { IsInitialized: true }, 5));
    }

    protected void PlayToTheEnd(int seed)
    {
        var fault = new Robot(Session, seed).Play(600);
        Assert.True(fault == null, fault);
        Assert.Empty(Errors);
    }
}
