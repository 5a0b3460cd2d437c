using Utility.UI;

namespace Zudadezadar.Gameplay.Shared;

/// <summary>Drops in from the top while a small game runs, and shows how far it has come.</summary>
public sealed class ProgressBar : Component
{
    private const float BelowTop = 80;
    private const float FillSpeed = 9; // shares of what is left, a second
    private const float Unseen = 0.0005f;

    private readonly StarBar bar;
    private readonly UIAppearFromTopAnimation appearAnimation;
    private float progress;
    private float shown;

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

    /// <summary>A run tells of it in each step, so it follows without a movement of its own.</summary>
    public void SetProgress(float progress) => this.progress = progress;

    protected override void OnCreated() => bar.Show(0);

    protected override void OnStep()
    {
        if (MathF.Abs(progress - shown) < Unseen)
            return;
        shown += (progress - shown) * MathF.Min(FillSpeed * Time.Delta, 1);
        bar.Show(shown);
    }
}
