namespace Zudadezadar;

/// <summary>One voice of a player: of several recordings each play takes another one.</summary>
public sealed record AudioSettings(IReadOnlyList<SoundClip> Clips, AudioStartSettings AudioStartSettings);

public sealed record AudioStartSettings(bool Loop = AudioStartSettings.DefaultLoop, float Volume = AudioStartSettings.DefaultVolume)
{
    public const bool DefaultLoop = false;
    public const float DefaultVolume = 1;
}
