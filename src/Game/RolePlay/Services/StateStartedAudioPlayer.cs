namespace Zudadezadar.Gameplay.Shared;

/// <summary>Sounds whenever its state begins.</summary>
public sealed class StateStartedAudioPlayer : StateAudioPlayerBase
{
    protected override void OnStarted() => State.OnStateStarted += Play;

    protected override void OnDestroyed() => State.OnStateStarted -= Play;
}
