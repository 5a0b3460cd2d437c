namespace Wumbles.Game.Tests.Toolkit;

public sealed class HeldLookTests : GameTest
{
    [Fact]
    public void AThingIsLargerInTheHandAndOnTopUntilItIsHome()
    {
        Session.Scene.Add("Camera").Add(new Camera());
        var apple = Session.Scene.Add("Apple");
        apple.Scale = new(2);
        apple.Add(new CircleCollider { Radius = 0.5f });
        var picture = apple.Add(new SpriteRenderer { Order = 3 });
        apple.Add(new HeldLook { Scale = 1.5f, Order = 50 });
        apple.Add(new DraggableWorldObject { ReturnOnRelease = true, ReturnDuration = 2 });
        Session.StepFor(0.1f);

        Drag(new(960, 540), new(1400, 540), release: false);
        Session.StepFor(0.5f);
        Assert.Equal((3, 53), (apple.Scale.X, picture.Order));

        Session.Input.Release(new(1400, 540));
        Session.StepFor(0.2f);
        Assert.Equal((2, 53), (apple.Scale.X, picture.Order));
        Session.StepFor(3);
        Assert.Equal((2, 3), (apple.Scale.X, picture.Order));
    }
}
