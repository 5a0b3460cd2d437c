namespace Zudadezadar.Gameplay.Astronaut;

/// <summary>A grey planet gets its colours when it is touched, once.</summary>
public sealed class PlanetClickHandler : Component
{
    private InteractionDetector interactionDetector = null!;

    public bool SetGrayOnAwake { get; init; } = true;

    public void SetGray() => Get<Planet>()!.BeAsleep();

    protected override void OnCreated()
    {
        interactionDetector = Get<InteractionDetector>()!;
        if (SetGrayOnAwake)
            SetGray();
    }

    protected override void OnEnabled() => interactionDetector.OnDetectorTouchUp += WakeUp;

    protected override void OnDisabled() => interactionDetector.OnDetectorTouchUp -= WakeUp;

    private void WakeUp(InteractionDetector detector, int touchId)
    {
        interactionDetector.OnDetectorTouchUp -= WakeUp;
        Get<Planet>()!.WakeUp();
    }
}
