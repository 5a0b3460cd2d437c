using System.Diagnostics;

namespace Wumbles.Engine;

/// <summary>The one clock of a session. A step is 1/60 s of real time; game time runs faster or slower by the scale.</summary>
public sealed class Clock
{
    public const int StepsPerSecond = 60;
    public const float StepSeconds = 1f / StepsPerSecond;

    private readonly long start = Stopwatch.GetTimestamp();
    private double frameStart;
    private double sceneStart;
    private bool hasWindow;

    /// <summary>1 is normal, 0 stands still.</summary>
    public float Scale { get; set; } = 1;

    /// <summary>Game time of this step. Never zero: many sums divide by it.</summary>
    public float Delta { get; private set; } = StepSeconds;

    public float UnscaledDelta => StepSeconds;

    /// <summary>Game seconds since the start.</summary>
    public double Now { get; private set; }

    /// <summary>
    /// For what sways, as after some days a float can't tell one step from the next: begins anew with each scene, where
    /// nobody sees the jump, and each hour in one.
    /// </summary>
    public float Sway => (float)((Now - sceneStart) % 3600);

    /// <summary>Seconds since the start, whatever the scale.</summary>
    public double UnscaledNow { get; private set; }

    /// <summary>Steps since the start.</summary>
    public long Step { get; private set; }

    /// <summary>Real seconds since the start: for measuring only, as it differs from run to run.</summary>
    public double Real => Stopwatch.GetElapsedTime(start).TotalSeconds;

    /// <summary>Pictures since the start. Where no window makes any, each step counts as one.</summary>
    public long Frames { get; private set; }

    /// <summary>Real seconds from the picture before to the latest.</summary>
    public float FrameSeconds { get; private set; } = StepSeconds;

    /// <summary>The calendar's time. Tests set it.</summary>
    public Func<DateTimeOffset> Calendar { get; set; } = static () => DateTimeOffset.UtcNow;

    /// <summary>The window tells that the steps to come belong to a new picture.</summary>
    /// <param name="pictures">What it could have shown meanwhile: where nothing moves it looks less often, and is none the slower.</param>
    public void BeginFrame(int pictures = 1)
    {
        var now = Real;
        FrameSeconds = (float)(now - frameStart) / pictures;
        frameStart = now;
        hasWindow = true;
        Frames += pictures;
    }

    internal void BeginScene() => sceneStart = Now;

    internal void Advance()
    {
        Step++;
        if (!hasWindow)
            Frames++;
        Delta = MathF.Max(StepSeconds * Scale, 1e-7f);
        Now += Delta;
        UnscaledNow += StepSeconds;
    }
}

/// <summary>Front on the running session's clock.</summary>
public static class Time
{
    public static float Delta => Session.Current.Clock.Delta;
    public static float UnscaledDelta => Session.Current.Clock.UnscaledDelta;
    public static double Now => Session.Current.Clock.Now;
    public static double UnscaledNow => Session.Current.Clock.UnscaledNow;

    /// <inheritdoc cref="Clock.Sway"/>
    public static float Sway => Session.Current.Clock.Sway;

    public static long Step => Session.Current.Clock.Step;

    public static float Scale
    {
        get => Session.Current.Clock.Scale;
        set => Session.Current.Clock.Scale = value;
    }
}
