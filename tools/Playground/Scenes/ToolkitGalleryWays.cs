using static Wumbles.Playground.ToolkitGalleryScene;

namespace Wumbles.Playground;

/// <summary>The ways that things move along.</summary>
internal static class ToolkitGalleryWays
{
    private const float Width = 423;

    private static readonly Spline wave = Spline.Through(new(-1.5f, -0.8f), new(-0.9f, 0.9f), new(0, -0.6f), new(0.9f, 0.8f), new(1.5f, -0.6f));

    public static void Add(ToolkitGalleryPage page)
    {
        page.Section("Ways", Art.Ui.PillPlum);
        AddDots(page.Add("SplineVisualizer", Width).World);
        AddClipped(page.Add("SplineClipper", Width).World);
        AddTraveller(page.Add("Spline, by distance", Width).World);
        AddFlight(page.Add("Bezier, S-curves", Width).World);
        AddOutline(page.Add("ShapeOptimizationHelper", Width).World);
    }

    private static SplineVisualPart AddDot(Node parent, DrawingName drawing, float size)
    {
        var node = parent.Add("Dot");
        return node.Add(new SplineVisualPart { SpriteRenderer = node.AddSprite(drawing, size, order: 1), ShownColor = Color.White });
    }

    private static SplineVisualizer AddVisualizer(Node world, SplineContainer way, DrawingName dot)
    {
        var pool = world.Add("Pool").Add(new SplineVisualizerPool { Template = parent => AddDot(parent, dot, 0.2f) });
        return world.Add(new SplineVisualizer { SplineContainer = way, Pool = pool, EndVisual = AddDot(way.Node, Art.ItemStar, 0.6f), VisualizerData = new() { Spacing = 0.25f } });
    }

    private static void AddDots(Node world)
    {
        var way = world.Add("Way").Add(new SplineContainer { Spline = wave });
        var visualizer = AddVisualizer(world, way, Art.Particles.ConfettiDotLagoon);
        world.Add(new Every(float.MaxValue, () => visualizer.VisualizeFromData(SplineVisualData.Along(way, visualizer.VisualizerData)!, 0)));
    }

    private static void AddClipped(Node world)
    {
        var way = world.Add("Way").Add(new SplineContainer { Spline = wave });
        AddVisualizer(world, way, Art.Particles.ConfettiDotLagoon).VisualizeForEditor(0);
        var part = world.Add("Part").Add(new SplineContainer());
        world.Add(new SplineClipper { OriginalSplineContainer = way, VisualSplineContainer = part, ClipStartDistance = 1.5f, ClipEndDistance = 1.5f }).GenerateTrimmedSpline();
        AddVisualizer(world.Add("Shorter"), part, Art.Particles.ConfettiDotSunny).VisualizeForEditor(0);
    }

    private static void AddTraveller(Node world)
    {
        for (var i = 0; i < 5; i++)
        {
            var berry = world.AddSprite(Art.Foods.Cherry, 0.7f).Node;
            Motion.Value(wave.Length * i / 5, wave.Length * (1 + i / 5f), 5, Ease.Linear, way => berry.Position = wave.AtDistance(way % wave.Length).WithZ(0), berry).Loop();
        }
    }

    private static void AddFlight(Node world)
    {
        var rocket = world.AddSprite(Art.ItemRocket, 0.9f).Node;
        var (from, to) = (new Vector3(-1.5f, -0.7f, 0), new Vector3(1.5f, 0.7f, 0));
        world.Add(new Every(2.2f, () =>
        {
            var bend = Bezier.GetAsymmetricSCurveControlPoints(from, to, 0.5f, 0.4f);
            Motion.Value(0, 1, 2, Ease.InOutSine, t => rocket.Position = Bezier.EvaluateCubic3D(from, bend.ControlPoint1, bend.ControlPoint2, to, t), rocket).Play();
        }));
    }

    /// <summary>A ring of forty points, and what is enough of it.</summary>
    private static void AddOutline(Node world)
    {
        var ring = Enumerable.Range(0, 40).Select(i => new Vector2(MathF.Cos(i * MathF.Tau / 40), MathF.Sin(i * MathF.Tau / 40)) * (i % 10 < 5 ? 1.3f : 1)).ToArray();
        foreach (var point in ring)
            world.AddSprite(Art.Particles.ConfettiDotSunny, 0.12f, point);
        foreach (var point in ShapeOptimizationHelper.DouglasPeuckerReduction(ring, 0.2))
            world.AddSprite(Art.Particles.ConfettiDotLagoon, 0.24f, point, order: 1);
    }
}
