namespace Audio;

/// <summary>What an activity sounds like.</summary>
public sealed record ActivityAudioData
{
    /// <summary>Left out, the mix stays as it is.</summary>
    public MixerSnapshot? MixerSnapshot { get; set; }

    public SoundClip? BackgroundMusic { get; set; }

    /// <summary>When the loading screen opens for this activity.</summary>
    public SoundClip? TransitionInSound { get; set; }

    /// <summary>When the activity shows itself.</summary>
    public SoundClip? TransitionOutSound { get; set; }

    public BaseNarratorData? NarratorData { get; set; }

    /// <summary>Where the narrator finds words, searched in this order.</summary>
    public IReadOnlyList<AbstractVoiceOversDataset> VoiceOversDatasets { get; set; } = [];
}
