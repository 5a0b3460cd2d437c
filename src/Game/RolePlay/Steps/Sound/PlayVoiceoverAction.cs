namespace Zudadezadar.Gameplay.Shared;

/// <summary>Lets the narrator say something. The script goes on at once, unless it shall hear the end.</summary>
public sealed class PlayVoiceoverAction(params IReadOnlyList<VoiceoverFunctionality> audioToPlay) : PlayAudioActionBase<VoiceoverFunctionality>(audioToPlay)
{
    private const float Pause = 0.2f;
    private const float LeastSeconds = 0.8f; // to see what is being praised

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
        if (WaitsForEnd && AudioToPlay is [.., { Latest: { } line }])
            CompleteAfter(IsEndCovered ? MathF.Max(line.Length - TransitionScreenController.AnimationDuration, LeastSeconds) : line.Length + Pause);
        else
            base.GoOn();
    }
}
