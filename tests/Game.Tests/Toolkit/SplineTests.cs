namespace Wumbles.Game.Tests.Toolkit;

public sealed class SplineTests : GameTest
{
    private readonly SplineContainer way;
    private readonly SplineVisualizerPool pool;

    public SplineTests()
    {
        // Half a unit long, and twice as large in the world.
        way = Session.Scene.Add("Way").Add(new SplineContainer { Spline = Spline.Straight(default, new(0.5f, 0)) });
        way.Node.Scale = new(2);
        pool = Session.Scene.Add("Pool").Add(new SplineVisualizerPool { Template = AddDot });
    }

    private static SplineVisualPart AddDot(Node parent)
    {
        var dot = parent.Add("Dot");
        return dot.Add(new SplineVisualPart { SpriteRenderer = dot.Add(new SpriteRenderer()) });
    }

    private SplineVisualizer Build(SplineVisualizerData data) =>
        way.Node.Add(new SplineVisualizer { SplineContainer = way, Pool = pool, EndVisual = AddDot(way.Node), VisualizerData = data });

    [Fact]
    public void DotsLieEvenlyAndLeaveRoomForTheMarker()
    {
        var visualizer = Build(new());
        var data = visualizer.VisualizeForEditor(90)!;
        Assert.Equal([0, 0.1f, 0.2f, 0.3f], data.PartCoords.Select(dot => MathF.Round(dot.X, 3)));
        Assert.Equal(0.5f, data.EndVisualCoord.X, 3);
        visualizer.VisualizeFromData(data, 90);
        visualizer.VisualizeFromData(data, 90);
        Assert.Equal(4, way.Node.AllBelow<SplineVisualPart>().Count() - 1);
        Session.StepFor(0.15f);
        var sizes = way.Node.Children.Where(dot => dot.Get<SplineVisualPart>() != visualizer.EndVisual).Select(dot => dot.Scale.X).ToList();
        Assert.Equal(sizes.OrderDescending(), sizes);
        Assert.True(sizes[0] > sizes[2]);
    }

    [Theory]
    [InlineData(0.2f, 0.6f, 0.4f)]
    [InlineData(0, 0, 0)]
    [InlineData(-1, 0, 0)]
    public void WhatCannotBeDrawnIsRefused(float spacing, float trimStart, float trimEnd)
    {
        Assert.Null(Build(new() { Spacing = spacing, TrimStart = trimStart, TrimEnd = trimEnd }).VisualizeForEditor(0));
        Assert.Equal(LogType.Warning, Session.LogBook.Latest.Last().Type);
    }

    [Fact]
    public void AClippedWayIsShorterAtBothEnds()
    {
        var copy = Session.Scene.Add("Copy").Add(new SplineContainer());
        var clipper = way.Node.Add(new SplineClipper { OriginalSplineContainer = way, VisualSplineContainer = copy, ClipStartDistance = 0.2f });
        clipper.GenerateTrimmedSpline();
        Assert.Equal([0.1f, 0.45f], copy.Spline.Knots.Select(knot => MathF.Round(knot.Position.X, 3)));
    }
}
