/*
 * Checks the hint hand: that requests wait until hands are ready, that a reused hand starts
 * afresh, where finger and palm may lie, and when a hesitating child gets help. The constructor
 * starts the services and adds a camera, but leaves HintHandManager.Initialize to the tests, as
 * one of them is about what happens before it is done. Most then let 0.2 s pass, so that a hint
 * shows at once instead of being put off. Seen is the common measure: the hands visible at that
 * moment.
 */
namespace Wumbles.Game.Tests;

public sealed class HintHandTests : GameTest
{
    private static readonly Vector3 left = new(-5, 0, 0);
    private static readonly Vector3 right = new(5, 0, 0);

    public HintHandTests()
    {
        Start.Services(Session);
        Session.Scene.Add("Camera").Add(new Camera());
    }

    /// <summary>
    /// Evaluated anew at each use, so it can be asked again after every step.
    /// </summary>
    private IEnumerable<HintHand> Seen => Session.Kept.AllBelow<HintHand>().Where(hand => hand.IsActiveAndEnabled);

    private sealed class Offer : Component, IOffersTouches
    {
        /// <summary>
        /// Makes its node something that may be tapped, as a playable thing in an activity would
        /// be.
        /// </summary>
        public void OfferTouches(List<RobotTouch> touches) => touches.Add(RobotTouch.Tap(Node));
    }

    [Fact]
    public void WhatIsAskedForTooEarlyComesInOrderOnceThereAreHands()
    {
        var story = new List<string>();
        HintHandManager.Initialize(() => story.Add("first"));
        HintHandManager.Initialize(() => story.Add("second"));
        // No time has passed since Initialize, so this request has to wait behind both callbacks.
        HintHandManager.HintTap(left, 1, _ => story.Add("hand"), () => story.Add("tapped"));
        Session.StepFor(3);
        Assert.Equal(["first", "second", "hand", "tapped"], story);
        Assert.Equal(left, Assert.Single(Seen).Place);
        HintHandManager.HideAllHints();
        Assert.Empty(Seen);
    }

    [Fact]
    public void AHandForgetsWhatItDidBefore()
    {
        HintHandManager.Initialize();
        Session.StepFor(0.2f);
        HintHandManager.HintSwipe(left, right, 0.1f, 0, onReadyHint: hand =>
        {
            // Leaves the hand paused and turned when it is hidden halfway. The next hint must
            // start with none of this: at its own place, upright and moving.
            hand.Pause();
            hand.LocalRotation = 180;
        });
        Session.StepFor(0.3f); // on its way
        HintHandManager.HideAllHints();
        var taps = 0;
        HintHandManager.HintTap(left, 2, onComplete: () => taps++);
        Session.StepFor(1);
        var hand = Assert.Single(Seen);
        Assert.Equal(left, hand.Place);
        Assert.Equal(0, hand.LocalRotation);
        Session.StepFor(2);
        // The callback belongs to the whole hint, so two taps give one call.
        Assert.Equal(1, taps);
    }

    [Fact]
    public void TheFingerStaysDownOnALongWay()
    {
        HintHandManager.Initialize();
        Session.StepFor(0.2f);
        // The way turns round at the right end. A single press event shows that the finger is not
        // lifted there.
        HintHandManager.HintAlong([left, right, left]);
        var hand = Assert.Single(Seen);
        var moments = new List<string>();
        hand.SkeletonAnimation.Skeleton.Tracks.EventReached += (_, moment) => moments.Add(moment);
        Assert.True(Session.StepUntil(() => !hand.IsAlive, 8));
        Assert.Equal(["press"], moments);
    }

    [Fact]
    public void ChildrenWhoKnowAnActivityAreLeftAlone()
    {
        HintHandManager.Initialize();
        Session.StepFor(0.2f);
        HintHandManager.SaveHintsShown(ActivityName.CountAndFly_Space, true);
        Assert.Equal(1, SavedData.GetInt("CountAndFly_Space_FirstTimeHintsShown"));
        HintHandManager.HintTap(left, -1, activityName: ActivityName.CountAndFly_Space);
        Assert.Empty(Seen);
        // What is known is stored for each activity, so another one still gets its hand.
        HintHandManager.HintTap(left, -1, activityName: ActivityName.CountAndFly_Airport);
        Assert.Single(Seen);
    }

    [Fact]
    public void ChildrenWhoHesitateGetAHandUntilTheyAct()
    {
        HintHandManager.Initialize();
        var hint = Session.Scene.Add("Part").Add(new IdleHint { Seconds = 2, Show = () => HintHandManager.HintTap(left, 1) });
        Session.StepFor(1.5f);
        // Progress starts the 2 s again: 3 s have passed below, but only 1.5 of them count, so no
        // hand is there.
        hint.NoteProgress();
        Session.StepFor(1.5f);
        Assert.Empty(Seen);
        Tap(new(400, 400)); // in vain
        // The vain tap does not start the wait again, so after 2.5 s the hand has come.
        Session.StepFor(1);
        Assert.Single(Seen);
        Assert.True(Session.StepUntil(() => !Seen.Any(), 3)); // it shows all
        // After a hint the full wait begins anew: nothing for 1.9 s, then a hand by 2.2 s.
        Assert.False(Session.StepUntil(Seen.Any, 1.9f)); // one may try
        Assert.True(Session.StepUntil(Seen.Any, 0.3f));
        Session.Input.Press(new(400, 400));
        Session.StepFor(0.1f);
        // Any touch sends the hand away, even one that hits nothing.
        Assert.Empty(Seen);
    }

    [Fact]
    public void TheFingerLiesBesideAFaceButNeverOnANeighbour()
    {
        HintHandManager.Initialize();
        Session.StepFor(0.2f);
        var number = AddThing(left);
        HintHandManager.HintTap(number, times: -1);
        Session.StepFor(1);
        var alone = Assert.Single(Seen).Place - left;
        // The finger lies to the lower right of the middle, so that it does not cover what is
        // written there.
        Assert.True(alone is { X: > 0.5f, Y: < -0.5f });
        number.Position = default;
        Session.StepFor(0.1f);
        Assert.InRange(Vector3.Distance(alone, Assert.Single(Seen).Place), 0, 0.01f); // it has gone along
        HintHandManager.HideAllHints();

        // This one reaches from 0.5 to 3.5 across and from -3.5 to -0.5 down, so it covers just
        // the corner where the finger lay before. The finger must now choose a spot where a touch
        // still picks the number.
        AddThing(new(2, -2, -1)); // lies over its rim
        HintHandManager.HintTap(number, times: -1);
        Session.StepFor(1);
        Assert.Equal(number, Session.Pick(Session.MainCamera!.WorldToScreen(Assert.Single(Seen).Place)));
        number.Active = false;
        Session.StepFor(0.1f);
        // A hint goes away together with the thing it points to.
        Assert.Empty(Seen);

        Node AddThing(Vector3 place)
        {
            var thing = Session.Scene.Add("Number", place);
            thing.Add(new BoxCollider { Size = new(3, 3) });
            Session.Step();
            return thing;
        }
    }

    /// <summary>As numbers or food side by side: whoever taps where the palm lies must not be wrong.</summary>
    [Theory]
    [InlineData(0, 0)]
    [InlineData(2, 0)]
    [InlineData(2, 2)]
    [InlineData(-6.5f, -3.5f)]
    public void TheHandHidesNoNeighbour(float x, float y)
    {
        HintHandManager.Initialize();
        Session.StepFor(0.2f);
        Vector3 middle = new(x, y, 0);
        // Right, left and lower right are taken, so a hand in its usual position would cover the
        // third neighbour.
        Vector3[] neighbours = [middle + new Vector3(1.5f, 0, 0), middle + new Vector3(-1.5f, 0, 0), middle + new Vector3(1.5f, -1.5f, 0)];
        foreach (var place in neighbours)
            Add(place);
        HintHandManager.HintTap(Add(middle), times: -1);
        Session.StepFor(0.5f);
        var hand = Assert.Single(Seen);
        var picture = hand.SkeletonAnimation.Node;
        // The direction from fingertip to palm has length 1, is mirrored by the picture's scale
        // and turned by its angle. With scale 1 and angle 0, the palm lies 1.6 units along it, at
        // (0.96, -1.28) from the finger.
        var towardsPalm = Vector2.Transform(new(0.6f * picture.Scale.X, -0.8f), Matrix3x2.CreateRotation(float.DegreesToRadians(picture.Angle)));
        var palm = hand.Place.XY() + 1.6f * towardsPalm;
        Assert.All(neighbours, place => Assert.True(Vector2.Distance(place.XY(), palm) > 1, $"The palm lies at {palm}"));
        // Matters near the edge, as with the middle at (-6.5, -3.5), where turning the hand away
        // from neighbours could push it out of view.
        Assert.True(Session.MainCamera!.WideView.Contains(palm));

        Node Add(Vector3 place)
        {
            var thing = Session.Scene.Add("Number", place);
            thing.Add(new CircleCollider { Radius = 0.6f });
            Session.Step();
            return thing;
        }
    }

    [Fact]
    public void WhereOneMayTouchAnywhereTheFingerLiesInTheMiddle()
    {
        HintHandManager.Initialize();
        Session.StepFor(0.2f);
        var picture = Session.Scene.Add("Picture");
        picture.Add(new BoxCollider { Size = new(60, 30) });
        Session.Step();
        HintHandManager.HintTap(picture, times: -1);
        Session.StepFor(1);
        // A small number gets the finger beside its middle, but a picture this large has no face
        // to keep free.
        Assert.Equal(default, Assert.Single(Seen).Place);
    }

    [Fact]
    public void TwoMistakesBringTheHandAtOnceButOnlyGettingOnCountsAsProgress()
    {
        HintHandManager.Initialize();
        var target = Session.Scene.Add("Right", left);
        target.Add(new Offer());
        var hint = Session.Scene.Add("Part").Add(new IdleHint { Seconds = 3, Target = () => [target] });
        Session.StepFor(2.5f);
        hint.NoteMistake();
        Session.StepFor(1);
        // By now 3.5 s have passed, more than the 3 s of the hint: a single mistake brings no hand
        // and starts the wait again.
        Assert.Empty(Seen);
        target.Active = false; // everything is gone for a while
        // The second mistake calls for a hand, but there is nothing to point to. The call is kept,
        // and the hand comes within 0.6 s of the target's return, without another 3 s of waiting.
        hint.NoteMistake();
        Session.StepFor(2);
        Assert.Empty(Seen);
        target.Active = true;
        Session.StepFor(0.6f);
        Assert.Equal(left, Assert.Single(Seen).Place);
        hint.NoteProgress();
        Assert.Empty(Seen);
        // Four rounds of 0.7 s and the last 0.3 s make 3.1 s. The hand can be there only if none
        // of the taps started the 3 s again.
        for (var i = 0; i < 4; i++)
        {
            Session.StepFor(0.7f);
            Tap(new(400, 400)); // somewhere, without getting on
        }
        Session.StepFor(0.3f);
        Assert.Single(Seen);
    }
}
