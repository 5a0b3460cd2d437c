namespace Cutscenes;

/// <summary>Plays one film at a time. Switched off or hidden, it stops where it is.</summary>
public sealed class TimelinePlayer : Component
{
    private Tween playing;

    public bool IsPlaying => playing.IsRunning;

    public void Play(Timeline timeline)
    {
        playing.Stop();
        playing = timeline.Motion.Play();
    }

    protected override void OnDisabled() => playing.Stop();
}
