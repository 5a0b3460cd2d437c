namespace Activities.LogicLink;

/// <summary>What a machine sounds like: it starts, hums on, and stops.</summary>
/// <param name="name">Of its three sounds, such as "Conveyor".</param>
public sealed class MachineSound(string name)
{
    private AudioObject? running;
    private bool isOn;

    public void Start()
    {
        if (isOn)
            return;
        isOn = true;
        running = Play("Start", loop: false);
        if (running != null)
            running.OnSoundEndedCustom += _ => running = isOn ? Play("Move", loop: true) : null;
    }

    public void Stop()
    {
        if (!isOn)
            return;
        isOn = false;
        running?.StopSound();
        running = null;
        Play("Stop", loop: false);
    }

    private AudioObject? Play(string part, bool loop) => AudioController.TryPlaySound(SoundClip.Find($"sounds/LogicLink/{name}{part}Sound"), loop: loop);
}
