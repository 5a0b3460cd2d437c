/*
 * Asks the audio controller for the soundtrack at the given volume and completes without waiting
 * for the music to end.
 */
namespace Zudadezadar.Gameplay.Shared;

public sealed class PlaySoundtrackAction : ActionBase
{
    public required SoundClip? Soundtrack { get; init; }

    public float Volume { get; init; } = 1;

    public override void StartAction()
    {
        base.StartAction();
        AudioController.TryPlayBackgroundMusic(Soundtrack, volume: Volume);
        ActionCompleted();
    }
}
