namespace Zudadezadar;

/// <summary>The way to the narrator, who says one thing at a time.</summary>
internal static class VoiceoverController
{
    /// <param name="forcePlay">Cuts off who speaks. Otherwise it is left out then.</param>
    /// <param name="onComplete">Called in any case, also when there is nothing to say.</param>
    public static void PlayVoiceover(SoundClip? clip, bool forcePlay, Action? onComplete) => NarrationRequests.RequestNarration(clip, forcePlay, onComplete: onComplete);

    public static bool IsVoiceoverPlaying() => NarratorPlayer.IsAnyoneSpeaking;

    public static void TryStopVoiceover()
    {
        NarrationRequests.StopCurrentNarration();
        AudioController.TryFadeNarratorSound(); // who spoke may have gone with the scene
    }
}
