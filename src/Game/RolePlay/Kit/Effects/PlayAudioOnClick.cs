namespace Zudadezadar.Gameplay.Shared;

/// <summary>Sounds when a finger comes, goes, or taps. A tap is heard in place of the two others.</summary>
public sealed class PlayAudioOnClick : Component
{
    private long lastClickFrame = -1;

    public IReadOnlyList<AudioPlayerFunctionality> AudioToPlay { get; init; } = [];

    public AudioPlayerFunctionality? TouchDownAudioToPlay { get; init; }

    public AudioPlayerFunctionality? TouchUpAudioToPlay { get; init; }

    protected override void OnCreated()
    {
        var detector = Node.GetOrAdd<InteractionDetector>();
        detector.OnTouchDown += (_, _) => TouchDownAudioToPlay?.Play();
        detector.OnDetectorClick += _ => Click();
        detector.OnTouchUp += (_, _) =>
        {
            if (lastClickFrame != Session.Clock.Step)
                TouchUpAudioToPlay?.Play();
        };
    }

    private void Click()
    {
        lastClickFrame = Session.Clock.Step;
        if (AudioToPlay.Count > 0)
        {
            TouchDownAudioToPlay?.Stop();
            TouchUpAudioToPlay?.Stop(); // of the tap before
        }
        foreach (var audio in AudioToPlay)
            audio.Play();
    }
}
