namespace Wumbles.Game.Tests.Toolkit;

public sealed class DropTargetTests : GameTest
{
    private readonly List<string> diary = [];
    private readonly DraggableWorldObject apple;

    public DropTargetTests()
    {
        Session.Scene.Add("Camera").Add(new Camera());
        apple = AddThing("apple", new(-5, 0, 0));
        AddTarget("basket", 2, _ => true);
        AddTarget("oven", 4, thing => thing.Node.Name == "bread");
        Session.StepFor(0.1f);
    }

    private DraggableWorldObject AddThing(string name, Vector3 at)
    {
        var node = Session.Scene.Add(name, at);
        node.Add(new CircleCollider { Radius = 0.5f });
        return node.Add(new DraggableWorldObject { ReturnOnRelease = true });
    }

    private void AddTarget(string name, float x, Func<DraggableWorldObject, bool> accepts)
    {
        var node = Session.Scene.Add(name, new(x, 0, 0));
        node.Add(new BoxCollider { Size = new(1.5f, 1.5f), CatchesTouches = false });
        node.Add(new DropTarget { Accepts = accepts, Dropped = thing => diary.Add($"{thing.Node.Name} in {name}"), Refused = thing => diary.Add($"no {thing.Node.Name} in {name}") });
    }

    private void Drag(DraggableWorldObject thing, float x) => Drag(OnScreen(thing.Node.X), OnScreen(x));

    private static Vector2 OnScreen(float x) => new(960 + x * 100, 540);

    [Theory]
    [InlineData(2, "apple in basket", false)]
    [InlineData(0.9f, "apple in basket", false)] // a finger's width beside it
    [InlineData(3.1f, "apple in basket", false)] // between a target that takes it and a nearer one that doesn't
    [InlineData(4, "no apple in oven", true)]
    [InlineData(0, null, true)]
    public void AThingFindsItsTargetOrFliesHome(float x, string? expected, bool fliesHome)
    {
        Drag(apple, x);
        Assert.Equal(expected, diary.SingleOrDefault());
        Session.StepFor(2);
        Assert.Equal(fliesHome, MathF.Abs(apple.Node.X + 5) < 0.1f);
    }

    [Theory]
    [InlineData("pie", -3.5f, true)]
    [InlineData("pie", -4.2f, false)]
    [InlineData("cake", -3.5f, false)] // what doesn't belong there must be meant for it
    public void ALargeThingNeedOnlyOverlapWhereItBelongs(string name, float x, bool isHeard)
    {
        apple.Node.Active = false;
        var thing = AddThing(name, new(-7, 0, 0));
        thing.Get<CircleCollider>()!.Radius = 2;
        var box = Session.Scene.Add("box", new(-1, 0, 0));
        box.Add(new BoxCollider { Size = new(1.5f, 1.5f), CatchesTouches = false });
        box.Add(new DropTarget { TakesWhatOverlaps = true, Accepts = static thing => thing.Node.Name == "pie", Dropped = _ => diary.Add("in"), Refused = _ => diary.Add("no") });
        Session.StepFor(0.1f);
        Drag(thing, x);
        Assert.Equal(isHeard ? ["in"] : [], diary);
    }

    [Fact]
    public void WhatASecondFingerTapsInTheAirFliesHome()
    {
        Session.Input.Press(OnScreen(-5));
        Session.StepFor(0.1f);
        Session.Input.Move(OnScreen(0));
        Session.StepFor(0.1f);
        Session.Input.Press(OnScreen(0), id: 1);
        Session.Input.Release(OnScreen(0), id: 1);
        Session.StepFor(2);
        Assert.Equal(-5, apple.Node.X, 0.1f);
    }

    /// <summary>It says so over each target once, and over none as soon as it is let go, taken away or hidden.</summary>
    [Theory]
    [InlineData("release")]
    [InlineData("take away")]
    [InlineData("hide")]
    public void ATargetKnowsWhatIsHeldOverIt(string ending)
    {
        foreach (var target in Session.Scene.AllBelow<DropTarget>())
        {
            target.Entered = (thing, isAccepted) => diary.Add($"{thing.Node.Name} over {target.Node.Name}: {isAccepted}");
            target.Left = thing => diary.Add($"{thing.Node.Name} left {target.Node.Name}");
            target.Dropped = target.Refused = null;
        }
        Drag(OnScreen(-5), OnScreen(2), release: false);
        Session.StepFor(0.5f);
        Session.Input.Move(OnScreen(4.5f));
        Session.StepFor(0.5f);
        if (ending == "release")
            Session.Input.Release(OnScreen(4.5f));
        else if (ending == "take away")
            apple.LetGo();
        else
            apple.Node.Active = false;
        Session.StepFor(0.1f);
        Assert.Equal(["apple over basket: True", "apple left basket", "apple over oven: False", "apple left oven"], diary);
    }

    [Fact]
    public void AnotherFingerThatIsLiftedDropsNothing()
    {
        Session.Input.MultiTouch = true;
        Drag(OnScreen(-5), OnScreen(-1), release: false);
        Session.Input.Press(new(100, 100), 1);
        Session.StepFor(0.1f);
        Session.Input.Release(new(100, 100), 1);
        Session.StepFor(0.1f);
        Assert.True(apple.IsDragging);
        Session.Input.Move(OnScreen(2));
        Session.StepFor(0.1f);
        Session.Input.Release(OnScreen(2));
        Session.StepFor(0.1f);
        Assert.Equal(["apple in basket"], diary);
    }
}
