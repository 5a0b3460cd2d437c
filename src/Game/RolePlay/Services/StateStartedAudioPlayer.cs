/*
 * Ties the inherited Play to the state's start event, removing it first so that it never doubles.
 */
namespace Zudadezadar.Gameplay.Shared;

/// <summary>Sounds whenever its state begins.</summary>
public sealed class StateStartedAudioPlayer : StateAudioPlayerBase
{
    protected override void SetListeners(bool listen)
    {
        State.OnStateStarted -= Play;
        if (listen)
            State.OnStateStarted += Play;
    }
}
