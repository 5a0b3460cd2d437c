namespace Zudadezadar.Gameplay.Shared;

/// <summary>The same among wrong things, which answer a tap and don't count.</summary>
public sealed class ClickOnCorrectObjectAction : ClickOnObjectAction
{
    public required IReadOnlyList<InteractionDetector> WrongInteractionDetectors { get; init; }

    public AudioPlayerFunctionality? WrongClickSound { get; init; }

    public IReadOnlyList<ParticleTemplate> WrongClickParticleEffects { get; init; } = [];

    /// <summary>How a wrong thing answers, besides.</summary>
    public Action<InteractionDetector>? WrongClicked { get; init; }

    protected override void SetListeners(bool listen)
    {
        base.SetListeners(listen);
        foreach (var detector in WrongInteractionDetectors)
        {
            detector.OnDetectorClick -= HandleWrongClick;
            if (listen)
                detector.OnDetectorClick += HandleWrongClick;
        }
    }

    protected override void SetDetectionAllowed(bool allowed)
    {
        base.SetDetectionAllowed(allowed);
        foreach (var detector in WrongInteractionDetectors)
            detector.SetDetectionAllowed(allowed);
    }

    private void HandleWrongClick(InteractionDetector detector)
    {
        Burst(WrongClickParticleEffects, detector.Middle);
        WrongClickSound?.Play();
        WrongClicked?.Invoke(detector);
    }
}
