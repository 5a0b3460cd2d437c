namespace Utility;

/// <summary>Lets an image's picture run through its frame, as on a conveyor belt.</summary>
public sealed class UITextureScroller : Component
{
    private Material material = null!;
    private Vector2 currentOffset;
    private bool isScrolling;

    public required UiImage TargetImage { get; init; }

    /// <summary>Widths and heights of the picture a second.</summary>
    public Vector2 ScrollSpeed { get; set; } = new(0.1f, 0);

    public void StartScrolling() => isScrolling = true;

    public void StopScrolling() => isScrolling = false;

    protected override void OnCreated() => material = TargetImage.OwnMaterial("Scroll");

    protected override void OnEnabled() => StartScrolling();

    protected override void OnStep()
    {
        if (!isScrolling)
            return;
        currentOffset += ScrollSpeed * Time.Delta;
        currentOffset = new(currentOffset.X % 1, currentOffset.Y % 1);
        material.Set("_UVOffset", currentOffset);
    }
}
