namespace Zudadezadar.Gameplay.Shared;

/// <summary>How a button looks that can't be pressed: pale.</summary>
public sealed class ButtonGraphicsTransparency
{
    private const float DefaultTransparency = 1;
    private const float DisabledTransparency = 0.5f;

    public void SetRenderersTransparency(bool interactive, IEnumerable<UiImage> renderers)
    {
        foreach (var image in renderers)
            image.Alpha = interactive ? DefaultTransparency : DisabledTransparency;
    }
}
