namespace Utility;

/// <summary>How far a picture is from its rest at one moment. Lengths are shares of its size, the angle goes against the clock.</summary>
public readonly record struct PicturePose(float X = 0, float Y = 0, float Angle = 0, float Wider = 0, float Higher = 0)
{
    public static PicturePose Sized(float x, float y, float angle, float growth) => new(x, y, angle, growth, growth);
}

/// <summary>For a moment a picture does what it shows: a bee flies a round, an umbrella opens.</summary>
/// <param name="Move">From 0, at rest, to 1, at rest again.</param>
public sealed record PictureAct(Func<float, PicturePose> Move)
{
    public const float Seconds = 1.4f;

    /// <summary>When the light effect and the sound come, as a share of the time.</summary>
    public const float Peak = 0.25f;

    /// <summary>What the picture beside it does meanwhile, if there is one.</summary>
    public Func<float, PicturePose> PartnerMove { get; init; } = static _ => default;

    /// <summary>What whoever carries both does.</summary>
    public Func<float, PicturePose> CarrierMove { get; init; } = static _ => default;

    /// <summary>It goes over to the picture beside it, on the right.</summary>
    public bool GoesToPartner { get; init; }

    /// <summary>The effect comes from above whoever carries it.</summary>
    public bool IsOverhead { get; init; }

    public ParticleTemplate Effect { get; init; } = ActEffects.Stars;

    public required string Sound { get; init; }

    /// <summary>From 0 over 1 to 0: away from its place, and back in the end.</summary>
    public static float Away(float t) => Eases.At(Ease.InOutSine, Math.Clamp(t / 0.22f, 0, 1)) * Eases.At(Ease.InOutSine, Math.Clamp((1 - t) / 0.2f, 0, 1));

    public void PlaySound(float volume = 1) => AudioController.TryPlaySound(SoundClip.Find($"sounds/acts/{Sound}"), volume: volume);
}
