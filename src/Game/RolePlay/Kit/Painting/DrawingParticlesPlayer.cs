namespace Zudadezadar.Gameplay.Shared;

/// <summary>What flies about while a brush really gets on: dust from a window, drops of icing.</summary>
public sealed class DrawingParticlesPlayer : Component
{
    private const float StopSeconds = 0.4f; // a hand that turns about rests for a moment

    private bool isPlayingAllowed;
    private bool isParticlesPlaying;
    private double lastProgress;

    public required DrawingController DrawingController { get; init; }

    /// <summary>As soon as the brush is taken, until it is put down.</summary>
    public IReadOnlyList<ParticlesPlayer> DrawingStartedParticlesToPlay { get; init; } = [];

    public IReadOnlyList<ParticlesPlayer> DrawingParticlesToPlay { get; init; } = [];

    protected override void OnCreated()
    {
        DrawingController.OnDrawingControllerActivated += () =>
        {
            isPlayingAllowed = true;
            foreach (var particles in DrawingStartedParticlesToPlay)
                particles.Play();
        };
        DrawingController.OnDrawingUpdated += hasProgressed =>
        {
            if (!isPlayingAllowed || !hasProgressed)
                return;
            lastProgress = Time.Now;
            SetIsPlaying(true);
        };
        DrawingController.OnDrawingCompleted += Rest;
        DrawingController.OnDrawingControllerStopped += () =>
        {
            Rest();
            foreach (var particles in DrawingStartedParticlesToPlay)
                particles.Stop();
        };
    }

    protected override void OnStep()
    {
        if (isParticlesPlaying && Time.Now > lastProgress + StopSeconds)
            SetIsPlaying(false);
    }

    private void Rest()
    {
        isPlayingAllowed = false;
        SetIsPlaying(false);
    }

    private void SetIsPlaying(bool isPlaying)
    {
        if (isParticlesPlaying == isPlaying)
            return;
        isParticlesPlaying = isPlaying;
        foreach (var particles in DrawingParticlesToPlay)
        {
            if (isPlaying)
                particles.Play();
            else
                particles.Stop();
        }
    }
}
