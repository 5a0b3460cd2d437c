/*
 * Plays the same voiceover for whichever thing the detector on this node reports; the base class
 * subscribes.
 */
namespace Zudadezadar.Gameplay.Police;

/// <summary>The narrator says something about it.</summary>
public sealed class DraggableDroppedAudioPlayer : DraggableDroppedFunctionalityBase
{
    public required VoiceoverFunctionality AudioPlayer { get; init; }

    protected override void OnDraggableDropped(DraggableObject thing) => AudioPlayer.Play();
}
