/*
 * Divides the size of the camera's view by that of the sprite and writes the result as the node's
 * scale. FitScreen does this after SetSprite and, depending on the switches, on enabling, on a
 * change of dimensions and on each step. Without a renderer, a sprite or a camera it leaves the
 * scale alone.
 */
namespace Utility;

/// <summary>Scales its sprite so that it covers what the camera sees.</summary>
public sealed class FullScreenSprite : Component
{
    private SpriteRenderer? sr;

    /// <summary>
    /// Looked up on first use, and again once the stored one is gone.
    /// </summary>
    public SpriteRenderer? Sr => sr.Exists() ? sr : sr = Node.Get<SpriteRenderer>();

    /// <summary>Fill both directions instead of keeping the proportions.</summary>
    public bool ExpandHorizontally { get; set; }

    public bool FitScreenOnEnable { get; init; } = true;

    public bool ResizeOnDimensionsChange { get; init; } = true;

    public bool ResizeOnUpdate { get; set; }

    /// <summary>Half the height to cover; 0 is the camera's own.</summary>
    public float TargetOrthographicSize { get; set; }

    public void SetSprite(Sprite sprite, bool expandHorizontally)
    {
        ExpandHorizontally = expandHorizontally;
        if (Sr is { } renderer)
            renderer.Sprite = sprite;
        FitScreen();
    }

    public void FitScreen()
    {
        if (Sr?.Sprite is not { } sprite || CameraUtils.MainCamera is not { } camera)
            return;
        var height = 2 * (TargetOrthographicSize == 0 ? camera.Size : TargetOrthographicSize);
        var scale = new Vector2(height * camera.Aspect, height) / sprite.WorldSize;
        // The larger ratio on both axes leaves no gap: a view of 20 by 10 and a sprite of 5 by 5
        // give 4 and 2, so the scale is 4 and the sprite's height overlaps.
        if (!ExpandHorizontally)
            scale = new(MathF.Max(scale.X, scale.Y));
        Node.Scale = new(scale, 1);
    }

    protected override void OnEnabled()
    {
        if (FitScreenOnEnable)
            FitScreen();
        if (ResizeOnDimensionsChange)
            DimensionsChangeListener.OnDimensionsChanged += FitScreen;
    }

    protected override void OnDisabled() => DimensionsChangeListener.OnDimensionsChanged -= FitScreen;

    protected override void OnStep()
    {
        if (ResizeOnUpdate)
            FitScreen();
    }
}
