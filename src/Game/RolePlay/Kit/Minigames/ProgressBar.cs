using Wumbles;

namespace Zudadezadar.Gameplay.Shared;

/// <summary>Drops in from the top while a small game runs, and shows how far it has come.</summary>
public sealed class ProgressBar : Component
{
    private const float KnobWay = 648;
    private const float GrooveHeight = 7;
    private const float Hidden = 270; // tall windows see what is above the screen
    private const float Shown = -80;

    private UiImage fill = null!;
    private Node knob = null!;
    private Tween moving;
    private Tween filling;

    public required MinigameManagerBase Minigame { get; init; }

    /// <summary>Where what was won flies to.</summary>
    public Vector3 Goal => knob.WorldPosition;

    public static ProgressBar Add(Node scene, MinigameManagerBase minigame)
    {
        var bar = scene.AddCanvas("ProgressBar", order: 9).AddUi("Bar", new(720, 104), at: new(0, Hidden), anchor: new(0.5f, 1));
        bar.AddUiFill("Frame").Add(new UiImage { Sprite = Art.Ui.ProgressFrame, CatchesTouches = false });
        var fill = bar.AddUi("Fill", new(676, 48), at: new(0, GrooveHeight)).Add(new UiImage { Sprite = Art.Ui.ProgressFill, CatchesTouches = false, Fill = 0 });
        var knob = bar.AddUi("Knob", new(100, 100));
        knob.Add(new UiImage { Sprite = Art.Ui.ProgressKnob, KeepsProportions = true, CatchesTouches = false });
        return bar.Add(new ProgressBar { Minigame = minigame, fill = fill, knob = knob });
    }

    public void SetProgress(float progress) =>
        NodeMotions.Between(Node, 0.3f, Ease.OutSine, () => fill.Fill, progress, Show).Play(ref filling);

    protected override void OnCreated()
    {
        Show(0);
        Minigame.OnMinigameStarted += () => Slide(Shown, Ease.OutBack);
        Minigame.OnMinigameStopped += () => Slide(Hidden, Ease.InBack);
        Minigame.OnProgressUpdated += SetProgress;
    }

    private void Slide(float y, Ease ease) =>
        NodeMotions.Between(Node, 0.5f, ease, () => Node.Rect!.Offset.Y, y, value => Node.Rect!.Offset = new(0, value)).Play(ref moving);

    private void Show(float progress)
    {
        fill.Fill = progress;
        knob.Rect!.Offset = new((progress - 0.5f) * KnobWay, GrooveHeight);
    }
}
