namespace Zudadezadar.Gameplay.Shared;

/// <summary>Sounds at once and then again and again, also when the script has gone on, until it is stopped.</summary>
public sealed class PlayAudioWithIntervalAction : ActionBase
{
    private Routine? repetition;

    public required AudioPlayerFunctionality AudioToPlay { get; init; }

    public required float Interval { get; init; }

    public override void StartAction()
    {
        base.StartAction();
        repetition?.Stop();
        repetition = Run(Repeat());
        ActionCompleted();
    }

    public override void StopAction()
    {
        base.StopAction();
        repetition?.Stop();
    }

    private IEnumerator<Wait?> Repeat()
    {
        while (true)
        {
            AudioToPlay.Play();
            yield return Yielder.Wait(Interval);
        }
    }
}
