namespace Activities.Toolkit;

/// <summary>Keeps a marked area in full view, whatever the shape of the screen.</summary>
public sealed class FitCameraToCollider : Component
{
    private Rect area;

    public Collider? TargetCollider { get; init; }

    protected override void OnStarted()
    {
        if (TargetCollider == null)
        {
            Log.Error("FitCameraToCollider: No targetCollider assigned.");
            return;
        }
        area = TargetCollider.WorldBounds;
        TargetCollider.IsEnabled = false; // it only marks the area
        Fit();
    }

    protected override void OnEnabled() => Session.ScreenChanged += Fit;

    protected override void OnDisabled() => Session.ScreenChanged -= Fit;

    private void Fit()
    {
        if (area.Height > 0 && Session.MainCamera is { } camera)
            camera.Size = MathF.Max(area.Height / 2, area.Width / 2 / camera.Aspect);
    }
}
