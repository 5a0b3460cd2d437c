/*
 * Checks the helpers for held movements, delayed calls, service lookup, going to the menu and
 * particle effects. The tests share one node, which is moved or carries the components, and one
 * counter, which the callbacks raise. Time passes only through the session, so a test starts
 * something, moves time on and compares the counter with the state. Small private classes stand in
 * for a service, a component that asks during its own step, and a menu loader that merely counts.
 */
using Shared;

namespace Wumbles.Game.Tests;

/// <summary>What all of the role-play section leans on.</summary>
public sealed class ServicesTests : GameTest
{
    private readonly Node thing;
    /// <summary>
    /// Callbacks that must be told apart add 1, 10 or 100, so the sum shows which of them ran.
    /// </summary>
    private int calls;

    public ServicesTests() => thing = Session.Scene.Add("Thing");

    /// <summary>
    /// One second from start to end, with the count raised at the end.
    /// </summary>
    private Tween Move() => thing.MoveXTo(10, 1, Ease.Linear).Play(() => calls++);

    [Fact]
    public void AHeldMovementStopsQuietlyAndEndsEarlyWithACall()
    {
        var holder = new TweenHolder(Move());
        holder.StopTween();
        Session.StepFor(2);
        // The two seconds would have been enough to finish, so a count of 0 shows that stopping
        // drops the callback too.
        Assert.Equal((0, false), (calls, holder.ContainsTween()));

        holder.SetTweenToHold(Move());
        holder.AddOnComplete(() => Assert.Equal(0, calls)); // before those who waited already
        Session.StepFor(0.5f);
        holder.CompleteTween();
        // The movement was ended halfway, near 5. The extra time shows that it neither calls a
        // second time nor travels on to 10.
        Session.StepFor(2);
        Assert.Equal((1, false), (calls, holder.ContainsTween()));
        Assert.InRange(thing.X, 1, 9);
    }

    [Fact]
    public void OneMovementThatEndsDoesNotLetGoOfTheNext()
    {
        var holder = new TweenHolder(Move());
        Session.StepFor(0.5f);
        // Holding a new movement leaves the old one running. The old one ends at 1 second and
        // counts; at 1.2 the new one has run 0.7 of its second and must still be held.
        holder.SetTweenToHold(thing.TurnTo(90, 1, Ease.Linear).Play());
        Session.StepFor(0.7f);
        Assert.Equal((1, true), (calls, holder.ContainsTween()));
    }

    [Fact]
    public void WhatIsDoneLaterIsDroppedWithItsSource()
    {
        var source = thing.Add(new ServiceForTests());
        thing.Wake();
        WaitAndDo.Wait(0.5f, () => calls++);
        WaitAndDo.Wait(0.5f, () => calls += 10, source);
        WaitAndDo.Stop(WaitAndDo.Wait(0.5f, () => calls += 100));
        // Hiding the node of the source drops the call that adds 10, and the one adding 100 was
        // stopped by its handle. That leaves 1.
        thing.Active = false;
        Session.StepFor(1);
        Assert.Equal(1, calls);
    }

    [Fact]
    public void NextFrameIsNeverThisOne()
    {
        var asked = 0d;
        // The question is asked in the middle of a step. A callback that ran within the same step
        // would see the same time and add 100 instead of 1.
        thing.Add(new AsksInItsStep(() =>
        {
            asked = Time.Now;
            WaitAndDo.WaitNextFrame(() => calls += Time.Now > asked ? 1 : 100);
        }));
        Session.StepFor(0.2f);
        Assert.Equal(1, calls);
    }

    [Fact]
    public void ASecondServiceGoesAndTheFirstStaysFound()
    {
        var first = thing.Add(new ServiceForTests());
        thing.Wake();
        var second = Session.Scene.Add("Second");
        second.Add(new ServiceForTests());
        second.Wake();
        // The newcomer takes its whole node with it, while the lookup keeps returning the first.
        // Destroying the first one's node then clears the entry.
        Assert.True(second.IsDestroyed);
        Assert.Same(first, ServiceLocator.Get<IServiceForTests>());
        thing.DestroyNow();
        Assert.False(ServiceLocator.IsRegistered<IServiceForTests>());
    }

    [Fact]
    public void WhoeverTapsTwiceGoesHomeOnceAndCanGoAgain()
    {
        var menu = new MenuForTests();
        Services.SceneLoader = menu;
        ScenesManager.Instance.LoadMainMenuScene();
        ScenesManager.Instance.LoadMainMenuScene();
        Assert.Equal(1, menu.Opened);
        // The counting loader opens nothing itself, so the arrival of a scene is played here;
        // after it a further request counts again.
        Session.Open("Menu", static _ => { });
        Session.StepFor(0.1f);
        ScenesManager.Instance.LoadMainMenuScene();
        Assert.Equal(2, menu.Opened);
    }

    [Fact]
    public void EffectsTellOnceWhenTheLastParticleHasGone()
    {
        // A burst of one particle and no duration make the life of that particle the length of the
        // effect.
        ParticleSystem Add(float life) => thing.Add("Effect").Add(new ParticleSystem { PlaysOnStart = false, Effect = Effects.Pop.Effect with { Duration = 0, Burst = 1, Life = life } });
        Add(0.2f);
        Add(0.6f);
        var player = thing.Add(new ParticlesPlayer());
        thing.Wake();
        player.OnParticlesPlayed += _ => calls++;
        player.Play();
        // At 0.4 seconds the particle of 0.2 has gone and that of 0.6 still lives, so nothing is
        // told yet. At 1.0 both have gone and one call has come.
        Session.StepFor(0.4f);
        Assert.Equal((0, true), (calls, player.AnyParticlesPlaying()));
        Session.StepFor(0.6f);
        Assert.Equal((1, false), (calls, player.AnyParticlesPlaying()));
    }

    private interface IServiceForTests;

    private sealed class ServiceForTests : ServiceBase<IServiceForTests>, IServiceForTests
    {
        protected override void Initialize()
        {
        }
    }

    private sealed class AsksInItsStep(Action ask) : Component
    {
        protected override void OnStep()
        {
            ask();
            // Leaves after one question, so the count in the test comes from a single request.
            Destroy();
        }
    }

    private sealed class MenuForTests : ISceneLoadingService
    {
        public int Opened { get; private set; }

        public void LoadMainMenuScene() => Opened++;
    }
}
