namespace Wumbles.Game.Tests.Toolkit;

public sealed class InfiniteScrollTests : GameTest
{
    private readonly Camera camera;

    public InfiniteScrollTests()
    {
        camera = Session.Scene.Add("Camera").Add(new Camera());
        Session.Step();
    }

    private static Func<Node, Node> Piece(float length) => parent => parent.AddUi("Piece", new(length, length));

    private InfiniteScrollLayer Build(InfiniteScrollAxis axis, bool negative, params float[] lengths)
    {
        var node = Session.Scene.Add("Scroll");
        var layer = node.Add("Layer").Add(new InfiniteScrollLayer { Parallax = 0.5f, SegmentPrefabsOrdered = [.. lengths.Select(Piece)] });
        node.Add(new InfiniteScrollController { ScrollLayers = [layer], GlobalSpeed = 20, Axis = axis, ScrollNegative = negative });
        Session.Step();
        return layer;
    }

    [Theory]
    [InlineData(InfiniteScrollAxis.Horizontal, true)]
    [InlineData(InfiniteScrollAxis.Horizontal, false)]
    [InlineData(InfiniteScrollAxis.Vertical, true)]
    public void TheViewIsAlwaysCovered(InfiniteScrollAxis axis, bool negative)
    {
        var layer = Build(axis, negative, 4, 9);
        var along = axis == InfiniteScrollAxis.Horizontal ? 0 : 1;
        var pieces = layer.Node.Children.ToArray();
        for (var i = 0; i < 600; i++)
        {
            Session.Step();
            var covered = camera.View.Min[along];
            foreach (var piece in pieces.OrderBy(piece => piece.WorldPosition[along]))
            {
                var half = piece.Rect!.Size[along] / 2;
                if (piece.WorldPosition[along] - half <= covered + 0.01f)
                    covered = MathF.Max(covered, piece.WorldPosition[along] + half);
            }
            Assert.True(covered >= camera.View.Max[along], $"a gap at {covered} in step {i}");
        }
        Assert.Equal(pieces, layer.Node.Children);
        Assert.Equal(negative ? -10 : 10, layer.GetVelocityVector(1)[along]);
    }

    [Fact]
    public void APieceWithoutLengthIsRefused()
    {
        Build(InfiniteScrollAxis.Horizontal, true, 4, 0);
        Assert.Single(Errors);
    }
}
