namespace Zudadezadar.Gameplay.Shared;

/// <summary>Ends what these players have begun.</summary>
public sealed class StopAudioAction(params IReadOnlyList<AudioPlayerFunctionality> audioToStop) : ActionBase
{
    public override void StartAction()
    {
        base.StartAction();
        foreach (var audio in audioToStop)
            audio.Stop();
        ActionCompleted();
    }
}

public sealed class StopAllLoopedAudioAction : ActionBase
{
    public override void StartAction()
    {
        base.StartAction();
        AudioManager.StopAllLoopedSounds();
        ActionCompleted();
    }
}

public sealed class StopSoundtracksAction : ActionBase
{
    public override void StartAction()
    {
        base.StartAction();
        AudioManager.StopSoundtracks();
        ActionCompleted();
    }
}
