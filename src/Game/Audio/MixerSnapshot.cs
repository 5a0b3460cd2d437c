namespace Audio;

/// <summary>How loud each group is. Groups that are not named keep their full volume.</summary>
public sealed class MixerSnapshot(params (AudioMixerGroupName Group, float Volume)[] volumes)
{
    /// <summary>The everyday mix: music stays behind voices.</summary>
    public static MixerSnapshot Default { get; } =
        new((AudioMixerGroupName.Background, 0.7f), (AudioMixerGroupName.SFX, 0.8f), (AudioMixerGroupName.Animations, 0.8f));

    /// <param name="seconds">How long the change takes.</param>
    public void TransitionTo(float seconds)
    {
        var mixer = Session.Current.Get<SoundMixer>();
        foreach (var group in Enum.GetValues<AudioMixerGroupName>())
        {
            if (group != AudioMixerGroupName.None)
                mixer.Group(group.ToString()).FadeTo(volumes.FirstOrDefault(own => own.Group == group, (group, 1)).Volume, seconds);
        }
    }
}
