namespace Zudadezadar.Gameplay.Astronaut;

/// <summary>Goes down under the finger.</summary>
public sealed class LaunchButton : Component
{
    /// <summary>Movements of its animator.</summary>
    public const string DownString = "Down", ClickString = "Click";

    public required Animator ButtonAnimator { get; init; }

    public event Action? OnLaunchButtonClicked;

    public void Click()
    {
        ButtonAnimator.SetTrigger(ClickString);
        OnLaunchButtonClicked?.Invoke();
    }

    protected override void OnCreated()
    {
        var detector = Get<InteractionDetector>()!;
        detector.OnDetectorTouchDown += (_, _) => ButtonAnimator.SetBool(DownString, true);
        detector.OnDetectorTouchUp += (_, _) => ButtonAnimator.SetBool(DownString, false);
    }
}
