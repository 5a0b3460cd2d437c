namespace Zudadezadar.Gameplay.Shared;

/// <summary>Sounds at once and then again and again, also when the script has gone on, until it is stopped.</summary>
public sealed class PlayAudioWithIntervalAction(params IReadOnlyList<AudioPlayerFunctionality> audioToPlay) : PlayAudioActionBase<AudioPlayerFunctionality>(audioToPlay)
{
    private double previousPlayTime;
    private bool isStarted;

    public required float Interval { get; init; }

    public override void StartAction()
    {
        previousPlayTime = Time.Now;
        isStarted = true;
        base.StartAction();
    }

    public override void StopAction()
    {
        isStarted = false;
        base.StopAction();
    }

    protected override void OnStep()
    {
        if (!isStarted || Time.Now - previousPlayTime < Interval)
            return;
        previousPlayTime = Time.Now;
        PlayAll();
    }
}
