namespace Wumbles.Game.Tests;

/// <summary>A visit to one activity, at whatever level the child has reached.</summary>
public abstract class ActivityTest<TActivity>(ActivityName name) : GameTest where TActivity : Component, IActivityVisit
{
    protected TActivity Game => Session.Scene.GetBelow<TActivity>()!;

    /// <param name="seed">The scene is built by the same lot each time, however many steps its pictures take to load.</param>
    protected void Open(int level, int? seed = null)
    {
        OpenCard(Session, name, level);
        Assert.True(Session.StepUntil(() =>
        {
            if (seed is { } given)
                Session.Random = new(given);
            return Session.Scene.GetBelow<TActivity>() is { IsInitialized: true };
        }, 5));
    }

    protected void PlayToTheEnd(int seed)
    {
        var fault = new Robot(Session, seed).Play(600);
        Assert.True(fault == null, fault);
        Assert.Empty(Errors);
    }
}
