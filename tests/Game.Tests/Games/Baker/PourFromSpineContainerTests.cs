/*
 * Checks pouring steps whose container is a SpineDraggableObject, and the flour bag that is tapped
 * over. The container is either carried to a goal, with PoursWhileHeld beside it on the same node,
 * or comes by itself when touched, with TouchToPour. Progress has to outlast the pauses between
 * touches in both. Small scenes are built by hand, and one step has to pass before an action is
 * started.
 */
using Audio;
using Zudadezadar.Gameplay.Baker;
using Stream = Zudadezadar.Gameplay.Baker.Stream;

namespace Wumbles.Game.Tests.Games.Baker;

public sealed class PourFromSpineContainerTests : GameTest
{
    [Fact]
    public void ItPoursOnlyOverTheBowlAndAShortPullOrATapGivesHalf()
    {
        Session.Scene.Add("Camera").Add(new Camera());
        var goal = Session.Scene.Add("Bowl", new(4, 0, 0)).Add(new BoxCollider { Size = new(2, 2), CatchesTouches = false });
        var jug = Session.Scene.Add("Jug", new(-4, 0, 0));
        jug.Add(new BoxCollider { Size = new(2, 2) });
        var carried = jug.Add(new SpineDraggableObject());
        var pouring = jug.Add(new PoursWhileHeld { Thing = carried, Goal = goal, Picture = jug.Add("Picture"), Spout = default, Seconds = 2 });
        // The step gets only the container here, not the PoursWhileHeld that sits on the same
        // node.
        var pour = Session.Scene.Add("Step").Add(new PourFromSpineContainer { SpineDraggableObject = carried });
        Session.StepFor(0.1f);
        pour.StartAction();
        Vector2 home = OnScreen(-4), besideBowl = OnScreen(0), bowl = OnScreen(4);

        // A pull that ends between jug and bowl must pour nothing.
        Hold(0.1f, besideBowl);
        Session.StepFor(3);
        Assert.Equal(0, pouring.Share);

        Hold(0.1f, bowl);
        Session.StepFor(3);
        Assert.Equal(0.5f, pouring.Share, 0.02f);
        Assert.True(pour.IsWorking);

        // Press and release at home make a tap, which pours the other half without any carrying
        // and so ends the step.
        Hold(0.1f, home);
        Session.StepFor(3);
        Assert.False(pour.IsWorking);

        // Starting again must empty the count: two taps of a half each are needed, and the step
        // still works before the second. If the old share were kept, the first check in the loop
        // or the one before the second tap would fail.
        pour.StartAction(); // once more, from a full jug
        for (var i = 0; i < 2; i++)
        {
            Assert.True(pour.IsWorking);
            Hold(0.1f, home);
            Session.StepFor(3);
        }
        Assert.False(pour.IsWorking);

        Vector2 OnScreen(float x) => Session.MainCamera!.WorldToScreen(new(x, 0, 0));

        // Begins at the jug's home whatever the place, so callers wait until the jug is back
        // before they call it again.
        void Hold(float seconds, Vector2 place)
        {
            Session.Input.Press(home);
            Session.StepFor(0.1f);
            Session.Input.Move(place);
            Session.StepFor(seconds);
            Session.Input.Release(place);
            Session.StepFor(0.1f);
        }
    }

    /// <summary>Let go, it still gives a gulp. Who skips the stage meanwhile would hear that to the end.</summary>
    [Fact]
    public void WhatIsPutAwayInMidPourFallsSilent()
    {
        Start.Services(Session);
        Session.Scene.Add("Camera").Add(new Camera());
        var goal = Session.Scene.Add("Bowl", new(4, 0, 0)).Add(new BoxCollider { Size = new(2, 2), CatchesTouches = false });
        var jug = Session.Scene.Add("Jug", new(-4, 0, 0));
        jug.Add(new BoxCollider { Size = new(2, 2) });
        var carried = jug.Add(new SpineDraggableObject { DuringInteractionAudioPlayer = "Baker/Milk" });
        // With 4 seconds for the whole jug, the half that a short pull gives lasts about 2. The
        // sound is therefore still due when the jug is put away, and silence afterwards can't come
        // from the pour having run out.
        jug.Add(new PoursWhileHeld { Thing = carried, Goal = goal, Picture = jug.Add("Picture"), Spout = default, Seconds = 4 });
        Session.StepFor(0.1f);
        Drag(Session.MainCamera!.WorldToScreen(new(-4, 0, 0)), Session.MainCamera.WorldToScreen(new(4, 0, 0)));
        Session.StepFor(0.6f);
        Assert.True(IsHeard());
        jug.Active = false;
        Session.StepFor(1);
        Assert.False(IsHeard());

        // Sounds live below Session.Kept and not below the jug, so switching the jug off doesn't
        // by itself take them along. Only looping ones count as the sound of pouring.
        bool IsHeard() => Session.Kept.AllBelow<AudioObject>().Any(static sound => sound.IsLooping);
    }

    /// <summary>
    /// Here no goal is given: the bowl moves to PourPosition while touched and goes back to 0 when
    /// let go. The time poured is kept between touches.
    /// </summary>
    [Fact]
    public void TheBowlComesByItselfWaitsWhileNoFingerIsThereAndGoesOnWhereItWas()
    {
        Session.Scene.Add("Camera").Add(new Camera());
        var bowl = Session.Scene.Add("Bowl");
        bowl.Add(new BoxCollider { Size = new(4, 4) });
        var container = bowl.Add(new SpineDraggableObject { TouchToPour = true, PourPosition = new(1, 0, 0), Seconds = 1 });
        var pour = Session.Scene.Add("Step").Add(new PourFromSpineContainer { SpineDraggableObject = container });
        Session.StepFor(0.1f);
        pour.StartAction();
        var middle = Session.MainCamera!.WorldToScreen(default);

        Tap(middle);
        Session.StepFor(3);
        // Even a short tap is worth a quarter of the 1 second.
        Assert.Equal(0.25f, container.Progress, 0.02f);

        Session.Input.Press(middle);
        Session.StepFor(0.5f);
        Assert.Equal(1, bowl.X);
        Session.Input.Release(middle);
        Session.StepFor(3);
        Assert.True(pour.IsWorking);
        Assert.Equal(0, bowl.X);

        // 0.4 seconds can't fill 1 second alone; the step ends only because the earlier touches
        // still count.
        Session.Input.Press(middle);
        Session.StepFor(0.4f);
        Assert.False(pour.IsWorking);
    }

    /// <summary>Small children drum: each tap turns the bag round, wherever it is.</summary>
    [Theory]
    [InlineData(0.1f, 1, true)]
    [InlineData(0.1f, 2, false)]
    [InlineData(0.1f, 7, true)]
    [InlineData(1, 3, true)]
    [InlineData(1, 4, false)]
    public void EachTapTurnsTheBagOfFlourRound(float seconds, int taps, bool falls)
    {
        var room = Session.Scene;
        var stream = Stream.Add(room, Art.Games.Baker.StreamFlour, (Color.White, Color.White), isLiquid: false, new(0, 4, 0), static () => 0);
        var bag = room.Add("Bag");
        bag.Add(new BoxCollider());
        var flour = bag.Add(new FlourController { InteractionDetector = bag.Add(new InteractionDetector()), RotateState = new() { Stream = stream }, FallPosition = new(2, 0, 0) });
        Session.StepFor(0.1f);
        // Taps 0.1 seconds apart may come while the bag is still turning, those 1 second apart
        // after it. Either way only odd or even decides: 7 taps leave it fallen at x = 2, 2 taps
        // leave it upright at 0.
        for (var i = 0; i < taps; i++)
        {
            flour.Tap();
            Session.StepFor(seconds);
        }
        Session.StepFor(1);
        Assert.Equal((falls, falls ? 2 : 0), (flour.RotateState.IsStateWorking, bag.X));
    }
}
