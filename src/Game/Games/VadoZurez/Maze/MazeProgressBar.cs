using Wumbles.Shell;

namespace Activities.VadoZurez;

/// <summary>Shows for a moment which parts the box holds, whenever one is found. It stays while one of them is asked for.</summary>
public sealed class MazeProgressBar : Component
{
    private const float Height = 130;
    private const float SlotStep = 84;
    private const float PictureSize = 74;
    private const float SlotY = -6;
    private const float GapY = -36;
    private const float RingSize = 120;
    private const float SlideSeconds = 0.35f;
    private const float BeatSeconds = 0.15f;
    private const int Beats = 3;
    private const float ShownSeconds = 1.6f;
    private const float MissingAlpha = 0.34f;
    private const float AskedForAlpha = 0.7f;

    private readonly List<Slot> slots = [];
    private Slot? gap;
    private Tween slideTween;

    private sealed record Slot(string Group, Node Node, UiImage Picture, Node Tick, Node Ring);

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
            var ring = slot.AddUi("Ring", new(RingSize));
            ring.Add(new UiImage { Sprite = Art.Games.VadoZurez.ListGap, CatchesTouches = false });
            var picture = slot.AddUiFill("Part", margin: 5).Add(new UiImage { Sprite = drawings.Sprite(parts[i].Drawing, "part"), KeepsProportions = true, CatchesTouches = false, Alpha = MissingAlpha });
            var tick = slot.AddUi("Tick", new(34), at: new(28, -28));
            tick.Add(new UiImage { Sprite = Art.Ui.Tick, KeepsProportions = true, CatchesTouches = false });
            ring.Scale = tick.Scale = Vector3.Zero;
            bar.slots.Add(new(parts[i].Group, slot, picture, tick, ring));
        }
        panel.Active = false;
        return bar;
    }

    /// <summary>This one is in the box now.</summary>
    public void Show(string group)
    {
        var slot = Find(group);
        slot.Picture.FadeTo(1, 0.2f, Ease.OutQuad).Play(SlideSeconds);
        slot.Tick.ScaleTo(1, 0.36f, Ease.OutBack).Play(SlideSeconds + 0.2f);
        if (slot == gap)
            CloseGap();
        if (gap != null)
            SlideIn().Play(ref slideTween);
        else
            Motion.Sequence(SlideIn(), Motion.Pause(ShownSeconds), MoveToTargetY(Node, Height, Ease.InBack)).Play(ref slideTween, () => Node.Active = false);
    }

    /// <summary>This one is missing. Its place stands out of the row until it is found.</summary>
    public void AskFor(string group)
    {
        SlideIn().Play(ref slideTween);
        if (gap != null && gap.Group != group)
        {
            gap.Picture.FadeTo(MissingAlpha, 0.2f, Ease.OutQuad).Play();
            CloseGap();
        }
        gap = Find(group);
        gap.Node.Index = slots.Count - 1; // over its neighbours
        gap.Picture.FadeTo(AskedForAlpha, 0.2f, Ease.OutQuad).Play(SlideSeconds);
        gap.Ring.ScaleTo(1, 0.3f, Ease.OutBack).Play(SlideSeconds);
        MoveToTargetY(gap.Node, GapY, Ease.OutBack).Play(SlideSeconds);
        gap.Node.ScaleTo(1.15f, BeatSeconds, Ease.InOutSine).Play(2 * SlideSeconds, 2 * Beats, Cycle.Yoyo);
    }

    /// <summary>On the screen.</summary>
    public Vector2 PlaceOf(string group) => Find(group).Node.WorldPosition.XY();

    private Slot Find(string group) => slots.Find(slot => slot.Group == group)!;

    private void CloseGap()
    {
        gap!.Ring.ScaleTo(0, 0.2f, Ease.InQuad).Play(SlideSeconds);
        MoveToTargetY(gap.Node, SlotY, Ease.OutBack).Play(SlideSeconds);
        gap = null;
    }

    private Motion SlideIn()
    {
        Node.Active = true;
        return MoveToTargetY(Node, 0, Ease.OutBack);
    }

    private static Motion MoveToTargetY(Node node, float y, Ease ease) =>
        NodeMotions.Between(node, SlideSeconds, ease, () => node.Rect!.Offset.Y, y, value => node.Rect!.Offset = node.Rect.Offset with { Y = value });
}
