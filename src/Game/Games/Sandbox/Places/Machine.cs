namespace Zudadezadar.Gameplay.Sandbox;

/// <summary>What a place does from one tap until the next. It starts and stops softly.</summary>
public sealed class Machine : Component
{
    private const float SoftSeconds = 0.8f;
    private const float Volume = 0.4f;

    private float strength;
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

    protected override void OnCreated() => Lights?.Active = IsOn;

    protected override void OnStep()
    {
        if (IsOn != wasOn)
            Switch();
        if (!IsOn && strength == 0)
            return;
        strength = Math.Clamp(strength + (IsOn ? 1 : -1) * Time.Delta / SoftSeconds, 0, 1);
        seconds += strength * Time.Delta;
        Move(seconds, strength);
    }

    private void Switch()
    {
        wasOn = IsOn;
        Lights?.Active = IsOn;
        music?.StopSound(SoftSeconds);
        music = IsOn ? AudioController.TryPlaySoundOnObject(Music, Node, loop: true, fadeInTime: SoftSeconds, volume: Volume) : null;
    }
}
