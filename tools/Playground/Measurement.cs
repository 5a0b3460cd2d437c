using System.Diagnostics;
using System.Globalization;
using Wumbles.Desktop;

namespace Wumbles.Playground;

/// <summary>Watches a running scene and sums up how fast it is.</summary>
internal sealed class Measurement
{
    /// <summary>Until then, methods are still being compiled and pictures loaded.</summary>
    private const int WarmupFrames = 120;

    private readonly Process process = Process.GetCurrentProcess();
    private readonly long created = Stopwatch.GetTimestamp();
    private readonly List<double> steps = new(100_000);
    private readonly List<double> draws = new(100_000);
    private double longestFrame;
    private double firstPictureMs;
    private double loadMs;
    private int turns;
    private int drawn;
    private long allocated;
    private TimeSpan cpu;
    private long start;

    public double Seconds => start == 0 ? 0 : Stopwatch.GetElapsedTime(start).TotalSeconds;

    /// <summary>The first one is the scene that is measured.</summary>
    public void NoteOpenedScene()
    {
        if (loadMs == 0)
            loadMs = Stopwatch.GetElapsedTime(created).TotalMilliseconds;
    }

    public void Add(FrameTimes frame)
    {
        if (firstPictureMs == 0 && frame.IsDrawn && loadMs > 0)
            firstPictureMs = (DateTime.UtcNow - process.StartTime.ToUniversalTime()).TotalMilliseconds;
        if (frame.Steps == 0)
            return;
        if (++turns < WarmupFrames)
            return;
        if (turns == WarmupFrames)
        {
            cpu = process.TotalProcessorTime;
            allocated = GC.GetAllocatedBytesForCurrentThread();
            start = Stopwatch.GetTimestamp();
            return;
        }
        steps.Add(frame.StepMs / frame.Steps);
        draws.Add(frame.DrawMs);
        longestFrame = Math.Max(longestFrame, frame.StepMs + frame.DrawMs);
        drawn += frame.IsDrawn ? 1 : 0;
    }

    public string ToJson(string scene)
    {
        var bytes = (GC.GetAllocatedBytesForCurrentThread() - allocated) / Math.Max(1, turns - WarmupFrames);
        process.Refresh();
        var percent = (process.TotalProcessorTime - cpu).TotalSeconds / Seconds * 100;
        return string.Create(CultureInfo.InvariantCulture, $$"""
            {"scene":"{{scene}}","first_picture_ms":{{firstPictureMs:0}},"load_ms":{{loadMs:0}},"step_ms":{{Spread(steps)}},"draw_ms":{{Spread(draws)}},"longest_frame_ms":{{longestFrame:0}},"allocated_bytes_per_frame":{{bytes}},"peak_memory_mb":{{process.PeakWorkingSet64 / 1048576.0:0}},"cpu_percent":{{percent:0.0}},"frames_drawn":{{drawn}}}
            """);
    }

    private static string Spread(List<double> times)
    {
        if (times.Count == 0)
            return "null";
        times.Sort();
        return string.Create(CultureInfo.InvariantCulture, $$"""{"median":{{times[times.Count / 2]:0.00}},"p95":{{times[times.Count * 95 / 100]:0.00}}}""");
    }
}
