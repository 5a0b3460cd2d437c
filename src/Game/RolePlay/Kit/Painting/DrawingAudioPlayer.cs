namespace Zudadezadar.Gameplay.Shared;

/// <summary>Sounds while a brush really gets on, and a moment longer.</summary>
public sealed class DrawingAudioPlayer : Component
{
    private const float LastsFor = 0.4f;

    private float left;

    public required DrawingController DrawingController { get; init; }

    public required AudioPlayerFunctionality DrawingUpdatedAudio { get; init; }

    protected override void OnCreated()
    {
        DrawingController.OnDrawingUpdated += Hear;
        DrawingController.OnDrawingCompleted += Fall;
    }

    protected override void OnStep()
    {
        if (left > 0 && (left -= Time.Delta) <= 0)
            Fall();
    }

    protected override void OnDisabled() => Fall();

    private void Hear(bool hasProgressed)
    {
        if (!hasProgressed)
            return;
        if (left <= 0)
            DrawingUpdatedAudio.PlayLooped();
        left = LastsFor;
    }

    private void Fall()
    {
        left = 0;
        DrawingUpdatedAudio.Stop();
    }
}
