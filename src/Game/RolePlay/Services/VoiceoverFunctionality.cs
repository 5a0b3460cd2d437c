namespace Zudadezadar;

/// <summary>What the narrator says on an occasion: any of several recordings.</summary>
public sealed class VoiceoverFunctionality(IReadOnlyList<SoundClip> lines) : AudioPlayerFunctionalityBase([new(lines, new())])
{
    /// <param name="line">Recorded for this activity, as "BathReminder".</param>
    public VoiceoverFunctionality(ActivityName activity, string line) : this(BaseNarratorData.Recorded(activity, line))
    {
    }

    /// <summary>There is something to say.</summary>
    public bool IsRecorded => Settings[0].Clips.Count > 0;

    /// <summary>What was asked for last.</summary>
    public SoundClip? Latest { get; private set; }

    /// <summary>Unless somebody speaks.</summary>
    public override void Play() => Play(forcePlay: false);

    /// <inheritdoc cref="VoiceoverController.PlayVoiceover"/>
    public void Play(bool forcePlay, Action? onComplete = null)
    {
        Latest = TryGetSelectedAudioClip(Settings[0], out var audioClip) ? audioClip : null;
        AudioManager.PlayVoiceover(audioClip, forcePlay, onComplete);
    }
}
