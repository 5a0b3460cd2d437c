namespace Audio;

/// <summary>How loud each group is. Groups that are not named keep their full volume.</summary>
public sealed class MixerSnapshot(params (AudioMixerGroupName Group, float Volume)[] volumes)
{
    private const float MusicBehindVoices = 0.35f;
    private const float EffectsBehindVoices = 0.15f; // they cover words, music hardly does
    private const float StepBackSeconds = 0.04f;
    private const float ReturnSeconds = 0.5f;
    private const float SecondsToReturn = 1; // or music would pump between two words

    private sealed class State
    {
        public MixerSnapshot Current = Default;
        public bool IsSpeaking;
        public float Silence = SecondsToReturn;
    }

    /// <summary>The everyday mix.</summary>
    public static MixerSnapshot Default { get; } =
        new((AudioMixerGroupName.Background, 1), (AudioMixerGroupName.SFX, 0.8f), (AudioMixerGroupName.Animations, 0.8f));

    /// <param name="seconds">How long the change takes.</param>
    public void TransitionTo(float seconds)
    {
        Session.Current.Get<State>().Current = this;
        Apply(seconds);
    }

    /// <summary>While somebody speaks, all the rest steps back: the word is what the child came for. Told in each step.</summary>
    internal static void MakeRoomForVoices(bool isSpeaking, bool atOnce = false)
    {
        var state = Session.Current.Get<State>();
        state.Silence = isSpeaking ? 0 : state.Silence + Time.Delta;
        if (state.IsSpeaking == isSpeaking || (!isSpeaking && !atOnce && state.Silence < SecondsToReturn))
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
            var behind = group switch
            {
                AudioMixerGroupName.Narrator or AudioMixerGroupName.VoiceOvers => 1,
                AudioMixerGroupName.Background => MusicBehindVoices,
                _ => EffectsBehindVoices,
            };
            mixer.Group(group.ToString()).FadeTo(isSpeaking ? volume * behind : volume, seconds);
        }
    }
}
