using static Wumbles.Art.Games.TeethCleaning;

namespace Activities.TeethCleaning;

/// <summary>Comes down after each step and shows what is done.</summary>
public sealed class CleaningProgressBar : Component
{
    private const float Hidden = 160;
    private const float ShownSeconds = 1.6f;

    private static readonly (DrawingName Open, DrawingName Done)[] steps =
        [(StepFloss, StepFlossDone), (StepGerms, StepGermsDone), (StepBrush, StepBrushDone), (StepTongue, StepTongueDone), (StepRinse, StepRinseDone), (StepShine, StepShineDone)];

    private readonly List<Node> done = [];
    private Tween slideTween;
    private int filled;

    public static CleaningProgressBar Add(Node scene)
    {
        var panel = scene.AddCanvas("Steps", order: 6).AddUi("Panel", new(700, 140), at: new(0, Hidden), anchor: new(0.5f, 1), pivot: new(0.5f, 1));
        panel.Add(new UiImage { Sprite = StepsBar, CatchesTouches = false });
        var bar = panel.Add(new CleaningProgressBar());
        for (var i = 0; i < steps.Length; i++)
        {
            var slot = panel.AddUi("Step", new(98), at: new((i - 2.5f) * 110, 4));
            slot.Add(new UiImage { Sprite = steps[i].Open, CatchesTouches = false });
            var tick = slot.AddUiFill("Done");
            tick.Add(new UiImage { Sprite = steps[i].Done, CatchesTouches = false });
            tick.Scale = Vector3.Zero;
            bar.done.Add(tick);
        }
        return bar;
    }

    public void FillNext()
    {
        done[filled++].ScaleTo(1, 0.4f, Ease.OutBack).Play(0.4f);
        Motion.Sequence(Slide(12, Ease.OutBack), Motion.Pause(ShownSeconds), Slide(Hidden, Ease.InBack)).Play(ref slideTween);
    }

    private Motion Slide(float y, Ease ease) =>
        NodeMotions.Between(Node, 0.35f, ease, () => Node.Rect!.Offset.Y, y, value => Node.Rect!.Offset = new(0, value));
}
