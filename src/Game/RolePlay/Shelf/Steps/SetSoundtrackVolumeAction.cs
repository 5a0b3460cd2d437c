namespace Zudadezadar.Gameplay.Shared;

public enum VolumeType
{
    SoundtracksDefaultVolume,
    CustomVolume,
}

/// <summary>Makes one piece of music louder or softer over some time, and goes on at once.</summary>
public sealed class SetSoundtrackVolumeAction : ActionBase
{
    public required SoundClip? Soundtrack { get; init; }

    public VolumeType VolumeType { get; init; }

    /// <summary>The custom one.</summary>
    public float Volume { get; init; } = 1;

    public float TransitionTime { get; init; }

    public override void StartAction()
    {
        base.StartAction();
        AudioManager.SetSoundtrackVolume(Soundtrack, VolumeType == VolumeType.CustomVolume ? Volume : AudioManager.DefaultSoundtracksVolume, TransitionTime);
        ActionCompleted();
    }
}
