namespace Wumbles.Shell;

/// <summary>What lies behind the menu: a sky in the colour of the open tab, and what drifts through it.</summary>
public sealed class EnvironmentController : Component
{
    private ColorShift? colorChange;

    public required UiImage BackgroundImage { get; init; }

    public required ParticleSystem BackgroundParticles { get; init; }

    public void ChangeBackgroundColor(Color color) => (colorChange ??= new(BackgroundImage)).To(color);

    public void PauseBackgroundParticles() => BackgroundParticles.IsPaused = true;

    public void PlayBackgroundParticles() => BackgroundParticles.IsPaused = false;
}
