namespace Zudadezadar.Gameplay.Shared;

/// <summary>One sound for as long as something goes on, and a moment longer: what stops and begins again all the time doesn't stutter.</summary>
public sealed class AudioForTimePlayer
{
    private double lastPlayTimeRequest;
    private bool isPlaying;

    public required AudioPlayerFunctionality AudioToPlay { get; init; }

    /// <summary>Seconds after the last request.</summary>
    public float DisableAudioAfterTime { get; init; } = 0.5f;

    public void PlayAudio()
    {
        lastPlayTimeRequest = Time.Now;
        if (!isPlaying)
            AudioToPlay.PlayLooped();
        isPlaying = true;
    }

    /// <summary>For each step.</summary>
    public void TryDisableAudio()
    {
        if (isPlaying && Time.Now - lastPlayTimeRequest > DisableAudioAfterTime)
            ForceDisableAudio();
    }

    public void ForceDisableAudio()
    {
        AudioToPlay.Stop();
        isPlaying = false;
    }
}
