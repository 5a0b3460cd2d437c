/*
 * Builds a hidden panel with one slot for each part, and slides it in when a part is found. Show
 * has the matching slot fill itself, then plays slide-in, pause and Hide one after another. Both
 * movements change the panel's vertical offset, 0 when shown and Height when hidden, and share
 * moveTween.
 */
using Wumbles.Shell;

namespace Activities.VadoZurez;

/// <summary>Shows for a moment which parts the box holds, whenever one is found.</summary>
public sealed class MazeProgressBar : Component
{
    private const float Height = 130;
    private const float SlotStep = 84;
    private const float MoveDurationSeconds = 0.35f;
    /// <summary>
    /// Leaves time for the slot's effects: counted from Show, the tick is done at 0.91 s and the
    /// pulse at 1.07 s, and the bar starts to leave at 1.35 s.
    /// </summary>
    private const float ShowDurationSeconds = 1;

    private Tween moveTween;

    public required IReadOnlyList<MazeProgressBarSlot> Slots { get; init; }

    /// <summary>What it gives way to the Wumble with.</summary>
    public Node Shelf => Node.Parent!;

    /// <summary>All parts lie in it pale at first.</summary>
    public static MazeProgressBar Add(Node scene, IReadOnlyList<AssemblyObjectData> things)
    {
        var shelf = FillsWindow.Add(scene.AddCanvas("Found", order: 4, showsSurroundings: true), "Corners", keepsSize: true).AddUiFill("Shelf");
        var panel = shelf.AddUi("Panel", new(things.Count * SlotStep + 30, Height), at: new(-30, Height), anchor: Vector2.One, pivot: Vector2.One);
        panel.Add(new UiImage { Sprite = Art.Ui.PanelBar, CatchesTouches = false });
        var (slots, ticks) = (panel.AddUiFill("Slots"), panel.AddUiFill("Ticks"));
        // Centres the row: three parts lie at -84, 0 and 84.
        var bar = panel.Add(new MazeProgressBar { Slots = [.. things.Select((thing, i) => MazeProgressBarSlot.Add(slots, ticks, thing, (i - (things.Count - 1) / 2f) * SlotStep))] });
        panel.Active = false;
        return bar;
    }

    /// <summary>This one is in the box now.</summary>
    public void Show(string group)
    {
        FillSlot(group);
        Motion.Sequence(SlideIn(), Motion.Pause(ShowDurationSeconds)).Play(ref moveTween, Hide);
    }

    private static Motion MoveToTargetY(Node node, float y, Ease ease) =>
        NodeMotions.Between(node, MoveDurationSeconds, ease, () => node.Rect!.Offset.Y, y, value => node.Rect!.Offset = node.Rect.Offset with { Y = value });

    /// <summary>
    /// The delay lets the panel arrive first. A group without a slot makes First throw.
    /// </summary>
    private void FillSlot(string group) => Slots.First(slot => slot.Group == group).FillSlot(MoveDurationSeconds);

    public void Hide() => MoveToTargetY(Node, Height, Ease.InBack).Play(ref moveTween, () => Node.Active = false);

    /// <summary>
    /// Activates the panel as soon as it is called, before the motion is played.
    /// </summary>
    private Motion SlideIn()
    {
        Node.Active = true;
        return MoveToTargetY(Node, 0, Ease.OutBack);
    }
}
