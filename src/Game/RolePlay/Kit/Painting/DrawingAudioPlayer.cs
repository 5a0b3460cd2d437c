/*
 * Turns a DrawingController's progress reports into sound through an AudioForTimePlayer, which is
 * asked in each step whether to stop. Completing the drawing or disabling this component stops it
 * at once.
 */
namespace Zudadezadar.Gameplay.Shared;

/// <summary>Sounds while a brush really gets on. Who dabs hears one sound, too.</summary>
public sealed class DrawingAudioPlayer : Component
{
    private AudioForTimePlayer audio = null!;

    public required DrawingController DrawingController { get; init; }

    public required AudioPlayerFunctionality DrawingUpdatedAudio { get; init; }

    protected override void OnCreated()
    {
        audio = new() { AudioToPlay = DrawingUpdatedAudio, DisableAudioAfterTime = 0.4f };
        DrawingController.OnDrawingUpdated += hasProgressed =>
        {
            // A report without progress doesn't stop the sound; that is left to TryDisableAudio.
            if (hasProgressed)
                audio.PlayAudio();
        };
        DrawingController.OnDrawingCompleted += audio.ForceDisableAudio;
    }

    protected override void OnStep() => audio.TryDisableAudio();

    protected override void OnDisabled() => audio.ForceDisableAudio();
}
