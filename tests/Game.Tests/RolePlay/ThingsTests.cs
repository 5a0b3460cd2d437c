/*
 * Runs the movement, rotation, sibling order, follower, idle, fade and pop-in helpers on one real
 * node and checks its state at chosen moments. The constructor puts that node under a shifted and
 * turned parent and gives it a scale of 1.5, so a mix-up of local and world values, or a rest
 * scale taken to be 1, shows in the asserts. xUnit constructs the class anew for every test case,
 * so changes to the node do not reach the next one. The tests advance time by hand with
 * Session.StepFor, and the seconds add up within a test.
 */
namespace Wumbles.Game.Tests;

/// <summary>Small pieces that move, turn, size and fade things for all others.</summary>
public sealed class ThingsTests : GameTest
{
    private readonly Node thing;

    public ThingsTests()
    {
        Session.Scene.Add("Camera").Add(new Camera());
        var parent = Session.Scene.Add("Parent", new(1, 0, 0));
        // The child's own angle is 0, so it stands at 30 degrees in the world; the follower test
        // counts on that sum.
        parent.Angle = 30;
        thing = parent.Add("Thing", new(2, 1, 0));
        thing.Scale = new(1.5f);
    }

    [Fact]
    public void AMovementTakesThePlaceOfTheOneBefore()
    {
        List<string> heard = [];
        var movement = new ObjectMovementFunctionality();
        movement.OnCompleted += () => heard.Add("first");
        movement.MoveToPosition(thing, new(5, 0, 0), 1, Ease.Linear);
        Session.StepFor(0.5f);
        movement.MoveToPosition(thing, new(-5, 0, 0), 1, Ease.Linear);
        // The second move has begun by now, and the expected list lacks this name: a move reports
        // to the handlers that were there when it started. Two moves yield a single report.
        movement.OnCompleted += () => heard.Add("late");
        Session.StepFor(1.1f);
        Assert.Equal(["first"], heard);
        Assert.Equal(-5, thing.WorldPosition.X, 0.01f);
    }

    /// <summary>
    /// From 10 to 350 the short way is 20 degrees down, so halfway is 0 and not 180. From 170 to
    /// -170 it is 20 degrees up, through 180.
    /// </summary>
    [Theory]
    [InlineData(10, 350, 0)]
    [InlineData(170, -170, 180)]
    [InlineData(0, 90, 45)]
    public void AThingTurnsTheShorterWay(float from, float to, float halfway)
    {
        thing.WorldAngle = from;
        new ObjectRotationFunctionality().RotateToAngle(thing, to, 1, Ease.Linear);
        Session.StepFor(0.5f);
        Assert.Equal(halfway, thing.WorldAngle, 1f);
        Session.StepFor(0.6f);
        // The end may read as -10 or as 350; the remainder by 360 lets both count as the same
        // angle.
        Assert.Equal(0, MathF.IEEERemainder(to - thing.WorldAngle, 360), 0.01f);
    }

    /// <summary>
    /// The moved child "2" starts at index 2 of "0123". One place down is index 1, so DecreaseIndex
    /// gives the same order as SetSiblingIndex with 1; one place up is index 3, which is also the
    /// last.
    /// </summary>
    [Theory]
    [InlineData(SiblingIndexChangeType.SetAsFirstSibling, "2013")]
    [InlineData(SiblingIndexChangeType.SetAsLastSibling, "0132")]
    [InlineData(SiblingIndexChangeType.SetSiblingIndex, "0213")]
    [InlineData(SiblingIndexChangeType.DecreaseIndex, "0213")]
    [InlineData(SiblingIndexChangeType.IncreaseIndex, "0132")]
    public void AThingChangesItsPlaceAmongOthersAndGetsItBack(SiblingIndexChangeType type, string expected)
    {
        var shelf = Session.Scene.Add("Shelf");
        foreach (var name in "0123")
            shelf.Add(name.ToString());
        var order = new SiblingIndexChangeFunctionality(shelf.Child("2")!, type) { SiblingIndex = 1 };
        order.Apply();
        Assert.Equal(expected, string.Concat(shelf.Children.Select(static node => node.Name)));
        // The way back has to restore index 2 itself: from "2013" the child must pass two others,
        // from "0213" one.
        order.SetToOriginalSiblingIndex();
        Assert.Equal("0123", string.Concat(shelf.Children.Select(static node => node.Name)));
    }

    [Fact]
    public void AFollowerIsNeverBehind()
    {
        var follower = Session.Scene.Add("Follower");
        follower.Add(new ObjectPositionFollower { ObjectToFollow = thing, Offset = new(0, 1, 0), FollowingDelay = 0.3f });
        follower.Add(new ObjectRotationFollower { ObjectToFollow = thing, RotationOffset = 90 });
        follower.Add(new ObjectScaleFollower { ObjectToFollow = thing, ScaleOffset = new(1, 0, 0) });
        var given = Session.Scene.Add("Given away");
        // This node gets a rotation follower without an offset, hence 30 degrees below, where the
        // other follower has 30 + 90 = 120.
        new SetObjectFollowersFunctionality { ApplyRotationFollower = true }.TryApplyFollowers(given, thing);
        thing.MoveTo(new(9, 9, 0), 1, Ease.Linear).Play();
        Session.StepFor(0.2f);
        // 0.2 s lies within the delay of 0.3 s, so nothing has moved. At 0.5 s the thing is still
        // on its way, yet the match is exact: the delay puts off the start and adds no lag
        // afterwards.
        Assert.Equal(default, follower.Position);
        Session.StepFor(0.3f);
        Assert.Equal(thing.WorldPosition + new Vector3(0, 1, 0), follower.WorldPosition);
        Assert.Equal(120, follower.Angle, 0.01f);
        Assert.Equal(30, given.Angle, 0.01f);
        Assert.Equal(thing.Scale + new Vector3(1, 0, 0), follower.Scale);
    }

    /// <summary>Whatever else happens to a thing meanwhile, an idle movement leaves no trace of its own.</summary>
    [Fact]
    public void IdleMovementsEndAsTheyBegan()
    {
        // These rotations share one angle, so each has to take back just its own share. One that
        // wrote back a remembered angle would lose the 40 degrees added below.
        foreach (var type in Enum.GetValues<AnimationType>())
            thing.Add(new IdleRotateAnimation { AnimationType = type, RotationDuration = 0.7f });
        thing.Add(new IdleRotateAnimation { PauseDuration = 0.2f });
        thing.Add(new IdleScaleAnimation());
        Session.StepFor(0.5f);
        Assert.NotEqual((0, 1.5f), (thing.Angle, thing.Scale.X));
        thing.Angle += 40;
        Session.StepFor(0.5f);
        // The asserts follow without a step, so switching the node off has to undo the animations
        // right then. What remains is 0 + 40.
        thing.Active = false;
        Assert.Equal(40, thing.Angle, 0.01f);
        Assert.Equal(1.5f, thing.Scale.X);
    }

    [Fact]
    public void ARockingThingCanRestOnItsWay()
    {
        var rocking = thing.Add(new IdleRotateAnimation { ResetOnStop = false });
        Session.StepFor(0.5f);
        rocking.StopAnimation();
        var angle = thing.Angle;
        Session.StepFor(0.5f);
        Assert.Equal(angle, thing.Angle);
        rocking.PlayAnimation();
        Session.StepFor(0.5f);
        // Nothing but ResetOnStop is set above, so the 10 degrees rest on the animation's
        // defaults; if those change, this number has to follow.
        Assert.Equal(10, thing.Angle, 0.5f);
    }

    [Fact]
    public void DrummingFingersChangeNothing()
    {
        var (pulse, shake) = (new PulsateAnimation(), new ObjectShakeFunctionality());
        var place = thing.Position;
        // The rounds start 0.1 s apart. An effect that took the momentary scale or place for its
        // rest value would drift further with every round, and the last full second would not
        // bring it back.
        for (var i = 0; i < 5; i++)
        {
            pulse.PlayAnimation(thing);
            shake.Shake(thing, 0.2f, 1);
            Session.StepFor(0.1f);
        }
        Session.StepFor(1);
        Assert.Equal(new(1.5f), thing.Scale);
        Assert.Equal(0, Vector3.Distance(place, thing.Position), 0.001f);
    }

    [Fact]
    public void APictureThatFadesOutCanTurnBack()
    {
        var (picture, other) = (thing.Add(new SpriteRenderer()), thing.Parent!.Add("Other").Add(new SpriteRenderer()));
        var fades = 0;
        var fade = new SpriteFadeFunctionality();
        fade.OnFadeCompleted += () => fades++;
        fade.FadeRenderers(1, new SpriteFadeSettings(picture, other) { FadeType = FadeType.FadeOut });
        Session.StepFor(0.5f);
        // The second fade takes over the picture alone, and its default type brings it back to 1.
        // The other renderer stays with the first fade and reaches 0, so both fades finish and the
        // count is 2.
        fade.FadeRenderers(0.2f, new SpriteFadeSettings(picture));
        Session.StepFor(1);
        Assert.Equal((1, 0, 2), (picture.Alpha, other.Alpha, fades));
    }

    [Fact]
    public void AThingPopsInWheneverItIsSwitchedOn()
    {
        var going = thing.Add(new ObjectDisappearAnimation());
        thing.Add(new ObjectAppearAnimation { AutoPlay = true });
        for (var i = 0; i < 2; i++)
        {
            // In the first round the node is on already and the animation plays because it was
            // added with AutoPlay; in the second round this line sets it off. It must grow to 1.5
            // again, whatever scale the disappearance left behind.
            thing.Active = true;
            Session.StepFor(0.1f);
            Assert.InRange(thing.Scale.X, 0.1f, 1.4f);
            Session.StepFor(0.5f);
            Assert.Equal(1.5f, thing.Scale.X);
            going.PlayAnimation();
            Session.StepFor(0.5f);
            Assert.False(thing.Active);
        }
    }

    [Fact]
    public void AnimationsThatPlayTogetherEndWithTheLast()
    {
        var ends = 0;
        var player = new AnimationsPlayer([new ObjectAppearAnimationFunctionality { TargetObject = thing }, new JumpAnimation { ObjectRoot = thing.Parent!, TargetPosition = () => default }]);
        player.OnAnimationsCompleted += () => ends++;
        player.PlayAnimations();
        Session.StepFor(0.5f);
        // At 0.5 s at least one of the two still runs, so nothing is reported. At 2 s both are
        // over, and the event has come once, not once per animation.
        Assert.Equal((0, false), (ends, player.IsAllAnimationsCompleted()));
        Session.StepFor(1.5f);
        Assert.Equal((1, true), (ends, player.IsAllAnimationsCompleted()));
    }

    [Fact]
    public void WhatAStepWillShowIsHiddenFromTheStart()
    {
        // StartAction has not been called when the thing is first found hidden, so the step must
        // do that on its own start. Showing it again takes no further time.
        var step = thing.Parent!.Add("Step").Add(new ObjectsEnableSwitchAction { On = [thing], StartHidden = true });
        Session.StepFor(0.1f);
        Assert.False(thing.Active);
        step.StartAction();
        Assert.True(thing.Active);
    }
}
