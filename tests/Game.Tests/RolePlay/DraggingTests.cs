/*
 * Tries out a thing that belongs on a target, with fingers that drag, rest, interfere or come too
 * early. The constructor puts the thing at x -5 and its target at x 5, each with a circle of
 * radius 1, and starts the step that waits for the arrival. The tests speak in world units, which
 * OnScreen turns into touches, and then read where the thing ended up, whether it is still held
 * and whether the step still works.
 */
namespace Wumbles.Game.Tests;

public sealed class DraggingTests : GameTest
{
    private readonly Node box;
    private readonly DraggableToTargetObject thing;
    private readonly DragToTargetAction step;
    private int arrivals;

    public DraggingTests()
    {
        Session.Scene.Add("Camera").Add(new Camera());
        box = Session.Scene.Add("Box");
        var target = box.Add("Target", new(5, 0, 0));
        // This circle only marks where the target is and leaves touches to others.
        target.Add(new CircleCollider { Radius = 1, CatchesTouches = false });
        var node = box.Add("Thing", new(-5, 0, 0));
        // A later sibling, so that the thing is not the last one and a change in their order would
        // show. One test also makes it a rival for the finger.
        box.Add("Other");
        node.Add(new CircleCollider { Radius = 1 });
        thing = node.Add(new DraggableToTargetObject { Target = target.Add(new DraggableTarget()) });
        step = box.Add("Step").Add(new DragToTargetAction { DraggableToTargetObjects = [thing], Arrived = _ => arrivals++ });
        Session.StepFor(0.1f);
        step.StartAction();
    }

    private Vector2 OnScreen(float x) => Session.MainCamera!.WorldToScreen(new(x, 0, 0));

    [Theory]
    [InlineData(0, -5, false)]
    [InlineData(3.2f, 5, true)] // only its edge lies on the target
    public void AThingFliesHomeOrStaysWhereItBelongs(float to, float end, bool isDone)
    {
        // Its place among its siblings must be the same afterwards, whether it flew home or
        // arrived.
        var place = thing.Node.Index;
        // It is gripped half a unit beside its middle and keeps that distance, so its middle ends
        // at the given x. At 3.2 it is 1.8 from the target, less than the two radii of 1 together,
        // while the finger at 3.7 is still outside the target's circle.
        Drag(OnScreen(-4.5f), OnScreen(to + 0.5f));
        Session.StepFor(0.6f);
        Assert.Equal(end, thing.Node.X, 0.01f);
        Assert.Equal(place, thing.Node.Index);
        Assert.Equal(isDone, !step.IsWorking);
    }

    [Fact]
    public void AStepThatIsStartedTwiceHearsOfItOnce()
    {
        // The constructor has started the step already. A second listener would raise the count to
        // 2.
        step.StartAction();
        Drag(OnScreen(-5), OnScreen(5));
        Session.StepFor(0.6f);
        Assert.Equal(1, arrivals);
    }

    /// <summary>Also when its stage has ended in mid-drag, and the next one wants it, too.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void OnItsWayHomeItCanBeTakenWhereItBelongs(bool isNextStage)
    {
        Drag(OnScreen(-5), OnScreen(0), release: !isNextStage);
        if (isNextStage)
        {
            // Forbidding the drag takes the thing out of the hand while the finger is still down.
            // Allowing it again must not stop it from being taken on its way home.
            thing.SetIsDraggingAllowed(false);
            Session.Input.Release(OnScreen(0));
            Session.Step();
            thing.SetIsDraggingAllowed(true);
        }
        Session.StepFor(0.1f);
        Assert.True(thing.Node.X > -3);
        // The finger lands near home at -5, though the thing is still flying well to the right of
        // it. It is gripped as if it lay at home, 0.2 left of the finger, so a finger at -2.8
        // brings it to -3.
        Drag(OnScreen(-4.8f), OnScreen(-2.8f), release: false);
        Assert.True(thing.IsDragging);
        Assert.Equal(-3, thing.Node.X, 0.05f);
    }

    /// <summary>As when the next stage begins before the finger has left.</summary>
    [Fact]
    public void AThingThatIsAllowedAgainInTheHandLiesStill()
    {
        var idle = thing.Node.Add(new IdleRotateAnimation { AutoStart = false });
        thing.Node.Add(new DraggingStartAnimator());
        Session.Step();
        // The idle movement does not start by itself here, so it must be the animator that has set
        // it going.
        Assert.True(idle.IsPlaying);
        Drag(OnScreen(-5), OnScreen(0), release: false);
        // Being allowed again must not restart the idle movement while the finger holds the thing.
        // Only the release does.
        thing.SetIsDraggingAllowed(true);
        Assert.False(idle.IsPlaying);
        Session.Input.Release(OnScreen(0));
        Session.Step();
        Assert.True(idle.IsPlaying);
    }

    [Fact]
    public void AThingThatIsTakenWhileItGrowsGetsItsWholeSize()
    {
        thing.Node.Add(new DraggingStartAnimator());
        Session.Step();
        // The thing is gripped 0.2 seconds into this growth. If the grip froze its size, it would
        // stay too small.
        new ObjectAppearAnimationFunctionality { TargetObject = thing.Node }.PlayAnimation();
        Session.StepFor(0.2f);
        Drag(OnScreen(-5), OnScreen(0), seconds: 0.6f);
        Assert.Equal(Vector3.One, thing.Node.Scale);
    }

    /// <summary>A tool that is skipped in the hand may be needed elsewhere.</summary>
    [Fact]
    public void WhatWasHiddenInTheHandHasANewHomeWhereItIsShownAgain()
    {
        Drag(OnScreen(-5), OnScreen(0), release: false);
        thing.Node.Active = false;
        // The finger leaves while the thing is hidden. When it is shown again at -2 and misses its
        // target, it must fly back there and not to the old home at -5.
        Session.Input.Release(OnScreen(0));
        Session.StepFor(1);
        thing.Node.X = -2;
        thing.Node.Active = true;
        Session.Step();
        Drag(OnScreen(-2), OnScreen(1));
        Session.StepFor(0.6f);
        Assert.Equal(-2, thing.Node.X, 0.01f);
    }

    /// <summary>Also one that had a place of its own for its return.</summary>
    [Fact]
    public void AfterAResetItsHomeIsWhereItIsTakenNext()
    {
        thing.CustomReturnPosition = box.Add("Half out", new(-4, 0, 0));
        Drag(OnScreen(-5), OnScreen(0));
        Session.StepFor(0.6f);
        Assert.Equal(-4, thing.Node.X, 0.01f);
        // Up to here the return position of its own, at -4, came before the start at -5. The reset
        // forgets both, so the spot where it is taken next, at -2, becomes its home.
        thing.ResetReturnToStartPosition();
        thing.Node.X = -2;
        Drag(OnScreen(-2), OnScreen(1));
        Session.StepFor(0.6f);
        Assert.Equal(-2, thing.Node.X, 0.01f);
    }

    [Fact]
    public void ASecondFingerNeitherTakesNorPlacesIt()
    {
        Drag(OnScreen(-5), OnScreen(5), release: false);
        // The second finger lands on the thing while it is held over its target. Lifting it must
        // not count as letting the thing go there.
        Session.Input.Press(OnScreen(5.2f), 1);
        Session.StepFor(0.1f);
        Session.Input.Release(OnScreen(5.2f), 1);
        Session.StepFor(0.1f);
        Assert.True(thing.IsDragging);
        Assert.False(thing.IsDraggedToTarget);
    }

    /// <summary>Small children leave a finger on the screen while the next step begins.</summary>
    [Theory]
    [InlineData(-5, -5.2f, false, false)] // the end of a tap
    [InlineData(-5, -4.5f, false, true)]
    [InlineData(0, 1, false, false)]
    [InlineData(0, -5, false, true)]
    [InlineData(0, -5, true, false)] // it has something else
    public void AFingerThatWasThereBeforeTakesItByMovingOnIt(float from, float to, bool isBusy, bool isTaken)
    {
        // The constructor has started the step, but here the finger has to be down before it
        // begins.
        step.StopAction();
        var other = box.Child("Other")!;
        other.Add(new CircleCollider { Radius = 1 });
        var busy = other.Add(new InteractionDetector());
        Session.Input.Press(OnScreen(from));
        Session.StepFor(0.1f);
        // This comes after the press, so a finger at 0 already belongs to the other detector.
        // Forbidding detection sets it free for the thing, while allowing it keeps the finger
        // busy.
        busy.SetDetectionAllowed(isBusy);
        step.StartAction();
        Session.StepFor(0.1f);
        // A shift of 0.2 on the thing is too little to take it, while 0.5 is enough. A finger from
        // elsewhere takes it by coming onto it.
        Session.Input.Move(OnScreen(to));
        Session.StepFor(0.1f);
        Assert.Equal(isTaken, thing.IsDragging);
        Session.Input.Release(OnScreen(to));
        Session.StepFor(0.1f);
        Assert.False(thing.IsDragging || busy.IsPressed);
    }

    [Fact]
    public void AThingThatIsHiddenInTheHandIsLetGo()
    {
        Drag(OnScreen(-5), OnScreen(0), release: false);
        thing.Node.Active = false;
        // No step lies between hiding and showing, so the hiding itself must end the drag.
        thing.Node.Active = true;
        Session.Input.Move(OnScreen(3));
        Session.StepFor(0.1f);
        Assert.False(thing.IsDragging);
    }

    [Theory]
    [InlineData(true, -5, 2)]
    [InlineData(false, -2, 0)]
    public void ABlockedThingKeepsToItsLine(bool isUpright, float x, float y)
    {
        // The finger goes 3 to the right and 2 up. With x blocked the thing only rises to 2, and
        // with y blocked it only moves to -2.
        thing.Node.Add<DraggableMovementBlockerBase>(isUpright ? new DraggableMovementXBlocker() : new DraggableMovementYBlocker());
        Session.StepFor(0.1f);
        Drag(OnScreen(-5), Session.MainCamera!.WorldToScreen(new(-2, 2, 0)), release: false);
        Assert.Equal((x, y), (MathF.Round(thing.Node.X, 1), MathF.Round(thing.Node.WorldPosition.Y, 1)));
    }
}
