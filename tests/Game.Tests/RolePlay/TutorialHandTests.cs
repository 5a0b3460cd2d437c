/*
 * Follows the hint hand through its waiting time: it appears when the step has run for
 * HandInterval, here 1 s, with nothing being dragged. The constructor builds a thing at -5, its
 * target at 5, the step that joins them and the controller. Tests stop the clock shortly before or
 * after that second, at 0.8 and 1.2 s, and read Seen.
 */
namespace Wumbles.Game.Tests;

/// <summary>The hand that helps with a step of a place.</summary>
public sealed class TutorialHandTests : GameTest
{
    private readonly Camera camera;
    private readonly DraggableToTargetObject thing;
    private readonly DragToTargetAction step;
    private readonly TutorialHandController hand;

    public TutorialHandTests()
    {
        Start.Services(Session);
        camera = Session.Scene.Add("Camera").Add(new Camera());
        thing = AddThing("Thing", -5).Add(new DraggableToTargetObject { Target = AddThing("Target", 5).Add(new DraggableTarget()) });
        step = Session.Scene.Add("Step").Add(new DragToTargetAction { DraggableToTargetObjects = [thing] });
        hand = step.Node.Add(new TutorialHandController { MainAction = step, HandInterval = 1 });
        Session.StepFor(0.1f);
    }

    /// <summary>
    /// Searches anew at every read and gives null when no hand is both enabled and alive.
    /// </summary>
    private HintHand? Seen => Session.Kept.AllBelow<HintHand>().FirstOrDefault(static hand => hand is { IsActiveAndEnabled: true, IsAlive: true });

    private static Node AddThing(string name, float x)
    {
        var node = Session.Current.Scene.Add(name, new(x, 0, 0));
        node.Add(new CircleCollider { Radius = 1 });
        return node;
    }

    [Fact]
    public void ItComesForAStepThatRunsAndNeverWhileAnythingIsCarried()
    {
        // The helper lets the hand start at the shelf at -3, while Shown still names the thing at
        // -5.
        Session.Scene.Add("Helper").Add(new TutorialHandDragToTargetHelper { TutorialHandController = hand, CustomStartPosition = AddThing("Shelf", -3) });
        Session.StepFor(3);
        Assert.Null(Seen);
        step.StartAction();
        Session.StepFor(1.2f);
        Assert.Equal(-3, Seen!.Place.X, 1f); // at its rim
        Assert.Equal(thing.Node, hand.Shown);

        var carried = Session.Scene.Add("Carried");
        // This node has nothing to do with the step, yet carrying it sends the hand away.
        // Afterwards the wait begins anew: 0.8 s is too short, 0.8 + 0.4 = 1.2 s is enough.
        Session.Get<ActiveDraggablesHolder>().OnDragStarted(carried);
        Session.StepFor(3);
        Assert.Null(Seen);
        Session.Get<ActiveDraggablesHolder>().OnDragEnded(carried);
        Session.StepFor(0.8f);
        Assert.Null(Seen);
        Session.StepFor(0.4f);
        Assert.NotNull(Seen);
        step.StopAction();
        Assert.Null(Seen);
    }

    /// <summary>Whoever has just let go something elsewhere may try again in peace.</summary>
    [Fact]
    public void AfterADragOneMayHesitateAnew()
    {
        step.StartAction();
        Session.StepFor(0.8f);
        var place = camera.WorldToScreen(thing.Node.WorldPosition);
        // By the next assert the step has run for 0.8 + 0.5 + 0.8 = 2.1 s without a hand, so the
        // drag must have set the wait back.
        Drag(place, place + new Vector2(100, 0), seconds: 0.5f);
        Session.StepFor(0.8f);
        Assert.Null(Seen);
        Session.StepFor(0.4f);
        Assert.NotNull(Seen);
    }

    /// <summary>
    /// The view shrinks more than fivefold, from 5.4 to 1, but the hand just by half.
    /// </summary>
    [Theory]
    [InlineData(5.4f, 1)]
    [InlineData(3.25f, 0.75f)]
    [InlineData(1, 0.5f)]
    public void ItHidesLessInANearView(float view, float size)
    {
        camera.Size = view;
        step.StartAction();
        Session.StepFor(1.2f);
        // The sign is dropped, so a hand mirrored by a negative X scale passes too.
        Assert.Equal(size, MathF.Abs(Seen!.SkeletonAnimation.Node.Scale.X), 0.001f);
    }
}
