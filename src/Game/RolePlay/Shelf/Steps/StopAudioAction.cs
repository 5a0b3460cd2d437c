/*
 * Calls Stop on each given player in order and completes in the same call, without waiting for
 * anything.
 */
namespace Zudadezadar.Gameplay.Shared;

/// <summary>Ends what these players have begun.</summary>
public sealed class StopAudioAction(params IReadOnlyList<AudioPlayerFunctionality> audioToStop) : ActionBase
{
    public override void StartAction()
    {
        base.StartAction();
        foreach (var audio in audioToStop)
            audio.Stop();
        ActionCompleted();
    }
}
