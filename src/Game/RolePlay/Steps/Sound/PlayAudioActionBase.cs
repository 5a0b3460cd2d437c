namespace Zudadezadar.Gameplay.Shared;

/// <summary>Plays all of it at once, and the script goes on.</summary>
public abstract class PlayAudioActionBase<T>(IReadOnlyList<T> audioToPlay) : ActionBase where T : AudioPlayerFunctionalityBase
{
    public IReadOnlyList<T> AudioToPlay { get; } = audioToPlay;

    public override void StartAction()
    {
        base.StartAction();
        PlayAll();
        GoOn();
    }

    protected void PlayAll()
    {
        foreach (var audio in AudioToPlay)
            Play(audio);
    }

    protected virtual void Play(T audio) => audio.Play();

    protected virtual void GoOn() => ActionCompleted();
}
