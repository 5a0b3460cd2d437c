namespace Zudadezadar.Gameplay.Shared;

/// <summary>A sound that goes on for some seconds.</summary>
public sealed class PlayAudioForTimeAction : ActionBase
{
    public required AudioPlayerFunctionality AudioToPlay { get; init; }

    public required float Duration { get; init; }

    public override void StartAction()
    {
        base.StartAction();
        AudioToPlay.PlayLooped();
        CompleteAfter(Duration);
    }

    public override void StopAction()
    {
        base.StopAction();
        AudioToPlay.Stop();
    }

    public override void ActionCompleted()
    {
        AudioToPlay.Stop();
        base.ActionCompleted();
    }
}
