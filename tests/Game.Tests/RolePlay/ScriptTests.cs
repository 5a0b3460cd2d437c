/*
 * Builds small trees of nodes with steps on them, starts one step by hand and checks which others
 * follow. A private kind of step writes the name of its node into a list when it starts, so an
 * order of starts can be compared as plain text. A tree is woken before its first step is started,
 * and from then on steps are completed by hand or time is moved on with the session. The later
 * tests use ready-made steps to check long chains, restarted waits and objects switched along with
 * a step.
 */
namespace Wumbles.Game.Tests;

/// <summary>In which order the steps of a script follow one another.</summary>
public sealed class ScriptTests : GameTest
{
    /// <summary>
    /// Handed to the steps made by Add. The test runner makes a new instance for each case, so the
    /// list begins empty.
    /// </summary>
    private readonly List<string> started = [];

    private sealed class Step(List<string> started) : ActionBase
    {
        public override void StartAction()
        {
            base.StartAction();
            started.Add(Node.Name);
        }
    }

    private Step Add(Node parent, string name)
    {
        // The step gets a node of its own, so the order of the Add calls is the order of the steps
        // beside one another.
        var step = parent.Add(name).Add(new Step(started));
        step.OnActionStarted += _ => { };
        return step;
    }

    [Theory]
    [InlineData(false, "B C D")]
    [InlineData(true, "B C")]
    public void AStepGoesOnBelowBesideAndAboveItself(bool isClosed, string order)
    {
        var script = Session.Scene.Add("Script");
        var group = script.Add("A");
        // With this starter on A, the end of C is not passed on to what stands beside A, so D is
        // missing from the expected order.
        if (isClosed)
            group.Add(new FirstActionStarter());
        var (b, c, d) = (Add(group, "B"), Add(group, "C"), Add(script, "D"));
        script.Wake();
        b.StartAction();
        b.ActionCompleted();
        c.ActionCompleted();
        // D is started only if the group is open; in the closed case there is nothing to complete
        // here.
        if (d.IsWorking)
            d.ActionCompleted();
        Assert.Equal(order, string.Join(' ', started));
    }

    [Fact]
    public void ScriptsSideBySideInTheSceneAreStrangers()
    {
        // Below hangs under First. If its end climbed past First, Second would start and add its
        // name to the list.
        var first = Add(Add(Session.Scene, "First").Node, "Below");
        Add(Session.Scene, "Second");
        Session.Scene.Wake();
        first.StartAction();
        first.ActionCompleted();
        Assert.Equal(["Below"], started);
    }

    [Fact]
    public void ThousandsOfStepsThatEndAtOnceAreNoTrouble()
    {
        var script = Session.Scene.Add("Script");
        // If each end started the next step from within its own call, 5000 steps would pile up
        // that deep on the stack.
        for (var i = 0; i < 5000; i++)
            script.Add("Step").Add(new EmptyAction());
        var last = Add(script, "Last");
        script.Wake();
        script.Children[0].Get<EmptyAction>()!.StartAction();
        Session.StepFor(1);
        Assert.True(last.IsWorking);
    }

    [Fact]
    public void AWaitThatWasStoppedNeitherEndsNorShortensTheNextOne()
    {
        var wait = Session.Scene.Add("Wait").Add(new WaitAction { WaitTime = 1 });
        wait.Node.Wake();
        wait.StartAction();
        Session.StepFor(0.7f);
        wait.StopAction();
        wait.StartAction();
        // Both runs together make 1.4 seconds, more than the wait of 1, yet the second has only
        // reached 0.7. Another 0.4 brings it to 1.1 and ends it.
        Session.StepFor(0.7f);
        Assert.True(wait.IsWorking);
        Session.StepFor(0.4f);
        Assert.False(wait.IsWorking);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void WhatGoesWithAStepEndsWithIt(bool isStopped)
    {
        var (lamp, bell) = (Session.Scene.Add("Lamp"), Session.Scene.Add("Bell"));
        // The lamp goes off at the start and the bell comes on at completion; StartHidden keeps
        // the bell away until then.
        var step = Session.Scene.Add("Step").Add(new WaitAction { ObjectsEnabler = new() { OnActionStartedEnabler = new(new ObjectsEnableStateSwitcher { Off = [lamp] }), OnActionCompletedEnabler = new(new ObjectsEnableStateSwitcher { On = [bell] }) { StartHidden = true } } });
        step.Node.Wake();
        step.StartAction();
        Assert.Equal((false, false), (lamp.Active, bell.Active));
        if (isStopped)
            step.StopAction();
        // Long enough for the wait to run out, so a bell that is still hidden afterwards is due to
        // the stop.
        Session.StepFor(2);
        Assert.Equal(!isStopped, bell.Active);
    }
}
