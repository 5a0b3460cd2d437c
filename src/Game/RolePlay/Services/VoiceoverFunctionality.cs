namespace Zudadezadar.Gameplay.Shared;

/// <summary>What the narrator says on an occasion: of several recordings another one each time.</summary>
public sealed class VoiceoverFunctionality(IReadOnlyList<SoundClip> lines)
{
    /// <summary>There is something to say.</summary>
    public bool IsRecorded => lines.Count > 0;

    /// <param name="forcePlay">Cuts off who speaks. Otherwise it is left out then.</param>
    /// <param name="onComplete">Called in any case, also when there is nothing to say.</param>
    public void Play(bool forcePlay = false, Action? onComplete = null) =>
        NarrationRequests.RequestNarration(Session.Current.Get<Variety>().Pick(lines), forcePlay, onComplete: onComplete);
}
