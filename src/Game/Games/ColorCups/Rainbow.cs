namespace Activities.ColorCups;

/// <summary>Gets a ribbon for each colour that is sorted.</summary>
public sealed class Rainbow : Component
{
    private const float Radius = 7.31f;
    private const float Depth = 4.1f; // of its middle below the drawing's
    private const float Lowered = 1.2f; // so that its ends reach the clouds

    private readonly List<SpriteRenderer> ribbons = [];
    private int count;

    public int RibbonsCount => ribbons.Count;

    public static Rainbow Add(Node scene, int colors, int order)
    {
        var node = scene.Add("Rainbow", new(0, -Lowered, 0));
        node.Add("Pale").AddParts(Art.Games.ColorCups.Rainbow, order, Arcs("pale"));
        var rainbow = node.Add(new Rainbow());
        rainbow.ribbons.AddRange(node.Add("Ribbons").AddParts(Art.Games.ColorCups.Rainbow, order + 1, Arcs("arc")).AllBelow<SpriteRenderer>());
        foreach (var ribbon in rainbow.ribbons)
        {
            ribbon.OwnMaterial("FillRight").Set("_FillAmount", 0f);
            ribbon.Alpha = 0.9f;
        }
        return rainbow;

        string[] Arcs(string kind) => [.. Enumerable.Range(1, colors).Select(i => $"{kind}-{i}")];
    }

    /// <summary>On its outer edge, where that is tilted so far.</summary>
    public Vector3 OnTop(float tilt)
    {
        var (sin, cos) = MathF.SinCos(tilt * Maths.DegreesToRadians);
        return Node.WorldPosition + new Vector3(-sin * Radius, cos * Radius - Depth, 0);
    }

    public void Begin(Color color, bool fromRight)
    {
        var ribbon = ribbons[count++];
        ribbon.Color = color.WithAlpha(0.9f);
        if (fromRight)
            ribbon.Node.Scale = new(-1, 1, 1);
    }

    /// <summary>So much of the newest ribbon.</summary>
    public void Show(float share) => ribbons[count - 1].OwnMaterial("FillRight").Set("_FillAmount", (1 - MathF.Cos(share * MathF.PI)) / 2);

    /// <summary>All shine, one after the other.</summary>
    public void Shine()
    {
        for (var i = 0; i < count; i++)
            Motion.Sequence(Motion.Pause(i * 0.12f), ribbons[i].Node.PunchScale(new(0.03f, 0.03f, 0), 0.5f, 3)).Play();
    }
}
