namespace Zudadezadar.Gameplay.Shared;

/// <summary>Lets the narrator say something. The script goes on at once, unless it shall hear the end.</summary>
public sealed class PlayVoiceoverAction(params IReadOnlyList<VoiceoverFunctionality> audioToPlay) : PlayAudioActionBase<VoiceoverFunctionality>(audioToPlay)
{
    /// <summary>A new line cuts off the one before: let those be heard out that matter.</summary>
    public bool WaitsForEnd { get; init; }

    public override void StopAction()
    {
        base.StopAction();
        AudioManager.StopVoiceover();
    }

    protected override void Play(VoiceoverFunctionality audio) => audio.Play(forcePlay: true);

    protected override void GoOn()
    {
        // By the clock: whoever stops the narrator would stop the script, too.
        if (WaitsForEnd && AudioToPlay is [.., { Latest: { } line }])
            CompleteAfter(line.Length + 0.2f);
        else
            base.GoOn();
    }
}
