namespace Wumbles.Engine;

/// <summary>The shape of a movement between its start (0) and its end (1).</summary>
public enum Ease
{
    Linear,
    InSine, OutSine, InOutSine,
    InQuad, OutQuad, InOutQuad,
    InCubic, OutCubic, InOutCubic,
    InQuart, OutQuart, InOutQuart,
    InQuint, OutQuint, InOutQuint,
    InExpo, OutExpo, InOutExpo,
    InCirc, OutCirc, InOutCirc,
    InBack, OutBack, InOutBack,
    InElastic, OutElastic, InOutElastic,
    InBounce, OutBounce, InOutBounce,

    /// <summary>Holds the start, then switches.</summary>
    Step,
}

/// <summary>A named ease or a drawn curve.</summary>
public readonly struct Easing
{
    private readonly Ease ease;
    private readonly Curve? curve;
    private readonly float overshoot;

    private Easing(Ease ease, Curve? curve, float overshoot = Eases.UsualOvershoot) => (this.ease, this.curve, this.overshoot) = (ease, curve, overshoot);

    public static implicit operator Easing(Ease ease) => new(ease, null);

    public static implicit operator Easing(Curve curve) => new(default, curve);

    /// <param name="overshoot">For those that swing beyond their ends: 1.7, a tenth of the way, is usual; 0 is not at all.</param>
    public static Easing With(Ease ease, float overshoot) => new(ease, null, overshoot);

    public float At(float t) => curve?.At(t) ?? Eases.At(ease, t, overshoot);
}

public static class Eases
{
    public const float UsualOvershoot = 1.70158f;

    public static float At(Ease ease, float t, float overshoot = UsualOvershoot) => ease switch
    {
        Ease.Linear => t,
        Ease.Step => t < 1 ? 0 : 1,
        Ease.InSine or Ease.InQuad or Ease.InCubic or Ease.InQuart or Ease.InQuint or Ease.InExpo or Ease.InCirc
            or Ease.InBack or Ease.InElastic or Ease.InBounce => In(ease, t, overshoot),
        Ease.OutSine or Ease.OutQuad or Ease.OutCubic or Ease.OutQuart or Ease.OutQuint or Ease.OutExpo or Ease.OutCirc
            or Ease.OutBack or Ease.OutElastic or Ease.OutBounce => 1 - In(ease - 1, 1 - t, overshoot),
        _ => t < 0.5f ? In(ease - 2, t * 2, overshoot) / 2 : 1 - In(ease - 2, 2 - t * 2, overshoot) / 2,
    };

    // Every family stands in the list as in, out, in and out; the last two follow from the first.
    private static float In(Ease family, float t, float overshoot) => family switch
    {
        Ease.InSine => 1 - MathF.Cos(t * MathF.PI / 2),
        Ease.InQuad => t * t,
        Ease.InCubic => t * t * t,
        Ease.InQuart => t * t * t * t,
        Ease.InQuint => t * t * t * t * t,
        Ease.InExpo => t <= 0 ? 0 : MathF.Pow(2, 10 * t - 10),
        Ease.InCirc => 1 - MathF.Sqrt(MathF.Max(0, 1 - t * t)),
        Ease.InBack => t * t * ((overshoot + 1) * t - overshoot),
        Ease.InElastic => t is <= 0 or >= 1 ? t : -MathF.Pow(2, 10 * t - 10) * MathF.Sin((t * 10 - 10.75f) * 2 * MathF.PI / 3),
        Ease.InBounce => 1 - Bounce(1 - t),
        _ => t,
    };

    private static float Bounce(float t) => t switch
    {
        < 1 / 2.75f => 7.5625f * t * t,
        < 2 / 2.75f => 7.5625f * (t -= 1.5f / 2.75f) * t + 0.75f,
        < 2.5f / 2.75f => 7.5625f * (t -= 2.25f / 2.75f) * t + 0.9375f,
        _ => 7.5625f * (t -= 2.625f / 2.75f) * t + 0.984375f,
    };
}
