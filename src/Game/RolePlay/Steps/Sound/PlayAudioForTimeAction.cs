namespace Zudadezadar.Gameplay.Shared;

/// <summary>A sound that goes on for some seconds.</summary>
public sealed class PlayAudioForTimeAction : ActionBase
{
    private Routine? playing;

    public required AudioPlayerFunctionality AudioToPlay { get; init; }

    public required float Duration { get; init; }

    public override bool IsActionCompleteOnStartAllowed => true;

    public override void StartAction()
    {
        base.StartAction();
        playing?.Stop();
        playing = WaitAndDo.Instance.Run(Play()); // the script goes on also where it is hidden meanwhile
    }

    public override void StopAction()
    {
        base.StopAction();
        playing?.Stop();
        AudioToPlay.Stop();
    }

    protected override void OnDisabled() => AudioToPlay.Stop();

    private IEnumerator<Wait?> Play()
    {
        AudioToPlay.PlayLooped();
        yield return Yielder.Wait(Duration);
        AudioToPlay.Stop();
        if (IsWorking)
            ActionCompleted();
    }
}
