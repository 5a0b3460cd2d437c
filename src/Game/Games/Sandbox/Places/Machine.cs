namespace Zudadezadar.Gameplay.Sandbox;

/// <summary>What a place does from one tap until the next. It starts and stops softly.</summary>
public sealed class Machine : Component
{
    private const float SoftSeconds = 0.8f;
    private const float Volume = 0.4f;

    private float strength;
    private float shownSeconds;
    private float seconds;
    private bool wasOn;
    private AudioObject? music;

    /// <summary>Gets how long it has run, and how strongly it runs now, from 0 to 1.</summary>
    public required Action<float, float> Move { get; init; }

    /// <summary>Goes on as long as it runs.</summary>
    public SoundClip? Music { get; init; }

    /// <summary>Its bulbs.</summary>
    public Node? Lights { get; init; }

    public bool IsOn { get; set; }

    private bool Runs => IsOn || shownSeconds > 0;

    /// <summary>Runs a little, so that a child sees what a tap would do.</summary>
    public void ShowItself(float seconds) => shownSeconds = seconds;

    protected override void OnCreated() => Lights?.Active = IsOn;

    protected override void OnStep()
    {
        shownSeconds -= Time.Delta;
        if (Runs != wasOn)
            Switch();
        if (!Runs && strength == 0)
            return;
        strength = Math.Clamp(strength + (Runs ? 1 : -1) * Time.Delta / SoftSeconds, 0, 1);
        seconds += strength * Time.Delta;
        Move(seconds, strength);
    }

    private void Switch()
    {
        wasOn = Runs;
        Lights?.Active = Runs;
        music?.StopSound(SoftSeconds);
        music = Runs ? AudioController.TryPlaySoundOnObject(Music, Node, loop: true, fadeInTime: SoftSeconds, volume: Volume) : null;
    }
}
