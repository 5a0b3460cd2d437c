using Utility.UI;

namespace Zudadezadar.Gameplay.Shared;

/// <summary>Drops in from the top while a small game runs, and shows how far it has come.</summary>
public sealed class ProgressBar : Component
{
    private const float BelowTop = 80;

    private readonly StarBar bar;
    private readonly UIAppearFromTopAnimation appearAnimation;
    private Tween filling;

    private ProgressBar(StarBar bar, UIAppearFromTopAnimation appearAnimation) => (this.bar, this.appearAnimation) = (bar, appearAnimation);

    /// <summary>Where what was won flies to.</summary>
    public Node Star => bar.Star;

    /// <param name="parent">Part of a canvas.</param>
    public static ProgressBar Add(Node parent)
    {
        var bar = parent.AddUi("ProgressBar", new(720, 104), at: new(0, -BelowTop), anchor: new(0.5f, 1));
        return bar.Add(new ProgressBar(StarBar.Add(bar), bar.Add(new UIAppearFromTopAnimation())));
    }

    public void Appear() => appearAnimation.Appear();

    public void Hide() => appearAnimation.Hide();

    public void SetProgress(float progress) =>
        NodeMotions.Between(Node, 0.3f, Ease.OutSine, () => bar.Fill.Fill, progress, bar.Show).Play(ref filling);

    protected override void OnCreated() => bar.Show(0);
}
