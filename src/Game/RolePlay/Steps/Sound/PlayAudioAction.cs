namespace Zudadezadar.Gameplay.Shared;

public sealed class PlayAudioAction(params IReadOnlyList<AudioPlayerFunctionality> audioToPlay) : ActionBase
{
    public override void StartAction()
    {
        base.StartAction();
        foreach (var sound in audioToPlay)
            sound.Play();
        ActionCompleted();
    }
}
