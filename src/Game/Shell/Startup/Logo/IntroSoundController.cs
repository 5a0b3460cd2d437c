namespace Wumbles.Shell.Logo;

/// <summary>Plays a logo's sound at once, for logos whose animation doesn't ask for it.</summary>
public sealed class IntroSoundController : Component
{
    public required SoundClip Intro { get; init; }

    protected override void OnStarted() => AudioController.TryPlaySound(Intro);
}
