namespace Cutscenes;

/// <summary>Plays one film at a time. Switched off or hidden, it stops where it is.</summary>
public sealed class TimelinePlayer : Component
{
    private Tween playing;

    public void Play(Timeline timeline)
    {
        timeline.Motion.Play(ref playing);
    }

    protected override void OnDisabled() => playing.Stop();
}
