namespace Zudadezadar.Gameplay.Astronaut;

/// <summary>A star twinkles: it gets bright and dim again, for ever.</summary>
public sealed class StarsAnimation : Component
{
    /// <summary>Where the sky's drawing has its brightest stars, and how large they twinkle.</summary>
    private static readonly (float X, float Y, float Size)[] inSpace =
        [(430, 250, 0.5f), (1350, 190, 0.4f), (1770, 330, 0.6f), (130, 520, 0.42f), (1830, 690, 0.4f), (560, 1010, 0.46f), (1280, 1020, 0.38f), (700, 180, 0.34f), (1560, 520, 0.34f)];

    private static readonly (float X, float Y, float Size)[] overMoon =
        [(300, 260, 0.5f), (760, 110, 0.46f), (1240, 210, 0.55f), (1810, 120, 0.46f), (560, 400, 0.38f), (640, 180, 0.42f)];

    public float MinAlpha { get; init; } = 0.5f;

    public float MaxAlpha { get; init; } = 0.8f;

    public required float AnimationDuration { get; init; }

    public float Delay { get; init; }

    /// <summary>The stars behind all that is in this place.</summary>
    public static void AddTo(Node place, bool isOnMoon = false)
    {
        var sky = place.Child("Backdrop")!;
        foreach (var (x, y, size) in isOnMoon ? overMoon : inSpace)
        {
            var star = sky.Put(Wumbles.Art.Particles.Sparkle, x, y, size, sky.Get<Backdrop>()!.Order + 1);
            star.Add(new StarsAnimation { MinAlpha = 0.05f, MaxAlpha = 0.95f, AnimationDuration = 0.9f + size, Delay = x % 7 / 3 });
        }
    }

    protected override void OnStarted()
    {
        var picture = Get<SpriteRenderer>()!;
        picture.Alpha = MinAlpha;
        Motion.Sequence(Motion.Pause(Delay), Motion.Call(() => picture.FadeTo(MaxAlpha, AnimationDuration, Ease.InOutSine).Loop(Cycle.Yoyo))).Play();
    }
}
