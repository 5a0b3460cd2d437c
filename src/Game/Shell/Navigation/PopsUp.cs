namespace MVC_PortraitNavigation.Base;

/// <summary>Lets a window's panel spring up whenever the window is opened.</summary>
public sealed class PopsUp : Component
{
    private Tween tween;

    public required Node Panel { get; init; }

    protected override void OnEnabled()
    {
        tween.Stop();
        Panel.Scale = new(0.7f);
        tween = Panel.ScaleTo(1, 0.3f, Ease.OutBack).Play(unscaled: true);
    }
}
