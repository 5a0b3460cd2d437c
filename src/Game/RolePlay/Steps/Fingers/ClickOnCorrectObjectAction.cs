namespace Zudadezadar.Gameplay.Shared;

/// <summary>The same among wrong things, which answer a tap and don't count.</summary>
public sealed class ClickOnCorrectObjectAction : ClickOrSwipeAction
{
    public required IReadOnlyList<InteractionDetector> WrongInteractionDetectors { get; init; }

    public AudioPlayerFunctionality? WrongClickSoundPlayer { get; init; }

    public IReadOnlyList<ParticleTemplate> WrongClickParticleEffects { get; init; } = [];

    /// <summary>Each of these makes something that appears where the wrong thing is.</summary>
    public IReadOnlyList<Func<Node, Node>> WrongObjectToSpawnOnWrongClick { get; init; } = [];

    /// <summary>How a wrong thing answers, besides.</summary>
    public Action<InteractionDetector>? WrongClicked { get; init; }

    protected override IEnumerable<InteractionDetector> Detectors => InteractionDetectors.Concat(WrongInteractionDetectors);

    protected override void HandleClick(InteractionDetector detector)
    {
        if (!WrongInteractionDetectors.Contains(detector))
        {
            base.HandleClick(detector);
            return;
        }
        Burst(WrongClickParticleEffects, detector.Middle);
        foreach (var make in WrongObjectToSpawnOnWrongClick)
            make(Session.Scene).WorldPosition = detector.Middle;
        WrongClickSoundPlayer?.Play();
        WrongClicked?.Invoke(detector);
    }
}
