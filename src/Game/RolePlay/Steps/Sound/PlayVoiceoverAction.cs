namespace Zudadezadar.Gameplay.Shared;

/// <summary>Lets the narrator say something. The script goes on at once, unless it shall hear the end.</summary>
public sealed class PlayVoiceoverAction(params IReadOnlyList<VoiceoverFunctionality> audioToPlay) : PlayAudioActionBase<VoiceoverFunctionality>(audioToPlay)
{
    private const float LongestRest = 2;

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
        if (WaitsForEnd && AudioToPlay is [.., { IsRecorded: true } audio])
            CompleteAfter(audio.Latest is { } line ? line.Length + 0.2f : MathF.Min(audio.Lines[0].Length, LongestRest)); // there is still something to see
        else
            base.GoOn();
    }
}
