namespace Activities.JumpAndSpell;

/// <summary>Shows where one can jump: light on the platforms in reach, and for those who hesitate the way that each arrow leads.</summary>
public sealed class JumpPreview : Component
{
    private const float ArcDelay = 2.5f;
    private const float DotDelay = 0.05f;
    private const float DotSeconds = 0.18f;
    private const float GoSeconds = 0.15f;

    private readonly Dictionary<Direction, WorldPlatform> platforms = [];
    private readonly Dictionary<Direction, Node> arcs = [];
    private Tween waiting;

    public required JumperWumble Wumble { get; init; }

    /// <summary>Whether the dots come by themselves. Where one shall look up and decide, only the helping hand brings them.</summary>
    public required bool ShowsWays { get; init; }

    /// <summary>Where the Wumble is being led to.</summary>
    public WorldPlatform? Goal { get; private set; }

    public static JumpPreview Add(Node scene, JumperWumble wumble, DrawingName drawing, bool showsWays)
    {
        var node = scene.Add("Preview");
        var preview = node.Add(new JumpPreview { Wumble = wumble, ShowsWays = showsWays });
        foreach (var side in (Direction[])[Direction.Left, Direction.Right])
        {
            var arc = node.Add($"{side}");
            var scale = Sprite.PixelsPerUnit / JumpAndSpellBackgroundController.PixelsPerUnit;
            arc.Scale = new(side == Direction.Left ? -scale : scale, scale, 1);
            arc.Add("Dots", new(0.8f, 1.6f, 0)).AddParts(drawing, order: 2); // behind letters; its lower left corner is at the Wumble's feet
            foreach (var dot in arc.Child("Dots")!.Children)
                dot.Scale = Vector3.Zero;
            preview.arcs.Add(side, arc);
        }
        return preview;
    }

    /// <summary>Null where nothing is to be reached.</summary>
    public void Show(WorldPlatform? left, WorldPlatform? right)
    {
        Hide();
        if (left != null)
            platforms.Add(Direction.Left, left);
        if (right != null)
            platforms.Add(Direction.Right, right);
        foreach (var platform in platforms.Values)
            platform.Beckon();
        Motion.Pause(ArcDelay).Play(ref waiting, () =>
        {
            Wumble.OpenArms();
            if (!ShowsWays)
                return;
            foreach (var side in platforms.Keys)
                RunDots(side);
        });
    }

    /// <summary>Only this way, once more.</summary>
    public void Lead(Direction side)
    {
        waiting.Stop();
        Goal = platforms.GetValueOrDefault(side);
        foreach (var (other, arc) in arcs)
        {
            if (other != side)
                HideDots(arc);
        }
        RunDots(side);
    }

    public void Hide()
    {
        waiting.Stop();
        foreach (var platform in platforms.Values)
            platform.StopBeckoning();
        platforms.Clear();
        Goal = null;
        foreach (var arc in arcs.Values)
            HideDots(arc);
    }

    private void RunDots(Direction side)
    {
        arcs[side].Position = Wumble.Node.WorldPosition;
        foreach (var (i, dot) in arcs[side].Child("Dots")!.Children.Index())
        {
            dot.Scale = Vector3.Zero;
            dot.ScaleTo(1, DotSeconds, Ease.OutBack).Play(i * DotDelay);
        }
    }

    private static void HideDots(Node arc)
    {
        foreach (var dot in arc.Child("Dots")!.Children)
            dot.ScaleTo(0, GoSeconds, Ease.InSine).Play();
    }
}
