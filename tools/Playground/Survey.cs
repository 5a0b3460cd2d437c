using System.Diagnostics;
using System.Globalization;
using System.Text;
using Wumbles.Desktop;

namespace Wumbles.Playground;

/// <summary>Plays a little of every card in one run, as on a long afternoon, and writes down how light the game is.</summary>
internal sealed class Survey
{
    private const string Menu = "MainMenu";
    private const float StillSeconds = 1;
    private const float PlaySeconds = 4;
    private const float SecondsToRest = 35;

    private readonly Session session;
    private readonly GameWindow window;
    private readonly Process process = Process.GetCurrentProcess();
    private readonly List<double> frames = [];
    private readonly List<double> steps = [];
    private readonly List<double> bytes = [];
    private long allocated;
    private bool hasStepped;
    private bool isDrawn;

    private Survey(Session session, GameWindow window)
    {
        (this.session, this.window) = (session, window);
        window.FrameDone += Note;
    }

    public static int Run(Scenes scenes, string file, Options options)
    {
        var cards = Scenes.Cards();
        string table;
        using (var session = new Session(new() { Seed = options.Seed }))
        {
            using var window = new GameWindow(session, options.Width, options.Height);
            table = new Survey(session, window).Write(scenes, cards);
        }
        File.WriteAllText(file, table + Listen(scenes, cards));
        Console.WriteLine(Path.GetFullPath(file));
        return 0;
    }

    private static string Listen(Scenes scenes, string[] cards)
    {
        var table = new StringBuilder($"\n| heard | loudness, loudest 0.4 s | lines a minute | cut off | covered | longest without a voice | the same while nobody plays |\n| --- | --- | --- | --- | --- | --- | --- |\n");
        foreach (var card in cards)
        {
            var (played, waiting) = (Listening.Measure(scenes, card), Listening.Measure(scenes, card, idle: 90));
            table.AppendLine(CultureInfo.InvariantCulture, $"| {card} | {played.Loudness:0.0}, {played.Loudest:0.0} LUFS | {played.LinesAMinute:0} | {played.Cut} of {played.Lines} | {played.Covered} | {played.Silence:0} s | {waiting.Silence:0} s |");
        }
        return table.ToString();
    }

    private string Write(Scenes scenes, string[] cards)
    {
        var table = new StringBuilder();
        void Line(FormattableString text) => table.AppendLine(text.ToString(CultureInfo.InvariantCulture));
        WaitFor(() => scenes.Open(session, Menu));
        var firstPicture = (DateTime.UtcNow - process.StartTime.ToUniversalTime()).TotalMilliseconds;
        Pass(StillSeconds);
        Clear();
        var inUse = Load(() => Scroll(PlaySeconds));
        var menuFrame = Largest(frames);
        Pass(SecondsToRest);
        var atRest = Load(() => Pass(10));
        var menuMemory = Memory();

        Line($"# How light it is");
        Line($"");
        Line($"Made by `tools/Playground`, published as the game is, with `--survey docs/measurements.md`: all scenes in one run, {(SoftwareRenderer.IsInUse ? "without" : "with")} a graphics card, on {Environment.ProcessorCount} cores. Of frames and steps, 95 of 100 are as fast; a frame may take 16.7 ms. Allocated bytes are those of a frame in which nobody plays.");
        Line($"");
        Line($"| scene | opens in | frame | step | allocated | memory |");
        Line($"| --- | --- | --- | --- | --- | --- |");
        foreach (var card in cards)
        {
            var open = WaitFor(() => scenes.GoTo(card));
            Pass(StillSeconds);
            Clear();
            Pass(StillSeconds);
            var still = Median(bytes);
            Clear();
            Play(PlaySeconds);
            Line($"| {card} | {open:0} ms | {Largest(frames):0.0} ms | {Largest(steps):0.0} ms | {still:0} bytes | {Memory():0} MB |");
        }
        WaitFor(() => scenes.GoTo(Menu));
        Pass(SecondsToRest); // as before the other scenes

        Line($"");
        Line($"| menu | | goal |");
        Line($"| --- | --- | --- |");
        Line($"| first picture | {firstPicture:0} ms | 1000 ms |");
        Line($"| in use | {inUse:0} % of a core, frame {menuFrame:0.0} ms | 100 %, 16.7 ms |");
        Line($"| half a minute after the last touch | {atRest:0.0} % of a core | 3 % |");
        Line($"| memory | {menuMemory:0} MB | 200 MB |");
        Line($"| after a visit to every scene | {Memory() - menuMemory:+0;-0} MB | +15 MB |");
        return table.ToString();
    }

    private void Note(FrameTimes frame)
    {
        isDrawn |= frame.IsDrawn;
        hasStepped |= frame.Steps > 0;
        if (frame.Steps == 0)
            return;
        frames.Add(frame.StepMs + frame.DrawMs);
        steps.Add(frame.StepMs / frame.Steps);
        var now = GC.GetAllocatedBytesForCurrentThread();
        bytes.Add(now - allocated);
        allocated = now;
    }

    /// <returns>Milliseconds until the new scene is seen.</returns>
    private double WaitFor(Action open)
    {
        var start = Stopwatch.GetTimestamp();
        var isOpen = false;
        void Opened(string scene) => (isOpen, isDrawn) = (true, false);
        session.SceneOpened += Opened;
        open();
        window.Run(() => isOpen && isDrawn || Stopwatch.GetElapsedTime(start).TotalSeconds > 60);
        session.SceneOpened -= Opened;
        return Stopwatch.GetElapsedTime(start).TotalMilliseconds;
    }

    private void Pass(float seconds)
    {
        var start = Stopwatch.GetTimestamp();
        window.Run(() => Stopwatch.GetElapsedTime(start).TotalSeconds >= seconds);
    }

    private void Play(float seconds) => new Robot(session, session.Options.Seed, Step).Play(seconds);

    /// <summary>Up and down under one finger.</summary>
    private void Scroll(float seconds)
    {
        var middle = session.Screen.Size / 2;
        session.Input.Press(middle);
        for (var step = 0; step < seconds * Clock.StepsPerSecond; step++)
        {
            Step();
            session.Input.Move(middle + new Vector2(0, 300 * MathF.Sin(step * 0.05f)));
        }
        session.Input.Release(middle);
    }

    private void Step()
    {
        hasStepped = false;
        window.Run(() => hasStepped);
    }

    /// <returns>Per cent of a core.</returns>
    private double Load(Action action)
    {
        var start = Stopwatch.GetTimestamp();
        var before = process.TotalProcessorTime;
        action();
        process.Refresh();
        return (process.TotalProcessorTime - before) / Stopwatch.GetElapsedTime(start) * 100;
    }

    private void Clear()
    {
        frames.Clear();
        steps.Clear();
        bytes.Clear();
    }

    private double Memory()
    {
        process.Refresh();
        return process.WorkingSet64 / 1048576.0;
    }

    /// <summary>All but one in twenty are below.</summary>
    private static double Largest(List<double> values) => At(values, 0.95);

    private static double Median(List<double> values) => At(values, 0.5);

    private static double At(List<double> values, double share)
    {
        values.Sort();
        return values.Count == 0 ? 0 : values[(int)(values.Count * share)];
    }
}
