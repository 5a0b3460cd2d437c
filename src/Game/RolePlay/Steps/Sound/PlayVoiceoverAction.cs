namespace Zudadezadar.Gameplay.Shared;

/// <summary>Lets the narrator say something. The script goes on at once, unless it shall hear the end.</summary>
public sealed class PlayVoiceoverAction(params IReadOnlyList<VoiceoverFunctionality> audioToPlay) : PlayAudioActionBase<VoiceoverFunctionality>(audioToPlay)
{
    private const float Pause = 0.2f;
    private const float LeastSeconds = 0.8f; // to see what is being praised
    private const float MostUnsaidSeconds = 2;

    /// <summary>A new line cuts off the one before: let those be heard out that matter.</summary>
    public bool WaitsForEnd { get; init; }

    /// <summary>A cover comes next: it closes over the last words.</summary>
    public bool IsEndCovered { get; set; }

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
            CompleteAfter(SecondsFor(audio));
        else
            base.GoOn();
    }

    private float SecondsFor(VoiceoverFunctionality audio) => audio.Latest?.Length switch
    {
        null => MathF.Min(audio.Lines[0].Length, MostUnsaidSeconds), // there is still something to see
        { } seconds when IsEndCovered => MathF.Max(seconds - TransitionScreenController.AnimationDuration, LeastSeconds),
        { } seconds => seconds + Pause,
    };
}
