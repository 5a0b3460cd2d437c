using static Wumbles.Art.Games.TeethCleaning;

namespace Activities.TeethCleaning;

/// <summary>What is done, and what is still to come. The step of the moment is larger.</summary>
public sealed class CleaningProgressBar : Component
{
    private const float Larger = 1.1f;
    private const float StepWidth = 108;

    private static readonly (DrawingName Open, DrawingName Done)[] steps =
        [(StepFloss, StepFlossDone), (StepGerms, StepGermsDone), (StepBrush, StepBrushDone), (StepTongue, StepTongueDone), (StepRinse, StepRinseDone), (StepShine, StepShineDone)];

    private readonly List<Node> done = [];
    private Node now = null!;
    private int filled;

    /// <param name="usualBar">It takes the place of what is there.</param>
    public static CleaningProgressBar Add(Node usualBar)
    {
        foreach (var part in usualBar.Children)
            part.Active = false;
        var panel = usualBar.AddUi("Steps", new(700, 140), at: new(0, 14));
        panel.Scale = new(0.88f); // or it would touch the large eyes
        panel.Add(new UiImage { Sprite = StepsBar, CatchesTouches = false });
        var bar = panel.Add(new CleaningProgressBar());
        bar.now = panel.AddUi("Now", new(112), at: new(-2.5f * StepWidth, 8));
        bar.now.Add(new UiImage { Sprite = Wumbles.Art.Particles.Ring, Color = Palette.Tangerine, CatchesTouches = false });
        for (var i = 0; i < steps.Length; i++)
        {
            var slot = panel.AddUi("Step", new(84), at: new((i - 2.5f) * StepWidth, 8));
            slot.Add(new UiImage { Sprite = steps[i].Open, CatchesTouches = false });
            var tick = slot.AddUiFill("Done");
            tick.Add(new UiImage { Sprite = steps[i].Done, CatchesTouches = false });
            tick.Scale = Vector3.Zero;
            bar.done.Add(tick);
        }
        bar.done[0].Parent!.Scale = new(Larger);
        return bar;
    }

    public void Show()
    {
        var step = done[filled++];
        step.Parent!.ScaleTo(1, 0.3f, Ease.InOutSine).Play(0.6f);
        now.Active = filled < done.Count;
        if (now.Active)
        {
            done[filled].Parent!.ScaleTo(Larger, 0.3f, Ease.OutBack).Play(0.6f);
            now.MoveXTo(done[filled].Parent!.X, 0.3f, Ease.InOutSine).Play(0.6f);
        }
        ParticlesPlayer.PlayParticlesSimple(Effects.Stars.OnCanvas(), step.WorldPosition, Node);
        Motion.Sequence(step.ScaleTo(1.35f, 0.3f, Ease.OutBack), Motion.Pause(0.3f), step.ScaleTo(1, 0.2f, Ease.InOutSine)).Play();
    }
}
