namespace Zudadezadar.Gameplay.Shared;

/// <summary>Makes the music louder or softer over some time, and goes on at once.</summary>
public sealed class SetSoundtrackVolumeAction : ActionBase
{
    public float Volume { get; init; } = 1;

    public float TransitionTime { get; init; }

    public override void StartAction()
    {
        base.StartAction();
        AudioController.TryFadeBackgroundMusic(Volume, TransitionTime);
        ActionCompleted();
    }
}
