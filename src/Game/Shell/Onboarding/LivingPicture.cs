namespace Wumbles.Shell.Onboarding;

/// <summary>A drawing whose groups move: Wumbles hop in turn, balloons sway, sparkles twinkle.</summary>
public sealed class LivingPicture : Component
{
    private const float HopEvery = 2.6f;
    private const float HopSeconds = 0.55f;
    private const float HopHeight = 62;

    private readonly List<(Node Node, Vector2 Place)> wumbles = [];
    private readonly List<(Node Node, Vector2 Place)> balloons = [];
    private readonly List<Node> sparkles = [];
    private double start;

    public static LivingPicture Add(Node parent, DrawingName drawing, Vector2 at, float scale)
    {
        var node = parent.AddUi("Picture", Vector2.Zero, at);
        var picture = node.Add(new LivingPicture());
        foreach (var group in node.Session.Get<Drawings>().Groups(drawing))
            picture.AddPart(drawing, group, scale);
        return picture;
    }

    protected override void OnEnabled() => start = Session.Clock.Now;

    protected override void OnStep()
    {
        var time = (float)(Session.Clock.Now - start);
        for (var i = 0; i < wumbles.Count; i++)
            Hop(wumbles[i].Node, wumbles[i].Place, (time + HopEvery - 0.5f - i * 0.35f) % HopEvery / HopSeconds);
        for (var i = 0; i < balloons.Count; i++)
        {
            var (balloon, place) = balloons[i];
            balloon.Angle = 4 * MathF.Sin(time * 1.3f + i * 2);
            balloon.Position = (place + new Vector2(0, 12 * MathF.Sin(time * 1.7f + i * 1.4f))).WithZ(0);
        }
        foreach (var sparkle in sparkles)
            sparkle.Get<UiImage>()!.Alpha = 0.65f + 0.35f * MathF.Sin(time * 4);
    }

    /// <summary>Bends, leaps, lands softly.</summary>
    private static void Hop(Node wumble, Vector2 place, float share)
    {
        var isHopping = share < 1;
        var height = isHopping ? 4 * share * (1 - share) : 0;
        var bend = isHopping ? 0.05f * MathF.Cos(share * MathF.Tau) - 0.01f : 0.012f * MathF.Sin(share * 3);
        wumble.Position = (place + new Vector2(0, height * HopHeight)).WithZ(0);
        wumble.Scale = new(1 + bend, 1 - bend, 1);
    }

    private void AddPart(DrawingName drawing, string group, float scale)
    {
        var isWumble = group.StartsWith("wumble", StringComparison.Ordinal);
        var isBalloon = group.StartsWith("balloon", StringComparison.Ordinal);
        var part = Node.AddLayer(drawing, group, scale, new(0.5f, isWumble ? 0 : isBalloon ? 0.3f : 0.5f)).Node;
        var place = part.Rect!.Offset;
        if (isWumble)
            wumbles.Add((part, place));
        else if (isBalloon)
            balloons.Add((part, place));
        else if (group == "sparkles")
            sparkles.Add(part);
    }
}
