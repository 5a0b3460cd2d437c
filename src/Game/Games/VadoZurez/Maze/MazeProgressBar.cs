using Wumbles.Shell;

namespace Activities.VadoZurez;

/// <summary>Shows for a moment which parts the box holds, whenever one is found. While the Wumble has been told that some are missing, it stays.</summary>
public sealed class MazeProgressBar : Component
{
    private const float Height = 130;
    private const float SlotStep = 84;
    private const float PictureSize = 74;
    private const float SlotY = -6;
    private const float GapY = -36;
    private const float GapSize = 128;
    private const float SlideSeconds = 0.35f;
    private const float BeatSeconds = 0.15f;
    private const int Beats = 3;
    private const float ShownSeconds = 1.6f;
    private const float MissingAlpha = 0.34f;

    private readonly List<Slot> slots = [];
    private Tween slideTween;

    private sealed record Slot(string Group, Node Node, UiImage Picture, Node Tick, Node Gap)
    {
        public bool IsGap { get; set; }
    }

    /// <summary>What it gives way to the Wumble with.</summary>
    public Node Shelf => Node.Parent!;

    /// <summary>All parts lie in it pale at first.</summary>
    public static MazeProgressBar Add(Node scene, IReadOnlyList<(string Group, DrawingName Drawing)> parts)
    {
        var drawings = scene.Session.Get<Drawings>();
        var shelf = FillsWindow.Add(scene.AddCanvas("Found", order: 4, showsSurroundings: true), "Corners", keepsSize: true).AddUiFill("Shelf");
        var panel = shelf.AddUi("Panel", new(parts.Count * SlotStep + 30, Height), at: new(-30, Height), anchor: Vector2.One, pivot: Vector2.One);
        panel.Add(new UiImage { Sprite = Art.Ui.PanelBar, CatchesTouches = false });
        var bar = panel.Add(new MazeProgressBar());
        for (var i = 0; i < parts.Count; i++)
        {
            var slot = panel.AddUi(parts[i].Group, new(PictureSize), at: new((i - (parts.Count - 1) / 2f) * SlotStep, SlotY));
            slot.Add(new UiImage { Sprite = Art.Ui.ThoughtSlot, CatchesTouches = false, Alpha = 0.5f });
            var gap = slot.AddUi("Gap", new(GapSize));
            gap.Add(new UiImage { Sprite = Art.Games.VadoZurez.ListGap, CatchesTouches = false });
            var picture = slot.AddUiFill("Part", margin: 5).Add(new UiImage { Sprite = drawings.Sprite(parts[i].Drawing, "part"), KeepsProportions = true, CatchesTouches = false, Alpha = MissingAlpha });
            var tick = slot.AddUi("Tick", new(34), at: new(28, -28));
            tick.Add(new UiImage { Sprite = Art.Ui.Tick, KeepsProportions = true, CatchesTouches = false });
            gap.Scale = tick.Scale = Vector3.Zero;
            bar.slots.Add(new(parts[i].Group, slot, picture, tick, gap));
        }
        panel.Active = false;
        return bar;
    }

    /// <summary>This one is in the box now.</summary>
    public void Show(string group)
    {
        var slot = slots.Find(slot => slot.Group == group)!;
        slot.IsGap = false;
        slot.Picture.FadeTo(1, 0.2f, Ease.OutQuad).Play(SlideSeconds);
        slot.Tick.ScaleTo(1, 0.36f, Ease.OutBack).Play(SlideSeconds + 0.2f);
        slot.Gap.ScaleTo(0, 0.2f, Ease.InQuad).Play(SlideSeconds);
        Slide(slot.Node, SlotY, Ease.OutBack).Play(SlideSeconds);
        if (slots.Exists(static each => each.IsGap))
            SlideIn().Play(ref slideTween);
        else
            Motion.Sequence(SlideIn(), Motion.Pause(ShownSeconds), Slide(Node, Height, Ease.InBack)).Play(ref slideTween, () => Node.Active = false);
    }

    /// <summary>The places of these stand out of the row until they are filled.</summary>
    public void ShowGaps(IEnumerable<string> groups)
    {
        SlideIn().Play(ref slideTween);
        foreach (var slot in slots.Where(slot => groups.Contains(slot.Group)))
        {
            slot.IsGap = true;
            slot.Gap.ScaleTo(1, 0.3f, Ease.OutBack).Play(SlideSeconds);
            Slide(slot.Node, GapY, Ease.OutBack).Play(SlideSeconds);
            slot.Node.ScaleTo(1.15f, BeatSeconds, Ease.InOutSine).Play(2 * SlideSeconds, 2 * Beats, Cycle.Yoyo);
        }
    }

    /// <summary>On the screen.</summary>
    public Vector2 PlaceOf(string group) => slots.Find(slot => slot.Group == group)!.Node.WorldPosition.XY();

    private Motion SlideIn()
    {
        Node.Active = true;
        return Slide(Node, 0, Ease.OutBack);
    }

    private static Motion Slide(Node node, float y, Ease ease) =>
        NodeMotions.Between(node, SlideSeconds, ease, () => node.Rect!.Offset.Y, y, value => node.Rect!.Offset = node.Rect.Offset with { Y = value });
}
