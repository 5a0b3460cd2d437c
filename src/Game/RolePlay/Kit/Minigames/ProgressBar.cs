using Utility.UI;

namespace Zudadezadar.Gameplay.Shared;

/// <summary>Drops in from the top while a small game runs, and shows how far it has come.</summary>
public sealed class ProgressBar : Component
{
    private const float Hidden = 270; // tall windows see what is above the screen
    private const float Shown = -80;

    private StarBar bar = null!;
    private Tween moving;
    private Tween filling;

    public required MinigameManagerBase Minigame { get; init; }

    /// <summary>Where what was won flies to.</summary>
    public Vector3 Goal => bar.Star.WorldPosition;

    public static ProgressBar Add(Node scene, MinigameManagerBase minigame)
    {
        var bar = scene.AddCanvas("ProgressBar", order: 9).AddUi("Bar", new(720, 104), at: new(0, Hidden), anchor: new(0.5f, 1));
        return bar.Add(new ProgressBar { Minigame = minigame, bar = StarBar.Add(bar) });
    }

    public void SetProgress(float progress) =>
        NodeMotions.Between(Node, 0.3f, Ease.OutSine, () => bar.Fill.Fill, progress, bar.Show).Play(ref filling);

    protected override void OnCreated()
    {
        bar.Show(0);
        Minigame.OnMinigameStarted += () => Slide(Shown, Ease.OutBack);
        Minigame.OnMinigameStopped += () => Slide(Hidden, Ease.InBack);
        Minigame.OnProgressUpdated += SetProgress;
    }

    private void Slide(float y, Ease ease) =>
        NodeMotions.Between(Node, 0.5f, ease, () => Node.Rect!.Offset.Y, y, value => Node.Rect!.Offset = new(0, value)).Play(ref moving);
}
