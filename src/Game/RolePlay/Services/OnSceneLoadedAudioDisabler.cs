namespace Zudadezadar.Gameplay.Shared;

/// <summary>What a place has begun behind the closing sheet ends with it, and doesn't ring on in the menu.</summary>
public sealed class OnSceneLoadedAudioDisabler : Component
{
    // When the next scene has opened it would be too late: that one may sound already.
    protected override void OnDestroyed() => AudioManager.StopAllAudio();
}
