namespace Zudadezadar.Gameplay.Firefighter;

/// <summary>Bell and clapper swing against each other, and ring, until somebody comes. It sits on the parts of the bell's drawing.</summary>
public sealed class AlarmAnimation : Component, IPlayerAnimation
{
    private const float SwingsPerSecond = 6.25f; // to one side and back
    private const float BellRotationAngle = 10;
    private const float ClapperRotationAngle = -15;
    private const float BlinkSeconds = 0.5f;

    private readonly AudioPlayerFunctionality sound = new([SoundClip.Get("sounds/Firefighter/Bell")], volume: 0.5f);
    private float strength;
    private float lightSize;

    /// <summary>Blinks behind the bell.</summary>
    public required Node Light { get; init; }

    /// <summary>A touch there ends it.</summary>
    public InteractionDetector? StopAfterClick { get; init; }

    public bool IsPlaying { get; private set; }

    public event Action<IPlayerAnimation>? OnAnimationCompleted;

    public void PlayAnimation()
    {
        IsPlaying = true;
        sound.PlayLooped();
    }

    public void StopAnimation()
    {
        if (!IsPlaying)
            return;
        IsPlaying = false;
        sound.Stop();
        OnAnimationCompleted?.Invoke(this);
    }

    protected override void OnCreated()
    {
        lightSize = 7.5f / Light.Get<SpriteRenderer>()!.Bounds.Height;
        Light.Scale = Vector3.Zero;
        StopAfterClick?.OnClick += StopAnimation;
    }

    protected override void OnStep()
    {
        if (strength < 0.01f && !IsPlaying)
            return;
        strength += ((IsPlaying ? 1 : 0) - strength) * 0.1f;
        var now = (float)Time.Now;
        var swing = strength * MathF.Sin(now * MathF.Tau * SwingsPerSecond);
        Node.Part("bell").Angle = BellRotationAngle * swing;
        Node.Part("clapper").Angle = ClapperRotationAngle * swing;
        Light.Scale = new(lightSize * strength * (now % BlinkSeconds < BlinkSeconds / 2 ? 1 : 0.75f));
    }

    protected override void OnDisabled() => StopAnimation();
}
