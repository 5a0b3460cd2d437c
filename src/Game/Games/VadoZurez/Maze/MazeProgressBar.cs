namespace Activities.VadoZurez;

/// <summary>Shows for a moment which parts the box holds, whenever one is found.</summary>
public sealed class MazeProgressBar : Component
{
    private const float Height = 130;
    private const float SlotStep = 84;
    private const float PictureSize = 74;
    private const float SlideSeconds = 0.35f;
    private const float ShownSeconds = 1.6f;

    private readonly List<(string Group, UiImage Picture, Node Tick)> slots = [];
    private Tween slideTween;

    /// <summary>All parts lie in it as shadows at first.</summary>
    public static MazeProgressBar Add(Node scene, IReadOnlyList<(string Group, DrawingName Drawing)> parts)
    {
        var drawings = scene.Session.Get<Drawings>();
        var panel = scene.AddCanvas("Found", order: 4).AddUi("Panel", new(parts.Count * SlotStep + 30, Height), at: new(-30, 0), anchor: Vector2.One, pivot: Vector2.One);
        panel.Add(new UiImage { Sprite = Art.Ui.PanelBar, CatchesTouches = false });
        var bar = panel.Add(new MazeProgressBar());
        for (var i = 0; i < parts.Count; i++)
        {
            var slot = panel.AddUi(parts[i].Group, new(PictureSize), at: new((i - (parts.Count - 1) / 2f) * SlotStep, -6));
            slot.Add(new UiImage { Sprite = Art.Ui.ThoughtSlot, CatchesTouches = false, Alpha = 0.5f });
            slot.AddUiFill("Shadow", margin: 6).Add(new UiImage { Sprite = drawings.Sprite(parts[i].Drawing, "shadow"), KeepsProportions = true, CatchesTouches = false });
            var picture = slot.AddUiFill("Part", margin: 6).Add(new UiImage { Sprite = drawings.Sprite(parts[i].Drawing, "part"), KeepsProportions = true, CatchesTouches = false });
            picture.Node.Scale = Vector3.Zero;
            var tick = slot.AddUi("Tick", new(34), at: new(28, -28));
            tick.Add(new UiImage { Sprite = Art.Ui.Tick, KeepsProportions = true, CatchesTouches = false });
            tick.Scale = Vector3.Zero;
            bar.slots.Add((parts[i].Group, picture, tick));
        }
        panel.Active = false;
        return bar;
    }

    public void Show(string group)
    {
        var (_, picture, tick) = slots.Find(slot => slot.Group == group);
        picture.Node.ScaleTo(1, 0.36f, Ease.OutBack).Play(SlideSeconds);
        tick.ScaleTo(1, 0.36f, Ease.OutBack).Play(SlideSeconds + 0.2f);
        // It hangs from the window's edge, which may lie above the screen's.
        var edge = Session.Screen.Margin.Y;
        if (!Node.Active)
            Node.Rect!.Offset = Node.Rect.Offset with { Y = edge + Height };
        Node.Active = true;
        Motion.Sequence(Slide(edge, Ease.OutBack), Motion.Pause(ShownSeconds), Slide(edge + Height, Ease.InBack)).Play(ref slideTween, () => Node.Active = false);
    }

    private Motion Slide(float y, Ease ease) =>
        NodeMotions.Between(Node, SlideSeconds, ease, () => Node.Rect!.Offset.Y, y, value => Node.Rect!.Offset = Node.Rect.Offset with { Y = value });
}
