namespace Activities.ColorCups;

/// <summary>Gets a ribbon for each colour that is sorted.</summary>
public sealed class Rainbow : Component
{
    private const float GrowSeconds = 0.8f;

    private readonly List<SpriteRenderer> ribbons = [];
    private int count;

    public static Rainbow Add(Node scene, int colors, int order)
    {
        var node = scene.Add("Rainbow");
        string[] arcs = [.. Enumerable.Range(1, colors).Select(i => $"arc-{i}")];
        foreach (var pale in node.Add("Pale").AddParts(Art.Games.ColorCups.Rainbow, order, arcs).AllBelow<SpriteRenderer>())
            pale.Alpha = 0.42f;
        var rainbow = node.Add(new Rainbow());
        rainbow.ribbons.AddRange(node.Add("Ribbons").AddParts(Art.Games.ColorCups.Rainbow, order + 1, arcs).AllBelow<SpriteRenderer>());
        foreach (var ribbon in rainbow.ribbons)
        {
            ribbon.OwnMaterial("FillRight").Set("_FillAmount", 0f);
            ribbon.Alpha = 0.9f;
        }
        return rainbow;
    }

    /// <summary>From left to right.</summary>
    public void Grow(Color color)
    {
        var ribbon = ribbons[count++];
        ribbon.Color = color.WithAlpha(0.9f);
        var material = ribbon.OwnMaterial("FillRight");
        Motion.Value(0, 1, GrowSeconds, Ease.InOutSine, share => material.Set("_FillAmount", share), ribbon).Play();
    }

    /// <summary>All shine, one after the other.</summary>
    public void Shine()
    {
        for (var i = 0; i < count; i++)
            Motion.Sequence(Motion.Pause(i * 0.12f), ribbons[i].Node.PunchScale(new(0.03f, 0.03f, 0), 0.5f, 3)).Play();
    }
}
