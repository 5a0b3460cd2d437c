namespace Zudadezadar.Gameplay.Shared;

/// <summary>Lets a camera look closer or wider. The next zoom takes the place of one that still goes on.</summary>
public sealed class CameraZoomFunctionality
{
    public const float DefaultZoomDuration = 0.5f;
    public const Ease ZoomEase = Ease.OutExpo;

    private readonly TweenHolder zoomTweenHolder = new();

    public bool IsZooming => zoomTweenHolder.ContainsTween();

    /// <param name="targetZoom">Half the height that is seen; the usual is 5.4.</param>
    public void ZoomToPosition(Camera camera, float targetZoom, float duration = DefaultZoomDuration, Ease easeType = ZoomEase)
    {
        StopZoom();
        zoomTweenHolder.SetTweenToHold(NodeMotions.Between(camera, duration, easeType, () => camera.Size, targetZoom, value => camera.Size = value).Play());
    }

    public void StopZoom() => zoomTweenHolder.StopTween();
}
