namespace Audio;

public enum AudioMixerGroupName
{
    None = -1,
    Background = 0,
    Narrator = 1,
    Animations = 2,
    SFX = 3,
    VoiceOvers = 4,
}
