namespace Wumbles.Game.Tests.Toolkit;

public sealed class InputProviderTests : GameTest
{
    [Fact]
    public void EachTouchPointBelongsToItsObject()
    {
        Session.Scene.Add("Camera").Add(new Camera());
        var far = AddBox(z: 2, isCounted: true);
        AddBox(z: 1, isCounted: false);
        var near = AddBox(z: 0, isCounted: true);
        Session.Step();
        Assert.False(InputProvider.IsTouching<SpriteTapCounter>(out var found, out var touchPoints));
        Assert.Empty(found);
        Session.Input.Press(new(970, 540));
        Session.Step();
        Assert.True(InputProvider.IsTouching(out found, out touchPoints));
        Assert.Equal([near, far], found.Select(counter => counter.Node));
        Assert.Equal([(0.1f, 0f), (0.1f, 2f)], touchPoints.Select(point => (MathF.Round(point.X, 3), point.Z)));
    }

    private Node AddBox(float z, bool isCounted)
    {
        var node = Session.Scene.Add("Box");
        node.Position = new(0, 0, z);
        node.Add(new BoxCollider { Size = new(1, 1) });
        if (isCounted)
            node.Add(new SpriteTapCounter());
        return node;
    }
}
