namespace Cutscenes;

/// <summary>What the film of a cutscene can ask of the game around it.</summary>
public sealed class CutsceneCallbacks : Component
{
    public event Action? OnBeginGameplay;

    public event Action? OnPlaySpecialParticles;

    /// <summary>The next line is due.</summary>
    public event Action? OnPlayNarratorSound;

    public void BeginGameplay() => OnBeginGameplay?.Invoke();

    public void PlaySpecialParticles() => OnPlaySpecialParticles?.Invoke();

    public void PlayNarratorSound() => OnPlayNarratorSound?.Invoke();
}
