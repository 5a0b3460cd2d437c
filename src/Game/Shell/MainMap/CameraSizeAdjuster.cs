namespace MainMap;

/// <summary>Shows the same width of the world on every screen.</summary>
public sealed class CameraSizeAdjuster : Component
{
    public required Camera MainCam { get; init; }

    /// <summary>From here to <see cref="MaxX"/> is to be seen.</summary>
    public float MinX { get; init; }

    public float MaxX { get; init; }

    public float MinSize { get; init; } = 1;

    public float MaxSize { get; init; } = 20;

    protected override void OnEnabled() => DimensionsChangeListener.OnDimensionsChanged += AdjustCameraSize;

    protected override void OnDisabled() => DimensionsChangeListener.OnDimensionsChanged -= AdjustCameraSize;

    protected override void OnStarted() => AdjustCameraSize();

    public void AdjustCameraSize() => MainCam.Size = Math.Clamp((MaxX - MinX) / (2 * MainCam.Aspect), MinSize, MaxSize);
}
