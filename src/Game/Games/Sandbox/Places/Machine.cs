namespace Zudadezadar.Gameplay.Sandbox;

/// <summary>Runs until it is stopped. It starts and stops softly.</summary>
public sealed class Machine : Component, IPlayerAnimation
{
    private const float SoftSeconds = 0.8f;

    private float strength;
    private float shownSeconds;
    private float seconds;

    /// <summary>Gets how long it has run, and how strongly it runs now, from 0 to 1.</summary>
    public required Action<float, float> Move { get; init; }

    /// <summary>Its bulbs.</summary>
    public Node? Lights { get; init; }

    public bool IsPlaying { get; private set; }

    private bool Runs => IsPlaying || shownSeconds > 0;

    /// <summary>It never ends by itself.</summary>
    event Action<IPlayerAnimation>? IPlayerAnimation.OnAnimationCompleted
    {
        add { }
        remove { }
    }

    public void PlayAnimation() => IsPlaying = true;

    public void StopAnimation() => IsPlaying = false;

    /// <summary>Runs a little, so that a child sees what a tap would do.</summary>
    public void ShowItself(float seconds) => shownSeconds = seconds;

    protected override void OnCreated() => Lights?.Active = IsPlaying;

    protected override void OnStep()
    {
        shownSeconds -= Time.Delta;
        Lights?.Active = Runs;
        if (!Runs && strength == 0)
            return;
        strength = Math.Clamp(strength + (Runs ? 1 : -1) * Time.Delta / SoftSeconds, 0, 1);
        seconds += strength * Time.Delta;
        Move(seconds, strength);
    }
}
