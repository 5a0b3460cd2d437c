using static Utility.PictureAct;

namespace Utility;

/// <summary>All acts. With another sound or effect, one motion suits many pictures.</summary>
public static class PictureActs
{
    private const float ToPartner = 1.32f;
    private const float Growth = 0.3f;

    private static readonly Vector2 aroundHead = new(0.66f, 1.75f); // from the left one of two pictures on a chest

    public static PictureAct Hop { get; } = new(static t => new(0, 0.6f * Beats(t, 3), 0, 0.25f * Away(t) - 0.12f * Beats(t, 3), 0.25f * Away(t) + 0.1f * Beats(t, 3))) { Sound = "Hop" };

    /// <summary>Once round, and home again.</summary>
    public static PictureAct Fly { get; } = new(static t =>
    {
        var (sin, cos) = MathF.SinCos(MathF.Tau * Smooth(0, 1, t));
        var (x, y) = (aroundHead.X, aroundHead.Y);
        return PicturePose.Sized(x - x * cos - y * sin, y - y * cos + x * sin, 14 * Swing(t, 3), 0.4f * Away(t));
    })
    { Sound = "Buzz", IsOverhead = true };

    public static PictureAct Spin { get; } = new(static t => PicturePose.Sized(0, 0, -360 * Smooth(0.1f, 0.9f, t), 0.5f * Away(t))) { Sound = "Click" };

    /// <summary>Shut, up over the head of who carries it, and open.</summary>
    public static PictureAct Open { get; } = new(static t =>
    {
        var size = 1 + 1.7f * Away(t);
        var shut = Smooth(0, 0.15f, t) * (1 - Eases.At(Ease.OutBack, Math.Clamp((t - 0.3f) / 0.2f, 0, 1)));
        return new(aroundHead.X * Away(t), 2.75f * Away(t), 0, size * (1 - 0.8f * shut) - 1, size - 1);
    })
    { Sound = "Open", Effect = ActEffects.Drops, IsOverhead = true };

    public static PictureAct Drive { get; } = new(static t => PicturePose.Sized(0, 0.06f * Beats(t, 12), 0, Growth * Away(t)))
    {
        CarrierMove = static t => new(0.4f * Swing(t, 1), 0, -3 * Swing(t, 2)),
        Sound = "Horn",
        IsOverhead = true,
        Effect = ActEffects.Steam,
    };

    public static PictureAct Rock { get; } = new(static t => PicturePose.Sized(0, 0.08f * Beats(t, 4), 18 * Swing(t, 2), Growth * Away(t)))
    {
        PartnerMove = static t => new(0, 0, -8 * Swing(t, 2)),
        CarrierMove = static t => new(0, 0, 5 * Swing(t, 2)),
        Sound = "Rock",
    };

    public static PictureAct Shiver { get; } = new(static t => PicturePose.Sized(0.07f * Swing(t, 16) * Away(t), 0, 4 * Swing(t, 13) * Away(t), Growth * Away(t)))
    {
        CarrierMove = static t => new(0.03f * Swing(t, 16) * Away(t)),
        Sound = "Shiver",
        Effect = ActEffects.Snow,
        IsOverhead = true,
    };

    /// <summary>Over to its partner, and three bites.</summary>
    public static PictureAct Eat { get; } = new(static t => new(ToPartner * 0.8f * Away(t), 0.3f * Away(t) + Leap(t), -8 * Away(t), Growth * Away(t), Growth * Away(t) - 0.25f * Chews(t)))
    {
        PartnerMove = static t => PicturePose.Sized(0.25f * Away(t), -0.15f * Away(t), 0, -0.33f * (Smooth(0.3f, 0.35f, t) + Smooth(0.45f, 0.5f, t) + Smooth(0.6f, 0.65f, t)) * (1 - Smooth(0.85f, 1, t))),
        GoesToPartner = true,
        Sound = "Munch",
        Effect = ActEffects.Crumbs,
    };

    /// <summary>Goes home, or is put on; both are glad of it.</summary>
    public static PictureAct Meet { get; } = new(static t => PicturePose.Sized(ToPartner * Away(t), Leap(t), 9 * Swing(t, 4) * Away(t), 0.1f * Away(t)))
    {
        PartnerMove = static t => PicturePose.Sized(0, 0, 9 * Swing(t, 4) * Away(t), Growth * Away(t)),
        GoesToPartner = true,
        Sound = "Twinkle",
        Effect = ActEffects.Hearts,
    };

    /// <summary>Onto its partner: into the nest, onto the sled.</summary>
    public static PictureAct Sit { get; } = new(static t => PicturePose.Sized(ToPartner * Away(t), 0.3f * Away(t) + Leap(t), 8 * Swing(t, 4) * Away(t), -0.1f * Away(t)))
    {
        PartnerMove = static t => PicturePose.Sized(0, -0.22f * Away(t), 4 * Swing(t, 4) * Away(t), 0.1f * Away(t)),
        GoesToPartner = true,
        Sound = "Twinkle",
    };

    /// <summary>Into something that is larger.</summary>
    public static PictureAct Shoot { get; } = new(static t => PicturePose.Sized(ToPartner * Away(t), 1.6f * Leap(t), -360 * Away(t), -0.35f * Away(t)))
    {
        PartnerMove = static t => PicturePose.Sized(0, 0, 6 * Swing(t, 5) * Away(t), 0.4f * Away(t)),
        GoesToPartner = true,
        Sound = "Goal",
    };

    /// <summary>To and fro like a key, a screwdriver or a spoon.</summary>
    public static PictureAct Turn { get; } = new(static t => PicturePose.Sized(ToPartner * Away(t), 0.2f * Away(t), 50 * Swing(t, 3) * Away(t), 0.1f * Away(t)))
    {
        PartnerMove = static t => PicturePose.Sized(0, -0.1f * Away(t), 0, Growth * Away(t)),
        GoesToPartner = true,
        Sound = "Click",
    };

    public static PictureAct Rub { get; } = new(static t => PicturePose.Sized((ToPartner + 0.3f * Swing(t, 5)) * Away(t), 0, 0, 0))
    {
        PartnerMove = static t => PicturePose.Sized(0, 0, -5 * Swing(t, 5) * Away(t), Growth * Away(t)),
        GoesToPartner = true,
        Sound = "Rub",
        Effect = ActEffects.Bubbles,
    };

    /// <summary>From the upper right, as spouts look to the left. What is below thrives.</summary>
    public static PictureAct Pour { get; } = new(static t => PicturePose.Sized((ToPartner + 1.1f) * Away(t), 0.6f * Away(t), 35 * Smooth(0.2f, 0.35f, t) * (1 - Smooth(0.7f, 0.8f, t)), 0.15f * Away(t)))
    {
        PartnerMove = static t => PicturePose.Sized(0, 0, 0, 0.4f * Smooth(0.35f, 0.7f, t) * (1 - Smooth(0.85f, 1, t))),
        GoesToPartner = true,
        Sound = "Pour",
        Effect = ActEffects.Drops,
    };

    public static PictureAct Hit { get; } = new(static t => PicturePose.Sized((ToPartner + 0.7f) * Away(t), (0.1f + 0.3f * Chews(t)) * Away(t), (20 - 50 * Chews(t)) * Away(t), 0.15f * Away(t)))
    {
        PartnerMove = static t => new(0, -0.1f * (1 - Chews(t)) * Away(t), 0, 0.12f * Away(t), -0.2f * (1 - Chews(t)) * Away(t)),
        GoesToPartner = true,
        Sound = "Knock",
    };

    /// <summary>Its partner comes out of it.</summary>
    public static PictureAct Give { get; } = new(static t => new(0, 0, 8 * Swing(t, 6) * (1 - Smooth(0.3f, 0.5f, t)), 0.35f * Away(t), 0.35f * Away(t) - 0.3f * Beats(t, 5) * (1 - Smooth(0.3f, 0.5f, t))))
    {
        PartnerMove = static t => Born(t, 0.35f),
        Sound = "Pop",
    };

    /// <summary>It turns into its partner.</summary>
    public static PictureAct Become { get; } = new(static t => PicturePose.Sized(0, 0, 12 * Swing(t, 8) * (1 - Smooth(0.3f, 0.4f, t)), 0.3f * Smooth(0, 0.2f, t) - 1.3f * Smooth(0.3f, 0.4f, t) + Smooth(0.85f, 1, t)))
    {
        PartnerMove = static t => Born(t, 0.8f),
        Sound = "Twinkle",
    };

    /// <summary>High up out of its partner, turning, and back into it.</summary>
    public static PictureAct Toss { get; } = new(static t => PicturePose.Sized(ToPartner * Away(t), 1.9f * Arc((t - 0.25f) / 0.5f), -360 * Smooth(0.25f, 0.75f, t), -0.2f * Away(t)))
    {
        PartnerMove = static t => PicturePose.Sized(0, -0.1f * Beats(t, 2), 0, Growth * Away(t)),
        GoesToPartner = true,
        Sound = "Pop",
        Effect = ActEffects.Steam,
    };

    private static float Smooth(float from, float to, float t)
    {
        t = Math.Clamp((t - from) / (to - from), 0, 1);
        return t * t * (3 - 2 * t);
    }

    private static float Swing(float t, float times) => MathF.Sin(MathF.Tau * times * t);

    private static float Beats(float t, float times) => MathF.Abs(MathF.Sin(MathF.PI * times * t));

    private static float Arc(float t) => t is > 0 and < 1 ? 4 * t * (1 - t) : 0;

    /// <summary>In an arc there, and in another one back.</summary>
    private static float Leap(float t) => 0.6f * (Arc(t / 0.22f) + Arc((t - 0.8f) / 0.2f));

    /// <summary>Three times while it is there.</summary>
    private static float Chews(float t) => t is > 0.25f and < 0.75f ? Beats((t - 0.25f) / 0.5f, 3) : 0;

    /// <summary>Gone from its own place first, then out of its partner and home.</summary>
    private static PicturePose Born(float t, float growth)
    {
        var way = t < 0.2f ? 1 : Smooth(0.35f, 0.7f, t);
        var size = 1 - Smooth(0, 0.1f, t) + Smooth(0.33f, 0.5f, t) * (1 + growth) - growth * Smooth(0.85f, 1, t);
        return PicturePose.Sized(-ToPartner * (1 - way), 0.7f * Arc(way), 0, size - 1);
    }
}
