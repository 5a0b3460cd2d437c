namespace Audio;

/// <summary>How loud each group is. Groups that are not named keep their full volume.</summary>
public sealed class MixerSnapshot(params (AudioMixerGroupName Group, float Volume)[] volumes)
{
    private const float ShareBehindVoices = 0.45f;
    private const float StepBackSeconds = 0.12f;
    private const float ReturnSeconds = 0.5f;

    private sealed class State
    {
        public MixerSnapshot Current = Default;
        public bool IsSpeaking;
    }

    /// <summary>The everyday mix: music stays behind voices.</summary>
    public static MixerSnapshot Default { get; } =
        new((AudioMixerGroupName.Background, 0.7f), (AudioMixerGroupName.SFX, 0.8f), (AudioMixerGroupName.Animations, 0.8f));

    /// <param name="seconds">How long the change takes.</param>
    public void TransitionTo(float seconds)
    {
        Session.Current.Get<State>().Current = this;
        Apply(seconds);
    }

    /// <summary>While somebody speaks, all the rest steps back: the word is what the child came for.</summary>
    internal static void MakeRoomForVoices(bool isSpeaking)
    {
        var state = Session.Current.Get<State>();
        if (state.IsSpeaking == isSpeaking)
            return;
        state.IsSpeaking = isSpeaking;
        state.Current.Apply(isSpeaking ? StepBackSeconds : ReturnSeconds);
    }

    private void Apply(float seconds)
    {
        var isSpeaking = Session.Current.Get<State>().IsSpeaking;
        var mixer = Session.Current.Get<SoundMixer>();
        foreach (var group in Enum.GetValues<AudioMixerGroupName>())
        {
            if (group == AudioMixerGroupName.None)
                continue;
            var volume = volumes.FirstOrDefault(own => own.Group == group, (group, 1)).Volume;
            var isVoice = group is AudioMixerGroupName.Narrator or AudioMixerGroupName.VoiceOvers;
            mixer.Group(group.ToString()).FadeTo(isSpeaking && !isVoice ? volume * ShareBehindVoices : volume, seconds);
        }
    }
}
